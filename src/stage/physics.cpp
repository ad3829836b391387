#include "stage/physics.h"
#include "stage/device.h"
#include "stage/scene-file.h"
// STAND-IN while the physics is being written
int ObjectLayer(const std::string& name)
{
    static const std::vector<std::string> names = []
    {
        std::vector<std::string> read;
        for (const auto& folder : Device::DataFolders())
            if (std::string file = (folder / "settings.json").string(); std::filesystem::exists(file))
                read = ReadJson(file).value("objectLayers", read);
        return read;
    }();
    auto found = std::find(names.begin(), names.end(), name);
    if (found == names.end())
        throw std::runtime_error("there is no object layer " + name);
    return int(found - names.begin());
}
bool Collider::Contains(Vec2) const { return false; }
Area Collider::Bounds() const { return {}; }
Object& Collider::Owner() const { return object; }
Vec2 Body::Velocity() const { return {}; }
void Body::SetVelocity(Vec2) {}
float Body::Spin() const { return 0; }
void Body::SetSpin(float) {}
void Body::Push(Vec2) {}
void Body::Force(Vec2) {}
void Body::Turn(float) {}
std::vector<Hit> HitsAt(Vec2, const HitFilter&) { return {}; }
std::vector<Hit> HitsInBox(Vec2, Vec2, float, const HitFilter&) { return {}; }
std::vector<Hit> HitsInCircle(Vec2, float, const HitFilter&) { return {}; }
std::vector<Hit> HitsAlong(Vec2, Vec2, float, const HitFilter&) { return {}; }
Hit FirstHitAt(Vec2, const HitFilter&) { return {}; }
void SetGravity(Vec2) {}
