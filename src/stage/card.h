// Pictures on the graphics card. Part of the stage.
#pragma once

#include "stage/assets.h"

class Texture;

// One texture there. Colours are premultiplied with alpha.
class CardTexture
{
public:
    CardTexture(int width, int height, bool smooth);
    ~CardTexture();
    CardTexture(const CardTexture&) = delete;

    void Write(int x, int y, int width, int height,
               const struct Texel* texels); // straight alpha, from the bottom row up
    void Finish();                          // before it is drawn: its smaller versions follow its changes

    // The texture as it is now.
    static std::shared_ptr<CardTexture> Of(Texture& texture);

    const int width, height;
    unsigned id = 0;

private:
    const int window; // the one it was made for; it goes with that
    bool smooth, changed = true;
};

// Where a picture lies on the card: many small ones share a texture, so that they are drawn together.
struct CardPlace
{
    std::shared_ptr<CardTexture> texture;
    Area part; // of the texture, from 0 to 1

    explicit operator bool() const { return texture != nullptr; }
};

namespace Card
{
CardPlace Put(const Texture& texture);
CardPlace Put(const Sprite& sprite);
CardPlace Plain(); // white all over
void Finish();     // all that was put, before it is drawn
void Forget();     // pictures from files and letters come back when they are drawn again
} // namespace Card
