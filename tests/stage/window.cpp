/*
 * Opens real SDL windows of many shapes, feeds them made-up events and looks at what the game
 * shows and answers. The fixture puts a camera with a red background into the stage, so a test can
 * tell the view from the bars around it by colour. A test opens its window itself; input then goes
 * through SDL's queue, ReadWindowEvents and one frame before its effect can be checked.
 */
#include "stage/device/window.h"

#include "stage/device.h"
#include "stage/device/window-events.h"
#include "stage/drawing/painter.h"
#include "stage/pointer.h"
#include "stage/scene.h"
#include "stage/time/frame.h"

#include <SDL.h>
#include <gtest/gtest.h>

namespace
{
class InAWindow : public testing::Test
{
protected:
    InAWindow()
    {
        camera->background = {1, 0, 0, 1};
        camera->object.tag = "MainCamera";
    }
    // The camera's Ref is a member, so it goes after this body has ended the stage.
    ~InAWindow() override
    {
        EndStage();
        CloseWindow();
    }

    // Places are parts of the window, from its upper left corner.
    static void Finger(SDL_EventType what, float x, float y)
    {
        SDL_Event event{};
        event.tfinger.type = what;
        event.tfinger.x = x;
        event.tfinger.y = y;
        Hear(event);
    }
    // SDL copies the event into its queue. The frame afterwards lets the game act on it before the
    // caller looks.
    static void Hear(SDL_Event event)
    {
        SDL_PushEvent(&event);
        ReadWindowEvents();
        RunFrame(1 / 60.f, false);
    }

    Ref<Camera> camera = CreateObject("Camera").Add<Camera>();
};
} // namespace

// The threadsafe style runs the test anew in a process of its own. There std::exit destroys the
// statics while the window is still open, and that must end with code 0.
TEST(Window, MayBeOpenWhenTheGameEnds)
{
    GTEST_FLAG_SET(death_test_style, "threadsafe");
    auto play = []
    {
        OpenWindow("", 160, 90, true);
        LoadScene("1_Mainmenu");
        RunFrame(1 / 60.f, true);
        EndStage();
        std::exit(0);
    };
    EXPECT_EXIT(play(), testing::ExitedWithCode(0), "");
}

TEST_F(InAWindow, TheGameGoesOnWhenSomebodyCantSayGoodbye)
{
    Device::WentToBack.Add(camera.Get(), std::function<void()>([] { throw std::runtime_error("nothing to keep"); }));
    OpenWindow("", 100, 100, true);
    SDL_Event event{};
    event.type = SDL_WINDOWEVENT;
    event.window.event = SDL_WINDOWEVENT_FOCUS_LOST;
    EXPECT_NO_THROW(Hear(event));
}

TEST_F(InAWindow, TheViewKeepsItsShapeAndLiesInTheMiddle)
{
    // At 4:3 a width of 900 gives a height of 675. The remaining 1000 rows are halved, so the view
    // covers rows 500 to 1174.
    constexpr Texel red{255, 0, 0, 255};
    OpenWindow("", 900, 1675, true); // an upright phone
    EXPECT_FLOAT_EQ(Screen::Aspect(), 4 / 3.f);
    auto seen = Painter::Screenshot(900, 1675);
    EXPECT_EQ(seen->At(0, 500), red);
    EXPECT_EQ(seen->At(899, 1174), red);
    EXPECT_NE(seen->At(450, 499), red);
    EXPECT_NE(seen->At(450, 1175), red);

    Finger(SDL_FINGERDOWN, 0.5f, 0.1f);
    EXPECT_TRUE(Pointer::All().empty()) << "a bar answered";
    Finger(SDL_FINGERUP, 0.5f, 0.1f);
    // The middle of the window is the middle of a 1440 by 1080 screen, whose y grows upwards. A
    // finger that began in the view is held at its edge, 1080, when it moves into a bar.
    Finger(SDL_FINGERDOWN, 0.5f, 0.5f);
    ASSERT_EQ(Pointer::All().size(), 1u);
    EXPECT_EQ(Pointer::All()[0].screen, Vec2(720, 540));
    Finger(SDL_FINGERMOTION, 0.5f, 0.1f);
    EXPECT_EQ(Pointer::All()[0].screen, Vec2(720, 1080)) << "what is carried there would be out of sight";
    Finger(SDL_FINGERUP, 0.5f, 0.1f);

    OpenWindow("", 3000, 1000, true);
    EXPECT_FLOAT_EQ(Screen::Aspect(), 20 / 9.f);
}

TEST_F(InAWindow, ASceneKeepsTheShapeThatItWasLaidOutFor)
{
    OpenWindow("", 1600, 900, true);
    EXPECT_FLOAT_EQ(Screen::Aspect(), 16 / 9.f);
    // The window is now 4:3, but the shape changes with the next scene, not with the size.
    SDL_SetWindowSize(SDL_GL_GetCurrentWindow(), 1200, 900);
    RunFrame(1 / 60.f, false);
    EXPECT_FLOAT_EQ(Screen::Aspect(), 16 / 9.f);
    bool loaded = false;
    LoadScene("Playground", LoadMode::Single, [&](bool worked) { loaded = worked; });
    RunFrame(1 / 60.f, false);
    ASSERT_TRUE(loaded);
    EXPECT_FLOAT_EQ(Screen::Aspect(), 4 / 3.f);
}

TEST_F(InAWindow, PicturesComeBackWhenTheSystemHasTakenThemAway)
{
    OpenWindow("", 100, 100, true);
    auto& strawberry = CreateObject("Strawberry").Add<Picture>();
    strawberry.sprite = Sprite::Named("pantry/strawberry");
    auto before = std::as_const(*Painter::Screenshot(100, 100)).Texels();
    SDL_Window* window = SDL_GL_GetCurrentWindow();
    // The pictures on the graphics card go with the old context; the event then tells the game to
    // bring them back.
    SDL_GL_DeleteContext(SDL_GL_GetCurrentContext());
    SDL_GL_CreateContext(window);
    SDL_Event event{};
    event.type = SDL_RENDER_DEVICE_RESET;
    Hear(event);
    EXPECT_EQ(std::as_const(*Painter::Screenshot(100, 100)).Texels(), before);
}
