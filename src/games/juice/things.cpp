#include "games/juice/things.h"

#include "games/juice/juice-maker-jar.h"
#include "games/juice/juice-maker-manager.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/fingers/free-place.h"

namespace Yumvale::JuiceMaker
{
// ---- Ice ----

void IceCube::PutOn(JuiceMakerJar& jar)
{
    object.SetPosition(jar.mouth->Position() + Vec3(RandomFloat(-0.4f, 0.4f), 0, 0));
    Fall(jar);
}

bool IceCube::Used()
{
    PutDown();
    Fall(*FindAny<JuiceMakerManager>()->CurrentJar());
    return true;
}

void IceCube::Fall(JuiceMakerJar& jar)
{
    object.SetParent(jar.solid);
    Get<Body>()->kind = BodyKind::Dynamic;
}

void IceCube::Touched(const Contact&)
{
    if (!IsHeld() && !std::exchange(isPlayFallingSound, true))
        PlayCommonSoundSpecific(Clip::IceDrop);
}

// ---- Stickers ----

static Vec2 FreePlaceOn(const JuiceMakerJar& jar)
{
    constexpr float apart = 1.1f, widest = 1.2f;
    constexpr Vec2 belowFace(0, -1.05f);
    Vec2 middle = jar.sticker->Position();
    if (jar.sticker->ChildCount() == 0)
        return middle + belowFace;
    auto onGlass = [middle](Vec2 place) { return Common::NearestWithin(place, middle, widest); };
    return Common::RoomiestPlace(middle, jar.sticker->Children(), apart, onGlass);
}

void DragSticker::PutOn(JuiceMakerJar& jar)
{
    object.SetPosition(Vec3(FreePlaceOn(jar), 0));
    object.PunchScale(Vec3(0.3f), 0.4f);
    Stick(jar);
}

// One that hangs beside the jar; on it, it is where it belongs.
std::optional<Vec2> DragSticker::WantedAt() const
{
    return IsOutOfList() ? std::optional(FreePlaceOn(*FindAny<JuiceMakerManager>()->CurrentJar())) : std::nullopt;
}

bool DragSticker::Used()
{
    Ref<StickerPlace> place = Common::DroppedOn<StickerPlace>(object);
    if (place)
    {
        PutDown();
        Stick(*place->object.GetInParents<JuiceMakerJar>());
    }
    return bool(place);
}

// On top of those that are there.
void DragSticker::Stick(JuiceMakerJar& jar)
{
    object.SetParent(jar.sticker);
    object.SetChildIndex(jar.sticker->ChildCount());
    PlayCommonSoundSpecific(Clip::StickerSticks);
}

SCENE_TYPE(JarThing)
SCENE_TYPE(IceCube)
SCENE_TYPE(DragSticker)
SCENE_TYPE(StickerPlace)
} // namespace Yumvale::JuiceMaker
