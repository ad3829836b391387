// A child that knows how to make a juice, page by page.
#pragma once

#include "child.h"
#include "games/juice/juice-maker-character.h"
#include "games/juice/juice-maker-jar.h"
#include "games/juice/juice-maker-manager.h"
#include "stage/widgets.h"

using namespace Yumvale::JuiceMaker;

// The methods follow the pages in their order: jar, pipes with ice, cap, straw, stickers, serving.
// Jar is looked up through the manager at each call, so the counts belong to the jar in use.
class JuicePlayer : public Child
{
public:
    explicit JuicePlayer(Options options = {}) : Child("JuiceMaker", std::move(options)) {}

    JuiceMakerJar& Jar() const { return *FindAny<JuiceMakerManager>()->CurrentJar(); }
    int Drops() const { return Jar().liquid->ChildCount(); }
    int IceCubes() const { return Jar().solid->ChildCount(); }
    // The glass can be carried only once the drink is finished, so its collider tells when to
    // serve.
    bool CanServe() const { return Jar().glassCollider->canBeCarried; }

    // Entries count from 1: the second of the ice is "IceList/View/Entries/Entry2".
    static std::string Entry(const std::string& list, int entry)
    {
        return list + "/View/Entries/Entry" + std::to_string(entry);
    }
    void WaitsForList(const std::string& list)
    {
        WaitsFor(
            "the " + list, [&] { return Rests(list); }, 20);
    }
    void Chooses(const std::string& list, int entry)
    {
        WaitsForList(list);
        Taps(Entry(list, entry));
        Waits(1.1f); // the entries rest
    }
    void ChoosesAny(const std::string& list) // the list goes up and down by itself
    {
        // Takes the first entry whose middle lies inside the visible part of the list, so at least
        // one has to be in view.
        Area view = FindObject(list)->Get<Widget>()->WorldRect();
        int entry = 1;
        while (!view.Contains(FindObject(Entry(list, entry))->Position()))
            ++entry;
        Chooses(list, entry);
    }
    void GoesOn()
    {
        WaitsFor("the button that leads on", [&] { return Sees("Next"); });
        // A double tap must turn one page only, which each use of this tries in passing.
        TapsTwice("Next");
    }
    void GoesBackTo(const std::string& list)
    {
        Taps("Previous");
        WaitsForList(list);
        Waits(1.3f); // the pipes come down
    }
    void ComesToThePipes(int jar = 1)
    {
        Chooses("JarList", jar);
        GoesOn();
        WaitsForList("IceList");
        Waits(1.3f);
    }
    // Some ice must have been chosen before, or Next never comes. It ends on the stickers' page
    // with one sticker on the jar and does not go on.
    void Decorates() // from the ice on
    {
        GoesOn();
        Chooses("CapList", 1);
        GoesOn();
        Chooses("StrawList", 2);
        GoesOn();
        Chooses("StickerList", 1);
    }
    void Serves()
    {
        WaitsFor("the finished drink", [&] { return CanServe(); });
        Drags("Glass", FindAny<JuiceMakerCharacter>()->object.Name());
    }
};
