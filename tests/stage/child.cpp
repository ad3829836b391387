/*
 * Tests the Child that the other tests play through: it finds objects by name, touches them as a
 * finger would, and ends the test with a reason when it can't. Such endings are wanted here, so
 * ExpectGivesUp catches them and compares the reason. The other tests cover its films and its
 * replacement for web, links and quitting.
 */
#include "child.h"
#include "stage/device.h"
#include "stage/scene.h"
#include "toy.h"

#include <gtest/gtest-spi.h>
#include <gtest/gtest.h>

namespace
{
// The child must end the test, with this in its message.
template <class Call> void ExpectGivesUp(Call call, const std::string& because)
{
    testing::TestPartResultArray failures;
    bool ended = false;
    {
        // Collects failures instead of passing them to the running test. Its block ends before the
        // expectations below, so theirs count again.
        testing::ScopedFakeTestPartResultReporter reporter(
            testing::ScopedFakeTestPartResultReporter::INTERCEPT_ONLY_CURRENT_THREAD, &failures);
        try
        {
            call();
        }
        catch (const testing::AssertionException&)
        {
            ended = true;
        }
    }
    EXPECT_TRUE(ended) << because;
    // Must end the function here, since the message below is read from the first failure.
    ASSERT_EQ(failures.size(), 1) << because;
    EXPECT_NE(std::string(failures.GetTestPartResult(0).message()).find(because), std::string::npos)
        << failures.GetTestPartResult(0).message();
}
} // namespace

TEST(Child, PlaysWithWhatItSees)
{
    Child child("Playground");
    EXPECT_EQ(child.Count("Ball"), 2);
    child.Taps("Ball"); // the one on the screen
    EXPECT_EQ(child.Finds<Toy>("Ball")->taps, 1);
    child.Drags("Ball", "Basket");
    EXPECT_LT(glm::distance(child.Finds<Object>("Ball")->Position(), Vec3(3, 1, 0)), 0.01f);
    // Starts at 3, 1, where the drag to the basket has just left the ball.
    child.Swipes({3, 1}, {-2, -2}, 0.3f);
    EXPECT_LT(glm::distance(child.Finds<Object>("Ball")->Position(), Vec3(-2, -2, 0)), 0.01f);

    EXPECT_FALSE(child.Sees("Doll"));
    child.Taps("Signs/Bell");
    child.WaitsFor("the doll", [&] { return child.Finds<Toy>("Doll")->taps == 0; });
    child.Holds("Doll", 1);
    // A touch held for a whole second still counts as one tap.
    EXPECT_EQ(child.Finds<Toy>("Doll")->taps, 1);
}

TEST(Child, TellsWhyItCantPlay)
{
    Child child("Playground");
    ExpectGivesUp([&] { child.Taps("Gift"); }, "Gift is covered by Ribbon");
    ExpectGivesUp([&] { child.Taps("Rug"); }, "Rug lies with its middle under Bell");
    ExpectGivesUp([&] { child.Taps("Doll"); }, "Doll is hidden");
    ExpectGivesUp([&] { child.Taps("Robot"); }, "Robot is not there; there are Ball Bell Gift Ribbon");
    ExpectGivesUp(
        [&]
        {
            child.WaitsFor(
                "a robot", [&] { return child.Sees("Robot"); }, 1);
        },
        "in vain for a robot");
    // With this ball hidden, the name leads to the second one, which lies off the screen.
    child.Finds<Object>("Ball")->Hide();
    ExpectGivesUp([&] { child.Taps("Ball"); }, "Ball is off the screen");
    ExpectGivesUp([&] { child.Taps("Camera"); }, "nothing that a finger could touch");

    // An error in the log fails a test while a child is there, unless a part of its text was
    // announced with Expects, as below.
    EXPECT_NONFATAL_FAILURE(LogError("milk was spilled"), "milk was spilled");
    child.Expects("milk");
    LogError("milk was spilled");
}

TEST(Child, FilmsWhatItSees)
{
    FreshFolder films;
    {
        Child child("Playground", {.aspect = 4 / 3.f});
        child.Films(films.path / "play", 0.1f);
        child.Holds("Ball", 2.5f);
    }
    auto first = Texture::FromFile(films.path / "play-1.jpg"), second = Texture::FromFile(films.path / "play-2.jpg");
    ASSERT_TRUE(first && second);
    EXPECT_GT(first->At(10, first->Height() - 10).b, 200) << "the sky in the first picture";
    EXPECT_LT(second->At(10, 10).b, 20) << "the second sheet isn't full";
}

TEST(Child, AnswersForTheWorldOutside)
{
    Child child("Playground", {.web = {{"https://example.org/count", "5"}}});
    Ref<Toy> toy = child.Finds<Toy>("Ball");
    std::string answers;
    for (const char* address : {"https://example.org/count", "https://example.org/other"})
        Fetch(*toy, {address},
              [&](const WebAnswer& answer) { answers += answer.body + (answer.ok ? " ok " : " failed "); });
    EXPECT_TRUE(Device::IsOnline());
    Device::OpenLink("https://example.org");
    Device::Quit();
    child.Waits(0.1f);
    EXPECT_EQ(answers, "5 ok  failed ");
    // Links and quitting are only recorded, so the test can look at them and goes on.
    EXPECT_EQ(child.links, std::vector<std::string>{"https://example.org"});
    EXPECT_TRUE(child.hasQuit);
    // A child without web entries counts as offline, which shows after the next frames.
    child.web.clear();
    child.Waits(0.1f);
    EXPECT_FALSE(Device::IsOnline());
}
