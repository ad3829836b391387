/*
 * Puts a sticker's sprite into its place and lets it swell by 30 percent and shrink back.
 */
#include "games/waffle/waffle-place-holder.h"

#include "games/waffle/waffle-assets.h"

namespace Yumvale::Waffle
{
void WafflePlaceHolder::Created()
{
    sr = Get<Picture>();
    defScal = object.Scale();
}

void WafflePlaceHolder::Match(Sprite sp)
{
    if (!sr)
        return;
    sr->sprite = sp;
    PlayCommonSound(Clip::Landed);
    object.StopTweens();
    // Both sizes derive from the scale stored at creation, so quick repeats do not add up.
    object.ScaleTo(Vec3(1.3f * defScal, 0), 0.3f).Then([this] { object.ScaleTo(Vec3(defScal, 0), 0.3f); });
}

SCENE_TYPE(WafflePlaceHolder)
} // namespace Yumvale::Waffle
