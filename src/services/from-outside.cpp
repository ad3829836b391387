/*
 * Checks names, lists and pictures from a server and keeps the pictures as files. A file has three
 * states that the functions share: missing means not fetched yet, empty means refused, and
 * anything else is picture data.
 */
#include "services/from-outside.h"

#include "stage/device.h"
#include "stage/texture.h"

namespace Pomerix::GameUtilities::FromOutside
{
namespace
{
std::shared_ptr<Texture> Decoded(const std::string& content)
{
    constexpr int longestSide = 2048; // texels
    return Texture::Decoded({content.begin(), content.end()}, longestSide);
}
} // namespace

bool IsPlainFileName(const std::string& name)
{
    // The letter is unsigned, so the bytes of UTF-8 letters above 127 pass and don't count as
    // negative.
    auto isHarmless = [](unsigned char letter)
    { return letter >= ' ' && letter != 127 && !std::strchr("/\\:", letter); };
    return !name.empty() && name.size() <= 200 && name != "." && name != ".." &&
           std::all_of(name.begin(), name.end(), isHarmless);
}

Json ParseList(const std::string& text)
{
    if (text.size() > longestList)
        throw std::runtime_error("the list is too long");
    return ParseCarefully(text);
}

std::shared_ptr<Texture> KeptPicture(const std::filesystem::path& file)
{
    auto content = Device::ReadFile(file);
    return content ? Decoded(*content) : nullptr;
}

std::shared_ptr<Texture> KeepPicture(const std::filesystem::path& file, const std::string& content)
{
    auto picture = Decoded(content);
    // The empty file is the mark that WasRefused looks for.
    Device::WriteFile(file, picture ? content : std::string());
    return picture;
}

// A missing file reads as no value, which differs from an empty string, so it isn't a refusal.
bool WasRefused(const std::filesystem::path& file) { return Device::ReadFile(file) == std::string(); }

void ForgetRefusal(const std::filesystem::path& file)
{
    std::error_code error;
    if (WasRefused(file))
        std::filesystem::remove(file, error);
}

void KeepOnly(const std::filesystem::path& folder, const std::set<std::string>& names)
{
    std::error_code error;
    // Collected first, because removing files during the iteration could disturb it.
    std::vector<std::filesystem::path> others;
    for (const auto& file : std::filesystem::directory_iterator(folder, error))
        if (!names.contains(file.path().filename()))
            others.push_back(file.path());
    for (const auto& file : others)
        std::filesystem::remove(file, error);
}
} // namespace Pomerix::GameUtilities::FromOutside
