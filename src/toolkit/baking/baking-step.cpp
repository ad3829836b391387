/*
 * Turns the choices of a step into icons on its panel, and a dropped choice into changes in the
 * scene. Pressing an icon pulls out an item made by TakeOut, which the pointer then holds;
 * TargetAt tells where it may be dropped. ShowChoice applies the looks, each of which picks its
 * sprite, colour or thing by the index of the choice, so these lists have to run parallel to the
 * choices. Panels slide in and out by Come and Leave, and count as away from the moment they start
 * to leave.
 */
#include "toolkit/baking/baking-step.h"

#include "stage/objects/scene-file.h"
#include "stage/pointer.h"
#include "toolkit/baking/baking-machine.h"
#include "toolkit/baking/panel-item.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::Baking
{
// ---- A step ----

void BakingStep::Created()
{
    // Steps on the same panel share these entries, so their icons stand in one row of children.
    entries = object.GetInParents<BakingPanel>()->entries;
    for (size_t i = 0; i < choices.size(); ++i)
        OfferChoice(int(i));
}

void BakingStep::OfferChoice(int choice)
{
    CopyShown(OriginalNamed("bakery/Icon"), entries).Get<PanelIcon>()->Offer(*this, choice, choices.at(size_t(choice)));
}

void BakingStep::OfferOwn()
{
    if (std::exchange(isOwnOffered, true))
        return;
    // Added at the end, so the older indices stay valid: after four choices the own one is 4.
    // Looks that list sprites, colours or things need an entry for it too.
    choices.push_back(own.at(0)->sprite);
    OfferChoice(int(choices.size()) - 1);
}

void BakingStep::Wish()
{
    if (wish.empty())
        return;
    // Kept as an index, since steps whose matches points here read it through Wished.
    wished = RandomInt(0, int(choices.size()));
    for (const ChosenLook& look : wish)
        Apply(look, wished);
}

void BakingStep::Paint(Picture& shown, int choice) const
{
    shown.sprite = choices.at(size_t(choice));
    // Only the last choice has layers, and only once it is offered; for the others the sprite is
    // enough.
    if (!isOwnOffered || choice + 1 < int(choices.size()))
        return;
    shown.color = own.at(0)->color;
    for (size_t i = 1; i < own.size(); ++i)
    {
        Object& layer = CopyShown(shown.object, shown.object);
        // On a panel a layer is placed by its anchor, in the world by its position; both put it
        // right on the first picture.
        if (Ref<Widget> onPanel = layer.Get<Widget>())
            onPanel->SetAnchored({0, 0});
        else
            layer.SetLocalPosition(Vec3(0));
        layer.Get<Picture>()->sprite = own[i]->sprite;
        layer.Get<Picture>()->color = own[i]->color;
    }
}

std::optional<Vec2> BakingStep::Place() const
{
    if (next)
        return station->Get<Collider>()->Bounds().Centre(); // where it will stand
    // Targets that still want something come first. With no active one there is no place at all.
    Ref<Collider> target = Common::MeantOf(IsWanted() ? bare : targets, &Collider::IsActive);
    return target ? std::optional(target->Bounds().Centre()) : std::nullopt;
}

void BakingStep::ShowHint() const
{
    Ref<ScrollView> pages = entries->GetInParents<ScrollView>(); // the hand takes from the one that is seen
    // Without a wish the hand takes the middle one: of five entries number 2, of four number 1.
    int meant = Wished() >= 0 ? Wished() : (entries->ChildCount() - 1) / 2;
    Ref<Object> one = pages ? Ref<Object>(pages->object) : entries->Child(meant);
    // The place is passed as a function, so that it can be asked again when targets change.
    Common::Hint::Drag(one ? one : entries, [this] { return Place(); });
}

bool BakingStep::IsWanted() const { return !bare.empty(); }

Area BakingStep::ThingIn(const Sprite& choice) const
{
    if (thing.width > 0)
        return thing;
    // Without a given area the whole picture counts. One of 2 by 2 with its pivot at 1, 1 begins
    // at -1, -1.
    return {-choice.Pivot().x, -choice.Pivot().y, choice.Size().x, choice.Size().y};
}

PanelItem& BakingStep::TakeOut(int choice, Vec3 place)
{
    PanelItem& taken = Create(item, place);
    taken.Become(*this, choice);
    return taken;
}

Ref<Collider> BakingStep::TargetAt(Vec2 place) const
{
    // Where targets overlap, the first in the list gets it.
    for (const Ref<Collider>& target : targets)
        if (target && target->IsActive() && target->Contains(place))
            return target;
    Ref<Collider> nearest;
    auto distance = [&](const Ref<Collider>& target) { return glm::distance(target->Bounds().Centre(), place); };
    constexpr float over = 0.7f; // a crown is held above the cake
    // A near miss: within 0.7 of the area around, the target with the nearest centre is taken,
    // however far that is.
    if (around && glm::distance(around->NearestPoint(place), place) < over)
        for (const Ref<Collider>& target : targets)
            if (target && target->IsActive() && (!nearest || distance(target) < distance(nearest)))
                nearest = target;
    return nearest;
}

std::optional<Vec2> BakingStep::BarestTarget() const
{
    std::optional<Vec2> barest;
    float fewest = 0;
    for (const Ref<Collider>& target : targets)
    {
        if (!target || !target->IsActive())
            continue;
        Area place = target->Bounds();
        // Its centre would give a drop to another target, so the hand can't lead there.
        if (!(TargetAt(place.Centre()) == target)) // behind another one
            continue;
        // The one added lets width decide among empty targets: 2 wide gives 0.5, 1 wide gives 1,
        // and the wider wins. Three things on a width of 4 give 1, still barer than an empty one
        // of 0.5, which gives 2.
        float laid = float(target->object.GetAllInChildren<Decoration>().size() + 1) / place.width;
        if (!barest || laid < fewest)
            barest = place.Centre(), fewest = laid;
    }
    return barest;
}

void BakingStep::ShowChoice(int choice, const Collider& target)
{
    // Once every such place has been served the list is empty, and IsWanted turns false.
    std::erase_if(bare, [&](const Ref<Collider>& place) { return place == &target; });
    for (const ChosenLook& look : looks)
        if (look.droppedOn && !(look.droppedOn == &target))
            continue;
        else if (look.after > 0)
            After(look.after, [this, look, choice] { Apply(look, choice); });
        else
            Apply(look, choice);
    // Doesn't wait for looks that are still delayed.
    onChosen();
}

void BakingStep::Apply(const ChosenLook& look, int choice)
{
    for (const Ref<Renderer>& changed : look.on)
    {
        if (Ref<Particles> grains = changed.As<Particles>(); grains && !look.sprites.empty())
            grains->sprite = look.sprites.at(size_t(choice));
        else if (!look.sprites.empty())
        {
            Picture& picture = *changed.As<Picture>();
            // Skips the tint below as well: what is filled already keeps its colour.
            if (look.fillsIn && picture.sprite)
                continue;
            // Needs the old sprite, so it comes before the new one is set.
            Toss(look, picture);
            picture.sprite = look.sprites.at(size_t(choice));
            if (picture.IsActive())
                picture.object.PunchScale({0.05f, 0.05f, 0}, 0.4f, 3);
        }
        if (!look.colors.empty())
            changed->TintTo(look.colors.at(size_t(choice)), look.after > 0 ? 1 : 0);
    }
    if (!look.things.empty())
        Exchange(look, *look.things.at(size_t(choice)));
}

void BakingStep::Exchange(const ChosenLook& look, Object& chosen)
{
    chosen.Show();
    for (const Ref<Object>& other : look.things)
    {
        if (other == &chosen)
            continue;
        // Has to happen before the hiding, since Toss passes over what isn't active.
        if (Ref<Picture> picture = other->Get<Picture>())
            Toss(look, *picture);
        for (const Ref<Decoration>& laid : other->GetAllInChildren<Decoration>()) // the child's own work stays
            laid->object.SetParent(chosen.GetInChildren<Collider>()->object);
        other->Hide();
    }
}

void BakingStep::Toss(const ChosenLook& look, const Picture& replaced)
{
    if (look.toss && replaced.sprite && replaced.IsActive())
        Create(look.toss, replaced.object.Position()).Show(replaced);
}

// ---- Its panel ----

void BakingPanel::Come()
{
    constexpr float beside = 260;
    Ref<Widget> shelf = Get<Widget>();
    // Remembered only the first time, as Leave moves the panel away from there.
    if (!rest)
        rest = shelf->Anchored();
    // A leaving panel that is called back would otherwise be hidden when its old movement ends.
    object.StopTweens();
    isAway = false;
    LetTouch();
    shelf->SetAnchored(*rest + Vec2(beside, 0));
    object.Show();
    shelf->MoveXTo(rest->x, 0.4f).Ease(Ease::OutBack, 1);
    begins();
}

void BakingPanel::Leave()
{
    // Set before the movement, so that a second choice made while the panel is still in sight
    // starts no second work.
    isAway = true;
    object.StopTweens();
    Get<Widget>()->MoveYTo(Canvas::height, panelMoveSpeed).Ease(Ease::InQuad).Then([this] { object.Hide(); });
}

void BakingPanel::LetTouch(bool on) { Fade::Of(object).answers = on; }

// ---- One thing on it ----

void PanelIcon::Offer(BakingStep& newStep, int newChoice, Sprite look)
{
    step = newStep;
    choice = newChoice;
    object.SetName("Entry" + std::to_string(object.ChildIndex() + 1));
    // As large as the entry has room for it.
    Widget& widget = *image->Get<Widget>();
    Area shown = newStep.ThingIn(look);
    // The thing, not its empty edges, fills the room. With room for 100 by 100, a thing of 2 by 1
    // in a picture of 4 by 4 gives a zoom of 50: the widget becomes 200 by 200 and the thing in it
    // 100 by 50.
    float zoom = std::min(widget.Size().x / shown.width, widget.Size().y / shown.height);
    // Shifts by how far the thing's centre lies from the picture's; without empty edges that is
    // nothing. The widget's size is the room until it is overwritten below, so this counts on a
    // fresh icon.
    widget.SetAnchored(widget.Anchored() - zoom * (shown.Centre() + look.Pivot() - look.Size() / 2.f));
    widget.SetSize(zoom * look.Size());
    // Comes after the sizing, because the layers of an own choice are copies of this picture.
    step->Paint(*image, choice);
}

void PanelIcon::WidgetDown(PointerEvent& event)
{
    ListEntry::WidgetDown(event);
    TakeOut();
}

// The new item appears at the pointer, whatever place and size the entry had, and the same touch
// goes on dragging it.
void PanelIcon::PulledOut(Vec3, Vec3) { Pointer::HandTo(step->TakeOut(choice, Pointer::World()).object); }

SCENE_TYPE(HandWork)
SCENE_TYPE(BakingStep)
SCENE_TYPE(BakingPanel)
SCENE_TYPE(PanelIcon)
} // namespace Yumvale::Baking
