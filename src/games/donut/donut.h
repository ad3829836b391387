// The donut, with all the sauce and sprinkles that come onto it.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::DonutMaking
{
class Donut : public Component
{
public:
    Event<> Topped; // out of a bottle

    Routine Sprinkle(); // all around the hole, in the shape that its sprinkle has
    void SouceCollide(Vec2 at, Color color);
    void SprinkleCollide(Vec2 at, const Sprite& shape);
    void BecomeFood(); // nothing can be taken off it any more

private:
    Ref<Picture> souceGo, sprinkle; // hidden ones, which are copied
    std::vector<Sprite> souceSprite;
    std::vector<Color> sprinkleColor;

    Vec2 RunDown(Vec2 from) const;
    Picture& Lay(const Picture& original, Vec2 at);
    void LaySprinkle(Vec2 at);

    SCENE(Donut, FIELDS(souceGo, sprinkle, souceSprite, sprinkleColor), CALLS(Sprinkle))
};
} // namespace Yumvale::DonutMaking
