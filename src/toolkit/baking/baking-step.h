// What the panels offer. Each thing on them can be dragged to where it belongs:
//
//     { "template": "bakery/Panel", "name": "Flours", "BakingStep": {
//       "choices": ["bakery/flour-1", "bakery/flour-2"], "targets": ["CupCake"],
//       "looks": [ { "on": "FlourBag", "sprites": ["bakery/flour-1-open", "bakery/flour-2-open"] } ],
//       "station": "FlourMain" } }
#pragma once

#include "stage/animation.h"
#include "stage/drawing.h"
#include "stage/physics.h"
#include "toolkit/lists/list-entry.h"

namespace Yumvale::Baking
{
class DropCake;
class PanelItem;

// What the child does by hand after it has chosen something. It brings the next panel itself.
class HandWork : public Component
{
public:
    virtual void Await() = 0; // its turn has come

    SCENE(HandWork)
};

// What changes with the choice: pictures, colours, or which one of several things is seen.
struct ChosenLook
{
    std::vector<Ref<Renderer>> on;
    std::vector<Sprite> sprites; // one for each choice
    std::vector<Color> colors;
    std::vector<Ref<Object>> things;
    float after = 0;         // seconds; then a colour spreads slowly
    Ref<Collider> droppedOn; // only there
    Template<DropCake> toss; // shows what was chosen before on its way out
    bool fillsIn = false;    // only where nothing is to be seen yet

    RECORD(ChosenLook, FIELDS(on, sprites, colors, things, after, droppedOn, toss, fillsIn))
};

class BakingStep : public Component
{
public:
    void ShowChoice(int choice, const Collider& target);
    void ShowHint() const;
    bool IsWanted() const;                    // there is more to do for the hand to show, though one may go on
    std::optional<Vec2> Place() const;        // for the next thing
    Ref<Collider> TargetAt(Vec2 place) const; // none: nothing to drop it on there
    std::optional<Vec2> BarestTarget() const; // where the fewest things lie, for its size
    PanelItem& TakeOut(int choice, Vec3 place);
    Area ThingIn(const Sprite& choice) const; // from its pivot
    void Paint(Picture& shown, int choice) const;
    void OfferOwn();                                                  // from now on
    void Wish();                                                      // somebody thinks of one of the choices
    int Wished() const { return matches ? matches->wished : wished; } // the hand takes that; below 0: any

    // Works with what was chosen, as long as its first clip lasts, and slides away. Where the child has to do something
    // next, it stays, and the panel doesn't come back.
    Ref<Animation> station;
    float leavesBy = 15;
    Ref<HandWork> next;
    bool isCounted = false; // in the progress, or it needn't be

private:
    void Apply(const ChosenLook& look, int choice);
    void Exchange(const ChosenLook& look, Object& chosen); // for the other things
    void Toss(const ChosenLook& look, const Picture& replaced);
    void OfferChoice(int choice);

    std::vector<Sprite> choices;
    std::vector<Ref<Picture>> own; // what the child has made, in layers: the last choice, which looks like it
    bool isOwnOffered = false;
    int wished = -1;
    std::vector<ChosenLook> wish; // what shows it, in a thought
    Ref<BakingStep> matches;      // has the same choices, one for one: what is wished for there is wished for here
    Area thing;                   // where it is in these pictures, when they have empty edges
    Template<PanelItem> item;
    std::vector<Ref<Collider>> targets;
    Ref<Collider> around;            // what lands there slides to the nearest target
    std::vector<Ref<Collider>> bare; // those of the targets that each want something
    std::vector<ChosenLook> looks;
    Responses onChosen;
    Ref<Object> entries;

    void Created() override;

    SCENE(BakingStep,
          FIELDS(station, leavesBy, next, isCounted, choices, own, wished, wish, matches, thing, item, targets, around,
                 bare, looks, onChosen),
          CALLS(OfferOwn))
};

// At the edge of the view, with the things of one step, or of several.
class BakingPanel : public Component
{
public:
    void Come();
    void Leave(); // upwards
    void LetTouch(bool on = true);
    bool IsAway() const { return isAway; }
    BakingStep& FirstStep() const { return *object.GetInChildren<BakingStep>(true); }

    Ref<Object> entries;
    bool isSelected = false; // something was chosen
    bool isFinal = false;    // then there is no way back
    Responses leadsTo;       // what Next brings, unless that is the next panel

private:
    Responses begins;            // when it comes
    float panelMoveSpeed = 0.5f; // seconds
    bool isAway = false;
    std::optional<Vec2> rest;

    SCENE(BakingPanel, FIELDS(entries, isFinal, leadsTo, begins, panelMoveSpeed))
};

class PanelIcon : public Common::ListEntry
{
public:
    void Offer(BakingStep& newStep, int newChoice, Sprite look);

private:
    Ref<BakingStep> step;
    int choice = 0;

    void WidgetDown(PointerEvent& event) override;
    void Tapped() override {} // it is out already
    void PulledOut(Vec3 centre, Vec3 size) override;

    SCENE(PanelIcon, FROM(ListEntry))
};
} // namespace Yumvale::Baking
