// What the panel at the right edge offers: butter, bottles and stickers, each in its own colour.
#pragma once

#include "toolkit/lists/list-entry.h"

namespace Yumvale::Popcorn
{
// Something out of the panel, in the child's hand.
class FromPanel : public Common::Held
{
public:
    Color color; // of what it leaves on the food

    static bool IsAnyInUse();    // held, pouring or falling away
    static void ForgetWaiting(); // one that no finger has taken yet

protected:
    void TellUsed(); // Next may come

    SCENE(FromPanel, FROM(Held))
};

// An entry of the panel. What is taken out looks like it, and nothing else can be taken until that is done. After a tap
// it waits beside the panel for the next touch.
class UIScrollBarButton : public Common::ListEntry
{
private:
    Color color;

    void WidgetDown(PointerEvent& event) override;
    void WidgetClicked(PointerEvent& event) override;
    void PulledOut(Vec3 centre, Vec3) override { SpawnItem(centre); }
    void Disabled() override;
    Object& SpawnItem(Vec3 place);

    SCENE(UIScrollBarButton, FROM(ListEntry), FIELDS(color))
};
} // namespace Yumvale::Popcorn
