// The first station: a customer and a cart on their way along the market street. The cart offers six foods; the child
// puts those that the customer thinks of into the basket.
#pragma once

#include "games/barbecue/skew-food.h"
#include "toolkit/customers/guest.h"

namespace Yumvale::BBQ
{
class BBQ_TapableVegForBuy : public Component
{
public:
    Event<BBQ_TapableVegForBuy&> Chosen;

    void Offer(Sprite food);
    Sprite Food() const { return Get<Picture>()->sprite; }
    void Refuse(); // shakes

private:
    void Pressed() override { Chosen(*this); }

    SCENE(BBQ_TapableVegForBuy)
};

class Market : public Component
{
public:
    Routine Shop(Template<Common::Guest> who); // until five foods are in the basket

    const std::vector<Sprite>& Bought() const { return bought; }
    bool HasSold(const Sprite& food) const { return std::find(bought.begin(), bought.end(), food) != bought.end(); }

private:
    std::vector<Template<FoodDrag>> allFroots;
    std::vector<Ref<Object>> rows; // of the cart, with one food each
    std::vector<Ref<BBQ_TapableVegForBuy>> items;
    Ref<Object> entrance;
    Ref<Common::Guest> customer;
    float customerX = -3.5f; // where the customer walks beside the cart

    Sprite wished;
    bool isTouchable = false;                    // it can be bought
    std::vector<Ref<Object>> foodBusketPosition; // one for each food that is bought
    std::vector<Sprite> bought;
    Template<> food; // on its way there

    std::vector<Ref<Object>> shoppingBg; // pieces of the street, side by side
    float pieceWidth = 25.5f;
    float parallaxSpeed = 4; // seconds for one piece

    void Created() override { AssignFood(); }
    void Frame() override;

    void AssignFood();
    void Parallax();
    Sprite NextWish() const;
    Ref<Object> WishedItem() const;
    void Buy(BBQ_TapableVegForBuy& item);
    void ShakeHead();
    void CreateFoodGoTOBucket(const BBQ_TapableVegForBuy& item);

    SCENE(Market,
          FIELDS(allFroots, rows, entrance, customerX, foodBusketPosition, food, shoppingBg, pieceWidth, parallaxSpeed))
};
} // namespace Yumvale::BBQ
