#pragma once

#include "toolkit/album/gallery.h"

inline int PhotosInAlbum() // of the game that is played
{
    std::error_code none;
    std::filesystem::path folder = FindAny<Common::GalleryNormal>(true)->Folder();
    return int(std::distance(std::filesystem::directory_iterator(folder, none), {}));
}
