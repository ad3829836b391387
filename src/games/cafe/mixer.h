// The mixer of the café, a fellow with a jar on its head. What it does are states of
// data/games/cafe/machines/mixer.json; this is what its jar holds.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::DodozedAzer
{
class Mixer : public Component
{
public:
    void Take(const Sprite& food, Color color = {}); // it swims in the drink until everything is mixed
    void Fill(Color drink, float part, float seconds);
    void Empty(float seconds) { FillTo(0, seconds); }

private:
    std::vector<Ref<Object>> foods; // places for pieces, one group for each kind of food; hidden at first
    size_t taken = 0;
    Ref<Object> surface;                         // of the drink; it stands at the bottom of the jar
    float depth = 2.05f;                         // of a full jar
    std::vector<Ref<Renderer>> juiceColorSprite; // all that shows the drink

    void Created() override { bottom = surface->LocalPosition(); }
    void FillTo(float part, float seconds);
    Vec3 bottom{0};

    SCENE(Mixer, FIELDS(foods, surface, depth, juiceColorSprite))
};
} // namespace Yumvale::DodozedAzer
