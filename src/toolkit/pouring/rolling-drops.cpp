#include "toolkit/pouring/rolling-drops.h"

#include "stage/device.h"
#include "stage/drawing.h"
#include "stage/scene.h"

namespace Common
{
// A drop with it goes along with the vessel that it has fallen into. Hundreds of drops lie on each other: where there
// is no such vessel, they had better not listen to what they touch.
class GoesWithVessel : public Component
{
    void Touched(const Contact& contact) override
    {
        if (contact.object.Name().find("WaterHold") != std::string::npos)
            object.SetParent(contact.object);
    }

    LOCAL_SCENE(GoesWithVessel)
};

void DropPool::FallingWater(Vec3 createPos, Color waterColor, Vec2 velocity)
{
    if (waterObjectPoolList.empty())
    {
        CreateWaterOnPool();
        return;
    }
    Ref<Object> drop = waterObjectPoolList.back();
    waterObjectPoolList.pop_back();
    if (preparedJuice)
        drop->SetParent(preparedJuice);
    drop->SetPosition(createPos);
    drop->Get<Picture>()->color = waterColor;
    drop->Get<Body>()->kind = BodyKind::Dynamic;
    drop->Show();
    drop->Get<Body>()->SetVelocity(velocity);
}

void DropPool::CreateWaterOnPool()
{
    for (int i = 0; i < waterPoolValue; ++i)
    {
        Object& drop = Create(waterDrop, Vec3(0, -20, 0));
        drop.Get<TiltMovement>()->pool = this;
        Park(drop);
    }
}

void DropPool::Park(Ref<Object> drop)
{
    waterObjectPoolList.push_back(drop);
    drop->SetParent(waterPool);
    drop->Get<Body>()->kind = BodyKind::Static;
    drop->Hide(); // or others would come to rest on it
}

// Whoever turns the device needn't be shown how.
void DropPool::Frame()
{
    constexpr float turned = 0.5f;
    if (mobileTiltAnimator && Device::Tilt().y > turned)
        mobileTiltAnimator->Hide();
}

void DropPool::PlayMobileTiltAnimation()
{
    mobileTiltAnimator->Show();
    After(3, [this] { mobileTiltAnimator->Hide(); });
}

void TiltMovement::Created()
{
    rb = Get<Body>();
    if (!rb)
        LogError("The body that tilt movement requires was not found on " + object.Name());
}

void TiltMovement::Frame()
{
    Vec2 tilt = Device::Tilt();
    tilt.y = std::max(tilt.y, 0.f); // the world pulls down already: more of it would keep a tilted drink nearly level
    if (rb && tilt != Vec2(0))      // what isn't pushed may come to rest
        rb->Push(tilt * tiltForceMultiplier * FrameTime() * 60.f); // as often as it is asked
    if (object.Position().y >= -20)
        return;
    if (pool)
        pool->Park(object);
    else
        Destroy(object);
}

SCENE_TYPE(DropPool)
SCENE_TYPE(TiltMovement)
} // namespace Common
