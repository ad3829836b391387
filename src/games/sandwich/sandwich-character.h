// The customer: walks in, wishes for a sandwich, helps to make it, catches foods with a plate on the head, and eats.
#pragma once

#include "games/sandwich/sandwich-assets.h"
#include "stage/animation.h"
#include "stage/drawing.h"
#include "stage/physics.h"
#include "toolkit/customers/customer.h"

namespace Yumvale::Sandwich
{
class SandwichFridge;
class SandwichPlate;
class SandwichThought;

class SandwichCharacter : public Component
{
public:
    Event<> PlateFull, GameEnd;

    Ref<Object> rHand;
    Ref<Common::Customer> who;
    Ref<Object> mouthPos;
    bool IsTouchable = false; // a finger can move the customer

    void StoreData(const std::vector<Sprite>& sprites);
    // To the breads (First), to the board (Second), beside the fridge (Third), at the board (Fourth), where foods fall
    // (Fifth), back at the breads to eat (Sixth), away (Seventh).
    void Move(ENUM::Sequence seq);
    void PlayAnimation(ENUM::AnimationName clipName);
    void IsCollider(bool isEnabled);
    void UpdateLayer(int layer);
    static constexpr float runTime = 3.5f;                // to the board
    float WalkBackTime() const { return 3 + timeOffSet; } // from the board to the breads
    Routine PushToFridge(Ref<SandwichFridge> fridge);

    void ThoughtBubbleActivation(bool isActive, float time);
    void SetThoughtItem(const std::vector<Sprite>& sprites); // the foods to wish for, one after the other
    std::string ItemName() const;                            // the wish; empty once all are fulfilled
    void UpdateItemIndex();                                  // on to the next one
    void FindInThoughtItems();                               // shows it

    void PlateActivation(bool isActive);
    void SetBreadToPlate(Sprite sp, bool isSubscribe); // the bottom slice; or the top one, which closes the sandwich
    void ShowFinalSandwich(Ref<Object> t);
    Ref<SandwichPlate> Plate() const { return plate; }

private:
    Ref<Animation> anim;
    Ref<SandwichThought> tht;
    Ref<SandwichPlate> plate;
    Vec3 offset{0}; // from the finger
    Ref<SortingGroup> sortingGroup;
    Ref<BoxCollider> coll;
    int work = 0; // 1: at the breads, 2: at the board
    float minX = 0, maxX = 0, xPos = 0, timeOffSet = 0;

    void Created() override;
    void Pressed() override;
    void Dragged() override;
    void Released() override;

    void WalkToBreads();
    void PlateCompletion();
    void GameOver();

    SCENE(SandwichCharacter, FIELDS(rHand, who, mouthPos, anim, tht, plate))
};
} // namespace Yumvale::Sandwich
