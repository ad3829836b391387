// The record that the app keeps over a restart, and the published format that it is kept in.
#include "fresh-folder.h"
#include "services/file-data.h"
#include "services/record-format.h"
#include "stage/device.h"

#include <gtest/gtest.h>

using namespace Pomerix::GameUtilities;
using namespace std::string_literals;

namespace
{
// Put together by hand from the standard, record by record.
const std::string sample =
    // SerializationHeaderRecord: root 1, header -1, version 1.0
    "\x00\x01\x00\x00\x00\xff\xff\xff\xff\x01\x00\x00\x00\x00\x00\x00\x00"s
    // BinaryLibrary: id 2, name
    "\x0c\x02\x00\x00\x00\x0eYumvaleKitchen"s
    // ClassWithMembersAndTypes: id 1, name, nine members
    "\x05\x01\x00\x00\x00\x1ePomerix.GameUtilities.GameData\x09\x00\x00\x00"s
    "\x0btimesPlayed\x08isRateUs\x08language\x0aisMusicOff\x0aisSoundOff\x0finHouseAdNumber"s
    "\x0dinHouseFileId\x0cinHouseAdURL\x12isInHouseAdClicked"s
    // their kinds, those of the primitives (8 a whole number, 1 a switch), the library
    "\x00\x00\x00\x00\x00\x00\x01\x01\x00"s
    "\x08\x01\x08\x01\x01\x08\x01"s
    "\x02\x00\x00\x00"s
    // 0, false, 4, true, false, -2
    "\x00\x00\x00\x00\x00\x04\x00\x00\x00\x01\x00\xfe\xff\xff\xff"s
    // BinaryObjectString: id 3; ObjectNull; true; MessageEnd
    "\x06\x03\x00\x00\x00\x07"s
    "cupcake\x0a\x01\x0b"s;

GameData SampleData()
{
    GameData data;
    data.language = 4;
    data.isMusicOff = data.isInHouseAdClicked = true;
    data.inHouseAdNumber = -2;
    data.inHouseFileId = "cupcake";
    return data;
}
} // namespace

TEST(SavedRecord, IsInThePublishedFormat)
{
    EXPECT_EQ(ToRecordFormat(SampleData()), sample);
    EXPECT_EQ(FromRecordFormat(sample), SampleData());

    GameData longTexts = SampleData();
    longTexts.inHouseAdURL = "https://example.org/" + std::string(300, 'x');
    longTexts.timesPlayed = 0x12345678;
    EXPECT_EQ(FromRecordFormat(ToRecordFormat(longTexts)), longTexts);
}

TEST(SavedRecord, ThatCannotBeOpenedStaysWhereItIs)
{
    FreshFolder folder;
    auto file = Device::WritableFolder() / "gameData.dat";
    std::filesystem::create_directories(file); // nobody can read that, not even who may read everything
    EXPECT_EQ(FileDataLoader().LoadGameData(), std::nullopt);
    FileDataSaver().SaveGameData(SampleData());
    EXPECT_TRUE(std::filesystem::is_directory(file));
}

TEST(SavedRecord, AnUnknownLanguageIsEnglish)
{
    FreshFolder folder;
    for (int language : {-1, 7, 2147483647})
    {
        GameData data = SampleData();
        data.language = language;
        FileDataSaver().SaveGameData(data);
        data.language = 0;
        EXPECT_EQ(FileDataLoader().LoadGameData(), data);
    }
}

TEST(SavedRecord, SurvivesARestartButNotDamage)
{
    FreshFolder folder;
    auto file = Device::WritableFolder() / "gameData.dat";
    EXPECT_EQ(FileDataLoader().LoadGameData(), std::nullopt) << "the very first start";
    FileDataSaver().SaveGameData(SampleData());
    EXPECT_EQ(Device::ReadFile(file), sample);
    EXPECT_EQ(FileDataLoader().LoadGameData(), SampleData());

    std::vector<std::string> damaged = {sample + "x", std::string(100000, 'x')};
    for (size_t length = 0; length < sample.size(); ++length)
        damaged.push_back(sample.substr(0, length));
    std::string foreign = sample;
    foreign.replace(foreign.find("GameData"), 8, "GameDatb");
    std::string endless = sample; // a text that claims to be longer than the file
    endless.replace(endless.find("\x07"
                                 "cupcake"),
                    1, "\xff\xff\xff\xff\x07");
    damaged.insert(damaged.end(), {foreign, endless});

    SwitchLog(false);
    for (const std::string& content : damaged)
    {
        Device::WriteFile(file, content);
        EXPECT_EQ(FileDataLoader().LoadGameData(), std::nullopt) << content.size() << " bytes";
        EXPECT_EQ(Device::ReadFile(file.string() + ".unreadable"), content) << "kept for whoever can mend it";
    }
    SwitchLog(true);
}
