/*
 * Brings ice and stickers onto the jar, either placed by PutOn after a tap or let go by a finger,
 * which ends in Used. Both ways meet in one last step, Fall for ice and Stick for stickers, which
 * hangs the object under the jar.
 */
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

// Ice is used up wherever it is let go: it falls from there, and true is returned in every case.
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
    // The held test comes first, so contacts while it is carried don't use up the one sound.
    if (!IsHeld() && !std::exchange(isPlayFallingSound, true))
        PlayCommonSoundSpecific(Clip::IceDrop);
}

// ---- Stickers ----

void DragSticker::PutOn(JuiceMakerJar& jar)
{
    constexpr float apart = 1.1f, widest = 1.2f;
    constexpr Vec2 belowFace(0, -1.25f);
    Vec2 middle = jar.sticker->Position();
    auto onGlass = [middle](Vec2 place) { return Common::NearestWithin(place, middle, widest); };
    std::vector<Ref<Object>> others = jar.sticker->Children();
    // Only stickers the jar still bears count as neighbours; others would keep room free for
    // nothing.
    std::erase_if(others, [&jar](const Ref<Object>& one) { return !jar.Bears(*one); });
    Vec2 place = others.empty() ? middle + belowFace : Common::RoomiestPlace(middle, others, apart, onGlass);
    object.SetPosition(Vec3(place, 0));
    object.PunchScale(Vec3(0.3f), 0.4f);
    Stick(jar);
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

// One that hangs beside the jar, or where its cap was, is tapped as in the list.
void DragSticker::Unwanted()
{
    JuiceMakerJar& jar = *FindAny<JuiceMakerManager>()->CurrentJar();
    // With IsOutOfList false, a sticker is left to the base if the jar is capped or bears it.
    // Otherwise it is put down and placed anew.
    if (!IsOutOfList() && (jar.IsCapped() || jar.Bears(object)))
        return JarThing::Unwanted();
    PutDown();
    PutOn(jar);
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
