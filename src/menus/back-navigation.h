// The phone's back key: it closes the newest pop-up, and with none open it leads out of the scene.
#pragma once

#include "stage/component.h"

namespace Menus
{
class PopUp;

class BaseSystemBackButtonHandeler : public Component
{
public:
    static inline Event<Ref<PopUp>> addPopUpEvent, removePopUpEvent;

    void AddPopUp(Ref<PopUp> popup) { activePopUps.push_back(popup); }
    void RemovePopUp(Ref<PopUp> popup) { std::erase(activePopUps, popup); }

protected:
    virtual void DoWorkAsNeeded() {}
    bool CloseNewestPopUp(); // false where none is open

    void Enabled() override;
    void Disabled() override;
    void Frame() override;

private:
    std::vector<Ref<PopUp>> activePopUps; // in the order in which they were shown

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
public:
    void Close();

private:
    Responses onBack; // where closing means more than hiding it

    void Enabled() override { BaseSystemBackButtonHandeler::addPopUpEvent(this); }
    void Disabled() override { BaseSystemBackButtonHandeler::removePopUpEvent(this); }

    SCENE(PopUp, FIELDS(onBack), CALLS(Close))
};
} // namespace Menus
