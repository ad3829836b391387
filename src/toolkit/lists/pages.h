// What a game offers one page after the other, each a SideList or any other widget, hidden at first. An enum of the
// game names them, as the scene does. The one before leaves, Next comes when something of a page was used, and Previous
// goes back by itself:
//
//     { "name": "Pages", "Pages": { "pages": "Pages/*", "next": "Next", "previous": "Previous" }, "children": [ ... ] }
//
//     co_await pages->Offer(Tortillas);
//     co_await pages->AwaitNext();
//     co_await pages->Offer(Toppings); // from here one can go back
//     co_await pages->AwaitNext();
//     co_await pages->Leave(); // from here one can't
//
// A page may also be an empty widget, for a station that offers nothing but has a Next.
#pragma once

#include "stage/widgets.h"
#include "toolkit/lists/way-on.h"

#include <set>

namespace Common
{
class Pages : public Component
{
public:
    Event<> Turned;             // another page stands now, also after Previous
    std::vector<Sprite> wishes; // of a guest: a hint for a list means the first of them that it offers

    template <class Page> Routine Offer(Page page) { return OfferNamed(NameOf(page)); }
    void Used();                      // something of this page was: Next may come as soon as no finger carries anything
    void Unused();                    // it was taken back: Next goes again
    void Await(Ref<Component> tool);  // while it is there, nothing leads on or back: see WayOn
    void HushNext(bool quiet = true); // on this page: it is small and doesn't beckon, for there is more to do
    Routine AwaitNext();              // on the page that was offered last
    Routine Leave();

    template <class Page> bool Shows(Page page) const { return shown >= 0 && List()->Name() == NameOf(page); }
    bool IsUsed() const { return used.count(shown) > 0; }
    bool IsAtWork() const { return !atWork.empty(); }            // something that is awaited
    bool IsStanding() const { return shown >= 0 && !isTurning; } // what it offers counts
    Ref<Object> List() const; // for hints, as is what follows; none once the pages have left
    Ref<Object> NextButton() const { return next->object; }
    Ref<Object> Wished(const Sprite& look) const; // what looks like that in the list, which rolls to it
    Ref<Picture> Wish() const;                    // of the wishes the first that the list offers, as it shows it

protected:
    void Created() override;
    void Frame() override;

private:
    std::vector<Ref<Object>> pages;
    Ref<Button> next, previous;
    Vec2 away{300, 0};               // from where they stand, in canvas units
    float seconds = 0.3f, pause = 0; // for a page to come or leave, and between the two
    bool asksAnew = false;           // each time that a page comes, both buttons wait until something of it is used

    std::vector<Vec2> places;
    std::set<int> used;
    int shown = -1, first = 0, last = 0;
    bool isTurning = false, goesOn = false;
    double buttonsRestUntil = 0; // or a double tap would skip a page
    std::vector<Ref<Component>> atWork;
    WayOn wayOn;
    bool haveRested = false; // the buttons, while something worked

    Routine OfferNamed(const std::string& name);
    void GoOn();
    void GoBack();
    Routine Turn(int page);
    Tween Slide(int page, bool in);
    void HideButtons();

    SCENE(Pages, FIELDS(wishes, pages, next, previous, away, seconds, pause, asksAnew), CALLS(Used))
};
} // namespace Common
