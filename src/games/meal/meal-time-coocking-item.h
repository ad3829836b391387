// What cooks on a station. When it is done it can be carried to a mouth; let go anywhere else it falls.
#pragma once

#include "toolkit/customers/guest.h"
#include "toolkit/fingers/carrying.h"

namespace Common
{
class Grains;
}

namespace Yumvale::MealTime
{
class MealTimeCharecter;

class MealTimeCoockingItem : public Common::Held
{
public:
    Color color;            // of the ice cream that is made of it
    bool isCoocked = false; // else it can't be taken

    void Season(Color with); // which can be seen until it is eaten

protected:
    void Pressed() override;
    void Dragged() override;

private:
    Common::OfferedFood offered;

    std::optional<Vec2> WantedAt() const override;
    void Taken() override;
    bool Used() override;
    void Missed() override;
    void Forgotten() override;
    void BeEaten(MealTimeCharecter& eater);

    SCENE(MealTimeCoockingItem, FROM(Held), FIELDS(color))
};

// An ice-cream cone, which can be sprinkled until it is eaten.
class MealTimeIceCreamController : public MealTimeCoockingItem
{
public:
    void SetFlavour(Color flavour);
    void AddTopping(const Template<Common::Grains>& topping, Color color); // on top of the others
    int Toppings() const { return toppings; }

private:
    Ref<Picture> scoop;
    int toppings = 0;

    SCENE(MealTimeIceCreamController, FROM(MealTimeCoockingItem), FIELDS(scoop))
};
} // namespace Yumvale::MealTime
