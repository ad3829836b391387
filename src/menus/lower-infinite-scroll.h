// A row of apps that drifts along for ever; a finger swipes it either way.
#pragma once

#include "menus/game-app-list.h"
#include "stage/component.h"

class Button;
class Row;
class ScrollView;
class Widget;

namespace Menus
{
class LowerInfiniteScroll : public Component
{
public:
    static inline Event<> LowerScrollStop;

    void ValueChange(Vec2 place);
    void OnTap();
    void OntapRelease();
    void ClickMoreAppsButton(int index);
    void ChangeContentLeftPosition();
    void ChangeContentRightPosition();

private:
    Ref<ScrollView> scrollRect;
    Ref<Widget> contentPanelTransform;
    std::vector<Ref<Widget>> itemList; // one lap; made from the app list where the scene has none
    Ref<ColouringGame::GameAppListSO> gameAppListSO;
    Template<Button> appButton;

    Ref<Row> horizontalLayout;
    float totalWidth = 0;   // of one lap
    Vec2 oldVelocity{0, 0}; // of a swipe that wraps around
    bool isUpdated = false; // it wrapped in this frame
    bool isScroll = false;  // a swipe is coasting
    bool stopcall = false;  // a finger is on it

    void Created() override;
    void FirstFrame() override;
    void Fill();
    Routine Measure();
    void PhysicsStep() override;
    void Frame() override;
    void WrapTo(float x);
    void StopScroll();

    SCENE(LowerInfiniteScroll, FIELDS(scrollRect, contentPanelTransform, itemList, gameAppListSO, appButton),
          CALLS(ValueChange, OnTap, OntapRelease, ClickMoreAppsButton, ChangeContentLeftPosition,
                ChangeContentRightPosition))
};
} // namespace Menus
