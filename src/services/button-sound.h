// What buttons and toggles do when they are tapped.
#pragma once

#include "stage/component.h"

namespace Common
{
// A shake, for one whose sound is played by what it does.
class ButtonTapAnimation : public Component
{
protected:
    void FirstFrame() override;

private:
    void PlayButtonAnimation();

    SCENE(ButtonTapAnimation)
};

// And a click.
class ButtonSound : public ButtonTapAnimation
{
public:
    enum class SoundType
    {
        DEFAULT,
        SPECIFIC
    };

private:
    SoundType soundType = SoundType::DEFAULT;
    Sound audioClip; // for SPECIFIC

    void FirstFrame() override;
    void PlayButtonSound();

    SCENE(ButtonSound, FIELDS(soundType, audioClip))
};
} // namespace Common
