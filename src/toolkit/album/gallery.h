// The album of a game: photos of what the child has made, newest first. They can be looked at, shared and thrown away.
// The template common/Album has all of it, with the camera that fills it (snapshot.h); each game names its own folder.
#pragma once

#include "stage/widgets.h"

#include <filesystem>

namespace Common
{
class GalleryNormal;

// A small photo in the list.
class SelectGalleryImageNormal : public Component
{
public:
    std::filesystem::path imagePath;
    Ref<GalleryNormal> galleryNormal;
    Ref<Picture> image, backdrop;

    void SelectImage();

    SCENE(SelectGalleryImageNormal, FIELDS(image, backdrop), CALLS(SelectImage))
};

class GalleryNormal : public Component
{
public:
    // As a new file, named by the time. What was made in the dark lies on black paper.
    bool Keep(const Texture& photo, bool isGlowing); // false where it can't be written
    std::filesystem::path Folder() const;

    void ShowGallery();
    void ShowSelectedImage(SelectGalleryImageNormal& chosen);
    void BackFromGalleryImageShowPannel();
    void DeleteSelectedImage();
    void ShareImage();

private:
    std::string garalyFileName; // its folder in that of the app
    Template<SelectGalleryImageNormal> galleryImage;
    Ref<Widget> screenshotContainer;
    Ref<Object> largePicture, emptyText, loading;
    Ref<Picture> preview, boardBackdrop;

    Routine listing;
    std::vector<Ref<SelectGalleryImageNormal>> allImage;
    Ref<SelectGalleryImageNormal> selected; // and its file
    std::filesystem::path selectedPath;
    DelayedCall shareIsInProcess;

    Routine LoadImages();
    void Add(const std::filesystem::path& path);

    SCENE(GalleryNormal,
          FIELDS(garalyFileName, galleryImage, screenshotContainer, largePicture, emptyText, loading, preview,
                 boardBackdrop),
          CALLS(BackFromGalleryImageShowPannel, DeleteSelectedImage, ShareImage))
};

void ShowPhoto(Picture& on, const std::shared_ptr<Texture>& photo); // its frame becomes as wide as the photo needs
} // namespace Common
