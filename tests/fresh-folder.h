// An empty writable folder for the app, for as long as this lives.
#pragma once

#include <cstdlib>
#include <filesystem>
#include <string>

// Makes a temporary folder with a unique name and points KITCHEN_FOLDER at it, then takes back
// both at the end; the variable belongs to the whole process, so two of these must not overlap.
class FreshFolder
{
public:
    FreshFolder()
    {
        std::string name = (std::filesystem::temp_directory_path() / "kitchen-XXXXXX").string();
        path = mkdtemp(name.data()) ? name : throw std::runtime_error("there is no room for a folder at " + name);
        setenv("KITCHEN_FOLDER", path.c_str(), true);
    }
    ~FreshFolder()
    {
        unsetenv("KITCHEN_FOLDER");
        // A destructor must not throw, so a failed removal is passed over.
        std::error_code ignored;
        std::filesystem::remove_all(path, ignored);
    }
    FreshFolder(const FreshFolder&) = delete;
    FreshFolder& operator=(const FreshFolder&) = delete;

    std::filesystem::path path;
};
