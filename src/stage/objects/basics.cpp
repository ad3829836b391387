/*
 * Arithmetic for blending, angles and random numbers, the names of enum values, and a log. All
 * random functions draw from one generator, which SeedRandom restarts. The name functions work on
 * the list that Split makes, where the index of a name is the value.
 */
#include "stage/basics.h"

#include <cstdio>
#include <random>

bool Area::Contains(Vec2 point) const
{
    return point.x >= x && point.x <= x + width && point.y >= y && point.y <= y + height;
}

float Lerp(float from, float to, float part) { return from + (to - from) * part; }

Vec3 Lerp(Vec3 from, Vec3 to, float part) { return from + (to - from) * part; }

Color Lerp(Color from, Color to, float part)
{
    return {Lerp(from.r, to.r, part), Lerp(from.g, to.g, part), Lerp(from.b, to.b, part), Lerp(from.a, to.a, part)};
}

// The tolerance grows with the numbers: 1e-5 up to a size of 10, then a millionth of the larger
// one, so 0.001 at 1000.
bool Nearly(float a, float b) { return std::abs(a - b) <= std::max(1e-6f * std::max(std::abs(a), std::abs(b)), 1e-5f); }

// The shorter turn, above -180 and up to 180: from 350 to 10 fmod leaves -340, which becomes 20.
float AngleBetween(float fromDegrees, float toDegrees)
{
    float angle = std::fmod(toDegrees - fromDegrees, 360.f);
    if (angle > 180)
        return angle - 360;
    return angle <= -180 ? angle + 360 : angle;
}

float AngleOf(Vec2 direction) { return std::atan2(direction.y, direction.x) * degrees; }

// "... values = {Direction::Left, Direction::Right, (Direction)2}]"; empty for a value without a name.
std::vector<std::string> enumNames::Split(std::string_view listed)
{
    std::vector<std::string> names;
    for (size_t at = listed.find('{') + 1, end; (end = listed.find_first_of(",}", at)) != listed.npos; at = end + 2)
    {
        std::string_view name = listed.substr(at, end - at);
        // A cast has no name but keeps its place, so that the index stays the value. Without a ':'
        // npos + 1 is 0 and the whole name is taken.
        names.emplace_back(name.starts_with('(') ? "" : name.substr(name.rfind(':') + 1));
        if (listed[end] == '}')
            break;
    }
    return names;
}

std::string enumNames::Name(const std::vector<std::string>& names, size_t value)
{
    return value < names.size() ? names[value] : std::string();
}

std::optional<size_t> enumNames::Value(const std::vector<std::string>& names, std::string_view name)
{
    auto found = std::find(names.begin(), names.end(), name);
    // An empty name would match the first value without a name.
    return name.empty() || found == names.end() ? std::nullopt : std::optional(size_t(found - names.begin()));
}

namespace
{
std::mt19937& Source()
{
    static std::mt19937 source(std::random_device{}());
    return source;
}

std::function<void(LogLevel, const std::string&)> logListener;
bool logIsOn = true;
} // namespace

void SeedRandom(unsigned seed) { Source().seed(seed); }

int RandomInt(int from, int below)
{
    // Nothing is drawn for an empty range; the distribution would be undefined with it.
    return below <= from ? from : std::uniform_int_distribution<int>(from, below - 1)(Source());
}

float RandomFloat(float from, float upTo)
{
    // The largest draw gives exactly 1, so upTo itself can come out.
    double part = std::uniform_int_distribution<unsigned>()(Source()) / 4294967295.0;
    return float(from + (double(upTo) - from) * part);
}

namespace
{
// What came from outside may have codes in it that a terminal obeys.
std::string WithoutCodes(std::string text)
{
    unsigned char before = 0;
    for (char& letter : text)
    {
        auto code = static_cast<unsigned char>(letter);
        // 0xc2 followed by 0x80 to 0x9f is a control code in UTF-8; other bytes from 0x80 on stay,
        // as letters need them.
        bool obeyed = (code < ' ' && code != '\n' && code != '\t') || code == 127 || (before == 0xc2 && code < 0xa0);
        before = code;
        if (obeyed)
            letter = '?';
    }
    return text;
}
} // namespace

void Log(LogLevel level, const std::string& text)
{
    // The listener gets the raw text, even while SwitchLog has turned stderr off.
    if (logListener)
        logListener(level, text);
    if (logIsOn)
        std::fprintf(stderr, "%s%s\n",
                     level == LogLevel::Error     ? "error: "
                     : level == LogLevel::Warning ? "warning: "
                                                  : "",
                     WithoutCodes(text).c_str());
}

void ListenToLog(std::function<void(LogLevel, const std::string&)> listener) { logListener = std::move(listener); }

void SwitchLog(bool on) { logIsOn = on; }
