// The settings: music, sound and language.
#pragma once

#include "stage/widgets.h"

namespace Yumvale::DodozedAzer
{
class SettingPanel : public Component
{
public:
    static inline Event<> SetLocalized; // every text shown now takes the new language

    void SetFlag(int flagId); // a value of LanguageFiles
    void ToggleMusic();
    void ToggleSound();

private:
    Ref<Object> musicGreenButton, musicRedButton; // shown while music is on, and while it is off
    Ref<Object> songGreenButton, songRedButton;   // the same for sounds
    Ref<Dropdown> dropdown;                       // of the languages, where they can be chosen

    void ShowSwitches();

    void Enabled() override { ShowSwitches(); }
    void FirstFrame() override;

    SCENE(SettingPanel, FIELDS(musicGreenButton, musicRedButton, songGreenButton, songRedButton, dropdown),
          CALLS(SetFlag, ToggleMusic, ToggleSound))
};

// Opens and closes with the sound of a button.
class LanguageList : public Dropdown
{
    void Answer() override;

    SCENE(LanguageList, FROM(Dropdown))
};
} // namespace Yumvale::DodozedAzer
