// Puts what is let go on top of what lies under it. It answers the items' stack channel.
#pragma once

#include "games/park/entity.h"

namespace Yumvale::Park
{
class Stack : public Component
{
public:
    void SetupStacking(const Raised& raised); // an item, and what lies under it
    static bool CanCarry(const Entity& below, const Entity& itemsBody);

private:
    SCENE(Stack, CALLS(SetupStacking))
};
} // namespace Yumvale::Park
