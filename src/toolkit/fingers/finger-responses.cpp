#include "toolkit/fingers/finger-responses.h"

#include "stage/widgets.h"

namespace Common
{
void FingerResponses::Answer(const Responses& responses, bool asWidget)
{
    if (asWidget != bool(Get<Widget>())) // the collider of a widget hears the same finger
        return;
    if (&responses == &onPressed)
    {
        Ref<Pressable> button = Get<Pressable>();
        answers = !button || button->answers;
    }
    if (answers)
        responses();
}

SCENE_TYPE(FingerResponses)
} // namespace Common
