#include "stage/device.h"
#include "stage/device/window.h"
#include "stage/time/frame.h"

#include <csignal>
#include <cstdlib>
#include <gtest/gtest.h>
#include <unistd.h>

namespace
{
// No test finds what another left behind.
class CleanStage : public testing::EmptyTestEventListener
{
    void OnTestEnd(const testing::TestInfo&) override { EndStage(); }
};

void FrameHangs(int)
{
    constexpr std::string_view text = "A frame doesn't end\n";
    [[maybe_unused]] auto written = write(STDERR_FILENO, text.data(), text.size());
    std::abort();
}
} // namespace

int main(int count, char** words)
{
    // Most tests have scenes of their own beside those of the game, with components that only they know.
    if (!std::string_view(words[0]).ends_with("tests-everything"))
        setenv("KITCHEN_DATA", DATA_FOLDER ":" MADE_DATA_FOLDER ":" DATA_FOLDER "/../tests/data", false);
    std::signal(SIGALRM, &FrameHangs);
    testing::InitGoogleTest(&count, words);
    testing::UnitTest::GetInstance()->listeners().Append(new CleanStage);
    int result = RUN_ALL_TESTS();
    CloseWindow();
    return result;
}
