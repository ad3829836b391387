// A child that makes a burrito from the customer's wish to the last bite.
#pragma once

#include "games/burrito/burrito-ui.h"
#include "pages-player.h"
#include "stage/animation.h"
#include "stage/drawing.h"
#include "toolkit/customers/meal.h"
#include "toolkit/fingers/delivery.h"
#include "toolkit/painting/spreading-tool.h"

using namespace Yumvale::Burrito;

// Each stage is a method that waits for what it needs before it touches anything, so a test can
// string them together in the order of the game. Calling them in another order leaves them waiting
// for a page or thing that doesn't come. The smaller steps, such as BurstsFire and TakesOutOfOven,
// are public so that a test can do the rest of a stage differently.
class BurritoPlayer : public PagesPlayer
{
public:
    explicit BurritoPlayer(Options options = {}) : PagesPlayer("BurritoMaking", std::move(options)) {}

    // The stages.
    void LaysTortilla()
    {
        Takes("Tortillas", 1, "Dish");
        GoesOn();
    }
    void PoursOil()
    {
        WaitsForDelivery("Jug");
        Drags("Jug", "FryingPan");
    }
    void FillsPan()
    {
        // Six pieces, two of each kind. The pan needs that many before the way on opens.
        for (int vegetable : {1, 2, 3, 2, 1, 3})
            Takes("Vegetables", vegetable, "Pan");
        GoesOn();
        Takes("Sauces", 1, "Pan");
        Waits(2);
        GoesOn();
    }
    void Mixes()
    {
        WaitsFor("the ladle", [&] { return Rests("Ladle"); });
        Waits(0.2f);
        // The offsets go through x = -1, 0, 1 and y = 0, 1, so the taps visit six spots around the
        // pan: (-1, 0), (0, 1), (1, 0), (-1, 1), (0, 0), (1, 1), and then start over.
        for (int tap = 0; tap < 11; ++tap)
        {
            TapsAt(Vec2(FindObject("Pan")->Position()) + Vec2(tap % 3 - 1, tap % 2));
            Waits(0.8f);
        }
    }
    void Stirs()
    {
        WaitsFor("the ladle", [&] { return Rests("Ladle"); });
        Waits(0.2f);
        Vec2 pan = FindObject("Pan")->Position();
        for (int stroke = 0; stroke < 4; ++stroke)
            Swipes(pan + Vec2(-1.8f, 1), pan + Vec2(1.8f, -1), 1.6f);
    }
    void SpreadsFilling()
    {
        // Being visible isn't enough: the scoop can be touched once its collider is on.
        WaitsFor(
            "the scoop", [&] { return Sees("Scoop") && Finds<Collider>("Scoop")->IsOn(); }, 20);
        auto cover = Finds<Common::RubbedCover>("Cover");
        Vec2 middle = cover->object.Position();
        float side = 2.5f;
        // Rubs in rows 0.9 apart, from y = 3 down to -3.3, which makes eight at most. Flipping the
        // side lets a row start at the edge where the last one ended. The loop stops early when
        // the cover is cleared.
        for (float y = 3; y > -3.5f && !cover->IsCleared(); y -= 0.9f, side = -side)
            Swipes(middle + Vec2(-side, y), middle + Vec2(side, y), 0.6f); // begins where the scoop's handle lies
        EXPECT_TRUE(cover->IsCleared());
    }
    void Decorates()
    {
        for (const char* page : {"Toppings", "MoreToppings"})
        {
            for (int topping : {1, 2, 3})
                Takes(page, topping, "Burrito");
            GoesOn();
        }
        WaitsForPage("Sprinkles");
        Drags("ShakerStand", "Burrito");
        // Counted as soon as the shaker is let go, so that the second count half a second later
        // can prove that dots go on dropping.
        int dots = Dots();
        Waits(0.5f);
        EXPECT_FALSE(Sees("Next")) << "it is still falling";
        EXPECT_GT(Dots(), dots) << "and more drops out of it";
        Waits(1);
        Drags("KetchupStand", "Burrito");
        GoesOn();
    }
    void Folds()
    {
        WaitsForPage("Folds");
        for (const char* line : {"Lines/Left", "Lines/Right", "Lines/Bottom"})
        {
            // A line shows up when its turn comes, so the order left, right, bottom has to match
            // the game's.
            WaitsFor("a line", [&] { return Sees(line); });
            Taps(line);
            Waits(0.6f);
        }
        GoesOn();
    }
    void Bakes()
    {
        Takes("Ovens", 2, "Oven");
        WaitsFor("the plate", [&] { return Rests("Plate"); });
        Waits(0.2f);
        Taps("Oven");
        WaitsForDelivery("Burrito");
        Drags("Burrito", "Oven");
        BurstsFire();
        TakesOutOfOven();
    }
    void BurstsFire()
    {
        // Without this wait the loop could start before there is any fire to burst. It then goes
        // on until the oven's animation plays Open, however many bubbles that takes.
        WaitsFor("fire", [&] { return Sees("FireBubble"); });
        while (!Finds<Animation>("OvenLook")->IsPlaying("Open"))
            BurstsBall();
    }
    void TakesOutOfOven()
    {
        WaitsForDelivery("Burrito");
        Drags("Burrito", "Plate");
    }
    void Packs()
    {
        Takes("Wrappers", 2, "Burrito");
        GoesOn();
        for (int sticker : {1, 2, 3})
            Takes("Stickers", sticker, "Burrito");
        GoesOn();
        Takes("Stamps", 1, "Burrito");
    }
    void PrintsBill()
    {
        WaitsFor("the till", [&] { return Rests("Till"); });
        Waits(0.2f);
        // One tap prints one star, so each has to be missing before its tap and there after it.
        for (const char* star : {"Star1", "Star2", "Star3", "Star4"})
        {
            EXPECT_FALSE(Sees(star));
            Taps("Till");
            Waits(0.7f);
            EXPECT_TRUE(Sees(star));
        }
    }
    void Feeds(int bites = 3)
    {
        for (int bite = 0; bite < bites; ++bite)
        {
            // Before a bite the burrito has to be a meal and lie still, and the guest must have
            // finished the last one. Otherwise the drag would miss or be refused.
            WaitsFor(
                "an empty mouth",
                [&] { return Finds<Common::Meal>("Burrito") && !Guest()->IsBusy() && Rests("Burrito"); }, 20);
            Drags("Burrito", Guest()->object.Name());
            Waits(1);
        }
    }
    int Dots() const // of what was sprinkled
    {
        // Counts dots at any depth below the burrito, whether their pictures are on or off.
        std::vector<Ref<Picture>> seen = FindObject("Burrito")->GetAllInChildren<Picture>();
        return int(std::count_if(seen.begin(), seen.end(),
                                 [](const Ref<Picture>& one) { return one->sprite.Name() == "dot"; }));
    }
    Ref<Common::Guest> Guest() const { return FindAny<Common::Guest>(); }
    void WaitsForNextCustomer()
    {
        // Holds on to the present BurritoUI and waits until that reference turns empty. Call it
        // while the served customer's UI still exists, or it waits for the one after.
        Ref<BurritoUI> first = FindAny<BurritoUI>();
        WaitsFor(
            "the next customer", [&] { return !first; }, 30);
    }
    void WaitsForDelivery(const std::string& thing)
    {
        // A thing may be visible before it can be carried; the Delivery on it marks the moment
        // when a drag will work.
        WaitsFor("the " + thing, [&] { return Sees(thing) && Finds<Common::Delivery>(thing); });
    }
};
