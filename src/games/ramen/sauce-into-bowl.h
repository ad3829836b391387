// The bowl as it takes the sauces: they splash, and lie on the noodles.
#pragma once

#include "games/ramen/ramen-elements.h"
#include "toolkit/fingers/dragging.h"

class Animation;

namespace Yumvale::Ramen
{
// A stream of sauce out of a bottle.
class SaucePourer : public Component
{
public:
    Ref<Object> pivot;   // the middle of the stream
    Vec3 pivotOffset{0}; // from there to the bottle
    Routine OnPour();

private:
    Ref<Animation> animator;
    std::string rotateName; // the state in which it pours
    float duration = 4.317f;
    Ref<Picture> spriteRenderer;

    SCENE(SaucePourer, FIELDS(pivot, pivotOffset, animator, rotateName, duration, spriteRenderer))
};

class SauceIntoBowl : public Component, public IDropable
{
public:
    struct SauceMapper
    {
        Ref<SauceElement> element;
        Ref<SaucePourer> pourer;
        RECORD(SauceMapper, FIELDS(element, pourer))
    };

    void OnDrop() override; // the bottle flies to its pourer
    void OnSauceDrop();     // some drops

private:
    Ref<Picture> ghoshSauce; // the flying bottle
    Ref<SauceElementVariableSO> selectedSauce;
    std::vector<SauceMapper> mappers;
    float pourDelay = 0.5f; // from the pourer's first movement until its sauce arrives
    Ref<GameEvents> sauceDropEvent;
    std::vector<Ref<Particles>> sauceSplashs;
    Ref<Picture> sauceOnNoodlePrefab;
    Ref<Object> sauceContainer;
    Ref<IntVariableSO> currentSortingOrder; // that of the newest patch: toppings lie above it
    Ref<SauceElement> lastSauce;
    int currentSortingID = 0;

    void FirstFrame() override;
    void Splash(Ref<SauceElement> sauce);
    void LayPatch();
    void HandOnOrder();

    SCENE(SauceIntoBowl,
          FIELDS(ghoshSauce, selectedSauce, mappers, pourDelay, sauceDropEvent, sauceSplashs, sauceOnNoodlePrefab,
                 sauceContainer, currentSortingOrder),
          CALLS(OnDrop, OnSauceDrop))
};
} // namespace Yumvale::Ramen
