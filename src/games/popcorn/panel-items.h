// What the panel at the right edge offers: butter, bottles and stickers, each in its own colour.
#pragma once

#include "toolkit/lists/list-entry.h"
#include "toolkit/lists/pages.h"

namespace Yumvale::Popcorn
{
// Something out of the panel, in the child's hand.
class FromPanel : public Common::Held
{
public:
    Color color; // of what it leaves on the food

    static bool IsAnyInUse(); // held, pouring or falling away

protected:
    void TellUsed(); // Next may come

private:
    bool isTold = false;

    SCENE(FromPanel, FROM(Held))
};

// An entry of the panel. What is taken out looks like it, and nothing else can be taken until that is done.
class UIScrollBarButton : public Common::ListEntry
{
private:
    Color color;

    void WidgetDown(PointerEvent& event) override;
    Common::Held& MakeThing(Vec3 place) override;

    SCENE(UIScrollBarButton, FROM(ListEntry), FIELDS(color))
};

// The panel itself. Its Next button is away while butter or a bottle is out.
class PopcornUI : public Common::Pages
{
public:
    enum Panel // the lists of the scene
    {
        Butters,
        Flavours,
        Stickers
    };

private:
    void Frame() override;

    SCENE(PopcornUI, FROM(Pages))
};
} // namespace Yumvale::Popcorn
