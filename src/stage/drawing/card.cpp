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
                     float(width) / pageWidth, float(height) / pageHeight},
                    {0, 0, 1, 1},
                    false};
        }
    }
    return {};
}

// Around it all is empty. A few texels more: a picture that is scaled down mixes neighbours.
Area SeenPart(int width, int height, const std::vector<Texel>& texels)
{
    constexpr int more = 8;
    int left = width, right = 0, bottom = height, top = 0;
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x)
            if (texels[size_t(y * width + x)].a)
            {
                left = std::min(left, x);
                right = std::max(right, x + 1);
                bottom = std::min(bottom, y);
                top = y + 1;
            }
    if (right <= left)
        return {};
    left = std::max(left - more, 0), bottom = std::max(bottom - more, 0);
    right = std::min(right + more, width), top = std::min(top + more, height);
    Vec2 whole(width, height), from = Vec2(left, bottom) / whole, size = Vec2(right - left, top - bottom) / whole;
    return {from.x, from.y, size.x, size.y};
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
    glTexStorage2D(GL_TEXTURE_2D, this->scalesDown ? 3 : 1, GL_RGBA8, std::max(width, 4), std::max(height, 4));
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, smooth ? GL_LINEAR : GL_NEAREST);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER,
                    this->scalesDown ? GL_LINEAR_MIPMAP_LINEAR
                    : smooth         ? GL_LINEAR
                                     : GL_NEAREST);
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
    CardPlace place;
    if (width <= pageWidth / 2 && height <= pageHeight / 2 && width * height <= 512 * 512)
        place = PutOnPage(width, height, texels);
    else
    {
        place.texture = std::make_shared<CardTexture>(width, height, true);
        place.texture->Write(0, 0, width, height, texels.data());
    }
    place.seen = SeenPart(width, height, texels);
    place.isOpaque = std::all_of(texels.begin(), texels.end(), [](const Texel& texel) { return texel.a == 255; });
    return place;
}

CardPlace Card::PlaceOf(const Sprite& sprite)
{
    Sprite::Data& data = *sprite.Shared();
    if (data.texture && (data.file.empty() || data.texture->IsOwnPicture()))
    {
        auto& texture = CardTexture::Of(*data.texture);
        float width = float(std::max(texture->width, 1)), height = float(std::max(texture->height, 1));
        return {texture,
                {data.texels.x / width, data.texels.y / height, data.texels.width / width, data.texels.height / height},
                {0, 0, 1, 1},
                false};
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
