// Starts the park, and has the sounds that everything in it shares.
#pragma once

#include "stage/component.h"

class Speaker;

namespace Yumvale::Park
{
class FoodCookingManager : public Component
{
public:
    static inline Ref<FoodCookingManager> instance;

    static inline Event<> closecanvasEvent; // a finger has taken something up

    bool isQuiet = false; // while the park is set up

    void PlayTapSound();
    void DropSound(); // any of them
    void RefuseSound();
    void PlaySong(Ref<Speaker> song); // all other music rests meanwhile
    void SoundOffBackBtnTap();        // nothing goes on ringing or boiling when the park is left

private:
    Sound bgclip, tapsound, refusesound;
    std::vector<Sound> dropsound;

    void Created() override { instance = *this; }
    void FirstFrame() override;
    void Frame() override;
    void Destroyed() override { SoundOffBackBtnTap(); }

    std::vector<Ref<Speaker>> songs; // that are being played

    SCENE(FoodCookingManager, FIELDS(bgclip, tapsound, refusesound, dropsound))
};
} // namespace Yumvale::Park
