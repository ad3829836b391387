// The tortilla is decorated out of two panels, sprinkled, and folded.
#pragma once

#include "toolkit/rounds/steps.h"

namespace Yumvale::Burrito
{
class BurritoUI;
class TortilaDecorable;

class DecorationScene : public Common::Steps
{
public:
    Routine Decorate(Ref<TortilaDecorable> tortilla);

private:
    Ref<BurritoUI> ui;
    Ref<Object> tools; // a tray where always a shaker and a bottle stand

    Routine Sprinkle(Ref<TortilaDecorable> tortilla);

    SCENE(DecorationScene, FIELDS(ui, tools))
};
} // namespace Yumvale::Burrito
