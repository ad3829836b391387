#include "child.h"
#include "stage/objects/scene-file.h"
#include "toolkit/game-events.h"

#include <gtest/gtest.h>

using namespace Pomerix::GameUtilities;

namespace
{
class Notes : public Component
{
public:
    std::string text;
    void Write(std::string more) { text += more; }
    LOCAL_SCENE(Notes, CALLS(Write))
};
} // namespace

TEST(Channels, CallTheNewestListenerFirst)
{
    Child child("Channels", {.services = false});
    auto bell = DataAssetNamed("toolkit/bell").As<GameEvents>();
    Notes& notes = *child.Finds<Notes>("Notes");
    bell->Raise();
    EXPECT_EQ(notes.text, "CBA");
    bell->Raise();
    EXPECT_EQ(notes.text, "CBACA") << "B has left while it answered";
    child.Finds<GameEventsListener>("C")->SwitchOff();
    FindObject("Notes")->Get<Notes>()->text.clear();
    bell->Raise();
    EXPECT_EQ(notes.text, "A");
    child.Opens("Playground");
    bell->Raise(); // nobody of the old scene is left
}
