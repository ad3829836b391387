#include "games/baking/cake-reward.h"

#include "toolkit/baking/baking-machine.h"

namespace Yumvale::Baking
{
Routine CakeReward::AfterCompletCakeEating()
{
    co_await Seconds(2); // a finger may still tap the last guest, over whom the button comes on tablets
    replayButton->Show();
    coinCanvas->Show();
    Common::Ladder notes;
    for (int coin = 0; coin < coinCanvas->ChildCount(); ++coin)
    {
        co_await Seconds(0.2f); // until it lands
        notes.Climb();
    }
    NextSceneThought();
}

void CakeReward::NextSceneThought()
{
    int which = RandomInt(0, int(allSceneThoughtbubble.size()));
    Object& thought = Create(allSceneThoughtbubble.at(size_t(which)), thoughtAppearPos->Position());
    thought.SetParent(thoughtAppearPos);
    PlayCommonSound(Clip::Appears);
    thought.ScaleTo(1.3f, 0.6f).Loop(forever, LoopType::BackAndForth);
}

SCENE_TYPE(CakeReward)
} // namespace Yumvale::Baking
