// What renderers draw with. Part of the stage.
#pragma once

#include "stage/drawing.h"
#include "stage/drawing/card-tools.h"
#include "stage/drawing/covers.h"

class Brush
{
public:
    struct Corner
    {
        Vec2 at;
        Vec2 part{0, 0}; // place on the picture, from 0 to 1
        Color color;
    };
    // One cut across a band: its middle, the direction to its left edge, half its width.
    struct Cut
    {
        Vec2 middle, left;
        float half;
        Color color;
    };

    std::optional<Area> frame; // the rectangle of the object's widget; none in the world

    // What is drawn next shows this picture. Places are the object's own until `UseWorldPlaces`.
    void Take(const Sprite& sprite) { this->sprite = sprite, place = {}; }
    void Take(const CardPlace& place) { this->place = place; }
    void TakePlain() { Take(Card::Plain()); }
    void UseWorldPlaces();

    void Rectangle(const Area& at, const Area& part, Color color);
    void Fan(const Corner* corners, int count); // triangles around the first corner
    void Band(const std::vector<Cut>& cuts);    // plain, with soft edges

    bool IsUpsideDown() const { return yAxis.y < 0; }
    float TexelsPerUnit() const; // how many texels of the screen a unit covers here

private:
    friend class Painter;

    struct Vertex
    {
        Vec2 at, part;
        Texel color;
    };
    // A fan of triangles.
    struct Shape
    {
        unsigned first, corners;
    };
    using Mode = CardTools::Mode;
    // Shapes that are drawn with one texture in one way.
    struct Batch
    {
        CardTexture* texture;
        int version; // of the texture, a smaller one where it is drawn small
        Blend blend;
        Mode mode;
        int clip;
        bool newMask;        // the mask is empty before this
        bool isSolid;        // nothing shows through
        size_t first, count; // of the shapes
    };

    float TexelsInOne(const Corner* corners, const Vec2* at) const;
    Vertex* Add(int corners, int version);
    bool CanHide(Color color) const;
    void Show(const SeenPart& seen, const Area& whole, const Area& wholePart, Color color);
    bool IsRectangle(const Shape& shape) const;
    Covers::Part Around(const Shape& shape) const;
    void FindCovers(const std::vector<Area>& clips);
    void AddTriangles(const Shape& shape);
    void AddSeen(const Shape& shape, size_t place);
    void Draw(const CardTarget& target, const glm::mat4& toTarget, const Area& viewport,
              const std::vector<Area>& clips);

    // How the present renderer draws.
    Vec2 xAxis{1, 0}, yAxis{0, 1}, origin{0, 0};
    Sprite sprite;
    CardPlace place;
    float alpha = 1;
    Blend blend = Blend::Normal;
    Mode mode = Mode::Plain;
    int clip = -1;
    bool newMask = false, isSolid = false;

    Area view; // nothing outside needs to be drawn
    float texelsPerWorldUnit = 108;

    std::vector<Vertex> vertices;
    std::vector<Shape> shapes;
    std::vector<Batch> batches;
    Covers covers;
    std::vector<unsigned> triangles;
};
