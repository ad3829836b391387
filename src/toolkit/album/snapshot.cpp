/*
 * Takes a photo with the scene's camera, shows it in a panel and hands it to the gallery if it is
 * to be kept. Small glances beside the photo tell whether anything has changed: BeginPage or a
 * successful save sets the known one, and OfferLastPhoto compares with it, so BeginPage has to
 * come first. Every way out ends in GalleryBackBtn.
 */
#include "toolkit/album/snapshot.h"

#include "services/sound-manager.h"

using Pomerix::GameUtilities::SoundManager;

namespace Common
{
void SnapshotController::CameraClick()
{
    onOpened(); // a hint hand isn't on the photo
    Show(Photograph());
}

std::shared_ptr<Texture> SnapshotController::PictureOf(float scale) const
{
    if (waterMark)
        waterMark->Show();
    // With a photoSize of 1024 by 768, a glance at 0.25 is 256 by 192.
    Vec2 size = scale * (photoSize.x > 0 ? photoSize : Vec2(Screen::Width(), Screen::height));
    std::shared_ptr<Texture> photo = screenShotCamera->TakePicture(int(size.x), int(size.y));
    if (waterMark)
        waterMark->Hide();
    return photo;
}

void SnapshotController::Show(std::shared_ptr<Texture> photo)
{
    SoundManager::instance->PlaySfxSound(SoundManager::instance->cameraClick);
    picture = std::move(photo);
    now = Glance();
    ShowPhoto(*saveImage, picture);
    savePanel->Show();
}

void SnapshotController::BeginPage() { known = Glance(); }

bool SnapshotController::OfferLastPhoto()
{
    // Texel for texel, so the smallest visible change counts as new. BackFromPhoto then saves
    // instead of closing.
    isLastPhoto = Glance()->Texels() != known->Texels();
    if (isLastPhoto)
        CameraClick();
    return isLastPhoto;
}

void SnapshotController::ShowGallery()
{
    gallery->ShowGallery();
    onOpened();
}

void SnapshotController::SaveImageYes()
{
    // A second tap during the short wait after saving would keep the same photo twice.
    if (!saving.IsRunning())
        saving = SaveImage();
}

Routine SnapshotController::SaveImage()
{
    if (!gallery->Keep(*picture, isGlowing))
        co_return; // it stays in sight until it is kept or the child lets it go
    known = now;
    co_await Seconds(0.3f);
    GalleryBackBtn();
}

void SnapshotController::GalleryBackBtn()
{
    saving.Stop();
    isLastPhoto = false;
    savePanel->Hide();
    gallery->object.Hide();
    onClosed();
    GalleryClosed();
}

void SnapshotController::BackFromPhoto() { isLastPhoto ? SaveImageYes() : GalleryBackBtn(); }

SCENE_TYPE(SnapshotController)
} // namespace Common
