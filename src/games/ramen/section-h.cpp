// The end of a round: the bowl goes, confetti flies, and the customer walks home.
#include "stage/drawing.h"
#include "toolkit/events/handler-helpers.h"

using Common::PlayVaried;

namespace Yumvale::Ramen
{
// Holds the separate steps of the ending. The chopstick comes in by itself on the first frame; the
// public methods don't call each other, so their order and timing lie with whoever calls them.
class SectionH : public Component
{
public:
    Routine SlideOutCharacter();
    void SlideOutBowlAndChopstick();
    void PlayGameEndCheerSFX();
    void PlayGameEndVFX();

private:
    Ref<Object> chopstick, character, bowl;
    Responses onCharacterGoes, onCharacterLeave; // begins to, and has left
    Sound gameEndCheerClip;
    Ref<Particles> leftConfettiVFX, rightConfettiVFX;

    void FirstFrame() override { chopstick->MoveLocalXTo(1.25f, 1).Ease(Ease::OutBack); }

    LOCAL_SCENE(SectionH,
                FIELDS(chopstick, character, bowl, onCharacterGoes, onCharacterLeave, gameEndCheerClip, leftConfettiVFX,
                       rightConfettiVFX),
                CALLS(SlideOutCharacter, SlideOutBowlAndChopstick, PlayGameEndCheerSFX, PlayGameEndVFX))
};

void SectionH::SlideOutBowlAndChopstick()
{
    for (const auto& thing : {bowl, chopstick})
        thing->MoveLocalXTo(-15, 1).Ease(Ease::OutSine);
}

// Takes about six seconds: one of waiting, then five of walking. onCharacterGoes comes between the
// two, and onCharacterLeave only when the walk is over.
Routine SectionH::SlideOutCharacter()
{
    co_await Seconds(1);
    onCharacterGoes();
    co_await character->MoveLocalXTo(15, 5).Ease(Ease::InSine);
    onCharacterLeave();
}

void SectionH::PlayGameEndCheerSFX() { PlayVaried(gameEndCheerClip); }

void SectionH::PlayGameEndVFX()
{
    // Read at each call, so the bursts fit the present view: x = -9 with a width of 18 puts them
    // at -9 and 9.
    Area view = Camera::Main()->View();
    auto burst = [&](const Ref<Particles>& confetti, float x)
    {
        // Either side may be left unset in the scene.
        if (!confetti)
            return;
        confetti->object.SetPosition(Vec3(x, view.y, 0));
        confetti->object.Show();
        confetti->Play();
    };
    burst(leftConfettiVFX, view.x);
    burst(rightConfettiVFX, view.x + view.width);
}
} // namespace Yumvale::Ramen
