// An ingredient that lies on the tray. A finger can move it about there, or carry it to a slot that waits for its kind.
#pragma once

#include "games/pancake/pancake-elements.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::Pancake
{
class IngredientSlot;

class TrayItem : public Carrying
{
public:
    void Show(Ref<IngredientElement> ingredient, float tilt);
    const IngredientElement& SubElement() const { return *subElement; }
    void SetBoundary(Vec2 min, Vec2 max);  // of the tray, where it belongs
    void LieNear(Vec2 place, float apart); // from the others there
    void SetInteractable(bool isInteractable);
    std::vector<Vec2> FreeGrips() const; // where a finger gets hold of it, and not of one that lies on it

private:
    Ref<IngredientElement> subElement;
    Vec2 minBoundaryWS{-4.575f, 0.2f}, maxBoundaryWS{4.575f, 4.45f};
    Ref<Object> shadow; // there
    bool hasToScaleOnDragOut = true;
    Vec3 dragOutScale{1}; // beside the tray it is larger
    float reach = 0.9f;   // how near it must come to a slot
    Sound tapClip, dropClip, refusedClip;

    Ref<Picture> picture;
    Vec3 initialScale{1};
    float initialRotation = 0;
    bool isInside = true;

    void Created() override;
    std::optional<Vec2> WantedAt() const override;
    void Taken() override;
    void Dragged() override;
    bool Used() override;
    void Missed() override;
    void Forgotten() override;
    void Unwanted() override;

    Ref<IngredientSlot> FindSlot() const;
    void SetInside(bool inside);
    Vec2 OnTray(Vec2 place) const;                     // the nearest place there
    Vec2 FreePlaceNear(Vec2 place, float apart) const; // there, too
    void LieDown(Vec3 place);
    void ShakeHead(); // nothing waits for it

    SCENE(TrayItem, FROM(Carrying),
          FIELDS(subElement, minBoundaryWS, maxBoundaryWS, shadow, hasToScaleOnDragOut, dragOutScale, reach, tapClip,
                 dropClip, refusedClip))
};
} // namespace Yumvale::Pancake
