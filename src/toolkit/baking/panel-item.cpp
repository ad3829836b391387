#include "toolkit/baking/panel-item.h"

#include "stage/pointer.h"
#include "toolkit/baking/baking-machine.h"
#include "toolkit/fingers/free-place.h"

namespace Yumvale::Baking
{
void PanelItem::Become(BakingStep& from, int choice)
{
    step = from;
    index = choice;
    from.Paint(*look, choice);
    look->object.SetLocalPosition(-from.ThingIn(look->sprite).Centre()); // it is held in the middle
}

// Also when something was chosen already, and the hand shows how to go on.
std::optional<Vec2> PanelItem::WantedAt() const
{
    std::optional<Vec2> shown = Held::WantedAt();
    return shown ? shown : step->Place();
}

void PanelItem::Taken()
{
    PlayCommonSound(Clip::Taken);
    object.SetScale(0.8f);
    object.ScaleTo(1, 0.3f).Ease(Ease::OutBack);
}

Ref<Collider> PanelItem::Target() const
{
    if (Pointer::IsOverWidget()) // back on the panel
        return {};
    Ref<Collider> target = step->TargetAt(object.Position());
    return target ? target : step->TargetAt(Pointer::World());
}

bool PanelItem::Used()
{
    Ref<Collider> target = Target();
    if (!target)
        return false;
    BakingMachine::instance->Select(*step, index, *target);
    Destroy(object);
    return true;
}

// ---- What stays on the cake ----

std::optional<Vec2> Decoration::WantedAt() const { return IsOutOfList() ? step->BarestTarget() : std::nullopt; }

// Not off food that is being worked on, or on its way to whoever eats it.
void Decoration::Pressed()
{
    bool liesOnFood = bool(object.Parent());
    if (!liesOnFood || BakingMachine::instance->IsOffering())
        PanelItem::Pressed();
}

void Decoration::Taken()
{
    object.SetParent({}); // else it would be cut like the cake, and drawn in it
    PanelItem::Taken();
}

bool Decoration::Used()
{
    Ref<Collider> target = Target();
    if (!target)
        return false;
    LieOn(*target); // the last one may end the decorating, and that this can be touched
    return true;
}

void Decoration::LieOn(const Collider& target)
{
    PutDown();
    object.SetParent(target.object);
    SlideOnto(target);
    look->order = BakingMachine::instance->stickerOrder++;
    BakingMachine::instance->Select(*step, index, target);
}

void Decoration::SlideOnto(const Collider& target)
{
    constexpr float step = 0.1f, apart = 0.6f;
    Area ground = target.Bounds();
    Vec2 place = object.Position(), middle = ground.Centre();
    float sideways = ground.width / 2; // what a tap lays doesn't stand out there
    if (Common::IsSentByTap())
        sideways = std::max(sideways - 0.4f * look->Bounds().width, 0.f);
    auto isOn = [&](Vec2 at) { return target.Contains(at) && std::abs(at.x - middle.x) <= sideways; };
    auto nearest = [&](Vec2 from)
    {
        float way = 0;
        while (way < 1 && !isOn(glm::mix(from, middle, way)))
            way += step;
        return way > 0 ? glm::mix(from, middle, std::min(way + step, 1.f)) : from;
    };
    std::vector<Ref<Object>> others;
    for (const Ref<Decoration>& other : target.object.GetAllInChildren<Decoration>())
        if (other != this)
            others.push_back(other->object);
    bool fillsIt = look->Bounds().width > ground.width / 2; // as a face: that belongs in the middle
    Vec2 free = fillsIt ? nearest(place)
                        : Common::FreePlace(nearest(place), others, apart, nearest, target.object.Get<Picture>());
    if (free != place)
        object.MoveLocalTo(target.object.ToLocal(Vec3(free, 0)), 0.25f).Ease(Ease::OutQuad); // the cake may leave
}

// ---- What is replaced ----

void DropCake::Show(const Picture& replaced)
{
    Picture& own = *Get<Picture>();
    own.sprite = replaced.sprite;
    own.color = replaced.color;
    object.SetScale(replaced.object.WorldScale());
}

void DropCake::FirstFrame()
{
    Vec3 place = object.Position();
    object.TurnTo({0, 0, 15}, 0.5f);
    object.MoveTo(place + Vec3(1, 2, 0), 0.5f)
        .Then(
            [this]
            {
                object.TurnTo({0, 0, -15}, 0.4f);
                object.MoveYTo(-12, 0.7f).Ease(Ease::InQuad).Then([this] { Destroy(object); });
            });
}

SCENE_TYPE(PanelItem)
SCENE_TYPE(Decoration)
SCENE_TYPE(DropCake)
} // namespace Yumvale::Baking
