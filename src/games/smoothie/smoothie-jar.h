// A glass. It is chosen, filled and decorated, and the customer drinks it up with all that lies on it.
#pragma once

#include "games/smoothie/clip.h"
#include "stage/drawing.h"
#include "toolkit/fingers/carrying.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::Smoothie
{
class SmoothieJar : public Common::Held
{
public:
    Event<> Decorated;

    Routine TakePlace(); // on the table, in place of the former one
    void FillLiquid(Color color);
    void Move();                                                // nearer, to be decorated
    Ref<Object> GetHolder() const { return pollyColl->object; } // of what has fallen into it
    void RemovePhysics();                                       // what lies in it stays there
    void GoInto(Ref<Object> hand);
    void Sink(float left, float seconds); // the drink, and what swims on it
    const std::string& GetName() const { return object.Name(); }

private:
    Ref<Object> glassParent;        // where it stands to be filled
    Ref<Object> table;              // what it has to be let go on
    Ref<PolygonCollider> pollyColl; // its inside
    Ref<Picture> filler;
    Ref<Object> shade; // on the table

    void Taken() override { PlayCommonSound(Clip::Pressed); }
    std::optional<Vec2> WantedAt() const override { return Common::MiddleInView(*table); }
    bool Used() override;

    SCENE(SmoothieJar, FROM(Held), FIELDS(glassParent, table, pollyColl, filler, shade))
};
} // namespace Yumvale::Smoothie
