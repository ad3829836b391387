// A child and a parent walk through all the menus, by taps alone.
#include "grown-up.h"
#include "menus/localization-manager.h"
#include "services/file-data.h"
#include "stage/scene.h"
#include "stage/widgets.h"

#include <gtest/gtest.h>

using namespace Pomerix::GameUtilities;

namespace
{
// Opens the list from the settings and taps the entry whose text matches exactly. It returns at
// once, since the tap may close the list that the loop is walking through.
void Chooses(Child& child, const std::string& language)
{
    child.Taps("Language");
    child.Waits(0.3f); // it looks for its own
    for (const Ref<Object>& entry : child.All("Entry"))
        if (entry->GetInChildren<Label>()->text == language)
        {
            child.TapsAt(entry->Get<Widget>()->WorldCentre());
            return;
        }
    ADD_FAILURE() << "The list has no " << language;
}

// The new scene can be active while the loading screen still covers it, and taps would then miss,
// so both conditions are waited for.
void Arrives(Child& child, const std::string& scene)
{
    child.WaitsFor(
        scene, [&] { return ActiveScene() == scene && !child.Sees("LoadingScreen"); }, 12);
    child.Waits(0.5f); // a window may be opening
}

std::string Reads(const Child& child, const std::string& label) { return child.Finds<Label>(label)->text; }
} // namespace

// One long walk in which each step needs the one before: the settings are changed in the main
// menu, read back from the file, and must still hold in the chooser.
TEST(Menus, LeadFromTheSplashToAGameAndBack)
{
    Child child("0_Splash");
    Arrives(child, "1_Mainmenu");
    EXPECT_EQ(child.permissions, std::vector<std::string>{"android.permission.POST_NOTIFICATIONS"});

    child.Taps("Start"); // the welcome of the very first time
    child.Taps("Cake");
    EXPECT_FALSE(child.Sees("Welcome"));

    child.Taps("SettingsButton");
    EXPECT_FALSE(child.Sees("Settings")) << "a child alone must not get there";
    child.Waits(0.5f);
    PassesTheGate(child);
    child.Waits(0.5f);
    // The open settings must change at once, text and font together. Spanish after Japanese shows
    // that the font is also changed back.
    Chooses(child, "日本語");
    EXPECT_EQ(Reads(child, "Settings/Panel/Title"), "せってい");
    EXPECT_EQ(child.Finds<Label>("Settings/Panel/Title")->font, "japanese");
    Chooses(child, "Español");
    EXPECT_EQ(Reads(child, "Settings/Panel/Title"), "Ajustes");
    EXPECT_EQ(child.Finds<Label>("Settings/Panel/Title")->font, "round");
    // Opened once more to see that the mark has moved to the new language and that no second one
    // was left. The back key then closes this list alone, as the music button of the settings is
    // needed next.
    child.Taps("Language");
    ASSERT_EQ(child.Count("Mark"), 1);
    EXPECT_EQ(child.Finds<Object>("Mark")->Parent()->GetInChildren<Label>()->text, "Español");
    child.PressesBack();
    child.Taps("MusicOn");
    child.Taps("SoundOn");
    EXPECT_TRUE(child.Sees("MusicOff") && child.Sees("SoundOff"));
    child.Taps("Settings/Panel/Close");
    // Read by a new loader after the settings are closed, so this sees what was stored and not
    // what the running game remembers.
    GameData saved = FileDataLoader().LoadGameData().value();
    EXPECT_TRUE(saved.isMusicOff && saved.isSoundOff && saved.language == int(Menus::LanguageFiles::spanish));

    child.Taps("Play");
    Arrives(child, "2_Submenu");
    // The language was chosen in another scene, so this text was set when the chooser opened.
    EXPECT_EQ(Reads(child, "Question/Text"), "¿Qué cocinamos hoy?");
    child.Taps("SandwichMaking");
    Arrives(child, "SandwichMaking");

    // Out of the game, out of the chooser: each time two taps on the home button.
    for (const char* scene : {"2_Submenu", "1_Mainmenu"})
    {
        // Both taps come within the time that the button allows; the first by itself doesn't
        // leave.
        child.Taps("BackButton");
        child.Taps("BackButton");
        Arrives(child, scene);
    }
    // The welcome was dismissed at the start of the walk and must not greet a child that comes
    // back.
    EXPECT_FALSE(child.Sees("Welcome"));
}
