// Leads through the making of a sandwich: a bread is chosen and cut, foods are fetched and chopped, the sandwich is
// caught and eaten.
#pragma once

#include "games/sandwich/sandwich-assets.h"
#include "toolkit/rounds/steps.h"

namespace Yumvale::Sandwich
{
class CameraController;
class SandwichBowl;
class SandwichBread;
class SandwichBucket;
class SandwichCharacter;
class SandwichChopboard;
class SandwichFridge;
class SandwichItem;
class SandwichKnif;
class SandwichUIManager;

class SandwichManager : public Common::Steps, public Common::GameSounds<Clip>
{
    std::vector<Template<SandwichCharacter>> characters; // one of them comes:
    int chIndex = -1;                                    // this one; below 0 any
    Ref<SandwichCharacter> character;
    Ref<Object> entrance, atBreads, atBoard, besideFridge, onMeadow; // where it stands, and how large it is there
    Ref<Object> leftmost, rightmost;                                 // that it runs on the meadow

    Ref<CameraController> cam;
    Ref<Object> firstScene, thirdScene; // the table with the breads, the fridge in the garden
    Ref<SandwichUIManager> ui;

    std::vector<BreadSprite> breadSprites;
    std::vector<Ref<SandwichBread>> breads;
    Ref<SandwichBread> wishedBread, storeBread; // and the chosen one
    Ref<SandwichChopboard> chopBoard;
    Ref<SandwichKnif> knif;

    std::vector<FridgeItems> itemSprites;
    Ref<SandwichFridge> fridge;
    Ref<SandwichItem> wished; // now
    Ref<SandwichBucket> bucket;
    Ref<Object> besideBoard; // where the bucket stands then
    Ref<SandwichBowl> bowl;

    Ref<Object> sky;                    // while it is shown, food falls from there
    Ref<Object> fourthScene;            // the plate's place on the table
    std::vector<Ref<Object>> comeLater; // what isn't there from the start
    Common::Ladder successes;

    void FirstFrame() override;
    Routine Play();

    std::vector<Sprite> StoreRandomly();
    Routine BreadSetUp();
    Routine BreadInSequence();
    Routine OtherBreadsLeave();
    void ResponseFromBread(SandwichBread& bread);
    Routine SecondSceneActivity();
    Routine CutBread();
    Routine BackToChooseBread();
    Routine Rise(Ref<Object> thing); // from below the table's edge
    Routine Sink(Ref<Object> thing);

    Routine ThirdScene();
    Routine FetchFoods();
    void ShowHint();
    Routine ResponseFromBucket();
    Routine ChopFoods();
    Routine SlicingItem(Ref<SandwichItem> item);

    Routine ChoppingDone();
    Routine CatchFoods();
    Routine CollectionCompleted();
    Routine EatSandwich();

    SCENE(SandwichManager,
          FIELDS(commonSounds, characters, chIndex, entrance, atBreads, atBoard, besideFridge, onMeadow, leftmost,
                 rightmost, cam, firstScene, thirdScene, ui, breadSprites, breads, chopBoard, knif, itemSprites, fridge,
                 bucket, besideBoard, bowl, sky, fourthScene, comeLater))
};
} // namespace Yumvale::Sandwich
