// What comes from a server is looked at here before the app keeps or shows it.
#pragma once

#include "stage/json.h"

#include <filesystem>
#include <set>

class Texture;

namespace Pomerix::GameUtilities::FromOutside
{
constexpr size_t longestList = 256 << 10; // bytes

// A server's name becomes a file here, so it must stay in its folder and mean what it says.
bool IsPlainFileName(const std::string& name);

// Throws where it is no list of that kind or nested without end.
Json ParseList(const std::string& text);

// A picture in its file. What was no picture, or too large, leaves an empty file, so that nobody asks for it again.
std::shared_ptr<Texture> KeptPicture(const std::filesystem::path& file);
std::shared_ptr<Texture> KeepPicture(const std::filesystem::path& file, const std::string& content);
bool WasRefused(const std::filesystem::path& file);
void ForgetRefusal(const std::filesystem::path& file);
// What else was downloaded into that folder goes.
void KeepOnly(const std::filesystem::path& folder, const std::set<std::string>& names);
} // namespace Pomerix::GameUtilities::FromOutside
