#include "games/park/drink-machine.h"

#include "games/park/watering.h"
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

void DrinkMachine::TakeBack(Entity& glass)
{
    if (TypesOf(glass.object).Has(OBJECTTYPE::FOOD))
        HandleCurrentDroppedItem(glass);
    else
        DropHolder::TakeBack(glass);
}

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
}

void DropOnOrangeJuicer::OnDropComplete(Object& droppedObject, bool isPlayedSound)
{
    if (Ref<JuicePacket> packet = droppedObject.Get<JuicePacket>())
        PourIn(*droppedObject.Get<Entity>(), *packet);
    else
        DrinkMachine::OnDropComplete(droppedObject, isPlayedSound);
}

void DropOnOrangeJuicer::PourIn(Entity& item, const JuicePacket& packet)
{
    color = packet.juice;
    for (const Ref<Picture>& picture : juicerFruit)
        picture->sprite = packet.fruit;
    item.Capture({});
    item.collider2d->SwitchOff();
    item.object.TurnTo({0, 0, 110}, 0.4f);
    item.object.ScaleTo(0, 0.4f).Delay(0.6f);
    Destroy(item.object, 1);
}

void DropOnWaterfilter::Captured(Entity& glass)
{
    DrinkMachine::Captured(glass);
    water->ScaleTo({1, 0.2f * float(--glassFillCount), 1}, fillingTime);
    if (glassFillCount == 0)
        water->ScaleTo(1, 2).Delay(fillingTime + 5).Then([this] { glassFillCount = 5; });
}

void DropUnderCoffeeMachine::OnDropComplete(Object& droppedObject, bool isPlayedSound)
{
    if (isFull || isGrinding || !TypesOf(droppedObject).Meet(validPackets))
        DrinkMachine::OnDropComplete(droppedObject, isPlayedSound);
    else
        Grind(droppedObject.Get<Entity>());
}

Routine DropUnderCoffeeMachine::Grind(Ref<Entity> packet)
{
    isGrinding = true;
    packet->Capture({});
    packet->collider2d->SwitchOff();
    packet->LayerUpOnDrag();
    packet->Get<FireExtinguisher>()->SwitchOff(); // it goes on pouring as it did at the finger
    packet->object.MoveTo(hopper->Position(), 0.2f);
    co_await Seconds(2.5f);
    if (packet)
        Destroy(packet->object);
    beans->Show();
    object.GetInChildren<Animation>()->Play("start");
    co_await Seconds(2.5f);
    isGrinding = false;
    isFull = true;
}

void DropUnderCoffeeMachine::Refused(const Entity& item)
{
    DrinkMachine::Refused(item);
    Pressed();
}

void DropUnderCoffeeMachine::Pressed()
{
    if (isFull || isGrinding)
        return;
    object.GetInChildren<Animation>()->Play("Empty");
    for (const Ref<Entity>& packet : FindAll<Entity>())
        if (TypesOf(packet->object).Meet(validPackets))
            packet->object.PunchScale({0.4f, 0.4f, 0}, 1.5f, 4); // here it is
}
} // namespace Yumvale::Park
