// Reads from the maker's server which of the other apps to show, and keeps its picture.
#pragma once

#include "stage/component.h"

#include <filesystem>

// Declares the manager behind the in-house promotion. Its constructor already starts the download,
// while the requests of the canvas reach it only between AddListener and RemoveListener. The
// routines fill adImage some time later, so everything that uses it has to cope with null.
class Texture;

namespace Pomerix::GameUtilities
{
class InHouseAdsManager
{
public:
    InHouseAdsManager(Component& runner, Ref<Object> inHouseCanvas);
    void AddListener() { Listen(true); }
    void RemoveListener() { Listen(false); }

private:
    void Listen(bool listens);
    void ReadTextFile();
    Routine GetText(Component& runner);
    void ReadFeed(const std::string& text); // "number;id;link"
    void SaveGameData(int appNo, const std::string& appId, const std::string& url);
    void LoadAd();
    Routine LoadImage(Component& runner, std::string appId);
    std::filesystem::path PictureFile(const std::string& appId) const;

    void ShowInHouseAdCanvas();
    void InHouseAdClick();
    void InHouseNeverClick();
    void InHouseCanvasClose();
    // Answers RequestInhouseAdsImage by sharing the picture; the canvas can hold on to it even if
    // adImage is replaced.
    void GetImage(std::shared_ptr<Texture>& image) { image = adImage; }
    void RememberClick();

    static constexpr auto UTM_SOURCE_HOME = "&referrer=utm_source%3DYumvale%26utm_term%3DInHouseAd";
    std::string uRL, fileName = "android_yumvales.txt", imageExt = ".png", marketId = "market://details?id=";
    // The component that is handed to the download routines.
    Ref<Component> runner;
    Ref<Object> inHouseCanvas;
    std::shared_ptr<Texture> adImage; // nothing is shown without it
};
} // namespace Pomerix::GameUtilities
