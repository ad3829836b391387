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
    void Fill(Color newDrink, float newLevel);       // so far, as soon as a clip lets it flow
    void Flow(float seconds);                        // called by the clips

private:
    std::vector<Ref<Object>> foods; // places for pieces, one group for each kind of food; hidden at first
    size_t taken = 0;
    Ref<Object> surface;                         // of the drink; it stands at the bottom of the jar
    float depth = 2.05f;                         // of a full jar
    std::vector<Ref<Renderer>> juiceColorSprite; // all that shows the drink

    Vec3 bottom{0};
    Color drink;
    float level = 0; // 1: full

    void Created() override { bottom = surface->LocalPosition(); }

    SCENE(Mixer, FIELDS(foods, surface, depth, juiceColorSprite), CALLS(Flow))
};
} // namespace Yumvale::DodozedAzer
