/*
 * Runs the café as an endless round of customers. The first is tapped in the street, later ones
 * are picked at random; each orders, eats and leaves before the table is cleaned. The current
 * customer and the recipe are shared by all steps. The recipe has to outlive the cooking, since
 * the car still fetches its dish, and is destroyed only while the wipe covers the view.
 */
#include "games/cafe/dodozed-azer-manager.h"

#include "games/cafe/character.h"
#include "games/cafe/cleaning-car.h"
#include "games/cafe/dining-table.h"
#include "games/cafe/menu-card-button-controller.h"
#include "games/cafe/recipe-controller.h"
#include "games/cafe/star-award.h"
#include "services/common-callbacks.h"
#include "services/sound-manager.h"
#include "toolkit/hints/hint.h"
#include "toolkit/rounds/transition.h"

using Pomerix::GameUtilities::CommonCallbacks;
using Pomerix::GameUtilities::SoundManager;
using Pomerix::GameUtilities::Transition;

namespace Yumvale::DodozedAzer
{
void DodozedAzerManager::Created() { instance = this; }

void DodozedAzerManager::FirstFrame()
{
    SoundManager::instance->PlayBackgroundMusic(bgMusic);
    CommonCallbacks::RaiseInterstitialAdsRequest();
    CommonCallbacks::RaiseBannerAdsRequest();
    CommonCallbacks::RaiseLogEventSceneNameRequested();
    // Not awaited: the round goes on by itself after this first frame.
    ServeCustomers();
}

Routine DodozedAzerManager::ServeCustomers()
{
    co_await ChooseFirstCharacter();
    co_await EnterCafe();
    while (true)
    {
        co_await MoveCharacterToSecondScene();
        CookingType dish = ChooseFood();
        co_await menuCard->Order(currentCharacter, dish);
        co_await PlayCook(dish);
        co_await currentCharacter->Feast();
        SoundManager::instance->PlayBackgroundMusic(bgMusic);
        co_await ExitCharacterFromScene();
        co_await cleaningCar->PlayCleanningProcess(recipe->Dish());
        co_await WipeScreen();
        ResetData();
        co_await Reward();
        ChooseCharacterAutomatic();
    }
}

// ---- In front of the café ----

// They stand as on a short screen. A wider one has more room, so that each of them is seen whole.
void DodozedAzerManager::SpreadOut(const std::vector<Ref<Character>>& inStreet) const
{
    constexpr float standsFrom = 4.7f, margin = 2, widest = 1.45f;
    Area view = Camera::Main()->View();
    // In a view 16 wide this is (8 - 2) / 4.7, about 1.28, and a customer 3 from the centre moves
    // to 3.83. Up to a width of 13.4 nobody moves, and from about 17.6 on it stays at 1.45.
    float wider = std::clamp((view.width / 2 - margin) / standsFrom, 1.f, widest);
    for (const Ref<Character>& character : inStreet)
    {
        Vec3 place = character->object.Position();
        place.x = view.Centre().x + (place.x - view.Centre().x) * wider;
        character->object.SetPosition(place);
    }
}

Routine DodozedAzerManager::ChooseFirstCharacter()
{
    for (const Ref<Character>& character : characterList)
        character->Chosen.Add(
            this, std::function([this](Common::Guest& chosen) { currentCharacter = chosen.Get<Character>(); }));
    std::vector<Ref<Character>> inStreet = characterList;
    // Before they are spread out, as that could push one of them over the edge. Only those in view
    // may raise a hand, though all of them can be chosen.
    std::erase_if(inStreet,
                  [](const auto& character) { return !Camera::Main()->View().Contains(character->object.Position()); });
    SpreadOut(inStreet);
    Ref<Character> eager = OneOf(inStreet);
    eager->PlayAnimation("HandUp", Common::Voice::Arrives);
    Common::Hint::Tap({eager, {0, 2}});
    co_await Until([this] { return bool(currentCharacter); });
    Common::Hint::Off();
    // Or a later tap could replace the current customer in the middle of an order.
    for (const Ref<Character>& character : characterList)
        character->Chosen.Clear();
}

Routine DodozedAzerManager::EnterCafe()
{
    Ref<Object> chosen = currentCharacter->object;
    chosen->SetChildIndex(int(characterList.size()) - 1); // steps in front of the others
    co_await currentCharacter->JumpTo(chosen->Position() - Vec3(0, 0.8f, 0));
    co_await currentCharacter->Walk(OutOfSight());
    co_await WipeScreen();
    // Directly after the wait, while the view is still covered.
    WhiteTransition();
}

float DodozedAzerManager::OutOfSight() const
{
    Area view = Camera::Main()->View();
    return view.x + view.width + 2.8f;
}

void DodozedAzerManager::WhiteTransition()
{
    firstSceneBg->Hide();
    // The camera moves first, because OutOfSight is measured from its view and would otherwise
    // give a place beside the street.
    Camera::Main()->object.SetPosition(Vec2(secondScenePos->Position()));
    characterDefPos->SetPosition({OutOfSight(), characterDefPos->Position().y, 0});
    for (const Ref<Character>& character : characterList)
        character->object.SetPosition(characterDefPos->Position());
}

Routine DodozedAzerManager::WipeScreen()
{
    // The same flag serves all wipes. Left true from the last one, it would end the wait before
    // anything is covered.
    isCovered = false;
    Transition::Instance->CutScene(1, [this] { isCovered = true; });
    co_await Until([this] { return isCovered; });
}

// ---- In the café ----

Routine DodozedAzerManager::MoveCharacterToSecondScene()
{
    Vec3 seat = characterSitPos->Position();
    // Stops one unit to the right of the seat, the side they come from, and hops on from there.
    co_await currentCharacter->Walk(seat.x + 1, "Walk", 3);
    co_await currentCharacter->JumpTo(seat);
    currentCharacter->Say(Common::Voice::Arrives);
}

CookingType DodozedAzerManager::ChooseFood()
{
    if (foodcountList.empty())
    {
        // Each dish comes once before the list is refilled, though the last of one round may be
        // the first of the next. The index becomes the dish, so the recipes must be in the order
        // of CookingType.
        for (size_t dish = 0; dish < recipes.size(); ++dish)
            foodcountList.push_back(CookingType(dish));
        Shuffle(foodcountList);
    }
    CookingType dish = foodcountList.back();
    foodcountList.pop_back();
    return dish;
}

Routine DodozedAzerManager::PlayCook(CookingType dish)
{
    recipe = Create(recipes.at(size_t(dish)));
    co_await recipe->Cook();
}

Routine DodozedAzerManager::ExitCharacterFromScene()
{
    currentCharacter->Say(Common::Voice::Leaves);
    Vec3 beside = characterSitPos->Position() + Vec3(1, 0, 0);
    // Down to the height at which they walk, beside the seat, so that the way out is level.
    co_await currentCharacter->JumpTo({beside.x, characterDefPos->Position().y, 0});
    co_await currentCharacter->Walk(characterDefPos->Position().x, "Walk", 3);
}

void DodozedAzerManager::ResetData()
{
    Destroy(recipe->object);
    CommonCallbacks::RaiseInterstitialAdsRequest();
}

Routine DodozedAzerManager::Reward()
{
    constexpr int customersForStars = 3;
    // Counted before the test, so stars come after the third, sixth and ninth customer, and so on.
    if (++characterCounter % customersForStars == 0)
        co_await starAward->StarAwardImplement();
}

void DodozedAzerManager::ChooseCharacterAutomatic()
{
    // Nobody comes twice in a row, unless there is only one customer, who then stays the current
    // one.
    std::vector<Ref<Character>> others = characterList;
    std::erase(others, currentCharacter);
    if (!others.empty())
        currentCharacter = OneOf(others);
}

SCENE_TYPE(DodozedAzerManager)
} // namespace Yumvale::DodozedAzer
