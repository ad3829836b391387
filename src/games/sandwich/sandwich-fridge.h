// The fridge full of food, and the bucket in which the wished ones are carried to the chopping board.
#pragma once

#include "games/sandwich/sandwich-assets.h"
#include "stage/component.h"

class Picture;

namespace Yumvale::Sandwich
{
class SandwichItem;

class SandwichFridge : public Component
{
public:
    std::vector<Ref<SandwichItem>> items; // shown once it is open
    std::vector<Ref<SandwichItem>> wish;  // three of them to cut, then two others

    void InitialSetUpItems(std::vector<FridgeItems> foods); // as many as it has places
    void Open();

    SCENE(SandwichFridge, FIELDS(items))
};

class SandwichBucket : public Component
{
public:
    void KeepIt(Ref<SandwichItem> item);

private:
    std::vector<Ref<Picture>> items; // its places: only where they are and their orders count
    size_t kept = 0;

    SCENE(SandwichBucket, FIELDS(items))
};
} // namespace Yumvale::Sandwich
