/*
 * Raises events that are kept as data assets and reads from one growing text who answered, and in
 * which order. The scene's listeners call the methods of Notes, each adding its own piece. Most
 * checks empty the text after reading it; where they don't, the expected string still holds the
 * answers of earlier raises.
 */
#include "child.h"
#include "stage/objects/scene-file.h"
#include "stage/widgets.h"
#include "toolkit/events/game-events.h"

#include <gtest/gtest.h>

using namespace Pomerix::GameUtilities;

namespace
{
class Notes : public Component
{
public:
    std::string text;
    void Write(std::string more) { text += more; }
    void WriteNumber(float number) { text += std::to_string(int(number)); }
    void WriteRaised(const Raised& raised)
    {
        // Needs a sender. The pointer form of any_cast gives null instead of throwing when the
        // data is empty or no int.
        text += raised.sender->object.Name() + (std::any_cast<int>(&raised.data) ? " with a number" : "");
    }
    LOCAL_SCENE(Notes, CALLS(Write, WriteNumber, WriteRaised))
};
} // namespace

TEST(Channels, CallTheNewestListenerFirst)
{
    Child child("Channels", {.services = false});
    auto bell = DataAssetNamed("toolkit/bell").As<GameEvents>();
    Notes& notes = *child.Finds<Notes>("Notes");
    Ref<Object> first = child.Finds<Object>("A");
    bell->Raise();
    EXPECT_EQ(notes.text, "CB") << "A has left before its turn";
    first->Show();
    bell->Raise();
    // The first "CB" is still there. The new part is "AC": A was shown again and so is the newest,
    // then comes C.
    EXPECT_EQ(notes.text, "CBAC") << "B has left while it answered";
    child.Finds<GameEventsListener>("C")->SwitchOff();
    FindObject("Notes")->Get<Notes>()->text.clear();
    bell->Raise();
    EXPECT_EQ(notes.text, "A");
    // This ends the scene that notes refers to, so the text can't be read after it.
    child.Opens("Playground");
    bell->Raise(); // nobody of the old scene is left
}

TEST(Channels, HandOnWhatHappened)
{
    Child child("Channels", {.services = false});
    auto gong = DataAssetNamed("toolkit/gong").As<GameEvents>();
    Notes& notes = *child.Finds<Notes>("Notes");
    gong->Raise();
    EXPECT_EQ(std::exchange(notes.text, ""), "D") << "nobody and nothing to hand on";
    gong->RaiseWith(notes, 3);
    EXPECT_EQ(std::exchange(notes.text, ""), "DNotes with a number");
    gong->RaiseWith(notes);
    EXPECT_EQ(std::exchange(notes.text, ""), "DNotes");
    // The knob writes its number, cut to a whole one, and then the gong is heard: "7", then "D".
    child.Finds<Slider>("Knob")->Set(7);
    EXPECT_EQ(notes.text, "7D");
}
