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
    bool wrap, fit;
    std::optional<Area> frame;

    std::vector<Placed> letters;
    float drawnSize = 0;
    Area around;

    bool IsFor(const Label& label, const std::optional<Area>& itsFrame) const
    {
        return text == label.text && font == label.font && size == label.size && align == label.align &&
               wrap == label.wrap && fit == label.fit && frame == itsFrame;
    }
    void Arrange();
};

namespace
{
constexpr float lineHeight = 1.2f, capitals = 0.7f; // in parts of the font's size

struct Sign
{
    char32_t letter;
    Typeface* face;
    float width; // in parts of the font's size
};
using Signs = std::vector<Sign>;

float WidthOf(const Signs& line)
{
    float width = 0;
    for (size_t i = 0; i < line.size(); ++i)
        if (i + 1 < line.size() || line[i].letter != ' ')
            width += line[i].width;
    return width;
}

// Between words; in Japanese anywhere but before a closing sign.
bool MayBreak(char32_t before, char32_t after)
{
    constexpr std::u32string_view closing = U"、。，．・：；？！」』）ー々ぁぃぅぇぉっゃゅょァィゥェォッャュョ";
    return before == ' ' || ((before >= 0x3000 || after >= 0x3000) && closing.find(after) == closing.npos);
}

std::vector<Signs> Wrapped(const Signs& line, float width)
{
    std::vector<Signs> lines(1);
    Signs word;
    auto addWord = [&]
    {
        Signs together = lines.back();
        together.insert(together.end(), word.begin(), word.end());
        if (WidthOf(together) <= width || lines.back().empty())
            lines.back() = std::move(together);
        else
            lines.push_back(word);
        word.clear();
    };
    for (size_t i = 0; i < line.size(); ++i)
    {
        word.push_back(line[i]);
        if (i + 1 == line.size() || MayBreak(line[i].letter, line[i + 1].letter))
            addWord();
    }
    return lines;
}
} // namespace

void Label::Layout::Arrange()
{
    const Font& fonts = Font::Named(font);
    std::u32string signs = FromUtf8(text);
    std::vector<Signs> paragraphs(1);
    for (size_t i = 0; i < signs.size(); ++i)
        if (signs[i] == '\n')
            paragraphs.emplace_back();
        else if (Typeface* face = fonts.FaceFor(signs[i]))
        {
            char32_t next = i + 1 < signs.size() && fonts.FaceFor(signs[i + 1]) == face ? signs[i + 1] : 0;
            paragraphs.back().push_back({signs[i], face, Advance(*face, signs[i], next)});
        }

    std::vector<Signs> lines;
    float widest = 0;
    auto breakLines = [&](float atSize)
    {
        lines.clear();
        widest = 0;
        for (const Signs& paragraph : paragraphs)
            for (Signs& line :
                 wrap&& frame ? Wrapped(paragraph, frame->width / atSize) : std::vector<Signs>(1, paragraph))
            {
                widest = std::max(widest, WidthOf(line));
                lines.push_back(std::move(line));
            }
        float height = (float(lines.size() - 1) * lineHeight + 1) * atSize;
        return !frame || (widest * atSize <= frame->width * 1.001f && height <= frame->height * 1.001f);
    };
    drawnSize = std::max(size, 1e-3f);
    for (int tries = 0; !breakLines(drawnSize) && fit && tries < 40; ++tries)
        drawnSize *= 0.95f;

    Vec2 middle = frame ? frame->Centre() : Vec2(0);
    float left = frame ? frame->x : 0, right = frame ? frame->x + frame->width : 0;
    float line = middle.y + float(lines.size() - 1) * lineHeight * drawnSize / 2 - capitals / 2 * drawnSize;
    float lowest = middle.y - (float(lines.size()) * lineHeight) * drawnSize / 2, first = 1e9f;
    for (const Signs& signsInLine : lines)
    {
        float width = WidthOf(signsInLine) * drawnSize;
        float x = align == Align::Left ? left : align == Align::Right ? right - width : middle.x - width / 2;
        first = std::min(first, x);
        for (const Sign& sign : signsInLine)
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
    if (!layout || !layout->IsFor(*this, frame))
    {
        auto fresh = std::make_shared<Layout>(Layout{text, font, size, align, wrap, fit, frame, {}, 0, {}});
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
