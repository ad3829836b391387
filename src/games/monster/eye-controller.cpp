#include "games/monster/eye-controller.h"

#include "games/monster/call-back.h"
#include "stage/pointer.h"
#include "stage/scene.h"

namespace Yumvale::RadararEdiziz
{
namespace
{
Vec2 Shortened(Vec2 way, float longest)
{
    float length = glm::length(way);
    return length > longest ? way * (longest / length) : way;
}

void Tint(const std::vector<Ref<Renderer>>& parts, Color color)
{
    for (const auto& part : parts)
        part->color = color.WithAlpha(part->color.a); // the clips show and hide them
}
} // namespace

void EyeController::Created()
{
    looks.resize(eyes.size());
    CallBack::RequestSetJuiceColorOnMonsterAnime.Add(this, &EyeController::SetColorOnJuice);
    CallBack::RequestSetSoupColorOnMonsterAnime.Add(this, &EyeController::SetColorOnSoup);
}

void EyeController::LateFrame()
{
    Vec2 finger = Pointer::World();
    auto isTouched = [&](const Ref<Picture>& eye)
    { return glm::distance(finger, eye->Bounds().Centre()) < eye->Bounds().width / 2; };
    bool looksAhead = pause || std::any_of(eyes.begin(), eyes.end(), isTouched);
    for (size_t i = 0; i < eyes.size(); ++i)
    {
        Area eye = eyes.at(i)->Bounds();
        Vec2 wish = looksAhead ? Vec2(0) : Shortened(finger - eye.Centre(), eye.width * eyeRadius);
        looks.at(i) += Shortened(wish - looks.at(i), eyeMoveSpeed * FrameTime());
        pupils.at(i)->SetPosition(eye.Centre() + looks.at(i));
    }
}

void EyeController::SetColorOnJuice(Color color) { Tint(juiceSpriteList, color); }

void EyeController::SetColorOnSoup(Color color) { Tint(soupSpriteList, color); }

SCENE_TYPE(EyeController)
} // namespace Yumvale::RadararEdiziz
