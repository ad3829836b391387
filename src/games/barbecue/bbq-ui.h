// The lists of the barbecue game and its Next button.
#pragma once

#include "toolkit/lists/pages.h"

namespace Yumvale::BBQ
{
class BBQ_UI : public Common::Pages
{
public:
    enum Page
    {
        Nothing, // but a way on
        FoodList,
        SauceList,
        IngredientList,
        SpiceList
    };

    // What the child has made itself flies into the first place of the list; nothing can be taken before.
    Routine OfferWith(Page page, Ref<Object> bottle);

    SCENE(BBQ_UI, FROM(Pages))
};
} // namespace Yumvale::BBQ
