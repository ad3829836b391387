/*
 * Plays a game with made-up touches and counts the rounds that end. Gestures end in Touches, which
 * moves a finger and lets frames pass through Rests; Rests compares scenes and feasts with the
 * frame before, adds to the rounds and reopens the game when it has been left. EndsRound and Obeys
 * go on until that count has grown or their time is up. Reading the hint hand takes frames as
 * well, because ShowsTap and WayOf watch it move. Choices come from one seeded generator, so an
 * added or dropped draw changes all later play for that seed.
 */
#include "everything/restless-child.h"

#include "menus/double-tap-to-back.h"
#include "stage/physics.h"
#include "stage/scene.h"
#include "stage/time/frame.h"
#include "stage/touch/input.h"
#include "stage/widgets.h"
#include "toolkit/baking/baking-step.h"
#include "toolkit/customers/feast.h"
#include "toolkit/lists/pages.h"
#include "toolkit/lists/side-list.h"

#include <gtest/gtest.h>

using Yumvale::Baking::BakingStep;

namespace
{
constexpr float frameRate = 30;

// Shared by all children and never set back, so each child remembers the value it last saw and
// looks only for a difference.
int scenesBegun = 0;
SceneChangeStep countScenes([] { ++scenesBegun; });

Vec2 OnScreen(const Object& object) { return Camera::Main()->ToScreen(object.Position()); }

// Its fingertip. On a canvas that isn't where the picture stands.
Vec2 TipOf(const Object& hand)
{
    Ref<Widget> widget = hand.Get<Widget>();
    if (!widget)
        return OnScreen(hand);
    Area area = widget->WorldRect();
    // The fingertip lies 14% along the picture's width and 93% along its height: an area at (100,
    // 50), 200 wide and 100 high, gives (128, 143).
    return widget->OnCanvas()->Eye()->ToScreen(Vec3(area.x + area.width * 0.14f, area.y + area.height * 0.93f, 0));
}
} // namespace

// The base is built before the members, so scenes that begin while it is built are already in
// scenesBefore and don't count as a round.
RestlessChild::RestlessChild(const std::string& game, unsigned seed, float aspect)
    : Child(game, {.aspect = aspect, .seed = seed, .frameRate = frameRate}), game(game), random(seed),
      scenesBefore(scenesBegun), activeBefore(ActiveScene())
{
}

void RestlessChild::Plays(int touches)
{
    Way ofHand;
    for (int touch = 0; touch < touches; ++touch)
    {
        // Watching the hand can take 60 looks of 2 frames, 4 seconds of play, so one way serves
        // ten touches. While it isn't empty, about one touch in four copies it.
        if (touch % 10 == 0)
            ofHand = WayOf(Hand(true));
        Touches(!ofHand.empty() && Random(4) == 0 ? ofHand : AnyWay());
    }
}

bool RestlessChild::EndsRound(float withinMinutes)
{
    int before = rounds;
    for (double end = RealTime() + 60 * withinMinutes; rounds == before && RealTime() < end;)
    {
        // Waits for a visible hand for at most 240 frames, 8 seconds, and stops early when one
        // comes.
        for (int frame = 0; frame < 8 * frameRate && !Hand(false); frame += 5)
            Rests(5);
        Way shown = WayOf(Hand(false));
        // Even with a hand in sight, one turn in four is ten random touches, which can get past a
        // place where copying the hand changes nothing.
        shown.empty() || Random(4) == 0 ? Plays(10) : Touches(shown);
    }
    return rounds > before;
}

bool RestlessChild::Obeys(float withinMinutes)
{
    int before = rounds;
    // The pause stands in the loop's own step, because without a hand neither ShowsTap nor WayOf
    // lets a frame pass. Time is checked between gestures only, so the last one may run over.
    for (double end = RealTime() + 60 * withinMinutes; rounds == before && RealTime() < end; Rests(3))
        if (Ref<Picture> hand = Hand(false); ShowsTap(hand))
            MindsWish(TipOf(hand->object)), Follows({TipOf(hand->object)});
        else if (Way shown = WayOf(hand); !shown.empty())
            MindsWish(shown.front()), Follows(shown);
    return rounds > before;
}

// What the hand takes is what somebody has wished for.
void RestlessChild::MindsWish(Vec2 place)
{
    Ref<Object> under = WidgetAt(place);
    if (Ref<Common::ListEntry> entry = under ? under->GetInParents<Common::ListEntry>() : nullptr)
        MindsList(*entry);
    if (Ref<BakingStep> step = under ? under->GetInParents<BakingStep>() : nullptr; step && step->Wished() >= 0)
    {
        // Wished() is compared with a place among the direct children of "Entries", so this climbs
        // from whatever part was hit up to that child. It relies on such an ancestor being there.
        while (under->Parent()->Name() != "Entries")
            under = under->Parent();
        EXPECT_EQ(under->ChildIndex(), step->Wished()) << step->object.Name();
        ++wishesGranted;
    }
    MindsThought(place);
}

void RestlessChild::MindsList(const Common::ListEntry& entry)
{
    Ref<Common::SideList> list = entry.object.GetInParents<Common::SideList>();
    Ref<Common::Pages> pages = list ? list->object.GetInParents<Common::Pages>() : nullptr;
    std::set<std::string> wished;
    // Only wishes that this very list offers count. One that belongs to another list asks nothing
    // of this entry, and with none left there is no check.
    for (const Sprite& look : pages ? pages->wishes : std::vector<Sprite>())
        if (list->Offering(look))
            wished.insert(look.Name());
    if (wished.empty())
        return;
    EXPECT_TRUE(wished.contains(entry.Shown().Name())) << entry.Shown().Name() << " for " << *wished.begin();
    ++wishesGranted;
}

// Where what a guest thinks of stands itself.
void RestlessChild::MindsThought(Vec2 place)
{
    constexpr float reach = 130; // pixels
    Ref<Picture> thought = Finds<Picture>("Wished");
    if (!thought || !thought->sprite)
        return;
    std::vector<float> distances;
    // Looks for the same sprite elsewhere on the screen, leaving out the thought itself, whose
    // name starts with "Wished".
    for (const Ref<Picture>& picture : FindAll<Picture>())
        if (Vec2 middle = MiddleOnScreen(picture->object);
            picture->sprite == thought->sprite && !picture->object.Name().starts_with("Wished") && IsOnScreen(middle))
            distances.push_back(glm::distance(middle, place));
    if (distances.empty())
        return;
    // The nearest one decides: with distances of 90 and 300 pixels the touch passes, as 90 is
    // below 130.
    EXPECT_LT(std::ranges::min(distances), reach) << thought->sprite.Name();
    ++wishesGranted;
}

void RestlessChild::Follows(const Way& shown)
{
    // A way of one point stays one point, so a shown tap isn't made at both a beginning and an
    // end. The way must not be empty.
    const Way ends = shown.size() > 1 ? Way{shown.front(), shown.back()} : shown;
    switch (habit)
    {
    case Habit::OnlyTaps:
        for (Vec2 place : ends)
            Touches({place}), Rests(15 + 60 * Random(2));
        return;
    case Habit::TapsTheThing: Touches({ends.front()}), Rests(15 + 60 * Random(2)); return;
    case Habit::TapsTwice:
        for (Vec2 place : ends)
            Touches({place}), Touches({place}), Rests(15 + 60 * Random(2));
        return;
    case Habit::OnlyPulls:
    {
        constexpr float steps = 10;
        if (shown.size() > 1 && Random(2))
            return Touches(shown); // round a bend, too
        // A shown tap has no end to pull to, so the pull goes 50 pixels along one axis. The loop
        // below makes eleven points of it, both ends included.
        Vec2 to = shown.size() > 1 ? shown.back() : shown.front() + (Random(2) ? Vec2(50, 0) : Vec2(0, 50));
        Way way;
        for (float step = 0; step <= steps; ++step)
            way.push_back(glm::mix(shown.front(), to, step / steps));
        return Touches(way);
    }
    case Habit::RestsAThumb: RestsItsThumb(shown); [[fallthrough]];
    case Habit::AsShown: Touches(shown);
    }
}

// Also on the tool, or on what that is for. It slips off now and then.
void RestlessChild::RestsItsThumb(const Way& shown)
{
    constexpr int thumb = 1;
    if (Random(3) == 0)
        Input::Up(thumb), Rests(1);
    const Vec2 edge(12, Screen::height * 0.45f);
    // The thumb is a second finger and stays down while Touches moves finger 0. Nothing but the
    // slip above lifts it, so it can outlast several gestures.
    Input::Down(thumb, std::array{edge, shown.front(), shown.back()}.at(size_t(Random(3))));
    Rests(10);
}

void RestlessChild::Touches(const Way& way)
{
    Input::Down(0, way.front());
    Rests(Random(5));
    for (Vec2 place : way)
    {
        Input::Move(0, place);
        Rests(1);
    }
    Rests(Random(3));
    Input::Up(0);
    // At least one frame passes after the finger is lifted, so the game sees it up before the next
    // touch begins.
    Rests(1 + Random(4));
}

RestlessChild::Way RestlessChild::AnyWay()
{
    Ref<Object> thing = AnyThing();
    Way way{thing ? MiddleOnScreen(*thing) : AnyPlace()};
    auto moveTo = [&](Vec2 place, int steps)
    {
        // The factor is 0 in the last step, so the way ends exactly at the place, and the next
        // stroke starts from there.
        for (Vec2 from = way.back(); steps > 0; --steps)
            way.push_back(place + (from - place) * (float(steps - 1) / float(steps)));
    };
    // Of eight kinds, three are taps and one is a turn. The other four are drags, and so is the
    // turn when there is no thing to turn.
    int kind = Random(8);
    if (kind < 3) // taps it
        return way;
    if (kind == 3 && thing) // turns it by itself, like a crank
    {
        Vec2 axle = OnScreen(*thing), arm = way.front() - axle;
        float whole = (Random(2) ? 360.f : -360.f) / degrees, turns = float(1 + Random(5));
        // Each point is 0.08 of a turn further, 28.8 degrees, so a single turn adds 13 points. The
        // radius is the distance from the thing's position to its middle.
        for (float turned = 0; turned < turns; turned += 0.08f)
            way.push_back(axle + Vec2(arm.x * std::cos(whole * turned) - arm.y * std::sin(whole * turned),
                                      arm.x * std::sin(whole * turned) + arm.y * std::cos(whole * turned)));
        return way;
    }
    Vec2 target = AnyPlace();
    moveTo(target, 3 + Random(9));
    if (Random(3) == 0) // and rubs, shakes or spreads it there
        for (int stroke = 0; stroke < 12; ++stroke)
            moveTo(target + Vec2(Random(400) - 200, Random(400) - 200), 3);
    return way;
}

// Of ten alike it sees one.
Ref<Object> RestlessChild::AnyThing()
{
    std::map<std::string, std::vector<Ref<Object>>> kinds;
    for (const Ref<Object>& thing : WhatAnswers())
        if (IsOnScreen(MiddleOnScreen(*thing)) && !thing->Get<Menus::DoubleTapToBack>())
            kinds[thing->Name().substr(0, thing->Name().find_first_of("0123456789"))].push_back(thing);
    if (kinds.empty())
        return {};
    const auto& alike = std::next(kinds.begin(), Random(int(kinds.size())))->second;
    return alike.at(size_t(Random(int(alike.size()))));
}

// Mostly where something is.
Vec2 RestlessChild::AnyPlace()
{
    std::vector<Vec2> places;
    for (const Ref<Collider>& collider : FindAll<Collider>())
        if (Vec2 place = MiddleOnScreen(collider->object); collider->IsActive() && IsOnScreen(place))
            places.push_back(place);
    // The empty list must be caught first, because Random divides by its argument and can't take
    // 0.
    if (places.empty() || Random(5) == 0)
        return {Random(int(Screen::Width())), Random(int(Screen::height))};
    return places.at(size_t(Random(int(places.size()))));
}

// A hand that has given way to touches still goes its way, unseen.
Ref<Picture> RestlessChild::Hand(bool unseenToo)
{
    Sprite hand = Sprite::Named("common/hand");
    std::vector<Ref<Picture>> hands;
    for (const Ref<Picture>& picture : FindAll<Picture>())
        if ((unseenToo || picture->IsActive()) && picture->sprite == hand && IsOnScreen(TipOf(picture->object)))
            hands.push_back(picture);
    return hands.empty() ? nullptr : hands.at(size_t(Random(int(hands.size()))));
}

// It grows and shrinks, and may go with what moves.
bool RestlessChild::ShowsTap(Ref<Picture> hand)
{
    float least = 1e9f, most = 0;
    // The hand can vanish while frames pass, so it is checked at each turn and again at the end. A
    // scale going from 1 to 1.05 is a tap; a steady one is not.
    for (int frame = 0; frame < 8 && hand && hand->object.IsVisible(); ++frame, Rests(1))
    {
        least = std::min(least, hand->object.WorldScale().x);
        most = std::max(most, hand->object.WorldScale().x);
    }
    return hand && hand->object.IsVisible() && most > 1.04f * least;
}

// Of a hand that shows something, from its start on: when it has shown everything it leaps back and begins again.
RestlessChild::Way RestlessChild::WayOf(Ref<Picture> hand)
{
    Way way;
    bool hasLeapt = false;
    float step = 0;
    for (int frame = 0; frame < 60 && hand && hand->object.IsVisible(); ++frame, Rests(2))
    {
        Vec2 place = TipOf(hand->object);
        float moved = way.empty() ? 0 : glm::distance(place, way.back());
        // After a step of 10 pixels a move of more than 120 is a leap, and after standing still
        // one of more than 80. Two points are needed first, so that there is a step to compare
        // with.
        bool leaps = way.size() > 1 && moved > 4 * step + 80;
        // The first leap throws away the part seen from somewhere in the middle, and the second
        // ends a complete showing. Without a second, what was gathered by then is returned.
        if (leaps && std::exchange(hasLeapt, true))
            break;
        if (leaps)
            way.clear();
        step = moved;
        way.push_back(place);
    }
    return way;
}

void RestlessChild::Rests(int frames)
{
    for (; frames > 0; --frames)
    {
        Waits(1 / frameRate);
        auto scenes = LoadedScenes();
        bool isAway = std::find(scenes.begin(), scenes.end(), game) == scenes.end();
        // The exchange stores the new value and yields the old one, so each change is noticed in
        // one frame only. The feast below works likewise: it has ended when it was there before
        // and is gone now.
        bool hasBegunAnew = std::exchange(scenesBefore, scenesBegun) != scenesBegun;
        // A game of several scenes, which come and go above its own, ends a round where it began.
        bool hasGoneOn = std::exchange(activeBefore, ActiveScene()) != ActiveScene() && ActiveScene() != game &&
                         !seen.insert(ActiveScene()).second;
        bool feastEnds = std::exchange(hasFeasted, bool(FindAny<Common::FeastShow>())) && !hasFeasted;
        if ((hasBegunAnew || hasGoneOn || (feastEnds && countsFeasts)) && !isAway)
            ++rounds;
        if (!isAway || IsLoading())
            continue;
        // Reopening begins scenes too. Taking the new state as the one before keeps that from
        // counting as a round.
        Opens(game);
        seen.clear();
        activeBefore = ActiveScene();
        scenesBefore = scenesBegun;
    }
}
