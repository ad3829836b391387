// Leads through the making of a sandwich: a bread is chosen and cut, foods are fetched and chopped, the sandwich is
// caught and eaten. The things in the kitchen report what the child does with them; each step is a routine.
#pragma once

#include "games/sandwich/sandwich-assets.h"
#include "stage/drawing.h"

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

class SandwichManager : public Component, public Common::GameSounds<Clip>
{
    // The customer: which of the templates (below 0: any), and where the copy comes in.
    int chIndex = -1;
    std::vector<Template<SandwichCharacter>> characters;
    Ref<Object> charCreatePos;
    Ref<SandwichCharacter> character;

    // The kitchen.
    Ref<SandwichUIManager> ui;
    Ref<CameraController> cam;
    Ref<SandwichBowl> bowl;
    Ref<SandwichKnif> knif;
    Ref<SandwichBucket> bucket;
    Ref<SandwichFridge> fridge;
    Ref<SandwichChopboard> chopBoard;
    std::vector<Ref<SandwichBread>> breads;
    Ref<SandwichBread> storeBread; // the chosen one
    Ref<Object> firstScene, secondScene, thirdScene, fourthScene;

    // What there is to eat, and how it sounds.
    std::vector<FridgeItems> itemSprites;
    std::vector<BreadSprite> breadSprites;

    // What falls from the sky.
    Template<> fallObject;
    Ref<Object> fallItemCreatePos;
    std::vector<Sprite> dropSprites; // seldom: the rest is what the child took from the fridge
    int dropsOneIn = 15;
    int randomCounter = 0; // since the last bread
    int lastFood = -1;     // that fell
    int missed = 0;        // since the last layer
    int layers = 0;
    Ref<Object> falling; // the last one
    DelayedCall spawning;

    // How far the child has come.
    int level = 0; // within a station
    int count = 0; // foods that were sent to the board
    Common::Ladder successes;
    bool isSkip = false, forOneTime = false, isChopped = false;
    Routine chopping;

    // The layout for this screen.
    float xPosBread = 0, xOffsetBread = 0, xPosBucketOffset = 0, camTime = 0, moveTime = 0;

    void Created() override;
    void Enabled() override { Listen(true); }
    void FirstFrame() override;
    void Disabled() override { Listen(false); }

    // The start.
    void PosReset(bool isFirst);
    void FourByThree(bool isReset);
    void SixteenByNine(bool isReset);
    void TwentyOneByNine(bool isReset);
    void Place(float firstSceneX, float breadScale);
    void Listen(bool on);
    Routine Begin();
    void Initialize();
    std::vector<Sprite> StoreRandomly() const;
    Routine BreadSetUp();

    // What the things and the buttons report.
    void GetResponse(ENUM::Item it, Ref<Object> obj);
    void ResponseFromButton(ENUM::Button btn);
    void NextPressed();
    void HintPressed();
    void ShowHint();

    // The bread, chosen and cut.
    Routine BreadInSequence(bool isLeft);
    Routine ResponseFromBread(Ref<SandwichBread> bread);
    void ChooseBread(Ref<SandwichBread> bread);
    void CutBread();
    Routine SecondSceneActivity();
    Routine BackToChooseBread();
    void BreadCollider(bool isEnabled);
    void BreadTouch(bool isPermit);

    // The fridge.
    Routine ThirdScene();
    Routine OpenFridge();
    void FoodTaken(Ref<SandwichItem> item);
    Routine ResponseFromBucket();

    // Chopping.
    void SlicesInBowl();
    void ResponseFromChopboard();
    Routine NextItem();
    Routine SlicingItem(Ref<SandwichItem> item);
    Routine ChoppingDone();
    void ChopboardAndKnif();

    // Catching and eating.
    void SpawnItem();
    float WhereToFall();
    Sprite NextToFall();
    std::optional<Vec2> WhereToCatch() const;
    void StopSwpan();
    Routine CollectionCompleted();

    void Say(Voice voice); // the customer

    SCENE(SandwichManager, FIELDS(chIndex, characters, charCreatePos, ui, cam, bowl, knif, bucket, fridge, chopBoard,
                                  breads, firstScene, secondScene, thirdScene, fourthScene, itemSprites, breadSprites,
                                  commonSounds, fallObject, fallItemCreatePos, dropSprites, dropsOneIn))
};
} // namespace Yumvale::Sandwich
