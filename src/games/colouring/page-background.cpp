/*
 * Moves the layers of a page: they follow the strip at their own speed, leave the view and return.
 */
#include "games/colouring/page-background.h"

namespace ColouringGame
{
void BackgroundLayer::Show(const BGData& background)
{
    scrollSpeed = background.scrollSpeed;
    for (const Ref<Picture>& tile : tiles)
        tile->sprite = background.sprite;
}

void BackgroundLayer::Follow(float strip)
{
    Ref<Widget> widget = Get<Widget>();
    // A strip at -1000 with a speed of 0.2 puts the layer at -200.
    widget->SetAnchored({strip * scrollSpeed, widget->Anchored().y});
}

void BackgroundLayer::Leave(float seconds)
{
    // Both anchors shift alike, so the size stays: {0, 1} gives {0, 1} and {1, 2}.
    Get<Widget>()->AnchorsTo(away, away + 1.f, seconds).Ease(Ease::InBack, 0.8f);
}

void BackgroundLayer::Return(float seconds)
{
    Get<Widget>()->AnchorsTo({0, 0}, {1, 1}, seconds).Ease(Ease::OutBack, 0.8f);
}

void SideLayer::Created()
{
    for (const Ref<Picture>& tile : tiles)
        places.push_back(tile->Get<Widget>()->Anchored().x);
}

void SideLayer::Spread(float apart, float seconds, Ease ease)
{
    // From -300, 2000 apart leads to -2300; 0 leads home.
    for (size_t i = 0; i < places.size(); ++i)
        tiles.at(i)->Get<Widget>()->MoveXTo(places[i] + (places[i] < 0 ? -apart : apart), seconds).Ease(ease);
}

SCENE_TYPE(BackgroundLayer)
SCENE_TYPE(SideLayer)
} // namespace ColouringGame
