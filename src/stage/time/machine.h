// The states of an animation, as the scene data tells them. Shared by all copies; part of animation.
#pragma once

#include "stage/json.h"
#include "stage/time/clip.h"

struct Machine
{
    struct Condition
    {
        std::string name; // of a trigger or a bool, "!open" for one that is off
        std::string state;
    };
    struct Behaviour
    {
        const TypeInfo* type;
        Json fields;
    };
    struct State
    {
        std::string name;
        std::shared_ptr<const Clip> clip; // none where nothing moves
        std::string then;
        float speed = 1;
        int layer = 0;
        std::vector<Condition> when;
        std::vector<Clip::Event> events; // besides those of the clip
        std::vector<Behaviour> behaviours;

        float Length() const { return clip ? clip->length : 1; }
        bool Ends() const { return !then.empty() || (clip && !clip->loop); }
    };
    static constexpr int layers = 3;

    std::vector<State> states;
    std::string start;
    std::vector<Condition> when; // in any state

    // Adds to what is there already: states, or the name of a file in a machines folder.
    void Read(const Json& json, const FieldReader& reader);
    const State* Find(const std::string& name) const;
    const State* StartOf(int layer) const;

private:
    // The parts that each layer moves, where one clip may play on several: the first layer moves all others.
    std::vector<std::vector<std::string>> partsOfLayers;

    std::shared_ptr<const Clip> OfLayer(const Clip& whole, int layer) const;
    void ReadState(const std::string& name, const Json& json, const FieldReader& reader);
    void Check(const FieldReader& reader) const;
};
