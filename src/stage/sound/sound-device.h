// What makes sounds heard. Part of the stage; games use speaker.h, and hear nothing where no device was opened.
#pragma once

#include "stage/assets.h"

#include <atomic>

void OpenSoundDevice();
void CloseSoundDevice();
void PauseSoundDevice(bool pause); // while the app is out of sight
bool HasSoundDevice();

// Filled by a thread of its own: a tune takes longer to read than a frame.
struct SoundSamples
{
    std::vector<short> values;
    int channels = 0, rate = 0;
    std::atomic<bool> isRead = false;
};
std::shared_ptr<SoundSamples> ReadSamples(const std::string& file, float length);
void LetSoundsLeaveDevice(); // all that don't sound

struct Sound::Data
{
    ~Data();
    float Length();      // seconds, read off the file when first asked for: a scene names hundreds of sounds
    bool MoveToDevice(); // false as long as it is still being read
    void LeaveDevice();  // unless it sounds

    std::string name, file;
    std::optional<float> length;
    std::vector<Sound> otherTakes; // "pop-2" is another take of "pop"
    unsigned turn = 0;
    std::shared_ptr<SoundSamples> samples; // from when it is first played until the device has them
    unsigned onDevice = 0;
};

// A sound on the device; silent once this is gone. What has several takes is never heard twice alike: they take turns,
// each time a little higher or lower.
class Voice
{
public:
    explicit Voice(const Sound& asked);
    ~Voice();
    Voice(const Voice&) = delete;
    Voice& operator=(const Voice&) = delete;

    void Update(float volume, float pitch, bool loop); // begins as soon as the sound is read
    void Soften(float part);                           // of the volume that it had
    bool HasEnded() const;

    const Sound& Take() const { return sound; }
    float Tuning() const { return tuning; }

private:
    Sound sound;
    float tuning = 1;
    float lastVolume = 0;
    unsigned source = 0;
};
