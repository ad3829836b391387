#include "games/sandwich/sandwich-plate.h"

#include "games/sandwich/sandwich-character.h"
#include "games/sandwich/sandwich-plate-mover.h"
#include "toolkit/hints/hint.h"

using Common::Hint;

namespace Yumvale::Sandwich
{
using State = ENUM::AnimationName;

// ---- Building the sandwich ----

void SandwichPlate::SetSprite(Sprite sp, bool isInitial)
{
    if (isInitial)
    {
        coll = Get<BoxCollider>();
        for (auto& bite : mask)
            bite->SwitchOff();
        for (auto& layer : items)
            layer->masking = Masking::Outside;
    }
    IsCollider(true);
    sliceSprite = sp;
    Lay(sp);
    ++index;
}

void SandwichPlate::Touched(const Contact& contact)
{
    if (contact.object.tag == "Plate" && index < int(items.size()) && !isComplete)
        Catch(contact.object);
    if (index == int(items.size()) - 2 && !isComplete)
    {
        Lay(sliceSprite);
        Close();
    }
}

void SandwichPlate::Catch(Object& food)
{
    Sprite sprite = food.Get<Picture>()->sprite;
    food.Hide();
    if (sprite.Name().find("yucky") != std::string::npos)
    {
        IsYucky = true;
        character->PlayAnimation(State::EatingDisgustHold);
    }
    else
    {
        PlayCommonSound(Clip::Caught);
        catches.Climb();
    }
    if (sprite.Name().find("bread") != std::string::npos)
        Close();
    Lay(sprite);
    coll->size.y += yColl;
    coll->offset.y += yCollOffset;
    ++index;
}

void SandwichPlate::Lay(Sprite sprite)
{
    Ref<Picture> layer = items.at(size_t(index));
    layer->sprite = sprite;
    layer->SwitchOn();
}

void SandwichPlate::Close()
{
    isComplete = true;
    PlateComplete();
}

// ---- Eating it ----

void SandwichPlate::FinalSandwich(Ref<Object> t)
{
    object.SetParent(t);
    object.SetLocalPosition(Vec3(0.2f, 0.3f, 0));
    object.SetAngles(Vec3(0));
    object.SetScale(1.7f);
    IsActive(true);
    Hint::Drag(mover, character->mouthPos);
    Destroy(Ref<Component>(Get<Body>()));
    mover->IsCollider(true);
}

Routine SandwichPlate::Eat()
{
    mask.at(size_t(eatCount))->SwitchOn();
    character->PlayAnimation(State::Eating);
    co_await Seconds(0.7f);
    if (++eatCount < int(mask.size()))
    {
        mover->BackToDefault(false);
        co_return;
    }
    Hint::Off();
    character->IsCollider(false);
    mover->BackToDefault(true);
    object.MoveBy({0, -5, 0}, 0.7f).Ease(Ease::InBack);
    co_await character->who->Feast(IsYucky);
    character->Move(ENUM::Sequence::Seventh);
    co_await Seconds(1.5f);
    GameEnd();
}

void SandwichPlate::IsCollider(bool isEnabled)
{
    if (coll)
        coll->SwitchOn(isEnabled);
}

SCENE_TYPE(SandwichPlate)
} // namespace Yumvale::Sandwich
