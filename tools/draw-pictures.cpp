// Draws the pictures in build/data out of the SVGs in data/, those that changed only; tools/make-data runs it.
#include <algorithm>
#include <atomic>
#include <cmath>
#include <cstdio>
#include <filesystem>
#include <fstream>
#include <iostream>
#include <iterator>
#include <librsvg/rsvg.h>
#include <memory>
#include <png.h>
#include <set>
#include <stdexcept>
#include <thread>
#include <vector>

namespace fs = std::filesystem;

namespace
{
// Each picture at one texel a unit, as the games measure it, and a finer one to be seen. Backgrounds do without.
constexpr double fineZoom = 1.5;
constexpr double largestFine = 640000; // units

struct Picture
{
    std::string text, viewBox;
    double width = 0, height = 0;
};

Picture Read(const fs::path& svg)
{
    std::ifstream file(svg, std::ios::binary);
    Picture picture{{std::istreambuf_iterator<char>(file), {}}, {}};
    size_t start = picture.text.find("viewBox=\""), end = picture.text.find('"', start + 9);
    if (end != std::string::npos)
        picture.viewBox = picture.text.substr(start, end + 1 - start);
    if (std::sscanf(picture.viewBox.c_str(), "viewBox=\"%*f %*f %lf %lf\"", &picture.width, &picture.height) != 2)
        throw std::runtime_error("it needs a viewBox=\"X Y WIDTH HEIGHT\"");
    return picture;
}

// data/pantry/pictures/bun.svg is drawn into build/data/pantry/pictures/bun.png and build/data/pantry/fine/bun.png.
fs::path Made(const fs::path& svg, const fs::path& folder)
{
    fs::path file = "build";
    for (const auto& part : svg)
        file /= part == "pictures" ? folder : part;
    return file.replace_extension("png");
}

// Stands behind the picture in its file and tells what it was made of; times would lie once somebody copies build/data.
std::string Origin(const Picture& picture, double zoom)
{
    return "\n" + std::to_string(std::hash<std::string>()(std::to_string(zoom) + picture.text));
}

bool IsMade(const fs::path& file, const std::string& origin)
{
    std::string end(origin.size(), 0);
    std::ifstream made(file, std::ios::binary);
    return made.seekg(-std::streamoff(end.size()), std::ios::end).read(end.data(), end.size()) && end == origin;
}

// Cairo's colours are multiplied with their alpha and stand as BGRA; those of a PNG are not.
std::vector<png_byte> Texels(cairo_surface_t* surface, int width, int height)
{
    std::vector<png_byte> texels;
    texels.reserve(size_t(width) * height * 4);
    for (int y = 0; y < height; y++)
    {
        const unsigned char* texel =
            cairo_image_surface_get_data(surface) + y * cairo_image_surface_get_stride(surface);
        for (int x = 0; x < width; x++, texel += 4)
        {
            int alpha = texel[3];
            for (int color : {2, 1, 0})
                texels.push_back(alpha ? (texel[color] * 255 + alpha / 2) / alpha : 0);
            texels.push_back(alpha);
        }
    }
    return texels;
}

void Draw(const Picture& picture, const fs::path& file, double zoom)
{
    std::string origin = Origin(picture, zoom);
    if (IsMade(file, origin))
        return;

    GError* error = nullptr;
    auto check = [&](bool isFine)
    {
        if (!isFine)
            throw std::runtime_error(error ? error->message : "it can't be drawn");
    };
    auto bytes = reinterpret_cast<const guint8*>(picture.text.data());
    std::unique_ptr<RsvgHandle, void (*)(void*)> drawing(rsvg_handle_new_from_data(bytes, picture.text.size(), &error),
                                                         &g_object_unref);
    check(bool(drawing));
    RsvgRectangle view{0, 0, picture.width * zoom, picture.height * zoom};
    int width = std::lround(view.width), height = std::lround(view.height);
    std::unique_ptr<cairo_surface_t, void (*)(cairo_surface_t*)> surface(
        cairo_image_surface_create(CAIRO_FORMAT_ARGB32, width, height), &cairo_surface_destroy);
    std::unique_ptr<cairo_t, void (*)(cairo_t*)> painter(cairo_create(surface.get()), &cairo_destroy);
    check(rsvg_handle_render_document(drawing.get(), painter.get(), &view, &error));
    cairo_surface_flush(surface.get());

    png_image image{};
    image.version = PNG_IMAGE_VERSION;
    image.width = width;
    image.height = height;
    image.format = PNG_FORMAT_RGBA;
    image.flags = PNG_IMAGE_FLAG_FAST; // read some three times as fast as the smallest file
    fs::create_directories(file.parent_path());
    fs::path part = file.string() + ".part";
    if (!png_image_write_to_file(&image, part.c_str(), 0, Texels(surface.get(), width, height).data(), 0, nullptr) ||
        !(std::ofstream(part, std::ios::binary | std::ios::app) << origin << std::flush))
        throw std::runtime_error(part.string() + " can't be written");
    fs::rename(part, file);
}
} // namespace

int main()
{
    std::vector<fs::path> svgs;
    std::set<fs::path> wanted;
    for (const auto& entry : fs::recursive_directory_iterator("data"))
        if (const fs::path& svg = entry.path(); svg.extension() == ".svg")
        {
            svgs.push_back(svg);
            wanted.insert({Made(svg, "pictures"), Made(svg, "fine")});
        }
    std::sort(svgs.begin(), svgs.end());

    // What was made of a text that is gone would hide that something still needs it.
    for (const auto& entry : fs::recursive_directory_iterator("build/data"))
        if (entry.path().extension() == ".png" && !wanted.contains(entry.path()))
            fs::remove(entry.path());

    std::vector<std::string> viewBoxes(svgs.size());
    std::atomic<size_t> next = 0;
    std::atomic<bool> isBroken = false;
    auto drawSome = [&]
    {
        for (size_t i; (i = next++) < svgs.size();)
            try
            {
                Picture picture = Read(svgs[i]);
                viewBoxes[i] = picture.viewBox;
                Draw(picture, Made(svgs[i], "pictures"), 1);
                if (picture.width * picture.height <= largestFine)
                    Draw(picture, Made(svgs[i], "fine"), fineZoom);
                else
                    fs::remove(Made(svgs[i], "fine"));
            }
            catch (const std::exception& error)
            {
                std::cerr << svgs[i].string() + ": " + error.what() + "\n";
                isBroken = true;
            }
    };
    std::vector<std::jthread> threads;
    for (unsigned i = 0; i < std::thread::hardware_concurrency(); i++)
        threads.emplace_back(drawSome);
    drawSome();
    threads.clear(); // waits for them

    // A picture keeps its viewBox, which tells its pivot, in one list for all. A game that starts meanwhile reads the
    // former one.
    const fs::path made = "build/data/pictures.txt", part = made.string() + ".part";
    std::ofstream list(part);
    for (size_t i = 0; i < svgs.size(); i++)
        list << svgs[i].string() << ":" << viewBoxes[i] << "\n";
    if (isBroken || !list.flush())
        return 1;
    fs::rename(part, made);
    return 0;
}
