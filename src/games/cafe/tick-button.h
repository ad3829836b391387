// Ends a page on which the child can take as much as it likes.
#pragma once

#include "stage/widgets.h"

namespace Yumvale::DodozedAzer
{
class TickButton : public Button
{
public:
    bool isPressed = false;

private:
    void Answer() override;

    SCENE(TickButton, FROM(Button))
};
} // namespace Yumvale::DodozedAzer
