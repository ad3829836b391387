/*
 * Hands out a tissue at the finger and lets it wipe whichever character it is dragged over. Wipe
 * holds the one being wiped now, so the sound and the wiping end when the tissue moves off, is
 * used or is no longer wanted.
 */
#include "games/cafe/tissu-box.h"

#include "games/cafe/audio-clip-so.h"
#include "games/cafe/character.h"
#include "stage/pointer.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::DodozedAzer
{
void TissuBox::Pressed()
{
    Play(Clip::menuTapAudio);
    object.PunchScale({0.08f, -0.08f, 0}, 0.4f, 6);
    Pointer::HandTo(Create(tissuPaper, Pointer::World()).object);
}

std::optional<Vec2> TissuPaper::WantedAt() const { return Common::PlaceOfNearest<Character>(object.Position()); }

void TissuPaper::Dragged()
{
    Held::Dragged();
    if (isHeld)
        Wipe(Common::FoundAt<Character>(Pointer::World()));
}

bool TissuPaper::Used()
{
    Wipe(nullptr);
    return false;
}

void TissuPaper::Unwanted()
{
    isHeld = false;
    Wipe(nullptr);
    object.ScaleTo(0, 0.3f).Ease(Ease::InBack).Then([this] { Destroy(object); });
}

// WipeFace is called on each drag over a face, but the sound and StopWiping only follow a change
// of character. Passing null ends the wiping.
void TissuPaper::Wipe(Ref<Character> other)
{
    if (other)
        other->WipeFace(); // as soon as it has swallowed
    if (other == character)
        return;
    if (character)
    {
        Stop(Clip::charFaceWeapAudio);
        character->StopWiping();
    }
    character = other;
    if (character)
        Loop(Clip::charFaceWeapAudio);
}

SCENE_TYPE(TissuPaper)
SCENE_TYPE(TissuBox)
} // namespace Yumvale::DodozedAzer
