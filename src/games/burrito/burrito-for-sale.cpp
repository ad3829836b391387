/*
 * Dresses the burrito in paper, stickers and prints, and finally lets the paper fall. Stickers and
 * prints both go through Stick, which hangs them on the wrapper, so they move with it. A print
 * stays switched off until the stamp has come down, and Stamp finds the next one by that alone.
 */
#include "games/burrito/burrito-for-sale.h"

#include "games/burrito/burrito-ui.h"
#include "games/burrito/sound-burrito.h"
#include "toolkit/fingers/free-place.h"
#include "toolkit/hints/hint.h"
#include "toolkit/lists/wish-card.h"

namespace Yumvale::Burrito
{
void BurritoForSale::SetWrapper(Sprite wraper)
{
    // Comes before the next line, which moves the sprite away.
    FindAny<Common::WishCard>()->Answer(wraper);
    wrapper->sprite = std::move(wraper);
    wrapper->object.Show();
    object.PunchScale({0.08f, 0.08f, 0}, 0.4f, 4);
    PlayCommonSoundSpecific(Clip::Wrap);
    ui->Used();
}

void BurritoForSale::SetSticker(Sprite look, Vec2 place)
{
    Object& stuck = Stick(sticker, std::move(look), place).object;
    stuck.PunchScale({0.2f, 0.2f, 0}, 0.3f);
    PlayCommonSoundSpecific(Clip::SetSound, true);
    ui->Used();
}

void BurritoForSale::MakeStamp(Sprite look, Vec2 place)
{
    Picture& unseen = Stick(print, std::move(look), place);
    unseen.SwitchOff();
    unseen.object.CompleteTweens(); // the stamp may set out for it at once
}

Ref<Picture> BurritoForSale::Stamp() const
{
    return Common::FirstOf(wrapper->object.GetAllInChildren<Picture>(), std::not_fn(&Picture::IsOn));
}

// From where the burrito lay.
void BurritoForSale::DropWrapper()
{
    constexpr float below = -15;
    for (const Ref<Picture>& part : wrapper->object.GetAllInChildren<Picture>())
        part->masking = Masking::None;
    Ref<Object> paper = wrapper->object;
    // Hung beside the burrito, the paper can still be seen once the burrito is hidden. It hides
    // itself after 2.3 seconds, and that is what IsWrapped reports.
    paper->SetParent(object.Parent());
    paper->ScaleTo(1, 0.3f);
    Sequence(paper)
        .Add(paper->MoveLocalTo({0, 0, 0}, 0.3f))
        .Add(paper->MoveYTo(below, 2).Ease(Ease::InQuad))
        .Then([paper] { paper->Hide(); });
    PlayCommonSoundSpecific(Clip::Wrap, true);
}

// On the paper, also where a small hand has let go beside it.
Picture& BurritoForSale::Stick(const Template<Picture>& original, Sprite look, Vec2 place)
{
    constexpr float rim = 0.2f; // of its width
    constexpr float apart = 1.5f;
    Area paper = wrapper->Bounds();
    // The rim is a fifth of the width on all sides: on paper 4 wide and 3 high with its corner at
    // (0, 0), places lie between (0.8, 0.8) and (3.2, 2.2).
    Vec2 lowest = Vec2(paper.x, paper.y) + rim * paper.width,
         highest = Vec2(paper.x, paper.y) + Vec2(paper.width, paper.height) - rim * paper.width;
    // Sought before Create, or the new picture would count as its own neighbour.
    Vec2 free = Common::FreePlace(place, wrapper->object.Children(), apart,
                                  [&](Vec2 near) { return glm::clamp(near, lowest, highest); });
    Picture& stuck = Create(original, Vec3(place, 0), wrapper->object);
    stuck.object.MoveTo(Vec3(free, 0), 0.2f);
    stuck.sprite = std::move(look);
    stuck.order = wrapper->order + layerCount++;
    return stuck;
}

SCENE_TYPE(BurritoForSale)
} // namespace Yumvale::Burrito
