// What a finger drags out of a panel, and what becomes of it.
#pragma once

#include "toolkit/baking/baking-step.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::Baking
{
// Is used up where it is dropped: its station shows it from then on.
class PanelItem : public Common::Held
{
public:
    void Become(BakingStep& from, int choice);

protected:
    Ref<BakingStep> step;
    int index = 0;
    Ref<Picture> look;

    std::optional<Vec2> WantedAt() const override;
    void Taken() override;
    bool Used() override;
    Ref<Collider> Target() const; // below it, or below the finger

    SCENE(PanelItem, FROM(Held), FIELDS(look))
};

// Toppings and stickers: they stay where they are laid, each above the one before, and can be taken off again.
class Decoration : public PanelItem
{
private:
    void SlideOnto(const Collider& target); // and off those that lie there already
    void LieOn(const Collider& target);
    std::optional<Vec2> WantedAt() const override;
    void Pressed() override;
    void Taken() override;
    bool Used() override;

    SCENE(Decoration, FROM(PanelItem))
};

// What the child has replaced by something else: it is tossed up and falls off the table.
class DropCake : public Component
{
public:
    void Show(const Picture& replaced);

private:
    void FirstFrame() override;

    SCENE(DropCake)
};
} // namespace Yumvale::Baking
