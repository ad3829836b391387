/*
 * Finds sounds by name and unpacks them on threads of their own. Sounds of one name share their
 * data as long as someone holds it, since the table of known names has weak pointers. ReadSamples
 * returns an empty block at once and queues it; a Reader fills it and sets `isRead`, after which
 * the values may be used. Each scene change takes idle sounds off the device.
 */
#include "stage/objects/scene-file.h"
#include "stage/sound/sound-device.h"
#include "stage/time/frame.h"

#include <condition_variable>
#include <deque>
#include <map>
#include <mutex>
#include <sndfile.h>
#include <thread>

namespace
{
constexpr float longest = 15 * 60; // seconds

using SoundFile = std::unique_ptr<SNDFILE, decltype(&sf_close)>;

SoundFile Open(const std::string& file, SF_INFO& info) { return {sf_open(file.c_str(), SFM_READ, &info), &sf_close}; }

void Read(const std::string& file, SoundSamples& samples)
{
    SF_INFO info{};
    if (SoundFile opened = Open(file, info))
    {
        samples.channels = info.channels;
        samples.rate = info.samplerate;
        samples.values.reserve(size_t(info.frames * info.channels));
        // libsndfile wants whole frames: 4096 stereo frames are 8192 values.
        std::vector<float> part(size_t(4096 * info.channels));
        while (sf_count_t count = sf_read_float(opened.get(), part.data(), sf_count_t(part.size())))
            for (sf_count_t i = 0; i < count; ++i)
                samples.values.push_back(short(std::clamp(part[size_t(i)], -1.f, 1.f) * 32767));
    }
    // Set last, because the other thread may use the values from here on. A file that can't be
    // opened sets it too, or its voice would wait for ever.
    samples.isRead = true;
}

// Reads sounds one after the other while the game goes on.
class Reader
{
public:
    void Add(const std::string& file, const std::shared_ptr<SoundSamples>& samples)
    {
        std::lock_guard lock(mutex);
        waiting.emplace_back(file, samples);
        changed.notify_one();
    }

private:
    void Run(std::stop_token stop)
    {
        std::unique_lock lock(mutex);
        // The wait also returns true on a stop with files still queued, hence the second test.
        while (changed.wait(lock, stop, [this] { return !waiting.empty(); }) && !stop.stop_requested())
        {
            // Copied out, since the entry is gone before the file is read.
            auto [file, wanted] = waiting.front();
            waiting.pop_front();
            // Reading without the lock keeps Add from holding up the game.
            lock.unlock();
            // Nothing is read for a sound that was dropped while it waited.
            if (auto samples = wanted.lock())
                Read(file, *samples);
            lock.lock();
        }
    }

    std::mutex mutex;
    std::condition_variable_any changed;
    std::deque<std::pair<std::string, std::weak_ptr<SoundSamples>>> waiting;
    // Declared last, so it starts when the queue exists and is joined before the queue is
    // destroyed.
    std::jthread thread{[this](std::stop_token stop) { Run(stop); }};
};

std::map<std::string, std::weak_ptr<Sound::Data>>& Known()
{
    static std::map<std::string, std::weak_ptr<Sound::Data>> known;
    return known;
}

// Unpacked they take thirty times the room, and the templates of games that were left still hold them.
SceneChangeStep letGo(&LetSoundsLeaveDevice);
} // namespace

void LetSoundsLeaveDevice()
{
    for (auto& [name, data] : Known())
        if (auto sound = data.lock())
            sound->LeaveDevice();
}

std::shared_ptr<SoundSamples> ReadSamples(const std::string& file, float length)
{
    static Reader effects, tunes; // no effect waits for a tune
    auto samples = std::make_shared<SoundSamples>();
    (length > 10 ? tunes : effects).Add(file, samples);
    return samples;
}

Sound Sound::Named(const std::string& name)
{
    // The reference survives the nested calls of Named below, as a std::map doesn't move its
    // entries.
    auto& known = Known()[name];
    Sound sound;
    sound.data = known.lock();
    if (sound)
        return sound;
    std::string file = DataFile(name, "sounds", ".ogg");
    if (file.empty())
        file = DataFile(name, "music", ".ogg");
    if (file.empty())
        throw std::runtime_error("there is no sound " + name);
    sound.data = std::make_shared<Data>();
    // "a/pop" becomes "pop"; without a slash, npos + 1 is 0 and the whole name stays.
    sound.data->name = name.substr(name.find('/') + 1);
    sound.data->file = file;
    known = sound.data;
    auto take = [&](int number) { return name + "-" + std::to_string(number); };
    // Stops at the first gap: with takes 2, 3 and 5, the last is not found.
    for (int i = 2; !DataFile(take(i), "sounds", ".ogg").empty(); ++i)
        sound.data->otherTakes.push_back(Named(take(i)));
    return sound;
}

const std::string& Sound::Name() const
{
    static const std::string none;
    return data ? data->name : none;
}

float Sound::Length() const { return data ? data->Length() : 0; }

float Sound::Data::Length()
{
    if (!length)
    {
        SF_INFO info{};
        bool isSound = Open(file, info) && info.samplerate > 0;
        // 441000 frames at 44100 a second are 10 seconds, which ReadSamples still counts as an
        // effect.
        length = isSound ? float(double(info.frames) / info.samplerate) : 0;
        if (!isSound || length > longest)
        {
            LogError(file + (isSound ? " claims to be longer than a quarter of an hour" : " is no sound"));
            // The 0 is kept like a real length, so a bad file is opened and logged here once.
            length = 0;
        }
    }
    return *length;
}
