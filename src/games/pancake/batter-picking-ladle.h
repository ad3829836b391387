// Takes batter out of the bowl, pours it into the pan and spreads it there.
#pragma once

#include "games/pancake/pancake-elements.h"

class Animation;

namespace Yumvale::Pancake
{
class BatterFromBowl : public Component // on the bowl that it scoops from
{
    SCENE(BatterFromBowl)
};

class BatterIntoPan : public Component // on the pan
{
    SCENE(BatterIntoPan)
};

class BatterPickingLadle : public Carried
{
public:
    void OnScoopAnimationCompleted();
    void OnBatterPourIntoPanStarted();
    void OnPourAnimationCompleted();

private:
    Ref<Object> cup;
    Vec3 scoopPosition{0}, pourPosition{0};
    Ref<Animation> animator;
    Ref<Picture> oil;                                    // goes when the batter comes
    Ref<Object> batterBowl, pan;                         // a finger on the one where it is wanted next brings it
    Ref<Picture> liquidRenderer, externalLiquidRenderer; // the batter in the ladle and in the pan
    std::vector<Ref<Picture>> flavoured;                 // what else has its colour
    Ref<IngredientElementVariableSO> selectedBottle;
    Ref<GameEvents> scoopStartedEvent, pourStartedEvent, pouredEvent, batterSpreadingStartedEvent;
    Sound tapClip, scoopClip, pourClip, batterSpreadingClip, leaveClip;
    bool hasScooped = false, hasBatteredPouredIntoPan = false, isBatterSpreadingStarted = false;
    bool isCalledToPan = false; // before it had any batter: it brings that by itself

    void FirstFrame() override;
    void Frame() override;
    void Taken() override { PlayVaried(tapClip, 0.85f, true); }
    void Dragged() override;
    std::optional<Vec2> WantedAt() const override { return Vec2((hasScooped ? pan : batterBowl)->Position()); }
    Common::Stroke StrokeThere() const override;
    bool Used() override;
    void Work(Vec3 place, const char* state, const Sound& clip);
    void GoBack();
    void Spread(float distance);

    SCENE(BatterPickingLadle, FROM(Carried),
          FIELDS(cup, scoopPosition, pourPosition, animator, oil, batterBowl, pan, liquidRenderer,
                 externalLiquidRenderer, flavoured, selectedBottle, scoopStartedEvent, pourStartedEvent, pouredEvent,
                 batterSpreadingStartedEvent, tapClip, scoopClip, pourClip, batterSpreadingClip, leaveClip),
          CALLS(OnScoopAnimationCompleted, OnBatterPourIntoPanStarted, OnPourAnimationCompleted))
};
} // namespace Yumvale::Pancake
