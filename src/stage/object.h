// One thing in a scene: a place in the tree, with components that give it looks and behaviour.
#pragma once

#include "stage/fields.h"
#include "stage/tween.h"

class Component;
class Scene;
class Widget;

using SeenAsType = void*(Component&); // a component as some class or interface, or none

class Object : public Thing
{
public:
    ~Object() override;

    // Who it is.
    const std::string& Name() const { return name; }
    void SetName(const std::string& newName) { name = newName; }
    std::string tag;
    int layer = 0; // of ObjectLayer(name): chosen by cameras, hits and contacts

    // Where it is. World values unless "Local" is said; z 0 is the playing plane, smaller z is nearer to the eye.
    Vec3 Position() const;
    void SetPosition(Vec3 place);
    void SetPosition(Vec2 place) { SetPosition(Vec3(place, Position().z)); }
    Vec3 LocalPosition() const { return place; }
    void SetLocalPosition(Vec3 place);
    void SetLocalPosition(Vec2 at) { SetLocalPosition(Vec3(at, place.z)); }
    Vec3 Scale() const { return scale; } // relative to the parent; a z of 0 counts as 1
    void SetScale(Vec3 scale);
    void SetScale(float all) { SetScale(Vec3(all)); }
    Vec3 WorldScale() const;
    Vec3 Angles() const { return angles; } // degrees about x, y and z, relative to the parent
    void SetAngles(Vec3 angles);
    void SetAngle(float z) { SetAngles({angles.x, angles.y, z}); }
    float WorldAngle() const; // about z
    void SetWorldAngle(float z);
    const glm::mat4& ToWorld() const;
    Vec3 ToWorld(Vec3 localPoint) const;
    Vec3 ToLocal(Vec3 worldPoint) const;
    unsigned Moves() const { return moves; } // another number whenever its place in the world has changed since ToWorld

    // Moving over time (see tween.h for what can follow: .Ease, .Delay, .Loop, .Then ...).
    Tween MoveTo(Vec3 position, float seconds);
    Tween MoveXTo(float x, float seconds);
    Tween MoveYTo(float y, float seconds);
    Tween MoveLocalTo(Vec3 position, float seconds);
    Tween MoveLocalXTo(float x, float seconds);
    Tween MoveLocalYTo(float y, float seconds);
    Tween MoveBy(Vec3 offset, float seconds); // read when it begins
    Tween ScaleTo(Vec3 scale, float seconds);
    Tween ScaleTo(float all, float seconds) { return ScaleTo(Vec3(all), seconds); }
    Tween TurnTo(Vec3 angles, float seconds); // local angles, the numbers themselves: 360 is a whole turn
    Tween TurnBy(Vec3 angles, float seconds);
    Tween JumpTo(Vec3 position, float height, float seconds, int jumps = 1);
    Tween JumpLocalTo(Vec3 position, float height, float seconds, int jumps = 1);
    Tween FollowPath(std::vector<Vec3> points, float seconds, bool smooth = true); // from where it is
    Tween FollowLocalPath(std::vector<Vec3> points, float seconds, bool smooth = true);
    // These end exactly where they began. Shakes and swings are counted a second, but there are at least two.
    Tween ShakePosition(Vec3 strength, float seconds, int shakes = 10);
    Tween ShakeAngles(Vec3 strength, float seconds, int shakes = 10);
    Tween ShakeScale(Vec3 strength, float seconds, int shakes = 10);
    Tween PunchPosition(Vec3 by, float seconds, int swings = 5);
    Tween PunchAngles(Vec3 by, float seconds, int swings = 5);
    Tween PunchScale(Vec3 by, float seconds, int swings = 5);
    // All running tweens of this object and its components.
    void StopTweens();                          // where they are, without their callbacks
    void CompleteTweens(bool callbacks = true); // at their ends; endless ones just end
    bool IsMoving() const;                      // any tween running

    // Shown and hidden, down the tree. A hidden object neither draws nor hits nor runs; its delayed calls go on.
    void Show(bool show = true);
    void Hide() { Show(false); }
    bool IsShown() const { return shown; }     // itself
    bool IsVisible() const { return visible; } // itself and all above

    // The tree.
    Ref<Object> Parent() const { return parent; }
    void SetParent(Ref<Object> newParent, bool keepPlace = true); // none: a root of the active scene
    int ChildCount() const { return int(children.size()); } // those destroyed in this frame count, and read as none
    Ref<Object> Child(int index) const;                     // none where there is no such child
    Ref<Object> Child(const std::string& nameOrPath) const;
    std::vector<Ref<Object>> Children() const;
    int ChildIndex() const;
    void SetChildIndex(int index);
    bool IsWithin(const Object& ancestor) const; // itself included
    Object& Root();
    Scene& InScene() const { return *scene; }

    // Components, by class or by an interface that they implement. A none where there is none.
    template <class T> Ref<T> Get() const;
    template <class T> std::vector<Ref<T>> GetAll() const;
    template <class T> Ref<T> GetInParents() const;                        // itself first
    template <class T> Ref<T> GetInChildren(bool hiddenToo = false) const; // itself first, then as the tree goes
    template <class T> std::vector<Ref<T>> GetAllInChildren(bool hiddenToo = false) const;
    template <class T> T& Add();
    const std::vector<std::unique_ptr<Component>>& Components() const { return components; }

private:
    friend class Component;
    friend class Scene;
    friend class SceneFile;
    friend class Copying;
    friend Object& Copy(const Object&, Ref<Object>);
    friend Object& Copy(const Object&, Vec3, Ref<Object>);
    friend Object& CopyShown(const Object&, Ref<Object>);
    friend Object& CopyShown(const Object&, Vec3, Ref<Object>);
    friend Object& CreateObject(const std::string&, Ref<Object>);
    friend void KeepOverScenes(Object&);
    friend void DestroyLater(Object&, float);
    friend void RunFrame(float, bool);
    friend std::vector<FoundThing> CollectInScenes(SeenAsType*, bool, bool);

    explicit Object(std::string name);

    void Moved();
    void SetVisible(bool visible); // with the subtree; runs what is due
    void Wake();                   // created, enabled: what is due in the subtree
    bool EndTree();                // false where a callback has ended it already
    std::unique_ptr<Object> TakeOut();
    void PutInto(std::unique_ptr<Object> self, Object* newParent, Scene* newScene);
    static Object& Place(std::unique_ptr<Object> tree, Ref<Object> parent, const Vec3* position, bool show);
    static void DropEnded();
    Component& AddNew(const TypeInfo& type);
    FoundThing First(SeenAsType* seenAs) const;
    FoundThing FirstInParents(SeenAsType* seenAs) const;
    void Collect(std::vector<FoundThing>& found, SeenAsType* seenAs) const;
    void CollectInTree(std::vector<FoundThing>& found, SeenAsType* seenAs, bool hiddenToo, bool onlyFirst) const;

    std::string name;
    Vec3 place{0}, scale{1}, angles{0};
    mutable glm::mat4 toWorld{1};
    mutable bool worldKnown = false;
    unsigned moves = 0;
    bool shown = true, visible = false;
    bool isEnding = false; // whatever its last callbacks do, it isn't seen again
    Object* parent = nullptr;
    Scene* scene = nullptr; // none for the original of a template
    std::vector<std::unique_ptr<Object>> children;
    std::vector<std::unique_ptr<Component>> components;
};

// Copies live as the original does at this moment: field values are copied, references inside the tree point into the
// copy, event subscriptions start empty. "Created" and "enabled" have run when this returns, "first frame" has not.
Object& Copy(const Object& original, Ref<Object> parent = {}); // at the original's local place
Object& Copy(const Object& original, Vec3 position, Ref<Object> parent = {});
// A copy of a template, shown even where the original is hidden. Takes the same places; returns the component that the
// template is named for: SandwichCharacter& customer = Create(characters.at(0), *entrance);
template <class T, class... Where> T& Create(const Template<T>& original, Where&&... where);
Object& CopyShown(const Object& original, Ref<Object> parent = {});
Object& CopyShown(const Object& original, Vec3 position, Ref<Object> parent = {});

Object& CreateObject(const std::string& name, Ref<Object> parent = {});

std::unique_ptr<Object> CopyTree(const Object& original); // nowhere yet: for the stage itself

// Takes effect at the end of the frame, but every reference reads as none at once.
void Destroy(Ref<Object> object, float afterSeconds = 0);
void Destroy(Ref<Component> component);

// In all loaded scenes.
Ref<Object> FindObject(const std::string& nameOrPath); // shown ones only
template <class T> Ref<T> FindAny(bool hiddenToo = false);
template <class T> std::vector<Ref<T>> FindAll(bool hiddenToo = false);
