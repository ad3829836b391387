// The pipes over the jar: the one in the middle lets sixty drops a second fall into it.
#pragma once

#include "games/juice/clip.h"
#include "toolkit/pouring/pipe-ring.h"

namespace Common
{
class DropPool;
}

namespace Yumvale::JuiceMaker
{
class JuiceMakerJar;

class JuicePipes : public Common::PipeRing
{
public:
    void PourInto(JuiceMakerJar& jar);
    bool HasPoured() const; // enough to see that this is how the jar is filled

private:
    Ref<Common::DropPool> drops;
    Ref<Object> mouth;      // of the pipe in the middle
    Ref<JuiceMakerJar> jar; // where they fall to
    Color juice;
    float flows = 0; // seconds to go
    float due = 0;   // drops
    int poured = 0;

    void Choose(Common::TopPipe& pipe) override;
    void Pour(Common::TopPipe& pipe) override;
    void Frame() override;
    void LetDropFall(float since); // seconds

    SCENE(JuicePipes, FROM(PipeRing), FIELDS(drops, mouth))
};
} // namespace Yumvale::JuiceMaker
