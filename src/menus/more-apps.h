// A strip of the maker's other apps, as its server lists them. The list and the logos are kept for days without a net.
#pragma once

#include "stage/component.h"

#include <filesystem>

class Picture;
class ScrollView;
class Texture;
class Widget;

namespace MoreApps
{
// One entry of the list. A field that the server leaves out is an empty string.
struct DataItem
{
    std::string ads_img; // the logo's file name
    std::string package_name, android_link, ios_link, app_name;
};
// success and code keep these defaults where the answer has none; data never holds more than
// mostApps entries.
struct Response
{
    bool success = false;
    int code = 0;
    std::string updated_at;
    std::vector<DataItem> data;
};

class TapOnAds : public Component
{
public:
    // It begins with "&" and so continues a query: the address before it needs a "?" part already.
    // The escaped "=" and "&" keep the rest together as the one value of referrer.
    static constexpr auto UTM_SOURCE_MOREAPPS = "&referrer=utm_source%3DYumvale%26utm_term%3DMoreAppsSection";

    void SetData(std::shared_ptr<Texture> logo, const std::string& url);
    void OnTap();

private:
    Ref<Picture> rawImage;
    std::string url;

    SCENE(TapOnAds, FIELDS(rawImage), CALLS(OnTap))
};

class MoreAppsView
{
public:
    // The controller holds its view by value, so an empty one must exist until Created assigns the
    // real one.
    MoreAppsView() = default;
    MoreAppsView(Template<TapOnAds> logoBase, Ref<Widget> content) : logoBase(logoBase), content(content) {}

    void SpawnLogo(std::shared_ptr<Texture> tex, const std::string& url);
    void EnableScrollView(Ref<ScrollView> scrollview, Ref<Object> title);

private:
    Template<TapOnAds> logoBase;
    Ref<Widget> content;
};

class MoreAppsController : public Component
{
    Template<TapOnAds> logoBase;
    Ref<Widget> content;
    Ref<ScrollView> scrollview;
    Ref<Object> moreAppsText;

    std::string apiUrl, logoUrl;
    std::filesystem::path localJsonFilePath, localLogoPath;
    // Entry i belongs to responseData.data entry i; LoadList refills both together.
    std::vector<std::string> logoNames;
    Response responseData;
    MoreAppsView view;

    void Created() override;
    void FirstFrame() override;
    void CheckForUpdates();
    Routine DownloadList();
    void LoadList(const std::string& json);
    Routine FetchLogos();

    SCENE(MoreAppsController, FIELDS(logoBase, content, scrollview, moreAppsText))
};
} // namespace MoreApps
