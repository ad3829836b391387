// The pan and the pot, each on a fire that burns high or low, and can be switched off. It burns again as soon as
// something is to be cooked.
#pragma once

#include "games/monster/sound-clips.h"
#include "games/monster/utensil.h"

class Particles;
class Picture;

namespace Yumvale::RadararEdiziz
{
class Soup;

class Cooker : public Utensil
{
public:
    void MoveToRight() override;
    void MoveDown(float distance, float seconds) override;
    void SpeedUpDownKnob();
    void FireOnOffKnob();
    void FireOnOff(bool status);

protected:
    virtual SoundClip Simmering() const = 0;
    virtual bool IsCooking() const { return isTap && !foods.empty(); }
    void Simmer(); // it smokes and sounds as long as it cooks

    bool isTap = false; // the fire burns

private:
    std::vector<Ref<Particles>> fireParticleList, smokeParticleList;
    Ref<Object> speedKnob, onOffKnob;
    bool isSlow = false;

    void FireSpeed(float speed);

    SCENE(Cooker, FROM(Utensil), FIELDS(fireParticleList, smokeParticleList, speedKnob, onOffKnob),
          CALLS(SpeedUpDownKnob, FireOnOffKnob))
};

// Fries a pile, which goes onto the burger.
class Pan : public Cooker
{
public:
    bool Take(DragFoodController& food) override;
    void Serve() override;

private:
    Ref<Object> originalFood; // where the first food lies
    int mostFoods = 6;
    Ref<Object> crossButton; // ends the frying before the pan is full

    SoundClip Simmering() const override { return SoundClip::panAudio; }

    SCENE(Pan, FROM(Cooker), FIELDS(originalFood, mostFoods, crossButton))
};

// Boils one food after the other until there is nothing left of it but the colour of the soup.
class Pot : public Cooker
{
public:
    void MoveToRight() override;
    bool Take(DragFoodController& food) override;
    void Serve() override;
    Ref<Object> Top() const override { return surface; }
    void Season(Object& splash, std::optional<Color> sauce) override;

private:
    Ref<Object> boilFood; // where a food floats
    Ref<Object> surface;  // on which sauce swims until it has melted
    Ref<Picture> boiledSoup;
    std::vector<Ref<Particles>> bubbles;
    Color water;
    bool isCreateSoup = false;
    Ref<Soup> soup;

    SoundClip Simmering() const override { return SoundClip::potAudio; }
    bool IsCooking() const override { return isTap; } // there is always water in it
    Routine StartFloating(Ref<DragFoodController> food);

    SCENE(Pot, FROM(Cooker), FIELDS(boilFood, surface, boiledSoup, bubbles, water, soup))
};
} // namespace Yumvale::RadararEdiziz
