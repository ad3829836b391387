// What the side lists offer besides fruits and glasses: each thing belongs in the mixer, or on the glass.
#include "games/smoothie/smoothie-item.h"
#include "games/smoothie/smoothie-jar.h"
#include "games/smoothie/smoothie-mixer.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/lists/list-entry.h"
#include "toolkit/lists/pages.h"

namespace Yumvale::Smoothie
{
class SmoothieScrollItem : public Common::ListEntry
{
    Color imgColor; // of its juice, or of its scoop
    std::vector<Sprite> becomes;

    // What is wished for stands first.
    void FirstFrame() override
    {
        const std::vector<Sprite>& wishes = object.GetInParents<Common::Pages>()->wishes;
        if (std::ranges::find(wishes, Shown()) != wishes.end())
            object.SetChildIndex(0);
    }

    Common::Held& MakeThing(Vec3 place) override
    {
        Common::Held& made = ListEntry::MakeThing(place);
        if (auto item = made.Get<FromList>())
        {
            item->Get<Picture>()->sprite = image->sprite;
            item->color = imgColor;
            item->becomes = becomes;
        }
        return made;
    }

    LOCAL_SCENE(SmoothieScrollItem, FROM(ListEntry), FIELDS(imgColor, becomes))
};

template <class Target> class ThingFor : public FromList
{
    virtual void DropOn(Ref<Target> target) = 0;
    bool Used() override
    {
        Ref<Target> target = Common::DroppedInto<Target>(object);
        if (target)
            DropOn(target);
        return bool(target);
    }
};

// ---- Into the mixer ----

// Curd, ice cream and sauce come out of what was let go there.
class Addition : public ThingFor<SmoothieMixer>
{
    std::string kind; // as the mixer calls it

    void DropOn(Ref<SmoothieMixer> mixer) override
    {
        mixer->Add(kind, Get<Picture>()->sprite, color);
        Destroy(object);
    }

    LOCAL_SCENE(Addition, FROM(FromList), FIELDS(kind))
};

// Swims on the juice until it is blended.
class UnusualThing : public ThingFor<SmoothieMixer>
{
    void DropOn(Ref<SmoothieMixer> mixer) override { FlyInto(mixer); }
    Routine FlyInto(Ref<SmoothieMixer> mixer)
    {
        mixer->AddUnusual();
        PlayCommonSound(Clip::Poured, true);
        co_await object.MoveTo(mixer->object.Position() + Vec3(0, 5, 0), 0.5f);
        PutDown(); // behind the glass
        object.SetParent(mixer->items);
        object.ScaleTo(0.75f, 0.4f);
        object.TurnTo({0, 0, 15}, 0.7f).Loop(forever, LoopType::BackAndForth);
        object.MoveLocalTo({RandomFloat(-0.8f, 0.8f), RandomFloat(0, 0.4f), 0}, 0.5f);
    }

    LOCAL_SCENE(UnusualThing, FROM(FromList))
};

// ---- On the glass ----

// Falls in, a small piece among others.
class Topping : public ThingFor<SmoothieJar>
{
    void DropOn(Ref<SmoothieJar> jar) override { FlyInto(jar); }
    Routine FlyInto(Ref<SmoothieJar> jar)
    {
        jar->Decorated();
        object.SetParent(jar->GetHolder());
        co_await object.MoveTo(jar->object.Position() + Vec3(0, 5, 0), 0.5f);
        PlayCommonSound(Clip::Plop, true, 0.2f);
        PutDown();
        Get<Collider>()->trigger = false; // before, it would have knocked the others out of the glass
        Get<Body>()->kind = BodyKind::Dynamic;
        object.ScaleTo(0.3f, 0.3f);
        SwitchOff(); // it stays there
    }

    LOCAL_SCENE(Topping, FROM(FromList))
};

class Decoration : public ThingFor<SmoothieJar>
{
    std::string place; // the part of the glass that takes its look

    void DropOn(Ref<SmoothieJar> jar) override
    {
        PlayCommonSound(Clip::Placed, true);
        Ref<Object> part = jar->object.Child(place);
        part->Get<Picture>()->sprite = Get<Picture>()->sprite;
        part->Show();
        jar->Decorated();
        Destroy(object);
    }

    LOCAL_SCENE(Decoration, FROM(FromList), FIELDS(place))
};
} // namespace Yumvale::Smoothie
