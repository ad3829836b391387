/*
 * Sends web requests through libcurl and brings their answers back in the step of a later frame.
 * Fetch and Fetched both go through Start, which hands a Download to Web, or, while a pretended
 * web is set, asks that one and puts its answer aside. Web::Step runs once a frame: it gives the
 * pretended answers, drops the downloads that nobody wants any more, moves the others on and
 * finishes those that are done. A callback runs only while its isWanted still says yes.
 */
#include "stage/device.h"
#include "stage/time/frame.h"

#include <curl/curl.h>

struct Fetched::State
{
    bool isReady = false;
    WebAnswer answer;
};

namespace
{
std::function<WebAnswer(const WebRequest&)> pretendedWeb;

// One request on its way.
class Download
{
public:
    // libcurl keeps plain pointers to the header list, the error buffer and this object, so a
    // Download must stay at its address while it is under way; Web therefore holds each by
    // unique_ptr.
    Download(WebRequest asked, std::function<bool()> isWanted, std::function<void(const WebAnswer&)> then)
        : isWanted(std::move(isWanted)), then(std::move(then)), request(std::move(asked)),
          handle(curl_easy_init(), &curl_easy_cleanup)
    {
        // Appending returns the head of the list, the old one again if there was one. It is
        // released first, as reset would otherwise free the list that it is about to keep.
        for (const std::string& header : request.headers)
            headers.reset(curl_slist_append(headers.release(), header.c_str()));
        CURL* curl = handle.get();
        curl_easy_setopt(curl, CURLOPT_URL, request.address.c_str());
        curl_easy_setopt(curl, CURLOPT_PROTOCOLS_STR, "http,https");
        // A redirect is held to the same two schemes as the first address.
        curl_easy_setopt(curl, CURLOPT_REDIR_PROTOCOLS_STR, "http,https");
        curl_easy_setopt(curl, CURLOPT_FOLLOWLOCATION, 1L);
        curl_easy_setopt(curl, CURLOPT_MAXREDIRS, 5L);
        curl_easy_setopt(curl, CURLOPT_CONNECTTIMEOUT_MS, long(request.patience * 1000));
        // Gives up when fewer than 100 bytes a second come for as long as the patience lasts; a
        // long download that keeps flowing has no limit in time. At least 1, since 0 would switch
        // this off.
        curl_easy_setopt(curl, CURLOPT_LOW_SPEED_TIME, std::max(long(request.patience), 1L));
        curl_easy_setopt(curl, CURLOPT_LOW_SPEED_LIMIT, 100L);
        curl_easy_setopt(curl, CURLOPT_QUICK_EXIT, 1L); // who gives up doesn't wait for a look-up that hangs
        // Ends it early where the server tells the size beforehand; Receive counts what really
        // comes.
        curl_easy_setopt(curl, CURLOPT_MAXFILESIZE_LARGE, curl_off_t(request.maxBytes));
        curl_easy_setopt(curl, CURLOPT_ACCEPT_ENCODING, "");
        curl_easy_setopt(curl, CURLOPT_HTTPHEADER, headers.get());
        curl_easy_setopt(curl, CURLOPT_NOSIGNAL, 1L);
        curl_easy_setopt(curl, CURLOPT_ERRORBUFFER, error.data());
        curl_easy_setopt(curl, CURLOPT_WRITEFUNCTION, &Download::Receive);
        curl_easy_setopt(curl, CURLOPT_WRITEDATA, this);
    }

    CURL* Handle() const { return handle.get(); }

    // Success needs both a completed transfer and a status from 200 to 299. A 404 that arrives
    // whole is CURLE_OK, yet ends with ok false, an empty body and "the server answered 404".
    void Finish(CURLcode result)
    {
        long status = 0;
        curl_easy_getinfo(handle.get(), CURLINFO_RESPONSE_CODE, &status);
        answer.status = int(status);
        answer.ok = result == CURLE_OK && status >= 200 && status < 300;
        // A reason that Receive has set stays, as libcurl would only report a failed write. Its
        // buffer can be empty, and then the general text for the code serves.
        if (result != CURLE_OK && answer.error.empty())
            answer.error = error[0] ? error.data() : curl_easy_strerror(result);
        else if (result == CURLE_OK && !answer.ok)
            answer.error = "the server answered " + std::to_string(status);
        if (!answer.ok)
            answer.body.clear();
        Answer(answer);
    }
    void Answer(const WebAnswer& with)
    {
        // Asked again just before the call, because an earlier callback in the same step may have
        // ended the one who waits.
        if (isWanted())
            Guarded(nullptr, "web answer", [&] { then(with); });
    }

    const std::function<bool()> isWanted;

private:
    static size_t Receive(const char* data, size_t, size_t count, void* self)
    {
        auto& download = *static_cast<Download*>(self);
        // Checked before appending, so the body never grows past the limit: with maxBytes 1000 and
        // 900 held, a piece of 100 still fits and one of 101 ends the download.
        if (download.answer.body.size() + count > download.request.maxBytes)
        {
            download.answer.error = "the answer is too long";
            return 0; // ends it as a failure
        }
        download.answer.body.append(data, count);
        return count;
    }

    std::function<void(const WebAnswer&)> then;
    WebRequest request;
    WebAnswer answer;
    std::array<char, CURL_ERROR_SIZE> error{};
    // Stands before the handle so that it is destroyed after it: the handle refers to this list to
    // the end.
    std::unique_ptr<curl_slist, decltype(&curl_slist_free_all)> headers{nullptr, &curl_slist_free_all};
    std::unique_ptr<CURL, decltype(&curl_easy_cleanup)> handle;
};

// All that are on their way; looked after once a frame, without a thread.
class Web
{
public:
    static Web& Now()
    {
        static const CURLcode begun = curl_global_init(CURL_GLOBAL_DEFAULT);
        static Web web;
        (void)begun;
        return web;
    }

    void Start(std::unique_ptr<Download> download)
    {
        // Nothing is sent yet; the next Step moves it on.
        curl_multi_add_handle(multi.get(), download->Handle());
        downloads.push_back(std::move(download));
    }
    void AnswerNextFrame(std::function<void()> answer) { pretended.push_back(std::move(answer)); }

    void Step()
    {
        // The list is emptied before the answers run, so one that fetches again adds to the next
        // frame's list and not to the one being walked.
        for (const auto& answer : std::exchange(pretended, {}))
            answer();
        // Backwards, as Take erases at i and shifts only those already seen. The Download that it
        // returns is dropped at once, which ends the request without an answer.
        for (size_t i = downloads.size(); i-- > 0;)
            if (!downloads[i]->isWanted())
                Take(downloads[i]->Handle());
        if (downloads.empty())
            return;
        int running = 0, left = 0;
        curl_multi_perform(multi.get(), &running);
        while (CURLMsg* message = curl_multi_info_read(multi.get(), &left))
            if (message->msg == CURLMSG_DONE)
            {
                CURLcode result = message->data.result; // the message goes with its handle
                // Taken out before it finishes: the callback may start new downloads and so change
                // the vector. The Download itself lives until Finish returns.
                Take(message->easy_handle)->Finish(result);
            }
    }

private:
    Web() = default;
    ~Web()
    {
        while (!downloads.empty())
            Take(downloads.back()->Handle());
    }

    // The handle must belong to one of the downloads. It leaves the multi handle here, before its
    // owner can free it, and the caller decides whether the Download goes on living.
    std::unique_ptr<Download> Take(CURL* handle)
    {
        auto at = std::find_if(downloads.begin(), downloads.end(), [&](auto& one) { return one->Handle() == handle; });
        curl_multi_remove_handle(multi.get(), handle);
        auto download = std::move(*at);
        downloads.erase(at);
        return download;
    }

    std::unique_ptr<CURLM, decltype(&curl_multi_cleanup)> multi{curl_multi_init(), &curl_multi_cleanup};
    std::vector<std::unique_ptr<Download>> downloads;
    std::vector<std::function<void()>> pretended;
};

// Before the routines of the frame, so that one that waits for an answer goes on at once.
FrameStep step(Phase::Frames, [] { Web::Now().Step(); });

void Start(WebRequest request, std::function<bool()> isWanted, std::function<void(const WebAnswer&)> then)
{
    if (!pretendedWeb)
    {
        // Web::Now() is evaluated before the argument, so libcurl is set up before the Download
        // asks for its handle.
        Web::Now().Start(std::make_unique<Download>(std::move(request), std::move(isWanted), std::move(then)));
        return;
    }
    // The pretended web is asked right now, but its answer waits for a Step, so the callback never
    // runs inside Start.
    Web::Now().AnswerNextFrame(
        [answer = pretendedWeb(request), isWanted = std::move(isWanted), then = std::move(then)]
        {
            if (isWanted())
                Guarded(nullptr, "web answer", [&] { then(answer); });
        });
}
} // namespace

void Fetch(Component& owner, WebRequest request, std::function<void(const WebAnswer&)> then)
{
    Start(
        std::move(request), [owner = Ref<Component>(owner)] { return bool(owner); }, std::move(then));
}

Fetched::Fetched(WebRequest request) : state(std::make_shared<State>())
{
    std::weak_ptr<State> asked = state; // nobody asks any more once the routine has ended
    Start(
        std::move(request), [asked] { return !asked.expired(); },
        [asked](const WebAnswer& answer)
        {
            // Does nothing if the state has gone; otherwise the answer and isReady are set
            // together.
            if (auto asker = asked.lock())
                *asker = {true, answer};
        });
}

bool Fetched::IsReady() const { return state->isReady; }

// An empty answer until IsReady.
WebAnswer Fetched::Result() const { return state->answer; }

std::string Device::InLink(const std::string& text)
{
    // Percent-encodes, so "a b" becomes "a%20b". The text belongs to libcurl and goes back through
    // curl_free; null on failure gives an empty string.
    std::unique_ptr<char, decltype(&curl_free)> escaped(curl_easy_escape(nullptr, text.data(), int(text.size())),
                                                        &curl_free);
    return escaped ? escaped.get() : "";
}

// An empty function brings back the real web.
void Device::OnFetch(std::function<WebAnswer(const WebRequest&)> answer) { pretendedWeb = std::move(answer); }
