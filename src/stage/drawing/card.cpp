/*
 * Brings pictures onto the graphics card and tells where they lie there. Card::PlaceOf chooses the
 * way for a sprite: small pictures from files share pages, large ones get a texture of their own,
 * and a Texture that may change is uploaded again row by row. CardPicture prepares the texels,
 * CardTexture owns what OpenGL holds, and CardTarget lets one be drawn into. Drawing notes the
 * frame in lastDrawn, by which HasRoom picks what to drop when memory runs short.
 */
#include "stage/drawing/card.h"

#include "stage/device/window.h"
#include "stage/drawing/picture-reader.h"
#include "stage/drawing/sprite-data.h"
#include "stage/scene.h"

#include <SDL.h>
#include <epoxy/gl.h>

namespace
{
constexpr int pageSide = 1024; // a larger one would take a whole frame to make
constexpr int margin = 4;      // the margin keeps neighbours apart when a page is scaled down

// Weak, so that the list keeps no texture alive. Only those made by NewTexture are in it and count
// towards the memory in HasRoom.
std::vector<std::weak_ptr<CardTexture>> all; // on which pictures and letters lie

std::shared_ptr<CardTexture> NewTexture(int width, int height)
{
    auto texture = std::make_shared<CardTexture>(width, height, true);
    all.push_back(texture);
    return texture;
}

// A texture that small pictures share, packed in rows of like heights.
struct Page
{
    struct Row
    {
        // The next picture in the row starts at end.
        int y, height, end;
    };

    std::shared_ptr<CardTexture> texture = NewTexture(pageSide, pageSide);
    std::vector<Row> rows;
    int top = 0;

    // Takes the lowest row that is high enough but not much too high, so that little is wasted: a
    // picture 40 high accepts rows from 40 to 58. Otherwise it opens a new row, or returns nothing
    // if the page has no height left for one. Room is not given back singly, only with the whole
    // page.
    std::optional<std::pair<int, int>> Reserve(int width, int height)
    {
        Row* best = nullptr;
        for (Row& row : rows)
            if (row.height >= height && row.height <= height + height / 4 + 8 && row.end + width <= pageSide &&
                (!best || row.height < best->height))
                best = &row;
        if (!best)
        {
            if (top + height > pageSide)
                return std::nullopt;
            best = &rows.emplace_back(Row{top, height, 0});
            top += height;
        }
        return std::pair(std::exchange(best->end, best->end + width), best->y);
    }
};

std::vector<Page> pages;
CardPlace plain;
// Four bytes for each texel, and a third more for the smaller versions: a page of 1024 by 1024
// takes 5592405 bytes.
int64_t BytesOf(const CardTexture& texture) { return int64_t(texture.width) * texture.height * 4 * 4 / 3; }

// How much of the device's memory pictures may take that nobody has seen yet, or not for long.
int64_t Room() { return int64_t(std::min(SDL_GetSystemRAM() / 8, 768)) << 20; }

// To multiples of 4: 5 becomes 8, and 0 stays 0. Pictures then start at multiples of 4 on a page,
// which can be halved twice without a remainder.
int RoundedUp(int length) { return (length + margin - 1) / margin * margin; }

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
                // An opaque texel well inside a tile that has something already can change
                // nothing. Nearer to the edge it also counts for the neighbours.
                if (alpha == 255 && has[At(x / size, y / size)].first && x % size >= around && x % size < size - around)
                    continue;
                // Since 8 is less than the side of a tile, the two ends reach all tiles concerned:
                // x = 30 counts for columns 0 and 1. Often both are the same.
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
        // Taken tiles are set to Empty so that no rectangle overlaps another. That uses up the
        // kinds, so this works only once.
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
                    // The first row is alike by the search above, so each rectangle is at least
                    // one tile high.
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
    // The last tile may stick out of the picture: at a width of 40, column 2 would end at 64 and
    // is cut to 40, which gives 1.
    Vec2 Edge(int column, int row) const { return glm::min(Vec2(column * size, row * size), whole) / whole; }

    Vec2 whole;
    int columns, rows;
    std::vector<Kind> kinds;
};

SeenPart Around(const std::vector<SeenPart>& parts)
{
    // It starts inside out, so that the first part sets both corners. Several parts don't make a
    // solid whole, even if each is solid, as there may be gaps between them.
    SeenPart all{{1, 1}, {0, 0}, parts.size() == 1 && parts[0].isSolid};
    for (const SeenPart& part : parts)
        all = {glm::min(all.from, part.from), glm::max(all.to, part.to), all.isSolid};
    return all;
}

// The area returned is that of the whole picture, though only its seen piece is stored, so it may
// reach over neighbours on a page. The seen part tells how much of it may be shown.
CardPlace PlaceIn(const std::shared_ptr<CardTexture>& texture, int x, int y, const CardPicture& picture)
{
    texture->Write(x, y, picture);
    texture->lastDrawn = FrameNumber();
    Vec2 size(texture->width, texture->height), corner = (Vec2(x, y) + Vec2(picture.whole.x, picture.whole.y)) / size;
    return {texture,
            {corner.x, corner.y, picture.whole.width / size.x, picture.whole.height / size.y},
            Around(picture.parts)};
}

CardPlace PutAlone(const CardPicture& picture)
{
    CardPlace place = PlaceIn(NewTexture(picture.width, picture.height), 0, 0, picture);
    place.parts = picture.parts;
    return place;
}

CardPlace PutOnPage(const CardPicture& picture)
{
    // This ends because Card::Put sends only pictures here that fit on an empty page.
    for (size_t i = 0;; ++i)
    {
        if (i == pages.size())
            pages.emplace_back();
        if (auto at = pages[i].Reserve(picture.width, picture.height))
            return PlaceIn(pages[i].texture, at->first, at->second, picture);
    }
}

unsigned char Times(unsigned char value, unsigned char alpha)
{
    // Value times alpha by 255, rounded, without a division: 200 and 128 give 25728, then 25828,
    // then 100.
    unsigned product = unsigned(value) * alpha + 128;
    return static_cast<unsigned char>((product + (product >> 8)) >> 8);
}
Texel Premultiplied(Texel texel)
{
    return {Times(texel.r, texel.a), Times(texel.g, texel.a), Times(texel.b, texel.a), texel.a};
}

// Each texel the middle of four; an odd row or column is left out.
std::vector<Texel> HalfAsLarge(const std::vector<Texel>& texels, int width, int height)
{
    // The texels are premultiplied already, so the colour of clear ones doesn't seep into their
    // neighbours. A picture of 5 by 4 becomes 2 by 2.
    std::vector<Texel> half;
    half.reserve(texels.size() / 4);
    for (int y = 0; y + 1 < height; y += 2)
        for (int x = 0; x + 1 < width; x += 2)
        {
            const Texel *low = &texels[size_t(y * width + x)], *high = low + width;
            auto middle = [&](auto part) {
                return static_cast<unsigned char>((low[0].*part + low[1].*part + high[0].*part + high[1].*part + 2) /
                                                  4);
            };
            half.push_back({middle(&Texel::r), middle(&Texel::g), middle(&Texel::b), middle(&Texel::a)});
        }
    return half;
}
} // namespace

// Stores only the seen piece with a margin, and keeps in whole where the full picture would lie
// around it. If columns 32 to 64 are seen, width is 40 and whole.x is -28, so that texel 32 lands
// at 4.
CardPicture::CardPicture(int wholeWidth, int wholeHeight, const std::vector<Texel>& texels)
    : parts(Tiles(wholeWidth, wholeHeight, texels).Parts())
{
    // A picture without anything to see has no parts, and Around would then return its inside-out
    // start.
    SeenPart seen = parts.empty() ? SeenPart{{0, 0}, {0, 0}} : Around(parts);
    Vec2 size(wholeWidth, wholeHeight);
    glm::ivec2 from(glm::round(seen.from * size)), to(glm::round(seen.to * size));
    // The edges are repeated around it, so that nothing shines through where two meet.
    width = RoundedUp(to.x - from.x) + 2 * margin;
    height = RoundedUp(to.y - from.y) + 2 * margin;
    whole = {float(margin - from.x), float(margin - from.y), size.x, size.y};
    versions[0].reserve(size_t(width) * size_t(height));
    for (int y = from.y - margin; y < from.y - margin + height; ++y)
    {
        // Rows beyond the seen piece repeat its nearest edge. The inner max keeps the upper limit
        // from falling below the lower one when nothing is seen.
        const Texel* row = &texels[size_t(std::clamp(y, from.y, std::max(to.y - 1, from.y)) * wholeWidth)];
        for (int x = from.x - margin; x < from.x - margin + width; ++x)
            versions[0].push_back(Premultiplied(row[std::clamp(x, from.x, std::max(to.x - 1, from.x))]));
    }
    for (size_t i = 1; i < versions.size(); ++i)
        versions[i] = HalfAsLarge(versions[i - 1], width >> (i - 1), height >> (i - 1));
}

CardTexture::CardTexture(int width, int height, bool smooth, bool scalesDown)
    : width(width), height(height), window(NeedWindow()), scalesDown(scalesDown && smooth)
{
    glGenTextures(1, &id);
    glBindTexture(GL_TEXTURE_2D, id);
    // The member is meant, not the parameter, which may ask for versions even where smooth is off.
    // Storage has a least size because OpenGL refuses more versions than a texture can be halved
    // into, while width and height keep what was asked for.
    glTexStorage2D(GL_TEXTURE_2D, this->scalesDown ? smallestVersion + 1 : 1, GL_RGBA8, std::max(width, 4),
                   std::max(height, 4));
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, smooth ? GL_LINEAR : GL_NEAREST);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, smooth ? GL_LINEAR : GL_NEAREST);
}

CardTexture::~CardTexture() { Forget(); }

void CardTexture::Forget()
{
    // After its window is gone the id means nothing, and in a new window it could belong to
    // another texture. With id at 0 a second call does nothing.
    if (IsAlive())
        glDeleteTextures(1, &id);
    id = 0;
}

bool CardTexture::IsAlive() const { return id && window == OpenedWindow(); }

void CardTexture::Write(int fromRow, int toRow, const std::vector<Texel>& texels)
{
    constexpr int whole = 1 << smallestVersion; // rows that share one of the smallest version
    constexpr int band = 16 * whole;            // the room for a few rows is used again and again
    // The rows are widened to full groups, down here and up at the loop's start, since a row of a
    // smaller version is mixed from several and needs them all.
    toRow = std::clamp((toRow + whole - 1) / whole * whole, 0, height);
    glBindTexture(GL_TEXTURE_2D, id);
    for (int row = std::max(fromRow, 0) / whole * whole; row < toRow; row += band)
    {
        int end = std::min(row + band, toRow);
        std::vector<Texel> rows(texels.begin() + int64_t(row) * width, texels.begin() + int64_t(end) * width);
        for (Texel& texel : rows)
            texel = Premultiplied(texel);
        // Each round writes one version and halves the rows for the next. It also ends when
        // halving leaves nothing.
        for (int i = 0; !rows.empty(); ++i)
        {
            int across = width >> i, up = (end - row) >> i;
            glTexSubImage2D(GL_TEXTURE_2D, i, 0, row >> i, across, up, GL_RGBA, GL_UNSIGNED_BYTE, rows.data());
            if (!scalesDown || i == smallestVersion)
                break;
            rows = HalfAsLarge(rows, across, up);
        }
    }
}

void CardTexture::Write(int x, int y, const CardPicture& picture)
{
    glBindTexture(GL_TEXTURE_2D, id);
    // All versions are written, so the texture must have been made with room for them.
    for (int i = 0; i <= smallestVersion; ++i)
        glTexSubImage2D(GL_TEXTURE_2D, i, x >> i, y >> i, picture.width >> i, picture.height >> i, GL_RGBA,
                        GL_UNSIGNED_BYTE, picture.versions[size_t(i)].data());
}

void CardTexture::Finish()
{
    // The flag is cleared in any case. Only drawing into the texture needs this, as both kinds of
    // Write bring the smaller versions themselves.
    if (!std::exchange(hasBeenDrawnInto, false) || !scalesDown)
        return;
    glBindTexture(GL_TEXTURE_2D, id);
    glGenerateMipmap(GL_TEXTURE_2D);
}

int CardTexture::VersionFor(float texelsInOne) const
{
    int version = 0;
    // With 5 texels in one it halves to 2.5 and 1.25, so version 2 if there is one that small.
    // Exactly 2 still reads the full size.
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
        // A new texture is empty, so all rows have to be written, not just those changed last.
        texture.MarkChanged(0, texture.height);
    }
    if (texture.changedFrom < texture.changedTo)
        onCard->Write(texture.changedFrom, texture.changedTo, texture.texels);
    texture.changedFrom = texture.changedTo = 0;
    return onCard;
}

CardPlace Card::Put(const CardPicture& picture)
{
    // More than 768 on a side or 262144 texels is large: 600 by 500 gets a texture of its own, as
    // it would fill too much of a page.
    bool isLarge =
        std::max(picture.width, picture.height) > pageSide * 3 / 4 || picture.width * picture.height > 512 * 512;
    return isLarge ? PutAlone(picture) : PutOnPage(picture);
}

CardPlace Card::PlaceOf(const Sprite& sprite)
{
    Sprite::Data& data = *sprite.Shared();
    if (data.isFinished)
    {
        if (!data.onCard)
            data.onCard =
                PutAlone({data.texture->Width(), data.texture->Height(), std::as_const(*data.texture).Texels()});
        data.onCard.texture->lastDrawn = FrameNumber();
        return data.onCard;
    }
    // Such a texture may change at any time, so it is checked for changed rows on each call and
    // nothing is kept in data.onCard.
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
        auto picture = PictureReader::Get().Take(data.fineFile);
        if (!picture)
            LogError(data.fineFile + " is no picture");
        // For a file that can't be read a single texel takes its place and is kept, so that the
        // file isn't tried again at each drawing.
        data.onCard = Put(picture ? *picture : CardPicture(1, 1, {Texel()}));
    }
    data.onCard.texture->lastDrawn = FrameNumber();
    return data.onCard;
}

const CardPlace& Card::Plain()
{
    if (!plain)
    {
        plain = PutOnPage({4, 4, std::vector<Texel>(16, {255, 255, 255, 255})});
        // Only the inner 2 by 2 of the 4 by 4 white texels are used, so that smoothing finds white
        // on all sides.
        plain.part = {plain.part.x + 1.f / pageSide, plain.part.y + 1.f / pageSide, 2.f / pageSide, 2.f / pageSide};
    }
    return plain;
}

// Returns whether pictures take less than Room, after dropping some if need be. Those drawn in the
// given frame or later are spared, so it can still be false.
bool Card::HasRoom(int frame)
{
    std::vector<std::shared_ptr<CardTexture>> textures;
    int64_t taken = 0;
    for (const auto& one : all)
        if (auto texture = one.lock(); texture && texture->IsAlive())
        {
            taken += BytesOf(*texture);
            textures.push_back(texture);
        }
    if (taken < Room())
        return true;
    // Those not drawn for longest go first, and only until enough is free. A page goes with all
    // pictures on it.
    std::ranges::sort(textures, {}, &CardTexture::lastDrawn);
    for (const auto& texture : textures)
        if (taken >= Room() && texture->lastDrawn < frame)
        {
            taken -= BytesOf(*texture);
            texture->Forget();
        }
    std::erase_if(all, [](const auto& one) { return one.expired(); });
    // Otherwise Reserve would hand out room on a texture that no longer exists.
    std::erase_if(pages, [](const Page& page) { return !page.texture->IsAlive(); });
    return taken < Room();
}

void Card::Forget()
{
    PictureReader::Get().Stop();
    pages.clear();
    plain = {};
}

// ---- Drawing into a texture ----

CardTarget::CardTarget(std::shared_ptr<CardTexture> into)
    : width(into->width), height(into->height), texture(std::move(into))
{
    // The parameter has been moved from, so only the member can be used below.
    glGenFramebuffers(1, &id);
    // It stays bound afterwards, so whoever draws next has to bind the target it wants.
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
    // Undoes the premultiplying: 64 at alpha 128 becomes 128 again. Alpha 0 would divide by zero,
    // and 255 changes nothing. Colours that were added can exceed their alpha, hence the limit of
    // 255.
    for (Texel& texel : texels)
        if (texel.a != 255 && texel.a != 0)
            texel = {straight(texel.r, texel.a), straight(texel.g, texel.a), straight(texel.b, texel.a), texel.a};
    return texels;
}
