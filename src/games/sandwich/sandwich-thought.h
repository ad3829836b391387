// The customer's thought bubble: first a whole sandwich, then the wished foods one by one.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::Sandwich
{
class SandwichThought : public Component
{
public:
    int ItemIndex = 0; // the food that is wished now; as many as there are once all are taken

    void SetItemsOnBreadScene(const std::vector<Sprite>& sprites);
    void SetItemsOnFridgeScene(const std::vector<Sprite>& item);
    void ThoughtItemCompletion(); // shows the food that is wished now
    std::string ItemName() const; // of its sprite; empty once all are taken
    void IsActive(bool isActive) { object.Show(isActive); }
    void AnimateThroughScal();

private:
    std::vector<Ref<Picture>> items;

    SCENE(SandwichThought, FIELDS(items))
};
} // namespace Yumvale::Sandwich
