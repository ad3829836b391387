#include "child.h"
#include "services/common-callbacks.h"
#include "services/game-events.h"
#include "stage/objects/scene-file.h"
#include "stage/texture.h"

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
    auto bell = DataAssetNamed("services/bell").As<GameEvents>();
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

TEST(Hub, AnswersWithTheLastPictureOrNone)
{
    struct Painter
    {
        std::shared_ptr<Texture> picture = std::make_shared<Texture>(1, 1);
        void Give(std::shared_ptr<Texture>& wanted) { wanted = picture; }
    } first, last;
    CommonCallbacks::RaiseBannerAdsRequest(); // nobody hears it
    EXPECT_EQ(CommonCallbacks::RequestInhouseAdsImage(), nullptr);
    CommonCallbacks::OnInhouseAdsImageRequested.Add(&first, &Painter::Give);
    CommonCallbacks::OnInhouseAdsImageRequested.Add(&last, &Painter::Give);
    EXPECT_EQ(CommonCallbacks::RequestInhouseAdsImage(), last.picture);
    CommonCallbacks::OnInhouseAdsImageRequested.Clear();
}
