/*
 * Runs the grill from the first touch to the last smoke, and the brush that oils the skewers.
 * Roast sets isLaden and waits for isLit, which Pressed brings about through OvenOn; later presses
 * go to FeedFire. The brush reads the oil left on the skewers to choose its goal and renews it
 * where it touches food.
 */
#include "games/barbecue/tap-on-oven-bbq.h"

#include "games/barbecue/sounds.h"
#include "services/sound-manager.h"
#include "stage/animation.h"
#include "stage/speaker.h"
#include "toolkit/hints/hint.h"

using Common::Hint;
using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::BBQ
{
Routine TapOnOvenBBQ::Roast()
{
    Enter(butterTray);
    isLaden = true;
    Hint::Tap(onButton);
    co_await Until([this] { return isLit; });
    Hint::Drag(butterTray->GetInChildren<OilingBrushDrag>(), object);
    co_await Seconds(5);
    // The pause comes before each skewer, not each round: three skewers take 3 x 0.5 and then 3 x
    // 1.6 seconds, 6.3 in all.
    for (float pause : {0.5f, 1.6f}) // at first they sizzle one after the other, then now and then
        for (const auto& skewer : object.GetAllInChildren<FoodSkewDragDrop>())
        {
            co_await Seconds(pause);
            CreatePatticle(skewer->object);
        }
}

void TapOnOvenBBQ::Pressed()
{
    Sequence(*onButton).Add(onButton->ScaleTo(1.1f, 0.2f)).Add(onButton->ScaleTo(1, 0.1f));
    if (isLit)
        FeedFire();
    else if (isLaden)
        OvenOn();
}

void TapOnOvenBBQ::OvenOn()
{
    isLit = true;
    // For the second in which the fire catches, the collider is off, so quick taps aren't counted
    // as feeding.
    bbqCol->SwitchOff();
    Get<Animation>()->Play("Lit");
    PlayCommonSoundSpecific(Clip::OvenOn);
    playOven->volume = 0.4f;
    SoundManager::instance->PlaySFX(playOven);
    After(1, [this] { bbqCol->SwitchOn(); }); // when it burns, it can be fed
}

void TapOnOvenBBQ::FeedFire()
{
    constexpr int most = 7;
    // The seventh feeding is the last, as the collider stays off after it. The volume climbs by
    // 0.1 each time, from 0.3 at the first to 0.9 at the seventh.
    if (++counterTap == most)
        bbqCol->SwitchOff();
    playOven->volume = 0.2f + 0.1f * float(counterTap);
    CreatePatticle(object);
}

// Over each food there.
void TapOnOvenBBQ::CreatePatticle(const Object& below)
{
    for (const auto& food : below.GetAllInChildren<SkewFood>())
        Destroy(Create(smokeParticle, food->object.Position()), 4);
}

void TapOnOvenBBQ::GoOut() { playOven->Stop(); }

void OilingBrushDrag::Taken() { PlayCommonSoundSpecific(Clip::Tap); }

// At the driest skewer; of several, the one nearest to its tray, or it would drip on the others on its way.
std::optional<Vec2> OilingBrushDrag::WantedAt() const
{
    auto skewers = FindAll<FoodSkewDragDrop>();
    // Pairs compare the oil first and x only when the oil is equal. The minus makes the larger x
    // win: of two dry skewers at 2 and 5, -5 is the smaller, so the one at 5 is chosen.
    auto fromTray = [](const auto& skewer) { return std::pair(skewer->Oil(), -skewer->object.Position().x); };
    auto driest = std::ranges::min_element(skewers, {}, fromTray);
    // With no skewer there is nothing to point at, and the end iterator must not be read.
    return driest == skewers.end() ? std::nullopt : std::optional(Vec2((*driest)->object.Position()));
}

void OilingBrushDrag::Touched(const Contact& contact)
{
    Ref<SkewFood> food = contact.object.Get<SkewFood>();
    // A brush that merely lies or flies against food leaves no oil.
    if (!isHeld || !food)
        return;
    food->AddOil();
    PlayCommonSoundSpecific(Clip::Oiling);
    object.PunchAngles({0, 0, 15}, 0.3f);
}

SCENE_TYPE(TapOnOvenBBQ)
SCENE_TYPE(OilingBrushDrag)
} // namespace Yumvale::BBQ
