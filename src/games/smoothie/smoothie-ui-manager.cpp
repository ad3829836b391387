#include "games/smoothie/smoothie-ui-manager.h"

#include "toolkit/lists/list-entry.h"

namespace Yumvale::Smoothie
{
void SmoothieUIManager::KeepStill() { List()->GetInChildren<Common::DriftingList>()->LetDrift(false); }

Ref<Object> SmoothieUIManager::FirstInView() const
{
    Ref<ScrollView> list = List() ? List()->GetInChildren<ScrollView>() : nullptr;
    if (!list)
        return {}; // the fruits have left
    Ref<Object> first = list->content->object.Child(0);
    bool isInView = list->Get<Widget>()->WorldRect().Contains(first->Get<Widget>()->WorldCentre());
    return isInView ? first : List();
}

void SmoothieUIManager::SetProgress(int successes)
{
    done = 0;
    needed = successes;
    progress->fill = 0;
    MoveBar(-54);
}

// The first success shows well, so that a child sees what the bar is for.
void SmoothieUIManager::Progress()
{
    if (ProgressCompleted())
        return;
    constexpr float first = 0.33f;
    notes.Climb();
    progress->FillTo(Lerp(first, 1, float(done) / float(needed - 1)), 0.5f);
    ++done;
}

void SmoothieUIManager::HideProgress() { MoveBar(250); }

SCENE_TYPE(SmoothieUIManager)
} // namespace Yumvale::Smoothie
