// The texts of the chosen language.
#pragma once

#include "stage/component.h"

#include <unordered_map>

class Label;

namespace Menus
{
// The value's name is that of its file.
enum class LanguageFiles
{
    english,
    spanish,
    deutsch,
    itilian,
    french,
    portuguese,
    japanese,
};

struct LocalizationItem
{
    std::string key, value;
};
struct LocalizationData
{
    std::vector<LocalizationItem> items;
};

class LocalizationManager : public Component
{
public:
    static inline Ref<LocalizationManager> instance;

    void LoadLocalizedText(const std::string& fileName); // from data/texts and data/games/<game>/texts
    // The same without holding up the frame, also from a packed data folder.
    Routine LoadLocalizedTextOnAndroid(std::string fileName);
    bool GetIsReady() const { return isReady; }

    // The text widget, where one is given, gets the language's font.
    std::string GetLocalizedValue(const std::string& key, Ref<Label> text = {}) const;
    const std::string& Font() const;

private:
    std::vector<std::string> fonts; // for all languages, and for Japanese
    std::string missingTextString;
    std::unordered_map<std::string, std::string> localizedText;
    bool isReady = false;

    void Created() override;
    void FirstFrame() override;
    void Fill(const std::string& json);

    SCENE(LocalizationManager, FIELDS(fonts, missingTextString))
};

// Writes the value of its key into the text widget beside it, in the language of the moment.
class LocalizedUIText : public Component
{
    Ref<Label> text;
    std::string key;

    void Created() override;
    void Enabled() override;
    void FirstFrame() override { SetLocalizeFont(); }
    void Disabled() override;
    void SetLocalizeFont();

    SCENE(LocalizedUIText, FIELDS(key))
};
} // namespace Menus
