// Pictures on the graphics card. Part of the stage.
#pragma once

#include "stage/assets.h"
#include "stage/texture.h"

// One texture there. Its colours are premultiplied with alpha.
class CardTexture
{
public:
    CardTexture(int width, int height, bool smooth, bool scalesDown = true);
    ~CardTexture();
    CardTexture(const CardTexture&) = delete;

    // Takes texels with straight alpha, from the bottom row up.
    void Write(int x, int y, int width, int height, const Texel* texels);
    void MarkChanged() { changed = true; }
    void Finish();        // before it is drawn: its smaller versions follow its changes
    bool IsAlive() const; // the window that it was made for is still there
    // The smaller version to show where so many of its texels would share one of the screen; 0 is the picture itself.
    int VersionFor(float texelsInOne) const;

    // The texture as it is now, with all changes since the last time.
    static const std::shared_ptr<CardTexture>& Of(Texture& texture);

    const int width, height;
    unsigned id = 0;

    static constexpr int smallestVersion = 2; // each has half the size of the one before

private:
    const int window;
    const bool scalesDown;
    bool changed = true;
};

// Part of a picture, from 0 to 1, that isn't empty.
struct SeenPart
{
    Vec2 from{0, 0}, to{1, 1};
    bool isSolid = false; // nothing shows through
};

// Where a picture lies on the card: many small ones share a texture, so that they are drawn together.
struct CardPlace
{
    std::shared_ptr<CardTexture> texture;
    Area part{0, 0, 1, 1}; // of the texture
    SeenPart seen{};       // around it all is empty, and isn't drawn
    // Of a large picture what is seen in there, without gaps in between: a wall with windows is mostly windows.
    std::vector<SeenPart> parts{};

    explicit operator bool() const { return texture && texture->IsAlive(); }
};

namespace Card
{
CardPlace Put(int width, int height, const std::vector<Texel>& texels);
CardPlace PlaceOf(const Sprite& sprite);
const CardPlace& Plain(); // white all over
bool IsFull();            // more small pictures and letters than the next scene should find there
// They come back when they are drawn again.
void Forget();
} // namespace Card

// Something to draw into: a texture, or the window where there is none.
class CardTarget
{
public:
    CardTarget(int width, int height) : width(width), height(height) {}
    explicit CardTarget(std::shared_ptr<CardTexture> texture);
    ~CardTarget();
    CardTarget(const CardTarget&) = delete;

    const CardTexture& Picture() const { return *texture; }
    std::vector<Texel> Read() const; // straight alpha, from the bottom row up

    const int width, height;
    unsigned id = 0;

private:
    std::shared_ptr<CardTexture> texture;
};
