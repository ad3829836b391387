// Asked and heard by what a finger holds, which knows nothing of the diner. Who stands beside somebody there has a
// reference to it instead.
//
//     CallBack::RequestLidOfMixer.Add(this, &MixerController::Lid); // answers from now on
//     CallBack::RequestLidOfMixer(true);                  // asks
#pragma once

#include "stage/event.h"

namespace Yumvale::RadararEdiziz
{
// A question that one component answers. Before there is one, and when it has gone, the answer is no.
class Query
{
public:
    template <class T> void Add(T* self, bool (T::*method)() const)
    {
        owner = self;
        answer = [self, method] { return (self->*method)(); };
    }
    bool operator()() const { return owner && answer(); }

private:
    Ref<Thing> owner;
    std::function<bool()> answer;
};

class CallBack
{
public:
    static inline Event<bool> RequestLidOfMixer; // open or closed
    static inline Query RequestIsTapMixer;       // it runs or pours
    static inline Query RequestIsActiveCookPanel;
    static inline Event<> RequestTapAnyArrow; // a panel has been opened
};
} // namespace Yumvale::RadararEdiziz
