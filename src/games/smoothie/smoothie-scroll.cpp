#include "games/smoothie/smoothie-scroll.h"

#include "games/smoothie/smoothie-scroll-item.h"
#include "games/smoothie/smoothie-ui-manager.h"
#include "toolkit/hint.h"

using Common::Hint;

namespace Yumvale::Smoothie
{
void SmoothieScroll::Created()
{
    scrollRect = object.GetInChildren<ScrollView>();
    rectTransform = Get<Widget>();
    defXPos = rectTransform->Anchored().x;
}

void SmoothieScroll::Enabled()
{
    for (auto& item : scrollItems)
        item->ThrowRespone.Add(this, &SmoothieScroll::GetResponse);
}

void SmoothieScroll::Disabled()
{
    for (auto& item : scrollItems)
        if (item)
            item->ThrowRespone.Remove(this, &SmoothieScroll::GetResponse);
}

void SmoothieScroll::GetResponse(Sprite sprite, Vec2 position, Color color)
{
    scrollRect->SwitchOff();
    ThrowRespone(id, sprite, position, color);
    After(0.5f, [this] { ActiveScroll(); });
}

void SmoothieScroll::Move(ENUM::Direction dir, float duration)
{
    if (dir != ENUM::Direction::Left && dir != ENUM::Direction::Right)
        return;
    slide.Stop();
    if (dir == ENUM::Direction::Right)
    {
        slide = rectTransform->MoveXTo(defXPos + 300, duration);
        return;
    }
    slide = rectTransform->MoveXTo(defXPos, duration);
    if (id != ENUM::Number::One && id != ENUM::Number::Six)
        slide.Then(
            [this]
            {
                Vec3 target = SmoothieUIManager::DragEndPos->Position();
                Hint::Drag(object.Position(), target + Vec3(0, 1.5f, 0), 1.5f);
            });
}

void SmoothieScroll::ItemTouchController(bool isEnabled)
{
    for (auto& item : scrollItems)
        item->IsTouchable = isEnabled;
}

void SmoothieScroll::OffHand() { Hint::Off(); }

Vec3 SmoothieScroll::ShownPos() const
{
    Vec3 place = object.LocalPosition();
    place.x += defXPos - rectTransform->Anchored().x;
    return object.Parent()->ToWorld(place);
}

SCENE_TYPE(SmoothieScroll)
} // namespace Yumvale::Smoothie
