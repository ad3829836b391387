#include "games/smoothie/smoothie-jar.h"

#include "games/smoothie/smoothie-character.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/hints/hint.h"

using Common::DroppedOn;
using Common::Hint;

namespace Yumvale::Smoothie
{
void SmoothieJar::StoreData()
{
    toppings = pollyColl->object;
    sweet->object.Hide();
    straw->object.Hide();
    filler->object.SetScale({filler->object.Scale().x, 0, 0});
}

void SmoothieJar::FillLiquid(Color color)
{
    constexpr float full = 1.2f;
    filler->color = color;
    filler->object.ScaleTo({filler->object.Scale().x, full, 0}, 1.5f).Ease(Ease::Linear);
}

void SmoothieJar::Move()
{
    constexpr float size = 1.35f, foot = 1.55f; // which stays on the table
    object.ScaleTo(size, 0.5f);
    object.MoveLocalTo(Vec3(0, (size - 1) * foot, 0), 0.5f);
}

void SmoothieJar::SetSweet(Sprite sprite)
{
    sweet->sprite = sprite;
    sweet->object.Show();
}

void SmoothieJar::SetStraw(Sprite sprite)
{
    straw->sprite = sprite;
    straw->object.Show();
    object.SetPosition(Vec3(Vec2(object.Position()), 1));
}

void SmoothieJar::RemovePhysics()
{
    for (const auto& topping : GetHolder()->Children())
    {
        Destroy(Ref<Component>(topping->Get<Body>()));
        Destroy(Ref<Component>(topping->Get<CircleCollider>()));
    }
    Destroy(Ref<Component>(pollyColl));
}

// ---- Served by the finger ----

void SmoothieJar::Pressed()
{
    if (IsTouchable)
        Carried::Pressed();
}

bool SmoothieJar::Used()
{
    Ref<SmoothieCharacter> customer = DroppedOn<SmoothieCharacter>(object);
    if (!customer)
        return false;
    customer->TakeDecoration(*this);
    Hint::Off();
    ThrowResponse();
    Destroy(object);
    return true;
}

SCENE_TYPE(SmoothieJar)
} // namespace Yumvale::Smoothie
