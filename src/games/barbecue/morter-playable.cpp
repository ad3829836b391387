/*
 * Collects ingredients in a mortar, grinds them under a moving finger and pours the result out.
 * Dropped ingredients and those that Gather fetches from the list both go through
 * IngidianceAddInMotor, which counts them. Grinding is an animation held at speed 0: Turn lets it
 * run, Released stops it after a delay, and Grind waits for its end. Outside that time
 * isMortarReadyToTap keeps touches from changing its speed.
 */
#include "games/barbecue/morter-playable.h"

#include "games/barbecue/sounds.h"
#include "stage/pointer.h"
#include "stage/widgets.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/hints/hint.h"

using Common::Hint;

namespace Yumvale::BBQ
{
bool SprinkleDrag::Used()
{
    Ref<MorterPlayable> mortar = Common::DroppedOn<MorterPlayable>(object);
    if (mortar)
        mortar->IngidianceAddInMotor(*this);
    return bool(mortar);
}

std::optional<Vec2> SprinkleDrag::WantedAt() const { return Common::PlaceOfNearest<MorterPlayable>(object.Position()); }

Routine MorterPlayable::Gather(Ref<Widget> list)
{
    constexpr int few = 3;
    constexpr float rests = 10; // it has wobbled, and the hand has come
    Hint::Drag(list->object, object);
    // Five end the wait at once. With three or four it ends when the pointer has rested for more
    // than 10; with two it goes on, however long the pause.
    co_await Fill(object, [this] { return ingidiance >= all || (ingidiance >= few && Pointer::RestedFor() > rests); });
    co_await AddRest(list);
}

Routine MorterPlayable::AddRest(Ref<Widget> list)
{
    Vec3 from = list->WorldCentre(); // before it leaves
    // The count rises at the end of the awaited call, so the loop has the new number before it
    // decides: with 3 in the mortar and none under way it runs twice.
    while (ingidiance < all)
        co_await IngidianceAddInMotor(Create(OneOf(allIngidiance), from));
}

Routine MorterPlayable::IngidianceAddInMotor(Ref<SprinkleDrag> ingredient)
{
    Ref<Object> fallen = ingredient->object;
    Vec3 above = dropPos->Position() + Vec3(RandomFloat(-1, 1), 2.5f, 0);
    PlayCommonSoundSpecific(Clip::IngidenceMoveToMotar, true);
    co_await fallen->MoveTo(above, 0.3f);
    ingredient->PutDown();
    Destroy(Ref<Component>(fallen->Get<Collider>())); // there it stays
    fallen->SetParent(dropPos);
    co_await fallen->MoveYTo(dropPos->Position().y, 0.3f).Ease(Ease::InQuad);
    ++ingidiance;
}

// ---- Grinding ----

Routine MorterPlayable::Grind()
{
    animator->Play("Mortar_bbq_tap", 0);
    animator->speed = 0;
    isMortarReadyToTap = true;
    ShowGrinding();
    co_await Until([this] { return AnimationFinished(); });
    isMortarReadyToTap = false;
    StopCommonSound(Clip::MortarSound);
    Hint::Off();
    co_await BottlePuring();
}

void MorterPlayable::ShowGrinding()
{
    Vec2 mouth(object.Position());
    Hint::Drag(mouth + Vec2(-1.2f, -0.5f), mouth + Vec2(1.2f, -0.5f));
}

void MorterPlayable::Turn()
{
    if (!isMortarReadyToTap)
        return;
    // A stop left over from an earlier release would otherwise cut into this stroke.
    pause.Cancel();
    // The exchange yields the former speed, so the sound starts on the change from 0 to 1 and not
    // again with further drags.
    if (std::exchange(animator->speed, 1) == 0)
        LoopCommonSound(Clip::MortarSound);
}

// To the end of its stroke: small children tap.
void MorterPlayable::Released()
{
    constexpr float stroke = 1;
    pause = After(stroke, [this] { Pause(); });
}

void MorterPlayable::Pause()
{
    // The delayed call can come after Grind has stopped waiting; speed 0 would then freeze the
    // animations of BottlePuring.
    if (!isMortarReadyToTap)
        return;
    animator->speed = 0;
    StopCommonSound(Clip::MortarSound);
}

void MorterPlayable::Frame()
{
    if (isMortarReadyToTap)
        allItems->alpha = std::max(0.f, 1 - animator->Progress());
}

Routine MorterPlayable::BottlePuring()
{
    allItems->object.Hide();
    animator->speed = 1;
    co_await Seconds(1); // to look at it
    animator->Play("PestleOut");
    co_await Seconds(1);
    shadow->Hide();
    object.MoveTo(pourPlace->Position(), 0.5f).Ease(Ease::InOutQuad);
    Enter(sprincleBottle);
    co_await Seconds(1);
    animator->Play("Pour");
    co_await Seconds(0.5f);
    PlayCommonSoundSpecific(Clip::SprinclePuring);
    co_await Animate(sprincleBottle, "Fill");
    Leave(object);
    co_await Seconds(0.3f);
}

SCENE_TYPE(MorterPlayable)
SCENE_TYPE(SprinkleDrag)
} // namespace Yumvale::BBQ
