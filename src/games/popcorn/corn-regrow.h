// The field: rain lets small plants grow, and the ripe ones are carried into the basket.
#pragma once

#include "toolkit/fingers/carrying.h"

class Particles;

namespace Yumvale::Popcorn
{
class CornRegrow : public Common::Carried
{
public:
    void Water(float after); // seconds; once is enough
    bool IsDry() const { return !isWatered; }
    bool IsRipe() const { return canBeCarried && object.IsVisible(); }

private:
    bool isWatered = false;

    void Created() override { canBeCarried = false; }
    void Tapped() override;
    bool Used() override;
    std::optional<Vec2> WantedAt() const override; // also for who needn't be shown

    SCENE(CornRegrow, FROM(Carried))
};

class CyclePopCorn : public Component // the basket
{
public:
    Event<> Filled; // by one more

    void ActivateNext();
    bool IsFull() const { return count >= int(cornAll.size()); }

private:
    std::vector<Ref<Object>> cornAll; // what is seen of the harvest
    int count = 0;

    void Created() override;

    SCENE(CyclePopCorn, FIELDS(cornAll))
};

// Rains while a finger holds it, and only goes to and fro. A tap takes it to the next dry plant.
class CloudeDragXpopCorn : public Component
{
public:
    void SendOff(); // as by a tap

private:
    Ref<Particles> rainParticle;
    Vec2 rainSize{2.4f, 8}; // where it falls, below the cloud

    bool isDragging = false;
    float offsetX = 0, cloudXpos = 0;
    Routine flight;

    void Created() override { cloudXpos = object.Position().x; }
    void Pressed() override;
    void Dragged() override;
    void Released() override;
    void Disabled() override { StopRain(); }
    Routine RainOn(float x);
    void GoHome();
    void StartRain();
    void StopRain();

    SCENE(CloudeDragXpopCorn, FIELDS(rainParticle, rainSize))
};

// Pours while a finger carries it, and then hangs on its hook again.
class WaterBucketPopcorn : public Common::Carried
{
    Ref<Particles> rainParticle;
    Vec2 rainSize{1.2f, 3.6f}; // where it falls, below its rim

    void Taken() override;
    void Dragged() override;
    std::optional<Vec2> WantedAt() const override;
    Common::Stroke StrokeThere() const override { return Common::Stroke::Rubbed(2, {1, 0}, 1); }
    bool Used() override { return false; }
    void Missed() override;
    void Disabled() override;
    void StopRain();

    SCENE(WaterBucketPopcorn, FROM(Carried), FIELDS(rainParticle, rainSize))
};
} // namespace Yumvale::Popcorn
