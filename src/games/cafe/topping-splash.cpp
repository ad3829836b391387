#include "games/cafe/topping-splash.h"

#include "stage/drawing.h"

namespace Yumvale::DodozedAzer
{
Routine ToppingSplash::Fall()
{
    Ref<Object> piece = object.Child(0);
    for (int i = 0; i < count; ++i)
    {
        float angle = RandomFloat(0, 2 * glm::pi<float>()), out = std::sqrt(RandomFloat(0, 1)) / 2;
        Vec3 place(area * out * Vec2(std::cos(angle), std::sin(angle)), 0);
        Object& fallen = CopyShown(*piece, object);
        fallen.SetLocalPosition(place + Vec3(0, 0.8f, 0));
        fallen.MoveLocalTo(place, 0.2f).Ease(Ease::InQuad);
        fallen.SetAngle(RandomFloat(0, 360));
        if (!colorForParticle.empty())
            fallen.Get<Picture>()->color = colorForParticle.at(size_t(RandomInt(0, int(colorForParticle.size()))));
        co_await Seconds(seconds / float(count));
    }
}

SCENE_TYPE(ToppingSplash)
} // namespace Yumvale::DodozedAzer
