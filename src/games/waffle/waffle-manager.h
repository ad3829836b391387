// Leads through the baking of a waffle: a customer wishes for one, batter is mixed, poured into the maker and baked,
// fruits are smashed to jam, the waffle is decorated and eaten. Next leads from one step to the other; what stands at
// the stations starts the steps between.
#pragma once

#include "games/waffle/waffle-shape.h"
#include "stage/drawing.h"

namespace Yumvale::Waffle
{
class WaffleBlender;
class WaffleBowl;
class WaffleCharacter;
class WaffleDragObj;
class WaffleFire;
class WaffleFruit;
class WaffleJelly;
class WaffleMaker;
class WaffleSmashMachine;
class WaffleUIManager;

class WaffleManager : public Component, public Common::GameSounds<Clip>
{
public:
    static inline Ref<WaffleManager> Instance;

    // The stations: the customer (First), the maker (Second), the smasher (Third).
    void CameraMove(ENUM::Sequence seq, float duration, std::function<void()> OnComplete = {});
    void GetResponse(ENUM::Number num, const Thrown& thrown); // from a side list

    // The steps, in the order of a round. Each is started by the one before, by Next or by what the child has done.
    Routine WaffleMakerEntry();
    Routine ButterActivity();
    Routine BowlActivity();
    void FireActivityStart();
    Ref<WaffleFire> FireToTap() const;
    Routine FireActivityEnd();
    Routine PlateActivity();
    Routine BlenderActivityStart();
    Routine BlenderActivityEnd();
    Ref<Object> FruitToTap() const;
    Routine JamActivityStart();
    Routine JamActivityEnd();
    void FinalScene();

    BakedWaffle GetWaffle() const;
    void ChooseShape(const Thrown& thrown);
    void CreateFruit(const Thrown& thrown, Vec2 place); // falls into the tank from there
    void CheckCompletion();                             // of the decoration
    void PlateMovement(ENUM::Sequence seq, float duration);

    Ref<WaffleSmashMachine> smashMachine;
    Ref<WaffleMaker> waffleMaker;
    Ref<WaffleJelly> jelly;
    Ref<WaffleBowl> bowl;
    int fruitCount = 0; // waiting to be smashed

private:
    Ref<WaffleUIManager> ui;
    Ref<Camera> cam;
    Ref<WaffleBlender> blender;
    Ref<Object> plate;
    Ref<Object> tableTop; // the third station from above
    Vec3 defPosPalte{0};

    // The customer: which of the templates (below 0: any), and where the copy comes in.
    int charIndex = -1;
    std::vector<Template<WaffleCharacter>> characters;
    Ref<Object> characterCreatePos;
    std::vector<Sprite> thoughtSprites; // the wishes
    Ref<WaffleCharacter> character;

    std::vector<WaffleShape> waffleShapes;
    Template<WaffleDragObj> dragObj;

    Template<WaffleFire> fireObj;
    Ref<Object> fireCreatePos;
    int fireCount = 0; // with a hand
    DelayedCall fires;

    Template<WaffleFruit> waffleFruit;
    Ref<Object> fruitCreatePos;

    void Created() override;
    void FirstFrame() override;

    Routine CharacterCreation();
    void FireCreation();
    void CreateDragItem(ENUM::Number num, const Thrown& thrown);
    void ChangeToWaffle();

    SCENE(WaffleManager, FIELDS(ui, cam, smashMachine, waffleMaker, jelly, bowl, blender, plate, tableTop, charIndex,
                                characters, characterCreatePos, thoughtSprites, waffleShapes, dragObj, fireObj,
                                fireCreatePos, waffleFruit, fruitCreatePos, commonSounds))
};
} // namespace Yumvale::Waffle
