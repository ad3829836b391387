// What has been poured into a jar, as one smooth body: where drops lie close together, they run into each other and so
// do their colours. Only outside the jar one sees single drops.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::JuiceMaker
{
class JuiceBody : public Component
{
private:
    Ref<Object> drops; // below it
    Ref<Mask> glass;   // what is inside

    struct Spot // of a coarse grid
    {
        float juice = 0;
        Vec3 color{0};
    };
    std::vector<Spot> spots;
    std::vector<float> room; // around each spot, as a part: there is less at the glass, and the juice still reaches it
    std::vector<Vec2> seen;  // where the drops were
    std::shared_ptr<Texture> texels;

    void Created() override;
    void LateFrame() override;
    void MeasureRoom();
    bool HaveDropsMoved();
    Spot Between(Vec2 place) const;

    SCENE(JuiceBody, FIELDS(drops, glass))
};
} // namespace Yumvale::JuiceMaker
