// Gives a button or a toggle a shake and a click.
#pragma once

#include "stage/component.h"

namespace Common
{
class ButtonSound : public Component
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
