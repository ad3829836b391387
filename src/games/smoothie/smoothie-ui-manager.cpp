#include "games/smoothie/smoothie-ui-manager.h"

namespace Yumvale::Smoothie
{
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
