/*
 * Keeps the tree of objects and components: places, visibility, searching, copying and destroying.
 * World matrices are worked out on demand and forgotten downwards when something moves. Visibility
 * flows down from a running scene through shown parents and drives the components: Created, then
 * Enabled and Disabled in turn, and Destroyed at the end. Such callbacks may change the tree, so
 * state is set before them and checked again after. Copies are built aside, put into the tree and
 * only then woken.
 */
#include "stage/objects/scene-tree.h"
#include "stage/scene.h"
#include "stage/time/frame.h"
#include "stage/widgets.h"

#include <cxxabi.h>
#include <glm/gtx/euler_angles.hpp>

void Thing::Forget(Life* life) { delete life; }

// Leads a reference from an original to its copy while Copying runs. The offset keeps a reference
// to a base or interface part pointing at the same part. A target outside the copied tree has no
// counterpart and stays.
AnyRef AnyRef::InCopy() const
{
    Thing* thing = life ? life->thing : nullptr;
    if (!thing || !thing->counterpart)
        return *this;
    auto offset = static_cast<char*>(target) - reinterpret_cast<char*>(thing);
    return {reinterpret_cast<char*>(thing->counterpart) + offset, thing->counterpart->life};
}

void ThrowNone(const std::type_info& type)
{
    // The demangled name comes from malloc, hence free; where demangling fails, the raw name is
    // used.
    std::unique_ptr<char, decltype(&std::free)> name(abi::__cxa_demangle(type.name(), nullptr, nullptr, nullptr),
                                                     &std::free);
    throw NoneError(std::string("a reference to ") + (name ? name.get() : type.name()) +
                    " was used that is none: not set, or already destroyed");
}

namespace
{
Object* componentsOwner = nullptr; // while a component is made

// Its size in the world once it has grown, if it is just growing from nothing: what comes to stand on it grows with it.
Vec3 GrownScale(const Object* object)
{
    // An axis at 0 counts as 1, so an object scaled 0 below one scaled 2 gives 2.
    Vec3 grown(1);
    for (const Object* at = object; at; at = at->Parent().Get())
        for (int axis = 0; axis < 3; ++axis)
            if (std::abs(at->Scale()[axis]) > 1e-6f)
                grown[axis] *= at->Scale()[axis];
    return grown;
}
} // namespace

Object::Object(std::string name) : name(std::move(name)) {}

Object::~Object()
{
    End();
    for (auto& component : components)
        component->End();
}

// ---- Place ----

void Object::Moved()
{
    // An unknown matrix means that those below are unknown too, as a child's ToWorld() makes its
    // parent's known first. So the walk can stop, and many moves in a row cost one walk.
    if (!worldKnown)
        return;
    worldKnown = false;
    ++moves;
    for (auto& child : children)
        child->Moved();
}

const glm::mat4& Object::ToWorld() const
{
    if (worldKnown)
        return toWorld;
    // The scale works first, then the turn, then the shift, as the rightmost factor reaches the
    // point first.
    glm::mat4 local = glm::translate(glm::mat4(1), place);
    if (angles.x != 0 || angles.y != 0)
        local *= glm::eulerAngleYXZ(angles.y / degrees, angles.x / degrees, angles.z / degrees);
    else if (angles.z != 0)
        local = glm::rotate(local, angles.z / degrees, Vec3(0, 0, 1));
    // A depth of 0 would leave the matrix of a flat object without an inverse.
    local = glm::scale(local, {scale.x, scale.y, scale.z == 0 ? 1 : scale.z});
    toWorld = parent ? parent->ToWorld() * local : local;
    worldKnown = true;
    return toWorld;
}

Vec3 Object::ToWorld(Vec3 localPoint) const { return ToWorld() * glm::vec4(localPoint, 1); }

Vec3 Object::ToLocal(Vec3 worldPoint) const
{
    const glm::mat4& matrix = ToWorld();
    if (std::abs(glm::determinant(matrix)) > 1e-18f)
        return glm::inverse(matrix) * glm::vec4(worldPoint, 1);
    // Something from here up is scaled to 0, so there is no inverse; turns are left out and the
    // grown size is used. Below a parent at x = 10 with a scale of 0, the world's 12 becomes 2.
    return (worldPoint - Vec3(matrix[3])) / GrownScale(this);
}

Vec3 Object::Position() const { return ToWorld()[3]; }

void Object::SetPosition(Vec3 position) { SetLocalPosition(parent ? parent->ToLocal(position) : position); }

void Object::SetLocalPosition(Vec3 position)
{
    Moved();
    place = position;
}

void Object::SetScale(Vec3 newScale)
{
    Moved();
    scale = newScale;
}

Vec3 Object::WorldScale() const
{
    Vec3 own{scale.x, scale.y, scale.z == 0 ? 1 : scale.z};
    return parent ? parent->WorldScale() * own : own;
}

void Object::SetAngles(Vec3 newAngles)
{
    Moved();
    angles = newAngles;
}

// Mirroring by one negative axis reverses the child's turn: 30 degrees below a scale of (-1, 1)
// are -30 in the world.
float Object::WorldAngle() const
{
    if (!parent)
        return angles.z;
    Vec3 outer = parent->WorldScale();
    return parent->WorldAngle() + (outer.x * outer.y < 0 ? -angles.z : angles.z);
}

// Undoes WorldAngle(): for 50 below a mirrored parent at 20 it sets 20 - 50 = -30, which reads
// back as 20 + 30.
void Object::SetWorldAngle(float z)
{
    float outer = parent ? parent->WorldAngle() : 0;
    Vec3 outerScale = parent ? parent->WorldScale() : Vec3(1);
    SetAngle(outerScale.x * outerScale.y < 0 ? outer - z : z - outer);
}

// ---- Shown and hidden ----

void Object::Show(bool show)
{
    if (shown == show)
        return;
    shown = show;
    // shown is the object's own flag; being visible also needs a visible parent or, for a root, a
    // running scene.
    SetVisible(show && (parent ? parent->visible : scene && scene->running));
}

// Marks the whole tree first and calls the components after, so a callback sees the new state
// everywhere. They are held as references, since a callback may destroy others.
void Object::SetVisible(bool nowVisible)
{
    std::vector<Ref<Component>> affected;
    auto mark = [&](auto& self, Object& object) -> void
    {
        // A part that already has this state is left out with everything below it, and what is
        // ending can't become visible again.
        if (object.visible == nowVisible || (nowVisible && object.isEnding))
            return;
        object.visible = nowVisible;
        for (auto& component : object.components)
            affected.push_back(component.get());
        for (auto& child : object.children)
            if (child->shown)
                self(self, *child);
    };
    mark(mark, *this);
    for (const Ref<Component>& component : affected)
        if (component && component->object.visible == nowVisible) // else one of them has changed it back
            nowVisible ? component->WakeUp() : component->FallAsleep(true);
}

void Object::Wake()
{
    if (shown && (parent ? parent->visible : scene && scene->running))
        SetVisible(true);
}

// ---- The tree ----

std::unique_ptr<Object> Object::TakeOut()
{
    // The object must be in the list of its parent or scene. The caller owns it from here on,
    // while parent and scene still name the old place until PutInto().
    auto& siblings = parent ? parent->children : scene->roots;
    auto at = std::find_if(siblings.begin(), siblings.end(), [this](auto& one) { return one.get() == this; });
    std::unique_ptr<Object> self = std::move(*at);
    siblings.erase(at);
    return self;
}

void Object::PutInto(std::unique_ptr<Object> self, Object* newParent, Scene* newScene)
{
    worldKnown = true; // so that the whole subtree is told
    Moved();
    parent = newParent;
    auto settle = [newScene](auto& settle, Object& object) -> void
    {
        object.scene = newScene;
        for (auto& child : object.children)
            settle(settle, *child);
    };
    if (scene != newScene)
        settle(settle, *this);
    (parent ? parent->children : scene->roots).push_back(std::move(self));
}

void Object::SetParent(Ref<Object> newParent, bool keepPlace)
{
    Object* target = newParent.Get();
    if (target == parent)
        return;
    // This would tie the tree into a circle; IsWithin() also counts the object itself.
    if (target && target->IsWithin(*this))
        throw std::logic_error("an object can't stand below itself");
    // Read before the move, since they depend on the old parents.
    Vec3 position = Position(), size = WorldScale();
    float angle = WorldAngle();
    PutInto(TakeOut(), target, target ? target->scene : &SceneForNewObjects());
    Widget::Settle(*this, keepPlace);
    if (keepPlace)
    {
        // Below a parent that is just growing from 0, GrownScale() avoids dividing by 0; without a
        // parent it gives 1.
        SetScale(size / GrownScale(parent));
        SetWorldAngle(angle);
        SetPosition(position);
    }
    // Only now, so that the callbacks find the object at its new place.
    bool nowVisible = shown && (parent ? parent->visible : scene->running);
    if (nowVisible != visible)
        SetVisible(nowVisible);
}

Ref<Object> Object::Child(int index) const
{
    return index >= 0 && index < ChildCount() ? Ref<Object>(children[size_t(index)].get()) : Ref<Object>();
}

Ref<Object> Object::Child(const std::string& nameOrPath) const
{
    auto slash = nameOrPath.find('/');
    std::string first = nameOrPath.substr(0, slash);
    for (const auto& child : children)
        if (child->name == first && !child->Ended())
        {
            if (slash == std::string::npos)
                return child.get();
            // If the rest isn't below this child, a later one of the same name is tried.
            if (auto found = child->Child(nameOrPath.substr(slash + 1)))
                return found;
        }
    return {};
}

std::vector<Ref<Object>> Object::Children() const
{
    std::vector<Ref<Object>> all;
    for (const auto& child : children)
        if (!child->Ended())
            all.push_back(child.get());
    return all;
}

int Object::ChildIndex() const
{
    const auto& siblings = parent ? parent->children : scene->roots;
    for (size_t i = 0; i < siblings.size(); ++i)
        if (siblings[i].get() == this)
            return int(i);
    return -1;
}

// The index is the final one, as it is applied after taking the object out: in A, B, C, moving A
// to 2 gives B, C, A. Values outside are clamped.
void Object::SetChildIndex(int index)
{
    auto& siblings = parent ? parent->children : scene->roots;
    auto self = TakeOut();
    siblings.insert(siblings.begin() + std::clamp(index, 0, int(siblings.size())), std::move(self));
}

bool Object::IsWithin(const Object& ancestor) const
{
    for (const Object* at = this; at; at = at->parent)
        if (at == &ancestor)
            return true;
    return false;
}

Object& Object::Root() { return parent ? parent->Root() : *this; }

// ---- Components ----

Component& Object::AddNew(const TypeInfo& type)
{
    if (!type.make)
        throw std::logic_error(type.name + " is only a base for other components");
    if (Ref<Widget> rectangle; &type == &Widget::Describe() && (rectangle = Get<Widget>()))
        return *rectangle; // an object has one place
    // The constructor of Component takes its object from here. The old value is put back, as
    // making one component may make others.
    Object* outer = std::exchange(componentsOwner, this);
    std::unique_ptr<Thing> made = type.make();
    componentsOwner = outer;
    auto* component = dynamic_cast<Component*>(made.get());
    if (!component)
        throw std::logic_error(type.name + " is no component");
    made.release();
    components.emplace_back(component);
    // Woken last, so that its callbacks already find it in the object.
    if (visible)
        component->WakeUp();
    return *component;
}

// Needs AddNew(), which sets the owner; outside of it there is none.
Component::Component() : object(*componentsOwner) {}

Component::~Component() { UnscheduleFrames(*this); }

// Unlike hiding, switching off lets the routines run on.
void Component::SwitchOn(bool nowOn)
{
    if (on == nowOn)
        return;
    on = nowOn;
    if (object.IsVisible() && !Ended())
        on ? WakeUp() : FallAsleep(false);
}

void Component::WakeUp()
{
    if (!object.IsVisible() || isEnding || Ended())
        return;
    if (!created)
    {
        // Set before the call, so a nested WakeUp() can't call Created() again.
        created = true;
        Guarded(this, "created", [this] { Created(); });
    }
    // Asked again, because Created() may have hidden, switched off or destroyed it.
    if (on && !enabled && object.IsVisible() && !isEnding && !Ended())
    {
        enabled = true;
        ScheduleFrames(*this);
        Guarded(this, "enabled", [this] { Enabled(); });
    }
}

void Component::FallAsleep(bool withRoutines)
{
    if (withRoutines)
        EndRoutinesOf(*this);
    if (std::exchange(enabled, false))
        Guarded(this, "disabled", [this] { Disabled(); });
}

// ---- Finding components ----

FoundThing Object::First(SeenAsType* seenAs) const
{
    for (const auto& component : components)
        if (void* address = seenAs(*component); address && !component->Ended())
            return {component.get(), address};
    return {};
}

FoundThing Object::FirstInParents(SeenAsType* seenAs) const
{
    for (const Object* at = this; at; at = at->parent)
        if (FoundThing found = at->First(seenAs); found.thing)
            return found;
    return {};
}

void Object::Collect(std::vector<FoundThing>& found, SeenAsType* seenAs) const
{
    for (const auto& component : components)
        if (void* address = seenAs(*component); address && !component->Ended())
            found.push_back({component.get(), address});
}

// An object comes before its children. Only the flags of the objects walked count, so a hidden
// parent above the start doesn't matter.
void Object::CollectInTree(std::vector<FoundThing>& found, SeenAsType* seenAs, bool hiddenToo, bool onlyFirst) const
{
    if (!hiddenToo && !shown)
        return;
    Collect(found, seenAs);
    for (const auto& child : children)
    {
        if (onlyFirst && !found.empty())
            return;
        child->CollectInTree(found, seenAs, hiddenToo, onlyFirst);
    }
}

std::vector<FoundThing> CollectInScenes(SeenAsType* seenAs, bool hiddenToo, bool onlyFirst)
{
    std::vector<FoundThing> found;
    for (const Ref<Object>& root : RootObjects())
    {
        root->CollectInTree(found, seenAs, hiddenToo, onlyFirst);
        if (onlyFirst && !found.empty())
            break;
    }
    return found;
}

// ---- Copying ----

// Builds a copy of a tree: first all objects and components, each known to its original, then the values.
class Copying
{
public:
    static std::unique_ptr<Object> Tree(const Object& original)
    {
        Copying copying;
        auto root = copying.Build(original);
        // A reference may point to a part that is built late, so fields wait until the whole tree
        // has its counterparts.
        for (auto [from, to] : copying.components)
            for (const FieldInfo& field : from->Type().fields)
                field.Copy(static_cast<const Thing*>(from), static_cast<Thing*>(to));
        // Left in place, these would lead later references into this copy.
        for (Thing* thing : copying.originals)
            thing->counterpart = nullptr;
        return root;
    }

private:
    std::unique_ptr<Object> Build(const Object& from)
    {
        std::unique_ptr<Object> to(new Object(from.name));
        Pair(from, *to);
        to->tag = from.tag;
        to->layer = from.layer;
        to->place = from.place;
        to->scale = from.scale;
        to->angles = from.angles;
        to->shown = from.shown;
        for (const auto& component : from.components)
        {
            if (component->Ended())
                continue;
            Component& copy = to->AddNew(component->Type());
            copy.on = component->on;
            Pair(*component, copy);
            components.emplace_back(component.get(), &copy);
        }
        for (const auto& child : from.children)
        {
            if (child->Ended())
                continue;
            auto copy = Build(*child);
            copy->parent = to.get();
            to->children.push_back(std::move(copy));
        }
        return to;
    }
    // Writes to the original though it is const; Tree() clears that again.
    void Pair(const Thing& from, Thing& to)
    {
        auto& original = const_cast<Thing&>(from);
        original.counterpart = &to;
        originals.push_back(&original);
    }

    std::vector<Thing*> originals;
    std::vector<std::pair<const Component*, Component*>> components;
};

std::unique_ptr<Object> CopyTree(const Object& original) { return Copying::Tree(original); }

Object& Object::Place(std::unique_ptr<Object> tree, Ref<Object> newParent, const Vec3* position, bool show)
{
    Object& placed = *tree;
    Object* target = newParent.Get();
    placed.PutInto(std::move(tree), target, target ? target->scene : &SceneForNewObjects());
    Widget::Settle(placed);
    Widget::MakeWidgets(placed);
    // Needs the parent set above, as a world position becomes a local one through it.
    if (position)
        placed.SetPosition(*position);
    // Only adds: with show false, a hidden original gives a hidden copy.
    placed.shown |= show;
    // Comes last, so that callbacks find the tree complete and in its place.
    placed.Wake();
    return placed;
}

Object& Copy(const Object& original, Ref<Object> parent)
{
    return Object::Place(CopyTree(original), parent, nullptr, false);
}

Object& Copy(const Object& original, Vec3 position, Ref<Object> parent)
{
    return Object::Place(CopyTree(original), parent, &position, false);
}

Object& CopyShown(const Object& original, Ref<Object> parent)
{
    return Object::Place(CopyTree(original), parent, nullptr, true);
}

Object& CopyShown(const Object& original, Vec3 position, Ref<Object> parent)
{
    return Object::Place(CopyTree(original), parent, &position, true);
}

Object& CreateObject(const std::string& name, Ref<Object> parent)
{
    return Object::Place(std::unique_ptr<Object>(new Object(name)), parent, nullptr, false);
}

// ---- Destroying ----

bool Object::EndTree()
{
    // Set first, so that no callback can make the object visible again.
    isEnding = true;
    SetVisible(false); // "disabled" still finds everything
    const auto all = GetAllInChildren<Component>(true);
    auto tellAll = [&](auto tell)
    {
        for (const Ref<Component>& component : all)
            if (component && component->object.IsWithin(*this)) // else a callback has taken it out of the tree
                tell(*component);
    };
    tellAll([](Component& one) { one.FallAsleep(true); }); // what is just being hidden hasn't heard of that yet
    // A second round, so the components are put to sleep together before the first hears of its
    // end.
    tellAll([](Component& one) { one.TellDestroyed(); });
    // A callback may have destroyed the tree itself; false says that its end is already done.
    if (Ended())
        return false;
    auto end = [](auto& end, Object& object) -> void
    {
        for (auto& component : object.components)
            component->End();
        for (auto& child : object.children)
            end(end, *child);
        object.End();
    };
    end(end, *this);
    return true;
}

void Destroy(Ref<Object> object, float afterSeconds)
{
    if (object)
        DestroyLater(*object, afterSeconds);
}

void Destroy(Ref<Component> component)
{
    if (component)
        component->Leave();
}

void Component::TellDestroyed()
{
    // A component that was never created isn't told, and no one is told twice.
    if (std::exchange(created, false))
        Guarded(this, "destroyed", [this] { Destroyed(); });
}

void Component::Leave()
{
    // Keeps WakeUp() from starting it again during the callbacks.
    isEnding = true;
    FallAsleep(true);
    TellDestroyed();
    if (Ended()) // by one of these callbacks
        return;
    End();
    DropAtEndOfFrame(*this);
}

// ---- Finding ----

Ref<Object> FindObject(const std::string& nameOrPath)
{
    // Searches depth first and passes over invisible objects with all below them. The first name
    // may stand at any depth; the rest of a path goes through Child(), which takes hidden ones
    // too, so "Menu/Title" finds a hidden Title in a visible Menu.
    auto slash = nameOrPath.find('/');
    auto search = [&](auto& search, const Ref<Object>& at) -> Ref<Object>
    {
        if (!at || !at->IsVisible())
            return {};
        if (at->Name() == nameOrPath.substr(0, slash))
        {
            if (slash == std::string::npos)
                return at;
            if (auto found = at->Child(nameOrPath.substr(slash + 1)))
                return found;
        }
        for (const Ref<Object>& child : at->Children())
            if (auto found = search(search, child))
                return found;
        return {};
    };
    for (const Ref<Object>& root : RootObjects())
        if (auto found = search(search, root))
            return found;
    return {};
}
