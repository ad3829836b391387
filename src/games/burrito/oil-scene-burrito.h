// The first stage: a tortilla is laid on the dish, and oil is poured into a pan.
#pragma once

#include "stage/drawing.h"
#include "toolkit/rounds/steps.h"

namespace Yumvale::Burrito
{
class BurritoUI;

class TortilaDish : public Component
{
public:
    Event<> Laid;                                            // another one, too
    void BouncyEffect(Sprite roundSprite, Color doughColor); // that tortilla lands on it
    const Sprite& SelectSprite() const { return tortilla->sprite; }
    Color ClrTortila() const { return dough; }

private:
    Ref<Picture> tortilla;
    Ref<BurritoUI> ui;
    Color dough;

    SCENE(TortilaDish, FIELDS(tortilla, ui))
};

class OilSceneBurrito : public Common::Steps
{
public:
    Routine FirstScene();        // a tortilla is chosen
    Routine EnterBurritoScene(); // there is oil in the pan

private:
    Ref<BurritoUI> ui;
    Ref<Object> dish, dishAside;
    Ref<Object> oven, oilJug, pourPlace; // of the jug
    Ref<Object> fryingPan, oilOnDish;

    SCENE(OilSceneBurrito, FIELDS(ui, dish, dishAside, oven, oilJug, pourPlace, fryingPan, oilOnDish))
};
} // namespace Yumvale::Burrito
