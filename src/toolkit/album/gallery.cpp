/*
 * Writes photos as PNG files into one folder, lists them as small pictures and opens one of them
 * large. The folder is the only record: each ShowGallery reads it anew, and a list entry holds
 * just its path. A tap on an entry goes through SelectImage to ShowSelectedImage, which sets the
 * selection that deleting and sharing then work on, so neither may be called before it.
 */
#include "toolkit/album/gallery.h"

#include "services/common-callbacks.h"
#include "stage/device.h"

namespace Common
{
namespace
{
constexpr auto glowSuffix = "_GLOW"; // in the names of photos that were taken in the dark

std::shared_ptr<Texture> PhotoIn(const std::filesystem::path& path) { return Texture::FromFile(path.string()); }
} // namespace

// The frame grows by the difference, so its margin around the picture stays as it was. A picture
// shown at 300 by 200 that gets a photo of 800 by 400 needs a width of 400, and the frame becomes
// 100 wider. The height never changes.
void ShowPhoto(Picture& on, const std::shared_ptr<Texture>& photo)
{
    on.sprite = Sprite::Finished(photo);
    Vec2 shown = on.Get<Widget>()->Size();
    Ref<Widget> frame = on.object.Parent()->Get<Widget>();
    float width = shown.y * on.sprite.Size().x / on.sprite.Size().y;
    frame->SetSize(frame->Size() + Vec2(width - shown.x, 0));
}

std::filesystem::path GalleryNormal::Folder() const { return Device::WritableFolder() / garalyFileName; }

bool GalleryNormal::Keep(const Texture& photo, bool isGlowing)
{
    std::tm now = Device::LocalTime();
    std::array<char, 64> name{};
    std::snprintf(name.data(), name.size(), "%04d-%02d-%d-%02d-%02d-%02d", now.tm_year + 1900, now.tm_mday,
                  now.tm_mon + 1, now.tm_hour, now.tm_min, now.tm_sec);
    // The suffix is the only place where the dark is remembered; Add looks for it in the path to
    // choose the backdrop.
    std::string ending = std::string(isGlowing ? glowSuffix : "") + ".png";
    std::filesystem::path file = Folder() / (name.data() + ending);
    std::error_code none;
    // A taken name gets a number before the ending, as in name-2_GLOW.png, so no older photo is
    // overwritten and the suffix is still found.
    for (int next = 2; std::filesystem::exists(file, none); ++next) // the clock may have been set back
        file = Folder() / (name.data() + ('-' + std::to_string(next)) + ending);
    std::vector<unsigned char> png = photo.AsPng();
    return Device::WriteFile(file, {reinterpret_cast<const char*>(png.data()), png.size()});
}

// ---- The list ----

void GalleryNormal::ShowGallery()
{
    largePicture->Hide();
    object.Show();
    // A list that is still loading would go on adding its photos beside the new one's, and each
    // would be seen twice.
    listing.Stop();
    listing = LoadImages();
}

// One after the other, so that a full album doesn't stop the game.
Routine GalleryNormal::LoadImages()
{
    std::vector<std::filesystem::path> files;
    std::error_code none;
    for (const auto& file : std::filesystem::directory_iterator(Folder(), none))
        if (file.path().extension() == ".png")
            files.push_back(file.path());
    // The order comes from the time of writing, not from the name. A file whose time can't be read
    // counts as the oldest and goes last.
    std::sort(files.begin(), files.end(),
              [](const auto& one, const auto& other)
              {
                  std::error_code error;
                  return last_write_time(one, error) > last_write_time(other, error);
              });

    // The list is emptied before the entries are destroyed; a reference may be empty already.
    for (const Ref<SelectGalleryImageNormal>& old : std::exchange(allImage, {}))
        if (old)
            Destroy(old->object);
    emptyText->Show(files.empty());
    loading->Show();
    for (const std::filesystem::path& file : files)
    {
        Add(file);
        // Ten photos a second at most: 30 of them take about three seconds, and the child can use
        // the list meanwhile.
        co_await Seconds(0.1f);
    }
    loading->Hide();
}

void GalleryNormal::Add(const std::filesystem::path& path)
{
    std::shared_ptr<Texture> photo = PhotoIn(path);
    if (!photo)
        return; // vanished meanwhile, or never whole
    SelectGalleryImageNormal& added = Create(galleryImage, screenshotContainer->object);
    added.galleryNormal = this;
    added.imagePath = path;
    // A quarter of each side, so a sixteenth of the texels stays in memory for each entry.
    ShowPhoto(*added.image, photo->Scaled(photo->Width() / 4, photo->Height() / 4));
    if (path.string().find(glowSuffix) != std::string::npos)
        added.backdrop->color = {0, 0, 0, 1};
    allImage.emplace_back(added);
}

void SelectGalleryImageNormal::SelectImage() { galleryNormal->ShowSelectedImage(*this); }

// ---- The one that is looked at ----

void GalleryNormal::ShowSelectedImage(SelectGalleryImageNormal& chosen)
{
    // Read again from the file, since the entry has only the small copy. If that fails, the former
    // selection stays.
    std::shared_ptr<Texture> photo = PhotoIn(chosen.imagePath);
    if (!photo)
        return;
    selected = chosen;
    selectedPath = chosen.imagePath;
    ShowPhoto(*preview, photo);
    boardBackdrop->color = chosen.backdrop->color;
    largePicture->Show();
}

void GalleryNormal::BackFromGalleryImageShowPannel()
{
    if (!shareIsInProcess.IsWaiting())
        largePicture->Hide();
}

void GalleryNormal::DeleteSelectedImage()
{
    // An error is passed over: the entry goes either way, and the next ShowGallery lists what the
    // folder then holds.
    std::error_code none;
    std::filesystem::remove(selectedPath, none);
    largePicture->Hide();
    std::erase(allImage, selected);
    Destroy(selected->object); // the others close the gap
    // While the list is still loading, an empty one may yet get photos, so the text waits.
    emptyText->Show(allImage.empty() && !listing.IsRunning());
}

void GalleryNormal::ShareImage()
{
    // The call does nothing; only its waiting counts. For two seconds
    // BackFromGalleryImageShowPannel leaves the large picture open.
    shareIsInProcess = After(2, [] {}); // a back key that was meant for the share sheet
    Pomerix::GameUtilities::CommonCallbacks::RaiseImageShareRequest(selectedPath.string());
}

SCENE_TYPE(SelectGalleryImageNormal)
SCENE_TYPE(GalleryNormal)
} // namespace Common
