// A music box: a tap starts and stops its song, a record that is put in brings another one, and a knob changes its
// pitch.
#pragma once

#include "games/park/attachable.h"
#include "games/park/drop.h"

class Animation;
class Speaker;

namespace Yumvale::Park
{
class MusicBoxHandler : public Component, public CookingDropObject
{
public:
    void OnDropComplete(Object& droppedObject, bool isPlayedSound) override;
    void ToggleSlider(float pitch);
    void Rest(); // as if somebody had switched it off

private:
    std::string play, stop; // states of its animation
    ObjectTypes validAttachable;
    std::vector<Sound> songList;

    Ref<Speaker> audioSource;
    Ref<Animation> musicBoxAnimator;
    bool isPlaying = false;

    void FirstFrame() override;
    void Tapped() override;

    SCENE(MusicBoxHandler, FIELDS(play, stop, validAttachable, songList), CALLS(ToggleSlider))
};

class SoundHandler : public Component
{
    Ref<MusicBoxHandler> musicBox;
    float minY = -0.5f, maxY = 0.5f; // how far the knob can be pushed

    float offset = 0; // from the finger

    float FingerY() const;
    void Pressed() override;
    void Dragged() override;
    void Released() override;

    SCENE(SoundHandler, FIELDS(musicBox, minY, maxY))
};
} // namespace Yumvale::Park
