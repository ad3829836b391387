#include "games/popcorn/poped-corn-in-machine-scene.h"

#include "games/popcorn/clip.h"
#include "stage/drawing.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::Popcorn
{
Routine PopedCornInMachineScene::CornColorAll(Color color, bool isSprinkles)
{
    auto pieces = object.GetAllInChildren<PopedCornForFlvr>();
    for (const Ref<PopedCornForFlvr>& piece : pieces)
    {
        if (isSprinkles)
            piece->AddSprinkles(color);
        else
            piece->AddKetchap(color);
        co_await Seconds(1.8f / float(pieces.size()));
    }
}

bool PopCornSauceDragable::Used()
{
    auto machine = Common::DroppedOn<PopedCornInMachineScene>(object);
    if (machine)
        PlayWaveMove(machine);
    return bool(machine);
}

Routine PopCornSauceDragable::PlayWaveMove(Ref<PopedCornInMachineScene> machine)
{
    co_await object.MoveTo({-3, 3, 0}, 0.2f);
    auto stream = object.GetInChildren<Particles>();
    stream->color = color;
    stream->Play();
    PlayCommonSoundSpecific(isSprinkles ? Clip::SprinklesFall : Clip::SaucePours);
    machine->CornColorAll(color, isSprinkles);
    std::vector<Vec3> wave;
    for (int i = 1; i <= 30; ++i)
        wave.emplace_back(-3 + 0.2f * float(i), 3 + 0.5f * std::sin(float(i) * 0.628f), 0);
    co_await object.FollowPath(wave, 2).Ease(Ease::Linear);
    stream->Stop();
    TellUsed();
    co_await object.MoveYTo(9, 0.5f).Ease(Ease::InQuad);
    Destroy(object);
}

SCENE_TYPE(PopedCornForFlvr)
SCENE_TYPE(PopedCornInMachineScene)
SCENE_TYPE(PopCornSauceDragable)
} // namespace Yumvale::Popcorn
