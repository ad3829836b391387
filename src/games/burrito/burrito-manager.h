// The burrito stand in the desert market: a customer wishes for a burrito, and the child makes it, from the tortilla to
// the bill. Each stage tells what happens in it; here stands how they follow.
#pragma once

#include "games/burrito/sound-burrito.h"
#include "toolkit/rounds/steps.h"

namespace Common
{
class Guest;
}

namespace Yumvale::Burrito
{
class CookingScene;
class DecorationScene;
class OilSceneBurrito;
class PackingBurrito;
class TortilaDecorable;
class TortilaDish;
class WarmProcessWithOven;

class BurritoManager : public Common::Steps, public Common::GameSounds<Clip>
{
    Sound bgMusic;
    std::vector<Ref<Object>> bg;       // the market and a table there: one is left for the other at each change
    std::vector<Ref<Object>> allScene; // the stages

    std::vector<Template<Common::Guest>> allChar;
    Ref<Common::Guest> characterSelected;
    Ref<Object> charInsPos, charMovePos; // where it comes from, and where it stands
    Sprite wish;

    Ref<TortilaDecorable> tortilaDecorable;
    Ref<TortilaDish> dish;
    Ref<OilSceneBurrito> oilSceneBurrito;
    Ref<CookingScene> cookingScene;
    Ref<DecorationScene> decorationBurrito;
    Ref<WarmProcessWithOven> microOven;
    Ref<PackingBurrito> packingBurrito;
    Ref<Object> eatingScene, charEatPos, finalBurrito; // and who stands where in it

    void FirstFrame() override;
    Routine StartBurrito();
    Routine CharGotoScene();
    void AddTrotilaOnPlate();
    Routine EatingScene();

    // Behind the wipe; where a place is told, the burrito lies there then.
    Seconds ShowOnlySceneAt(Ref<Object> scene, Ref<Object> burritoPlace = {});
    void ToggleBG();

    SCENE(BurritoManager, FIELDS(commonSounds, bgMusic, bg, allScene, allChar, charInsPos, charMovePos, wish,
                                 tortilaDecorable, dish, oilSceneBurrito, cookingScene, decorationBurrito, microOven,
                                 packingBurrito, eatingScene, charEatPos, finalBurrito))
};
} // namespace Yumvale::Burrito
