// The mixing bowl while it is filled. Flour and milk move its clips on, portion by portion; sugar and eggs lie in it
// until they are blended, and a bottle flavours the batter.
#pragma once

#include "games/pancake/pancake-elements.h"

class Animation;

namespace Yumvale::Pancake
{
class BatterIntoBowl : public Component
{
public:
    bool Drop(const IngredientElement& ingredient); // false while it is still busy with the one before
    void OnAnimationCompleted() { isAnimationCompleted = true; }
    void OnEggBroke();

private:
    struct EggYalkMapper
    {
        Ref<IngredientElement> element;
        Template<Picture> yalkPrefab;
        RECORD(EggYalkMapper, FIELDS(element, yalkPrefab))
    };
    struct Pouring // of flour or milk
    {
        const char* state;
        float end; // of the part of that clip that is moved by the portions; the rest runs by itself
        float delay, duration;
        int poured = 0;
    };

    Ref<Animation> bowlAnimator;
    Ref<IngredientElement> flourBaseElement, milkBaseElement, sugarBaseElement, bottleBaseElement;
    Ref<IngredientRuntimeSet> flourSet, milkSet, sugarSet; // as many portions as the child has collected
    Ref<Object> container;                                 // of what lies in it
    float halfWidth = 0.45f;                               // of the part of it where things fall
    Template<Picture> sugarPrefab;
    Ref<IngredientElementVariableSO> selectedEgg;
    std::vector<EggYalkMapper> mappers;        // a yolk for each egg
    std::vector<Ref<Picture>> batterRenderers; // take the colour of the bottle
    Ref<Picture> stiringRenderer;              // too, but paler: it is full of air
    Ref<GameEvents> droppedIntoBowlEvent;

    Pouring flour{"Pour_Powder", 1, 1.2533333f, 1.733333f};
    Pouring milk{"Pour_Liquid", 0.41666666f, 2, 2.2f};
    std::vector<int> availableSugarSpawnPositionIndices;
    int heaps = 0, yolks = 0;
    bool isAnimationCompleted = true;

    void Pour(Pouring& kind, size_t portions);
    void AddSugar(Color color);
    void Flavour(Color color);

    SCENE(BatterIntoBowl,
          FIELDS(bowlAnimator, flourBaseElement, milkBaseElement, sugarBaseElement, bottleBaseElement, flourSet,
                 milkSet, sugarSet, container, halfWidth, sugarPrefab, selectedEgg, mappers, batterRenderers,
                 stiringRenderer, droppedIntoBowlEvent),
          CALLS(OnAnimationCompleted, OnEggBroke))
};
} // namespace Yumvale::Pancake
