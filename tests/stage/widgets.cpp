/*
 * Tests the interface with simulated fingers. The fixture makes a camera and a canvas, and its
 * helpers build widgets and turn canvas places into pixels; each finger helper queues input and
 * runs a frame, in which the widgets react. Listeners write what they hear into one shared text,
 * which a test reads and empties at once. The cases cover layout by anchors and rows, who gets a
 * touch among overlapping canvases, windows and colliders, and the ready-made controls such as
 * lists, buttons and sliders.
 */
#include "stage/widgets.h"

#include "stage/physics.h"
#include "stage/scene.h"
#include "stage/time/frame.h"
#include "stage/touch/input.h"

#include <gtest/gtest.h>

namespace
{
// Writes down what a finger does to it.
class Listener : public Component
{
public:
    // Shared by all listeners, so the text shows the order of events across objects. It outlives a
    // test: what isn't fetched with Heard() would turn up in the next one.
    static inline std::string heard;
    static std::string Heard() { return std::exchange(heard, ""); }

protected:
    void Note(const std::string& what) { heard += (heard.empty() ? "" : " ") + object.Name() + ":" + what; }
    void WidgetDown(PointerEvent&) override { Note("down"); }
    void WidgetUp(PointerEvent&) override { Note("up"); }
    void WidgetClicked(PointerEvent&) override { Note("click"); }

    LOCAL_SCENE(Listener)
};

// Decides by itself what a drag means: sideways it is its own, else the list around it gets it.
class Picker : public Listener
{
protected:
    void WidgetDragBegin(PointerEvent&) override { Note("begin"); }
    void WidgetDrag(PointerEvent& event) override
    {
        Note("drag");
        // Compares the whole way since the press, not the last step. A drag that is exactly
        // diagonal stays with the item.
        if (std::abs(event.screen.y - event.pressedAt.y) > std::abs(event.screen.x - event.pressedAt.x))
            event.HandOnTo(object.GetInParents<ScrollView>()->object);
    }
    void WidgetDragEnd(PointerEvent&) override { Note("end"); }

    LOCAL_SCENE(Picker, FROM(Listener))
};

// Gives the finger to what it has pulled out.
class Dispenser : public Listener
{
public:
    Ref<Object> thing;

protected:
    void WidgetDown(PointerEvent& event) override
    {
        // Notes the press first, so "down" is heard although the finger then belongs to the other
        // thing.
        Listener::WidgetDown(event);
        Pointer::HandTo(*thing);
    }

    LOCAL_SCENE(Dispenser, FROM(Listener))
};

// Counts drags that reach it as a plain object and not as a widget, so it shows whether a touch
// got through to the world or was handed over.
class PulledOut : public Component
{
public:
    int drags = 0;

private:
    void Dragged() override { ++drags; }

    LOCAL_SCENE(PulledOut)
};

void ExpectNear(Vec2 a, Vec2 b, const std::string& what = "")
{
    EXPECT_NEAR(a.x, b.x, 0.01f) << what;
    EXPECT_NEAR(a.y, b.y, 0.01f) << what;
}

class Widgets : public testing::Test
{
protected:
    // Without a camera set otherwise, canvas units are 1.44 pixels of a screen that is 1080 high.
    Widgets()
    {
        camera = CreateObject("Camera").Add<Camera>();
        canvas = CreateObject("Canvas").Add<Canvas>();
    }
    ~Widgets() override { EndStage(); }

    Widget& Make(const std::string& name, Object& parent, Vec2 at, Vec2 size)
    {
        // The size is set before the place; both are in canvas units, and with the anchors a new
        // widget has, the place counts from the parent's centre.
        auto& widget = CreateObject(name, parent).Add<Widget>();
        widget.SetSize(size);
        widget.SetAnchored(at);
        return widget;
    }
    template <class T> T& Make(const std::string& name, Object& parent, Vec2 at, Vec2 size)
    {
        return Make(name, parent, at, size).object.template Add<T>();
    }

    static void Frames(int count = 1)
    {
        for (int i = 0; i < count; ++i)
            RunFrame(1 / 60.f, false);
    }
    // Canvas places count from the centre, so {0, 100} is 144 pixels above the middle, at 684.
    // This fits only a canvas whose view fills the screen.
    static Vec2 OnScreen(Vec2 canvasPlace) { return canvasPlace * 1.44f + Vec2(Screen::Width() / 2, 540); }
    static void Press(Vec2 place)
    {
        // Input is only taken in when a frame runs, so without the frame a Down and an Up would
        // arrive together.
        Input::Down(0, OnScreen(place));
        Frames();
    }
    static void Move(Vec2 place)
    {
        Input::Move(0, OnScreen(place));
        Frames();
    }
    static void Lift()
    {
        Input::Up(0);
        Frames();
    }
    static void Tap(Vec2 place)
    {
        // 25 frames are about 0.4 seconds. Tests that want a quick second tap use TapAgain(),
        // which doesn't wait.
        Frames(25); // not a double tap
        TapAgain(place);
    }
    static void TapAgain(Vec2 place)
    {
        Press(place);
        Lift();
    }

    Ref<Camera> camera;
    Ref<Canvas> canvas;
};
} // namespace

TEST_F(Widgets, AnchorsHoldWhateverTheParentsSize)
{
    struct Case
    {
        Vec2 min, max, pivot, at, delta;
        Vec2 centre, size;         // in a parent of 1000 x 750 around its centre
        Vec2 wideCentre, wideSize; // in one of 1500 x 750
    };
    // In the second case the corner of the parent is at (500, 375). The pivot, here the child's
    // own upper right corner, lies 10 inside it at (490, 365), so the centre is at (440, 340);
    // with the wider parent everything moves 250 to the right. In the last, the anchors span 0.2
    // to 0.6 of 1000, which makes 400.
    const Case cases[] = {
        {{0.5, 0.5}, {0.5, 0.5}, {0.5, 0.5}, {10, 20}, {100, 50}, {10, 20}, {100, 50}, {10, 20}, {100, 50}},
        {{1, 1}, {1, 1}, {1, 1}, {-10, -10}, {100, 50}, {440, 340}, {100, 50}, {690, 340}, {100, 50}},
        {{0, 0}, {1, 1}, {0.5, 0.5}, {0, 0}, {-100, 0}, {0, 0}, {900, 750}, {0, 0}, {1400, 750}},
        {{0, 0}, {1, 0}, {0, 0}, {30, 0}, {-60, 80}, {0, -335}, {940, 80}, {0, -335}, {1440, 80}},
        {{0.2, 0.5}, {0.6, 0.5}, {0.5, 0}, {0, 0}, {0, 80}, {-100, 40}, {400, 80}, {-150, 40}, {600, 80}},
    };
    Widget& parent = Make("Parent", canvas->object, {77, 5}, {1000, 750});
    for (const Case& one : cases)
    {
        parent.SetSize({1000, 750});
        Widget& child = Make("Child", parent.object, {0, 0}, {1, 1});
        child.SetAnchors(one.min, one.max);
        child.SetPivot(one.pivot);
        child.SetSizeDelta(one.delta);
        child.SetAnchored(one.at);
        // Fills the child completely, so its centre and size are those of the child, and a change
        // of the parent has to pass through two levels to show.
        Widget& inner = Make("Inner", child.object, {0, 0}, {1, 1});
        inner.SetAnchors({0, 0}, {1, 1});
        inner.SetSizeDelta({0, 0});
        // Measured within the parent, so the parent's own place doesn't count.
        auto centre = [&] { return Vec2(parent.object.ToLocal(inner.WorldCentre())); };
        std::string what = "case " + std::to_string(&one - cases);
        ExpectNear(centre(), one.centre, what);
        ExpectNear(inner.Size(), one.size, what);
        parent.SetSize({1500, 750});
        ExpectNear(centre(), one.wideCentre, what);
        ExpectNear(inner.Size(), one.wideSize, what);
        // The anchored place is what was set and must not change when the parent's size does.
        ExpectNear(child.Anchored(), one.at, what);
    }
}

TEST_F(Widgets, ThePlaceInTheWorldIsTheTruth)
{
    camera->size = 10;
    camera->object.SetPosition(Vec3(3, 0, -10));
    Frames();
    Widget& widget = Make("Widget", canvas->object, {75, 0}, {150, 75});
    // The camera's size is half the height of its view: 20 units of the world are 750 of the
    // canvas, and the camera stands at x = 3, so 75 units to the right is 5.
    ExpectNear(widget.WorldCentre(), {5, 0}); // 75 units are now 2 of the world
    EXPECT_NEAR(widget.WorldRect().width, 4, 1e-4);
    widget.object.SetPosition(Vec2(3, 2));
    ExpectNear(widget.Anchored(), {0, 75});
    // Moving to another widget keeps it in the world, also its size where it was stretched.
    Widget& other = Make("Other", canvas->object, {-200, 100}, {50, 50});
    widget.SetAnchors({0, 0}, {1, 1});
    Vec2 centre = widget.WorldCentre(), size = widget.Size();
    // The anchors are stretched now, so without care the size would follow from the new parent of
    // 50 by 50.
    widget.object.SetParent(other.object);
    ExpectNear(widget.WorldCentre(), centre);
    ExpectNear(widget.Size(), size);
    // A copy takes its place by the anchors.
    Ref<Widget> copy = Copy(widget.object, canvas->object).Get<Widget>();
    ExpectNear(copy->Anchored(), widget.Anchored());
    // With anchors from 0 to 1, the size less the parent's is what the anchors store, and it has
    // to be the same under both parents although their sizes differ.
    ExpectNear(copy->Size() - Vec2(canvas->Get<Widget>()->Size()), widget.Size() - other.Size());
}

TEST_F(Widgets, KeepThePressFromWhatLiesBehind)
{
    auto behind = [&](Ref<Object> parent)
    {
        Object& thing = CreateObject("Thing", parent);
        // On the canvas a radius counts in canvas units, in the world in world units. The 1.5 are
        // about 112 canvas units here, so the ball reaches well beyond the sign.
        thing.Add<CircleCollider>().radius = parent ? 100.f : 1.5f;
        return Ref<PulledOut>(thing.Add<PulledOut>());
    };
    Ref<PulledOut> ball = behind({});
    Make<Picture>("Sign", canvas->object, {0, 0}, {40, 40}).sprite = Sprite::Named("common/star-full");
    Frames(2);
    auto hears = [&](const Ref<PulledOut>& thing, Vec2 at)
    {
        // Set back for each press, so an earlier one can't pass for this one.
        thing->drags = 0;
        Press(at);
        Frames();
        Lift();
        return thing->drags > 0;
    };
    EXPECT_FALSE(hears(ball, {0, 0}));
    EXPECT_TRUE(hears(ball, {60, 0})); // beside the sign
    // A child of the sign is drawn over it, so the sign doesn't keep the press from it.
    Ref<PulledOut> onIt = behind(FindObject("Sign"));
    Frames(2);
    EXPECT_TRUE(hears(onIt, {0, 0}));
    Picture& seal = Make<Picture>("Seal", canvas->object, {0, 0}, {20, 20}); // over both
    seal.sprite = Sprite::Named("common/star-full");
    EXPECT_FALSE(hears(onIt, {0, 0}));
    // The seal reaches only 10 from the centre, so this place lies beside it but still on the
    // thing.
    EXPECT_TRUE(hears(onIt, {15, 15}));
    seal.object.SetChildIndex(0); // behind the sign, on the same canvas
    EXPECT_TRUE(hears(onIt, {0, 0}));
    seal.object.Hide();
    FindObject("Sign")->layer = ObjectLayer("Item"); // no longer interface
    // The thing on the sign would take the press before the ball, so it has to be off.
    onIt->SwitchOff();
    EXPECT_TRUE(hears(ball, {0, 0}));
}

TEST_F(Widgets, AFingerMeansWhatIsDrawnLast)
{
    auto cover = [&](Canvas& on, const char* name)
    {
        Make<Picture>(name, on.object, {0, 0}, {100, 100}).sprite = Sprite::Named("common/star-full");
        Frames(2);
        return WidgetAt(OnScreen({0, 0}))->Name();
    };
    canvas->order = 900;
    EXPECT_EQ(cover(*canvas, "PopUp"), "PopUp");
    Camera& overlay = CreateObject("Overlay").Add<Camera>();
    overlay.object.SetPosition(Vec2(0, 100));
    // The depth of the camera counts before the order of the canvas: the tools win although the
    // other canvas has order 900.
    overlay.depth = 10;
    Canvas& tools = CreateObject("Tools").Add<Canvas>();
    tools.camera = overlay;
    EXPECT_EQ(cover(tools, "Tool"), "Tool");
}

TEST_F(Widgets, AFigureStandsOnTheCanvasAsInTheWorld)
{
    Object& stand = CreateObject("Stand", canvas->object);
    stand.Add<Stand>();
    Object& figure = CreateObject("Figure");
    CreateObject("Head", figure).SetLocalPosition(Vec2(0, 2));
    Frames();
    auto height = [](Object& tree) { return tree.Child("Head")->Position().y - tree.Position().y; };
    // 2 units are 200 canvas units, of 750 to the view's 10.
    for (const Ref<Object>& copy : {Ref<Object>(Copy(figure, stand)), Ref<Object>(Copy(stand, canvas->object))})
    {
        Frames();
        Ref<Object> on = copy->Name() == "Stand" ? copy->Child(0) : copy;
        EXPECT_NEAR(height(*on), 200 * 10 / 750.f, 1e-3);
        // The stand scales the figure but leaves it an ordinary object.
        EXPECT_FALSE(on->Get<Widget>());
    }
}

TEST_F(Widgets, AFigureAnswersWhereItsListShowsIt)
{
    ScrollView& list = Make<ScrollView>("List", canvas->object, {0, 0}, {200, 200});
    list.SetContent(Make("Content", list.object, {0, 0}, {200, 1500}));
    Object& stand = CreateObject("Stand", list.content->object);
    stand.Add<Stand>();
    Object& figure = CreateObject("Figure", stand);
    // The figure reaches 200 up from the middle, but the list shows only 100, so a press at 150 is
    // on the collider and still must not count.
    figure.Add<BoxCollider>().size = {1, 4}; // 400 canvas units high
    auto& toy = figure.Add<PulledOut>();
    // The count isn't set back between the presses, so the one that must not be heard has to come
    // first.
    for (float y : {150.f, 50.f})
    {
        Press({0, y});
        Frames();
        Lift();
        EXPECT_EQ(toy.drags > 0, y < 100) << y;
    }
}

TEST_F(Widgets, ACanvasFillsTheOneItComesToLieOnWhateverThatBecomes)
{
    Object& original = CreateObject("Original");
    original.Add<Canvas>(); // as large as the view was when its template was read
    // Narrows the outer canvas, so a copy that kept its own old size would differ from it.
    camera->viewport = {0, 0, 0.75f, 1};
    Frames();
    Widget& inner = *Copy(original, canvas->object).Get<Widget>();
    EXPECT_EQ(inner.Size(), canvas->Get<Widget>()->Size());
    camera->viewport = {0, 0, 1, 1};
    Frames();
    EXPECT_EQ(inner.Size(), canvas->Get<Widget>()->Size());
    ExpectNear(inner.Anchored(), {0, 0});
}

TEST_F(Widgets, ScenesAndTemplatesFillTheirCanvas)
{
    // Ends the stage the fixture has made, so camera and canvas must not be used below. The
    // destructor ends it once more.
    EndStage();
    LoadScene("WidgetPlaces");
    Frames();
    // The view is 20 units high around (4, 2); its left edge lies 10 times the aspect away.
    Ref<Object> panel = FindObject("Panel"), card = panel->Child("Card");
    // The 750 canvas units now span 20 of the world, so places in the scene, given in canvas
    // units, are multiplied by unit.
    float left = 4 - 10 * Screen::Aspect(), unit = 20 / 750.f;
    ExpectNear(panel->Position(), {left, 2});
    ExpectNear(card->Get<Widget>()->Size(), {260, 100});
    // The centre of the card lies 150 units right of the panel and 190 above it.
    ExpectNear(card->Position(), {left + 150 * unit, 2 + 190 * unit});
    ExpectNear(card->Child("Corner")->Position(), {left + 275 * unit, 2 + 95 * unit});
    ExpectNear(card->Child("Caption")->Get<Widget>()->Size(), {260, 100});
    ExpectNear(panel->Child("Dot3")->Get<Widget>()->Anchored(), {80, 20});
}

TEST_F(Widgets, AFingerPressesClicksAndLetsGo)
{
    Make<Listener>("Behind", canvas->object, {0, 0}, {200, 200});
    Listener& front = Make<Listener>("Front", canvas->object, {50, 0}, {100, 100});
    Make("Icon", front.object, {0, 0}, {300, 20}).object.Add<Picture>(); // reaches out; a touch on it is its parent's
    Tap({20, 0});
    EXPECT_EQ(Listener::Heard(), "Front:down Front:up Front:click");
    // The icon reaches from -100 to 200 and is only 20 high. Here the finger is outside Front but
    // on its icon, so the parent hears it and not the widget behind.
    Tap({-90, 0});
    EXPECT_EQ(Listener::Heard(), "Front:down Front:up Front:click");
    Press({-50, 50});
    // The finger has gone farther than a tap may, but it is still over the widget, so the click
    // comes.
    Move({-20, 50}); // nobody answers drags
    Lift();
    EXPECT_EQ(Listener::Heard(), "Behind:down Behind:up Behind:click");
    Press({20, 0});
    Move({300, 300});
    // Lifted elsewhere, the press ends with an up but without a click.
    Lift();
    EXPECT_EQ(Listener::Heard(), "Front:down Front:up");
    Press({20, 0});
    front.object.Hide();
    // A widget hidden during a press gets neither the up nor the click.
    Lift();
    EXPECT_EQ(Listener::Heard(), "Front:down");

    canvas->object.Add<Fade>().answers = false;
    Tap({20, 0});
    EXPECT_EQ(Listener::Heard(), "");
}

TEST_F(Widgets, WhatAWindowCutsOffIsNotThere)
{
    Window& window = Make<Window>("Window", canvas->object, {0, 0}, {100, 100});
    Make<Listener>("Wide", window.object, {0, 0}, {400, 50});
    // The window reaches from -50 to 50 while the widget goes on to 200, so 49 is inside and 55 is
    // cut off.
    Tap({49, 0});
    EXPECT_EQ(Listener::Heard(), "Wide:down Wide:up Wide:click");
    Tap({55, 0});
    EXPECT_EQ(Listener::Heard(), "");
    // A canvas of a higher order lies over all of a lower one.
    Canvas& lower = CreateObject("Lower").Add<Canvas>();
    lower.order = -1;
    Make<Listener>("Under", lower.object, {0, 0}, {400, 50});
    Tap({49, 0});
    // The cut off part doesn't block either: the touch goes through to the canvas below.
    Tap({55, 0});
    EXPECT_EQ(Listener::Heard(), "Wide:down Wide:up Wide:click Under:down Under:up Under:click");
}

TEST_F(Widgets, ASecondTapMeansNothingThatCameWithTheFirst)
{
    Listener &next = Make<Listener>("Next", canvas->object, {0, 0}, {100, 100}),
             &second = Make<Listener>("Second", canvas->object, {0, 0}, {100, 100});
    for (bool isQuick : {true, false})
    {
        second.object.Hide();
        next.object.Show();
        Tap({0, 0});
        Listener::Heard();
        next.object.Hide();
        second.object.Show();
        // Six frames are a tenth of a second, quick enough to belong to the first tap. Half a
        // second later it is a tap of its own.
        Frames(isQuick ? 6 : 30);
        TapAgain({5, 0});
        EXPECT_EQ(Listener::Heard(), isQuick ? "" : "Second:down Second:up Second:click");
    }
    Tap({0, 0});
    TapAgain({0, 0});
    // On the same widget, which was there for both, a quick second tap counts in full.
    EXPECT_EQ(Listener::Heard(), "Second:down Second:up Second:click Second:down Second:up Second:click");

    second.object.Hide(); // a list that is still on its way
    // Nothing is there to be hit, so this tap has no effect and must not make the next one void.
    Tap({0, 0});
    second.object.Show();
    Frames(6);
    TapAgain({5, 0});
    EXPECT_EQ(Listener::Heard(), "Second:down Second:up Second:click") << "the first one has done nothing";
}

TEST_F(Widgets, ADragScrollsTheListOrIsTheItems)
{
    ScrollView& list = Make<ScrollView>("List", canvas->object, {0, 0}, {200, 200});
    Widget& content = Make("Content", list.object, {0, 0}, {200, 1500});
    list.SetContent(content);
    list.SetVerticalPlace(1);
    // Place 1 shows the top: the content is 1300 higher than the list, so its centre lies half of
    // that, 650, below the middle. The button at 650 in it is then at 0.
    EXPECT_NEAR(content.Anchored().y, -650, 1e-3);
    Make<Button>("Button", content.object, {0, 650}, {200, 90});
    Make<Picker>("Picker", content.object, {0, 740}, {200, 90});

    // From a button: the list follows the finger and no click comes.
    int clicks = 0;
    content.object.GetInChildren<Button>()->Clicked.Add(&list, [&] { ++clicks; });
    Press({0, 0});
    Move({0, 5}); // less than 10 pixels
    EXPECT_NEAR(list.VerticalPlace(), 1, 1e-4);
    Move({0, 40});
    // The 5 units before the drag began don't count: 40 - 5 = 35, and -650 + 35 is -615.
    EXPECT_NEAR(content.Anchored().y, -615, 1);
    for (int i = 0; i < 5; ++i)
        Move({0, 40});
    Lift();
    EXPECT_EQ(clicks, 0);
    // Stops the list from rolling on, so the button is still under the next tap.
    list.velocity = {0, 0};
    Frames(60);
    EXPECT_EQ(content.object.Child("Button")->Scale(), Vec3(1)); // it isn't pressed any more
    Tap({0, 40});
    EXPECT_EQ(clicks, 1);

    // From an item that decides: sideways it keeps the drag, upwards it hands it on.
    list.SetVerticalPlace(1);
    Press({0, 90});
    // The press lasts until the lift and the drag stays with the item, so the list must not move.
    Move({30, 90});
    Lift();
    EXPECT_EQ(Listener::Heard(), "Picker:down Picker:begin Picker:drag Picker:up Picker:end");
    EXPECT_NEAR(list.VerticalPlace(), 1, 1e-4);
    Press({0, 60});
    Move({0, 80});
    Move({0, 120});
    Move({0, 160});
    // Once handed on, the item gets an up and nothing more; no end follows, and the later moves
    // are the list's.
    EXPECT_EQ(Listener::Heard(), "Picker:down Picker:begin Picker:drag Picker:up");
    // The finger went from 60 to 160, so the content is 100 higher than at the top, -650 + 100.
    EXPECT_NEAR(content.Anchored().y, -550, 1);

    // Let go in a swing it rolls on, and comes to rest at its end.
    Move({0, 300});
    Move({0, 500});
    Lift();
    float before = list.VerticalPlace();
    Frames(5);
    // A tenth of the way is 130 units, covered without a finger.
    EXPECT_LT(list.VerticalPlace(), before - 0.1f);
    Frames(600);
    EXPECT_NEAR(list.VerticalPlace(), 0, 1e-3);
    EXPECT_EQ(list.velocity, Vec2(0));
}

TEST_F(Widgets, AListStandsStillUnderWhatWasPulledOut)
{
    ScrollView& list = Make<ScrollView>("List", canvas->object, {0, 0}, {200, 200});
    list.SetContent(Make("Content", list.object, {0, 0}, {200, 1500}));
    auto& entry = Make<Dispenser>("Entry", list.content->object, {0, 0}, {100, 100});
    entry.thing = CreateObject("Thing");
    // It has no collider and no widget, so only the handing over can bring it drags.
    auto& thing = entry.thing->Add<PulledOut>();
    Press({0, 0});
    Move({0, 60});
    Move({0, 5});
    Lift();
    EXPECT_EQ(thing.drags, 2);
    // The list around the entry would otherwise take the finger and scroll by about 60.
    EXPECT_NEAR(list.content->Anchored().y, 0, 1e-3);
    EXPECT_EQ(Listener::Heard(), "Entry:down Entry:up"); // not clicked
    Tap({0, 80});
    Press({0, 80}); // the next finger scrolls
    Move({0, 20});
    EXPECT_LT(list.content->Anchored().y, -20);
    Lift();
}

TEST_F(Widgets, ButtonsGiveWayAndComeBackExactly)
{
    Button& button = Make<Button>("Button", canvas->object, {0, 0}, {100, 100});
    button.object.SetScale({0.7f, 0.7f, 1});
    Press({0, 0});
    EXPECT_LT(button.object.Scale().x, 0.69f);
    Frames(10);
    // A pressed button shrinks to 0.92 of its own scale, not of 1.
    EXPECT_NEAR(button.object.Scale().x, 0.7f * 0.92f, 0.01f);
    Lift();
    Frames(60);
    // Exactly equal, so repeated presses can't make the button drift in size.
    EXPECT_EQ(button.object.Scale(), Vec3(0.7f, 0.7f, 1));

    // While a game tweens it, the tween has the last word.
    int clicks = 0;
    button.Clicked.Add(&button, [&] { ++clicks; });
    button.object.ScaleTo(1.5f, 0.2f);
    Tap({0, 0});
    Frames(60);
    // The button must return to the 1.5 the tween has left and not to the 0.7 it remembered from
    // the press before.
    EXPECT_EQ(button.object.Scale(), Vec3(1.5f));
    button.SetAnswers(false);
    Tap({0, 0});
    EXPECT_EQ(clicks, 1);
}

TEST_F(Widgets, OneToggleOfAGroupIsOn)
{
    auto& group = canvas->object.Add<ToggleGroup>();
    Toggle& a = Make<Toggle>("A", canvas->object, {-100, 0}, {100, 100});
    Toggle& b = Make<Toggle>("B", canvas->object, {100, 0}, {100, 100});
    a.group = b.group = group;
    Tap({-100, 0});
    EXPECT_TRUE(a.isOn);
    Tap({100, 0});
    // A toggle that is on stays on when tapped again, unless the group allows none.
    Tap({100, 0}); // one stays on
    EXPECT_TRUE(b.isOn && !a.isOn);
    group.mayBeNone = true;
    Tap({100, 0});
    EXPECT_FALSE(b.isOn);
}

TEST_F(Widgets, SlidersAndDropDownListsFollowTheFinger)
{
    Slider& slider = Make<Slider>("Slider", canvas->object, {0, 200}, {200, 40});
    slider.max = 10;
    slider.handle = Make("Knob", slider.object, {0, 0}, {20, 20}).object;
    Press({50, 200});
    // The slider spans -100 to 100, so 50 is three quarters of the way, and of 10 that is 7.5.
    EXPECT_NEAR(slider.value, 7.5f, 1e-3);
    // Leaves the slider in both directions: it keeps the finger it was pressed with, and the value
    // stops at its lower end.
    Move({-300, 0});
    Lift();
    EXPECT_EQ(slider.value, 0);
    ExpectNear(slider.handle->Get<Widget>()->WorldCentre(), slider.object.ToWorld(Vec3(-100, 0, 0)));

    Dropdown& choice = Make<Dropdown>("Choice", canvas->object, {0, 0}, {200, 40});
    choice.SetOptions({"one", "two", "three"});
    choice.list = Make("List", choice.object, {0, -100}, {200, 120}).object;
    // The entry is the pattern for the others, which follow downwards. On the canvas they lie at
    // -60, -100 and -140, so the tap at -140 takes the third, value 2.
    choice.entry = Make<Button>("Entry", *choice.list, {0, 40}, {200, 40}).object;
    choice.Open(false);
    Tap({0, 0});
    EXPECT_TRUE(choice.list->IsShown());
    Tap({0, -140});
    EXPECT_EQ(choice.value, 2);
    EXPECT_FALSE(choice.list->IsShown());
    Tap({0, 0});
    Tap({0, 300}); // beside it
    // A tap outside closes the list and leaves the choice as it was.
    EXPECT_FALSE(choice.list->IsShown());
    EXPECT_EQ(choice.value, 2);
}

TEST_F(Widgets, TellWhetherTheFingerIsOverTheInterface)
{
    Widget& panel = Make("Panel", canvas->object, {0, 0}, {100, 100});
    Make<Listener>("Unseen", canvas->object, {200, 0}, {100, 100});
    Press({0, 0});
    // A bare widget without a picture doesn't count as interface.
    EXPECT_FALSE(Pointer::IsOverWidget());
    Picture& picture = panel.object.Add<Picture>();
    // No frame runs between these checks, so the answer has to come from the present state of the
    // widgets.
    EXPECT_TRUE(Pointer::IsOverWidget());
    picture.color.a = 0;
    EXPECT_FALSE(Pointer::IsOverWidget());
    picture.color.a = 1;
    panel.object.layer = 2; // another object layer
    EXPECT_FALSE(Pointer::IsOverWidget());
    panel.object.layer = 0;
    Move({200, 0});
    // A listener answers touches, but nothing is drawn there, so this is not over the interface.
    EXPECT_FALSE(Pointer::IsOverWidget());
    Lift();
}

TEST_F(Widgets, RowsFollowTheirShownChildren)
{
    Row& row = Make<Row>("Row", canvas->object, {0, 0}, {10, 10});
    row.padding = {5, 0, 5, 0};
    Widget& a = Make("A", row.object, {0, 0}, {100, 40});
    Widget& b = Make("B", row.object, {0, 0}, {60, 20});
    Widget& c = Make("C", row.object, {0, 0}, {60, 20});
    // A corner as pivot must not shift the child: the row goes by its rectangle.
    b.SetPivot({0, 0});
    auto middle = [&](const Widget& child) { return Vec2(row.object.ToLocal(child.WorldCentre())); };
    Frames();
    // The widest child with padding on both sides gives 110. The heights 40, 20 and 20 with two
    // gaps of 10 give 100.
    ExpectNear(row.Get<Widget>()->Size(), {110, 100});
    ExpectNear(middle(a), {0, 30});
    ExpectNear(middle(b), {0, -10});
    ExpectNear(middle(c), {0, -40});

    a.object.Hide();
    row.direction = Row::Direction::Horizontal;
    Frames();
    // The hidden child takes neither room nor a gap: 60 + 10 + 60 and the padding make 140.
    ExpectNear(row.Get<Widget>()->Size(), {140, 20});
    ExpectNear(middle(b), {-35, 0});
    c.SetAnchored({500, 0}); // a game may move what lies in it
    Frames();
    // The row sets its children anew only when something about it changes, so the place given by
    // hand stays.
    ExpectNear(c.Anchored(), {500, 0});

    a.object.Show();
    row.direction = Row::Direction::Grid;
    Frames();
    // Each cell is 100 by 40. Two columns with a gap and the padding make 220, two rows with a gap
    // make 90.
    ExpectNear(row.Get<Widget>()->Size(), {220, 90});
    ExpectNear(middle(b), {55, 25});
    ExpectNear(middle(c), {-55, -25});

    Destroy(Ref<Object>(b.object));
    Frames();
    // Two children are left and fit in one line of the grid. b must not be used any more.
    ExpectNear(row.Get<Widget>()->Size(), {220, 40});
}

TEST_F(Widgets, BetweenTwoOfARowAFingerMeansTheNearerOne)
{
    Row& row = Make<Row>("Row", canvas->object, {0, 0}, {100, 100});
    row.gap = 20;
    Make<Listener>("Upper", row.object, {0, 0}, {100, 40});
    Make<Listener>("Lower", row.object, {0, 0}, {100, 40});
    // The gap reaches from -10 to 10. At 4 the finger is 6 away from the upper one and 14 from the
    // lower.
    Tap({0, 4});
    EXPECT_EQ(Listener::Heard(), "Upper:down Upper:up Upper:click");
    Tap({0, -4});
    EXPECT_EQ(Listener::Heard(), "Lower:down Lower:up Lower:click");
}

TEST_F(Widgets, TweensBeginWhereTheWidgetIs)
{
    Widget& widget = Make("Widget", canvas->object, {0, 0}, {100, 100});
    widget.MoveXTo(100, 0.1f).Delay(0.1f);
    widget.SetAnchored({50, 7});
    // Still within the delay of six frames, so the tween must not have touched the place set by
    // hand.
    Frames(3);
    ExpectNear(widget.Anchored(), {50, 7});
    Frames(12);
    // Only x is tweened, so y keeps the 7 it was given after the tween was made.
    ExpectNear(widget.Anchored(), {100, 7});
    widget.MoveBy({-10, 5}, 0.1f);
    Frames(8);
    ExpectNear(widget.Anchored(), {90, 12});
}
