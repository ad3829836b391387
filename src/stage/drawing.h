// Components that are seen. Their fields are plain: change one and the next picture shows it.
// Order of drawing: sorting layer, order in it, depth (smaller z in front), place in the tree.
#pragma once

#include "stage/component.h"
#include "stage/objects/layers.h"
#include "stage/texture.h"

class Brush;

// A sorting layer by its name in data/settings.json, from back to front.
class SortingLayer
{
public:
    SortingLayer() = default; // "Default"
    SortingLayer(const std::string& name);
    const std::string& Name() const;
    int index = 0; // counted from "Default"
    bool operator==(const SortingLayer&) const = default;
    auto operator<=>(const SortingLayer&) const = default;
};
template <> struct FieldKind<SortingLayer>
{
    static void Read(SortingLayer& layer, const Json& json, const FieldReader& reader);
};

enum class Masking
{
    None,
    Inside,
    Outside
};
enum class Blend
{
    Normal,
    Multiply,
    Add
};

class Renderer : public Component
{
public:
    SortingLayer sortingLayer;
    int order = 0;
    Color color;
    Masking masking = Masking::None;
    Blend blend = Blend::Normal;

    virtual Area Bounds() const = 0; // in the world, as it lies now

    Tween TintTo(Color to, float seconds);
    Tween FadeTo(float alpha, float seconds);

protected:
    friend class Painter;
    virtual void Draw(Brush& brush) const = 0;

    SCENE(Renderer, FIELDS(sortingLayer, order, color, masking, blend))
};

// A sprite, in the world or on a canvas. On an object with a Widget it fills the widget's rectangle.
// In scene data: "sprite": "sandwich/knife" on the object.
class Picture : public Renderer
{
public:
    Sprite sprite;
    bool flipX = false, flipY = false;
    // On a widget: keeps the sprite's proportions; stretches only the middle part (borders in texels: left, bottom,
    // right, top); fills only a part, from one side.
    bool keepShape = false;
    std::array<float, 4> borders{};
    bool tiled = false;
    float fill = 1;
    enum class FillFrom
    {
        Left,
        Right,
        Bottom,
        Top,
        Clockwise
    } fillFrom = FillFrom::Left;

    Area Bounds() const override;
    Tween FillTo(float part, float seconds);
    void SetSprite(Sprite newSprite) { sprite = newSprite; }

private:
    void Draw(Brush& brush) const override;

    SCENE(Picture, FROM(Renderer), FIELDS(sprite, flipX, flipY, keepShape, borders, tiled, fill, fillFrom),
          CALLS(SetSprite))
};

// Cuts what is drawn with masking Inside or Outside, within a range of layers and orders (all where none is given).
class Mask : public Component
{
public:
    Sprite sprite;
    SortingLayer fromLayer, toLayer;
    int fromOrder = 0, toOrder = 0;
    bool custom = false; // the range counts

    SCENE(Mask, FIELDS(sprite, fromLayer, toLayer, fromOrder, toOrder, custom))
};

// Draws the whole subtree as one, at this layer and order; orders inside count only inside. Of two on one object the
// later one counts: add one to lift a thing for a while, and destroy it again.
class SortingGroup : public Component
{
public:
    SortingLayer sortingLayer;
    int order = 0;

    SCENE(SortingGroup, FIELDS(sortingLayer, order))
};

// Small pictures that fly: splashes, steam, confetti. Times in seconds, sizes in world units.
class Particles : public Renderer
{
public:
    Sprite sprite;
    float rate = 10;    // a second, while it plays
    int burst = 0;      // at once, when it starts
    float duration = 0; // stops by itself after this time; 0: goes on
    Vec2 life{0.5f, 1}; // from, to
    Vec2 speed{1, 2};
    Vec2 size{0.3f, 0.5f};
    float endSize = 1;             // times the start size
    float angle = 90, spread = 30; // where to, in degrees; half the fan
    Vec2 spin{0, 0};               // degrees a second
    float gravity = 0;             // as on a Body
    Vec2 area{0, 0};               // where they start: a box around the object
    std::vector<Color> colors;     // one is drawn for each; else `color`
    bool fade = true;              // towards the end of its life
    bool playAtStart = true;
    bool onceOnly = false; // the object removes itself when the last has gone
    bool inWorld = true;   // those that fly don't follow the object

    void Play();
    void Stop(); // those that fly go on
    void Clear();
    bool IsPlaying() const;
    Area Bounds() const override;

protected:
    void Enabled() override;
    void LateFrame() override;

private:
    struct Flying
    {
        Vec3 place, speed;
        float age, life, size, angle, spin;
        Color color;
    };
    void Emit();
    void Draw(Brush& brush) const override;
    void ReadFields(const Json& record, const FieldReader& reader) override;

    std::vector<Flying> flying;
    bool starts = false, playing = false, hasPlayed = false;
    float playedFor = 0, due = 0;

    SCENE(Particles, FROM(Renderer),
          FIELDS(sprite, rate, burst, duration, life, speed, size, endSize, angle, spread, spin, gravity, area, colors,
                 fade, playAtStart, onceOnly, inWorld),
          CALLS(Play, Stop, Clear))
};

// What a moving point leaves behind.
class Trail : public Renderer
{
public:
    float width = 0.2f, endWidth = 0;
    float lifetime = 0.3f; // seconds; below 0: never fades
    Color endColor{1, 1, 1, 0};

    void Clear() { passed.clear(); }
    Area Bounds() const override;

protected:
    void Enabled() override { Clear(); }
    void LateFrame() override;

private:
    struct Passed
    {
        Vec3 place;
        double time;
    };
    void Draw(Brush& brush) const override;

    std::vector<Passed> passed;

    SCENE(Trail, FROM(Renderer), FIELDS(width, endWidth, lifetime, endColor), CALLS(Clear))
};

// A line through points, relative to the object unless `inWorld`.
class Line : public Renderer
{
public:
    std::vector<Vec3> points;
    float width = 0.1f;
    bool closed = false, inWorld = false;

    Area Bounds() const override;

private:
    void Draw(Brush& brush) const override;

    SCENE(Line, FROM(Renderer), FIELDS(points, width, closed, inWorld))
};

// Text, in the world (size in world units) or in a widget's rectangle (size in canvas units). Its lines are those that
// it is written in.
class Label : public Renderer
{
public:
    std::string text;
    std::string font; // "round" unless set; "japanese"
    float size = 40;
    enum class Align
    {
        Left,
        Centre,
        Right
    } align = Align::Centre;
    bool fit = false; // smaller when the rectangle is too small

    void SetText(std::string newText) { text = std::move(newText); }
    Area Bounds() const override; // of the written text

private:
    struct Layout;
    const Layout& Arranged(const std::optional<Area>& frame) const;
    void Draw(Brush& brush) const override;

    mutable std::shared_ptr<const Layout> layout; // the last one

    SCENE(Label, FROM(Renderer), FIELDS(text, font, size, align, fit), CALLS(SetText))
};

class Camera : public Component
{
public:
    float size = 5;            // half the height of the view, in world units
    Area viewport{0, 0, 1, 1}; // its part of the screen
    ObjectLayers layers;       // that it draws
    int depth = 0;             // higher ones draw later
    Color background{0.62f, 0.86f, 0.97f, 1};
    bool clears = true;
    int display = 0; // 0: the screen; others are not shown

    float Aspect() const; // width over height
    Area View() const;    // what it sees, in the world
    Vec3 ToScreen(Vec3 world) const;
    Vec3 ToWorld(Vec2 screen) const; // at z 0
    Tween SizeTo(float to, float seconds);
    // Draws what it sees now and reads it back.
    std::shared_ptr<Texture> TakePicture(int width, int height) const;
    // Draws into this texture each frame instead of the screen.
    std::shared_ptr<Texture> target;

    static Ref<Camera> Main(); // the first shown one that is tagged "MainCamera", else the first shown one

protected:
    void Enabled() override;
    void Disabled() override;

private:
    friend class Painter;
    glm::mat4 Place(float aspect) const; // from what it sees, -1 to 1, into the world
    static std::vector<Camera*> shown;   // in the order in which they were shown

    SCENE(Camera, FIELDS(size, viewport, layers, depth, background, clears, display))
};

// The window, or without a display a picture of the same size. Screen positions and sizes are given in a fixed
// resolution of 1080 high.
namespace Screen
{
constexpr float height = 1080;
float Width();
float Aspect();
float SceneAspect();             // for which the scene was laid out: a banner in its first frame leaves a longer view
Area SafeArea();                 // without a phone's cut-outs; a desktop has none
void KeepFreeBelow(float strip); // the view stands above it, whole: of a device's screen that is `height` high
void TakeShape();                // of all that is free now: where nobody sees how things move
} // namespace Screen
