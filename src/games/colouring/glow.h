#pragma once

#include "stage/drawing.h"

namespace ColouringGame
{
// Below a picture on dark paper: whatever bright colour is painted there is light, which shines beyond the edge too.
class Glow : public Component
{
    float reach = 110; // texels of the picture
    float strength = 0.65f;
    float darkness = 0.45f; // of the paper: what is no brighter gives no light

    std::shared_ptr<Texture> light;
    std::vector<Texel> seen; // a few of the picture's, as it shone last

    void Shine();
    bool HasChanged(const Texture& painted);
    void LieBelow(const Sprite& lamp, glm::ivec2 size);
    std::vector<Vec3> LightsOf(const Texture& painted, glm::ivec2 size) const; // spread over their neighbours

    void FirstFrame() override;

    SCENE(Glow, FIELDS(reach, strength, darkness))
};
} // namespace ColouringGame
