/*
 * Gives out sprites by picture name and puts their pictures on the card before a scene needs them.
 * Sprite::Named keeps one shared Data for a name, so what was found out once serves the later
 * sprites of that name too; texels are read from the file only when Texels2D asks. ReadAhead
 * starts the reader and notes the time in awaited, then repeated calls of PutSome move what has
 * been read onto the card.
 */
#include "stage/drawing/sprite-data.h"

#include "stage/device.h"
#include "stage/device/window.h"
#include "stage/drawing/picture-reader.h"
#include "stage/objects/scene-file.h"
#include "stage/time/frame.h"

#include <chrono>
#include <fstream>
#include <map>

namespace
{
std::map<std::string, std::shared_ptr<Sprite::Data>>& FromFiles()
{
    static std::map<std::string, std::shared_ptr<Sprite::Data>> sprites;
    return sprites;
}

struct ViewBox
{
    float x = 0, y = 0, width = 0, height = 0;
};

// Lines like: data/games/sandwich/pictures/hand.svg:viewBox="-20 -10 120 140"
std::map<std::string, ViewBox> ReadViewBoxes()
{
    std::map<std::string, ViewBox> boxes;
    for (const auto& folder : Device::DataFolders())
    {
        std::ifstream list(folder / "pictures.txt");
        for (std::string line; std::getline(list, line);)
        {
            auto start = line.find(".svg:viewBox=\""), part = line.find("/pictures/");
            ViewBox box;
            // The 14 characters are those of the searched text itself. Skipped separators aren't
            // counted by sscanf, so 4 means that all the numbers were there.
            if (start == line.npos || part == line.npos ||
                std::sscanf(line.c_str() + start + 14, "%f%*[ ,]%f%*[ ,]%f%*[ ,]%f", &box.x, &box.y, &box.width,
                            &box.height) != 4)
                continue;
            // The example line gives the key "sandwich/hand": the folder right before /pictures/
            // with its slash, then the path without .svg.
            auto folder = line.rfind('/', part - 1) + 1;
            boxes[line.substr(folder, part + 1 - folder) + line.substr(part + 10, start - part - 10)] = box;
        }
    }
    return boxes;
}

// In texels from the lower left corner: the middle, or the SVG's origin where its viewBox doesn't start there.
Vec2 PivotOf(const std::string& name, Vec2 size)
{
    static const auto boxes = ReadViewBoxes();
    auto found = boxes.find(name);
    if (found == boxes.end() || (found->second.x == 0 && found->second.y == 0) || found->second.width <= 0 ||
        found->second.height <= 0)
        return size / 2.f;
    const ViewBox& box = found->second;
    // The SVG's y runs down but texel rows run up, so y is measured from the box's lower edge. The
    // box -20 -10 120 140 at 240 x 280 texels gives x = 20 * 240 / 120 = 40 and y = 130 * 280 /
    // 140 = 260.
    return {-box.x * size.x / box.width, (box.height + box.y) * size.y / box.height};
}

const Sprite::Data& Checked(const std::shared_ptr<Sprite::Data>& data)
{
    // Static, because Name hands out a reference into it for an empty sprite.
    static const Sprite::Data none;
    return data ? *data : none;
}

// The scene that is read ahead: nobody plays until it is there.
struct
{
    std::string scene;
    int sinceFrame = 0;
    double since = 0;
} awaited;

// What only the old scene needed is let go; the new one is read by now.
SceneChangeStep forget(
    []
    {
        // A count of 1 means that only this map's Data holds the texture. Texels2D reads the file
        // again if somebody asks later.
        for (auto& [name, data] : FromFiles())
            if (data->texture.use_count() == 1)
                data->texture = nullptr;
    });
} // namespace

void ReadAhead(const std::string& scene)
{
    if (!IsWatched() || PictureReader::Get().ReadsFor(scene))
        return;
    std::set<std::string> there;
    for (const auto& [name, data] : FromFiles())
        if (data->onCard)
            there.insert(name);
    PictureReader::Get().ReadFor(scene, std::move(there));
    awaited = {scene, FrameNumber(), RealTime()};
}

bool IsReadingAhead()
{
    constexpr double longest = 2.5; // then it comes without the last ones
    return IsWatched() && PictureReader::Get().IsReading() && RealTime() < awaited.since + longest;
}

void Card::PutSome()
{
    using namespace std::chrono;
    bool isPlayed = std::ranges::count(LoadedScenes(), awaited.scene) > 0;
    // The clock is looked at before each picture, so the last one may run over. Once the awaited
    // scene is loaded, less time is taken from the frame.
    const auto end = steady_clock::now() + (isPlayed ? milliseconds(4) : milliseconds(20));
    while (steady_clock::now() < end)
    {
        auto next = PictureReader::Get().TakeNext();
        if (!next)
            return;
        auto& [name, picture] = *next;
        CardPlace& place = Sprite::Named(name).Shared()->onCard;
        if (place)
            place.texture->lastDrawn = FrameNumber(); // it stays for the scene that comes
        else if (picture && !HasRoom(awaited.sinceFrame))
            return PictureReader::Get().Stop(); // the others come when they are drawn
        else if (picture)                       // who draws a broken one tells
            place = Put(*picture);
    }
}

Sprite Sprite::Named(const std::string& name)
{
    Sprite sprite;
    auto& known = FromFiles()[name];
    if (!known)
    {
        std::string file = DataFile(name, "pictures", ".png");
        if (file.empty())
        {
            // The lookup has already made an empty entry, which the loops over this map would
            // follow as a null pointer.
            FromFiles().erase(name);
            throw std::runtime_error("there is no picture " + name);
        }
        auto data = std::make_shared<Data>();
        data->file = file;
        data->fineFile = PictureFile(name);
        data->name = name.substr(name.find('/') + 1);
        Vec2 size = SizeOfPicture(file);
        data->texels = {0, 0, size.x, size.y};
        data->pivot = PivotOf(name, size);
        // This asks for "-over-over" in turn and ends at the first name without a file. Insertions
        // leave references into a std::map valid, so known still holds afterwards.
        if (!DataFile(name + "-over", "pictures", ".png").empty())
            data->over = Named(name + "-over");
        known = data;
    }
    sprite.data = known;
    return sprite;
}

// The pivot comes as a share of the area and is kept in texels: 0.5, 0.5 of 200 x 100 becomes 100,
// 50. Without a texture the sprite stays empty.
Sprite Sprite::From(std::shared_ptr<Texture> texture, Area texels, Vec2 pivot, const std::string& name)
{
    Sprite sprite;
    if (texture)
        sprite.data =
            std::make_shared<Data>(Data{name, "", "", texels, pivot * Vec2(texels.width, texels.height), texture, {}});
    return sprite;
}

Sprite Sprite::From(std::shared_ptr<Texture> texture)
{
    Vec2 size = texture ? Vec2(texture->Width(), texture->Height()) : Vec2(0);
    return From(std::move(texture), {0, 0, size.x, size.y});
}

Sprite Sprite::Finished(std::shared_ptr<Texture> texture)
{
    Sprite sprite = From(std::move(texture));
    if (sprite)
        sprite.data->isFinished = true;
    return sprite;
}

const std::string& Sprite::Name() const { return Checked(data).name; }

Vec2 Sprite::Size() const { return Vec2(Checked(data).texels.width, Checked(data).texels.height) / texelsPerUnit; }

Vec2 Sprite::Pivot() const { return Checked(data).pivot / texelsPerUnit; }

Area Sprite::Texels() const { return Checked(data).texels; }

std::shared_ptr<Texture> Sprite::Texels2D() const
{
    if (data && !data->texture)
    {
        data->texture = Texture::FromFile(data->file);
        if (!data->texture)
            throw std::runtime_error(data->file + " is no picture");
        // Decoding has marked the rows as changed. An end of 0 empties that range, and the next
        // write starts a new one.
        data->texture->changedTo = 0; // the card's own copy will do until somebody writes here
    }
    return data ? data->texture : nullptr;
}
