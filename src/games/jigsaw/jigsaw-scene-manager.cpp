/*
 * Switches between the choice of pictures and the table. Play carries one puzzle through cutting,
 * scattering, the wait for the last piece, the guest and the offer of the next picture. It can be
 * broken off on the way, so ShowPictures and CreatePuzzel first call EndPuzzle, which stops it and
 * clears away what it has put up. During a puzzle currentLevelIndex is the picture on the table;
 * afterwards it is the one on offer.
 */
#include "games/jigsaw/jigsaw-scene-manager.h"

#include "menus/rate-us.h"
#include "services/common-callbacks.h"
#include "stage/pointer.h"
#include "toolkit/customers/feast.h"
#include "toolkit/hints/hint.h"
#include "toolkit/looks/by-screen.h"

using Common::Hint;
using namespace Pomerix::GameUtilities;

namespace Jigsaw_Puzzle
{
void JigsawSceneManager::FirstFrame()
{
    menuParent->object.SetScale(Common::ByScreen(0.77f, 1.f, 1.f));
    board->SetScale(Common::ByScreen(0.8f, 1.f, 1.f));
    for (int i = 0; i < int(jigsawImageSprite.size()); ++i)
    {
        const Sprite& picture = jigsawImageSprite.at(size_t(i)).picture;
        JigsawButtonImageSelection& button = Create(menuPrefabs, menuParent->object);
        button.object.SetName(picture.Name());
        button.SetData(picture, i);
    }
    // Comes after the buttons are made, since they get their cuts from the event that this raises.
    DefficaultLevel(difficultLevel);
    ShowPictures();
    PlayMusic();
    CommonCallbacks::RaiseLogEventSceneNameRequested();
    CommonCallbacks::RaiseInterstitialAdsRequest();
}

void JigsawSceneManager::DefficaultLevel(Ref<PuzzleShape> level)
{
    difficultLevel = level;
    puzzelSizeChange(level->frame);
}

void JigsawSceneManager::ShowPictures()
{
    EndPuzzle();
    ShowTable(false);
    Hint::Tap(menuParent->object.Child(0));
}

void JigsawSceneManager::ShowTable(bool shown)
{
    for (const Ref<Object>& part : menuView)
        part->Show(!shown);
    for (const Ref<Object>& part : gameView)
        part->Show(shown);
}

void JigsawSceneManager::CreatePuzzel(int puzzelIndex)
{
    EndPuzzle();
    currentLevelIndex = puzzelIndex;
    ShowTable(true);
    puzzle = Play();
}

Routine JigsawSceneManager::Play()
{
    const JigsawPicture chosen = jigsawImageSprite.at(size_t(currentLevelIndex));
    Common::PlayCommonSound(Clip::Turned);
    referanceImg->sprite = wholeImg->sprite = chosen.picture;
    puzzleGenerator->CreatePuzzle(chosen.picture, *difficultLevel);
    BringTable();
    co_await Seconds(1);

    Common::PlayCommonSoundSpecific(Clip::BrokeUp);
    puzzleGenerator->Scatter(*difficultLevel);
    co_await Seconds(0.5f);

    auto piece = [this] { return puzzleGenerator->FrontPiece(); };
    // Both are functions, so the hint can move on to another piece once one is fixed. A piece's
    // parent is its place in the picture, which is where the hint leads.
    Hint::Drag(piece, [piece] { return piece() ? piece()->object.Parent() : nullptr; });
    co_await Until([this] { return puzzleGenerator->StepCount() == 0; });

    Hint::Off();
    hintToggle->Hide();
    Common::PlayCommonSound(Clip::Solved);
    // Made transparent before it is shown, or it would flash up whole ahead of the fade.
    wholeImg->color.a = 0;
    wholeImg->object.Show();
    co_await wholeImg->FadeTo(1, 0.5f).Ease(Ease::InCubic); // the pieces ripple once more

    // The pieces may go only now that the whole picture has faded in over them.
    puzzleGenerator->ClearBoard();
    // Runs as a routine of its own, so the next picture can be offered during the feast and
    // EndPuzzle can tell whether the feast was cut short.
    feast = Celebrate(chosen.who);
    RateUsByOrvane::RateUsSpawner::LoadRateUsPopUp(true, this);
    co_await Seconds(1.5f); // the guest may still celebrate
    nextView->Show();
    puzzelSizeChange(difficultLevel->frame); // nobody has told the picture there, which was hidden
    OfferPicture(1);
    Hint::Tap(playButton);
}

// From where it was touched.
void JigsawSceneManager::BringTable()
{
    table->SetPosition(Vec2(Pointer::World()));
    table->SetScale(0.3f);
    table->MoveTo(Vec3(tablePlace, 0), 0.4f);
    table->ScaleTo(1, 0.4f);
}

Routine JigsawSceneManager::Celebrate(Template<Common::Customer> who)
{
    constexpr float width = 4, height = 5;
    const Area view = Camera::Main()->View();
    // The guest starts out of sight below the view and rises by its height. In a view with x = -8,
    // y = -4.5 and a width of 16, the place is at (6, -9.5), and the guest ends at a height of
    // -4.5.
    guestPlace->SetPosition(Vec2(view.x + view.width - width / 2, view.y - height));
    Ref<Common::Customer> guest = Create(who, guestPlace);
    guest->object.MoveBy({0, height, 0}, 0.5f).Ease(Ease::OutBack);
    table->MoveTo(Vec3(wholePlace, 0), 0.5f);
    co_await guest->Feast();
    PlayMusic();
}

void JigsawSceneManager::EndPuzzle()
{
    puzzle.Stop();
    puzzleGenerator->ClearBoard();
    wholeImg->object.Hide();
    nextView->Hide();
    for (const Ref<Object>& guest : guestPlace->Children())
        Destroy(guest);
    // A feast that is broken off does not reach its own PlayMusic and may leave its shows and
    // sounds behind, so these are dealt with below. With no feast running, the music is left as it
    // is.
    if (!feast.IsRunning())
        return;
    feast.Stop();
    for (const Ref<Common::FeastShow>& show : FindAll<Common::FeastShow>())
        Destroy(show->object);
    SoundManager::instance->StopAllSfx();
    PlayMusic();
}

void JigsawSceneManager::OfferPicture(int step)
{
    int count = int(jigsawImageSprite.size());
    // Adding the count keeps the remainder from going negative: with 5 pictures, a step of -1 from
    // 0 gives (0 - 1 + 5) % 5 = 4. There must be at least one picture.
    currentLevelIndex = (currentLevelIndex + step + count) % count;
    nextImage->SetData(jigsawImageSprite.at(size_t(currentLevelIndex)).picture, currentLevelIndex);
}

void JigsawSceneManager::NextGamePlayButton()
{
    CreatePuzzel(currentLevelIndex);
    CommonCallbacks::RaiseInterstitialAdsRequest();
}

SCENE_TYPE(JigsawSceneManager)
} // namespace Jigsaw_Puzzle
