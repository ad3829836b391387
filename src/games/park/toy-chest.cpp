/*
 * Runs a chest whose drawers slide in and out, and the entries that give toys from them.
 * OpenOrClose and SetCategory act on the drawer that currentCategory selects, while
 * closecanvasEvent shuts the chest from elsewhere. An entry creates its toy when it is pulled out:
 * a held pointer gets it in hand, otherwise it flies to a free place. Dropping a toy on the chest
 * destroys it.
 */
#include "games/park/toy-chest.h"

#include "games/park/character.h"
#include "games/park/food-cooking-manager.h"
#include "games/park/input-handler.h"
#include "stage/scene.h"
#include "toolkit/fingers/free-place.h"

namespace Yumvale::Park
{
SCENE_TYPE(ToyChest)
SCENE_TYPE(ToyEntry)

void ToyChest::Enabled() { FoodCookingManager::closecanvasEvent.Add(this, &ToyChest::Close); }

void ToyChest::OpenOrClose()
{
    if (isOpen)
    {
        Close();
        return;
    }
    isOpen = true;
    labels->Show();
    Drawer().SlideIn();
}

void ToyChest::Close()
{
    // The event may come while the chest is shut already; then nothing slides or hides.
    if (!std::exchange(isOpen, false))
        return;
    labels->Hide();
    Drawer().SlideOut();
}

void ToyChest::SetCategory(int category)
{
    // Drawer() reads currentCategory, so the old drawer must slide out before the category changes
    // and the new one slides in after it.
    Drawer().SlideOut();
    currentCategory = Category(category);
    Drawer().SlideIn();
}

bool ToyChest::OnDropCompleteOnUI(Object& item)
{
    // This test comes before anything is touched, so a refused character is left as it was;
    // animals pass and are put away like toys.
    if (Ref<Character> somebody = item.Get<Character>(); somebody && !somebody->IsAnimal()) // friends stay
        return false;
    object.PunchScale({0.15f, -0.1f, 0}, 0.4f, 3);
    CopyShown(puffPartical.Original(), item.Position());
    FoodCookingManager::instance->DropSound();
    Destroy(item);
    return true;
}

Sprite ToyEntry::Look() const
{
    // An entry without a sprite of its own shows the one on the toy template, which then needs a
    // child named Picture.
    return sprite ? sprite : toy.Original().object.Child("Picture")->Get<Picture>()->sprite;
}

void ToyEntry::PulledOut(Vec3 centre, Vec3)
{
    Entity& taken = Create(toy, Vec3(Vec2(centre), 0));
    if (Pointer::Held())
        return InputHandler::instance->HandTo(Pointer::Current(), *taken.object.Get<BaseState>());
    // A tap lets it fly to the foot of the view, beside what lies there already and clear of the labels.
    constexpr float height = -4.1f, margin = 2.5f, apart = 1.3f; // before the mud
    // If the view begins at x = -9 and the list at x = 6, toys land between -6.5 and 3.5. The
    // clamp below needs left to be no greater than right.
    float left = Camera::Main()->View().x + margin, right = scrollRect->Get<Widget>()->WorldRect().x - margin;
    std::vector<Ref<Object>> others;
    for (const Ref<Entity>& other : FindAll<Entity>())
        if (!(other == &taken))
            others.push_back(other->object);
    // The search starts in the middle, and the callback pins each place it tries to the allowed
    // stretch at this one height. The new toy is left out of others, or it would stand in its own
    // way.
    Vec2 place = Common::NearestFreePlace({(left + right) / 2, height}, others, apart,
                                          [&](Vec2 near) { return Vec2(std::clamp(near.x, left, right), height); });
    taken.LayerUpOnDrag();
    taken.object.MoveTo(Vec3(place, 0), 0.4f).Then([toy = Ref<Entity>(taken), place] { toy->LetGoAt(place); });
}
} // namespace Yumvale::Park
