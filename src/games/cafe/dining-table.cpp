#include "games/cafe/dining-table.h"

#include "games/cafe/audio-clip-so.h"

namespace Yumvale::DodozedAzer
{
void DiningTable::Lay(Object& dish)
{
    Play(Clip::plateDropAudio);
    dish.SetParent(dinningPlate);
    dish.MoveLocalTo(Vec3(0), 0.2f);
}

void DiningTable::Crumble()
{
    ++bites;
    for (const Ref<Object>& heap : crumbs)
    {
        if (!heap->IsShown())
            heap->SetScale(0);
        heap->Show();
        heap->ScaleTo(growth * float(bites), 1);
    }
}

void DiningTable::MessyClearOnDiningTable()
{
    bites = 0;
    for (const Ref<Object>& heap : crumbs)
    {
        Ref<Picture> picture = heap->Get<Picture>();
        picture->FadeTo(0, 1).Then(
            [picture]
            {
                picture->object.Hide();
                picture->color.a = 1;
            });
    }
}

SCENE_TYPE(DiningTable)
} // namespace Yumvale::DodozedAzer
