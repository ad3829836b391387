// The jam pot. Its ladle spreads jam on the waffle: where the tip comes, the plain front is rubbed off. A finger that
// rubs the waffle brings it along.
#pragma once

#include "games/waffle/waffle.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::Waffle
{
class WaffleJelly : public Common::Carried
{
public:
    void AssignColor(Color color) { liquidJelly->color = ladleJelly->color = color; }

    Ref<Object> tip; // of the ladle

private:
    Ref<WaffleScratch> front;
    Ref<Picture> liquidJelly, ladleJelly;
    bool isInPot = true;   // where a finger takes it; else its tip comes to the finger
    bool isCaught = false; // on its way home, where a tap sends it off again

    std::optional<Vec2> WantedAt() const override { return front->Left(); }
    void Frame() override { ComeTo(front->object); }
    void Pressed() override;
    void Taken() override;
    void Dragged() override;
    Common::Stroke StrokeThere() const override { return Common::Stroke::Rubbed(1.8f, {1.5f, 1.5f}, 3); }
    bool Used() override { return false; }
    void Missed() override;

    SCENE(WaffleJelly, FROM(Carried), FIELDS(front, tip, liquidJelly, ladleJelly))
};
} // namespace Yumvale::Waffle
