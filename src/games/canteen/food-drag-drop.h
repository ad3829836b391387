// The paper umbrella crowns what was served. Put on pieces of fruit and the like it takes them along, one below the
// other, and whoever gets it eats them off its stick.
#pragma once

#include "toolkit/fingers/carrying.h"

namespace Yumvale::AnimalCanteen
{
class Animal;
class DragableFoodTopping;

class FoodDragDrop : public Common::Held
{
private:
    float stackOffset = 0.36f; // from one piece to the next
    float lies = 62;           // degrees, while there is nothing below it
    int most = 4;              // pieces
    std::vector<Ref<Object>> pieces;
    bool isOffered = false; // touched where they hang
    Vec3 ground{0};         // where the lowest one stands
    float roof = 0;         // the height of what answers a finger when nothing hangs below it

    void FirstFrame() override;
    void Taken() override;
    void Dragged() override;
    std::optional<Vec2> WantedAt() const override; // the food; else the next piece, and for those that it has, a mouth
    bool Used() override;
    void Missed() override { ReturnToDefaultPosition(); }
    void Forgotten() override { Missed(); }
    void Crown(DragableFoodTopping& food);
    void Collect(DragableFoodTopping& piece);
    Routine Feed(Ref<Animal> animal);
    void ReturnToDefaultPosition();

    SCENE(FoodDragDrop, FROM(Held), FIELDS(stackOffset, lies, most))
};
} // namespace Yumvale::AnimalCanteen
