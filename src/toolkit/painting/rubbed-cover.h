// What a tool rubs off, bit by bit, or cream that it paints on. What is left in the end follows by itself.
//
//     { "name": "Flour", "sprite": "pizza/flour", "RubbedCover": { "enough": 0.5, "rubbing": "common/rub" } }
//
//     cover->Cleared.Add(this, &Pizza::ShowSauce);
//     cover->Rub(spoon->Position()); // in each frame in which it is carried
//     cover->Rest();                 // when it is lifted
#pragma once

#include "toolkit/pouring/poured-layer.h"

namespace Common
{
class RubbedCover : public Component
{
public:
    Event<> Cleared; // once, when there is enough: rubbed off, or painted on
    Color color;     // of what it paints

    void Begin();         // anew, with the picture as it is now
    bool Rub(Vec2 place); // on from where it was rubbed last; true where there was something to do
    void Rest();
    std::optional<Vec2> Left() const; // where most of it is left: for a hint
    float Part() const { return paints && !asDrawn ? cream.Covered() : cover.Covered(); } // of what the picture shows
    bool IsCleared() const { return isCleared; }

protected:
    float radius = 0.35f; // units
    float rim = 5;        // texels, dark, around what is rubbed off: what it uncovers lies deeper
    float enough = 0.8f;  // of all
    bool paints = false;  // cream comes, where else a cover goes
    bool asDrawn = false; // the cream is there in the picture and only takes the colour; else it lies thick and smooth
    bool fades = true;    // what is left at the end follows by itself; else it stays
    Sound rubbing;

    void FirstFrame() override;

private:
    bool RubOff(Vec2 place);
    bool PaintOn(Vec2 place);
    void FadeRest();
    void PaintRest();

    PaintedPicture cover;
    PouredLayer cream;
    std::optional<glm::ivec2> last;
    int finger = 0;
    bool hasBegun = false, isCleared = false;

    SCENE(RubbedCover, FIELDS(color, radius, rim, enough, paints, asDrawn, fades, rubbing))
};
} // namespace Common
