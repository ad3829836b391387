/*
 * Advances physics in equal steps of game time, however long the frames are, and tells which
 * object layers ignore each other. RunPhysics carries the rest of a frame over in due, from which
 * SmoothMotion places the solids between two steps for as long as it lives.
 */
#include "stage/physics.h"

#include "stage/device.h"
#include "stage/frame.h"
#include "stage/json.h"
#include "stage/scene-file.h"
#include "stage/scene-tree.h"
#include "stage/scene.h"
#include "stage/smooth-motion.h"
#include "stage/solid.h"

namespace
{
struct Layers
{
    std::vector<std::string> names;
    // Bit b in entry a means that a ignores b; it is set both ways. One number has room for 64
    // layers.
    std::vector<uint64_t> ignored; // by each of them
};

int IndexOf(const std::vector<std::string>& names, const std::string& name)
{
    auto found = std::find(names.begin(), names.end(), name);
    if (found == names.end())
        throw std::runtime_error("there is no object layer " + name);
    return int(found - names.begin());
}

const Layers& ObjectLayers()
{
    // Read at the first question and then kept, so later changes to the settings have no effect.
    static const Layers layers = []
    {
        Layers read;
        std::vector<std::pair<std::string, std::string>> ignoredPairs;
        for (const auto& folder : Device::DataFolders())
            if (std::string file = (folder / "settings.json").string(); std::filesystem::exists(file))
            {
                Json settings = ReadJson(file);
                for (const std::string& name : settings.value("objectLayers", read.names))
                    if (std::find(read.names.begin(), read.names.end(), name) == read.names.end())
                        read.names.push_back(name);
                for (const auto& pair : settings.value("ignoredPairs", ignoredPairs))
                    ignoredPairs.push_back(pair);
            }
        // Only after all folders, since a pair may name a layer from a later one.
        read.ignored.resize(read.names.size());
        for (const auto& [one, other] : ignoredPairs)
        {
            int a = IndexOf(read.names, one), b = IndexOf(read.names, other);
            read.ignored[size_t(a)] |= uint64_t(1) << b;
            read.ignored[size_t(b)] |= uint64_t(1) << a;
        }
        return read;
    }();
    return layers;
}

constexpr double step = 0.02;
double due = 0; // of the next step

void RunPhysics()
{
    due += FrameTime();
    // The tolerance keeps rounding from putting a step off to the next frame. A frame of 0.05
    // makes two steps and leaves 0.01, shown as half way. The rest can be slightly negative.
    for (; due > step - 1e-6; due -= step)
    {
        RunPhysicsStepCallbacks();
        SimulateBodies(float(step));
        TellContacts();
        ResumeAfterPhysicsStep();
    }
}

FrameStep physics(Phase::Physics, &RunPhysics);
} // namespace

int ObjectLayer(const std::string& name) { return IndexOf(ObjectLayers().names, name); }

bool MayTouch(int layer, int otherLayer)
{
    const Layers& layers = ObjectLayers();
    // Layers outside the list touch everything.
    return size_t(layer) >= layers.ignored.size() || !(layers.ignored[size_t(layer)] >> otherLayer & 1);
}

SmoothMotion::SmoothMotion()
{
    for (Solid* solid : Solid::All())
        solid->ShowBetween(float(std::max(due, 0.) / step));
}

SmoothMotion::~SmoothMotion()
{
    for (Solid* solid : Solid::All())
        solid->ShowPresent();
}
