#include "games/popcorn/corn-pop.h"

#include "games/popcorn/clip.h"
#include "stage/drawing.h"

namespace Yumvale::Popcorn
{
void CornPop::Pressed()
{
    if (std::exchange(isPopped, true))
    {
        object.ShakePosition({0.2f, 0.2f, 0}, 0.4f);
        return;
    }
    Get<Picture>()->sprite = randomPopCornSprite.at(size_t(RandomInt(0, int(randomPopCornSprite.size()))));
    object.SetScale(1);
    object.PunchScale(Vec3(0.3f), 0.3f);
    PlayCommonSoundSpecific(Clip::CornPops, true);
}

SCENE_TYPE(CornPop)
} // namespace Yumvale::Popcorn
