// The café: one customer after the other wishes for a dish, gets it, eats, and leaves crumbs to be wiped away.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::DodozedAzer
{
class Character;
class CleaningCar;
class DiningTable;
class MenuCardButtonController;
class RecipeController;
class StarAward;

enum class CookingType // the dishes, in the order of the menu card
{
    juice,
    waffle,
    noodle,
    bread,
    pancake,
    milk
};

class DodozedAzerManager : public Component
{
public:
    static inline Ref<DodozedAzerManager> instance;

    Ref<Character> currentCharacter;
    Ref<DiningTable> diningTable;
    std::vector<CookingType> foodcountList; // that are still to be wished for, before any comes again

private:
    Ref<Object> firstSceneBg; // in front of the café, where the first customer is chosen
    Ref<Object> secondScenePos;
    std::vector<Ref<Character>> characterList;
    Ref<Object> characterDefPos, characterSitPos; // where they come from, and their seat
    Ref<MenuCardButtonController> menuCard;
    std::vector<Template<RecipeController>> recipes; // by the dish
    Ref<RecipeController> recipe;                    // for the present order
    Ref<CleaningCar> cleaningCar;
    Ref<StarAward> starAward;
    int characterCounter = 0; // served
    Sound bgMusic;
    bool isCovered = false; // by the wipe

    void Created() override;
    void FirstFrame() override;

    Routine ServeCustomers();
    void SpreadOut(const std::vector<Ref<Character>>& inStreet) const;
    Routine ChooseFirstCharacter();
    Routine EnterCafe();
    float OutOfSight() const; // just beyond the right edge
    void WhiteTransition();   // to its terrace, unseen
    Routine WipeScreen();     // until the view is covered: it opens again at once
    Routine MoveCharacterToSecondScene();
    CookingType ChooseFood();
    Routine PlayCook(CookingType dish);
    Routine ExitCharacterFromScene();
    void ResetData(); // for the next order
    Routine Reward();
    void ChooseCharacterAutomatic();

    SCENE(DodozedAzerManager, FIELDS(diningTable, firstSceneBg, secondScenePos, characterList, characterDefPos,
                                     characterSitPos, menuCard, recipes, cleaningCar, starAward, bgMusic))
};
} // namespace Yumvale::DodozedAzer
