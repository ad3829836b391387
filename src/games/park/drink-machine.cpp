#include "games/park/drink-machine.h"

#include "games/park/food-controller.h"
#include "services/sound-manager.h"
#include "stage/animation.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::Park
{
SCENE_TYPE(DrinkMachine)
SCENE_TYPE(JuicePacket)
SCENE_TYPE(DropOnOrangeJuicer)
SCENE_TYPE(DropOnWaterfilter)
SCENE_TYPE(DropUnderCoffeeMachine)

namespace
{
// What is poured into a machine is gone.
void UseUp(Entity& packet)
{
    packet.Capture({});
    packet.collider2d->SwitchOff();
    packet.object.TurnTo({0, 0, 110}, 0.4f);
    packet.object.ScaleTo(0, 0.4f).Delay(0.6f);
    Destroy(packet.object, 1);
}
} // namespace

Routine DrinkMachine::Serve(Ref<Entity> glass)
{
    isWorking = true;
    object.GetInChildren<Animation>()->Play(dropAnim);
    SoundManager::instance->PlaySfxSound(fillGlass);
    if (particle)
    {
        particle->color = color;
        particle->Play();
    }
    co_await Fill(*glass, color, 1, fillingTime);
    if (particle)
        particle->Stop();
    isWorking = false;
    if (glass)
        FinishFilling(*glass);
    Served();
}

void DropOnOrangeJuicer::OnDropComplete(Object& droppedObject, bool isPlayedSound)
{
    if (Ref<JuicePacket> packet = droppedObject.Get<JuicePacket>())
        PourIn(*droppedObject.Get<Entity>(), packet->juice, packet->fruit);
    else if (Ref<FoodController> food = droppedObject.Get<FoodController>())
        PourIn(*droppedObject.Get<Entity>(), food->FoodColor, droppedObject.Child("Picture")->Get<Picture>()->sprite);
    else
        DrinkMachine::OnDropComplete(droppedObject, isPlayedSound);
}

void DropOnOrangeJuicer::PourIn(Entity& item, Color juice, const Sprite& fruit)
{
    color = juice;
    for (const Ref<Picture>& picture : juicerFruit)
        picture->sprite = fruit;
    UseUp(item);
}

void DropOnWaterfilter::Served()
{
    water->ScaleTo({1, 0.2f * float(--glassFillCount), 1}, 0.5f);
    if (glassFillCount == 0)
        water->ScaleTo(1, 2).Delay(5).Then([this] { glassFillCount = 5; });
}

void DropUnderCoffeeMachine::OnDropComplete(Object& droppedObject, bool isPlayedSound)
{
    if (isFull || !TypesOf(droppedObject).Meet(validPackets))
    {
        DrinkMachine::OnDropComplete(droppedObject, isPlayedSound);
        return;
    }
    SoundManager::instance->PlaySfxSound(coffeePouring);
    UseUp(*droppedObject.Get<Entity>());
    isFull = true;
    beans->Show();
}

void DropUnderCoffeeMachine::Refused(const Entity& item)
{
    DrinkMachine::Refused(item);
    Pressed();
}

void DropUnderCoffeeMachine::Pressed()
{
    if (isFull)
        return;
    object.GetInChildren<Animation>()->Play("Empty");
    for (const Ref<Entity>& packet : FindAll<Entity>())
        if (TypesOf(packet->object).Meet(validPackets))
            packet->object.PunchScale({0.4f, 0.4f, 0}, 1.5f, 4); // here it is
}
} // namespace Yumvale::Park
