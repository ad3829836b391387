/*
 * Plays short sounds through a speaker on simulated frames and checks how long they last, when
 * they fall silent and when they take room on the device. The fixture runs its tests once without
 * a device and once with one that plays to nothing, so the length has to follow from the frames
 * run. The later tests open the device themselves or do without it.
 */
#include "stage/scene.h"
#include "stage/sound/sound-device.h"
#include "stage/speaker.h"
#include "stage/time/frame.h"

#include <gtest/gtest.h>
#include <thread>

namespace
{
// With a device that nobody hears, and without any: both must keep the same time.
class Sounds : public testing::TestWithParam<bool>
{
protected:
    void SetUp() override
    {
        if (!GetParam())
            return;
        // This has to come before OpenSoundDevice(), since OpenAL Soft picks its driver when it
        // starts.
        setenv("ALSOFT_DRIVERS", "null", true);
        OpenSoundDevice();
        ASSERT_TRUE(HasSoundDevice());
    }
    void TearDown() override
    {
        EndStage();
        CloseSoundDevice();
    }

    // Seconds until it is over, to a frame.
    float Listen(float atMost = 5)
    {
        // A sound that loops or doesn't stop ends the wait at about atMost instead of hanging the
        // test.
        float heard = 0;
        for (; speaker.IsPlaying() && heard < atMost; heard += frame)
            RunFrame(frame, false);
        return heard;
    }

    static constexpr float frame = 1 / 60.f;
    Speaker& speaker = CreateObject("Radio").Add<Speaker>();
    const Sound ding = Sound::Named("common/ding");
};
} // namespace

TEST_P(Sounds, EndByTheClock)
{
    float length = ding.Length();
    ASSERT_GT(length, 0.5f);
    speaker.Play();
    EXPECT_FALSE(speaker.IsPlaying()) << "there is nothing to play";

    speaker.sound = ding;
    speaker.Play();
    EXPECT_NEAR(Listen(), length, 2 * frame);
    speaker.PlayAfter(0.5f);
    EXPECT_NEAR(Listen(), length + 0.5f, 2 * frame);

    speaker.pitch = 2;
    speaker.Play();
    for (float time = 0; time < length / 4; time += frame)
        RunFrame(frame, false);
    // A quarter of the length at pitch 2 uses up half the sound; the other half at pitch 0.5 takes
    // one full length. One frame too many at pitch 2 takes four off the rest, so the tolerance is
    // four.
    speaker.pitch = 0.5f; // half of it is left
    EXPECT_NEAR(Listen(), length, 4 * frame);

    speaker.pitch = 1;
    speaker.loop = true;
    speaker.Play();
    Listen(length * 2.5f);
    EXPECT_TRUE(speaker.IsPlaying());
    speaker.loop = false;
    EXPECT_NEAR(Listen(), length / 2, 3 * frame);
}

TEST_P(Sounds, StopWithTheirObject)
{
    speaker.sound = ding;
    speaker.playAtStart = true;
    speaker.Play();
    speaker.Stop();
    EXPECT_FALSE(speaker.IsPlaying());
    speaker.Play();
    speaker.object.Hide();
    EXPECT_FALSE(speaker.IsPlaying());
    speaker.Play();
    EXPECT_FALSE(speaker.IsPlaying()) << "hidden things are silent";
    // With playAtStart set, showing the object starts the sound again without a call to Play().
    speaker.object.Show();
    EXPECT_TRUE(speaker.IsPlaying());
    RunFrame(frame, false);
    Destroy(speaker.object);
    RunFrame(frame, false);
}

TEST_P(Sounds, TakeRoomOnlyWhileTheirSceneNeedsThem)
{
    // A reference, so each check below reads the present value.
    const unsigned& room = ding.Shared()->onDevice;
    speaker.sound = ding;
    speaker.loop = true;
    EXPECT_FALSE(room) << "nobody has played it yet";
    speaker.Play();
    for (int i = 0; GetParam() ? !room : i < 60; ++i) // it is being unpacked, however busy the machine is
    {
        std::this_thread::sleep_for(std::chrono::milliseconds(1));
        RunFrame(frame, false);
    }
    EXPECT_EQ(bool(room), GetParam());
    speaker.Stop();
    for (int i = 0; i < 60; ++i) // it fades out
        RunFrame(frame, false);
    LoadScene("Playground");
    RunFrame(frame, false);
    // ding still holds the sound, so the room is given back although the sound itself lives on.
    EXPECT_FALSE(room);
}

TEST(Sound, TakesNoRoomOnADeviceThatIsGone)
{
    setenv("ALSOFT_DRIVERS", "null", true);
    OpenSoundDevice();
    const Sound ding = Sound::Named("common/ding");
    while (!ding.Shared()->MoveToDevice())
        std::this_thread::sleep_for(std::chrono::milliseconds(1));
    CloseSoundDevice();
    EXPECT_FALSE(ding.Shared()->onDevice);
}

TEST(Sound, IsNeverHeardTwiceAlikeWhereItHasTakes)
{
    const Sound pop = Sound::Named("common/pop");
    Voice first(pop), second(pop), third(pop);
    EXPECT_NE(first.Take(), second.Take());
    EXPECT_NE(second.Take(), third.Take());
    // The third may repeat the take of the first, so those two have to differ in tuning.
    EXPECT_NE(first.Tuning(), third.Tuning());
}

TEST(Sound, AFileThatClaimsToLastForWeeksIsAnError)
{
    std::string error;
    ListenToLog([&](LogLevel, const std::string& text) { error = text; });
    EXPECT_EQ(Sound::Named("trial/endless").Length(), 0);
    // The listener writes to the local error, so it has to go before the test returns.
    ListenToLog({});
    EXPECT_NE(error.find("claims to be longer"), error.npos) << error;
}

INSTANTIATE_TEST_SUITE_P(Device, Sounds, testing::Bool(),
                         [](const auto& info) { return info.param ? "WithDevice" : "Without"; });
