// What the guest wishes for out of the list that stands there, in a small bubble beside that, as long as no guest's own
// bubble is in view. It comes and goes with each list by itself, below the Pages that know the wishes:
//
//     "Pages": { "wishes": ["pizza/dough-round"], ... }, "children": [ ..., { "template": "common/WishCard" } ]
//
// Where no guest is there to be glad of it, the card answers: card->Answer(lookOfWhatWasUsed);
#pragma once

#include "stage/drawing.h"

namespace Common
{
class Pages;

class WishCard : public Component
{
public:
    Event<> Fulfilled;

    void Answer(const Sprite& used); // a heart, or a shake of the head

private:
    Ref<Object> bubble, heart;
    Ref<Picture> wished; // in it
    Ref<Pages> pages;
    Sprite shown;

    void FirstFrame() override;
    void Frame() override;

    SCENE(WishCard, FIELDS(bubble, heart, wished))
};
} // namespace Common
