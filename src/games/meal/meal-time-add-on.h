// The bottles beside the wheel. What is shaken out of them colours the water of the pot, goes up in smoke on the grill
// and stays on ice cream.
#pragma once

#include "toolkit/pouring/grains.h"
#include "toolkit/pouring/pourer.h"

namespace Yumvale::MealTime
{
class MealTimeAddOn : public Common::Pourer
{
public:
    using Pourer::Contents;
    virtual Color PotColor() const { return Contents(); }
    Template<Common::Grains> topping; // on ice cream

protected:
    void Dragged() override;

private:
    std::optional<Vec2> WantedAt() const override; // what faces the child
    bool Poured(Object& onto, Vec2 at) override;
    void Forgotten() override { HasPoured() ? Missed() : GoHome(); } // another one grows there, also after a tap

    SCENE(MealTimeAddOn, FROM(Pourer), FIELDS(topping))
};

class MealTimeToppingbottle : public MealTimeAddOn // with a lid
{
public:
    Color PotColor() const override { return OneOf(souceColor); }

private:
    std::vector<Color> souceColor; // one of them each time

    void Taken() override;
    void Finished() override;

    SCENE(MealTimeToppingbottle, FROM(MealTimeAddOn), FIELDS(souceColor))
};
} // namespace Yumvale::MealTime
