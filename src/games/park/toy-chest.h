// A chest of toys beside the park: a tap opens its shelf, with a drawer for each category. What is pulled out hangs on
// the finger, and what is let go over the chest is put away.
//
// Its scene data: the template park/ToyChest.
#pragma once

#include "games/park/drop.h"
#include "games/park/entity.h"
#include "toolkit/lists/side-list.h"

namespace Yumvale::Park
{
enum class Category
{
    FREE,
    REWARD,
    ANIMATE
};

class ToyChest : public Component, public ICookingDropUI
{
public:
    void OpenOrClose();
    void SetCategory(int category);
    bool OnDropCompleteOnUI(Object& item) override;

private:
    std::vector<Ref<Common::SideList>> allItemData; // a drawer for each category
    Ref<Object> labels;                             // to choose one of them; shown while it is open
    Template<> puffPartical;

    Category currentCategory = Category::FREE;
    bool isOpen = false;

    void Enabled() override;
    void FirstFrame() override { labels->Hide(); }
    void Close();
    Common::SideList& Drawer() const { return *allItemData.at(size_t(currentCategory)); }

    SCENE(ToyChest, FIELDS(allItemData, labels, puffPartical), CALLS(OpenOrClose, SetCategory))
};

class ToyEntry : public Common::ListEntry // in one of the drawers
{
    Template<Entity> toy;

    Sprite Look() const override;
    void PulledOut(Vec3 centre, Vec3 size) override;

    SCENE(ToyEntry, FROM(ListEntry), FIELDS(toy))
};
} // namespace Yumvale::Park
