#include "games/waffle/waffle-spoon.h"

#include "games/waffle/waffle-maker.h"
#include "games/waffle/waffle-manager.h"
#include "stage/pointer.h"
#include "toolkit/found-at.h"
#include "toolkit/hint.h"
#include "toolkit/is-pointer-over-ui.h"

using Common::FoundAt;
using Common::Hint;
using Common::IsPointerOverUI;

namespace Yumvale::Waffle
{
void WaffleSpoon::FirstFrame()
{
    defPos = object.LocalPosition();
    sortingGroup = Get<SortingGroup>();
    if (sortingGroup)
        defLayer = sortingGroup->order;
    IsCollider(false);
}

void WaffleSpoon::IsCollider(bool isEnabled)
{
    if (coll)
        coll->SwitchOn(isEnabled);
}

void WaffleSpoon::AssignColorToParticle()
{
    if (particle && sauce)
        particle->color = sauce->color;
}

void WaffleSpoon::UpdateLayer(int layer)
{
    if (sortingGroup)
        sortingGroup->order = layer;
}

void WaffleSpoon::PlayAnimation(ENUM::AnimationName clipName)
{
    if (anim)
        anim->Play(NameOf(clipName));
}

void WaffleSpoon::Pressed()
{
    PlayCommonSound(Clip::Pressed);
    IsCollider(false);
    UpdateLayer(500);
    offSet = object.Position() - Pointer::World();
}

void WaffleSpoon::Dragged()
{
    if (!IsPointerOverUI::IsPointerOverUIElement())
        object.SetPosition(Pointer::World() + offSet);
}

void WaffleSpoon::Released()
{
    constexpr Vec3 toBowl{-1.5f, 0.5f, 0}; // from where it is held
    Ref<WaffleMaker> maker = FoundAt<WaffleMaker>(object.Position() + toBowl);
    if (!maker)
        maker = FoundAt<WaffleMaker>(Pointer::World()); // small hands don't aim
    if (maker)
        PourInto(maker);
    else
        object.MoveLocalTo(defPos, 0.5f)
            .Then(
                [this]
                {
                    IsCollider(true);
                    UpdateLayer(defLayer);
                });
}

void WaffleSpoon::PourInto(Ref<WaffleMaker> maker)
{
    Hint::Off();
    PlayCommonSound(Clip::Landed);
    PlayCommonSound(Clip::BatterPours, false, 0.3f);
    object.MoveTo(maker->object.Position() + Vec3(3, -0.5f, 0), 0.3f).Then([this, maker] { Pour(maker); });
}

void WaffleSpoon::Pour(Ref<WaffleMaker> maker)
{
    PlayAnimation(ENUM::AnimationName::Tap);
    maker->FillLiquid(sauce->color);
    object.MoveLocalTo(defPos, 0.5f)
        .Delay(1)
        .Then(
            [this]
            {
                UpdateLayer(defLayer);
                WaffleManager::Instance->BowlActivity();
            });
}

SCENE_TYPE(WaffleSpoon)
} // namespace Yumvale::Waffle
