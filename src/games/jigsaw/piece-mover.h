#pragma once

#include "toolkit/fingers/carrying.h"

class Particles;
class Picture;

namespace Jigsaw_Puzzle
{
// A piece of the puzzle. Its parent stands where it belongs; dropped near enough, it snaps in and stays there.
class PieceMover : public Common::Carrying
{
public:
    Event<PieceMover&> Fixed;
    float considerableDistance = 0; // from where it belongs, in the world

    void SetShape(const Sprite& piece, Vec2 size); // of the piece without its knobs
    void FlyTo(Vec3 waitingPlace);                 // where fingers can take it
    bool IsFixed() const { return isFixed; }

private:
    Ref<Object> look; // grows under the finger
    Ref<Picture> picture, pieceShadow;
    Ref<Particles> sparks;
    float tilt = 5;       // degrees at most while it lies loose
    float buttons = 1.8f; // what they take of the view's top: there it could not be taken again
    bool isFixed = false;

    bool Shows(Vec2 world) const;
    void Lift(bool lifted);
    void Snap();
    Routine ShowPlace();

    void Pressed() override;
    void Taken() override;
    std::optional<Vec2> WantedAt() const override { return {}; } // finding its place is the play
    bool Used() override;
    void Unwanted() override;
    void Missed() override;

    SCENE(PieceMover, FROM(Carrying), FIELDS(look, picture, pieceShadow, sparks, tilt, buttons))
};
} // namespace Jigsaw_Puzzle
