#include "games/pancake/sauce.h"

namespace Yumvale::Pancake
{
void ScratchCake::Created()
{
    Ref<Picture> picture = Get<Picture>();
    picture->sprite = selectedPancakeShape->value->sprite;
    sauce.Begin(*picture);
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
    object.TurnTo({0, 0, 135}, 0.3f).Ease(Ease::OutSine).Then([this] { saucePainter = FindAny<ScratchCake>(); });
}

void SaucePaintingDragHandler::Dragged()
{
    Held::Dragged();
    if (saucePainter)
        saucePainter->Pour(sauceMouthPivot->Position(), tintColor);
}

bool SaucePaintingDragHandler::Used()
{
    if (saucePainter)
        saucePainter->Stop();
    saucePainter = nullptr;
    return false; // it falls away
}

SCENE_TYPE(ScratchCake)
SCENE_TYPE(SaucePaintingDragHandler)
} // namespace Yumvale::Pancake
