/*
 * Reads the pictures of a scene on threads ahead of their use. ReadFor leaves a Listing in asked;
 * one thread takes it and List fills wanted, sorted by turn, from which the threads read until
 * Take or TakeNext removes the entry. The mutex guards all this state, but files are read without
 * it. A new ReadFor or a Stop raises listings, by which a List still under way sees that it is out
 * of date.
 */
#include "stage/drawing/picture-reader.h"

#include "stage/device/settings.h"
#include "stage/objects/scene-file.h"
#include "stage/texture.h"

#ifdef __GLIBC__
#include <malloc.h>
#endif

namespace
{
PictureReader::Picture Read(const std::string& file)
{
    auto texture = Texture::FromFile(file);
    return texture ? std::make_shared<const CardPicture>(texture->Width(), texture->Height(),
                                                         std::as_const(*texture).Texels())
                   : nullptr;
}
} // namespace

PictureReader& PictureReader::Get()
{
    // The threads look for files and into the settings, so what knows them has to outlive them.
    SceneExists("");
    AllSettings();
    // Statics are destroyed in the reverse order of their making, so making the reader last is
    // enough.
    static PictureReader reader;
    return reader;
}

PictureReader::PictureReader()
{
#ifdef __GLIBC__
    // The room of pictures that have gone is for the next ones: new memory comes from the system page by page, which
    // takes longer than to read them.
    mallopt(M_MMAP_THRESHOLD, 1 << 30);
    mallopt(M_TRIM_THRESHOLD, 1 << 28);
#endif
    // One core is left for the game.
    for (unsigned i = std::clamp(std::thread::hardware_concurrency(), 2u, 5u); i > 1; --i)
        threads.emplace_back([this](const std::stop_token& stop) { Run(stop); });
}

void PictureReader::ReadFor(const std::string& scene, std::set<std::string> there)
{
    std::lock_guard lock(mutex);
    wanted.clear();
    present = scene;
    isListed = false;
    asked = {scene, std::move(there), ++listings};
    changed.notify_all();
}

bool PictureReader::IsReading()
{
    std::lock_guard lock(mutex);
    return !isListed || !wanted.empty();
}

bool PictureReader::ReadsFor(const std::string& scene)
{
    std::lock_guard lock(mutex);
    return scene == present && (!isListed || !wanted.empty());
}

// Counting as listed makes IsReading false. A read under way still ends, as its thread holds the
// entry, and a Take that waits for it still gets the picture.
void PictureReader::Stop()
{
    std::lock_guard lock(mutex);
    wanted.clear();
    asked.reset();
    isListed = true;
    ++listings;
}

PictureReader::Picture PictureReader::Take(const std::string& file)
{
    std::unique_lock lock(mutex);
    auto found = std::ranges::find(
        wanted, file, [](const auto& one) -> auto& { return one->file; });
    std::shared_ptr<Wanted> one = found == wanted.end() ? nullptr : *found;
    if (one)
        wanted.erase(found);
    // One that no thread has begun is read here at once instead of waiting for its turn.
    if (one && one->state != State::Waits)
    {
        changed.wait(lock, [&] { return one->state == State::IsRead; });
        changed.notify_all(); // there is room for another
    }
    lock.unlock();
    return one && one->picture ? one->picture : Read(file); // also what was there and has made room for others since
}

std::optional<std::pair<std::string, PictureReader::Picture>> PictureReader::TakeNext()
{
    std::lock_guard lock(mutex);
    auto found = std::ranges::find(wanted, State::IsRead, [](const auto& one) { return one->state; });
    // Nothing is handed out before the listing is complete, so that names already there come
    // first.
    if (!isListed || found == wanted.end())
        return std::nullopt;
    std::pair next((*found)->name, (*found)->picture);
    wanted.erase(found);
    changed.notify_all();
    return next;
}

// The caller holds the mutex. Read and half read ones count as begun, so with 12 untaken the
// threads pause until one is taken.
std::shared_ptr<PictureReader::Wanted> PictureReader::NextToRead() const
{
    constexpr int most = 12; // that nobody has taken yet
    std::shared_ptr<Wanted> next;
    int begun = 0;
    for (const auto& one : wanted)
        if (one->state != State::Waits)
            ++begun;
        else if (!next)
            next = one;
    return begun < most ? next : nullptr;
}

void PictureReader::Run(const std::stop_token& stop)
{
    std::unique_lock lock(mutex);
    while (changed.wait(lock, stop, [this] { return asked || NextToRead(); }) && !stop.stop_requested())
    {
        if (asked)
        {
            Listing listing = *std::exchange(asked, std::nullopt);
            lock.unlock();
            List(listing);
            lock.lock();
            isListed |= listing.number == listings;
            continue;
        }
        auto one = NextToRead();
        // Set before the lock goes, or a second thread would pick the same one.
        one->state = State::IsBeingRead;
        lock.unlock();
        Picture picture;
        try
        {
            picture = Read(one->file);
        }
        catch (const std::exception&) // no memory now: who needs it reads it
        {
        }
        lock.lock();
        one->picture = std::move(picture);
        // Also after a failure, or a Take that waits for it would never go on.
        one->state = State::IsRead;
        changed.notify_all();
    }
}

void PictureReader::List(const Listing& listing)
{
    auto add = [&](const std::string& name, bool isHidden)
    {
        std::string file = PictureFile(name);
        Vec2 size = SizeOfPicture(file);
        bool isThere = listing.there.contains(name);
        // 1024 by 1024 is over a million and so a large one, 1000 by 1000 is not.
        Turn turn = isThere                  ? Turn::There
                    : !isHidden              ? Turn::Seen
                    : size.x * size.y > 1e6f ? Turn::LargeOne
                                             : Turn::Hidden;
        std::lock_guard lock(mutex);
        if (listing.number != listings)
            return;
        // Goes behind those of the same turn, so within a turn the order in which they were named
        // stays.
        auto place = std::ranges::find_if(wanted, [turn](const auto& one) { return one->turn > turn; });
        wanted.insert(place,
                      std::make_shared<Wanted>(Wanted{name, file, turn, isThere ? State::IsRead : State::Waits}));
        changed.notify_one();
    };
    try
    {
        EachPictureNamed(listing.scene, add);
    }
    catch (const std::exception&) // is told when the scene is read
    {
    }
}
