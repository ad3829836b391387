// Sauce, cream or icing on something: it lies thick and glossy on what the picture shows, and never beside it.
//
//     sauce.Begin(*Get<Picture>());
//     sauce.Pour(mouth->Position(), 0.2f, red); // every frame, as long as it flows
//     sauce.Stop();
#pragma once

#include "toolkit/painting/painted-picture.h"

namespace Common
{
class PouredLayer
{
public:
    void Begin(Picture& shown);
    // On from where it was poured last. False where it runs past the picture, or rests.
    bool Pour(Vec2 place, float halfWidth, Color color);
    bool Wipe(Vec2 place, float halfWidth); // off again, in the same way; false where there was nothing
    void Stop();
    bool Shows(Vec2 place) const { return layer.Shows(layer.TexelAt(place)); } // it can lie there
    void SetBrush(Ref<BrushStrategyBase> brush) { layer.brush = std::move(brush); }
    float Covered() const { return layer.Covered(); }
    std::optional<Vec2> Left() const { return layer.Left(); }

private:
    struct Sauce
    {
        float height = 0, opacity = 0; // in texels
        Vec3 color{0};
    };
    struct Spot
    {
        Sauce ribbon, below; // the newest one, and all that it lies on
        unsigned number = 0; // of the ribbon
        Sauce Whole() const;
    };
    Spot& At(glm::ivec2 place);
    float HeightAt(int x, int y);
    void Heap(const PaintSpot& spot, float radius, Color color);
    Texel Lit(const PaintSpot& spot);
    void Light(glm::ivec2 from, glm::ivec2 to, float radius);

    PaintedPicture layer;
    std::vector<std::vector<Spot>> rows; // empty where nothing was poured yet
    std::optional<glm::ivec2> last;
    unsigned ribbons = 0;
};
} // namespace Common
