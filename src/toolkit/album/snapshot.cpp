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

std::shared_ptr<Texture> SnapshotController::Photograph() const
{
    if (waterMark)
        waterMark->Show();
    Vec2 size = photoSize.x > 0 ? photoSize : Vec2(Screen::Width(), Screen::height);
    std::shared_ptr<Texture> photo = screenShotCamera->TakePicture(int(size.x), int(size.y));
    if (waterMark)
        waterMark->Hide();
    return photo;
}

void SnapshotController::Show(std::shared_ptr<Texture> photo)
{
    SoundManager::instance->PlaySfxSound(SoundManager::instance->cameraClick);
    picture = std::move(photo);
    ShowPhoto(*saveImage, picture);
    savePanel->Show();
}

void SnapshotController::BeginPage() { known = Photograph(); }

bool SnapshotController::OfferLastPhoto()
{
    std::shared_ptr<Texture> photo = Photograph();
    isLastPhoto = photo->Texels() != known->Texels();
    if (!isLastPhoto)
        return false;
    onOpened();
    Show(photo);
    return true;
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
    known = picture;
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
