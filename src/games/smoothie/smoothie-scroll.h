// A side list: slides in from the right edge and offers what the child can take now.
#pragma once

#include "games/smoothie/smoothie-assets.h"
#include "toolkit/lists/side-list.h"

namespace Yumvale::Smoothie
{
class SmoothieScroll : public Common::SideList
{
public:
    Event<ENUM::Number, Sprite, Vec2, Color> ThrowRespone; // something has left the list
    ENUM::Number id = ENUM::Number::One;

    void Move(ENUM::Direction dir, float duration); // Left: into view, Right: out of it
    void Activation(bool isActive) { object.Show(isActive); }

private:
    void Created() override;
    void GetResponse(Sprite sprite, Vec2 position, Color color) { ThrowRespone(id, sprite, position, color); }

    SCENE(SmoothieScroll, FROM(SideList), FIELDS(id))
};
} // namespace Yumvale::Smoothie
