// A child that knows no game: it touches, drags, turns and rubs what it sees, and now and then copies the hint hand.
// It lives at 30 frames a second and doesn't go home. On other days it is obedient.
#pragma once

#include "child.h"

#include "stage/drawing.h"
#include "toolkit/lists/list-entry.h"

#include <random>
#include <set>

// How little hands do what they are shown.
enum class Habit
{
    AsShown,
    OnlyTaps,     // where it begins, and where it ends
    TapsTheThing, // where it begins, and nowhere else
    OnlyPulls,
    TapsTwice,
    RestsAThumb // on the edge of the glass, or on what they are to touch
};

class RestlessChild : public Child
{
public:
    RestlessChild(const std::string& game, unsigned seed, float aspect);

    Habit habit = Habit::AsShown;
    bool countsFeasts = false; // as ends of rounds, where the next guest comes into the same scene

    void Plays(int touches);
    bool EndsRound(float withinMinutes); // patiently: it does what the hand shows, and plays on when that doesn't help
    int wishesGranted = 0;               // out of lists, by the hand
    bool Obeys(float withinMinutes);     // nothing but what the hand shows, exactly there, until a round has ended

private:
    using Way = std::vector<Vec2>; // of a finger over the screen, from frame to frame

    void Touches(const Way& way);
    void MindsWish(Vec2 place);
    void MindsList(const Common::ListEntry& entry);
    void MindsThought(Vec2 place);
    void Follows(const Way& shown); // by its habit
    void RestsItsThumb(const Way& shown);
    Way AnyWay();
    Ref<Picture> Hand(bool unseenToo);
    Way WayOf(Ref<Picture> hand);
    bool ShowsTap(Ref<Picture> hand);
    Ref<Object> AnyThing();
    Vec2 AnyPlace();
    void Rests(int frames);
    int Random(int below) { return int(random() % unsigned(below)); }

    std::string game;
    std::mt19937 random;
    int rounds = 0, scenesBefore;
    std::string activeBefore;
    std::set<std::string> seen; // scenes of its own that the game has been in
    bool hasFeasted = false;
};
