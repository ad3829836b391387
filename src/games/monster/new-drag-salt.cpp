// The bottle of sauce beside the salt: held over the food, it leaves splashes that are eaten along.
#include "games/monster/seasoning.h"
#include "games/monster/utensil.h"
#include "stage/pointer.h"
#include "toolkit/pouring/pourer.h"

namespace Yumvale::RadararEdiziz
{
class NewDragSalt : public Seasoner<Common::Pourer>
{
private:
    Template<> souceOnTopping;
    int mostDrops = 4; // each time that it is taken up
    int totalDrop = 0;
    double nextDrop = 0; // when there may be another one

    void WidgetDown(PointerEvent&) override { Pointer::HandTo(object); }
    void Taken() override;
    bool Poured(Object& onto, Vec2 at) override;

    LOCAL_SCENE(NewDragSalt, FROM(Pourer), FIELDS(souceOnTopping, mostDrops))
};

void NewDragSalt::Taken()
{
    Seasoner::Taken();
    totalDrop = 0;
    nextDrop = 0;
}

bool NewDragSalt::Poured(Object& onto, Vec2)
{
    constexpr float pause = 2;
    Ref<Object> food = FoodOn(onto);
    if (!food || totalDrop == mostDrops || GameTime() < nextDrop)
        return false;
    ++totalDrop;
    nextDrop = GameTime() + pause;
    Object& splash = LeaveOn(*food, souceOnTopping);
    if (auto utensil = onto.Get<Utensil>())
        utensil->Season(splash, Contents());
    return true;
}
} // namespace Yumvale::RadararEdiziz
