// Leads through the making of a smoothie: fruits are chosen, cut and carried to the mixer, juice and other things are
// added, the drink is blended, poured, decorated and served. The things on the table report what the child does with
// them; each step is a routine.
#pragma once

#include "games/smoothie/smoothie-assets.h"
#include "stage/drawing.h"
#include "stage/physics.h"
#include "stage/widgets.h"

namespace Yumvale::Smoothie
{
class SmoothieBowl;
class SmoothieCharacter;
class SmoothieChopBoard;
class SmoothieItem;
class SmoothieJar;
class SmoothieMixer;
class SmoothieUIManager;
class TopPipeController;

class SmoothieManager : public Component, public Common::GameSounds<Clip>
{
public:
    struct Fruits
    {
        Sprite fruit;           // as it is in the side list
        Sprite leftSp, rightSp; // its halves
        Sprite smallSp;         // a piece

        RECORD(Fruits, FIELDS(fruit, leftSp, rightSp, smallSp))
    };

    static inline bool forOneTime = false; // the first success of this step lets the child go on
    static inline bool isVisitIcecream = false, isVisitSauce = false, isVisitTopping = false, isVisitSweet = false,
                       isVisitStraw = false; // used in this round

    Routine DelayHand(Vec3 place); // taps there if nothing else has happened by then

private:
    // What the child does while nextCount has this value.
    enum Step
    {
        Order,
        Cutting,
        Bowls,
        Pipes,
        Curd,
        IceCream,
        Sauce,
        Unusual,
        Blending,
        Glass,
        Toppings,
        Sweet,
        Straw,
        Serving
    };
    int nextCount = Order;

    // The customer: which of the templates (below 0: any), and where the copy comes in.
    int chIndex = -1;
    std::vector<Template<SmoothieCharacter>> characters;
    Ref<Object> mainObj;      // for whoever tunes the game: asks for one of them
    Ref<Dropdown> inputField; // in their order
    Ref<Object> characterCreatePos;
    Ref<SmoothieCharacter> character;

    // What stands in the kitchen.
    Ref<SmoothieUIManager> ui;
    Ref<SmoothieChopBoard> chopBoard;
    Ref<SmoothieBowl> leftBowl, rightBowl;
    Ref<SmoothieMixer> mixer;
    Ref<TopPipeController> topPipe;
    std::vector<Ref<SmoothieJar>> glasses;
    Ref<SmoothieJar> glass; // the chosen one
    Ref<Object> glassParent;
    Ref<Object> table;
    Ref<Collider> tableColl;
    Ref<Object> scene1, scene2, scene3, scene4; // fruits, cutting, bowls, mixer and glass

    // What the child takes and cuts.
    Template<SmoothieItem> obj, boombItem;
    float glassScale = 2.5f; // of a glass that is taken out of its list
    Ref<Object> fruitCreatePos;
    std::vector<Fruits> allFruits;
    std::vector<Ref<SmoothieItem>> storeFruits; // the chosen ones, one of each kind
    std::vector<Ref<SmoothieItem>> flyingFruits;
    DelayedCall spawning;
    Tween shake;

    Sound boombSound;

    // How far the child has come within a step.
    int fruitIndex = 0;       // the next fruit for a bowl
    int commonCounter = 0;    // bowls of this pair that are empty; turns of the knob
    int totalBowlCounter = 0; // all that are empty
    bool isMixerStage = false;
    bool IsYucky = false;
    Routine touchPause;

    void Created() override;
    void Enabled() override { Listen(true); }
    void FirstFrame() override;
    void Disabled() override;

    // The start.
    void ClearFlags();
    void Listen(bool on);
    void Initialize();
    Routine PlayGame(); // with another customer

    // The buttons, and what leaves the side lists.
    void ResponseFromButton(ENUM::Button btn);
    void BackPressed();
    void NextPressed();
    void OpenList(Step step, bool canPass);
    void NextButton();
    void PrevButton();
    void HideNextButton();
    void ShowHowToChoose();
    void GetResponseFromScroll(ENUM::Number id, Sprite sprite, Vec2 position, Color color);
    void ActiveScrollTouch();
    Routine PauseScrollTouch();
    void UnconventionalReceive() { IsYucky = true; }

    // The order, and the cutting.
    Routine FirstSceneActivity();
    Routine CustomerComes();
    void GetResponseFromItem(ENUM::Item type, Ref<Object> item);
    void CutOrder();
    Routine FirstToSecond();
    void FruitsCreating();
    void ThrowFruit();
    Ref<SmoothieItem> FruitInReach() const;
    void ThrowBomb();
    void Throw(SmoothieItem& item, Sound cutSound);
    void ShakeCamera();
    void FruitCutDone();
    void OnComleteProgressBar();
    void FruitDestroy();
    void ForceDelete();

    // The bowls.
    Routine SecondToThird();
    void AssignSliceFruitsToBowl();
    void FillBowl(Ref<SmoothieBowl> bowl, ENUM::Direction dir);
    Ref<SmoothieBowl> BowlToEmpty() const;
    void BowlsLeave();
    void CheckBowlTask() { CheckBowl(); }
    Routine CheckBowl();

    // The mixer.
    Routine FourthScene();
    void ThirdToFourth();
    void ActiveButton();
    void PrepareBlending();
    void MixerPress();

    // The glass.
    Routine MixerMovement();
    void Tumbler(const std::string& name);
    Routine PourActivity();
    void PrepareServing();
    void EndGame() { GameEnd(); }
    Routine GameEnd();

    SCENE(SmoothieManager,
          FIELDS(chIndex, characters, mainObj, inputField, characterCreatePos, ui, chopBoard, leftBowl, rightBowl,
                 mixer, topPipe, glasses, glassParent, table, scene1, scene2, scene3, scene4, obj, boombItem,
                 glassScale, fruitCreatePos, allFruits, commonSounds, boombSound),
          CALLS(OnComleteProgressBar, PlayGame))
};
} // namespace Yumvale::Smoothie
