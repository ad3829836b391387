// The stage set of a page, in layers.
#pragma once

#include "games/colouring/characters.h"
#include "stage/widgets.h"

namespace ColouringGame
{
// A row of the same picture, which follows the strip of characters more slowly, as what is further away does.
class BackgroundLayer : public Component
{
public:
    void Show(const BGData& background);
    void Follow(float strip);
    virtual void Leave(float seconds);
    virtual void Return(float seconds);

protected:
    std::vector<Ref<Picture>> tiles;

private:
    Vec2 away{0, 1}; // where it leaves to, in heights of the view
    float scrollSpeed = 0;

    SCENE(BackgroundLayer, FIELDS(away, tiles))
};

// At the sides: these fly apart.
class SideLayer : public BackgroundLayer
{
public:
    void Leave(float seconds) override { Spread(2000, seconds, Ease::InCubic); }
    void Return(float seconds) override { Spread(0, seconds, Ease::OutQuad); }

private:
    std::vector<float> places;

    void Spread(float apart, float seconds, Ease ease);
    void Created() override;

    SCENE(SideLayer, FROM(BackgroundLayer))
};
} // namespace ColouringGame
