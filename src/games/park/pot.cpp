/*
 * Runs a pot through standing on the stove, taking in food and being emptied. DropOnOven tells the
 * pot when it is put down or taken away, and passes food on to it. The colour of whiteSprite is
 * the only record of soup: HasSoup compares it with the water colour read at the start.
 */
#include "games/park/pot.h"

#include "services/sound-manager.h"
#include "stage/animation.h"
#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::Park
{
SCENE_TYPE(PotHandler)
SCENE_TYPE(DropOnOven)

void PotHandler::AnimatiomStateChange()
{
    isOnOven = true;
    if (!animClip.empty())
        object.GetInChildren<Animation>()->Play(OneOf(animClip));
    Common::PlayLooped(boilSound);
}

void PotHandler::IdleStatePlay()
{
    isOnOven = false;
    object.GetInChildren<Animation>()->Play("Idle");
    Common::Silence(boilSound);
}

void PotHandler::Empty()
{
    // When the tint arrives the colour equals water again, and HasSoup turns false.
    whiteSprite->TintTo(water, 0.6f);
    Pomerix::GameUtilities::SoundManager::instance->PlaySfxSound(slurpSound);
}

void PotHandler::OnDropComplete(Object& droppedObject, bool)
{
    Ref<FoodController> food = droppedObject.Get<FoodController>();
    // A cold pot leaves the food alone.
    if (!isOnOven || !food)
        return;
    Entity& item = *droppedObject.Get<Entity>();
    item.Capture(_foodUpPos);
    // It can no longer be picked up while it sinks for a second.
    item.collider2d->SwitchOff();
    droppedObject.SetPosition(_foodUpPos->Position());
    item.GoToLayer({}, 2);
    droppedObject.ScaleTo(0.5f, 1);
    // The move is local to _foodUpPos, so the target is converted into its space, and the food
    // goes along if the pot is moved.
    droppedObject.MoveLocalTo(_foodUpPos->ToLocal(_foodDropPos->Position()), 1)
        .Ease(Ease::Linear)
        .Then(
            [this, food]
            {
                // The colour is needed before the food is destroyed, so this order matters.
                whiteSprite->TintTo(food->FoodColor, 0.4f);
                Destroy(food->object);
            });
}

// ---- The stove ----

void DropOnOven::OnDropComplete(Object& droppedObject, bool isPlayedSound)
{
    // The stove itself accepts only pots, so food dropped on it goes to the pot standing there, if
    // there is one.
    Ref<PotHandler> potHere = currentDroppedItem ? currentDroppedItem->Get<PotHandler>() : Ref<PotHandler>();
    if (potHere && potHere->HasUseFor(*droppedObject.Get<Entity>())) // the food only just missed it
    {
        potHere->OnDropComplete(droppedObject, isPlayedSound);
        return;
    }
    DropHolder::OnDropComplete(droppedObject, isPlayedSound);
}

void DropOnOven::Left(Entity& item)
{
    if (Ref<PotHandler> pot = item.Get<PotHandler>()) // parks that were kept may still have an egg there
        pot->IdleStatePlay();
}
} // namespace Yumvale::Park
