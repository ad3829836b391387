/*
 * Runs the hopping game: it lays out the pillars, puts somebody to draw on each but the first, and
 * takes the player one pillar up with each hop until the goal. The player stands on pillar index -
 * 1, since index is the one to hop to next. While isTap is set no tap counts; landing clears it,
 * and the end sets it for good.
 */
#include "games/colouring/food-hopper-play.h"

#include "services/sound-manager.h"
#include "stage/physics.h"
#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/hints/patience.h"

using Pomerix::GameUtilities::SoundManager;

namespace ColouringGame
{
// ---- The way up ----

std::vector<Ref<PillerPosition>> GameDesign::GeneratePlatforms()
{
    std::vector<Ref<PillerPosition>> pillars;
    for (int i = 0; i < pillerNumber; ++i)
    {
        PillerPosition& pillar = Create(InTurn(model, size_t(i)), object);
        // With the default gaps the pillars stand at (0, 0), (2.5, 2.8), (-2.5, 5.6), (2.5, 8.4)
        // and so on.
        float side = i == 0 ? 0 : i % 2 ? horizontalGap : -horizontalGap;
        pillar.object.SetLocalPosition(Vec2(side, verticalGap * float(i)));
        pillars.emplace_back(pillar);
    }
    return pillars;
}

void ParallexEffect::Frame()
{
    for (const Ref<Object>& one : list)
    {
        Vec3 place = one->LocalPosition();
        place.x -= speed * FrameTime();
        if (place.x < -edge)
            place.x += 2 * edge;
        one->SetLocalPosition(place);
    }
}

// ---- From cake to cake ----

void FoodHopperPlay::Initialize()
{
    piller = design->GeneratePlatforms();
    // Before the friends are picked, or the player could meet itself on a pillar.
    std::erase(fruits, player);
    for (size_t i = 1; i < piller.size(); ++i)
    {
        QuickDrawItem& item = Create(quickDrawItem, npcElements);
        item.object.SetPosition(piller[i]->pillerPos->Position());
        item.SetCharacter(OneOf(fruits));
    }
    for (const Ref<PillerPosition>& pillar : piller)
        if (Ref<FoodDrag> treat = pillar->treat)
            treat->OnDragCancel.Add(this, [this, treat] { OnTreatTapped(*treat); });
    playerHolder->SetPosition(StandOn(0));
    handTutorial->DoClickAnimation([this] { return NextTap(); });
}

// First to a treat that lies at the character's feet, then to the next cake.
std::optional<Vec2> FoodHopperPlay::NextTap() const
{
    // After the last hop index equals the number of pillars, and StandOn would throw.
    if (index >= int(piller.size()))
        return {};
    Ref<FoodDrag> treat = piller.at(size_t(index) - 1)->treat;
    return treat && treat->IsActive() ? Vec2(treat->object.Position()) : StandOn(index);
}

void FoodHopperPlay::UpdateGame()
{
    const Touch& finger = Pointer::First();
    if (!finger.pressed || isTap || Pointer::IsOverWidget(finger.screen))
        return;
    // Taps on a treat are left out here and come back through OnDragCancel to OnTreatTapped.
    if (!IsForSomethingBeside(finger.World()))
        JumpingFood();
}

// A friend on the same cake wants to be drawn, and any treat may be pulled.
bool FoodHopperPlay::IsForSomethingBeside(Vec2 tap) const
{
    Hit hit = FirstHitAt(tap);
    if (!hit)
        return false;
    const Object& hitObject = hit.Owner();
    // Friends further up count as part of the sky, so a tap on them hops as well.
    bool isAbove = hitObject.Position().y > playerHolder->Position().y + 1;
    return hitObject.Get<FoodDrag>() || (hitObject.Get<QuickDrawItem>() && !isAbove);
}

void FoodHopperPlay::OnTreatTapped(FoodDrag& treat)
{
    if (isTap || isPaused)
        return;
    // Only the treat on the player's own pillar is eaten; a tap on another one is a hop like any
    // other.
    if (piller.at(size_t(index) - 1)->treat == Ref(treat))
        treat.Feed(playerHolder->Get<CharacterTag>());
    else
        JumpingFood();
}

Tween FoodHopperPlay::JumpTo(Vec2 place)
{
    isTap = true;
    playerAnimation->Trigger("Hopping");
    cameraMain->MoveYTo(place.y + cameraAbove, 1);
    return playerHolder->JumpTo(Vec3(place, 0), JUMP_POWER, JUMP_TIME);
}

void FoodHopperPlay::JumpingFood()
{
    SoundManager::instance->PlaySfxSound(index % 2 ? jump1 : jump2);
    JumpTo(StandOn(index))
        .Then(
            [this]
            {
                // Uses index before it grows: with 10 pillars the first hop fills 1/9 and the last
                // 9/9.
                fillBer->FillTo(float(index) / float(piller.size() - 1), JUMP_TIME);
                isTap = false;
                Common::GoesWell();
                if (++index == int(piller.size()))
                    GameEnd();
            });
}

Routine FoodHopperPlay::GameEnd()
{
    // The landing has just cleared it, and no hop may start while this routine waits.
    isTap = true;
    handTutorial->SetActive(false);
    co_await Until([this] { return !isPaused; }); // somebody may have been tapped during the last hop
    CommonCallbacks::OnEndGameRequested();
    co_await JumpTo(endPosition->Position());
    playerAnimation->Trigger("Happy");
    co_await Seconds(GLADNESS);
    OpenWinPopUp();
}

SCENE_TYPE(PillerPosition)
SCENE_TYPE(GameDesign)
SCENE_TYPE(ParallexEffect)
SCENE_TYPE(FoodHopperPlay)
} // namespace ColouringGame
