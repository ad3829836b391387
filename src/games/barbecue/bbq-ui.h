// The lists of the barbecue game and its Next button.
#pragma once

#include "toolkit/lists/pages.h"

namespace Yumvale::BBQ
{
class BBQ_UI : public Common::Pages
{
public:
    enum Page // in the order of the scene data
    {
        Nothing, // but a way on
        Foods,
        Sauces,
        Ingredients,
        Sprinkles
    };

    // What the child has made itself flies into the first place of the list; nothing can be taken before.
    Routine OfferWith(int page, Ref<Object> bottle);

    SCENE(BBQ_UI, FROM(Pages))
};
} // namespace Yumvale::BBQ
