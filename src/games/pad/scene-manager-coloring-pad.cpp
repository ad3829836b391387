/*
 * Fills the row of pages and opens the tapped one on the pad. The app's own pages are added at
 * once, those in the folder one per frame, and new arrivals whenever OnDownload reports them. All
 * go through AddPage, which gets a function that delivers the full picture when the page is
 * tapped.
 */
#include "games/pad/scene-manager-coloring-pad.h"

#include "games/pad/audio-library.h"
#include "services/common-callbacks.h"
#include "services/sound-manager.h"
#include "toolkit/looks/by-screen.h"

using namespace Pomerix::GameUtilities;

namespace Yumvale::Pad
{
void SceneManagerColoringPad::FirstFrame()
{
    SoundManager::instance->PlayBackgroundMusic(SoundOf("Music"));
    levelParent->object.SetScale(Common::ByScreen(0.8f, 1.f, 1.f)); // so that a whole row is seen
    // Listens before the download starts, so that no arrival is missed.
    downloads->OnDownload.Add(this, &SceneManagerColoringPad::LoadImage);
    downloads->DownloadText();
    LoadLevel();
    LoadDownloadedLevel();
    CommonCallbacks::RaiseInterstitialAdsRequest();
    CommonCallbacks::RaiseLogEventSceneNameRequested();
}

void SceneManagerColoringPad::LoadLevel()
{
    int count = 0;
    for (const LinePicture& picture : allSprite)
        AddPage(picture.lines.Name(), picture.lines, [picture] { return picture; })
            .SetChildIndex(count++); // the empty pages come after them
    // The hint points at the first child, so the pages must be in the row by now.
    pad->ShowFirstPage();
}

// One after the other, so that many of them don't stop the game.
Routine SceneManagerColoringPad::LoadDownloadedLevel()
{
    // The list is made once, before the first wait. What arrives later comes only through
    // OnDownload.
    for (int number : downloads->Numbers())
    {
        LoadImage(number);
        co_await NextFrame();
    }
}

void SceneManagerColoringPad::LoadImage(int number)
{
    Sprite lines = downloads->Load(number).lines;
    if (!lines)
        return;
    constexpr int width = 400, height = 300; // there may be many
    // Only this small copy stays with the page: 120,000 texels instead of the 1,080,000 of a
    // loaded picture. The function below keeps just the number and reads the files again at each
    // tap.
    Sprite small = Sprite::Finished(lines.Texels2D()->Scaled(width, height));
    AddPage(std::to_string(number), small, [this, number] { return downloads->Load(number); });
}

Object& SceneManagerColoringPad::AddPage(const std::string& number, Sprite shown, std::function<LinePicture()> load)
{
    Button& page = Create(level, levelParent->object);
    page.object.SetName("Page" + number);
    page.object.SetAngle(RandomFloat(-2, 1.5f));
    page.object.Child("Picture")->Get<Picture>()->sprite = shown;
    page.Clicked.Add(this, std::function<void()>(
                               [this, load = std::move(load)]
                               {
                                   // The files may have become unreadable since the page was
                                   // added. Without a mask there are no regions to colour, so the
                                   // tap does nothing.
                                   if (LinePicture picture = load(); picture.mask)
                                       pad->SetBgImage(picture);
                               }));
    return page.object;
}

SCENE_TYPE(SceneManagerColoringPad)
} // namespace Yumvale::Pad
