/*
 * Lays out a text in lines and draws it letter by letter. Arrange measures with the fonts'
 * proportions, shrinks the text into its frame if it has to fit, and gives each letter a point on
 * its line. Draw and Bounds both get that layout through Arranged, which keeps it until something
 * it was worked out from changes. Only Draw needs the letters' pictures.
 */
#include "stage/bodies/shapes.h"
#include "stage/drawing/brush.h"
#include "stage/drawing/letters.h"

// Where each letter of a text stands, in the object's places; and what that was worked out from.
struct Label::Layout
{
    struct Placed
    {
        Typeface* face;
        char32_t letter;
        Vec2 at;
    };

    std::string text, font;
    float size;
    Align align;
    bool fit;
    std::optional<Area> frame;

    std::vector<Placed> letters;
    float drawnSize = 0;
    Area around;

    // Compares all that Arrange reads, so a new field that moves letters belongs here as well. The
    // colour is left out because Draw hands it over each time: a tint needs no new layout.
    bool IsFor(const Label& label, const std::optional<Area>& itsFrame) const
    {
        return text == label.text && font == label.font && size == label.size && align == label.align &&
               fit == label.fit && frame == itsFrame;
    }
    void Arrange();
};

namespace
{
constexpr float lineHeight = 1.2f, capitals = 0.7f; // in parts of the font's size

struct TextLine
{
    struct Sign
    {
        char32_t letter;
        Typeface* face;
        float width; // in parts of the font's size
    };
    std::vector<Sign> signs;
    float width = 0;
};
} // namespace

void Label::Layout::Arrange()
{
    const Font& fonts = Font::Named(font);
    std::u32string signs = FromUtf8(text);
    std::vector<TextLine> lines(1);
    // A sign that no face has is dropped and takes no width. A line break adds a line even if
    // nothing follows it.
    for (size_t i = 0; i < signs.size(); ++i)
        if (signs[i] == '\n')
            lines.emplace_back();
        else if (Typeface* face = fonts.FaceFor(signs[i]))
        {
            // Kerning exists only within one font file, so a neighbour from another face counts as
            // none.
            char32_t next = i + 1 < signs.size() && fonts.FaceFor(signs[i + 1]) == face ? signs[i + 1] : 0;
            lines.back().signs.push_back({signs[i], face, Advance(*face, signs[i], next)});
            lines.back().width += lines.back().signs.back().width;
        }

    const float widest = std::ranges::max(lines, {}, &TextLine::width).width;
    const float height = float(lines.size() - 1) * lineHeight + 1;
    drawnSize = size;
    // This only ever shrinks: size 1 with a widest line of 8 in a frame of 4 by 2 gives min(1,
    // 0.5, 2), so 0.5.
    if (fit && frame && widest > 0)
        drawnSize = std::min({size, frame->width / widest, frame->height / height});
    drawnSize = std::max(drawnSize, 1e-3f);

    Vec2 middle = frame ? frame->Centre() : Vec2(0);
    float left = frame ? frame->x : 0, right = frame ? frame->x + frame->width : 0;
    // The first line's height, set so that the capitals are centred: one line of size 1 around 0
    // stands at -0.35 and its capitals reach 0.35. With two lines they stand at 0.25 and -0.95.
    float line = middle.y + float(lines.size() - 1) * lineHeight * drawnSize / 2 - capitals / 2 * drawnSize;
    float lowest = middle.y - (float(lines.size()) * lineHeight) * drawnSize / 2, first = 1e9f;
    for (const TextLine& written : lines)
    {
        float width = written.width * drawnSize;
        float x = align == Align::Left ? left : align == Align::Right ? right - width : middle.x - width / 2;
        first = std::min(first, x);
        for (const TextLine::Sign& sign : written.signs)
        {
            letters.push_back({sign.face, sign.letter, {x, line}});
            x += sign.width * drawnSize;
        }
        line -= lineHeight * drawnSize;
    }
    around = {first, lowest, widest * drawnSize, (middle.y - lowest) * 2};
}

const Label::Layout& Label::Arranged(const std::optional<Area>& frame) const
{
    // The reference that is returned holds until a call with changed fields or another frame
    // replaces the layout.
    if (!layout || !layout->IsFor(*this, frame))
    {
        auto fresh = std::make_shared<Layout>(Layout{text, font, size, align, fit, frame, {}, 0, {}});
        fresh->Arrange();
        layout = fresh;
    }
    return *layout;
}

void Label::Draw(Brush& brush) const
{
    if (text.empty())
        return;
    const Layout& arranged = Arranged(brush.frame);
    float texelsHigh = arranged.drawnSize * brush.TexelsPerUnit();
    for (const Layout::Placed& placed : arranged.letters)
    {
        const Letter& letter = LetterOnCard(*placed.face, placed.letter, texelsHigh);
        if (!letter.place)
            continue; // a space
        brush.Take(letter.place);
        Vec2 corner = placed.at + Vec2(letter.at.x, letter.at.y) * arranged.drawnSize;
        brush.Rectangle(
            {corner.x, corner.y, letter.at.width * arranged.drawnSize, letter.at.height * arranged.drawnSize},
            {0, 0, 1, 1}, color);
    }
}

Area Label::Bounds() const { return InWorld(object, text.empty() ? Area() : Arranged(FrameOf(object)).around); }

SCENE_TYPE(Label)
