#include "games/juice/juice-maker-jar.h"

#include "games/juice/juice-maker-character.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::JuiceMaker
{
void JuiceMakerJar::Created()
{
    capPlace = capUp->object.LocalPosition();
    strawPlace = straw->object.LocalPosition();
    JarCapDisable();
}

void JuiceMakerJar::ChangeCap(Sprite full, Sprite lower)
{
    capUp->sprite = full;
    capDown->sprite = lower;
    capUp->object.Show();
    capDown->object.Show();
    PlayCommonSoundSpecific(Clip::CapSlides);
    capUp->object.SetLocalPosition(capPlace + Vec3(10, 0, 0));
    capUp->object.MoveLocalTo(capPlace, 0.8f)
        .Ease(Ease::OutQuad)
        .Then(
            [this]
            {
                PlayCommonSoundSpecific(Clip::CapLands);
                lid->Show();
            });
    constexpr float arrives = 0.45f;
    After(arrives, [this] { ClearRim(); });
}

// What is piled up higher than the cap can hide goes overboard.
void JuiceMakerJar::ClearRim()
{
    constexpr float rim = 1.9f, falls = 1;
    for (const Ref<Object>& ice : solid->Children())
        if (ice->LocalPosition().y > rim)
        {
            ice->Get<Collider>()->SwitchOff();
            ice->Get<Body>()->SwitchOff();
            ice->JumpTo(ice->Position() + Vec3(-3, -9, 0), 3, falls);
            Destroy(ice, falls);
        }
}

void JuiceMakerJar::ChangeStraw(Sprite newStraw, Vec2 tip)
{
    straw->sprite = newStraw;
    strawTip->SetLocalPosition(tip);
    straw->object.Show();
    straw->object.SetLocalPosition(strawPlace + Vec3(0, 10, 0));
    straw->object.MoveLocalTo(strawPlace, 0.5f)
        .Ease(Ease::Linear)
        .Then([] { PlayCommonSoundSpecific(Clip::StrawLands); });
}

void JuiceMakerJar::JarCapDisable()
{
    for (const Ref<Picture>& part : {capUp, capDown, straw})
    {
        part->object.StopTweens();
        part->object.Hide();
    }
    lid->Hide();
}

void JuiceMakerJar::KeepStill()
{
    for (const Ref<Object>& contents : {liquid, solid, sticker})
        for (const Ref<Object>& thing : contents->Children())
        {
            thing->Get<Collider>()->SwitchOff();
            if (Ref<Body> body = thing->Get<Body>())
                body->SwitchOff();
        }
}

Routine JuiceMakerJar::Drain()
{
    std::vector<Ref<Object>> left = liquid->Children();
    for (const Ref<Object>& ice : solid->Children())
        left.push_back(ice);
    std::ranges::sort(left, {}, [](const Ref<Object>& thing) { return thing->LocalPosition().y; });
    while (!left.empty())
    {
        constexpr int sip = 5;
        for (int i = 0; i < sip && !left.empty(); ++i, left.pop_back())
            Destroy(left.back());
        co_await Seconds(0.05f);
    }
}

bool JuiceMakerDragJar::Used()
{
    Ref<JuiceMakerCharacter> character = Common::DroppedOn<JuiceMakerCharacter>(object);
    if (character)
        character->Drink(object.GetInParents<JuiceMakerJar>());
    return bool(character);
}

SCENE_TYPE(JuiceMakerJar)
SCENE_TYPE(JuiceMakerDragJar)
} // namespace Yumvale::JuiceMaker
