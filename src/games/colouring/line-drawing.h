// Threads of wool that are laid around a finished character.
#pragma once

#include "stage/component.h"
#include "stage/drawing.h"

namespace ColouringGame
{
// One thread, as its points come.
class Line : public Component
{
public:
    void SetColor(Color color) { lineRenderer->color = color; }
    void SetPosition(Vec2 point);
    bool PassesBy(Vec2 place, float reach) const;

private:
    Ref<::Line> lineRenderer, shine;

    bool CanAppend(Vec2 point) const;

    SCENE(Line, FIELDS(lineRenderer, shine))
};

// On the tip of the brush: whether it touches the character, under which no thread goes.
class BrushCollider : public Component
{
public:
    bool IsTouchingCollider() const { return touched > 0; }

private:
    int touched = 0; // parts of it

    void Touched(const Contact& contact) override;
    void Parted(const Contact& contact) override;

    SCENE(BrushCollider)
};

class LineDrawing : public Component
{
public:
    static constexpr float RESOLUTION = 0.1f; // between two points

    void DrawLine(Vec2 point, Color color); // on from the last one
    void ResetCurrentLine() { currentLine = {}; }
    void Erase(Vec2 place);

private:
    Template<Line> linePrefab;
    Ref<BrushCollider> brush;
    Ref<Line> currentLine;

    SCENE(LineDrawing, FIELDS(linePrefab, brush))
};
} // namespace ColouringGame
