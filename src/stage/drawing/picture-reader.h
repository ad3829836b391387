// Reads pictures by threads of its own, before they are needed. Part of the stage.
#pragma once

#include "stage/drawing/card.h"

#include <condition_variable>
#include <list>
#include <mutex>
#include <set>
#include <thread>

class PictureReader
{
public:
    using Picture = std::shared_ptr<const CardPicture>; // none where the file is no picture

    static PictureReader& Get();

    // From now on those that this scene names: what is seen first, then what is hidden. Some are there already: their
    // names come back without a picture.
    void ReadFor(const std::string& scene, std::set<std::string> there);
    bool IsReading(); // or has something that nobody has taken yet
    bool ReadsFor(const std::string& scene);
    void Stop(); // until it is asked again
    // What is needed now: it is there at once, or as soon as the thread that reads it is through.
    Picture Take(const std::string& file);
    // Any that is there, with its name.
    std::optional<std::pair<std::string, Picture>> TakeNext();

private:
    PictureReader();

    enum class State
    {
        Waits,
        IsBeingRead,
        IsRead
    };
    enum class Turn
    {
        There, // told before anything makes room for another one
        Seen,
        LargeOne, // would hold up the game most
        Hidden
    };
    struct Wanted
    {
        std::string name, file;
        Turn turn;
        State state = State::Waits;
        Picture picture{};
    };
    struct Listing
    {
        std::string scene;
        std::set<std::string> there;
        int number;
    };

    void Run(const std::stop_token& stop);
    void List(const Listing& listing);
    std::shared_ptr<Wanted> NextToRead() const;

    std::mutex mutex;
    std::condition_variable_any changed;
    std::optional<Listing> asked; // nobody has looked into it yet
    int listings = 0;
    std::string present; // scene
    bool isListed = true;
    std::list<std::shared_ptr<Wanted>> wanted;
    std::vector<std::jthread> threads; // go before all that they use
};
