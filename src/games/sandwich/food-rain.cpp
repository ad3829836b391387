#include "games/sandwich/sandwich-bread.h"
#include "games/sandwich/sandwich-character.h"
#include "games/sandwich/sandwich-fridge.h"
#include "games/sandwich/sandwich-item.h"
#include "games/sandwich/sandwich-plate.h"
#include "stage/pointer.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::Sandwich
{
// While it is shown, food falls from there: what the child took from the fridge, seldom something yucky, later a slice
// of bread. The customer runs to wherever a finger touches the meadow or the sky.
class FoodRain : public Component
{
    Template<> fallObject;
    Ref<SandwichFridge> fridge;
    std::vector<Ref<SandwichBread>> breads;
    std::vector<Sprite> dropSprites; // the yucky things
    int dropsOneIn = 15, foodsBeforeBread = 10;
    int reach = 4; // to both sides

    Ref<SandwichCharacter> runner;
    Ref<Object> falling, before;
    Sprite last;
    int sinceBread = 0;

    void Enabled() override { Rain(); }
    void Pressed() override { runner->RunTo(Pointer::World().x); }
    void Dragged() override
    {
        if (Pointer::Current().moved != Vec2(0) && !runner->object.IsMoving())
            runner->StandAt(Pointer::World().x);
    }

    Routine Rain()
    {
        runner = FindAny<SandwichCharacter>();
        Common::Hint::Drag(runner, [this] { return WhereToCatch(); });
        for (co_await Seconds(0.5f);; co_await Seconds(1.5f))
            SpawnItem();
    }

    void SpawnItem()
    {
        before = falling;
        Vec2 from = object.Position();
        falling = Create(fallObject, Vec3(from.x + float(RandomInt(-reach, reach)), from.y, 0));
        falling->Get<Picture>()->sprite = NextToFall();
    }

    Sprite NextToFall()
    {
        bool canClose = sinceBread >= foodsBeforeBread && runner->plate->Layers() > 1;
        if (canClose && RandomInt(0, 2) == 1)
        {
            sinceBread = 0;
            return OneOf(breads)->SliceBread;
        }
        ++sinceBread;
        if (RandomInt(0, dropsOneIn) == 0)
            return OneOf(dropSprites);
        Sprite next = OneOf(fridge->wish)->food.layer;
        if (next == last) // a pile of one food looks like a mistake
            next = OneOf(fridge->wish)->food.layer;
        return last = next;
    }

    std::optional<Vec2> WhereToCatch() const
    {
        if (!IsToCome(falling) || IsYucky(*falling) || (IsToCome(before) && IsYucky(*before)))
            return {}; // nobody has wished for a sock
        return Vec2(falling->Position().x, runner->object.Position().y);
    }

    bool IsToCome(const Ref<Object>& food) const
    {
        return food && food->IsShown() && food->Position().y > runner->plate->object.Position().y;
    }
    bool IsYucky(const Object& food) const
    {
        return std::ranges::find(dropSprites, food.Get<Picture>()->sprite) != dropSprites.end();
    }

    LOCAL_SCENE(FoodRain, FIELDS(fallObject, fridge, breads, dropSprites, dropsOneIn, foodsBeforeBread, reach))
};
} // namespace Yumvale::Sandwich
