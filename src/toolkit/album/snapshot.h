// Photographs what the child has made, and keeps it in the album when the child wants it.
#pragma once

#include "toolkit/album/gallery.h"

namespace Common
{
class SnapshotController : public Component
{
public:
    Event<> GalleryClosed;  // and the panel of a new photo: the game goes on
    bool isGlowing = false; // what is photographed was made in the dark

    void CameraClick();
    void ShowGallery();
    void SaveImageYes();
    void GalleryBackBtn();

private:
    Ref<Camera> screenShotCamera; // may be hidden
    Vec2 photoSize{0, 0};         // texels; else that of the screen
    Ref<GalleryNormal> gallery;
    Ref<Object> savePanel;
    Ref<Picture> saveImage;
    Responses onOpened, onClosed; // of the game's own tools

    std::shared_ptr<Texture> picture;
    Routine saving;

    Routine SaveImage();

    SCENE(SnapshotController, FIELDS(screenShotCamera, photoSize, gallery, savePanel, saveImage, onOpened, onClosed),
          CALLS(CameraClick, ShowGallery, SaveImageYes, GalleryBackBtn))
};
} // namespace Common
