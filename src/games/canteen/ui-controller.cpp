/*
 * Fills the happiness bar by quarters and plays the award: the panel opens, the stars drop in one
 * after the other, then each flies to the total. StarAwardShow empties the bar as it starts, so
 * the next animal begins at zero.
 */
#include "games/canteen/ui-controller.h"

#include "games/canteen/sounds.h"
#include "stage/scene.h"

namespace Yumvale::AnimalCanteen
{
void UiController::HappyMeterUpdate()
{
    happiness += 0.25f;
    happymeterScale->FillTo(happiness, 0.5f);
}

Routine UiController::StarAwardShow(int score)
{
    constexpr float stands = 5.5f, toSeeTheTotal = 1.5f, folds = 0.3f;
    const double opened = GameTime();
    happiness = happymeterScale->fill = 0;
    PlayCommonSoundSpecific(Clip::PanelOpens);
    starAwardPannel->Show();
    starAwardPannel->SetScale(0);
    co_await starAwardPannel->ScaleTo(1, 0.5f).Ease(Ease::OutBack);
    // The score may not exceed the number of stars or of spark particles, as at() throws beyond
    // them.
    for (size_t i = 0; i < size_t(score); ++i)
    {
        PlayCommonSoundSpecific(Clip::StarAppears, true);
        starts.at(i)->Show();
        starts.at(i)->SetScale(3);
        co_await starts.at(i)->ScaleTo(1, 0.2f).Ease(Ease::InOutBack);
        sparkParticle.at(i)->Play();
        starAwardPannel->ShakeAngles({0, 0, 2}, 0.4f);
        co_await Seconds(0.3f);
    }
    co_await Seconds(0.5f);
    Ref<Object> total = allStarShow->object.Parent();
    total->ScaleTo(1.15f, 0.3f);
    for (size_t i = 0; i < size_t(score); ++i)
        co_await FlyToTotal(starts.at(i));
    // The panel stands 5.5 seconds with its folding: after 3 seconds of stars it waits 2.2 more.
    // After 4 only 1.2 would be left, so the minimum of 1.5 holds.
    co_await Seconds(std::max(stands - folds - float(GameTime() - opened), toSeeTheTotal));
    total->ScaleTo(1, folds);
    PlayCommonSoundSpecific(Clip::PanelOpens);
    co_await starAwardPannel->ScaleTo(0, folds).Ease(Ease::InBack);
    starAwardPannel->Hide();
}

Routine UiController::FlyToTotal(Ref<Object> star)
{
    PlayCommonSoundSpecific(Clip::StarFlies, true);
    // A copy flies and is destroyed, so the star itself stays in its place, hidden until an award
    // shows it again.
    Ref<Object> flying = CopyShown(*star, star->Parent());
    star->Hide();
    flying->ScaleTo(0.4f, 0.6f);
    co_await flying->MoveTo(allStarShow->object.Position(), 0.6f).Ease(Ease::InOutQuad);
    Destroy(flying);
    allStarShow->text = std::to_string(++starAllget);
    allStarShow->object.PunchScale({0.4f, 0.4f, 0}, 0.3f, 2);
}

SCENE_TYPE(UiController)
} // namespace Yumvale::AnimalCanteen
