// Photos of what the child draws: taken, looked at, shared, thrown away.
#pragma once

#include "games/colouring/popup-window.h"
#include "stage/widgets.h"

#include <filesystem>

namespace ColouringGame
{
// Declared ahead because each small photo refers to the gallery, which is defined below and holds
// the template for the photos.
class GalleryNormal;

// A small photo in the gallery.
class SelectGalleryImageNormal : public Component
{
public:
    // Neither this nor galleryNormal is among the FIELDS, so both have to be filled in by code for
    // each photo that is created.
    std::filesystem::path imagePath;
    Ref<GalleryNormal> galleryNormal;
    Ref<Picture> image, backdrop;

    void SelectImage();

    SCENE(SelectGalleryImageNormal, FIELDS(image, backdrop), CALLS(SelectImage))
};

class GalleryNormal : public Component
{
public:
    // Static, so the folder can be asked for without a gallery in the scene.
    static std::filesystem::path Folder();

    void ShowGallery();
    void ShowSelectedImage(const SelectGalleryImageNormal& chosen);
    // Like ShareImage it takes no photo as an argument, so the gallery itself has to know which
    // one is meant.
    void DeleteSelectedImage();
    void ShareImage();

private:
    Template<SelectGalleryImageNormal> galleryImage;
    Ref<Widget> screenshotContainer;
    Ref<Object> largePicture, emptyText, loading;
    Ref<Picture> preview, boardBackdrop;

    Routine listing;
    std::vector<Ref<SelectGalleryImageNormal>> allImage;
    std::filesystem::path selectedPath;

    Routine LoadImages();
    void Add(const std::filesystem::path& path);

    SCENE(GalleryNormal,
          FIELDS(galleryImage, screenshotContainer, largePicture, emptyText, loading, preview, boardBackdrop),
          CALLS(DeleteSelectedImage, ShareImage))
};

// Not the Common::SnapshotController that DrawingAlbum uses: the two share only the name, and the
// namespace tells them apart.
class SnapshotController : public Component
{
public:
    void SaveImageYes();
    void CloseAll(); // the buttons come back

private:
    Ref<Camera> screenShotCamera;
    Ref<Object> savePanel, gallery;
    Ref<Picture> saveImage;
    Ref<Object> hintHand;

    // Shared ownership keeps the texture alive for as long as anyone still holds it.
    std::shared_ptr<Texture> picture;
    bool isSaving = false, isGlowing = false;

    void CameraClick();
    void OpenGallery();
    void SetGlowSuffix() { isGlowing = true; }
    Routine SaveImage();

    void Created() override;

    SCENE(SnapshotController, FIELDS(screenShotCamera, savePanel, gallery, saveImage, hintHand),
          CALLS(SaveImageYes, CloseAll))
};
} // namespace ColouringGame
