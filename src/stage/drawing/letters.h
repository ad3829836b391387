// Letters of the fonts that data/settings.json names. Part of the stage.
#pragma once

#include "stage/drawing/card.h"

// A letter on the graphics card, in parts of the font's size, from the point on the line where it begins.
struct Letter
{
    CardPlace place;
    Area at;
};

class Typeface; // one font file

class Font
{
public:
    static const Font& Named(const std::string& name); // the round one for an empty name

    // The first of its files that has this letter; none where nobody has it.
    Typeface* FaceFor(char32_t letter) const;

private:
    std::vector<Typeface*> faces;
};

float Advance(Typeface& face, char32_t letter, char32_t next); // in parts of the size
const Letter& LetterOnCard(Typeface& face, char32_t letter, float texelsHigh);
std::u32string FromUtf8(const std::string& text);
