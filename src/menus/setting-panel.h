// The settings: music, sound and language.
#pragma once

#include "stage/component.h"

class Dropdown;

namespace Yumvale::DodozedAzer
{
class SettingPanel : public Component
{
public:
    static inline Event<> SetLocalized; // every text shown now takes the new language

    void SetFlag(int flagId); // a value of LanguageFiles

private:
    Ref<Object> musicGreenButton, musicRedButton; // shown while music is on, and while it is off
    Ref<Object> songGreenButton, songRedButton;   // the same for sounds
    Ref<Dropdown> dropdown;

    void Enabled() override;
    void FirstFrame() override;

    SCENE(SettingPanel, FIELDS(musicGreenButton, musicRedButton, songGreenButton, songRedButton, dropdown),
          CALLS(SetFlag))
};
} // namespace Yumvale::DodozedAzer
