/*
 * Runs the frying stage in three routines that are called in order: FillPan gathers the food,
 * LadleEnterScene mixes it and ScoopIn spreads it. The ladle only reports strokes through
 * HasStruck, and the scene turns each into a tap and a Mash. The colour picked for the mixing is
 * kept for the scoop, so ScoopIn needs LadleEnterScene before it.
 */
#include "games/burrito/cooking-scene.h"

#include "games/burrito/burrito-draggable.h"
#include "games/burrito/burrito-ui.h"
#include "games/burrito/sound-burrito.h"
#include "games/burrito/top-view-frying-pan.h"
#include "games/burrito/tortila-decorable.h"
#include "stage/animation.h"
#include "toolkit/hints/hint.h"
#include "toolkit/looks/looks.h"
#include "toolkit/painting/spreading-tool.h"

using Common::Hint;

namespace Yumvale::Burrito
{
Routine CookingScene::FillPan()
{
    LoopCommonSound(Clip::Frying);
    co_await ui->Offer(BurritoUI::Vegetables);
    co_await FillAll([this] { return fryingPan->FreePlaces(); }, 2);
    // The list is made once, before the loop adds to the pan: with two vegetables in, it holds
    // four places. AddLike copies a piece that is already there, so it needs at least one.
    for (Vec2 place : fryingPan->FreePlaces())
    {
        fryingPan->AddLike(place);
        co_await Seconds(0.4f);
    }
    co_await ui->AwaitNext();
    co_await ui->Offer(BurritoUI::Sauces);
    co_await ui->AwaitNext();
    co_await ui->Leave();
    co_await Until([this] { return !ui->IsCanInUse(); }); // another hand may still hold one
}

// ---- The ladle ----

Routine CookingScene::LadleEnterScene()
{
    constexpr int strokes = 11;
    co_await OvenWithPan->MoveTo(middle->Position(), 0.5f).Ease(Ease::InOutQuad);
    co_await Enter(ladle->object);
    selectedColorCream = OneOf(colorRandom);
    fryingPan->SetColor(selectedColorCream);
    ladle->pan = fryingPan->object;
    Hint::Tap(Common::MiddleOf(fryingPan->object));
    for (int stroke = 1; stroke <= strokes; ++stroke)
    {
        // A stroke made while the last tap still plays is kept for the next turn, but several
        // count as one.
        co_await Until([this] { return ladle->HasStruck(); });
        // The filling shows more with each stroke, from about 0.07 at the first to 0.8 at the
        // eleventh; FadeAllSprite adds the rest.
        co_await PlayLadle(0.8f * float(stroke) / strokes);
    }
    Hint::Off();
    StopCommonSound(Clip::Frying);
    ladle->pan = nullptr;
    ladle->PutDown();
    ladle->Get<Collider>()->SwitchOff();
    ladle->object.StopTweens(); // to the rim
    co_await ladle->object.MoveTo(fryingPan->object.Position(), 0.3f);
    LoopCommonSound(Clip::MixVeeggies);
    // Not awaited, so that food and ladle go round together.
    fryingPan->FadeAllSprite();
    co_await Animate(ladle->object, "Ladle_Round_Mix");
    StopCommonSound(Clip::MixVeeggies);
    PlayCommonSoundSpecific(Clip::Ready);
    Leave(ladle->object);
    co_await Seconds(0.7f); // how good it looks
}

Routine CookingScene::PlayLadle(float mixed)
{
    PlayCommonSoundSpecific(Clip::SmatchFryingPanFood, true, 0.1f);
    ladle->Get<Animation>()->Play("Ladle_tap", 0);
    co_await Seconds(0.2f);
    fryingPan->Mash(ladle->object.Position(), mixed);
    co_await Seconds(0.2f);
}

void LadleDragable::Frame()
{
    if (pan)
        ComeTo(*pan);
}

void LadleDragable::Taken()
{
    // Otherwise the way from where the last touch ended would count as stirring.
    last = object.Position();
    hasStruck = true;
}

void LadleDragable::Dragged()
{
    constexpr float stroke = 1.2f;
    Carrying::Dragged();
    Vec2 now = object.Position();
    // Steps of 0.5, 0.5 and 0.3 add up to 1.3 and strike. Outside the pan the sum keeps growing,
    // so past 1.2 the ladle strikes as soon as it comes back in.
    gone += glm::distance(std::exchange(last, now), now);
    if (gone > stroke && pan && Common::BoundsOf(*pan).Contains(now))
    {
        gone = 0;
        hasStruck = true;
    }
}

std::optional<Vec2> LadleDragable::WantedAt() const { return pan ? Common::MiddleInView(*pan) : std::nullopt; }

void LadleDragable::Rests()
{
    constexpr float stroke = 0.5f;
    // Half a second outlasts the 0.4 seconds of PlayLadle, so the ladle doesn't slip away during
    // its own tap.
    if (home)
        object.MoveLocalTo(*home, 0.3f).Delay(stroke);
}

// ---- The scoop ----

Routine CookingScene::ScoopIn(Ref<TortilaDecorable> burritoPaint)
{
    burritoPaint->Fill(selectedColorCream, *fryingPan);
    Leave(OvenWithPan);
    co_await Enter(burritoPaint->object);
    co_await Enter(scoop->object);
    co_await scoop->Spread(burritoPaint->cover);
    PlayCommonSoundSpecific(Clip::Ready);
    co_await Leave(scoop->object);
}

SCENE_TYPE(CookingScene)
SCENE_TYPE(LadleDragable)
} // namespace Yumvale::Burrito
