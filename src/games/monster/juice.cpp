#include "games/monster/juice.h"

#include "games/monster/drag-food.h"
#include "games/monster/sound-clips.h"
#include "stage/drawing.h"
#include "toolkit/hint.h"

namespace Yumvale::RadararEdiziz
{
namespace
{
void ClearAway(const Ref<DragFood>& drink)
{
    if (!drink)
        return;
    Ref<Object> old = drink->object;
    old->StopTweens();
    old->JumpTo(old->Position() + Vec3(2, -10, 0), 4, 0.5f).Then([old] { Destroy(old); });
}

DragFood& Serve(const Template<DragFood>& prefab, Color color, Vec3 from)
{
    DragFood& drink = Create(prefab, from);
    drink.colorSprite->color = color;
    Play(SoundClip::dropAudio, 0.3f);
    return drink;
}
} // namespace

void Juice::Created() { CallBack::RequestCreateJuiceBottle.Add(this, &Juice::NewJuiceBottleCreate); }

void Juice::NewJuiceBottleCreate(Color color)
{
    ClearAway(juice);
    juice = Serve(juicePrefab, color, target->Position() + Vec3(-2, -5, 0));
    juice->object.JumpTo(target->Position(), 3, 0.5f);
    CallBack::RequestSetJuiceColorOnMonsterAnime(color);
    Common::Hint::Drag(juice, [] { return FindObject("Monster"); });
}

void Soup::Created() { CallBack::RequestCreateSoup.Add(this, &Soup::CreateNewSoup); }

void Soup::CreateNewSoup(Color color)
{
    ClearAway(soup);
    soup = Serve(juicePrefab, color, target->Position() + Vec3(0, 12, 0));
    soup->object.MoveTo(target->Position(), 0.35f).Ease(Ease::OutBounce);
    CallBack::RequestSetSoupColorOnMonsterAnime(color);
    Common::Hint::Drag(soup, [] { return FindObject("Monster"); });
}

SCENE_TYPE(Juice)
SCENE_TYPE(Soup)
} // namespace Yumvale::RadararEdiziz
