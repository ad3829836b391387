#include "toolkit/album/snapshot.h"

#include "services/sound-manager.h"

using Pomerix::GameUtilities::SoundManager;

namespace Common
{
void SnapshotController::CameraClick()
{
    SoundManager::instance->PlaySfxSound(SoundManager::instance->cameraClick);
    onOpened(); // a hint hand isn't on the photo
    Vec2 size = photoSize.x > 0 ? photoSize : Vec2(Screen::Width(), Screen::height);
    picture = screenShotCamera->TakePicture(int(size.x), int(size.y));
    ShowPhoto(*saveImage, picture);
    savePanel->Show();
}

void SnapshotController::ShowGallery()
{
    gallery->ShowGallery();
    onOpened();
}

void SnapshotController::SaveImageYes()
{
    if (!saving.IsRunning())
        saving = SaveImage();
}

Routine SnapshotController::SaveImage()
{
    gallery->Keep(*picture, isGlowing);
    co_await Seconds(0.3f);
    GalleryBackBtn();
}

void SnapshotController::GalleryBackBtn()
{
    saving.Stop();
    savePanel->Hide();
    gallery->object.Hide();
    onClosed();
    GalleryClosed();
}

SCENE_TYPE(SnapshotController)
} // namespace Common
