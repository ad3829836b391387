/*
 * Collects fruit, juice and extras in the jar and sends the colour of the drink on to the glass.
 * FillColor keeps the latest juice in the first layer, from which Flow takes the colour for the
 * stream and for Flows. The knob raises TouchReceive only while blends is set.
 */
#include "games/smoothie/smoothie-mixer.h"

#include "games/smoothie/clip.h"
#include "services/sound-manager.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::Smoothie
{
// ---- What goes in ----

void SmoothieMixer::MatchFromBowl(Sprite half)
{
    // Each call uses up one child of items, and childIndex is also the count that Bowls returns.
    Ref<Object> place = items->Child(childIndex++);
    for (const Ref<Picture>& part : place->GetAllInChildren<Picture>(true))
        part->sprite = half;
    place->Show();
    place->ScaleTo(1.2f * place->Scale(), 0.2f).Loop(2, LoopType::BackAndForth);
}

void SmoothieMixer::FillColor(Color color)
{
    // The same juice again changes nothing, so the layer doesn't start to rise anew.
    if (HasJuice() && juice.at(0)->color == color)
        return;
    // The layers change roles and their drawing orders change back, so the first one keeps its
    // order while the former colour stays behind it.
    std::swap(juice.at(0), juice.at(1));
    std::swap(juice.at(0)->order, juice.at(1)->order);
    Picture& rising = *juice.at(0);
    rising.color = color;
    rising.object.SetScale({1, 0.01f, 1});
    rising.object.ScaleTo({1, 2.5f, 1}, 1).Ease(Ease::Linear);
    for (const Ref<Picture>& water : waterList)
        water->color = color;
}

void SmoothieMixer::Add(const std::string& kind, Sprite container, Color content)
{
    auto addition = std::find_if(additions.begin(), additions.end(), [&](const auto& one) { return one.kind == kind; });
    if (addition == additions.end())
        return LogError("The mixer has no place for " + kind);
    addition->container->sprite = container;
    addition->content->color = stream->color = content;
    anim->Play(kind, 0);
    Added();
}

void SmoothieMixer::AddUnusual()
{
    isYucky = true;
    Added();
}

// ---- Out again ----

void SmoothieMixer::Blend() { anim->Play(std::exchange(isClosed, true) ? "Mixer_Smoothie_Close_With_Cap" : "Close"); }

void SmoothieMixer::Flow()
{
    Color drink = juice.at(0)->color;
    drink.a = 0.7f;
    stream->color = drink;
    Flows(drink);
}

void SmoothieMixer::PlaySound(Sound clip) { SoundManager::instance->PlaySfxSound(std::move(clip), false, true); }

void SmoothieKnob::Pressed()
{
    // Ends a wiggle that is still running, so that quick presses don't add up to a crooked dial.
    dial->CompleteTweens();
    if (!blends)
    {
        PlayCommonSoundSpecific(Clip::KnobClicks);
        dial->TurnBy({0, 0, -25}, 0.15f).Loop(2, LoopType::BackAndForth);
        return;
    }
    PlayCommonSound(Clip::KnobPressed, true);
    TouchReceive();
    coll->SwitchOff();
    dial->TurnTo({0, 0, dial->Angles().z - reducerate}, 0.5f).Then([this] { coll->SwitchOn(); });
}

SCENE_TYPE(SmoothieMixer)
SCENE_TYPE(SmoothieKnob)
} // namespace Yumvale::Smoothie
