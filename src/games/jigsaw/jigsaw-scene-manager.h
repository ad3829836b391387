#pragma once

#include "games/jigsaw/clips.h"
#include "games/jigsaw/jigsaw-button-image-selection.h"
#include "games/jigsaw/jigsaw-puzzle-generator.h"
#include "services/sound-manager.h"
#include "stage/widgets.h"
#include "toolkit/customers/customer.h"

namespace Jigsaw_Puzzle
{
struct JigsawPicture
{
    Sprite picture;
    Template<Common::Customer> who; // of those on it; comes out when it is whole

    RECORD(JigsawPicture, FIELDS(picture, who))
};

// A picture is chosen, breaks up and is put together again. Then the next one is offered.
class JigsawSceneManager : public Component, public Common::GameSounds<Clip>
{
public:
    static inline Event<Sprite> puzzelSizeChange; // with the cuts that the pictures to choose show

    void CreatePuzzel(int puzzelIndex);
    void ShowPictures();
    void DefficaultLevel(Ref<PuzzleShape> level); // of the next puzzle

    void PreviousButton() { OfferPicture(-1); }
    void NextButton() { OfferPicture(1); }
    void NextGamePlayButton();

private:
    std::vector<JigsawPicture> jigsawImageSprite;
    Template<JigsawButtonImageSelection> menuPrefabs;
    Ref<Row> menuParent;
    std::vector<Ref<Object>> menuView, gameView; // while a picture is chosen, and while it is put together
    Ref<PuzzleShape> difficultLevel;

    Ref<Object> table, board;
    Vec2 tablePlace{0, 0}, wholePlace{0, 0}; // where a picture is put together, and where it is looked at then
    Ref<JigsawPuzzleGenerator> puzzleGenerator;
    Ref<Picture> referanceImg, wholeImg; // the faint picture below the pieces, and the one that comes when all are in
    Ref<Object> hintToggle;

    Ref<Object> guestPlace;
    Ref<Object> nextView, playButton;
    Ref<JigsawButtonImageSelection> nextImage;

    int currentLevelIndex = 0;
    Routine puzzle, feast;

    void FirstFrame() override;
    void PlayMusic() const
    {
        Pomerix::GameUtilities::SoundManager::instance->PlayBackgroundMusic(commonSounds[Clip::Music]);
    }
    void ShowTable(bool shown);
    void EndPuzzle();
    Routine Play();
    void BringTable();
    Routine Celebrate(Template<Common::Customer> who);
    void OfferPicture(int step);

    SCENE(JigsawSceneManager,
          FIELDS(commonSounds, jigsawImageSprite, menuPrefabs, menuParent, menuView, gameView, difficultLevel, table,
                 board, tablePlace, wholePlace, puzzleGenerator, referanceImg, wholeImg, hintToggle, guestPlace,
                 nextView, nextImage, playButton),
          CALLS(ShowPictures, DefficaultLevel, PreviousButton, NextButton, NextGamePlayButton))
};
} // namespace Jigsaw_Puzzle
