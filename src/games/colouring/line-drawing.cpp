/*
 * Grows a line of wool point by point and takes away lines near a given place. DrawLine first
 * moves the brush there: while it touches a character the current line is dropped, so the next
 * free point begins a new one. SetPosition gives every accepted point to both renderers.
 */
#include "games/colouring/line-drawing.h"

#include "games/colouring/characters.h"
#include "stage/physics.h"

namespace ColouringGame
{
void Line::SetPosition(Vec2 point)
{
    if (!CanAppend(point))
        return;
    lineRenderer->points.emplace_back(point, 0);
    shine->points.emplace_back(point, 0);
}

bool Line::CanAppend(Vec2 point) const
{
    // Measured from the last kept point, so slow movement adds up: at 0.06 from it a point is
    // dropped, at 0.12 it is kept.
    const auto& points = lineRenderer->points;
    return points.empty() || glm::distance(Vec2(points.back()), point) > LineDrawing::RESOLUTION;
}

bool Line::PassesBy(Vec2 place, float reach) const
{
    const auto& points = lineRenderer->points;
    return std::any_of(points.begin(), points.end(),
                       [=](Vec3 point) { return glm::distance(Vec2(point), place) < reach; });
}

// Adds 1 for a character's part and 0 for anything else, so overlapping parts are counted until
// the last has parted.
void BrushCollider::Touched(const Contact& contact) { touched += bool(contact.object.GetInParents<CharacterFigure>()); }
void BrushCollider::Parted(const Contact& contact) { touched -= bool(contact.object.GetInParents<CharacterFigure>()); }

void LineDrawing::DrawLine(Vec2 point, Color color)
{
    brush->object.SetPosition(point);
    if (brush->IsTouchingCollider())
    {
        ResetCurrentLine();
        return;
    }
    if (!currentLine)
    {
        currentLine = Create(linePrefab, object);
        currentLine->SetColor(color);
    }
    currentLine->SetPosition(point);
}

void LineDrawing::Erase(Vec2 place)
{
    for (const Ref<Line>& line : object.GetAllInChildren<Line>())
        if (line->PassesBy(place, 0.4f))
            Destroy(line->object);
}

SCENE_TYPE(Line)
SCENE_TYPE(BrushCollider)
SCENE_TYPE(LineDrawing)
} // namespace ColouringGame
