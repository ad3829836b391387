/*
 * Walks a customer in, shows its wish, lets it eat and sends it off. StoreData comes first, since
 * it finds the parts that the other methods work on. Each bite arrives through Match and shuts the
 * collider for half a second; the bite for which MaskActivation returns true starts GameEnd, which
 * ends by loading the scene anew.
 */
#include "games/waffle/waffle-character.h"

#include "games/waffle/waffle-maker.h"
#include "games/waffle/waffle-manager.h"
#include "games/waffle/waffle.h"
#include "services/common-callbacks.h"
#include "stage/scene.h"
#include "toolkit/hints/hint.h"
#include "toolkit/rounds/transition.h"

using namespace Pomerix::GameUtilities;
using Common::Hint;

namespace Yumvale::Waffle
{
using State = ENUM::AnimationName;

void WaffleCharacter::StoreData(Sprite thtSp)
{
    thtBubble->Hide();
    thtBubble->Child(0)->Get<Picture>()->sprite = thtSp;
    // These three are not fields of the scene. Until they are set here, the null checks further
    // down turn the calls that use them into nothing.
    coll = Get<BoxCollider>();
    srtGroup = Get<SortingGroup>();
    anim = object.Child(0)->Get<Animation>();
    object.SetScale(0.7f);
    LayerUpdate(1);
    IsCollider(false);
}

float WaffleCharacter::Movement(ENUM::Direction dir, float duration)
{
    PlayAnimation(State::Walk);
    auto stand = [this] { PlayAnimation(State::Idle); };
    if (dir == ENUM::Direction::Right)
        object.MoveLocalXTo(12, duration).Then(stand);
    if (dir == ENUM::Direction::Left)
        object.MoveLocalXTo(0, duration).Then(stand);
    // No change to Idle at the end: the customer leaves still walking.
    if (dir == ENUM::Direction::Hide)
        object.MoveLocalXTo(35, duration);
    // Returned at once, while the walk is still going on, so that a caller can wait that long.
    return duration;
}

void WaffleCharacter::PlayAnimation(State clipName)
{
    if (anim)
        anim->Play(NameOf(clipName));
    if (clipName == State::Happy)
        who->Say(Voice::Likes);
    if (clipName == State::Thought)
        who->Say(Voice::Thinks);
    if (clipName == State::Eating)
    {
        IsCollider(false);
        // Kept in chewing so that GameEnd can call it off.
        chewing = After(0.5f, [this] { IsCollider(true); });
    }
}

void WaffleCharacter::ShowThoughtBubble()
{
    thtBubble->SetScale(0);
    thtBubble->Show();
    PlayCommonSound(Clip::Thought);
    thtBubble->ScaleTo(2.2f, 0.5f);
    IsCollider(true);
}

void WaffleCharacter::IsCollider(bool isEnabled)
{
    if (coll)
        coll->SwitchOn(isEnabled);
}

void WaffleCharacter::LayerUpdate(int layer)
{
    if (srtGroup)
        srtGroup->order = layer;
}

void WaffleCharacter::Match()
{
    PlayAnimation(State::Eating);
    PlayCommonSound(Clip::Bite);
    // False means that there is more to eat, and the customer waits for another bite.
    if (!WaffleManager::Instance->waffleMaker->waffle->MaskActivation())
        return;
    Hint::Off();
    IsFinal = true;
    GameEnd();
}

Routine WaffleCharacter::GameEnd()
{
    // The last bite has just started this timer too. Left running, it would turn the collider on
    // again after 0.5 seconds, in the middle of the farewell.
    chewing.Cancel();
    IsCollider(false);
    co_await Seconds(1);
    co_await who->Feast();
    Movement(ENUM::Direction::Hide, 3);
    // Shorter than the walk of 3 seconds, so the transition begins while the customer is still on
    // the way out.
    co_await Seconds(0.8f);
    Transition::Instance->CutScene(0.8f,
                                   []
                                   {
                                       CommonCallbacks::RaiseInterstitialAdsRequest();
                                       LoadScene(ActiveScene());
                                   });
}

void WaffleCharacter::Pressed() { who->Tickle(); }

SCENE_TYPE(WaffleCharacter)
} // namespace Yumvale::Waffle
