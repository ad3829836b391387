// What the side lists offer: each thing belongs on one other, and beside that it falls.
#include "games/waffle/waffle-bowl.h"
#include "games/waffle/waffle-smash-machine.h"
#include "games/waffle/waffle.h"
#include "stage/pointer.h"
#include "toolkit/fingers/held-for.h"
#include "toolkit/lists/side-list.h"

namespace Yumvale::Waffle
{
template <class Target> using WaffleDragObj = Common::HeldFor<Target>;

class ForBowl : public WaffleDragObj<WaffleBowl>
{
    Ref<WaffleBowl> LetGoOn() const override { return Common::DroppedInto<WaffleBowl>(object); }
};

class WaffleIngredient : public ForBowl
{
    Sprite bits; // in the batter

    void DropOn(WaffleBowl& bowl) override { bowl.TakeIngredient(Look(), bits); }

    LOCAL_SCENE(WaffleIngredient, FROM(Held), FIELDS(bits))
};

class WaffleBottle : public ForBowl
{
    Sprite body; // without its cap
    Color color;
    ENUM::Color colorType = ENUM::Color::None; // of the waffle that is baked with it

    void DropOn(WaffleBowl& bowl) override { bowl.BottleActivity(body, color, colorType); }

    LOCAL_SCENE(WaffleBottle, FROM(Held), FIELDS(body, color, colorType))
};

class WaffleJuicy : public Common::HeldFor<WaffleSmashMachine, &WaffleSmashMachine::HasRoom>
{
    Color juice;

    void DropOn(WaffleSmashMachine& machine) override { machine.Take(Look(), juice, object.Position()); }

    LOCAL_SCENE(WaffleJuicy, FROM(Held), FIELDS(juice))
};

class WaffleSticker : public WaffleDragObj<Waffle>
{
    std::optional<Vec2> WantedAt() const override { return FindAny<Waffle>()->PlaceForSticker(); }
    void DropOn(Waffle& waffle) override { waffle.Decorate(object.Position(), Look()); }

    LOCAL_SCENE(WaffleSticker, FROM(Held))
};
} // namespace Yumvale::Waffle
