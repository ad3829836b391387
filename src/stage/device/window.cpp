/*
 * Opens and closes the one window with its OpenGL ES context and works out which part of it the
 * view takes. Whatever draws can call NeedWindow, which opens a hidden window if there is none.
 * The shape of the view is worked out when first asked for and then kept, so resizing alone
 * doesn't change it; a new scene, a new window, SetScreenAspect or TakeShape lets it be worked out
 * again. ViewIn fits that shape into the texels there are, and ScreenPlace goes the other way,
 * from a place in the window to the screen.
 */
#include "stage/device/window.h"

#include "stage/drawing.h"
#include "stage/drawing/card.h"
#include "stage/drawing/painter.h"
#include "stage/drawing/picture-reader.h"
#include "stage/objects/scene-file.h"
#include "stage/scene.h"
#include "stage/texture.h"
#include "stage/time/frame.h"

#include <SDL.h>
#include <fstream>

namespace
{
struct Opened
{
    void Close()
    {
        // The context goes first, as it belongs to the window.
        if (context)
            SDL_GL_DeleteContext(context);
        if (window)
            SDL_DestroyWindow(window);
        context = nullptr;
        window = nullptr;
        number = 0;
    }

    SDL_Window* window = nullptr;
    SDL_GLContext context = nullptr;
    // The count survives Close, so no number comes twice and whoever remembers one can tell that
    // the window is another.
    int number = 0, count = 0;
    bool byItself = false; // only because something was drawn
} opened;

float aspectWithoutWindow = 16 / 9.f;
float freeBelow = 0; // a part of the whole height

// Scenes are laid out for the shape that they find when they begin, so it stays until the next one, whatever becomes of
// the window.
constexpr float shortestView = 4 / 3.f, longestView = 20 / 9.f;
// Empty means: work it out when next asked.
std::optional<float> viewAspect, sceneAspect;
int sceneBegan = 0; // in that frame
SceneChangeStep takeShape(
    []
    {
        viewAspect.reset();
        sceneAspect.reset();
        sceneBegan = FrameNumber();
    });

[[noreturn]] void Refuse(const std::string& what)
{
    // Read first, since closing the window calls SDL again and could change the message.
    std::string reason = SDL_GetError();
    CloseWindow();
    throw std::runtime_error(what + ": " + reason);
}
} // namespace

void OpenWindow(const std::string& title, int width, int height, bool hidden)
{
    CloseWindow();
    if (hidden)
        SDL_SetHintWithPriority(SDL_HINT_VIDEODRIVER, "offscreen", SDL_HINT_OVERRIDE);
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0)
        Refuse("There is no display");
    SDL_SetHint(SDL_HINT_ORIENTATIONS, "LandscapeLeft LandscapeRight");
    // These count only for windows and contexts made afterwards, so they come before both.
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 3);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
    static const bool keepsDriver = SDL_GL_LoadLibrary(nullptr) == 0; // also while no window is open
    if (!keepsDriver)
        Refuse("There is no OpenGL ES 3");
    Uint32 flags = SDL_WINDOW_OPENGL | (hidden ? SDL_WINDOW_HIDDEN : SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
    opened.window =
        SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width, height, flags);
    if (!opened.window)
        Refuse("No window can be opened");
    opened.context = SDL_GL_CreateContext(opened.window);
    if (!opened.context)
        Refuse("There is no OpenGL ES 3");
    // Swapping then waits for the display; a hidden window has nothing to wait for.
    if (!hidden)
        SDL_GL_SetSwapInterval(1);
    opened.number = ++opened.count;
    opened.byItself = false;
    viewAspect.reset();
    PictureReader::Get(); // outlives the window, which stops it
    // Before the driver's own end: what is thrown away later must not call it any more.
    [[maybe_unused]] static const int closesAtExit = std::atexit(&CloseWindow);
}

void CloseWindow()
{
    if (!opened.window)
        return;
    // While the context still exists, as it is gone after Close.
    Card::Forget();
    opened.Close(); // the driver stays for the next window
}

// The window stays the same, but it gets a new number, so that what was made for the old one can
// be recognised as lost.
void RenewWindow()
{
    Card::Forget();
    opened.context = SDL_GL_GetCurrentContext();
    opened.number = ++opened.count;
}

void SetWindowIcon(const std::string& picture)
{
    const auto texture = Texture::FromFile(PictureFile(picture));
    if (!texture)
        return;
    std::vector<Texel> texels; // from the top down
    // Texture rows count from the bottom and SDL's from the top: with a height of 3, rows 2, 1, 0
    // are copied.
    for (int row = texture->Height() - 1; row >= 0; --row)
        std::ranges::copy(texture->Block(0, row, texture->Width(), 1), std::back_inserter(texels));
    // The surface only points into texels, which must outlive it; SDL makes its own copy for the
    // window.
    std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)> icon(
        SDL_CreateRGBSurfaceWithFormatFrom(texels.data(), texture->Width(), texture->Height(), 32,
                                           texture->Width() * int(sizeof(Texel)), SDL_PIXELFORMAT_RGBA32),
        &SDL_FreeSurface);
    SDL_SetWindowIcon(opened.window, icon.get());
}

void ChangeFullScreen()
{
    bool isFull = SDL_GetWindowFlags(opened.window) & SDL_WINDOW_FULLSCREEN_DESKTOP;
    SDL_SetWindowFullscreen(opened.window, isFull ? 0 : SDL_WINDOW_FULLSCREEN_DESKTOP);
}

int OpenedWindow() { return opened.number; }

bool IsWatched() { return opened.number && !opened.byItself; }

int NeedWindow()
{
    if (!opened.number)
    {
        // Always 1080 high: 16:9 gives 1920 by 1080, and the limits keep the width between 1440
        // and 2400.
        float aspect = std::clamp(aspectWithoutWindow, shortestView, longestView);
        OpenWindow("", int(std::round(Screen::height * aspect)), int(Screen::height), true);
        // Set afterwards, because OpenWindow clears it.
        opened.byItself = true;
    }
    return opened.number;
}

glm::ivec2 WindowTexels()
{
    glm::ivec2 size{0, 0};
    if (opened.window)
        SDL_GL_GetDrawableSize(opened.window, &size.x, &size.y);
    return size;
}

void ShowDrawnFrame()
{
    if (opened.window)
        SDL_GL_SwapWindow(opened.window);
}

bool SavePicture(const std::string& png)
{
    NeedWindow();
    glm::ivec2 size = WindowTexels();
    std::vector<unsigned char> file = Painter::Screenshot(size.x, size.y)->AsPng();
    std::ofstream out(png, std::ios::binary);
    out.write(reinterpret_cast<const char*>(file.data()), std::streamsize(file.size()));
    // Closed before the test, since a full disk may show only when the last bytes are flushed.
    out.close();
    if (!out || file.empty())
        LogError("The picture " + png + " can't be written");
    return out && !file.empty();
}

// ---- The screen ----

void SetScreenAspect(float aspect)
{
    // A hidden window has the old shape, so it goes and NeedWindow opens another when needed. One
    // that somebody opened stays.
    if (opened.byItself && aspect != aspectWithoutWindow)
        CloseWindow();
    aspectWithoutWindow = aspect;
    viewAspect.reset();
}

float Screen::Aspect()
{
    if (!viewAspect)
    {
        glm::ivec2 size = WindowTexels();
        float whole = size.x > 0 && size.y > 0 ? float(size.x) / float(size.y) : aspectWithoutWindow;
        // Keeping a strip free makes the rest longer: 16:9 with a tenth free gives 1.78 / 0.9 =
        // 1.98. The limits hold it between 1.33 and 2.22.
        viewAspect = std::clamp(whole / (1 - freeBelow), shortestView, longestView);
    }
    return *viewAspect;
}

float Screen::SceneAspect()
{
    if (!sceneAspect)
        sceneAspect = Aspect();
    return *sceneAspect;
}

Area ViewIn(glm::ivec2 texels)
{
    float strip = std::round(float(texels.y) * freeBelow);
    Vec2 whole = Vec2(texels) - Vec2(0, strip);
    // The largest area of the view's shape that fits: 2000 by 1000 texels at 16:9 with no strip
    // give 1778 by 1000, with a bar of 111 on either side.
    Vec2 size = glm::min(whole, glm::round(Vec2(whole.y * Screen::Aspect(), whole.x / Screen::Aspect())));
    Vec2 corner = glm::floor((whole - size) / 2.f);
    // Places count from below, so the strip lifts the view.
    return {corner.x, corner.y + strip, size.x, size.y};
}

Vec2 ScreenPlace(Vec2 partOfWindow)
{
    glm::ivec2 texels = WindowTexels();
    Area view = ViewIn(texels);
    // In that example the left rim of the window lies at -111 * 1.08 = -120, off the screen. The
    // lower limit of 1 avoids dividing by zero when there are no texels.
    return (partOfWindow * Vec2(texels) - Vec2(view.x, view.y)) * Screen::height / std::max(view.height, 1.f);
}

float Screen::Width() { return height * Aspect(); }

Area Screen::SafeArea() { return {0, 0, Width(), height}; }

void Screen::KeepFreeBelow(float strip)
{
    // Called for what it stores: if nobody has asked yet, the scene's shape is fixed here, before
    // the strip changes it.
    SceneAspect(); // is what it was until now
    // At most half, so Aspect never divides by zero.
    freeBelow = std::clamp(strip / height, 0.f, 0.5f);
    // For a scene begun in frame 50 this holds in 50 and 51. Later the view keeps its shape and
    // only shrinks to stand above the strip.
    if (FrameNumber() <= sceneBegan + 1) // first frames ask for banners, and nothing has moved before them
        TakeShape();
}

// The scene's own shape stays; only the view's is worked out again.
void Screen::TakeShape() { viewAspect.reset(); }
