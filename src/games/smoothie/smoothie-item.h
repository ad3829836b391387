// What the finger takes out of the side lists. A fruit falls onto the chopping board, and later flies through the air
// to be cut; so do bombs. All other things: things-of-lists.cpp.
#pragma once

#include "games/smoothie/clip.h"
#include "stage/drawing.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::Smoothie
{
// Looks like its entry, and has the colour of that.
class FromList : public Common::Held
{
public:
    Color color;
    std::vector<Sprite> becomes; // when it is cut: its halves, and their pieces
    void LookLike(const FromList& other);

protected:
    void Taken() override { PlayCommonSound(Clip::Pressed); }

    SCENE(FromList, FROM(Held))
};

class SmoothieItem : public FromList
{
public:
    Event<> CutResponse;

    const std::string& MainSpriteName() const { return Get<Picture>()->sprite.Name(); }
    const Sprite& Half() const { return becomes.at(0); }
    bool IsFruit() const { return !becomes.empty(); } // else a bomb

    void ForceToMove(); // throws it up from below
    bool CanBeCut() const { return isFlying; }
    void CutItem();

private:
    Ref<Object> upper, lower; // its halves
    Ref<Picture> splash;
    Sound cutSound;
    float forceRangeMin = 10, forceRangeMax = 13;
    bool isFlying = false;

    void Frame() override;
    void Pressed() override
    {
        if (!isFlying)
            FromList::Pressed();
    }
    void Taken() override;
    std::optional<Vec2> WantedAt() const override;
    bool Used() override;

    SCENE(SmoothieItem, FROM(FromList), FIELDS(upper, lower, splash, cutSound, forceRangeMin, forceRangeMax))
};

// A half of a cut fruit. Soon after the cut the finger can split it once more.
class SmoothieFruitChildCutting : public Component
{
private:
    Ref<Object> upper, lower; // the two pieces
    Sound smashSound;

    void Created() override;
    void PointerOver() override;

    SCENE(SmoothieFruitChildCutting, FIELDS(upper, lower, smashSound))
};
} // namespace Yumvale::Smoothie
