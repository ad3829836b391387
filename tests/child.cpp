/*
 * Plays a scene through simulated touch, frame by frame. An action notes its line in the test,
 * looks up visible objects by name, searches their shape for a screen point that nothing else
 * covers, and sends finger input there while frames run. Frames go through Frame(), which
 * therefore also carries the watchdog, the film and the quit flag. What can't be done ends in
 * GivesUp(), which reports at the test's line and throws, while a logged error only adds a failure
 * and lets the test go on.
 */
#include "child.h"

#include "app.h"
#include "stage/device.h"
#include "stage/device/window.h"
#include "stage/physics.h"
#include "stage/scene.h"
#include "stage/time/frame.h"
#include "stage/touch/fingers.h"
#include "stage/touch/input.h"
#include "stage/widgets.h"
#include "toy.h"

#include <gtest/gtest.h>
#include <set>
#include <sstream>
#include <unistd.h>

Ref<Object> WidgetAt(Vec2 screen);

namespace
{
// One shared bit is enough: asked for WidgetPress | WidgetDrag, a component that only handles
// WidgetDrag counts. Inactive components don't.
bool AnswersPress(const Object& object, unsigned callbacks)
{
    for (const auto& component : object.Components())
        if (component->IsActive() && component->Type().callbacks & callbacks)
            return true;
    return false;
}

// Works in both directions, so neither a part of the thing nor what the thing is part of is taken
// for its cover.
bool Related(const Object& a, const Object& b) { return a.IsWithin(b) || b.IsWithin(a); }

// Where a thing can be touched, or why not.
struct Reach
{
    // Means something only while trouble is empty; the failing returns leave it at 0, 0.
    Vec2 screen{0, 0};
    std::string trouble;
};

// The thing's own shape on the screen: its colliders, or its rectangle on a canvas.
struct Shape
{
    explicit Shape(const Object& object)
    {
        // Colliders win over a widget, which is looked up only if there is no active collider in
        // the thing or below it. The area is that of the first collider alone, and Contains() asks
        // the same one, so further colliders don't widen the search.
        for (const Ref<Collider>& collider : object.GetAllInChildren<Collider>())
            if (collider->IsActive())
                colliders.push_back(collider);
        if (!colliders.empty())
            area = colliders.front()->Bounds();
        else if ((widget = object.Get<Widget>()))
            area = widget->WorldRect();
        // A widget is seen by the camera of the canvas above it; colliders, and whatever has no
        // canvas, by the main one.
        Ref<Canvas> canvas = colliders.empty() ? object.GetInParents<Canvas>() : nullptr;
        camera = canvas ? canvas->Eye() : Camera::Main();
    }

    bool IsThere() const { return (widget || !colliders.empty()) && camera; }
    // Ask IsThere() first: without a widget this takes the first collider, and there has to be
    // one.
    bool Contains(Vec2 point) const { return widget ? widget->Contains(point) : colliders.front()->Contains(point); }
    // The middle first, then ever further out.
    std::vector<Vec2> Points() const
    {
        // Makes 11 by 11 offsets from -5 to 5. Divided by 11 further down, they stay inside the
        // area: with a width of 2.2 they reach from -1 to 1 around the centre.
        constexpr int steps = 5;
        std::vector<Vec2> points;
        for (int x = -steps; x <= steps; ++x)
            for (int y = -steps; y <= steps; ++y)
                points.emplace_back(x, y);
        // Distance is counted in grid steps, before the scaling to the area. The sort is stable,
        // so equally distant points keep the order of the loops and the same one is tried first in
        // every run.
        std::stable_sort(points.begin(), points.end(), [](Vec2 a, Vec2 b) { return glm::dot(a, a) < glm::dot(b, b); });
        for (Vec2& point : points)
            point = area.Centre() + point * Vec2(area.width, area.height) / (2.f * steps + 1);
        return points;
    }

    std::vector<Ref<Collider>> colliders;
    Ref<Widget> widget;
    Ref<Camera> camera;
    Area area;
};

Ref<Object> AnsweringWidgetAt(Vec2 screen)
{
    // The widget at this point may not answer a finger itself, so climb until a parent does. Empty
    // if none does.
    Ref<Object> widget = WidgetAt(screen);
    while (widget && !AnswersPress(*widget, callbacks::WidgetPress | callbacks::WidgetDrag))
        widget = widget->Parent();
    return widget;
}

// What would take the finger instead of the thing.
Ref<Object> CoverOf(const Object& thing, const Shape& shape, Vec2 world, Vec2 screen)
{
    // Widgets are asked first, whether the thing is a widget or has colliders.
    Ref<Object> widget = AnsweringWidgetAt(screen);
    if (widget && !Related(*widget, thing))
        return widget;
    // A shape with a widget has no colliders, so the code below, which takes the first of them,
    // must not be reached.
    if (shape.widget)
        return {};
    if (Ref<Object> cover = Fingers::CoverOf(shape.colliders.front()->object, screen))
        return cover;
    // Whichever comes first in the hits decides: the thing itself, or something else that answers
    // a press. What answers nothing is passed over.
    for (const Hit& hit : HitsAt(world))
    {
        if (Related(hit.collider->object, thing))
            return {};
        if (AnswersPress(hit.collider->object, callbacks::Press) || AnswersPress(hit.Owner(), callbacks::Press))
            return hit.collider->object;
    }
    return {};
}

Reach ReachOf(const Object& thing)
{
    Shape shape(thing);
    if (!shape.IsThere())
        return {{}, "has nothing that a finger could touch"};
    Vec2 middle = shape.camera->ToScreen(Vec3(shape.area.Centre(), 0));
    if (Ref<Object> button = AnsweringWidgetAt(middle); button && !shape.widget && !Related(*button, thing))
        return {{}, "lies with its middle under " + button->Name()}; // no child would find the rim that sticks out
    // Stays so if no point of the grid lies within the shape. Otherwise the reason of the last
    // point tried is told, the one furthest from the middle.
    std::string trouble = "is too small to touch";
    for (Vec2 point : shape.Points())
    {
        if (!shape.Contains(point))
            continue;
        Vec2 screen = shape.camera->ToScreen(Vec3(point, 0));
        if (!Area{0, 0, Screen::Width(), Screen::height}.Contains(screen))
            trouble = "is off the screen";
        else if (Ref<Object> cover = CoverOf(thing, shape, point, screen))
            trouble = "is covered by " + cover->Name();
        else if (shape.widget && !AnsweringWidgetAt(screen))
            trouble = "is out of its list, or still behind something";
        else
            return {screen, ""};
    }
    return {{}, trouble};
}

// As part of a file's name.
std::string NameOfTest()
{
    // Needs a running test, as there is no test info outside one. Names of parameterized tests
    // contain slashes, which would be taken for folders: "Scene/EveryScene" becomes
    // "Scene-EveryScene".
    const testing::TestInfo& test = *testing::UnitTest::GetInstance()->current_test_info();
    std::string name = std::string(test.test_suite_name()) + "." + test.name();
    std::replace(name.begin(), name.end(), '/', '-');
    return name;
}

std::string Written(Vec2 place)
{
    std::ostringstream text;
    text << "[" << place.x << ", " << place.y << "]";
    return text.str();
}

Vec2 OnScreen(Vec2 world) { return Camera::Main()->ToScreen(Vec3(world, 0)); }

// "Shelf/Jar1" is a Jar1 directly below a Shelf.
bool Bears(const Object& object, const std::string& nameOrPath)
{
    // Compares from the end upwards: the object must have the last name, its direct parent the one
    // before, and so on. The path needn't begin at a root.
    auto slash = nameOrPath.rfind('/');
    if (slash == nameOrPath.npos)
        return object.Name() == nameOrPath;
    return object.Name() == nameOrPath.substr(slash + 1) && object.Parent() &&
           Bears(*object.Parent(), nameOrPath.substr(0, slash));
}

template <class Call> void EachObject(const Object& object, Call&& call)
{
    // Parents come before their children. Hidden objects are visited too, so a caller that doesn't
    // want them has to leave them out.
    call(object);
    for (const Ref<Object>& child : object.Children())
        if (child)
            EachObject(*child, call);
}

template <class Call> void EachObject(Call&& call)
{
    for (const Ref<Object>& root : RootObjects())
        EachObject(*root, call);
}
// In part at least, by whatever camera. What has no looks isn't beside the view either.
bool IsInView(const Object& object)
{
    std::vector<Area> looks;
    // What can be touched is judged by its touch area, the rest by its renderers.
    if (Shape shape(object); shape.IsThere())
        looks.push_back(shape.area);
    else
        for (const Ref<Renderer>& look : object.GetAllInChildren<Renderer>())
            looks.push_back(look->Bounds());
    for (const Ref<Camera>& camera : FindAll<Camera>())
    {
        Area view = camera->View();
        // Bounds that just meet the edge of the view count as in view.
        for (const Area& look : looks)
            if (look.x <= view.x + view.width && view.x <= look.x + look.width && look.y <= view.y + view.height &&
                view.y <= look.y + look.height)
                return true;
    }
    return looks.empty();
}
} // namespace

bool IsOnScreen(Vec2 place) { return Area{0, 0, Screen::Width(), Screen::height}.Contains(place); }

Vec2 MiddleOnScreen(const Object& thing)
{
    // Tries the touch area, then the first renderer, then the bare position. The last two are seen
    // through the main camera.
    Shape shape(thing);
    if (shape.IsThere())
        return shape.camera->ToScreen(Vec3(shape.area.Centre(), 0));
    Ref<Renderer> renderer = thing.GetInChildren<Renderer>();
    return Camera::Main()->ToScreen(renderer ? Vec3(renderer->Bounds().Centre(), 0) : thing.Position());
}

// The destructor cleans up after the whole of this one, also when the scene can't be loaded.
Child::Child(const std::string& scene, Options options, Where where) : Child(options, where)
{
    // The constructor delegated to has finished here, so the object counts as built and a throw
    // from Load() runs the destructor.
    Load(scene, options.services);
    // The film begins after loading, so the frames that loading took aren't in it.
    if (const char* films = std::getenv("KITCHEN_FILM"))
    {
        const char* every = std::getenv("KITCHEN_FILM_EVERY");
        Films(films + ("/" + NameOfTest()), every ? std::stof(every) : 2);
    }
}

Child::Child(Options options, Where where)
    : web(std::move(options.web)), where(where), frameLength(1 / options.frameRate)
{
    // This and the hooks below capture this object. They have to be set before a scene loads, and
    // the destructor has to take them off.
    ListenToLog([this](LogLevel level, const std::string& text) { HearsLog(level, text); });
    Device::OnLink(
        [this](const std::string& link)
        {
            links.push_back(link);
            return true;
        });
    Device::OnPermission([this](const std::string& permission) { permissions.push_back(permission); });
    Device::OnFetch(
        [this](const WebRequest& request)
        {
            // Looked up at each request, so a test can change web between steps. With web empty
            // the status is 0, as without a connection; with other pages there, a missing one
            // gives 404.
            auto answer = web.find(request.address);
            return answer == web.end() ? WebAnswer{false, web.empty() ? 0 : 404, "", "nothing there"}
                                       : WebAnswer{true, 200, answer->second, ""};
        });
    // Comes before any scene is loaded, so that chance is already settled in the first frame.
    SeedRandom(options.seed);
    CloseWindow();
    SetScreenAspect(options.aspect);
}

Child::~Child()
{
    // Takes back the alarm of the last frame, which would otherwise go off in whatever runs after
    // this test.
    alarm(0);
    Input::LoseFocus(); // or a finger would rest on the next test's screen, and no hint would come there
    // The log is still heard here, so an error that comes while the stage ends can meet an
    // expectation. Only then are the unmet ones reported.
    EndStage();
    for (const std::string& error : expected)
        ADD_FAILURE_AT(where.file_name(), int(where.line())) << "This error was expected, but didn't come: " << error;
    ListenToLog({});
    Device::OnLink({});
    Device::OnPermission({});
    Device::OnFetch({});
    Device::SetOnline({});
}

// ---- What it does ----

void Child::Taps(const std::string& thing, Where from)
{
    Begins("taps " + thing, from);
    Vec2 place = FindsReachable(thing);
    // True if another thing than the last one tapped lies within 80 pixels of where the finger
    // last was. The exchange stands first, so tapped is updated in any case; finger is the old
    // place until Presses().
    bool hasJustCome = std::exchange(tapped, thing) != thing && glm::distance(place, finger) < 80;
    if (hasJustCome && RealTime() - lifted < 0.4)
        Frames(0.3f); // where something else was: it has to see that first
    Presses(place);
    Lifts();
}

void Child::TapsAt(Vec2 place, Where from)
{
    Begins("taps at " + Written(place), from);
    Presses(OnScreen(place));
    Lifts();
}

void Child::TapsTwice(const std::string& thing, Where from)
{
    // The second tap goes to this place in the world and not to the thing, so nobody checks what
    // is there by then.
    Vec2 place = Finds<Object>(thing)->Position();
    Taps(thing, from);
    TapsAt(place, from); // where it was: the first tap may have taken it away
}

void Child::Holds(const std::string& thing, float seconds, Where from)
{
    Begins("holds " + thing, from);
    Presses(FindsReachable(thing));
    Frames(seconds);
    Lifts();
}

void Child::Drags(const std::string& thing, const std::string& onto, Where from)
{
    Begins("drags " + thing + " onto " + onto, from);
    Presses(FindsReachable(thing));
    // Looked up with the finger already down, so a target that shows itself only during the drag
    // is found too. It has to be visible, but not reachable.
    if (All(onto).empty())
        GivesUp("There is no " + onto + " to drag " + thing + " onto" + ListAnswering());
    Ref<Object> target = All(onto).front();
    MovesTo([&] { return target ? MiddleOnScreen(*target) : finger; }, 0.5f);
    Lifts();
}

void Child::DragsTo(const std::string& thing, Vec2 place, Where from)
{
    Begins("drags " + thing + " to " + Written(place), from);
    Presses(FindsReachable(thing));
    MovesTo([&] { return OnScreen(place); }, 0.5f);
    Lifts();
}

void Child::Swipes(Vec2 from, Vec2 to, float seconds, Where at)
{
    Begins("swipes from " + Written(from) + " to " + Written(to), at);
    Presses(OnScreen(from));
    MovesTo([&] { return OnScreen(to); }, seconds);
    Lifts();
}

void Child::PressesBack(Where from)
{
    Begins("presses the back key", from);
    Input::BackKey();
    Frames(0.1f);
}

void Child::Waits(float seconds, Where from)
{
    where = from;
    // Doesn't join the list of deeds, but failures are reported at this line from now on.
    Frames(seconds);
}

void Child::WaitsFor(const std::string& what, const std::function<bool()>& condition, float atMost, Where from)
{
    Begins("waits for " + what, from);
    auto isTrue = [&]
    {
        // Any other exception goes through to the test.
        try
        {
            return condition();
        }
        catch (const NoneError&) // what it asks about is not there yet
        {
            return false;
        }
    };
    // The condition is asked before the first frame, so what already holds costs no time. After
    // each frame it is asked before the clock is, so coming true in the last frame still counts.
    for (double end = RealTime() + atMost; !isTrue(); Frame())
        if (RealTime() > end)
            GivesUp("Waited " + std::to_string(int(atMost)) + " s in vain for " + what + ListAnswering());
}

void Child::Opens(const std::string& scene, Where from)
{
    Begins("opens " + scene, from);
    Load(scene, false);
}

// ---- What it sees ----

bool Child::Sees(const std::string& thing) const
{
    // One in view is enough.
    std::vector<Ref<Object>> things = All(thing);
    return std::any_of(things.begin(), things.end(), [](const auto& one) { return IsInView(*one); });
}

// Sees() stands first because it makes sure that Finds() has an object to return.
bool Child::Rests(const std::string& thing) const { return Sees(thing) && !Finds<Object>(thing)->IsMoving(); }

std::vector<Ref<Object>> Child::All(const std::string& thing) const
{
    // Filled in the order of the tree, parents first; Finds() and Drags() take the first that
    // suits them.
    std::vector<Ref<Object>> found;
    EachObject(
        [&](const Object& object)
        {
            if (object.IsVisible() && Bears(object, thing))
                found.emplace_back(const_cast<Object&>(object));
        });
    return found;
}

std::vector<Ref<Object>> Child::WhatAnswers() const
{
    // Whether a finger can get there isn't asked: things that are covered or off the screen are
    // listed too.
    std::vector<Ref<Object>> found;
    EachObject(
        [&](const Object& object)
        {
            if (object.IsVisible() &&
                AnswersPress(object, callbacks::Press | callbacks::WidgetPress | callbacks::WidgetDrag) &&
                Shape(object).IsThere())
                found.emplace_back(const_cast<Object&>(object));
        });
    return found;
}

void Child::TakesPicture(const std::string& file, Where from)
{
    where = from;
    if (!SavePicture(file))
        GivesUp("The picture " + file + " can't be written");
}

std::string Child::ListAnswering() const
{
    // A set, so ten jars of one name are listed once.
    std::set<std::string> names;
    for (const Ref<Object>& object : WhatAnswers())
        names.insert(object->Name());
    std::string list = names.empty() ? "; nothing answers a finger" : "; there are";
    for (const std::string& name : names)
        list += " " + name;
    return list;
}

Vec2 Child::FindsReachable(const std::string& thing) const
{
    std::string trouble;
    // The first reachable one is taken. If there is none, the reason of the last one is told.
    for (const Ref<Object>& object : All(thing))
    {
        Reach reach = ReachOf(*object);
        if (reach.trouble.empty())
            return reach.screen;
        trouble = reach.trouble;
    }
    // Every unreachable object leaves a reason, so this is empty only if All() found nothing. The
    // walk below includes hidden objects and so tells "hidden" from "not there".
    if (trouble.empty())
    {
        trouble = "is not there" + ListAnswering();
        EachObject(
            [&](const Object& object)
            {
                if (Bears(object, thing))
                    trouble = "is hidden";
            });
    }
    // Doesn't return, so no place has to be made up here.
    GivesUp(thing + " " + trouble);
}

// ---- Finger and clock ----

void Child::Presses(Vec2 screen)
{
    finger = screen;
    Input::Down(0, finger);
    // The finger stays down for some frames, so that the game can notice it.
    Frames(0.1f);
}

void Child::MovesTo(const std::function<Vec2()>& screen, float seconds)
{
    Vec2 start = finger;
    // At 60 frames a second, 0.5 s make 30 steps.
    int steps = std::max(int(std::lround(seconds / frameLength)), 1);
    for (int i = 1; i <= steps; ++i)
    {
        // The target is asked for anew at each step, so one that moves is followed. The share of
        // the way is 1 at the last step, which thus ends where the target is then.
        finger = start + (screen() - start) * (float(i) / float(steps));
        Input::Move(0, finger);
        Frame();
    }
    Frames(0.1f); // what follows the finger arrives
}

void Child::Lifts()
{
    Input::Up(0);
    Frames(0.1f);
    // Taken after the frames above, so the 0.4 s in Taps() count from their end and not from the
    // release.
    lifted = RealTime();
}

void Child::Frames(float seconds)
{
    // Rounds to whole frames, but runs at least one: at 60 a second, 0.1 s make 6 and 0 s still
    // make 1.
    for (int left = std::max(int(std::lround(seconds / frameLength)), 1); left > 0; --left)
        Frame();
}

void Child::Frame()
{
    alarm(60); // a frame that doesn't end would hang the test
    // Set in every frame, as a test may fill or empty web at any time.
    Device::SetOnline(!web.empty());
    PassesFrame(frameLength);
    if (film)
        film->Look();
    // Once true it stays true, whatever later frames say.
    hasQuit |= Device::TakeQuit();
}

// While the constructor loads the scene this version runs even for a derived class, whose override
// isn't in force before its own part is built.
void Child::PassesFrame(float seconds) { RunFrame(seconds, false); }

void Child::Load(const std::string& scene, bool services)
{
    // Empty until the answer comes, then whether loading worked. The callback refers to this
    // variable, so the loop below waits for it.
    std::optional<bool> loaded;
    auto then = [&loaded](bool worked) { loaded = worked; };
    services ? StartApp(scene, then) : LoadScene(scene, LoadMode::Single, then);
    while (!loaded)
        Frame();
    if (!*loaded)
        GivesUp("The scene " + scene + " can't be loaded");
    Frames(0.1f); // nobody touches what has only just appeared
}

// ---- What goes wrong ----

void Child::Begins(const std::string& deed, Where from)
{
    constexpr size_t remembered = 5;
    where = from;
    // The sixth deed pushes out the first.
    if (deeds.size() == remembered)
        deeds.erase(deeds.begin());
    // Reads like "sandwich.cpp:12: taps Bread2", without the folders.
    deeds.push_back(std::filesystem::path(from.file_name()).filename().string() + ":" + std::to_string(from.line()) +
                    ": " + deed);
}

// A player's helper serves several steps: what came before tells which one it was.
std::string Child::LastDeeds() const
{
    std::string list = "\nWhat it did last:";
    for (const std::string& deed : deeds)
        list += "\n  " + deed;
    return deeds.empty() ? "" : list;
}

void Child::GivesUp(const std::string& why) const
{
    // The macro contains a return, which a function that never returns can't have; here it only
    // leaves the lambda.
    [&] { GTEST_FAIL_AT(where.file_name(), int(where.line())) << why << LastDeeds(); }();
    // Ends the test without a further message.
    throw testing::AssertionException(testing::TestPartResult(testing::TestPartResult::kFatalFailure, where.file_name(),
                                                              int(where.line()), why.c_str()));
}

void Child::HearsLog(LogLevel level, const std::string& text)
{
    if (level != LogLevel::Error)
        return;
    // Part of the text is enough, and each expectation is used up by one error: the same error
    // twice needs two.
    auto one = std::find_if(expected.begin(), expected.end(), [&](auto& part) { return text.find(part) != text.npos; });
    if (one != expected.end())
        expected.erase(one);
    else
        ADD_FAILURE_AT(where.file_name(), int(where.line())) << "An error was logged: " << text << LastDeeds();
}
