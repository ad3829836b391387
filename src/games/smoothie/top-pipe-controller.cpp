#include "games/smoothie/top-pipe-controller.h"

#include "games/smoothie/smoothie-top-pipe.h"
#include "services/sound-manager.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::Smoothie
{
void TopPipeController::Created()
{
    instance = this;
    StopDropLiquid();
}

// ---- The ring ----

void TopPipeController::EntryTopPipes()
{
    AssignPipeSprite();
    topPipesParent->MoveYTo(topPipeMovePosition, 1.2f).Ease(Ease::Linear);
}

void TopPipeController::ExitTopPipes(float moveSpeed) { topPipesParent->MoveYTo(5, moveSpeed).Ease(Ease::Linear); }

void TopPipeController::AssignPipeSprite()
{
    ShfflePipe();
    for (size_t i = 0; i < topPipeList.size(); ++i)
    {
        Color color = waterColorList.at(i);
        topPipeList[i]->sprite = pipeSpriteList.at(i);
        topPipeList[i]->color = color;
        topPipeList[i]->Get<SmoothieTopPipe>()->waterDropColor = color;
        basePipeList.at(i)->color = color;
    }
}

// Each picture keeps its colour.
void TopPipeController::ShfflePipe()
{
    int count = int(std::min(pipeSpriteList.size(), waterColorList.size()));
    for (int i = 0; i < count; ++i)
    {
        auto other = size_t(RandomInt(0, count));
        std::swap(pipeSpriteList[size_t(i)], pipeSpriteList[other]);
        std::swap(waterColorList[size_t(i)], waterColorList[other]);
    }
}

Vec3 TopPipeController::PlaceOf(PositionState place) const
{
    return topPipeList.at(size_t(place))->object.LocalPosition();
}

// ---- Juice ----

void TopPipeController::Choose(Ref<Object> pipe)
{
    if (storeTapObj == pipe)
        return;
    storeTapObj = pipe;
    SoundManager::instance->StopAllSfx();
    StopDropLiquid();
    PlayCommonSoundSpecific(Clip::PipeChosen);
}

Routine TopPipeController::Pour(Color color)
{
    if (!std::exchange(isTouchActive, false))
        co_return;
    PlayCommonSoundSpecific(Clip::PipePours);
    DropLiquid(color);
    co_await Seconds(0.5f);
    isTouchActive = true;
    OnPipeTouchGot(color);
    if (!std::exchange(isHandShow, true))
        OnPipeTouch();
}

void TopPipeController::DropLiquid(Color color)
{
    dropParticle->color = color;
    dropParticle->Play();
}

void TopPipeController::StopDropLiquid()
{
    dropParticle->Stop();
    dropParticle->Clear();
}

// ---- Drops that roll with the device ----

void TopPipeController::FallingWater(Vec3 createPos, Color waterColor)
{
    if (waterObjectPoolList.empty())
    {
        CreateWaterOnPool();
        return;
    }
    Ref<Object> drop = waterObjectPoolList.front();
    waterObjectPoolList.erase(waterObjectPoolList.begin());
    if (preparedJuice)
        drop->SetParent(preparedJuice);
    drop->SetPosition(createPos);
    drop->Get<Picture>()->color = waterColor;
    drop->Get<Body>()->kind = BodyKind::Dynamic;
    drop->Show();
}

void TopPipeController::CreateWaterOnPool()
{
    for (int i = 0; i < waterPoolValue; ++i)
        Park(Create(waterDrop, Vec3(0, -20, 0)));
}

void TopPipeController::Park(Ref<Object> drop)
{
    auto& pool = waterObjectPoolList;
    if (std::find(pool.begin(), pool.end(), drop) != pool.end())
        return;
    pool.push_back(drop);
    drop->SetParent(waterPool);
    drop->Get<Body>()->kind = BodyKind::Static;
    drop->Hide(); // or others would come to rest on it
}

void TopPipeController::PlayMobileTiltAnimation()
{
    mobileTiltAnimator->Show();
    After(3, [this] { mobileTiltAnimator->Hide(); });
}

SCENE_TYPE(TopPipeController)
} // namespace Yumvale::Smoothie
