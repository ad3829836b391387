// The first picture of the app: its jingle, then on to the main menu.
#pragma once

#include "stage/component.h"

class Label;
class Speaker;

namespace Menus
{
class SplashManager : public Component
{
    Ref<Label> versionTxt;
    Ref<Object> loading;
    Ref<Speaker> audioSource;
    Sound splashAudio;

    void FirstFrame() override { Open(); }
    Routine Open();

    SCENE(SplashManager, FIELDS(versionTxt, loading, audioSource, splashAudio))
};
} // namespace Menus
