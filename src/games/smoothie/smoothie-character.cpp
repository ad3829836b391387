#include "games/smoothie/smoothie-character.h"

#include "games/smoothie/smoothie-jar.h"

namespace Yumvale::Smoothie
{
using State = ENUM::AnimationName;

void SmoothieCharacter::StoreData()
{
    coll = Get<Collider>();
    sortingGroup = Get<SortingGroup>();
    defXPos = object.LocalPosition().x;
    LayerUpdate(1);
    IsCollider(false);
}

void SmoothieCharacter::Move(ENUM::Direction dir, float duration)
{
    PlayAnimation(State::Walk);
    if (dir == ENUM::Direction::Right)
        object.MoveLocalXTo(16, duration).Then([this] { PlayAnimation(State::Idle); });
    if (dir == ENUM::Direction::Left)
    {
        Mirror();
        object.MoveLocalXTo(defXPos, duration)
            .Then(
                [this]
                {
                    PlayAnimation(State::Idle);
                    Mirror();
                });
    }
}

void SmoothieCharacter::Mirror()
{
    Vec3 scale = object.Scale();
    object.SetScale({-scale.x, scale.y, 0});
}

void SmoothieCharacter::PlayAnimation(State clipName)
{
    if (clipName == State::Thought)
        ShowWish();
    if (anim)
        anim->Play(NameOf(clipName));
    switch (clipName)
    {
    case State::Happy: who->Say(Voice::Thanks); break;
    case State::Happy1:
    case State::Happy2: who->Say(Voice::Likes); break;
    case State::Thought: PlayCommonSound(Clip::Thought); break;
    case State::Drink:
        PlayAudio();
        After(0.5f, [this] { PlayAudio(); });
        After(1, [this] { PlayAudio(); });
        break;
    default: break;
    }
}

void SmoothieCharacter::ShowWish()
{
    int wish = RandomInt(0, thoughtBubble->ChildCount());
    for (int i = 0; i < thoughtBubble->ChildCount(); ++i)
        thoughtBubble->Child(i)->Show(i == wish);
}

void SmoothieCharacter::SetItem(Color color, Sprite backSp, Sprite glassSp, Ref<Mask> mask)
{
    liquid->color = color;
    glassBack->sprite = backSp;
    glass->sprite = glassSp;
    glassMask->sprite = mask->sprite;
}

void SmoothieCharacter::TakeDecoration(const SmoothieJar& from)
{
    for (const Ref<Object>& part : from.Decoration())
        part->SetParent(liquid->object.Parent(), false);
}

void SmoothieCharacter::LiquidColorSet(Color color)
{
    if (liquid)
        liquid->color = color;
}

void SmoothieCharacter::LayerUpdate(int layer)
{
    if (sortingGroup)
        sortingGroup->order = layer;
}

void SmoothieCharacter::IsCollider(bool isEnabled)
{
    if (coll)
        coll->SwitchOn(isEnabled);
}

void SmoothieCharacter::Pressed() { who->Tickle(); }

SCENE_TYPE(SmoothieCharacter)
} // namespace Yumvale::Smoothie
