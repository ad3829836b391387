/*
 * Plays one step of a game: being enabled shows what it uses and starts it a frame later, and End
 * hands over to the next station.
 */
#include "toolkit/rounds/station.h"

namespace Common
{
void Station::Enabled()
{
    hasEnded = false;
    for (const auto& thing : uses)
        thing->Show();
    Begin();
}

Routine Station::Begin()
{
    co_await NextFrame(); // everything has found its place
    begins();
}

void Station::End()
{
    // A hidden station isn't marked as ended, and a second End during the farewell does nothing.
    if (!IsActive() || std::exchange(hasEnded, true))
        return;
    // Must come before the hiding below, which spares whatever the next station uses.
    if (next && next->keeps)
        next->uses.insert(next->uses.begin(), uses.begin(), uses.end());
    for (const auto& thing : uses)
        if (!next || !next->Uses(thing))
            thing->Hide();
    if (next)
        next->object.Show();
    if (farewell > 0)
        After(farewell, [this] { object.Hide(); });
    else
        object.Hide();
}

bool Station::Uses(const Ref<Object>& thing) const { return std::find(uses.begin(), uses.end(), thing) != uses.end(); }

SCENE_TYPE(Station)
} // namespace Common
