/*
 * Tests what the game asks of its device: files, preferences, the log, links and the web. Files
 * and preferences live in a fresh folder for each test. For links a handler takes the place of the
 * system, and web requests go to a small server on this machine while frames run, because answers
 * are handed over between frames. Each request belongs to a component, and it lapses when that
 * component is destroyed.
 */
#include "stage/device.h"
#include "fresh-folder.h"
#include "small-server.h"
#include "stage/component.h"
#include "stage/time/frame.h"

#include <fstream>
#include <gtest/gtest.h>
#include <unistd.h>

namespace fs = std::filesystem;

TEST(Device, ReplacesAFileWholeOrNotAtAll)
{
    FreshFolder folder;
    fs::path file = Device::WritableFolder() / "pictures" / "cat.txt";
    // The length is given because the text would otherwise end at the zero. The line ends and the
    // last byte show that nothing is converted on the way.
    std::string bytes("a\0b\r\n\xff", 6);
    EXPECT_EQ(Device::ReadFile(file), std::nullopt);
    // Longer than what follows, so that any remains of it would show. The folder "pictures"
    // doesn't exist yet and has to be made as well.
    EXPECT_TRUE(Device::WriteFile(file, "a much longer first version"));
    EXPECT_TRUE(Device::WriteFile(file, bytes));
    EXPECT_EQ(Device::ReadFile(file), bytes);

    // Where the new one can't be finished, the old one stays and nothing is left beside it.
    fs::path blocked = Device::WritableFolder() / "blocked";
    // A folder that isn't empty stands where the file should go, so the last step of writing can't
    // succeed.
    fs::create_directories(blocked / "inside");
    SwitchLog(false);
    EXPECT_FALSE(Device::WriteFile(blocked, "text"));
    SwitchLog(true);
    EXPECT_TRUE(fs::is_directory(blocked / "inside"));
    EXPECT_FALSE(fs::exists(Device::WritableFolder() / "blocked.part"));
    EXPECT_EQ(Device::ReadFile(blocked), std::nullopt);
}

TEST(Device, DeletesOnlyOldUnfinishedFiles)
{
    FreshFolder folder;
    // Only old is to go: it has a number before ".part", and it lies in a subfolder, so the search
    // must go deeper. Current is too young, while park and other are just as old but named
    // differently.
    const fs::path park = Device::WritableFolder() / "park.json",
                   old = Device::WritableFolder() / "data/park.json.7.part",
                   current = Device::WritableFolder() / "park.json.8.part",
                   other = Device::WritableFolder() / "film.part";
    for (const fs::path& file : {park, old, current, other})
    {
        Device::WriteFile(file, "x");
        if (file != current)
            fs::last_write_time(file, fs::file_time_type::clock::now() - std::chrono::hours(1));
    }
    Device::DeleteUnfinishedFiles();
    EXPECT_FALSE(fs::exists(old));
    EXPECT_TRUE(fs::exists(park) && fs::exists(current) && fs::exists(other));
}

TEST(Device, KeepsPreferences)
{
    FreshFolder folder;
    EXPECT_FALSE(Device::HasPreference("rating"));
    EXPECT_EQ(Device::Preference("rating", 7), 7);
    Device::SetPreference("rating", -3);
    Device::SetPreference("name", "Zoë \"Z\"");
    EXPECT_TRUE(Device::HasPreference("rating"));
    EXPECT_EQ(Device::Preference("rating", 7), -3);
    EXPECT_EQ(Device::Preference("name", std::string("none")), "Zoë \"Z\"");
    EXPECT_EQ(Device::Preference("name", 5), 5) << "a text is no number";

    // Brackets nested this deep could exhaust the stack of a reader that calls itself for each
    // level.
    const std::string deep = R"({"rating": )" + std::string(200000, '[') + std::string(200000, ']') + "}";
    for (const std::string& damaged : {std::string("{ broken"), deep})
    {
        Device::WriteFile(Device::WritableFolder() / "preferences.json", damaged);
        // The rating was -3, and 1 in the second round, so 7 shows that the damaged file was read
        // and given up. New preferences must then be stored as usual.
        EXPECT_EQ(Device::Preference("rating", 7), 7);
        Device::SetPreference("name", 1);
        Device::SetPreference("rating", 1);
        EXPECT_EQ(Device::Preference("rating", 7), 1);
    }
}

TEST(Device, LogsNothingThatATerminalObeys)
{
    testing::internal::CaptureStderr();
    // Holds two ways to begin a terminal command: the escape byte, and U+009B, which takes two
    // bytes in UTF-8. The text is split because "2" would otherwise be read as part of the hex
    // number.
    LogInfo("clears\x1b[2J the screen, \xc2\x9b"
            "2J too, but no crêpe");
    // Only the second byte of U+009B is replaced, while the ê, also two bytes, stays whole.
    EXPECT_EQ(testing::internal::GetCapturedStderr(), "clears?[2J the screen, \xc2?2J too, but no crêpe\n");
}

TEST(Device, OpensOnlyLinksThatAreMeantForPeople)
{
    std::vector<std::string> opened;
    Device::OnLink(
        [&](const std::string& link)
        {
            opened.push_back(link);
            return true;
        });
    // The third shows that capitals in the scheme make no difference.
    const std::vector<std::string> good = {"https://example.org/a?b=c&d", "http://example.org", "MAILTO:a@example.org",
                                           "market://details?id=kitchen"};
    for (const std::string& link : good)
        EXPECT_TRUE(Device::OpenLink(link)) << link;
    // No scheme, nothing after it, a scheme that isn't allowed, a program's option, a line break:
    // each is refused before the handler hears of it, as the comparison with good confirms.
    for (const char* link : {"", "https:", "example.org", "file:///etc/passwd", "javascript:alert(1)", "--help",
                             "/usr/bin/true", "https://example.org/\nfile:///"})
        EXPECT_FALSE(Device::OpenLink(link)) << link;
    Device::OnLink({});
    EXPECT_EQ(opened, good);
}

namespace
{
// Owns the requests of these tests and keeps the answer that its routine waits for.
class Asker : public Component
{
public:
    std::optional<WebAnswer> answer;
    // Takes the request by value, so that it lasts while the routine is suspended.
    Routine Ask(WebRequest request) { answer = co_await Fetched(request); }
    LOCAL_SCENE(Asker)
};

class Web : public testing::Test
{
protected:
    static void WaitUntil(const std::function<bool()>& condition)
    {
        // Frames alone would rush by before the server could answer, so each is followed by a
        // millisecond of real time. It gives up after 10000 rounds, at least ten seconds.
        for (int i = 0; i < 10000 && !condition(); ++i)
        {
            RunFrame(1 / 60.f, false);
            usleep(1000);
        }
        ASSERT_TRUE(condition());
    }

    Asker& asker = CreateObject("Asker").Add<Asker>();
};
} // namespace

TEST_F(Web, FetchesWithinItsLimits)
{
    SmallServer server({
        {"/count", "HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\n42"},
        {"/moved", "HTTP/1.1 302 Found\r\nLocation: /count\r\nContent-Length: 0\r\n\r\n"},
        {"/trap", "HTTP/1.1 302 Found\r\nLocation: file:///etc/hostname\r\nContent-Length: 0\r\n\r\n"},
        {"/missing", "HTTP/1.1 404 Not Found\r\nContent-Length: 4\r\n\r\nlost"},
        {"/cut", "HTTP/1.1 200 OK\r\nContent-Length: 100\r\n\r\nhalf"},
        {"/long", "HTTP/1.1 200 OK\r\n\r\n" + std::string(5000, 'x')},
        {"/silent", ""},
    });
    struct Case
    {
        std::string address;
        bool ok;
        int status;
        std::string body;
    };
    // A redirect that is followed reports the status of its goal, one that is refused keeps its
    // 302. Status 0 means that no reply came, and a failed request has an empty body even where
    // the server sent one, as with "lost".
    const std::vector<Case> cases = {
        {server.At("/count"), true, 200, "42"}, {server.At("/moved"), true, 200, "42"},
        {server.At("/trap"), false, 302, ""},   {server.At("/missing"), false, 404, ""},
        {server.At("/cut"), false, 200, ""},    {server.At("/long"), false, 200, ""},
        {server.At("/silent"), false, 0, ""},   {"file:///etc/hostname", false, 0, ""},
        {"http://127.0.0.1:1/", false, 0, ""},  {"", false, 0, ""},
    };
    for (const Case& one : cases)
    {
        std::optional<WebAnswer> answer;
        // A silent server uses up all the patience it is given, so where failure is expected it is
        // short.
        float patience = one.ok ? 20 : 0.5f; // the machine may be busy
        Fetch(asker, {one.address, patience, 1000, {}}, [&](const WebAnswer& got) { answer = got; });
        EXPECT_FALSE(answer) << "not before the next frame";
        WaitUntil([&] { return answer.has_value(); });
        EXPECT_EQ(answer->ok, one.ok) << one.address;
        EXPECT_EQ(answer->status, one.status) << one.address;
        EXPECT_EQ(answer->body, one.body) << one.address;
        EXPECT_EQ(answer->error.empty(), one.ok) << one.address;
    }
}

TEST_F(Web, AnswersARoutineAndForgetsWhoIsGone)
{
    SmallServer server(SmallServer::Answers{{"/count", "HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\n42"}});
    asker.Ask({server.At("/echo"), 5, 1000, {"X-Taste: sweet"}});
    WaitUntil([&] { return asker.answer.has_value(); });
    // The server sends the request back as the body, so the header must have gone out with it.
    EXPECT_NE(asker.answer->body.find("X-Taste: sweet"), std::string::npos);

    int answers = 0;
    Asker& leaver = CreateObject("Leaver").Add<Asker>();
    Fetch(leaver, {server.At("/count")}, [&](const WebAnswer&) { ++answers; });
    // Adds 10 where the other adds 1, so the sum tells who was answered: 10 means the asker alone,
    // 11 both.
    Fetch(asker, {server.At("/count")}, [&](const WebAnswer&) { answers += 10; });
    Destroy(leaver.object);
    WaitUntil([&] { return answers >= 10; });
    // Gives a late answer to the destroyed component the chance to arrive and be noticed.
    for (int i = 0; i < 50; ++i, usleep(1000))
        RunFrame(1 / 60.f, false);
    EXPECT_EQ(answers, 10);
}
