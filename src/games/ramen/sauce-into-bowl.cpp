/*
 * Takes sauce onto the noodles in two ways. OnDrop flies a picture of the bottle to the pourer
 * that belongs to the selected sauce, starts its stream and splashes a little later, while
 * OnSauceDrop splashes at once. Both end in Splash, which lays a patch only when the sauce differs
 * from the last one. The order number climbs with each patch and is handed on through
 * currentSortingOrder.
 */
#include "games/ramen/sauce-into-bowl.h"

#include "stage/animation.h"
#include "stage/pointer.h"

namespace Yumvale::Ramen
{
void SauceIntoBowl::FirstFrame()
{
    currentSortingID = sauceOnNoodlePrefab->order;
    HandOnOrder();
}

void SauceIntoBowl::OnDrop()
{
    Object& bottle = ghoshSauce->object;
    bottle.CompleteTweens(); // one that is still on its way pours at once
    auto mapper = std::find_if(mappers.begin(), mappers.end(),
                               [this](const SauceMapper& one) { return one.element == selectedSauce->value; });
    // A pourer stays visible from its start until OnPour hides it, so a second drop of the same
    // sauce meanwhile does nothing.
    if (mapper == mappers.end() || mapper->pourer->object.IsVisible())
        return;
    ghoshSauce->sprite = mapper->element->sprite;
    bottle.SetPosition(Vec2(Pointer::World()));
    bottle.Show();
    bottle.ScaleTo(1, 1).Ease(Ease::OutSine);
    // The callback keeps its own sauce and pourer, because the selection may change during the
    // second of flight.
    bottle.MoveTo(mapper->pourer->pivot->Position() + mapper->pourer->pivotOffset, 1)
        .Ease(Ease::OutSine)
        .Then(
            [this, sauce = mapper->element, pourer = mapper->pourer]
            {
                ghoshSauce->object.Hide();
                if (!object.IsVisible()) // the child has gone on
                    return Splash(sauce);
                pourer->object.Show();
                pourer->OnPour();
                After(pourDelay, [this, sauce] { Splash(sauce); });
            });
}

void SauceIntoBowl::OnSauceDrop() { Splash(selectedSauce->value); }

void SauceIntoBowl::Splash(Ref<SauceElement> sauce)
{
    for (const auto& splash : sauceSplashs)
        for (const auto& kind : splash->object.GetAllInChildren<Particles>())
            kind->color = sauce->color, kind->Play();
    Raise(sauceDropEvent);
    // The same sauce again splashes and raises the event, but adds no patch. Sauces A, A, B, A lay
    // three patches.
    if (sauce == lastSauce)
        return;
    lastSauce = std::move(sauce);
    LayPatch();
}

void SauceIntoBowl::LayPatch()
{
    Picture& patch = Create(Template(sauceOnNoodlePrefab), sauceContainer);
    // Shifts the patch sideways by -0.6 to 0.6: a random 0.25 gives (0.5 - 1) * 0.6 = -0.3.
    patch.object.SetLocalPosition(patch.object.LocalPosition() + Vec3((2 * RandomFloat(0, 1) - 1) * 0.6f, 0, 0));
    patch.order = ++currentSortingID;
    HandOnOrder();
    patch.flipX = RandomFloat(0, 1) < 0.5f;
    patch.flipY = RandomFloat(0, 1) < 0.5f;
    patch.color = lastSauce->color.WithAlpha(0);
    patch.FadeTo(0.8f, 0.5f).Ease(Ease::InSine);
}

void SauceIntoBowl::HandOnOrder()
{
    if (currentSortingOrder)
        currentSortingOrder->value = currentSortingID;
}

Routine SaucePourer::OnPour()
{
    // Makes up for a pivot that isn't in the middle of the sprite; one at half the size gives
    // zero.
    Vec2 middle = spriteRenderer->sprite.Pivot() - spriteRenderer->sprite.Size() / 2.f;
    object.SetPosition(Vec2(pivot->Position()) + middle);
    animator->Play(rotateName);
    co_await Seconds(duration);

    Ref<Body> body = Get<Body>();
    if (!body)
        body = object.Add<Body>();
    body->SwitchOn();
    // The body is kept for later pours, so the speed of the last fall has to be cleared.
    body->SetVelocity({0, 0});
    float height = object.Position().y - Camera::Main()->View().y + 3;
    // Time of a free fall from rest, t = sqrt(2h / g). A height of 10 gives about 1.43 seconds;
    // the extra 3 above lets it fall beyond the edge before it is hidden.
    co_await Seconds(std::sqrt(2 * height / 9.81f));
    body->SwitchOff();
    object.Hide();
}

SCENE_TYPE(SaucePourer)
SCENE_TYPE(SauceIntoBowl)
} // namespace Yumvale::Ramen
