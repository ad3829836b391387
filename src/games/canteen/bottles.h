// Bottles that are shaken over the food, each with a kind of its own: `toppingNumber`.
#pragma once

#include "stage/drawing.h"
#include "toolkit/pouring/grains.h"
#include "toolkit/pouring/pourer.h"

class Animation;

namespace Yumvale::AnimalCanteen
{
class DraggableRotatable2DObject : public Common::Pourer // with sauce
{
public:
    int toppingNumber = 0;

protected:
    virtual void Emptied() {}

private:
    Template<Common::Grains> souceOnTopping;
    Template<Particles> souceDropParticle; // where it lands
    int totalDrop = 0, mostDrops = 20;

    std::optional<Vec2> WantedAt() const override;
    bool Poured(Object& onto, Vec2 at) override;
    void Forgotten() override;

    SCENE(DraggableRotatable2DObject, FROM(Pourer), FIELDS(toppingNumber, souceOnTopping, souceDropParticle, mostDrops))
};

class DraggableRotatableSaltbtl : public DraggableRotatable2DObject // one can see what is in it
{
protected:
    void Frame() override;

private:
    Ref<Picture> showSalt;
    float room = 0.42f; // above the content: that far it falls when the bottle is turned over

    void Emptied() override;

    SCENE(DraggableRotatableSaltbtl, FROM(DraggableRotatable2DObject), FIELDS(showSalt, room))
};

class DragableRotableTopingBtl : public DraggableRotatableSaltbtl // with sprinkles, which whirl about
{
private:
    Ref<Animation> objAnimator;

    void Dragged() override;

    SCENE(DragableRotableTopingBtl, FROM(DraggableRotatableSaltbtl), FIELDS(objAnimator))
};
} // namespace Yumvale::AnimalCanteen
