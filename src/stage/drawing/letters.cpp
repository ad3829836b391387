/*
 * Opens the fonts, measures their letters and puts pictures of them on the graphics card. Font
 * picks the first face that has a letter, Advance tells how far it moves the next one, and
 * LetterOnCard draws it at a stepped size or finds it in the face's map. Measures and places are
 * in parts of the font's size, so one layout serves all drawn sizes. Faces are kept once opened,
 * which is why plain pointers to them can be handed around.
 */
#include "stage/drawing/letters.h"

#include "stage/device.h"
#include "stage/device/settings.h"
#include "stage/objects/scene-file.h"
#include "stage/scene.h"

#include <SDL_ttf.h>
#include <map>

class Typeface
{
public:
    using Opened = std::unique_ptr<TTF_Font, decltype(&TTF_CloseFont)>;
    static constexpr int measuredSize = 128;

    explicit Typeface(const std::string& path) : measured(Open(path)), drawn(Open(path)) {}

    // The same file twice: Draw changes the size of drawn again and again, while measured has to
    // stay at measuredSize for Advance.
    Opened measured, drawn;
    std::map<std::pair<char32_t, int>, Letter> letters;

private:
    static Opened Open(const std::string& path)
    {
        static const bool ready = TTF_Init() == 0;
        Opened font(ready ? TTF_OpenFont(path.c_str(), measuredSize) : nullptr, &TTF_CloseFont);
        if (!font)
            return font;
        TTF_SetFontHinting(font.get(), TTF_HINTING_NONE); // so that all sizes have the same proportions
        return font;
    }
};

namespace
{
std::map<std::string, std::unique_ptr<Typeface>>& Faces()
{
    static std::map<std::string, std::unique_ptr<Typeface>> faces;
    return faces;
}

Typeface* FaceFrom(const std::string& path)
{
    // A file that failed keeps its entry, so it is neither opened nor reported a second time.
    auto& face = Faces()[path];
    if (!face)
    {
        face = std::make_unique<Typeface>(path);
        if (!face->drawn || !face->measured)
            LogError("The font " + path + " can't be read");
    }
    return face->drawn && face->measured ? face.get() : nullptr;
}

// Steps of 9%: a text that grows doesn't leave each of its sizes on the card.
int DrawnSize(float texelsHigh)
{
    // Rounds up to the next eighth of a doubling: 100 becomes step 54 and thus 108 texels. The
    // 0.01 keeps a size that is a hair above a step, such as 64.01, from taking the next one.
    float steps = std::ceil(std::log2(std::clamp(texelsHigh, 8.f, 256.f)) * 8 - 0.01f);
    return int(std::round(std::exp2(steps / 8)));
}

Letter Draw(Typeface& face, char32_t letter, int size)
{
    TTF_SetFontSize(face.drawn.get(), size);
    std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)> surface(
        TTF_RenderGlyph32_Blended(face.drawn.get(), letter, {255, 255, 255, 255}), &SDL_FreeSurface);
    if (!surface)
        return {};
    auto alpha = [&](int x, int y)
    {
        // Rows lie pitch bytes apart, which can be more than the width's pixels take.
        auto* row = static_cast<const unsigned char*>(surface->pixels) + int64_t(y) * surface->pitch;
        Uint32 pixel = reinterpret_cast<const Uint32*>(row)[x];
        return static_cast<unsigned char>((pixel & surface->format->Amask) >> surface->format->Ashift);
    };
    // Only what is inked goes onto the card.
    int left = surface->w, right = 0, top = surface->h, bottom = 0;
    // Right and bottom end up one past the last inked pixel, so that the differences are the width
    // and height.
    for (int y = 0; y < surface->h; ++y)
        for (int x = 0; x < surface->w; ++x)
            if (alpha(x, y))
            {
                left = std::min(left, x);
                right = std::max(right, x + 1);
                top = std::min(top, y);
                bottom = std::max(bottom, y + 1);
            }
    // Without ink, as for a space, the letter gets no texture; LetterOnCard knows it by that and
    // doesn't draw it again.
    if (right <= left)
        return {};
    int width = right - left, height = bottom - top;
    std::vector<Texel> texels;
    // The surface begins with its top row, but the card's texels run from the bottom row up.
    for (int y = bottom - 1; y >= top; --y)
        for (int x = left; x < right; ++x)
            texels.push_back({255, 255, 255, alpha(x, y)});

    int begins = 0;
    TTF_GlyphMetrics32(face.drawn.get(), letter, &begins, nullptr, nullptr, nullptr, nullptr);
    int line = TTF_FontAscent(face.drawn.get());
    // Pixels become parts of the size, with the line at 0: at size 100 with an ascent of 80, ink
    // that ends at row 85 begins at -0.05, below the line.
    float unit = 1 / float(size);
    return {Card::Put({width, height, texels}),
            {float(left + std::min(begins, 0)) * unit, float(line - bottom) * unit, float(width) * unit,
             float(height) * unit}};
}
} // namespace

const Font& Font::Named(const std::string& name)
{
    static const std::map<std::string, Font> fonts = []
    {
        std::map<std::string, Font> read;
        // Several settings can add files to one name. Their order is the order in which FaceFor
        // asks them, and unreadable files are left out.
        for (const Json& settings : AllSettings())
            if (settings.contains("fonts"))
                for (const auto& [known, paths] : settings["fonts"].items())
                    for (const Json& path : paths)
                        if (Typeface* face = FaceFrom(path.get<std::string>()))
                            read[known].faces.push_back(face);
        return read;
    }();
    static const Font none;
    // An unknown name gives a font without faces, which has no letter at all.
    auto found = fonts.find(name.empty() ? "round" : name);
    return found == fonts.end() ? none : found->second;
}

Typeface* Font::FaceFor(char32_t letter) const
{
    for (Typeface* face : faces)
        if (TTF_GlyphIsProvided32(face->measured.get(), letter))
            return face;
    return nullptr;
}

float Advance(Typeface& face, char32_t letter, char32_t next)
{
    int advance = 0;
    TTF_GlyphMetrics32(face.measured.get(), letter, nullptr, nullptr, nullptr, nullptr, &advance);
    if (next)
        advance += TTF_GetFontKerningSizeGlyphs32(face.measured.get(), letter, next);
    // An advance of 64 at the measured size of 128 gives 0.5.
    return float(advance) / Typeface::measuredSize;
}

const Letter& LetterOnCard(Typeface& face, char32_t letter, float texelsHigh)
{
    int size = DrawnSize(texelsHigh);
    auto [known, isNew] = face.letters.try_emplace({letter, size});
    // Draws new letters, and those whose texture has been forgotten since. The map never moves its
    // entries, so references to other letters stay valid meanwhile.
    if (isNew || (known->second.place.texture && !known->second.place))
        known->second = Draw(face, letter, size);
    // Stamped at each use, not just when it is drawn anew, so that a letter from the map counts as
    // used in this frame too.
    if (known->second.place.texture)
        known->second.place.texture->lastDrawn = FrameNumber();
    return known->second;
}

std::u32string FromUtf8(const std::string& text)
{
    std::u32string letters;
    for (size_t i = 0; i < text.size();)
    {
        auto byte = static_cast<unsigned char>(text[i++]);
        int more = byte >= 0xf0 ? 3 : byte >= 0xe0 ? 2 : byte >= 0xc0 ? 1 : 0;
        // Keeps the first byte's own bits: for C3 A9 that is 3, and 3 << 6 | 0x29 makes E9, an é.
        char32_t letter = more == 0 ? byte : byte & (0x3f >> more);
        // A sequence that breaks off ends here with the bits it has so far, and the byte that
        // broke it begins the next letter.
        for (; more > 0 && i < text.size() && (text[i] & 0xc0) == 0x80; --more)
            letter = letter << 6 | (text[i++] & 0x3f);
        letters.push_back(letter);
    }
    return letters;
}
