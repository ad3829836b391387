#include "stage/drawing/card.h"

#include "stage/device/window.h"
#include "stage/drawing/sprite-data.h"
#include "stage/scene.h"

#include <epoxy/gl.h>

namespace
{
constexpr int pageWidth = 2048, pageHeight = 1024;
constexpr int margin = 4; // the margin keeps neighbours apart when a page is scaled down

// A texture that small pictures share, packed in rows of like heights.
struct Page
{
    struct Row
    {
        int y, height, end;
    };

    std::shared_ptr<CardTexture> texture = std::make_shared<CardTexture>(pageWidth, pageHeight, true);
    std::vector<Row> rows;
    int top = 0;

    std::optional<std::pair<int, int>> Reserve(int width, int height)
    {
        Row* best = nullptr;
        for (Row& row : rows)
            if (row.height >= height && row.height <= height + height / 4 + 8 && row.end + width <= pageWidth &&
                (!best || row.height < best->height))
                best = &row;
        if (!best)
        {
            if (top + height > pageHeight)
                return std::nullopt;
            best = &rows.emplace_back(Row{top, height, 0});
            top += height;
        }
        return std::pair(std::exchange(best->end, best->end + width), best->y);
    }
};

std::vector<Page> pages;
CardPlace plain;

int RoundedUp(int length) { return (length + margin - 1) / margin * margin; }

CardPlace PutOnPage(int width, int height, const std::vector<Texel>& texels)
{
    // The edges are repeated around the picture, so that nothing shines through where two meet.
    int fullWidth = RoundedUp(width) + 2 * margin, fullHeight = RoundedUp(height) + 2 * margin;
    std::vector<Texel> framed(size_t(fullWidth) * size_t(fullHeight));
    for (int y = 0; y < fullHeight; ++y)
        for (int x = 0; x < fullWidth; ++x)
            framed[size_t(y * fullWidth + x)] =
                texels[size_t(std::clamp(y - margin, 0, height - 1) * width + std::clamp(x - margin, 0, width - 1))];

    std::optional<std::pair<int, int>> at;
    for (size_t i = 0; !at; ++i)
    {
        if (i == pages.size())
            pages.emplace_back();
        at = pages[i].Reserve(fullWidth, fullHeight);
        if (at)
        {
            pages[i].texture->Write(at->first, at->second, fullWidth, fullHeight, framed.data());
            return {pages[i].texture,
                    {float(at->first + margin) / pageWidth, float(at->second + margin) / pageHeight,
                     float(width) / pageWidth, float(height) / pageHeight}};
        }
    }
    return {};
}

// Of tiles of one kind: where all is empty, where nothing shows through, and the others.
class Tiles
{
public:
    Tiles(int width, int height, const std::vector<Texel>& texels)
        : whole(width, height), columns((width + size - 1) / size), rows((height + size - 1) / size),
          kinds(size_t(columns) * size_t(rows))
    {
        constexpr int around = 8;                             // texels: a picture that is scaled down mixes neighbours
        std::vector<std::pair<bool, bool>> has(kinds.size()); // something, and something to see through
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x)
            {
                unsigned char alpha = texels[size_t(y * width + x)].a;
                if (alpha == 255 && has[At(x / size, y / size)].first && x % size >= around && x % size < size - around)
                    continue;
                for (int row : {std::max(y - around, 0) / size, std::min(y + around, height - 1) / size})
                    for (int column : {std::max(x - around, 0) / size, std::min(x + around, width - 1) / size})
                    {
                        has[At(column, row)].first |= alpha > 0;
                        has[At(column, row)].second |= alpha < 255;
                    }
            }
        for (size_t i = 0; i < kinds.size(); ++i)
            kinds[i] = !has[i].first ? Kind::Empty : has[i].second ? Kind::Mixed : Kind::Solid;
    }

    // Rectangles, each as wide and then as high as it gets.
    std::vector<SeenPart> Parts()
    {
        std::vector<SeenPart> parts;
        for (Kind kind : {Kind::Solid, Kind::Mixed})
            for (int row = 0; row < rows; ++row)
                for (int column = 0; column < columns; ++column)
                {
                    int right = column, top = row;
                    while (right < columns && kinds[At(right, row)] == kind)
                        ++right;
                    auto isAlike = [&](int next)
                    {
                        auto from = kinds.begin() + int64_t(At(column, next));
                        return std::all_of(from, from + (right - column), [kind](Kind other) { return other == kind; });
                    };
                    if (right == column)
                        continue;
                    for (; top < rows && isAlike(top); ++top)
                        std::fill_n(kinds.begin() + int64_t(At(column, top)), right - column, Kind::Empty);
                    parts.push_back({Edge(column, row), Edge(right, top), kind == Kind::Solid});
                }
        return parts;
    }

private:
    enum class Kind : char
    {
        Empty,
        Mixed,
        Solid
    };
    static constexpr int size = 32; // texels

    size_t At(int column, int row) const { return size_t(row * columns + column); }
    Vec2 Edge(int column, int row) const { return glm::min(Vec2(column * size, row * size), whole) / whole; }

    Vec2 whole;
    int columns, rows;
    std::vector<Kind> kinds;
};

SeenPart Around(const std::vector<SeenPart>& parts)
{
    SeenPart all{{1, 1}, {0, 0}, parts.size() == 1 && parts[0].isSolid};
    for (const SeenPart& part : parts)
        all = {glm::min(all.from, part.from), glm::max(all.to, part.to), all.isSolid};
    return all;
}

CardPlace PutAlone(int width, int height, const std::vector<Texel>& texels)
{
    CardPlace place{std::make_shared<CardTexture>(width, height, true)};
    place.texture->Write(0, 0, width, height, texels.data());
    place.parts = Tiles(width, height, texels).Parts();
    place.seen = Around(place.parts);
    return place;
}

unsigned char Times(unsigned char value, unsigned char alpha)
{
    unsigned product = unsigned(value) * alpha + 128;
    return static_cast<unsigned char>((product + (product >> 8)) >> 8);
}
} // namespace

CardTexture::CardTexture(int width, int height, bool smooth, bool scalesDown)
    : width(width), height(height), window(NeedWindow()), scalesDown(scalesDown && smooth)
{
    glGenTextures(1, &id);
    glBindTexture(GL_TEXTURE_2D, id);
    glTexStorage2D(GL_TEXTURE_2D, this->scalesDown ? smallestVersion + 1 : 1, GL_RGBA8, std::max(width, 4),
                   std::max(height, 4));
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, smooth ? GL_LINEAR : GL_NEAREST);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, smooth ? GL_LINEAR : GL_NEAREST);
}

CardTexture::~CardTexture()
{
    if (IsAlive())
        glDeleteTextures(1, &id);
}

bool CardTexture::IsAlive() const { return window == OpenedWindow(); }

void CardTexture::Write(int x, int y, int partWidth, int partHeight, const Texel* texels)
{
    std::vector<Texel> premultiplied(texels, texels + int64_t(partWidth) * partHeight);
    for (Texel& texel : premultiplied)
        if (texel.a != 255)
            texel = {Times(texel.r, texel.a), Times(texel.g, texel.a), Times(texel.b, texel.a), texel.a};
    glBindTexture(GL_TEXTURE_2D, id);
    glTexSubImage2D(GL_TEXTURE_2D, 0, x, y, partWidth, partHeight, GL_RGBA, GL_UNSIGNED_BYTE, premultiplied.data());
    changed = true;
}

void CardTexture::Finish()
{
    if (!std::exchange(changed, false) || !scalesDown)
        return;
    glBindTexture(GL_TEXTURE_2D, id);
    glGenerateMipmap(GL_TEXTURE_2D);
}

int CardTexture::VersionFor(float texelsInOne) const
{
    int version = 0;
    for (; scalesDown && version < smallestVersion && texelsInOne > 2; texelsInOne /= 2)
        ++version;
    return version;
}

const std::shared_ptr<CardTexture>& CardTexture::Of(Texture& texture)
{
    auto& onCard = texture.onCard;
    if (!onCard || !onCard->IsAlive() || onCard->width != texture.width || onCard->height != texture.height)
    {
        onCard = std::make_shared<CardTexture>(texture.width, texture.height, texture.smooth);
        texture.MarkChanged(0, texture.height);
    }
    int from = std::clamp(texture.changedFrom, 0, texture.height), to = std::min(texture.changedTo, texture.height);
    if (from < to && texture.width > 0)
        onCard->Write(0, from, texture.width, to - from, &texture.texels[size_t(from) * size_t(texture.width)]);
    texture.changedFrom = texture.changedTo = 0;
    return onCard;
}

CardPlace Card::Put(int width, int height, const std::vector<Texel>& texels)
{
    if (width <= 0 || height <= 0)
        return Plain();
    if (width > pageWidth / 2 || height > pageHeight / 2 || width * height > 512 * 512)
        return PutAlone(width, height, texels);
    CardPlace place = PutOnPage(width, height, texels);
    place.seen = Around(Tiles(width, height, texels).Parts());
    return place;
}

CardPlace Card::PlaceOf(const Sprite& sprite)
{
    Sprite::Data& data = *sprite.Shared();
    if (data.isFinished)
    {
        if (!data.onCard)
            data.onCard =
                PutAlone(data.texture->Width(), data.texture->Height(), std::as_const(*data.texture).Texels());
        return data.onCard;
    }
    if (data.texture && (data.file.empty() || data.texture->IsOwnPicture()))
    {
        auto& texture = CardTexture::Of(*data.texture);
        float width = float(std::max(texture->width, 1)), height = float(std::max(texture->height, 1));
        return {
            texture,
            {data.texels.x / width, data.texels.y / height, data.texels.width / width, data.texels.height / height}};
    }
    if (!data.onCard)
    {
        auto read = Texture::FromFile(data.fineFile);
        if (!read)
            LogError(data.fineFile + " is no picture");
        data.onCard = read ? Put(read->Width(), read->Height(), std::as_const(*read).Texels()) : Put(1, 1, {Texel()});
    }
    data.lastDrawn = FrameNumber();
    return data.onCard;
}

const CardPlace& Card::Plain()
{
    if (!plain)
    {
        plain = PutOnPage(4, 4, std::vector<Texel>(16, {255, 255, 255, 255}));
        plain.part = {plain.part.x + 1.f / pageWidth, plain.part.y + 1.f / pageHeight, 2.f / pageWidth,
                      2.f / pageHeight};
    }
    return plain;
}

bool Card::IsFull() { return pages.size() > 4; }

void Card::Forget()
{
    pages.clear();
    plain = {};
}

// ---- Drawing into a texture ----

CardTarget::CardTarget(std::shared_ptr<CardTexture> into)
    : width(into->width), height(into->height), texture(std::move(into))
{
    glGenFramebuffers(1, &id);
    glBindFramebuffer(GL_FRAMEBUFFER, id);
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, texture->id, 0);
}

CardTarget::~CardTarget()
{
    if (texture && texture->IsAlive())
        glDeleteFramebuffers(1, &id);
}

std::vector<Texel> CardTarget::Read() const
{
    std::vector<Texel> texels(size_t(width) * size_t(height));
    glBindFramebuffer(GL_FRAMEBUFFER, id);
    glReadPixels(0, 0, width, height, GL_RGBA, GL_UNSIGNED_BYTE, texels.data());
    auto straight = [](unsigned char value, unsigned char alpha)
    { return static_cast<unsigned char>(std::min(255, (value * 255 + alpha / 2) / alpha)); };
    for (Texel& texel : texels)
        if (texel.a != 255 && texel.a != 0)
            texel = {straight(texel.r, texel.a), straight(texel.g, texel.a), straight(texel.b, texel.a), texel.a};
    return texels;
}
