#include "games/park/tidies-up.h"

#include "games/park/character.h"

namespace Yumvale::Park
{
SCENE_TYPE(TidiesUp)

namespace
{
bool IsIn(const std::vector<Ref<Entity>>& items, const Ref<Entity>& item)
{
    return std::ranges::find(items, item) != items.end();
}
} // namespace

void TidiesUp::FirstFrame()
{
    stays = FindAll<Entity>(true);
    Every(1, [this] { Tidy(); });
}

void TidiesUp::Tidy()
{
    std::erase_if(lying, [](const Ref<Entity>& item) { return !item || !Lies(*item); });
    for (const Ref<Entity>& item : FindAll<Entity>())
        if (Lies(*item) && !IsIn(stays, item) && !IsIn(lying, item))
            lying.push_back(item);
    while (int(lying.size()) > mostLying)
    {
        Object& forgotten = lying.front()->object;
        CopyShown(puffPartical.Original(), forgotten.Position());
        Destroy(forgotten);
        lying.erase(lying.begin());
    }
}

bool TidiesUp::Lies(const Entity& item)
{
    return !item.Get<Character>() && !item.isClick && !item.dropRef && !item.upConnectedItem &&
           !item.downConnectedItem && item.rigidbody2d->kind == BodyKind::Kinematic;
}
} // namespace Yumvale::Park
