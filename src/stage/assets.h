// What the games take from the data folder: pictures, sounds, templates. All are light handles; the same name always
// gives the same one. "sandwich/knife" is the file "knife" in the part of data/sandwich that its kind names.
#pragma once

#include "stage/ref.h"

class Texture;

// A picture, or a part of a texture. An empty one draws nothing.
class Sprite
{
public:
    Sprite() = default;
    static Sprite Named(const std::string& name); // "sandwich/knife"; throws where there is none
    // Made while playing: a whole texture, or a part; the pivot as a part of the size, from the lower left corner.
    static Sprite From(std::shared_ptr<Texture> texture);
    static Sprite From(std::shared_ptr<Texture> texture, Area texels, Vec2 pivot = {0.5f, 0.5f},
                       const std::string& name = "");
    // A whole texture into which nobody writes any more: drawn as fast as a picture from a file.
    static Sprite Finished(std::shared_ptr<Texture> texture);

    explicit operator bool() const { return data != nullptr; }
    bool operator==(const Sprite& other) const = default;

    const std::string& Name() const; // without the folder: "knife"
    Vec2 Size() const;               // in world units
    Vec2 Pivot() const;              // in world units from the lower left corner
    Area Texels() const;             // within the texture
    // The texture with a processor copy, to read and write texels; read from the file when first asked for.
    std::shared_ptr<Texture> Texels2D() const;

    struct Data;
    const std::shared_ptr<Data>& Shared() const { return data; }

private:
    std::shared_ptr<Data> data;
};

// An effect, a voice or a tune.
class Sound
{
public:
    Sound() = default;
    static Sound Named(const std::string& name);

    explicit operator bool() const { return data != nullptr; }
    bool operator==(const Sound& other) const = default;
    const std::string& Name() const;
    float Length() const; // seconds

    struct Data;
    const std::shared_ptr<Data>& Shared() const { return data; }

private:
    std::shared_ptr<Data> data;
};

// Something to make copies of: a file in a templates folder, or an object of the scene (mostly a hidden one).
// Template<SandwichCharacter> is one whose root carries that component.
template <class T = class Object> class Template
{
public:
    Template() = default;
    Template(Ref<T> original) : original(std::move(original)) {}
    explicit operator bool() const { return bool(original); }
    bool operator==(const Template&) const = default;
    T& Original() const { return *original; }

private:
    Ref<T> original;
};
