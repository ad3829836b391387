// Reading scenes, templates and data assets. docs/making-a-game.md tells how they are written.
#pragma once

#include "stage/component.h"
#include "stage/data-asset.h"
#include "stage/json.h"

std::vector<std::unique_ptr<Object>> ReadScene(const std::string& name);
std::vector<std::unique_ptr<Object>> ReadObjects(const Json& list, const std::string& file); // as in a scene
bool SceneExists(const std::string& name);
// Games load a scene without telling its folder: "SandwichMaking" is "sandwich/SandwichMaking".
std::string SceneWithFolder(const std::string& name);
Object& OriginalNamed(const std::string& name); // a template "folder/name", read once
void ForgetOriginals();                         // templates and data assets

// The file for "folder/name" in that part of the folder ("pictures", ".svg"); empty where there is none.
std::string DataFile(const std::string& name, const std::string& part, const std::string& ending);
std::vector<std::string> AllNamed(const std::string& part, const std::string& ending); // every "folder/name"
std::string PictureFile(const std::string& name); // that is drawn; empty where there is none
Vec2 SizeOfPicture(const std::string& file);      // in texels, without decoding it
// All pictures that the texts of a scene name, also those of its templates, clips and assets. Any thread can ask.
void EachPictureNamed(const std::string& scene,
                      const std::function<void(const std::string& name, bool isHidden)>& found);
Json ReadJson(const std::string& path); // comments are allowed

// A small key of objects that belongs to another part of the program, which reads it:
// `static ObjectKey when("when", &ReadWhen);` What it reads of other objects has to wait for reader.AfterReading.
struct ObjectKey
{
    using Read = void (*)(Object& object, const Json& value, const FieldReader& reader);
    ObjectKey(const char* key, Read read);
};

// For data besides scenes: names mean what they would in a field of that object (none: only files and assets).
void ReadFor(Object* object, const std::string& file, const std::function<void(const FieldReader&)>& read);
// What fails in there without knowing its place fails with the reader's.
void TellingWhere(const FieldReader& reader, const std::function<void()>& read);
// The nearest object of that name or path below this one; none where there is none.
Object* FindPart(const Object& tree, const std::string& name);
