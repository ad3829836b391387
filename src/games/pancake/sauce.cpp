/*
 * A carried tool passes the place of its mouth to the layer on the pancake, which takes on colour
 * there or is wiped. The tool paints only while saucePainter is set: the end of the tilt in Taken
 * sets it, and Used stops the layer and clears it. For a tap, StrokeThere supplies the path, at
 * the height that Taken got from the pancake.
 */
#include "games/pancake/sauce.h"

#include "stage/pointer.h"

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
    // The flag is touched only once the cover exceeds enough, so the event comes once, even if the
    // sauce is wiped off and poured anew.
    if (CoverNormalizedPercent() > enough && !std::exchange(isSauceAddingStarted, true))
        Raise(sauceAddedEvent);
}

// Five fit beside each other; those that the face leaves free come first.
float ScratchCake::NextRow()
{
    constexpr float apart = 0.44f, lowest = -0.75f; // a heart is narrow there
    const std::vector<float> rows{4, 0, 3, 1, 2};
    // Row 4 lies at -0.75 + 4 * 0.44 = 1.01, row 0 at -0.75.
    return lowest + apart * InTurn(rows, rowsTaken++);
}

void SaucePaintingDragHandler::Taken()
{
    Ref<ScratchCake> pancake = FindAny<ScratchCake>();
    if (pancake && imageType == ImageType::colorImage && Pointer::Current().mayBeTap)
        row = pancake->NextRow();
    constexpr float untilThere = 0.5f; // or it would pour on its way
    object.TurnTo({0, 0, tilt}, untilThere).Ease(Ease::OutSine).Then([this] { saucePainter = FindAny<ScratchCake>(); });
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

Common::Stroke SaucePaintingDragHandler::StrokeThere() const
{
    if (imageType == ImageType::Eraser)
        return Common::Stroke::Rubbed(2, {1.4f, 0.9f}, 3, mouthFrom);
    constexpr float seconds = 1.6f, waves = 4;
    const Vec2 half{2, 0.15f}, from = mouthFrom + Vec2(0, row); // from edge to edge
    // Goes from 2 right of from to 2 left of it, swinging 0.15 up and down four times.
    return {seconds, [=](float part) { return from + half * Vec2(1 - 2 * part, std::sin(6.28f * waves * part)); }};
}

SCENE_TYPE(ScratchCake)
SCENE_TYPE(SaucePaintingDragHandler)
} // namespace Yumvale::Pancake
