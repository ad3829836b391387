#include "games/burrito/cooking-scene.h"

#include "games/burrito/burrito-draggable.h"
#include "games/burrito/burrito-ui.h"
#include "games/burrito/sound-burrito.h"
#include "games/burrito/top-view-frying-pan.h"
#include "games/burrito/tortila-decorable.h"
#include "stage/animation.h"
#include "stage/pointer.h"
#include "toolkit/painting/spreading-tool.h"

namespace Yumvale::Burrito
{
Routine CookingScene::FillPan()
{
    LoopCommonSound(Clip::Frying);
    co_await ui->Offer(BurritoUI::Vegetables);
    co_await ui->AwaitNext();
    co_await ui->Offer(BurritoUI::Sauces);
    co_await ui->AwaitNext();
    co_await ui->Leave();
    co_await Until([] { return !FindAny<BeanDrag>(); }); // the last can is empty
}

// ---- The ladle ----

Routine CookingScene::LadleEnterScene()
{
    constexpr int taps = 11;
    co_await OvenWithPan->MoveTo(middle->Position(), 0.5f).Ease(Ease::InOutQuad);
    co_await Enter(ladle);
    std::vector<Ref<Object>> tappable{fryingPan->object, ladle};
    for (int tap = 0; tap < taps; ++tap)
    {
        co_await TapOneOf(tappable);
        co_await PlayLadle(fryingPan->Within(Pointer::World()));
    }
    selectedColorCream = OneOf(mixColors);
    co_await ladle->MoveTo(fryingPan->object.Position(), 0.3f);
    LoopCommonSound(Clip::MixVeeggies);
    fryingPan->FadeAllSprite(selectedColorCream);
    co_await Animate(ladle, "Ladle_Round_Mix");
    StopCommonSound(Clip::MixVeeggies);
    StopCommonSound(Clip::Frying);
    PlayCommonSoundSpecific(Clip::Ready);
    Leave(ladle);
    co_await Seconds(0.7f); // how good it looks
}

Routine CookingScene::PlayLadle(Vec2 hitpos)
{
    co_await ladle->MoveTo(Vec3(hitpos, 0), 0.1f);
    PlayCommonSoundSpecific(Clip::SmatchFryingPanFood, true, 0.2f);
    ladle->Get<Animation>()->Play("Ladle_tap", 0);
    co_await Seconds(0.2f);
    fryingPan->Mash(hitpos, OneOf(colorRandom));
    co_await Seconds(0.2f);
}

bool LadleDragable::Used()
{
    PutDown();
    return true;
}

// ---- The scoop ----

Routine CookingScene::ScoopIn(Ref<TortilaDecorable> burritoPaint)
{
    Leave(OvenWithPan);
    burritoPaint->Fill(selectedColorCream);
    co_await Enter(burritoPaint->object);
    co_await Enter(scoop->object);
    co_await scoop->Spread(burritoPaint->cover);
    PlayCommonSoundSpecific(Clip::Ready);
    co_await Leave(scoop->object);
}

SCENE_TYPE(CookingScene)
SCENE_TYPE(LadleDragable)
} // namespace Yumvale::Burrito
