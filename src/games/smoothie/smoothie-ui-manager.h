// The side lists with their buttons, and the progress bar: some steps are done after so many successes.
#pragma once

#include "stage/drawing.h"
#include "toolkit/lists/pages.h"
#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::Smoothie
{
class SmoothieUIManager : public Common::Pages
{
public:
    enum Shelf
    {
        NextAlone, // a step that offers nothing else
        FruitList,
        CurdList,
        IceCreamList,
        SauceList,
        UnusualList,
        GlassList,
        ToppingList,
        SweetList,
        StrawList
    };

    void KeepStill();                // the list, until a finger has been on it
    Ref<Object> FirstInView() const; // or the list, when that has rolled on

    void SetProgress(int successes); // the bar comes down, empty
    void Progress();                 // one more
    bool ProgressCompleted() const { return done == needed; }
    void HideProgress();

private:
    Ref<Picture> progress;
    int done = 0, needed = 0;
    Common::Ladder notes;

    void MoveBar(float y) { progress->object.Parent()->Get<Widget>()->MoveYTo(y, 0.5f); }

    SCENE(SmoothieUIManager, FROM(Pages), FIELDS(progress))
};
} // namespace Yumvale::Smoothie
