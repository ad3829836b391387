#include "games/donut/donut.h"

#include "stage/animation.h"
#include "stage/physics.h"

namespace Yumvale::DonutMaking
{
namespace
{
Vec2 Around(Vec2 middle, float least, float most)
{
    float angle = RandomFloat(0, 360 / degrees);
    return middle + RandomFloat(least, most) * Vec2(std::cos(angle), std::sin(angle));
}

// What has run down over the donut stays there, below the next sauce.
class KetchapCreateDonut : public Component
{
private:
    Ref<Picture> proxyCream;

    void CreateCreamKetchap()
    {
        auto animCream = Get<Picture>();
        proxyCream->sprite = animCream->sprite;
        proxyCream->color = animCream->color;
        proxyCream->object.Show();
    }

    LOCAL_SCENE(KetchapCreateDonut, FIELDS(proxyCream), CALLS(CreateCreamKetchap))
};
} // namespace

Routine Donut::Sprinkle()
{
    constexpr int batch = 4;
    float size = object.WorldScale().x;
    for (int i = 0; i < 6 * batch; ++i)
    {
        LaySprinkle(Around(object.Position(), 0.9f * size, 1.75f * size));
        if (i % batch == batch - 1)
            co_await Seconds(0.09f);
    }
}

void Donut::SouceCollide(Vec2 at, Color color)
{
    Picture& blob = Lay(*souceGo, RunDown(at));
    blob.sprite = OneOf(souceSprite);
    blob.color = color;
    blob.object.SetScale({RandomFloat(0.5f, 1), RandomFloat(0.3f, 0.8f), 1});
    Topped();
}

void Donut::SprinkleCollide(Vec2 at, const Sprite& shape)
{
    sprinkle->sprite = shape;
    at = RunDown(at);
    for (int i = 0; i < 3; ++i)
        LaySprinkle(Around(at, 0, 0.4f));
    Topped();
}

// From the edge, where it was met, to somewhere before the hole.
Vec2 Donut::RunDown(Vec2 from) const { return glm::mix(from, Vec2(object.Position()), RandomFloat(0.4f, 0.65f)); }

void Donut::LaySprinkle(Vec2 at)
{
    Picture& laid = Lay(*sprinkle, at);
    laid.color = OneOf(sprinkleColor);
    laid.object.SetAngle(RandomFloat(0, 360));
}

// Whoever pours without end finds the first drops gone below the last ones.
Picture& Donut::Lay(const Picture& original, Vec2 at)
{
    constexpr int most = 80;
    Ref<Object> holder = original.object.Parent();
    if (holder->ChildCount() > most)
        Destroy(holder->Child(1));
    Object& laid = CopyShown(original.object, Vec3(at, 0), holder);
    laid.PunchScale(Vec3(0.3f), 0.3f, 3);
    return *laid.Get<Picture>();
}

void Donut::BecomeFood()
{
    for (const Ref<Animation>& spreading : object.GetAllInChildren<Animation>(true))
        spreading->SwitchOff(); // it stays as it is, also on the copies
    for (const Ref<Collider>& part : object.GetAllInChildren<Collider>(true))
        if (&part->object != &object)
            Destroy(Ref<Component>(part));
    Get<Collider>()->SwitchOn();
}

SCENE_TYPE(Donut)
} // namespace Yumvale::DonutMaking
