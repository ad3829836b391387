// The box that the pizza is sold in: shut, in a colour of the child's choice, taped and stamped.
#pragma once

#include "toolkit/lists/list-entry.h"

namespace Yumvale::PizzaMaking
{
class SelectPizzaBox;

class PizzaBox : public Component
{
public:
    void PizzaBoxImageChange(const SelectPizzaBox& chosen);
    void PizzaBoxClosedWhenTapped();
    Routine Open(); // by whoever eats out of it: the lid leans back, so as not to hide them
    void PizzaTapeOn() { pizzaTape->Show(); }
    void Stamp(Sprite pattern);

    Color stampColor;
    Ref<Object> stampSprite; // where it goes

private:
    Ref<Picture> openPizzaBoxImage, closedPizzaBoxImage;
    Ref<Object> lid, pizzaTape;
    Ref<Particles> smokeParticle;

    void Created() override;

    SCENE(PizzaBox, FIELDS(openPizzaBoxImage, closedPizzaBoxImage, lid, pizzaTape, stampSprite, smokeParticle))
};

// A colour on offer.
class SelectPizzaBox : public Common::ListEntry
{
public:
    Sprite open, closed;
    Color stamp; // of the prints on it

private:
    void PulledOut(Vec3 centre, Vec3 size) override;

    SCENE(SelectPizzaBox, FROM(ListEntry), FIELDS(open, closed, stamp))
};
} // namespace Yumvale::PizzaMaking
