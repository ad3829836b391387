// Leads through a barbecue, from the market to the feast by the lake. Each station is told here in a few lines; what
// things do in them stands with the things.
#pragma once

#include "games/barbecue/skewer.h"
#include "games/barbecue/sounds.h"
#include "toolkit/customers/guest.h"
#include "toolkit/rounds/steps.h"
#include "toolkit/rounds/still-open.h"

namespace Yumvale::BBQ
{
class BBQ_UI;
class EattingSceneBBQ;
class KetchapBBQ;
class Market;
class MaschMovment;
class MorterPlayable;
class TapOnOvenBBQ;

class BBQManager : public Common::Steps, public Common::GameSounds<Clip>
{
    Sound BGmusic;
    std::vector<Template<Common::Guest>> guests;
    Ref<Object> camera;
    Ref<Object> camp, kitchen, lake; // where it goes after the market
    Ref<BBQ_UI> bbq_ui;
    Ref<Market> market;

    std::vector<Ref<FoodSkewDragDrop>> skewAll;
    Ref<Object> stand, skewPannelHead; // the holder of the sticks

    Ref<MaschMovment> maschMovment;
    Ref<KetchapBBQ> mixedSauce;
    Ref<Object> mixedKetchapBtl;
    Ref<TapOnOvenBBQ> oven;
    std::vector<Ref<Object>> skewTransFormPos; // beside the grill

    Ref<MorterPlayable> morterPlayable;
    Ref<Object> mixedIngidianceBtl;
    Ref<Object> dish;
    std::vector<Ref<Object>> diskAllPos; // on the dish

    Ref<EattingSceneBBQ> eattingSceneBBQ;

    void FirstFrame() override;
    Routine Barbecue();
    Seconds GoTo(Ref<Object> place, std::function<void()> arrive = {}); // behind the wipe

    Routine AddThreeSkew();
    Routine AttachFoodOnSkew();
    Routine FillRest();
    Routine MixSauce();
    Routine AddKetchap();
    Routine Season(bool (SkewFood::*isDone)() const); // as long as the child likes
    Routine FinishOrGoOn(std::function<bool()> isAnyLeft);
    Routine EnterForOven();
    Routine TurnSkewers();
    Routine MotarInn();
    Routine DishWithBBQ_In();
    Routine PlayEattingScene();

    void PositionSkewPanelHeadAtRightEdge();
    Ref<Object> NextFreshFood() const;
    std::vector<Ref<SkewFood>> Foods() const; // on all skewers, and the places for them
    std::vector<Vec2> EmptyPlaces() const { return Common::PlacesOf(Foods(), std::not_fn(&SkewFood::IsFilled)); }

    SCENE(BBQManager, FIELDS(commonSounds, BGmusic, guests, camera, camp, kitchen, lake, bbq_ui, market, skewAll, stand,
                             skewPannelHead, maschMovment, mixedSauce, mixedKetchapBtl, oven, skewTransFormPos,
                             morterPlayable, mixedIngidianceBtl, dish, diskAllPos, eattingSceneBBQ))
};
} // namespace Yumvale::BBQ
