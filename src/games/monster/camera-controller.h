// The eye of the scene follows the monster to its table, and makes room where a panel opens.
#pragma once

#include "stage/component.h"

namespace Yumvale::RadararEdiziz
{
class CameraController : public Component
{
public:
    void CheckMoveCamera(Object& target);
    void CameraMoveToLeftSide() { Look(side - 1); }
    void CameraMoveToRightSide() { Look(side + 1); }

private:
    Responses onArrived;                  // at the table
    std::array<float, 3> views{-4, 0, 2}; // beside the table: with the utensils open, without, with the fridge open
    float shortView = -0.8f; // without, on a short screen: the utensils' button stands clear of the monster
    Ref<Object> targetObj;
    int side = 0;

    void Created() override;
    void Look(int newSide);
    float View() const;

    SCENE(CameraController, FIELDS(onArrived, views, shortView))
};
} // namespace Yumvale::RadararEdiziz
