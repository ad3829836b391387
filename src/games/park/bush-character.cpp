/*
 * Runs a round of hiding and showing: GrowLeaves fills the empty places and then covers the bush,
 * pressed leaves report to AllBushDestroy, and the last one starts Reveal, which ends by growing
 * them again. isGrowing refuses taps from the start of Reveal until the cover is back.
 */
#include "games/park/bush-character.h"

#include "services/sound-manager.h"
#include "stage/animation.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::Park
{
SCENE_TYPE(BushCharacter)
SCENE_TYPE(CaracterLeaf)

void BushCharacter::Enabled()
{
    ShowCover(false);
    GrowLeaves(0);
}

void BushCharacter::ShowCover(bool show)
{
    for (const Ref<Object>& cover : spriteMusk)
        cover->Show(show);
}

Routine BushCharacter::GrowLeaves(float pause)
{
    isGrowing = true;
    for (size_t i = 0; i < leafGameobjects.size(); ++i)
    {
        const Ref<Object>& place = leafSpawnPosa.at(i);
        // A place that still has its leaf is skipped, so enabling the bush again doesn't put a
        // second one there.
        if (place->ChildCount() == 0)
            Create(leafGameobjects[i], place->Position(), place).object.PunchScale({0.3f, 0.3f, 0}, 0.3f, 2);
        co_await Seconds(pause);
    }
    characterAnim->Play("back");
    co_await Seconds(0.6f);
    ShowCover(true);
    isGrowing = false;
}

void BushCharacter::AllBushDestroy()
{
    if (++numberOfBushTaped == leafGameobjects.size())
        Reveal();
}

Routine BushCharacter::Reveal()
{
    // The count and the flag are set before the first wait, so the new round starts from zero with
    // taps refused.
    numberOfBushTaped = 0;
    isGrowing = true;
    co_await Seconds(1);
    SoundManager::instance->PlaySfxSound(disappearSound);
    characterAnim->Play("tap");
    co_await Seconds(1.5f);
    ShowCover(false);
    co_await Seconds(3);
    GrowLeaves(grassGrownTime);
}

void CaracterLeaf::Pressed()
{
    Ref<BushCharacter> bush = object.GetInParents<BushCharacter>();
    if (bush->BushTapController())
        return;
    CopyShown(particalEffect.Original(), object.Position());
    SoundManager::instance->PlaySfxSound(tapSound, false, true);
    Destroy(object);
    bush->AllBushDestroy();
}
} // namespace Yumvale::Park
