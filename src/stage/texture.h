// Texels in memory and on the graphics card.
#pragma once

#include "stage/basics.h"

struct Texel
{
    unsigned char r = 0, g = 0, b = 0, a = 0;
    bool operator==(const Texel&) const = default;
};
Texel ToTexel(Color color); // clamped, a half rounded to the even neighbour
Color ToColor(Texel texel);

// A texture with a processor copy. Texels run row by row from the bottom row up; changes reach the screen once a frame.
class CardTexture;

class Texture
{
public:
    Texture(int width, int height, Texel fill = {});
    static std::shared_ptr<Texture> FromFile(const std::string& path); // PNG or JPG; none when it does not decode
    // None also where a side is longer than that: a small file can claim any size.
    static std::shared_ptr<Texture> Decoded(const std::vector<unsigned char>& file, int longestSide = 8192);
    ~Texture();

    int Width() const { return width; }
    int Height() const { return height; }
    Texel At(int x, int y) const;        // clamped to the edges
    void Set(int x, int y, Texel texel); // outside: nothing
    std::vector<Texel>& Texels()         // to change many at once
    {
        MarkChanged(0, height);
        return texels;
    }
    const std::vector<Texel>& Texels() const { return texels; }
    std::vector<Texel> Block(int x, int y, int blockWidth, int blockHeight) const; // clipped at the edges: clear texels
    void SetBlock(int x, int y, int blockWidth, int blockHeight, const std::vector<Texel>& block); // clipped
    // Into this texture, which takes the picture's size.
    bool Decode(const std::vector<unsigned char>& file, int longestSide = 8192);

    // Copies. A scaled one is smooth.
    std::shared_ptr<Texture> Scaled(int newWidth, int newHeight) const;
    std::shared_ptr<Texture> Turned() const; // a quarter, counter-clockwise

    std::vector<unsigned char> AsPng() const;
    std::vector<unsigned char> AsJpg(int quality = 90) const;

    bool smooth = true; // filtered when scaled
    // Whether somebody wrote into it, so that the file that it came from no longer tells how it looks.
    bool IsOwnPicture() const { return onCard || changedTo > changedFrom; }

private:
    friend class CardTexture;
    friend class Sprite;

    void MarkChanged(int fromRow, int toRow);

    int width, height;
    std::vector<Texel> texels;
    std::shared_ptr<CardTexture> onCard;
    int changedFrom = 0, changedTo = 0; // the rows that the graphics card hasn't seen yet
};
