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

    // All with their smaller versions. Texels have straight alpha and run from the bottom row up.
    void Write(int fromRow, int toRow, const std::vector<Texel>& texels); // of the whole texture
    void Write(int x, int y, const struct CardPicture& picture);
    void MarkDrawnInto() { hasBeenDrawnInto = true; }
    void Finish();        // before it is drawn: the smaller versions follow what was drawn into it
    void Forget();        // makes room; what lay there is put on the card again when it is drawn
    bool IsAlive() const; // not forgotten, and the window that it was made for is still there
    // The smaller version to show where so many of its texels would share one of the screen; 0 is the picture itself.
    int VersionFor(float texelsInOne) const;

    // The texture as it is now, with all changes since the last time.
    static const std::shared_ptr<CardTexture>& Of(Texture& texture);

    const int width, height;
    unsigned id = 0;
    int lastDrawn; // the frame's number

    static constexpr int smallestVersion = 2; // each has half the size of the one before

private:
    const int window;
    const bool scalesDown;
    bool hasBeenDrawnInto = false;
};

// Part of a picture, from 0 to 1, that isn't empty.
struct SeenPart
{
    Vec2 from{0, 0}, to{1, 1};
    bool isSolid = false; // nothing shows through
};

// A picture made ready for the card, which any thread can do: what isn't empty of it, and the smaller versions of that.
struct CardPicture
{
    CardPicture(int width, int height, const std::vector<Texel>& texels);

    std::array<std::vector<Texel>, CardTexture::smallestVersion + 1> versions; // premultiplied
    int width, height;                                                         // of the first one
    Area whole;                                                                // where all of the picture lies there
    std::vector<SeenPart> parts;
};

// Where a picture lies on the card: many small ones share a texture, so that they are drawn together.
struct CardPlace
{
    std::shared_ptr<CardTexture> texture;
    Area part{0, 0, 1, 1}; // of the texture; reaches beyond it where the picture's rims are empty
    SeenPart seen{};       // around it all is empty, and isn't drawn
    // Of a large picture what is seen in there, without gaps in between: a wall with windows is mostly windows.
    std::vector<SeenPart> parts{};

    explicit operator bool() const { return texture && texture->IsAlive(); }
};

namespace Card
{
CardPlace Put(const CardPicture& picture);
CardPlace PlaceOf(const Sprite& sprite);
const CardPlace& Plain(); // white all over
void PutSome();           // of what has been read ahead, a little in each frame
void Forget();            // all of it, with its window
// For what nobody has drawn yet. What was drawn last before that frame makes way, as far as need be: the rest stays for
// the way back.
bool HasRoom(int frame);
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
