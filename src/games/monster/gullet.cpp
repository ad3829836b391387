#include "games/monster/gullet.h"

namespace Yumvale::RadararEdiziz
{
void Gullet::LateFrame()
{
    Object& around = *object.Parent();
    float from = around.ToLocal(lower->Position()).y - below, to = around.ToLocal(upper->Position()).y + above;
    object.SetLocalPosition(Vec2(object.LocalPosition().x, (from + to) / 2));
    object.SetScale({1, to - from, 1}); // the picture is one unit high
}

SCENE_TYPE(Gullet)
} // namespace Yumvale::RadararEdiziz
