// A scripted child that plays a scene as a child would: with a finger, on what it can see. No display is needed, and
// the clock is the test's own, so a round takes a moment.
//
//     Child child("SandwichMaking");
//     child.WaitsFor("the breads", [&] { return child.Sees("Bread2"); });
//     child.Taps("Bread2");
//     child.Drags("Knife", "Bread2");
//
// Things are named by their name or path; of several that bear it the first is meant that a finger can reach.
// What can't be done ends the test with the reason, and so does what takes too long. Every logged error is a failure.
#pragma once

#include "film.h"
#include "fresh-folder.h"
#include "stage/component.h"

#include <map>
#include <source_location>

struct ChildOptions
{
    float aspect = 16 / 9.f;
    unsigned seed = 1;
    float frameRate = 60;
    bool services = true;                     // those of the whole app, from the start scene
    std::map<std::string, std::string> web{}; // what there is to fetch, by address; without any the device is offline
};

class Child
{
public:
    using Options = ChildOptions;
    using Where = std::source_location; // the line in the test

    explicit Child(const std::string& scene, Options options = {}, Where where = Where::current());
    virtual ~Child();

    // What it does. Places are in the world.
    void Taps(const std::string& thing, Where where = Where::current());
    void TapsAt(Vec2 place, Where where = Where::current());
    void TapsTwice(const std::string& thing, Where where = Where::current()); // as small children do, to be sure
    void Holds(const std::string& thing, float seconds, Where where = Where::current());
    void Drags(const std::string& thing, const std::string& onto, Where where = Where::current());
    void DragsTo(const std::string& thing, Vec2 place, Where where = Where::current());
    void Swipes(Vec2 from, Vec2 to, float seconds, Where where = Where::current());
    void PressesBack(Where where = Where::current());
    void Waits(float seconds, Where where = Where::current());
    void WaitsFor(const std::string& what, const std::function<bool()>& condition, float atMost = 10,
                  Where where = Where::current());
    void Opens(const std::string& scene, Where where = Where::current());

    bool Sees(const std::string& thing) const;  // in view
    bool Rests(const std::string& thing) const; // there, where it belongs
    // What there is, in view or beside it. Nothing hidden.
    int Count(const std::string& thing) const { return int(All(thing).size()); }
    std::vector<Ref<Object>> All(const std::string& thing) const;
    template <class T> Ref<T> Finds(const std::string& thing) const
    {
        for (const Ref<Object>& object : All(thing))
            if constexpr (std::is_same_v<T, Object>)
                return object;
            else if (Ref<T> found = object->Get<T>())
                return found;
        return {};
    }
    std::vector<Ref<Object>> WhatAnswers() const; // a finger
    void TakesPicture(const std::string& file, Where where = Where::current());
    // Sheets of pictures from now on, named like "/tmp/sandwich-1.jpg" for "/tmp/sandwich". With
    // KITCHEN_FILM=/tmp/films in the environment every test does so; ./film sandwich shows whole rounds.
    void Films(const std::string& path, float every = 2) { film.emplace(path, every); }

    // The next error that contains this text is expected; it is a failure if none comes.
    void Expects(const std::string& error) { expected.push_back(error); }

    std::map<std::string, std::string> web;
    std::vector<std::string> links, permissions; // that were asked for
    bool hasQuit = false;

protected:
    virtual void PassesFrame(float seconds); // nobody looks, so nothing is drawn

private:
    Child(Options options, Where where);

    void Frames(float seconds);
    void Frame();
    void Presses(Vec2 screen);
    void MovesTo(const std::function<Vec2()>& screen, float seconds);
    void Lifts();
    Vec2 FindsReachable(const std::string& thing) const;
    std::string ListAnswering() const;
    void Load(const std::string& scene, bool services);
    void Begins(const std::string& deed, Where from);
    std::string LastDeeds() const;
    [[noreturn]] void GivesUp(const std::string& why) const;
    void HearsLog(LogLevel level, const std::string& text);

    FreshFolder folder;
    std::vector<std::string> expected;
    Where where;
    std::vector<std::string> deeds; // the last few
    float frameLength;
    Vec2 finger{0, 0};
    double lifted = 0; // at that time
    std::string tapped;
    std::optional<Film> film;
};

Vec2 MiddleOnScreen(const Object& thing);
bool IsOnScreen(Vec2 place);
