/*
 * Looks after a jar from the first ice cube to the last sip. While it is being filled, its
 * contents roll about as physical bodies, and caps, straws and stickers are put on or taken off.
 * KeepStill ends that: the bodies are switched off, their places are noted, and from then on Frame
 * lets them swing by calculation when the jar moves. Dropping the jar on a customer starts the
 * drinking, which empties it through Drain.
 */
#include "games/juice/juice-maker-jar.h"

#include "games/juice/juice-maker-character.h"
#include "games/juice/things.h"
#include "stage/scene.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::JuiceMaker
{
void JuiceMakerJar::Created()
{
    // Noted before anything moves, because caps and straws later slide in from an offset to these
    // places.
    capPlace = capUp->object.LocalPosition();
    strawPlace = straw->object.LocalPosition();
    JarCapDisable();
}

void JuiceMakerJar::ChangeCap(Sprite full, Sprite lower)
{
    capUp->sprite = full;
    capDown->sprite = lower;
    capUp->object.Show();
    capDown->object.Show();
    PlayCommonSoundSpecific(Clip::CapSlides);
    capUp->object.SetLocalPosition(capPlace + Vec3(10, 0, 0));
    capUp->object.MoveLocalTo(capPlace, 0.8f)
        .Ease(Ease::OutQuad)
        .Then(
            [this]
            {
                PlayCommonSoundSpecific(Clip::CapLands);
                lid->Show();
                CatchStickers();
            });
    constexpr float arrives = 0.45f;
    // The ice has to be gone before the cap arrives, which takes 0.8 seconds.
    After(arrives, [this] { ClearRim(); });
}

// What is piled up higher than the cap can hide goes overboard.
void JuiceMakerJar::ClearRim()
{
    constexpr float rim = 1.9f, falls = 1;
    for (const Ref<Object>& ice : solid->Children())
        if (ice->LocalPosition().y > rim)
        {
            // Switched off first, so that neither collisions nor gravity disturb the throw.
            ice->Get<Collider>()->SwitchOff();
            ice->Get<Body>()->SwitchOff();
            ice->JumpTo(ice->Position() + Vec3(-3, -9, 0), 3, falls);
            Destroy(ice, falls);
        }
}

void JuiceMakerJar::ChangeStraw(Sprite newStraw, Vec2 tip)
{
    straw->sprite = newStraw;
    strawTip->SetLocalPosition(tip);
    straw->object.Show();
    straw->object.SetLocalPosition(strawPlace + Vec3(0, 10, 0));
    straw->object.MoveLocalTo(strawPlace, 0.5f)
        .Ease(Ease::Linear)
        .Then([] { PlayCommonSoundSpecific(Clip::StrawLands); });
}

void JuiceMakerJar::JarCapDisable()
{
    for (const Ref<Picture>& part : {capUp, capDown, straw})
    {
        // A part may still be sliding in when it is taken off again.
        part->object.StopTweens();
        part->object.Hide();
    }
    lid->Hide();
    CatchStickers();
}

// On the glass they may stick out at its sides.
bool JuiceMakerJar::Bears(const Object& stuck) const
{
    constexpr float belowCaps = 1.7f;
    return stuck.LocalPosition().y < belowCaps || Common::FoundAt<StickerPlace>(stuck.Position());
}

void JuiceMakerJar::CatchStickers()
{
    // Stickers in a hand or on their way down are left alone. This runs both when a cap lands and
    // when it goes, as either changes what can bear them.
    for (const Ref<DragSticker>& stuck : sticker->GetAllInChildren<DragSticker>())
        if (!stuck->IsHeld() && !stuck->IsFalling() && !Bears(stuck->object))
            stuck->PutOn(*this);
}

void JuiceMakerJar::KeepStill()
{
    for (const Ref<Object>& part : {liquid, solid, sticker})
        for (const Ref<Object>& thing : part->Children())
        {
            thing->Get<Collider>()->SwitchOff();
            if (Ref<Body> body = thing->Get<Body>())
                body->SwitchOff();
            // Stickers are not noted: they keep their place on the glass while the juice swings.
            if (part != sticker)
                contents.push_back({thing, thing->LocalPosition()});
        }
    // Otherwise the first frame would take the whole distance from 0 for a sudden move.
    wasAt = object.Position().x;
}

// The juice stays behind when the jar begins to move, and swings.
void JuiceMakerJar::Frame()
{
    constexpr float inertia = 0.7f, pull = 60, calming = 3, steepest = 0.5f;
    float time = FrameTime();
    if (contents.empty() || time <= 0)
        return;
    // Each exchange stores the new value and hands back the former one. From 1.0 to 1.1 in 0.02
    // seconds gives a speed of 5.
    float at = object.Position().x, before = std::exchange(speed, (at - std::exchange(wasAt, at)) / time);
    // A damped spring: a jump in speed by 5 adds 3.5 to the swing, then pull draws the lean back
    // to 0 and calming lets it die away. With a positive lean the juice rises on the left, behind
    // a jar that sets off to the right.
    swing += inertia * (speed - before) - (pull * lean + calming * swing) * time;
    lean = std::clamp(lean + swing * time, -steepest, steepest);
    Slosh();
}

// Juice doesn't pile up above the rim.
void JuiceMakerJar::RunOver()
{
    constexpr float rim = 1.9f, edge = 1.6f, falling = -2, sideways = 12, up = 9;
    for (const Ref<Object>& drop : liquid->Children())
        if (Vec3 place = drop->LocalPosition(); place.y > rim && std::abs(place.x) < edge)
            if (Ref<Body> body = drop->Get<Body>(); body->Velocity().y > falling)
                body->Push(Vec2(std::copysign(sideways, place.x), up) * body->mass * FrameTime());
}

// Most at the surface, and never out of the jar.
void JuiceMakerJar::Slosh()
{
    constexpr float floor = -1.9f, depth = 3, rim = 1.9f;
    for (const auto& [thing, place] : contents)
        if (thing)
        {
            // Counted from the resting place each time, so nothing adds up. With a lean of 0.5, a
            // drop at x -1 and y 1.7 would rise to 2.2 but is held at 1.9. One that rested above
            // the rim may sink but not rise.
            float rises = -lean * place.x * std::clamp((place.y - floor) / depth, 0.f, 1.f);
            thing->SetLocalPosition({place.x, std::min(place.y + rises, std::max(place.y, rim)), place.z});
        }
}

Routine JuiceMakerJar::Drain()
{
    std::vector<Ref<Object>> left = liquid->Children();
    for (const Ref<Object>& ice : solid->Children())
        left.push_back(ice);
    // The highest comes last, so taking from the back empties the jar from the top, five things
    // every 0.05 seconds.
    std::ranges::sort(left, {}, [](const Ref<Object>& thing) { return thing->LocalPosition().y; });
    while (!left.empty())
    {
        constexpr int sip = 5;
        for (int i = 0; i < sip && !left.empty(); ++i, left.pop_back())
            Destroy(left.back());
        co_await Seconds(0.05f);
    }
}

// Whoever pulls at the cap takes the whole jar.
class JuiceMakerCap : public Component
{
    void Pressed() override { Pointer::HandTo(object.GetInParents<JuiceMakerJar>()->glassCollider->object); }

    LOCAL_SCENE(JuiceMakerCap)
};

bool JuiceMakerDragJar::Used()
{
    Ref<JuiceMakerCharacter> character = Common::DroppedOn<JuiceMakerCharacter>(object);
    // Drink runs on by itself from here; the manager learns of its end through HasDrunk.
    if (character)
        character->Drink(object.GetInParents<JuiceMakerJar>());
    return bool(character);
}

SCENE_TYPE(JuiceMakerJar)
SCENE_TYPE(JuiceMakerDragJar)
} // namespace Yumvale::JuiceMaker
