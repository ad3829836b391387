/*
 * Takes an item that was let go, with the things found under it, and connects it to the first of
 * them that can carry it. If that pile would grow too long or out of view, the item is pushed off
 * and nothing else is tried. CanCarry holds the rules and also serves the restoring of saved
 * piles.
 */
#include "games/park/stack.h"

#include "games/park/attachable.h"
#include "games/park/character.h"
#include "games/park/layers.h"
#include "games/park/tap-props.h"

namespace Yumvale::Park
{
SCENE_TYPE(Stack)

namespace
{
// Nobody is lost up there.
bool IsInView(const Entity& below, const Entity& itemsBody)
{
    const Entity* top = &itemsBody;
    while (top->upConnectedItem)
        top = &*top->upConnectedItem;
    float height = top->object.Position().y - itemsBody.object.Position().y;
    Area view = Camera::Main()->View();
    // The whole pile being put on counts, not just its lowest item: landing at 2 with its top 3
    // higher reaches 5, which is refused in a view that ends at 5.
    return itemsBody.PlaceAbove(below).y + height < view.y + view.height;
}

bool BringsSomebody(const Entity& item)
{
    return item.Get<Character>() || (item.upConnectedItem && BringsSomebody(*item.upConnectedItem));
}

bool IsStackable(const Entity& item) { return TypesOf(item.object).Meet({OBJECTTYPE::FOOD, OBJECTTYPE::STACKABLE}); }
} // namespace

void Stack::SetupStacking(const Raised& raised)
{
    Ref<Entity> itemsBody = raised.sender.As<Entity>();
    // Given a pointer, any_cast returns null for data of another type instead of throwing.
    auto* hits = std::any_cast<std::vector<Hit>>(&raised.data);
    if (!itemsBody || !hits || itemsBody->isFoodOnCharacter)
        return;
    for (const Hit& hit : *hits)
    {
        Ref<Entity> below = hit.collider->Get<Entity>();
        if (!below || !CanCarry(*below, *itemsBody))
            continue;
        if (below->Bottom().ItemsAbove() + itemsBody->ItemsAbove() > Constant::MAXSTACKLENGTH ||
            !IsInView(*below, *itemsBody))
        {
            LogInfo("overstack");
            itemsBody->ApplyForce();
            return;
        }
        below->ConnectObject(*itemsBody);
        itemsBody->isStackDone = true;
        return;
    }
}

bool Stack::CanCarry(const Entity& below, const Entity& itemsBody)
{
    bool standsFirmly = below.Where() == Whereabouts::Free || below.Where() == Whereabouts::InPile || below.notEmpty;
    // The test with Carries keeps a pile from being closed into a ring.
    return standsFirmly && !itemsBody.Carries(below) && !below.upConnectedItem && below.stackPos && !below.isItemHold &&
           IsStackable(below) && IsStackable(itemsBody) &&
           !(BringsSomebody(itemsBody) && below.object.GetInParents<TapToggleAnimation>()); // a door would shut them in
}
} // namespace Yumvale::Park
