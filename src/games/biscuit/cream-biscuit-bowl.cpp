/*
 * Plays what is dropped into the bowl, one thing at a time, and lets the bowl change its state to
 * match. FindYumvaleObjects puts the newcomer into next and starts Work if it isn't running; a
 * running Work picks it up by itself. So one is at work and at most one waits.
 */
#include "games/biscuit/cream-biscuit-bowl.h"

#include "games/biscuit/clip.h"
#include "stage/animation.h"
#include "toolkit/lists/pages.h"

namespace Yumvale::CreamBiscuits
{
void CreamBiscuitSprite::Show(const std::vector<Sprite>& looks)
{
    // There must be at least as many looks as sprites, as at() throws otherwise.
    for (size_t i = 0; i < sprites.size(); ++i)
        sprites[i]->sprite = looks.at(i);
    if (grains)
        grains->sprite = looks.back();
}

void CreamBiscuitBowl::FindYumvaleObjects(const YumvaleItemDragfromUI& item)
{
    if (next) // the newer one takes its place
        Destroy(next->object);
    next = Create(item.Get<Ingredient>()->work, object);
    next->Show(item.looks);
    // It stays hidden until Take has its turn with it.
    next->object.Hide();
    panel->Used();
    if (!IsWorking())
        work = Work();
}

// One after the other, so that quick hands see something come out as well. Nothing new begins when the page has left.
Routine CreamBiscuitBowl::Work()
{
    // next is emptied before the work starts, so that whatever is dropped meanwhile can wait there
    // and be seen by the loop's condition.
    do
        co_await Take(std::exchange(next, nullptr));
    while (next && panel->IsStanding());
    if (next)
        Destroy(next->object);
}

Routine CreamBiscuitBowl::Take(Ref<CreamBiscuitSprite> ingredient)
{
    ingredient->object.Show();
    panel->Await(ingredient);
    Common::PlayWithOthers(ingredient->sound, false, 0);
    Ref<Animation> clip = ingredient->Get<Animation>();
    float length = clip->Length(clip->State());
    co_await Seconds(ingredient->after);
    // A state the bowl already has isn't started again from its beginning.
    if (!ingredient->becomes.empty() && animator->State() != ingredient->becomes)
        animator->Play(ingredient->becomes, 0);
    // The rest of the clip: of 2 seconds with the change after 0.5, 1.5 remain.
    co_await Seconds(length - ingredient->after);
    Destroy(ingredient->object);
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
