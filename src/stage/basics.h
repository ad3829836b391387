// The words that every other file uses: vectors, colours, numbers, names of enums, the log.
#pragma once

#include <algorithm>
#include <array>
#include <cmath>
#include <functional>
#include <glm/glm.hpp>
#include <glm/gtc/quaternion.hpp>
#include <memory>
#include <nlohmann/json_fwd.hpp>
#include <optional>
#include <stdexcept>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

using Vec2 = glm::vec2;
using Vec3 = glm::vec3;
using Json = nlohmann::ordered_json; // whoever looks into one includes stage/json.h

struct Color
{
    float r = 1, g = 1, b = 1, a = 1;

    Color WithAlpha(float alpha) const { return {r, g, b, alpha}; }
    bool operator==(const Color&) const = default;
};

// A rectangle by its lower left corner.
struct Area
{
    float x = 0, y = 0, width = 0, height = 0;

    Vec2 Centre() const { return {x + width / 2, y + height / 2}; }
    bool Contains(Vec2 point) const;
    bool operator==(const Area&) const = default;
};

constexpr float degrees = 57.29577951f; // one radian

float Lerp(float from, float to, float part);
Vec3 Lerp(Vec3 from, Vec3 to, float part);
Color Lerp(Color from, Color to, float part);
bool Nearly(float a, float b);
inline Vec2 NearestOnLine(Vec2 from, Vec2 to, Vec2 point)
{
    Vec2 way = to - from;
    float length2 = glm::dot(way, way);
    return length2 > 0 ? from + way * std::clamp(glm::dot(point - from, way) / length2, 0.f, 1.f) : from;
}
// The shortest way from one angle to another, in (-180, 180].
float AngleBetween(float fromDegrees, float toDegrees);
// Counter-clockwise from "to the right", in degrees.
float AngleOf(Vec2 direction);

// Random numbers all come from one source, which a test can seed.
void SeedRandom(unsigned seed);
int RandomInt(int from, int below);        // without the upper bound; `from` where the range is empty
float RandomFloat(float from, float upTo); // with both bounds
template <class T> const T& OneOf(const std::vector<T>& list)
{
    return list.at(size_t(RandomInt(0, int(list.size()))));
}
// Never the same twice in a row, where there are several. Begins with any, while `last` is beyond the list.
template <class T> const T& AnotherOf(const std::vector<T>& list, size_t& last)
{
    int count = int(list.size());
    last = last < list.size() ? (last + size_t(RandomInt(1, count))) % list.size() : size_t(RandomInt(0, count));
    return list.at(last);
}
// One after the other, and after the last the first again.
template <class T> const T& InTurn(const std::vector<T>& list, size_t number)
{
    return list.at(list.empty() ? 0 : number % list.size());
}
template <class T> void Shuffle(std::vector<T>& list)
{
    for (int i = int(list.size()) - 1; i > 0; --i)
        std::swap(list[size_t(i)], list[size_t(RandomInt(0, i + 1))]);
}

enum class LogLevel
{
    Info,
    Warning,
    Error
};
void Log(LogLevel level, const std::string& text);
inline void LogInfo(const std::string& text) { Log(LogLevel::Info, text); }
inline void LogWarning(const std::string& text) { Log(LogLevel::Warning, text); }
inline void LogError(const std::string& text) { Log(LogLevel::Error, text); }
// Hears every line; the tests use it to see that nothing went wrong unnoticed.
void ListenToLog(std::function<void(LogLevel, const std::string&)> listener);
void SwitchLog(bool on);

// Names of enum values, for values from 0 to 63: NameOf(Direction::Left) is "Left".
namespace enumNames
{
std::vector<std::string> Split(std::string_view listed);
std::string Name(const std::vector<std::string>& names, size_t value);
std::optional<size_t> Value(const std::vector<std::string>& names, std::string_view name);

template <auto... values> const char* Listed() { return __PRETTY_FUNCTION__; }
template <class E, size_t... i> const std::vector<std::string>& Known(std::index_sequence<i...>)
{
    static const auto names = Split(Listed<static_cast<E>(i)...>());
    return names;
}
template <class E> const std::vector<std::string>& Of() { return Known<E>(std::make_index_sequence<64>()); }
} // namespace enumNames

// The full name of a class, also of one that is only declared: "Yumvale::Sandwich::SandwichKnif".
template <class T> consteval std::string_view TypeNameOf()
{
    std::string_view text = __PRETTY_FUNCTION__;
    auto start = text.find("T = ") + 4;
    return text.substr(start, text.find_first_of(";]", start) - start);
}

template <class E> std::string NameOf(E value)
{
    return enumNames::Name(enumNames::Of<E>(), static_cast<size_t>(value));
}

template <class E> std::optional<E> EnumNamed(std::string_view name)
{
    auto value = enumNames::Value(enumNames::Of<E>(), name);
    return value ? std::optional(static_cast<E>(*value)) : std::nullopt;
}
