// What clips have changed on an object's parts, and how those were before. Part of animation.
#pragma once

#include "stage/time/clip.h"

#include <deque>

class Pose
{
public:
    // Where that track writes on this tree; none where it lacks the part.
    std::optional<size_t> Find(Object& root, const Clip::Track& track);

    // In each frame: what is asked for, then all at once. What nobody asks for any more goes back to how it was, unless
    // somebody else has changed it.
    void Ask(size_t part, Clip::Property property, const Clip::Value& value, bool fromStart);
    void Take(float seconds);

    void Soften(size_t part); // from how it is now, in a moment
    void GoBack();            // all, at once

    Pose InCopy() const;

private:
    enum class What
    {
        Place,
        Anchored,
        Angles,
        Scale,
        Color,
        Alpha,
        Sprite,
        Shown,
        Order,
        GroupOrder,
        Masking,
        Particles
    };
    struct Part
    {
        Ref<Thing> thing;
        What what;
        Clip::Value before, goal, last, from; // `last`: written; `from`: when it began to soften
        float softening = 0;                  // seconds left
        bool held = false, asked = false;

        Clip::Value Read() const;
        void Write(const Clip::Value& value);
        bool IsNumber() const { return what < What::Sprite; }
    };
    static std::pair<Thing*, What> Target(Object& object, Clip::Property property);

    std::deque<Part> parts; // what they change may answer with another clip, which adds parts
};
