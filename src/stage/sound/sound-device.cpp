/*
 * Plays sounds through OpenAL on the one device that `open` holds; while that is null, voices stay
 * silent and count as ended. A voice asks for its sound's buffer on each Update until the reading
 * thread has finished, then takes a source and starts it. Buffers belong to the sound's shared
 * data and sources to the voice, so voices of one sound share a buffer.
 */
#include "stage/sound/sound-device.h"

#include <AL/al.h>
#include <AL/alc.h>
#include <AL/alext.h>

namespace
{
struct SoundDevice
{
    explicit SoundDevice(ALCdevice* device) : device(device), context(alcCreateContext(device, nullptr))
    {
        alcMakeContextCurrent(context);
    }
    ~SoundDevice()
    {
        // A context should not be current when it is destroyed, and a device can't be closed while
        // it has one.
        alcMakeContextCurrent(nullptr);
        alcDestroyContext(context);
        alcCloseDevice(device);
    }
    ALCdevice* device;
    ALCcontext* context;
    bool isPaused = false;
};
std::unique_ptr<SoundDevice> open;
} // namespace

void OpenSoundDevice()
{
    if (ALCdevice* device = alcOpenDevice(nullptr))
        open = std::make_unique<SoundDevice>(device);
    else
        LogInfo("There is no sound device; playing without sound");
}

void CloseSoundDevice()
{
    // The device goes first, so that LeaveDevice merely forgets the buffer numbers and makes no
    // call without a context.
    open.reset();
    LetSoundsLeaveDevice();
}

bool HasSoundDevice() { return open != nullptr; }

void PauseSoundDevice(bool pause)
{
    if (!open || open->isPaused == pause || !alcIsExtensionPresent(open->device, "ALC_SOFT_pause_device"))
        return;
    open->isPaused = pause;
    auto* name = pause ? "alcDevicePauseSOFT" : "alcDeviceResumeSOFT";
    // Pausing and resuming have the same signature, so one pointer type serves both.
    if (auto* change = reinterpret_cast<LPALCDEVICEPAUSESOFT>(alcGetProcAddress(open->device, name)))
        change(open->device);
}

bool Sound::Data::MoveToDevice()
{
    if (onDevice)
        return true;
    if (!samples)
        samples = ReadSamples(file, Length());
    if (!samples->isRead)
        return false;
    alGenBuffers(1, &onDevice);
    alBufferData(onDevice, samples->channels == 2 ? AL_FORMAT_STEREO16 : AL_FORMAT_MONO16, samples->values.data(),
                 ALsizei(samples->values.size() * sizeof(short)), samples->rate);
    // OpenAL has made its own copy.
    samples.reset();
    return true;
}

void Sound::Data::LeaveDevice()
{
    if (!open)
        onDevice = 0; // it went with the device
    if (!onDevice)
        return;
    alGetError(); // of an earlier call
    alDeleteBuffers(1, &onDevice);
    // Deleting fails while a source still uses the buffer; the number is then kept for a later
    // try.
    if (alGetError() == AL_NO_ERROR)
        onDevice = 0;
}

Sound::Data::~Data()
{
    if (open && onDevice)
        alDeleteBuffers(1, &onDevice);
}

Voice::Voice(const Sound& asked) : sound(asked)
{
    Sound::Data& data = *asked.Shared();
    if (data.otherTakes.empty())
        return;
    unsigned turn = data.turn++ % 1000;
    // With two other takes, turns 0, 1 and 2 give the asked sound, then the first and the second
    // of the others. Turn 1 is tuned to 0.96 + 0.08 * 0.618, about 1.009.
    if (size_t take = turn % (data.otherTakes.size() + 1))
        sound = data.otherTakes[take - 1];
    // As if by chance, but the games' random numbers don't depend on what is heard.
    tuning = std::lerp(0.96f, 1.04f, std::fmod(float(turn) * 0.618f, 1.f));
}

Voice::~Voice()
{
    // The source goes before the member `sound` does, so it no longer holds the buffer when the
    // data is let go.
    if (open && source)
        alDeleteSources(1, &source);
}

void Voice::Update(float volume, float pitch, bool loop)
{
    if (!open || !sound)
        return;
    bool begins = !source;
    if (begins)
    {
        if (!sound.Shared()->MoveToDevice())
            return;
        alGenSources(1, &source);
        if (alGetError() != AL_NO_ERROR) // all are in use: this one stays unheard for now
        {
            source = 0;
            return;
        }
        alSourcei(source, AL_BUFFER, ALint(sound.Shared()->onDevice));
    }
    alSourcef(source, AL_GAIN, lastVolume = std::max(volume, 0.f));
    alSourcef(source, AL_PITCH, std::clamp(pitch * tuning, 0.01f, 100.f));
    alSourcei(source, AL_LOOPING, loop);
    if (begins)
        alSourcePlay(source);
}

void Voice::Soften(float part)
{
    // Reckoned from the volume of the last Update, so calls don't add up: 0.8 softened by 0.5
    // twice is still 0.4.
    if (open && source)
        alSourcef(source, AL_GAIN, lastVolume * part);
}

bool Voice::HasEnded() const
{
    // Also true before the voice has begun, as while its samples are being read.
    if (!open || !source)
        return true;
    ALint state = AL_STOPPED;
    alGetSourcei(source, AL_SOURCE_STATE, &state);
    return state == AL_STOPPED;
}
