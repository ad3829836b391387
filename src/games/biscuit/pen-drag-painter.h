// The cream bag: it pipes the chosen cream on whatever biscuit its tip passes, as long as a finger has it.
#pragma once

#include "stage/pointer.h"
#include "toolkit/fingers/carrying.h"

namespace Common
{
class RubbedCover;
}

namespace Yumvale::CreamBiscuits
{
class Choice;

class PenDragPainter : public Common::HandTool
{
private:
    Ref<Choice> bags;
    Ref<Common::RubbedCover> currentPaintManager; // below its tip

    void Enabled() override { object.SetPosition(Vec2(Pointer::World())); } // not where the last stroke ended
    std::optional<Vec2> WantedAt() const override;                          // what is left of the biscuit below it
    void Taken() override;
    void Dragged() override;
    Common::Stroke StrokeThere() const override { return Common::Stroke::Rubbed(0.8f, {0.9f, 0.7f}, 2); }
    void Rests() override { object.Hide(); }
    void Disabled() override;
    void ClearCurrentPaint();

    SCENE(PenDragPainter, FROM(HandTool), FIELDS(bags))
};
} // namespace Yumvale::CreamBiscuits
