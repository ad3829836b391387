#pragma once

#include "games/pad/fill-from-mask-texture.h"

#include <filesystem>

namespace Yumvale::Pad
{
// Further pictures from the maker's server: "11.jpg" with its mask "Mask_11.png", and so on. They stay in a folder of
// the app. A picture counts only when both files are there.
class DownloadDataFromServer : public Component
{
public:
    Event<int> OnDownload; // the number of one that has just arrived

    void DownloadText();                // fetches what is missing
    std::vector<int> Numbers() const;   // of those that are there
    LinePicture Load(int number) const; // empty where a file can't be read

private:
    std::string DownloadedImageFolder;
    std::string serverBaseFolder = "Lumaro/ColoringBook";
    int builtIn = 10; // pictures that the app brings

    std::filesystem::path PictureFile(int number) const;
    std::filesystem::path MaskFile(int number) const;
    bool IsWhole(int number) const;
    Routine DownloadTxt(std::string folder);
    Routine DownloadPicture(std::string folder, int number);
    Routine DownloadImg(std::string mediaUrl, std::filesystem::path file);

    SCENE(DownloadDataFromServer, FIELDS(DownloadedImageFolder, serverBaseFolder, builtIn))
};
} // namespace Yumvale::Pad
