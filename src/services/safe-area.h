// Keeps a rectangle of the user interface clear of the screen's notches and round corners.
#pragma once

#include "stage/widgets.h"

namespace Common
{
class SafeArea : public Component
{
    void Created() override
    {
        Area safeArea = Screen::SafeArea();
        Vec2 screen{Screen::Width(), Screen::height};
        Vec2 minAnchor = Vec2(safeArea.x, safeArea.y) / screen;
        Get<Widget>()->SetAnchors(minAnchor, minAnchor + Vec2(safeArea.width, safeArea.height) / screen);
    }

    SCENE(SafeArea)
};
} // namespace Common
