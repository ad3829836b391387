// A spoon or a scoop that spreads a sauce, or rubs off what covers it, while a finger carries it. As long as it waits
// it plays a state, and the hand shows how to stir. A finger that rubs beside it, anywhere on the cover, brings it
// along.
//
//     { "name": "Spoon", "box": [4, 2], "SpreadingTool": {}, "Animation": { "Idle": null, "Waiting": "pizza/spoon" } }
//
//     co_await spoon->Spread(sauce); // until there is enough
#pragma once

#include "toolkit/fingers/carrying.h"
#include "toolkit/painting/rubbed-cover.h"

namespace Common
{
class SpreadingTool : public HandTool
{
public:
    Routine Spread(Ref<RubbedCover> newCover);

protected:
    void Created() override { Get<Collider>()->SwitchOff(); } // until there is something to spread
    void Frame() override;
    void Taken() override;
    void Dragged() override;
    std::optional<Vec2> WantedAt() const override { return cover ? cover->Left() : std::nullopt; }
    Stroke StrokeThere() const override { return Stroke::Rubbed(1.2f, {1, 0.7f}, 2); }
    void Rests() override;

private:
    std::string waits = "Waiting"; // a state
    Ref<RubbedCover> cover;
    bool isSpread = false;
    bool leadsToRest = false; // the hand does, once most of it is done

    std::vector<Vec2> Scribble() const; // all over it

    SCENE(SpreadingTool, FROM(HandTool), FIELDS(waits))
};
} // namespace Common
