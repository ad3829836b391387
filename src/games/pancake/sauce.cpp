#include "games/pancake/sauce.h"

namespace Yumvale::Pancake
{
void ScratchCake::Created()
{
    Ref<Picture> picture = Get<Picture>();
    picture->sprite = selectedPancakeShape->value->top;
    sauce.Begin(*picture);
}

void ScratchCake::Paint(Vec2 from, ImageType imageType, Color tintColor)
{
    if (imageType == ImageType::colorImage)
        Pour(from, tintColor);
    else if (imageType == ImageType::Eraser && sauce.Wipe(from, spoonSize))
        PlayVaried(saucePouringClip, 0.85f);
}

void ScratchCake::Pour(Vec2 from, Color tintColor)
{
    if (sauce.Pour(from, erSize, tintColor))
        PlayVaried(saucePouringClip, 0.85f);
    if (CoverNormalizedPercent() > enough && !std::exchange(isSauceAddingStarted, true))
        Raise(sauceAddedEvent);
}

void SaucePaintingDragHandler::Taken()
{
    object.TurnTo({0, 0, tilt}, 0.3f).Ease(Ease::OutSine).Then([this] { saucePainter = FindAny<ScratchCake>(); });
}

void SaucePaintingDragHandler::Dragged()
{
    Held::Dragged();
    if (saucePainter)
        saucePainter->Paint(sauceMouthPivot->Position(), imageType, tintColor);
}

bool SaucePaintingDragHandler::Used()
{
    if (saucePainter)
        saucePainter->Stop();
    saucePainter = nullptr;
    return false; // it falls away
}

std::optional<Vec2> SaucePaintingDragHandler::WantedAt() const
{
    return PlaceOfNearest<ScratchCake>(object.Position());
}

// What one place gets may lie behind the face.
Common::Stroke SaucePaintingDragHandler::StrokeThere() const
{
    return Common::Stroke::Rubbed(2, {1.4f, 0.9f}, 3, mouthFrom);
}

SCENE_TYPE(ScratchCake)
SCENE_TYPE(SaucePaintingDragHandler)
} // namespace Yumvale::Pancake
