// What a finger does to a widget or a collider, as responses. A Button answers when the finger lifts; this also tells
// when it comes, for things that are pulled out of a list:
//
//     { "template": "common/ListEntry", "FingerResponses": { "onPressed": ["Bar.CreateItemFromButton(Entry3)"] } }
#pragma once

#include "stage/component.h"

namespace Common
{
class FingerResponses : public Component
{
    Responses onPressed, onReleased, onTapped; // released: wherever the finger is lifted
    bool answers = true;                       // not to a touch that began while the object's Button didn't answer

    void Answer(const Responses& responses, bool asWidget);

    void Pressed() override { Answer(onPressed, false); }
    void Released() override { Answer(onReleased, false); }
    void Tapped() override { Answer(onTapped, false); }
    void WidgetDown(PointerEvent&) override { Answer(onPressed, true); }
    void WidgetUp(PointerEvent&) override { Answer(onReleased, true); }
    void WidgetClicked(PointerEvent&) override { Answer(onTapped, true); }

    SCENE(FingerResponses, FIELDS(onPressed, onReleased, onTapped))
};
} // namespace Common
