// Leads through a round: three biscuits are shaped, stamped and baked, filled with cream and decorated; then three
// friends eat them and drink their milk.
#pragma once

#include "games/biscuit/clip.h"
#include "toolkit/rounds/steps.h"

namespace Common
{
class FireWave;
class Guest;
class Pages;
} // namespace Common

namespace Yumvale::CreamBiscuits
{
class CreamBiscuitBowl;
class CreamBiscuitDough;
class CreamBiscuitMicroOven;
class CreamBiscuitMilkGlass;
class CreamBiscuitStamp;
class CreamBuiscuitsTray;
class FlipCreamBiscuit;

class CreamBiscuitManager : public Common::Steps, public Common::GameSounds<Clip>
{
private:
    enum class Step // of which one is shown, with the place in which it stands
    {
        Arrival,
        Shaping,
        Baking,
        Mixing,
        Filling,
        Flipping,
        Feast
    };

    enum Page // of the panel
    {
        DoughColors,
        Designs,
        Ovens,
        Creams,
        Butters,
        Sugars,
        Mixers,
        Bags,
        Toppings
    };

    Sound bgMusic;
    std::vector<Ref<Object>> allSteps;
    Ref<Common::Pages> panel;
    Ref<Object> next;
    std::vector<Ref<Common::Guest>> characters; // the first is the customer, the next two come for the feast
    std::vector<Ref<CreamBiscuitDough>> doughs;
    Ref<CreamBiscuitStamp> stamp;
    Ref<CreamBiscuitMicroOven> microOven;
    Ref<CreamBuiscuitsTray> biscuitTray;
    Ref<Common::FireWave> fire;
    Ref<CreamBiscuitBowl> bowl;
    Ref<Object> creamPacket;
    std::vector<Ref<FlipCreamBiscuit>> biscuits;
    Ref<FlipCreamBiscuit> wished; // by the first guest
    std::vector<Ref<Object>> boardPlaces, flipPlaces, platePlaces, seats;
    Ref<CreamBiscuitMilkGlass> milkGlass;

    void FirstFrame() override;
    Routine Play();

    Routine AwaitCustomer();
    Routine ShapeDough();
    Routine StampDough();
    Routine Bake();
    Routine MixCream();
    Routine PourCream();
    Routine FillBiscuits();
    Routine FlipBiscuits();
    Routine Decorate();
    Routine HintToppings();
    Ref<FlipCreamBiscuit> Plainest() const;
    Routine Eat();
    Routine DrinkMilk();
    Routine Celebrate();

    void ShowWhatIsOpen();
    void StepsActive(Step step) { ShowStation(allSteps, size_t(step)); }
    void LayBiscuits(const std::vector<Ref<Object>>& places);
    void SeatGuests();

    SCENE(CreamBiscuitManager, FIELDS(slideTime, commonSounds, bgMusic, allSteps, panel, next, characters, doughs,
                                      stamp, microOven, biscuitTray, fire, bowl, creamPacket, biscuits, wished,
                                      boardPlaces, flipPlaces, platePlaces, seats, milkGlass))
};
} // namespace Yumvale::CreamBiscuits
