// The station of the ladle: the pot, the bowl and the ladle come to their places.
#include "games/ramen/ramen-elements.h"
#include "stage/animation.h"
#include "toolkit/looks/by-screen.h"

namespace Yumvale::Ramen
{
// Slides the ladle, the pot and the bowl in on the first frame and gives the soup and its steam
// the colour of the selected sauce. Later, when it is called from outside, it slides the ladle and
// the pot out again and reports the end of the section.
class SectionDTween : public Component
{
public:
    void SlideOutLadleAndPotFromView();

private:
    Ref<Object> ladle, potAndOven, bowl;
    Ref<Animation> potAnimator;
    std::vector<Ref<Picture>> potWaterSprites;
    std::vector<Ref<Particles>> potWaterParticles;
    Ref<SauceElementVariableSO> selectedSauce;
    Ref<GameEvents> sectionCompletedEvent;
    Sound itemAppearClip;
    // A member, because each update of the ladle's slide passes it in again.
    bool isLadleAppearClipPlayed = false;

    void FirstFrame() override;

    LOCAL_SCENE(SectionDTween,
                FIELDS(ladle, potAndOven, bowl, potAnimator, potWaterSprites, potWaterParticles, selectedSauce,
                       sectionCompletedEvent, itemAppearClip),
                CALLS(SlideOutLadleAndPotFromView))
};

void SectionDTween::FirstFrame()
{
    ladle->MoveXTo(4.5f, 1)
        .Ease(Ease::OutBack)
        .OnUpdate([this] { PlayWhenSeen(itemAppearClip, *ladle, isLadleAppearClipPlayed); });
    potAndOven->MoveXTo(2, 0.5f).Ease(Ease::OutSine);
    bowl->MoveXTo(ByScreen(-3.7f, -4.f, -4.f), 1).Ease(Ease::OutSine);

    for (const auto& soup : potWaterSprites)
        soup->object.StopTweens(); // that still turn it into the colour of the bottle before
    for (const auto& steam : potWaterParticles)
        steam->object.StopTweens();
    Tint(potWaterSprites, selectedSauce);
    Tint(potWaterParticles, selectedSauce);
    potAnimator->Play("Soup_Pot_Boil");
}

void SectionDTween::SlideOutLadleAndPotFromView()
{
    // The event hangs on the ladle because it takes 1 second and the pot only 0.5, so both have
    // finished their slides when it is raised.
    ladle->MoveXTo(15, 1).Ease(Ease::InSine).Then([this] { Raise(sectionCompletedEvent); });
    potAndOven->MoveXTo(15, 0.5f).Ease(Ease::OutSine);
}
} // namespace Yumvale::Ramen
