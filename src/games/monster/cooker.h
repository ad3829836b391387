// The pan and the pot, each on a fire that burns high or low.
#pragma once

#include "games/monster/utensil.h"

class Particles;
class Picture;

namespace Yumvale::RadararEdiziz
{
class Cooker : public Utensil
{
public:
    void MoveToRight() override;
    void SpeedUpDownKnob();

private:
    std::vector<Ref<Particles>> fireParticleList;
    Ref<Object> onOffKnob;
    bool isSlow = false;

    void FireSpeed(float speed);

    SCENE(Cooker, FROM(Utensil), FIELDS(fireParticleList, onOffKnob), CALLS(SpeedUpDownKnob))
};

// Fries a pile, which goes onto the burger.
class Pan : public Cooker
{
public:
    bool Take(DragFoodController& food) override;
    void MoveDown(float distance, float seconds) override;
    void Serve() override;

private:
    Ref<Object> originalFood; // where the first food lies
    int mostFoods = 6;
    Ref<Particles> smoke;
    Ref<Object> crossButton; // ends the frying before the pan is full

    SCENE(Pan, FROM(Cooker), FIELDS(originalFood, mostFoods, smoke, crossButton))
};

// Boils one food after the other until there is nothing left of it but the colour of the soup.
class Pot : public Cooker
{
public:
    void MoveToRight() override;
    bool Take(DragFoodController& food) override;
    void Serve() override;

private:
    Ref<Object> boilFood; // where a food floats
    Ref<Picture> boiledSoup;
    std::vector<Ref<Particles>> bubbles;
    Color water;
    bool isCreateSoup = false;

    Routine StartFloating(Ref<DragFoodController> food);

    SCENE(Pot, FROM(Cooker), FIELDS(boilFood, boiledSoup, bubbles, water))
};
} // namespace Yumvale::RadararEdiziz
