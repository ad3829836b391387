// The tub, the spoon that fills it and the stickers that decorate it.
#pragma once

#include "games/popcorn/panel-items.h"
#include "stage/animation.h"

namespace Yumvale::Popcorn
{
class PopedCornForFlvr;

class PopCornTub : public Component
{
public:
    void PlayFill(); // one spoon more
    bool IsFull() const { return fillCount >= 3; }
    void RatEnterScene(); // a mouse looks out
    void Take(Object& sticker);
    Ref<Object> Look() const { return tubanim->object; }

private:
    Ref<Animation> tubanim;
    Ref<Object> front; // where stickers are
    int fillCount = 0, stickerCount = 0;

    void Tapped() override; // one spoon more, please

    SCENE(PopCornTub, FIELDS(tubanim, front))
};

// Scoops one piece on its way, and stays where it is let go, but for over the tub.
class SpoonDraggable : public Common::Carried
{
public:
    bool IsFull() const { return isFull; }
    bool IsPouring() const { return isPouring; }

private:
    Ref<PopCornTub> tub;
    Vec2 aboveTub{1.7f, 4.2f}; // from where the popcorn falls into it
    float reach = 0.5f;
    bool isFull = false, isPouring = false;

    void Taken() override;
    void Dragged() override;
    bool Used() override;
    void Missed() override { PutDown(); }
    void Forgotten() override;
    bool IsOverTub() const;
    void Scoop(PopedCornForFlvr& piece);
    Routine Pour();

    SCENE(SpoonDraggable, FROM(Carried), FIELDS(tub, aboveTub, reach))
};

class StickerPopCorn : public FromPanel
{
private:
    float popScale = 1.2f, size = 0.6f; // while it sticks on, and then
    float snapDuration = 0.3f;

    bool Used() override;
    void PasteSticker(PopCornTub& tub);

    SCENE(StickerPopCorn, FROM(FromPanel), FIELDS(popScale, size, snapDuration))
};
} // namespace Yumvale::Popcorn
