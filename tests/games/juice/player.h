// A child that knows how to make a juice, page by page.
#pragma once

#include "child.h"
#include "games/juice/juice-maker-character.h"
#include "games/juice/juice-maker-jar.h"
#include "games/juice/juice-maker-manager.h"
#include "games/juice/juice-pipes.h"
#include "games/juice/things.h"

using namespace Yumvale::JuiceMaker;

class JuicePlayer : public Child
{
public:
    explicit JuicePlayer(Options options = {}, const std::string& scene = "JuiceMaker")
        : Child(scene, std::move(options))
    {
    }

    JuiceMakerJar& Jar() const { return *FindAny<JuiceMakerManager>()->CurrentJar(); }
    int Drops() const { return Jar().liquid->ChildCount(); }
    int IceCubes() const { return Jar().solid->ChildCount(); }

    void Chooses(const std::string& list, int entry)
    {
        WaitsFor(
            "the " + list, [&] { return Sees(list) && !FindObject(list)->IsMoving(); }, 20);
        Taps(list + "/View/Entries/Entry" + std::to_string(entry));
        Waits(1.1f); // the entries rest
    }
    void GoesOn()
    {
        WaitsFor("the button that leads on", [&] { return Sees("Next"); });
        TapsTwice("Next");
    }
    void Pours(float seconds)
    {
        WaitsFor("the pipes", [&] { return Finds<Object>("Pipe2")->Position().y < 5; });
        Waits(0.5f);
        Holds("Pipe2", seconds);
    }
    void Serves()
    {
        WaitsFor("the finished drink", [&] { return FindAny<JuiceMakerDragJar>()->canBeCarried; });
        Drags("Glass", FindAny<JuiceMakerCharacter>()->object.Name());
    }
};
