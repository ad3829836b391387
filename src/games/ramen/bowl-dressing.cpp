#include "games/ramen/bowl-dressing.h"

#include "stage/animation.h"

namespace Yumvale::Ramen
{
void SectionETween::FirstFrame()
{
    bowl->ScaleTo(0.95f, 0.5f).Ease(Ease::OutSine);
    bowl->MoveLocalTo({0, -1.4f, 0}, 0.5f).Ease(Ease::OutSine);
    cam->object.MoveLocalYTo(1.25f, 0.5f).Ease(Ease::OutSine);
    cam->SizeTo(4.25f, 0.5f).Ease(Ease::OutSine);
}

void BowlLooksChanger::OnLookChanged()
{
    for (const auto& top : {bowlTopRenderer, outerBowlTopRenderer})
        top->sprite = selectedBowl->value->top;
    for (const auto& bottom : {bowlBottomRenderer, outerBowlBottomRenderer})
        bottom->sprite = selectedBowl->value->bottom;
}

void BowlOfSauce::FirstFrame()
{
    animator->Play("Bowl_Soup_Idle");
    Tint(spriteRenderers, selectedNoodleBase);
}

void BowlOfToppingAndSauceInitializer::FirstFrame()
{
    Tint(noodleSpriteRenderers, selectedNoodleBase);
    Tint(waterSpriteRenderers, selectedSauce);
    animator->Play("Bowl_Soup_Idle");
}

SCENE_TYPE(SectionETween)
SCENE_TYPE(BowlLooksChanger)
SCENE_TYPE(BowlOfSauce)
SCENE_TYPE(BowlOfToppingAndSauceInitializer)
} // namespace Yumvale::Ramen
