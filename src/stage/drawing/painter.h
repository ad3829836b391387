// Draws what the cameras see. Part of the stage.
#pragma once

#include "stage/bodies/shapes.h"
#include "stage/drawing/brush.h"

#include <deque>

class Painter
{
public:
    static void DrawFrame(); // every camera, into the window or its own texture
    static std::shared_ptr<Texture> Screenshot(int width, int height);
    static std::shared_ptr<Texture> PictureOf(const Camera& camera, int width, int height);

private:
    // Something that is drawn, or a sorting group with what lies in it.
    struct Item
    {
        int layer, order, depth, place; // what it is sorted by, place in the tree last
        const Renderer* renderer;       // none for a group
        const Object* object;
        size_t group;
        const Area* frame;
        float alpha;
        int clip;
        int objectLayer;
        auto Key() const { return std::tie(layer, order, depth, place); }
    };
    struct MaskItem
    {
        const Mask* mask;
        const Area* frame;
    };
    struct Group
    {
        std::vector<Item> items;
        std::vector<MaskItem> masks;
    };
    // What those above an object mean for it.
    struct Surroundings
    {
        size_t group = 0;
        float alpha = 1;
        int clip = -1;
        const class Canvas* canvas = nullptr;
        int canvasLayer = 0; // the object layer of what names none there
    };

    void Collect();
    void Visit(const Object& object, Surroundings around);
    Item& Add(const Object& object, const Surroundings& around, SortingLayer layer, int order);
    int ClipWithin(int outer, const Area& area);

    void DrawScreen(const CardTarget& target);
    void Draw(const Camera& camera, const CardTarget& target, const Area& viewport, float aspect);
    void Draw(const Group& group, const std::vector<const MaskItem*>& outerMasks);
    void PrepareMask(const std::vector<const MaskItem*>& masks);
    void Place(const Object& object, const Area* frame);

    std::vector<Group> groups; // the first one holds the world
    size_t groupCount = 0;
    std::vector<Area> clips;
    std::deque<Area> frames;
    int places = 0;

    Brush brush;
    ObjectLayers seenLayers;
    std::vector<const MaskItem*> presentMask;
};
