// The inside of the monster's mouth reaches from the lower jaw to the upper one, however far these are apart.
#include "stage/component.h"

namespace Yumvale::RadararEdiziz
{
class Gullet : public Component
{
private:
    Ref<Object> lower, upper;
    float below = 0.6f, above = 0.6f; // that it goes on behind them

    void LateFrame() override;

    LOCAL_SCENE(Gullet, FIELDS(lower, upper, below, above))
};

void Gullet::LateFrame()
{
    Object& around = *object.Parent();
    float from = around.ToLocal(lower->Position()).y - below, to = around.ToLocal(upper->Position()).y + above;
    object.SetLocalPosition(Vec2(object.LocalPosition().x, (from + to) / 2));
    object.SetScale({1, to - from, 1}); // the picture is one unit high
}
} // namespace Yumvale::RadararEdiziz
