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
    float step = 4;
    Ref<Object> targetObj;
    int side = 0; // -1: the utensils are open, 1: the fridge

    void Created() override;
    void Look(int newSide);

    SCENE(CameraController, FIELDS(step))
};
} // namespace Yumvale::RadararEdiziz
