/*
 * Holds a picture as texels in memory, lowest row first, and reads, changes, scales and writes it.
 * Rows in PNG and JPG files run the other way, so decoding and encoding turn them over. Set,
 * SetBlock and Decode note the touched rows in one range, from changedFrom up to but without
 * changedTo. Scaled and Turned leave the texture alone and return a new one.
 */
#include "stage/texture.h"

#include "stage/device.h"
#include "stage/drawing/card.h"

#include <cstring>
#include <png.h>
#include <turbojpeg.h>

namespace
{
unsigned char ToByte(float part)
{
    // Clamped first, so that a colour brighter than 1 stays at 255. A part of 0.5 gives 127.5,
    // which is rounded to 128.
    return static_cast<unsigned char>(std::nearbyint(std::clamp(part, 0.f, 1.f) * 255));
}

// What a copied block and a texture have in common.
struct Overlap
{
    // The sums are made in 64 bits, so a block that begins near the largest int doesn't overflow.
    // With a width of 10, a block 5 wide at x -2 gets left 0 and right 3; at x 12 it gets left 12
    // and right 10, which is empty.
    Overlap(int x, int y, int blockWidth, int blockHeight, int width, int height)
        : left(std::max(x, 0)), bottom(std::max(y, 0)), right(int(std::min<int64_t>(int64_t(x) + blockWidth, width))),
          top(int(std::min<int64_t>(int64_t(y) + blockHeight, height)))
    {
    }
    bool IsEmpty() const { return right <= left || top <= bottom; }
    int left, bottom, right, top;
};

size_t BlockSize(int width, int height) { return size_t(std::max(width, 0)) * size_t(std::max(height, 0)); }
} // namespace

Texel ToTexel(Color color) { return {ToByte(color.r), ToByte(color.g), ToByte(color.b), ToByte(color.a)}; }

Color ToColor(Texel texel)
{
    return {float(texel.r) / 255, float(texel.g) / 255, float(texel.b) / 255, float(texel.a) / 255};
}

Texture::Texture(int width, int height, Texel fill)
    : width(std::max(width, 0)), height(std::max(height, 0)), texels(BlockSize(width, height), fill),
      changedTo(this->height)
{
}

Texture::~Texture() = default;

void Texture::MarkChanged(int fromRow, int toRow)
{
    // An empty range is replaced, not widened: after 0 to 0, a change in row 50 gives 50 to 51.
    // Otherwise the rows between are taken in, so 2 to 3 and 10 to 11 become 2 to 11.
    bool first = changedFrom >= changedTo;
    changedFrom = first ? fromRow : std::min(changedFrom, fromRow);
    changedTo = first ? toRow : std::max(changedTo, toRow);
}

std::shared_ptr<Texture> Texture::FromFile(const std::string& path)
{
    // A file that can't be read counts as one without bytes, which neither decoder takes, so the
    // result is null as for a broken picture.
    std::string file = Device::ReadFile(path).value_or("");
    return Decoded({file.begin(), file.end()});
}

std::shared_ptr<Texture> Texture::Decoded(const std::vector<unsigned char>& file, int longestSide)
{
    auto texture = std::make_shared<Texture>(0, 0);
    return texture->Decode(file, longestSide) ? texture : nullptr;
}

Texel Texture::At(int x, int y) const
{
    // Without texels the upper bound below could be -1, which std::clamp doesn't allow. Otherwise
    // a place outside reads the nearest edge: x -3 gives column 0.
    if (texels.empty())
        return {};
    return texels[size_t(std::clamp(y, 0, height - 1)) * size_t(width) + size_t(std::clamp(x, 0, width - 1))];
}

void Texture::Set(int x, int y, Texel texel)
{
    if (x < 0 || y < 0 || x >= width || y >= height)
        return;
    texels[size_t(y) * size_t(width) + size_t(x)] = texel;
    MarkChanged(y, y + 1);
}

std::vector<Texel> Texture::Block(int x, int y, int blockWidth, int blockHeight) const
{
    std::vector<Texel> block(BlockSize(blockWidth, blockHeight));
    Overlap overlap(x, y, blockWidth, blockHeight, width, height);
    if (overlap.IsEmpty())
        return block;
    // For x -2 the copy starts at column 0 of the texture and column 2 of the block; what lies
    // outside the texture keeps the default texel.
    for (int row = overlap.bottom; row < overlap.top; ++row)
        std::copy_n(texels.begin() + (int64_t(row) * width + overlap.left), overlap.right - overlap.left,
                    block.begin() + (int64_t(row - y) * blockWidth + overlap.left - x));
    return block;
}

void Texture::SetBlock(int x, int y, int blockWidth, int blockHeight, const std::vector<Texel>& block)
{
    // Checked before anything is written, so a failure leaves the texture as it was. A larger
    // block is accepted and its rest ignored.
    if (block.size() < BlockSize(blockWidth, blockHeight))
        throw std::invalid_argument("a block of texels is smaller than its size");
    Overlap overlap(x, y, blockWidth, blockHeight, width, height);
    if (overlap.IsEmpty())
        return;
    for (int row = overlap.bottom; row < overlap.top; ++row)
        std::copy_n(block.begin() + (int64_t(row - y) * blockWidth + overlap.left - x), overlap.right - overlap.left,
                    texels.begin() + (int64_t(row) * width + overlap.left));
    MarkChanged(overlap.bottom, overlap.top);
}

namespace
{
// Which texels of a row (or column) a texel of its scaled copy covers, and how much of each.
struct Covered
{
    int first;
    std::vector<float> shares;
};

// Shrinking 3 to 2 has a step of 1.5: the first texel covers 0 to 1.5 with shares 1 and 0.5, the
// second 1.5 to 3 with 0.5 and 1. Enlarging 2 to 4, the second covers 0.25 to 1.25 with 0.75 and
// 0.25. A size of 0 must be kept out by the caller.
std::vector<Covered> Scaling(int from, int to)
{
    std::vector<Covered> all;
    float step = float(from) / float(to), reach = std::max(step, 1.f) / 2; // never less than one, else steps are seen
    for (int i = 0; i < to; ++i)
    {
        float middle = (float(i) + 0.5f) * step;
        float low = std::max(middle - reach, 0.f), high = std::min(middle + reach, float(from));
        Covered& covered = all.emplace_back(Covered{int(low), {}});
        for (int at = covered.first; at < from && float(at) < high; ++at)
            covered.shares.push_back(std::min(high, float(at + 1)) - std::max(low, float(at)));
    }
    return all;
}
} // namespace

std::shared_ptr<Texture> Texture::Scaled(int newWidth, int newHeight) const
{
    auto copy = std::make_shared<Texture>(newWidth, newHeight);
    if (texels.empty() || copy->texels.empty())
        return copy;
    const std::vector<Covered> columns = Scaling(width, newWidth), rows = Scaling(height, newHeight);
    Texel* to = copy->texels.data();
    for (const Covered& row : rows)
        for (const Covered& column : columns)
        {
            // What is clear has no colour to give: it would darken the edges.
            glm::vec3 color{0};
            float shown = 0, whole = 0;
            for (size_t y = 0; y < row.shares.size(); ++y)
                for (size_t x = 0; x < column.shares.size(); ++x)
                {
                    Texel texel = texels[(size_t(row.first) + y) * size_t(width) + size_t(column.first) + x];
                    float share = row.shares[y] * column.shares[x], weight = share * texel.a;
                    color += glm::vec3(texel.r, texel.g, texel.b) * weight;
                    shown += weight;
                    whole += share;
                }
            // Colour is divided by the alpha that weighted it, and alpha by the covered area,
            // which is below 1 at the edges of an enlarged picture. Opaque red and a clear texel
            // in equal shares give full red with alpha 127.5, stored as 128.
            if (shown > 0)
                *to =
                    ToTexel({color.r / shown / 255, color.g / shown / 255, color.b / shown / 255, shown / whole / 255});
            ++to;
        }
    return copy;
}

// A quarter turn counterclockwise, seen with rows going up: in a texture 3 wide and 2 high, the
// lower left texel goes to column 1 of row 0, the lower right of the copy.
std::shared_ptr<Texture> Texture::Turned() const
{
    auto copy = std::make_shared<Texture>(height, width);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x)
            copy->texels[size_t(x) * size_t(height) + size_t(height - 1 - y)] =
                texels[size_t(y) * size_t(width) + size_t(x)];
    return copy;
}

// ---- Files: their rows run from the top down ----

namespace
{
bool DecodePng(const std::vector<unsigned char>& file, int longestSide, int& width, int& height,
               std::vector<Texel>& texels)
{
    png_image image{};
    image.version = PNG_IMAGE_VERSION;
    if (!png_image_begin_read_from_memory(&image, file.data(), file.size()))
        return false;
    image.format = PNG_FORMAT_RGBA;
    bool isSmall = std::max(image.width, image.height) <= unsigned(longestSide);
    std::vector<Texel> read(isSmall ? size_t(image.width) * image.height : 0);
    // The negative row stride makes libpng store the top row last. The caller's width, height and
    // texels are set only after this has worked, so DecodeJpg finds them untouched.
    if (!isSmall || !png_image_finish_read(&image, nullptr, read.data(), -int(image.width) * 4, nullptr))
        return png_image_free(&image), false;
    width = int(image.width);
    height = int(image.height);
    texels = std::move(read);
    return true;
}

using Jpg = std::unique_ptr<void, decltype(&tjDestroy)>;

// A JPG that was cut off would decode all the same, grey where its rest is missing, but for the warning.
bool DecodeJpg(const std::vector<unsigned char>& file, int longestSide, int& width, int& height,
               std::vector<Texel>& texels)
{
    Jpg jpg(tjInitDecompress(), &tjDestroy);
    int across = 0, up = 0, sampling = 0, colors = 0;
    // The header alone tells the size, so a picture that is too large is refused before memory is
    // taken for its texels.
    if (tjDecompressHeader3(jpg.get(), file.data(), file.size(), &across, &up, &sampling, &colors) != 0 ||
        std::max(across, up) > longestSide)
        return false;
    std::vector<Texel> read(BlockSize(across, up));
    // A pitch of 0 means rows without gaps. JPG has no alpha, so TurboJPEG fills it in as opaque.
    if (tjDecompress2(jpg.get(), file.data(), file.size(), &read.data()->r, across, 0, up, TJPF_RGBA,
                      TJFLAG_BOTTOMUP | TJFLAG_STOPONWARNING) != 0)
        return false;
    width = across;
    height = up;
    texels = std::move(read);
    return true;
}
} // namespace

bool Texture::Decode(const std::vector<unsigned char>& file, int longestSide)
{
    if (!DecodePng(file, longestSide, width, height, texels) && !DecodeJpg(file, longestSide, width, height, texels))
        return false;
    MarkChanged(0, height);
    return true;
}

std::vector<unsigned char> Texture::AsPng() const
{
    png_image image{};
    image.version = PNG_IMAGE_VERSION;
    image.width = unsigned(width);
    image.height = unsigned(height);
    image.format = PNG_FORMAT_RGBA;
    image.flags = PNG_IMAGE_FLAG_FAST;
    // An upper bound, so one write is enough; size then holds the real length and the rest is cut
    // off.
    png_alloc_size_t size = PNG_IMAGE_PNG_SIZE_MAX(image);
    std::vector<unsigned char> file(size);
    if (texels.empty() || !png_image_write_to_memory(&image, file.data(), &size, 0, texels.data(), -width * 4, nullptr))
        return {};
    file.resize(size);
    return file;
}

std::vector<unsigned char> Texture::AsJpg(int quality) const
{
    Jpg jpg(tjInitCompress(), &tjDestroy);
    // Given a null pointer, TurboJPEG takes the memory itself, so tjFree has to give it back once
    // the bytes are copied.
    unsigned char* made = nullptr;
    unsigned long size = 0;
    // Alpha is dropped, so a clear texel shows whatever colour it holds. TJSAMP_420 keeps colour
    // at half the resolution both ways.
    tjCompress2(jpg.get(), &texels.data()->r, width, 0, height, TJPF_RGBA, &made, &size, TJSAMP_420,
                std::clamp(quality, 1, 100), TJFLAG_BOTTOMUP);
    std::vector<unsigned char> file(made, made + size);
    tjFree(made);
    return file;
}
