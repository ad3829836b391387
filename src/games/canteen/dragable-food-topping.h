// What can be stacked: slices of fruit, biscuits, cream, and the pudding that was served. A stack is carried as one,
// and bottles pour onto what lies on top.
#pragma once

#include "toolkit/fingers/carrying.h"
#include "toolkit/pouring/grains.h"

namespace Yumvale::AnimalCanteen
{
class Animal;
class FoodDecorationController;

class DragableFoodTopping : public Common::Held
{
public:
    bool isMainFood = false; // it is the pudding, or carries it

    bool IsPiece() const { return !isMainFood && !IsFalling(); } // that an umbrella can take along
    void Stack(DragableFoodTopping& piece);
    bool TakesUmbrella() const { return isMainFood && !umbrella && HasRoom(); }
    void PutOnTop(Object& newUmbrella, const std::vector<Ref<Object>>& hanging); // what hangs below it lies there, too
    void TakeOffUmbrella();                                                      // nobody eats paper
    // More of what lies on top already, else a new layer.
    void Pour(const Template<Common::Grains>& layer, int toppingNumber, Color color);
    bool IsDecorated() const { return layerPos > 0 || topLayer; }
    Vec3 Top() const { return object.ToWorld({0, layerPos, 0}); }

private:
    float stackDis = 0.2f; // its own height in a stack
    float layerPos = 0;    // the height of what it carries
    float topSize = 1;     // of what lies on top, for what is poured there
    Ref<Object> umbrella;  // above all that
    Ref<Common::Grains> topLayer;
    int topNumber = 0;
    Ref<Animal> animal;      // who looks at it while it is carried
    bool mayBeFed = false;   // by a tap
    bool isAskedFor = false; // by one that came too early

    void Taken() override;
    void Dragged() override;
    void Finished() override;
    std::optional<Vec2> WantedAt() const override;
    bool Used() override;
    void Missed() override;
    void Unwanted() override;
    Routine GoUnlessMoreFollows();

    bool HasRoom() const; // below the happy meter
    bool Takes(DragableFoodTopping& piece);
    bool IsTakenBy(Object& thing);
    void Lay(Object& piece, float height);
    void RaiseUmbrella();
    void UpdateColliderSize();
    void Ripple();
    Ref<FoodDecorationController> Table() const;

    SCENE(DragableFoodTopping, FROM(Held), FIELDS(isMainFood, stackDis, topSize))
};
} // namespace Yumvale::AnimalCanteen
