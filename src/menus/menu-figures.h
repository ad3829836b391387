// What answers a tap on the main menu just for fun.
#pragma once

#include "stage/component.h"

class Animation;
class BoxCollider;

namespace Yumvale
{
class MainmenuCharecterTap : public Component
{
public:
    enum class SoundType
    {
        DEFAULT,
        SPECIFIC
    };

private:
    Ref<Animation> characterAnimator;
    SoundType soundType = SoundType::DEFAULT;
    Sound specificSound;

    void FirstFrame() override; // each begins elsewhere, so that friends don't blink all at once
    void Pressed() override;

    SCENE(MainmenuCharecterTap, FIELDS(characterAnimator, soundType, specificSound))
};

class CakeTap : public Component
{
public:
    void EnableCollider(); // at the end of both clips

private:
    Ref<Animation> selfAnimator;
    Ref<BoxCollider> selfCollider;
    Sound audioClip;
    bool isTap = false;

    void Pressed() override;

    SCENE(CakeTap, FIELDS(selfAnimator, selfCollider, audioClip), CALLS(EnableCollider))
};
} // namespace Yumvale
