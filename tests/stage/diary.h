// What happened in a test, in order, as one text.
#pragma once

#include <string>
#include <utility>

inline std::string diary;

inline void Note(const std::string& entry) { diary += (diary.empty() ? "" : " ") + entry; }
inline std::string ReadDiary() { return std::exchange(diary, ""); }
