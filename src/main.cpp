// Starts the game, or takes pictures of a scene without showing a window.
#include "app.h"
#include "stage/device.h"
#include "stage/device/window-events.h"
#include "stage/device/window.h"
#include "stage/scene.h"
#include "stage/sound/sound-device.h"
#include "stage/time/frame.h"

#include <SDL.h>
#include <cstdio>
#include <cstring>

namespace
{
constexpr float frameLength = 1 / 60.f; // of pictures

struct WantedPicture
{
    std::string file;
    float after = 1; // seconds
};

struct Options
{
    std::string scene;
    std::vector<WantedPicture> pictures;
    // Zero means that no --size was given: ReadOptions then sets 1920x1080 for pictures, and Play
    // fits the window to the screen.
    int width = 0, height = 0;
    bool fillsScreen = true; // as children play it; who works on a scene keeps a window
};

// What is wrong with the command line or the device, told in one line.
struct CantStart : std::runtime_error
{
    CantStart(int exitCode, const std::string& why) : std::runtime_error(why), exitCode(exitCode) {}
    int exitCode;
};

// Starts from the scene in the settings and goes through the words from left to right. A word
// without dashes names the scene, and the last such word wins. Each --after changes the latest
// --picture, so the order of the words matters. Throws CantStart with exit code 2 on anything it
// can't use.
Options ReadOptions(const std::vector<std::string>& words)
{
    Options options;
    options.scene = Device::Setting("firstScene");
    for (size_t i = 0; i < words.size(); ++i)
    {
        const std::string& word = words[i];
        if (!word.starts_with("--"))
        {
            options.scene = word;
            options.fillsScreen = false;
            continue;
        }
        if (word == "--tune")
        {
            Device::SetSetting("tuning", "on"); // brings the panels for it
            continue;
        }
        if (word != "--picture" && word != "--after" && word != "--size")
            throw CantStart(2, "There is no option " + word +
                                   "; there are --picture FILE, --after SECONDS, --size 1440x1080 and --tune");
        // Steps on to the option's value, so that the loop doesn't read it as a word of its own;
        // an option in last place has none.
        if (++i == words.size())
            throw CantStart(2, word + " needs a value");
        // Catches whatever follows a number. For --after, "3" fills one field and passes, while
        // "3s" fills two and is refused; for --size, "1440x1080" fills two and "1440x1080p" three.
        char rest = 0;
        if (word == "--picture")
            options.pictures.push_back({words[i]});
        else if (word == "--after" && options.pictures.empty())
            throw CantStart(2, "--after belongs to the --picture before it");
        else if (word == "--after" &&
                 (std::sscanf(words[i].c_str(), "%f%c", &options.pictures.back().after, &rest) != 1))
            throw CantStart(2, "--after needs a number of seconds, not " + words[i]);
        else if (word == "--size" &&
                 (std::sscanf(words[i].c_str(), "%dx%d%c", &options.width, &options.height, &rest) != 2 ||
                  options.width < 1 || options.height < 1))
            throw CantStart(2, "--size needs a size like 1440x1080, not " + words[i]);
    }
    // Asking for the width is enough, as --size sets both numbers to at least 1 or throws.
    if (!options.width && !options.pictures.empty())
        options.width = 1920, options.height = 1080;
    if (options.scene.empty())
        throw CantStart(2, "The settings name no first scene; name one: kitchen SCENE");
    if (!SceneExists(options.scene))
        throw CantStart(2, "There is no scene " + options.scene);
    return options;
}

void CheckDisplay()
{
    // Has to be set before the video subsystem starts, because that is when SDL chooses its
    // driver.
    if (!std::getenv("SDL_VIDEODRIVER") && !std::getenv("XDG_RUNTIME_DIR"))
        SDL_SetHint(SDL_HINT_VIDEODRIVER, "x11,KMSDRM"); // Wayland can't be there and would complain
    bool works = SDL_InitSubSystem(SDL_INIT_VIDEO) == 0;
    const char* driver = works ? SDL_GetCurrentVideoDriver() : "";
    // SDL can start successfully with a driver that shows nothing, so success alone doesn't prove
    // a display. Such a driver is accepted only where SDL_VIDEODRIVER is set.
    if (!works ||
        (!std::getenv("SDL_VIDEODRIVER") && (!std::strcmp(driver, "offscreen") || !std::strcmp(driver, "dummy"))))
        throw CantStart(1, "There is no display here; --picture out.png --after 3 takes a picture without one");
}

// As large as the screen allows, with room for the window's frame.
void FitWindow(Options& options)
{
    SDL_Rect room{0, 0, 1920, 1080};
    SDL_GetDisplayUsableBounds(0, &room);
    // The largest 16:9 area that fits, less a tenth. Usable bounds of 1920x1040 give min(1920,
    // 1848) = 1848, and so a window of 1663x935. Multiplying before dividing keeps the whole
    // numbers from losing more than a fraction.
    options.width = std::min(room.w, room.h * 16 / 9) * 9 / 10;
    options.height = options.width * 9 / 16;
}

void Start(const std::string& scene)
{
    // Stays empty until the callback reports, which may take several frames; the loop runs them so
    // that loading can go on. The callback writes to this local variable, so the function must not
    // return before it has been called.
    std::optional<bool> loaded;
    StartApp(scene, [&](bool worked) { loaded = worked; });
    while (!loaded)
        RunFrame(frameLength, false);
    if (!*loaded)
        throw CantStart(1, "The scene " + scene + " is faulty");
}

// On a fixed clock, as fast as it can.
void TakePictures(Options options)
{
    // Together with the fixed frame length this makes random choices repeat from one run to the
    // next.
    SeedRandom(1);
    // Time only runs forward here, so a picture wanted after 1 second must come before one wanted
    // after 3, whatever the order on the command line. Equal times keep their order.
    std::stable_sort(options.pictures.begin(), options.pictures.end(),
                     [](const WantedPicture& a, const WantedPicture& b) { return a.after < b.after; });
    OpenWindow(Device::Setting("title"), options.width, options.height, true);
    Start(options.scene);
    double start = RealTime();
    for (const WantedPicture& picture : options.pictures)
    {
        // Counted from the loaded scene, not from the picture before: with 1 and 3 the second
        // picture comes two seconds after the first. For equal times the loop runs no frame in
        // between.
        while (RealTime() < start + picture.after)
            RunFrame(frameLength, false);
        if (!SavePicture(picture.file))
            throw CantStart(1, "The picture " + picture.file + " can't be written");
    }
}

// What a device can do without getting warm.
float WantedFrameLength()
{
    // atoi gives 0 for an empty or unreadable text, so that, like a negative number, leads to 60.
    // A setting of 30 gives frames of 1/30 second.
    int targetFPS = std::atoi(Device::Setting("targetFPS").c_str());
    return 1 / float(targetFPS > 0 ? targetFPS : 60);
}

void Play(Options options)
{
    CheckDisplay();
    // Must be worked out before FitWindow fills in the width, since a width of 0 is the sign that
    // no size was asked for.
    bool fillsScreen = options.fillsScreen && !options.width;
    if (!options.width)
        FitWindow(options);
    OpenWindow(Device::Setting("title"), options.width, options.height, false);
    SetWindowIcon("menus/app-icon");
    if (fillsScreen)
        ChangeFullScreen();
    OpenSoundDevice();
    double tick = 1 / double(SDL_GetPerformanceFrequency());
    auto now = [&] { return double(SDL_GetPerformanceCounter()) * tick; };
    // Taken before the scene loads, so the first frame is told the whole loading time as its
    // length.
    double last = now();
    Start(options.scene); // one long frame: what is touched meanwhile, nobody has aimed at
    // The plan for the frames begins after loading, which therefore doesn't count as delay to be
    // made up.
    double next = now(), length = WantedFrameLength();
    while (!Device::TakeQuit())
    {
        ReadWindowEvents();
        PauseSoundDevice(!IsWindowInSight());
        if (!IsWindowInSight())
        {
            // Out of sight no frame is run or drawn, but events are still read about 20 times a
            // second, so the window can come back or be closed. last keeps its value meanwhile.
            SDL_Delay(50);
            continue;
        }
        double begin = now();
        // exchange stores the new beginning and returns the old one, so each frame's length
        // reaches from beginning to beginning, with drawing and sleeping included.
        RunFrame(float(begin - std::exchange(last, begin)), true);
        ShowDrawnFrame();
        // A screen may be faster than the game; the plan keeps the average where single frames wait for the screen.
        next = std::max(next + length, now() - length);
        // With 6.7 ms left it sleeps 6, as the cast drops the fraction; the plan in next evens
        // that out over later frames. After a stall next is at most one frame length behind, so
        // there is no long burst of hurried frames.
        if (double left = next - now(); left > 0.001)
            SDL_Delay(Uint32(left * 1000));
    }
}
} // namespace

int main(int count, char** words)
{
    int exitCode = 0;
    try
    {
        Options options = ReadOptions({words + 1, words + count});
        options.pictures.empty() ? Play(options) : TakePictures(options);
    }
    catch (const CantStart& failure)
    {
        // This handler has to stand before the general one, which would also catch CantStart, as a
        // std::exception, and turn its exit code 2 into 1.
        std::fprintf(stderr, "%s\n", failure.what());
        exitCode = failure.exitCode;
    }
    catch (const std::exception& failure)
    {
        std::fprintf(stderr, "The game can't go on: %s\n", failure.what());
        exitCode = 1;
    }
    // Reached after a failure too, since both handlers only note the exit code. The stage ends
    // while sound device and window are still open.
    EndStage();
    CloseSoundDevice();
    CloseWindow();
    return exitCode;
}
