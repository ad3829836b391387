#include "menus/submenu.h"

#include "menus/game-entries.h"
#include "menus/grown-up-popup.h"
#include "menus/rate-us.h"
#include "services/common-callbacks.h"
#include "services/game-manager.h"
#include "services/sound-manager.h"
#include "stage/device.h"

using namespace Pomerix::GameUtilities;

namespace Yumvale
{
void Submenu::Created()
{
    size_t next = 0;
    for (const Menus::GameEntry& game : Menus::AllGames())
    {
        Object& house = Create(game.house, InTurn(rows, next++)->object);
        house.SetName(game.scene);
        house.Get<Button>()->Clicked.Add(this, [this, scene = game.scene] { SceneLoad(scene); });
    }
}

void Submenu::FirstFrame()
{
    SoundManager::instance->PlayBackgroundMusic(bgMusic, 1);
    if (showAdValue)
        CommonCallbacks::RaiseInterstitialAdsRequest();
    showAdValue = true;
    RateUsByOrvane::RateUsSpawner::AskWhatWaits(this);

    FitVillage();
    games->SetHorizontalPlace(lastPlace.value_or(0));
    if (lastPlace > 0) // who has pulled it along knows how, and at its end the hand would show a way that is shut
        pullHand->Hide();
    // The first time the village glides by, so that a child sees that there is more of it.
    constexpr float glimpse = 360; // canvas units, however many houses there are: the first ones are near at once
    float hidden = games->content->Size().x - games->Get<Widget>()->Size().x;
    if (!lastPlace)
        glide = TweenValue(this, glimpse / std::max(hidden, glimpse), 0, 1.5f,
                           [this](float place) { games->SetHorizontalPlace(place); });
}

void Submenu::Frame()
{
    if (Pointer::Pressed())
        glide.Stop();
    lastPlace = games->Place().x;
}

// As wide as its houses; a small one stands in the middle of the view.
void Submenu::FitVillage()
{
    float right = 0, view = games->Get<Widget>()->Size().x;
    for (const Ref<Row>& row : rows)
    {
        row->Arrange();
        right = std::max(right, row->Get<Widget>()->Anchored().x + row->Get<Widget>()->Size().x);
    }
    games->content->SetSize({std::max(right + behind, view), games->content->Size().y});
    float spare = std::max(view - right - behind, 0.f);
    for (const Ref<Row>& row : rows)
        row->Get<Widget>()->SetAnchored(row->Get<Widget>()->Anchored() + Vec2(spare / 2, 0));
}

void Submenu::SceneLoad(const std::string& sceneName) { GameManager::instance->LoadScene(sceneName, false); }

void Submenu::MoreAppsClick()
{
    Menus::GrownUpPopup::instance->AddOnParentAccessListener(
        [] { Device::OpenAddress(Device::Setting("developerPage")); });
}

void DrawnOnce::Frame()
{
    static int lastDrawn = 0; // one house a frame, so that the village opens at once
    if (lastDrawn == FrameNumber() || Pointer::Held())
        return;
    lastDrawn = FrameNumber();
    SwitchOff();
    for (const Ref<Object>& part : parts)
        part->layer = ObjectLayer("Drawing");
    Ref<ScrollView> view = object.GetInParents<ScrollView>(); // it would cut off what is out of sight now
    const Vec2 velocity = view->velocity;
    view->SwitchOff();
    Area frame = Get<Widget>()->WorldRect();
    Camera& camera = CreateObject("Camera").Add<Camera>();
    camera.object.SetPosition(Vec2(frame.x + frame.width / 2, frame.y + frame.height / 2));
    camera.size = frame.height / 2;
    camera.layers = {"Drawing"};
    camera.background = {0, 0, 0, 0};
    constexpr float fine = 150; // texels a unit, as the pictures of the parts
    Get<Picture>()->sprite = Sprite::Finished(camera.TakePicture(int(frame.width * fine), int(frame.height * fine)));
    Destroy(camera.object);
    view->SwitchOn();
    view->velocity = velocity;
    for (const Ref<Object>& part : parts)
        part->Hide();
}

void Distance::FirstFrame() { start = Get<Widget>()->Anchored().x; }

void Distance::LateFrame()
{
    Ref<Widget> self = Get<Widget>();
    self->SetAnchored({start + view->content->Anchored().x * part, self->Anchored().y});
}

SCENE_TYPE(Submenu)
SCENE_TYPE(DrawnOnce)
SCENE_TYPE(Distance)
} // namespace Yumvale
