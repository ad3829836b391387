// What moves in a clip: data/<folder>/clips/<name>.json. Part of animation; docs/making-a-game.md tells how it is
// written.
#pragma once

#include "stage/fields.h"
#include "stage/tween.h"

struct Clip
{
    // As scenes name them, or relative to how the part stands without the clip: By is added to its place, Turn to its
    // angle, Grow multiplies its scale.
    enum class Property
    {
        At,
        By,
        Angle,
        Turn,
        Scale,
        Grow,
        Color,
        Alpha,
        Sprite,
        Shown,
        Order,
        Masking,
        Particles
    };
    struct Value
    {
        glm::vec4 numbers{0};
        ::Sprite sprite;
    };
    struct Key
    {
        float time;
        Value value;
        std::optional<Ease> ease; // with which it comes to this value; smooth where none is named
        bool leaps = false;
        glm::vec4 slope{0};
    };
    struct Track
    {
        std::string part; // a path, "." for the animated object itself
        Property property;
        std::vector<Key> keys;

        Value At(float time) const;
    };
    struct Response
    {
        std::string call;
        bool isNeeded; // else not all that play the clip have to answer
    };
    struct Event
    {
        float time;
        std::vector<Response> responses;
    };

    std::string name;
    float length = 1;
    bool loop = false;
    std::vector<Track> tracks;
    std::vector<Event> events;

    static std::shared_ptr<const Clip> Named(const std::string& name); // read once
    static std::shared_ptr<const Clip> From(const Json& json, const std::string& name, const FieldReader& reader);
};

std::vector<Clip::Event> ReadEvents(const Json& json, const FieldReader& reader);
