/*
 * Carries cut fruit to the mixer and pours it in. SetSprite fills the bowl, and Bounce readies it
 * for the finger by switching on its collider. When it is dropped over the mixer, Used starts the
 * pouring, which hands the sprite on and then sends the empty bowl home.
 */
#include "games/smoothie/smoothie-bowl.h"

#include "games/smoothie/smoothie-mixer.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::Smoothie
{
void SmoothieBowl::SetSprite(Sprite half)
{
    for (const Ref<Picture>& part : contents->GetAllInChildren<Picture>(true))
        part->sprite = half;
    contents->Show();
}

void SmoothieBowl::Bounce()
{
    object.TurnTo({0, 0, -10}, 0.5f).Loop(forever, LoopType::BackAndForth);
    object.MoveBy({0, 0.1f, 0}, 0.5f).Loop(forever, LoopType::BackAndForth);
    Get<Collider>()->SwitchOn();
}

void SmoothieBowl::Taken()
{
    PlayCommonSound(Clip::Pressed);
    object.SetAngle(0);
}

bool SmoothieBowl::Used()
{
    Ref<SmoothieMixer> mixer = Common::DroppedInto<SmoothieMixer>(object);
    if (mixer)
        MatchWithMixer(mixer);
    return bool(mixer);
}

Routine SmoothieBowl::MatchWithMixer(Ref<SmoothieMixer> mixer)
{
    // A bowl whose home is right of 0 pours from 3 units right of the mixer, turned by 45; any
    // other from the left, by -45.
    float outwards = home->x > 0 ? 1 : -1;
    Vec3 place = mixer->object.Position(), inBowl = contents->LocalPosition(), size = contents->Scale();
    object.TurnTo({0, 0, 45 * outwards}, 0.3f);
    co_await object.MoveTo(place + Vec3(3 * outwards, 5, 0), 0.5f);

    PlayCommonSound(Clip::Poured, true);
    co_await contents->MoveTo(place + Vec3(0, 7, 0), 0.3f);

    DrawAsBefore(); // the fruit falls behind the glass
    contents->ScaleTo(0.6f * size, 0.3f);
    co_await contents->MoveYTo(place.y + 1.8f, 0.5f);

    // Hidden before it is put back, so the jump into the bowl isn't seen; IsFull is false from
    // here.
    contents->Hide();
    contents->SetLocalPosition(inBowl);
    contents->SetScale(size);
    mixer->MatchFromBowl(contents->Get<Picture>()->sprite);
    object.TurnTo(Vec3(0), 0.3f);
    GoHome(0.5f, [this] { Get<Collider>()->SwitchOff(); }); // it is empty
}

SCENE_TYPE(SmoothieBowl)
} // namespace Yumvale::Smoothie
