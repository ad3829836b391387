/*
 * Keeps the number of loose things in the park within mostLying. Two seconds after the first frame
 * it takes stock, and from then on Tidy runs once a second: LookAround brings the list of lying
 * things up to date, and the surplus is destroyed from its front. Whatever was there at the first
 * frame is in stays and is never listed.
 */
#include "games/park/tidies-up.h"

#include "games/park/character.h"

namespace Yumvale::Park
{
SCENE_TYPE(TidiesUp)

namespace
{
constexpr float untilAllLies = 2; // that was left here at the last visit

bool IsIn(const std::vector<Ref<Entity>>& items, const Ref<Entity>& item)
{
    return std::ranges::find(items, item) != items.end();
}
} // namespace

void TidiesUp::FirstFrame()
{
    stays = FindAll<Entity>(true);
    After(untilAllLies,
          [this]
          {
              LookAround();
              // With a limit of 40 and 46 things found now, the limit becomes 46, and the 47th
              // makes the first one go.
              mostLying = std::max(mostLying, int(lying.size())); // nothing goes before something new comes
              Every(1, [this] { Tidy(); });
          });
}

void TidiesUp::LookAround()
{
    // A thing found in use leaves the list here, and once it lies again it is added at the back,
    // so it counts as newly left.
    std::erase_if(lying, [](const Ref<Entity>& item) { return !item || !Lies(*item); });
    for (const Ref<Entity>& item : FindAll<Entity>())
        if (Lies(*item) && !IsIn(stays, item) && !IsIn(lying, item))
            lying.push_back(item);
}

void TidiesUp::Tidy()
{
    LookAround();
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
    return !item.Get<Character>() && item.IsLeftAlone() && item.rigidbody2d->kind == BodyKind::Kinematic;
}
} // namespace Yumvale::Park
