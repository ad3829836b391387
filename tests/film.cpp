/*
 * Collects screenshots on sheets and writes these as JPG files. Look, called after each frame,
 * takes a picture when the next is due, rings the held fingers and hands it to Add, which finds
 * its place on the sheet and writes the time below. A full sheet is written at once, a partly
 * filled one when the film is destroyed.
 */
#include "film.h"

#include "stage/device.h"
#include "stage/device/settings.h"
#include "stage/drawing.h"
#include "stage/drawing/painter.h"
#include "stage/pointer.h"
#include "stage/scene.h"

#include <SDL_ttf.h>

namespace
{
constexpr int columns = 5, rows = 4, width = 384, gap = 6, captionHeight = 22;
constexpr Texel black{0, 0, 0, 255}, white{255, 255, 255, 255}, red{220, 0, 90, 255};

void Write(Texture& sheet, int x, int top, const std::string& text)
{
    static const bool isReady = TTF_Init() == 0;
    static TTF_Font* font =
        isReady ? TTF_OpenFont(AllSettings().front()["fonts"]["round"][0].get<std::string>().c_str(), 18) : nullptr;
    SDL_Surface* written =
        font ? TTF_RenderUTF8_Shaded(font, text.c_str(), {255, 255, 255, 255}, {0, 0, 0, 255}) : nullptr;
    if (!written)
        return LogError("The times on a film can't be written");
    const auto* shades = static_cast<const unsigned char*>(written->pixels);
    // A shaded text has one byte for each pixel, used here as its grey. Rows are pitch bytes
    // apart, which can be more than the width.
    for (int row = 0; row < written->h; ++row, shades += written->pitch)
        for (int column = 0; column < written->w; ++column)
            sheet.Set(x + column, top - row, {shades[column], shades[column], shades[column], 255});
    SDL_FreeSurface(written);
}

void Ring(Texture& picture, Vec2 middle)
{
    constexpr int radius = 11;
    for (int x = -radius; x <= radius; ++x)
        for (int y = -radius; y <= radius; ++y)
            if (float distance = glm::length(Vec2(x, y)); distance < radius && distance > radius - 5)
                picture.Set(int(middle.x) + x, int(middle.y) + y, distance > radius - 3 ? red : white);
}
} // namespace

void Film::Look()
{
    double now = RealTime();
    if (!start)
        start = now;
    // Due times count from the start, so a late picture doesn't delay those after it: with one
    // every 2 seconds, the third is due at 4.
    if (now - *start < pictures * every)
        return;
    auto picture = Painter::Screenshot(width, int(std::round(width / Screen::Aspect())));
    for (const Touch& touch : Pointer::All())
        if (touch.held)
            Ring(*picture, touch.screen * (float(picture->Height()) / Screen::height));
    Add(*picture, std::to_string(std::lround(now - *start)) + " s");
}

void Film::Add(const Texture& picture, const std::string& caption)
{
    int height = picture.Height() + captionHeight, place = pictures++ % (columns * rows);
    if (!sheet)
        sheet.emplace(columns * (width + gap) - gap, rows * height, black);
    // Heights count upwards, so the first row is at the top. With pictures 288 high, place 6 gets
    // x = 390 and top = 3 * 310 = 930.
    int x = place % columns * (width + gap), top = (rows - place / columns) * height;
    sheet->SetBlock(x, top - picture.Height(), width, picture.Height(), picture.Texels());
    Write(*sheet, x, top - picture.Height() - 1, caption);
    if (place == columns * rows - 1)
        FinishSheet();
}

void Film::FinishSheet()
{
    // After a full sheet there may be nothing left to write when the film ends.
    if (!sheet)
        return;
    auto file = sheet->AsJpg(85);
    Device::WriteFile(path + "-" + std::to_string(++sheets) + ".jpg",
                      {reinterpret_cast<const char*>(file.data()), file.size()});
    sheet.reset();
}
