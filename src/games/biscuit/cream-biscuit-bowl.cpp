#include "games/biscuit/cream-biscuit-bowl.h"

#include "games/biscuit/clip.h"
#include "stage/animation.h"
#include "toolkit/lists/pages.h"

namespace Yumvale::CreamBiscuits
{
void CreamBiscuitSprite::Show(const std::vector<Sprite>& looks)
{
    for (size_t i = 0; i < sprites.size(); ++i)
        sprites[i]->sprite = looks.at(i);
    if (grains)
        grains->sprite = looks.back();
}

void CreamBiscuitBowl::FindYumvaleObjects(const YumvaleItemDragfromUI& item)
{
    if (working) // the newer one takes its place
        Destroy(working);
    Ref<Ingredient> ingredient = item.Get<Ingredient>();
    CreamBiscuitSprite& shown = Create(ingredient->work, object);
    shown.Show(item.looks);
    working = shown.object;
    panel->Await(shown);
    panel->Used();
    Common::PlayWithOthers(ingredient->sound, false, 0);
    Ref<Animation> clip = working->Get<Animation>();
    work.Stop();
    work = Work(clip->Length(clip->State()), ingredient->after, ingredient->becomes);
}

Routine CreamBiscuitBowl::Work(float length, float after, std::string becomes)
{
    co_await Seconds(after);
    if (!becomes.empty())
        animator->Play(becomes, 0);
    co_await Seconds(length - after);
    Destroy(working);
}

Routine CreamBiscuitBowl::PourOut()
{
    const std::string pour = "cream_biscuit_Bowl_Fill_pour";
    co_await object.MoveBy({0, 1.5f, 0}, 0.3f).Ease(Ease::OutQuad);
    animator->Play(pour);
    co_await Seconds(animator->Length(pour));
}

SCENE_TYPE(CreamBiscuitSprite)
SCENE_TYPE(Ingredient)
SCENE_TYPE(CreamBiscuitBowl)
} // namespace Yumvale::CreamBiscuits
