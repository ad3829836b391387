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
    void BeginPage();      // nothing of what is seen now is the child's
    bool OfferLastPhoto(); // before what the child has made is wiped away: false where nothing is new since it was kept
    void ShowGallery();
    void SaveImageYes();
    void GalleryBackBtn();
    void BackFromPhoto(); // the phone's key is no answer: it loses nothing

private:
    Ref<Camera> screenShotCamera; // may be hidden
    Vec2 photoSize{0, 0};         // texels; else that of the screen
    Ref<GalleryNormal> gallery;
    Ref<Object> savePanel;
    Ref<Picture> saveImage;
    Ref<Object> waterMark;        // a sign that is seen on photos only
    Responses onOpened, onClosed; // of the game's own tools

    std::shared_ptr<Texture> picture;    // the last photo
    std::shared_ptr<Texture> now, known; // a glance at what that shows, and at what was there at first or is kept
    bool isLastPhoto = false;
    Routine saving;

    std::shared_ptr<Texture> Photograph() const { return PictureOf(1); }
    std::shared_ptr<Texture> Glance() const { return PictureOf(0.25f); } // quick: enough to see that something is new
    std::shared_ptr<Texture> PictureOf(float scale) const;
    void Show(std::shared_ptr<Texture> photo);
    Routine SaveImage();

    SCENE(SnapshotController,
          FIELDS(screenShotCamera, photoSize, gallery, savePanel, saveImage, waterMark, onOpened, onClosed),
          CALLS(CameraClick, ShowGallery, SaveImageYes, GalleryBackBtn, BackFromPhoto))
};
} // namespace Common
