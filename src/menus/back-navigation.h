// The phone's back key: it closes the newest pop-up, and with none open it leads out of the scene.
#pragma once

#include "stage/component.h"

namespace Menus
{
class BaseSystemBackButtonHandeler : public Component
{
public:
    static inline Event<Ref<Object>> addPopUpEvent, removePopUpEvent;

    void AddPopUp(Ref<Object> popup) { activePopUps.push_back(popup); }
    void RemovePopUp(Ref<Object> popup);

protected:
    virtual void DoWorkAsNeeded() {}
    bool CloseNewestPopUp(); // false where none is open

    void Enabled() override;
    void Disabled() override;
    void Frame() override;

private:
    std::vector<Ref<Object>> activePopUps; // in the order in which they were shown

    SCENE(BaseSystemBackButtonHandeler)
};

// In a game: back to the scene that it was entered from.
class GamePlaySystemBackButtonHandeler : public BaseSystemBackButtonHandeler
{
    std::string previousSceneName = "1_Mainmenu";

    void DoWorkAsNeeded() override;

    SCENE(GamePlaySystemBackButtonHandeler, FROM(BaseSystemBackButtonHandeler), FIELDS(previousSceneName))
};

// On the main menu: asks whether to quit.
class HomeScreenSystemBackButtonHandeler : public BaseSystemBackButtonHandeler
{
    Ref<Object> quitGamePop;

    void DoWorkAsNeeded() override;

    SCENE(HomeScreenSystemBackButtonHandeler, FROM(BaseSystemBackButtonHandeler), FIELDS(quitGamePop))
};

// On whatever the back key shall close.
class PopUp : public Component
{
    void Enabled() override { BaseSystemBackButtonHandeler::addPopUpEvent(object); }
    void Disabled() override { BaseSystemBackButtonHandeler::removePopUpEvent(object); }

    SCENE(PopUp)
};
} // namespace Menus
