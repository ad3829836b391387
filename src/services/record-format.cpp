/*
 * Turns the game's record into bytes and back, with a fixed frame around the values. Writer and
 * reader build the same header and class description from the same functions, and the reader
 * compares them byte for byte before it takes in any value. One list of members drives the
 * description, the writing and the reading, so the three can't drift apart. Reading either yields
 * a full record or throws.
 */
#include "services/record-format.h"

#include <cstdint>
#include <stdexcept>

namespace Pomerix::GameUtilities
{
namespace
{
// Kinds of records, of members and of primitive members.
constexpr char SerializedStreamHeader = 0, ClassWithMembersAndTypes = 5, BinaryObjectString = 6, ObjectNull = 10,
               MessageEnd = 11, BinaryLibrary = 12;
constexpr char PrimitiveKind = 0, StringKind = 1;
constexpr char BooleanPrimitive = 1, Int32Primitive = 8;

// Texts are numbered upwards from 3, after the record and its library, so that no id is used
// twice.
constexpr int rootId = 1, libraryId = 2, firstTextId = 3;

// The order here is the order in the file. Adding, renaming, moving or retyping a member changes
// the class description, and files saved before are then refused by the reader.
template <class Data, class Visit> void ForEachMember(Data& data, Visit visit)
{
    visit("timesPlayed", data.timesPlayed);
    visit("isRateUs", data.isRateUs);
    visit("language", data.language);
    visit("isMusicOff", data.isMusicOff);
    visit("isSoundOff", data.isSoundOff);
    visit("inHouseAdNumber", data.inHouseAdNumber);
    visit("inHouseFileId", data.inHouseFileId);
    visit("inHouseAdURL", data.inHouseAdURL);
    visit("isInHouseAdClicked", data.isInHouseAdClicked);
}

// Four bytes, lowest first: 258 gives 02 01 00 00 and -1 gives four times FF. The shift is done on
// the unsigned value, so negative numbers need no special case.
std::string Bytes(int number)
{
    std::string bytes;
    for (int shift = 0; shift < 32; shift += 8)
        bytes += char(uint32_t(number) >> shift);
    return bytes;
}

// The high bit of a length byte says that another follows. A length of 300 gives AC 02: its low
// seven bits are 44, marked with 80, and 300 >> 7 leaves 2. An empty text gives the single byte
// 00.
std::string Bytes(std::string_view text) // after its length, seven bits a byte
{
    std::string bytes;
    size_t length = text.size();
    for (; length >= 0x80; length >>= 7)
        bytes += char(length | 0x80);
    bytes += char(length);
    return bytes.append(text);
}

// What stands before the library's name and what follows it, up to the values, is the same in every file.
std::string Header()
{
    return SerializedStreamHeader + Bytes(rootId) + Bytes(-1) + Bytes(1) + Bytes(0) + BinaryLibrary + Bytes(libraryId);
}

std::string ClassDescription()
{
    int count = 0;
    std::string names, kinds, primitives;
    // Names, kinds and primitive types are gathered apart because the file holds them as three
    // runs, not member by member. A number adds 0 to the kinds and 8 to the primitives; a text
    // adds 1 to the kinds and nothing to the primitives.
    auto describe = [&]<class Value>(std::string_view name, const Value&)
    {
        ++count;
        names += Bytes(name);
        kinds += std::is_same_v<Value, std::string> ? StringKind : PrimitiveKind;
        if (!std::is_same_v<Value, std::string>)
            primitives += std::is_same_v<Value, bool> ? BooleanPrimitive : Int32Primitive;
    };
    // Only the members' types are looked at, so any record will do.
    const GameData any;
    ForEachMember(any, describe);
    return ClassWithMembersAndTypes + Bytes(rootId) + Bytes("Pomerix.GameUtilities.GameData") + Bytes(count) + names +
           kinds + primitives + Bytes(libraryId);
}

// Walks forward through bytes that it doesn't own; they must outlive it and the views it hands
// out.
class Reader
{
public:
    explicit Reader(std::string_view file) : left(file) {}

    std::string_view Take(size_t count)
    {
        // Every read comes through here, so a short file or an overlong text length throws before
        // anything is read past the end.
        if (count > left.size())
            throw std::runtime_error("it is cut short");
        std::string_view taken = left.substr(0, count);
        left.remove_prefix(count);
        return taken;
    }
    void Expect(std::string_view bytes)
    {
        if (Take(bytes.size()) != bytes)
            throw std::runtime_error("it holds something else");
    }
    void ExpectEnd() const
    {
        if (!left.empty())
            throw std::runtime_error("it holds more than the record");
    }
    std::string_view TakeText()
    {
        size_t length = 0;
        // Five bytes at most. AC 02 gives 44 | 2 << 7, which is 300; a fifth byte that still asks
        // for more ends in the error below.
        for (int shift = 0; shift <= 28; shift += 7)
        {
            auto byte = static_cast<unsigned char>(Take(1)[0]);
            length |= size_t(byte & 0x7f) << shift;
            if (byte < 0x80)
                return Take(length);
        }
        throw std::runtime_error("a text is too long");
    }

    // The overloads take plain references, so a member of a type that has none fails to compile
    // instead of being converted.
    void Read(int& value)
    {
        uint32_t bits = 0;
        // Without the step through unsigned char, a byte such as FF could turn negative and fill
        // the higher bits too.
        for (int shift = 0; shift < 32; shift += 8)
            bits |= uint32_t(static_cast<unsigned char>(Take(1)[0])) << shift;
        value = int(bits);
    }
    void Read(bool& value)
    {
        char byte = Take(1)[0];
        if (byte != 0 && byte != 1)
            throw std::runtime_error("a switch is neither on nor off");
        value = byte == 1;
    }
    void Read(std::string& value)
    {
        // The writer stores an empty text as null, and null is read back as empty, so the two
        // aren't told apart.
        char record = Take(1)[0];
        if (record == ObjectNull)
            return value.clear();
        if (record != BinaryObjectString)
            throw std::runtime_error("a text is missing");
        // Skipped unchecked, so files that number their texts otherwise can be read as well.
        Take(4); // its object id
        value = TakeText();
    }

private:
    std::string_view left;
};
} // namespace

std::string ToRecordFormat(const GameData& data)
{
    std::string file = Header() + Bytes("YumvaleKitchen") + ClassDescription();
    // Only texts that aren't empty use up an id: if the first one is empty, the second gets 3.
    int textId = firstTextId;
    auto write = [&]<class Value>(std::string_view, const Value& value)
    {
        if constexpr (std::is_same_v<Value, bool>)
            file += char(value);
        else if constexpr (std::is_same_v<Value, int>)
            file += Bytes(value);
        else
            file += value.empty() ? std::string(1, ObjectNull) : BinaryObjectString + Bytes(textId++) + Bytes(value);
    };
    ForEachMember(data, write);
    return file + MessageEnd;
}

GameData FromRecordFormat(std::string_view file)
{
    GameData data;
    Reader reader(file);
    reader.Expect(Header());
    // Any name is accepted here, while everything else around the values must match.
    reader.TakeText(); // the library's name
    reader.Expect(ClassDescription());
    ForEachMember(data, [&](std::string_view, auto& value) { reader.Read(value); });
    reader.Expect(std::string(1, MessageEnd));
    reader.ExpectEnd();
    return data;
}
} // namespace Pomerix::GameUtilities
