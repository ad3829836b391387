// The mixer: takes fruit, juice, curd, ice cream and sauce, blends them and pours the drink into the glass.
#pragma once

#include "stage/animation.h"
#include "stage/drawing.h"
#include "stage/physics.h"

namespace Yumvale::Smoothie
{
// Each press turns it on by a piece, while there is something to blend. The whole mixer can be pressed: small fingers
// miss a knob.
class SmoothieKnob : public Component
{
public:
    Event<> TouchReceive;
    bool blends = false; // else it only clicks

private:
    Ref<Object> dial;
    Ref<Collider> coll;
    float reducerate = 60; // degrees a press

    void FirstFrame() override { coll = Get<Collider>(); }
    void Pressed() override;

    SCENE(SmoothieKnob, FIELDS(dial, reducerate))
};

class SmoothieMixer : public Component
{
public:
    Event<> Added;      // out of a side list
    Event<Color> Flows; // the drink, into the glass

    Ref<SmoothieKnob> knob;
    Ref<Object> items; // in the jar; its first children show the fruits, one for each bowl

    void MatchFromBowl(Sprite half);
    int Bowls() const { return childIndex; } // that have been emptied into it
    void FillColor(Color color);             // juice: each new colour rises in front of the one before
    bool HasJuice() const { return juice.at(0)->object.Scale().y > 0; }
    void Add(const std::string& kind, Sprite container, Color content); // one of each kind lies on the juice
    void AddUnusual();
    bool IsYucky() const { return isYucky; }

    void Blend(); // closes first, and blends from the second time on

private:
    struct Addition
    {
        std::string kind; // also the state that shows how it comes
        Ref<Picture> container, content;

        RECORD(Addition, FIELDS(kind, container, content))
    };

    Ref<Animation> anim;
    std::vector<Addition> additions;
    std::vector<Ref<Picture>> juice;     // two layers: the first one has the colour that was poured last
    std::vector<Ref<Picture>> waterList; // what takes on the colour of the juice
    Ref<Picture> stream;                 // of sauce, and into the glass
    int childIndex = 0;                  // the next place for a fruit
    bool isClosed = false, isYucky = false;

    // For clips:
    void PlaySound(Sound clip);
    void Flow();

    SCENE(SmoothieMixer, FIELDS(knob, anim, items, additions, juice, waterList, stream), CALLS(PlaySound, Flow))
};
} // namespace Yumvale::Smoothie
