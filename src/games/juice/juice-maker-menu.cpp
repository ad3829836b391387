/*
 * Turns a tap or a pull on an entry into a change of the jar on the table. Tapped looks up the
 * manager, passes it to the entry's own Choose, then hints at the next button and blocks the items
 * of the list for a second. Entries for things make a fresh object from their prefab, which goes
 * onto the jar after a tap or to the finger after a pull.
 */
#include "games/juice/juice-maker-menu.h"

#include "games/juice/juice-maker-jar.h"
#include "games/juice/juice-maker-manager.h"
#include "games/juice/things.h"
#include "toolkit/lists/side-list.h"

namespace Yumvale::JuiceMaker
{
void JuiceMakerMenu::Tapped()
{
    if (!IsTouchable)
        return;
    Choose(*FindAny<JuiceMakerManager>());
    WaitForClickMenuButton();
}

void JuiceMakerMenu::PulledOut(Vec3, Vec3) { Tapped(); }

void JuiceMakerMenu::WaitForClickMenuButton()
{
    FindAny<JuiceMakerManager>()->HintNextButton();
    Ref<Common::SideList> list = object.GetInParents<Common::SideList>();
    list->ItemTouchController(false);
    // Captures the list and not the entry, so the delayed call uses nothing of this object.
    After(1, [list] { list->ItemTouchController(true); });
}

void BeginsAtTop::Disabled()
{
    if (Ref<ScrollView> list = object.GetInChildren<ScrollView>(true))
        list->SetVerticalPlace(1);
}

void JarEntry::Choose(JuiceMakerManager& game) { game.JarChangeOnTable(jar); }

void CapEntry::Choose(JuiceMakerManager& game) { game.CurrentJar()->ChangeCap(capFull, capDown); }

void StrawEntry::Choose(JuiceMakerManager& game) { game.CurrentJar()->ChangeStraw(jarStraw, tip); }

// ---- Ice and stickers ----

void ThingEntry::Choose(JuiceMakerManager& game) { Make(Vec3(0)).PutOn(*game.CurrentJar()); }

// Replaces the base's way, which treats a pull as a tap: the jar gets nothing until the finger
// lets go.
void ThingEntry::PulledOut(Vec3 centre, Vec3)
{
    Pointer::HandTo(Make(centre).object);
    WaitForClickMenuButton();
}

JarThing& ThingEntry::Make(Vec3 place)
{
    JarThing& made = Create(objectPrefab, place);
    made.Get<Picture>()->sprite = sprite;
    return made;
}

SCENE_TYPE(JuiceMakerMenu)
SCENE_TYPE(BeginsAtTop)
SCENE_TYPE(JarEntry)
SCENE_TYPE(CapEntry)
SCENE_TYPE(StrawEntry)
SCENE_TYPE(ThingEntry)
} // namespace Yumvale::JuiceMaker
