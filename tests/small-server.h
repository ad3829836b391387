// A web server on this machine, for as long as it lives.
#pragma once

#include <atomic>
#include <map>
#include <netinet/in.h>
#include <string>
#include <sys/socket.h>
#include <thread>
#include <unistd.h>

// Answers each path with the text that stands for it, one connection after the other.
class SmallServer
{
public:
    using Answers = std::map<std::string, std::string>;
    // Port 0 lets the system choose a free one, which getsockname reads back for At. Listening
    // begins before the thread does, so clients may connect as soon as the constructor returns.
    explicit SmallServer(Answers answers) : answers(std::move(answers))
    {
        // Makes clients that heed this variable come here directly, even where a proxy is set.
        setenv("no_proxy", "127.0.0.1", true);
        sockaddr_in address{};
        address.sin_family = AF_INET;
        address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
        socklen_t size = sizeof address;
        bind(listener, reinterpret_cast<sockaddr*>(&address), size);
        listen(listener, 8);
        getsockname(listener, reinterpret_cast<sockaddr*>(&address), &size);
        port = ntohs(address.sin_port);
        thread = std::jthread([this] { Serve(); });
    }
    // The order matters: the flag is set first, then the shutdowns wake a thread waiting in accept
    // or recv, and the listener is closed only after the thread has ended.
    ~SmallServer()
    {
        hasClosed = true;
        shutdown(listener, SHUT_RDWR);
        shutdown(visitor, SHUT_RDWR); // who came but never asked would keep it open
        thread.join();
        close(listener);
    }
    std::string At(const std::string& path) const { return "http://127.0.0.1:" + std::to_string(port) + path; }

private:
    bool HasVisitor()
    {
        visitor = accept(listener, nullptr, nullptr);
        return visitor >= 0;
    }

    void Serve()
    {
        // A continue in the body also passes through the close here. The loop ends when accept
        // fails, as it does once the listener is shut down.
        for (; HasVisitor(); close(visitor.exchange(-1)))
        {
            if (hasClosed)
                continue;
            std::string request;
            char part[1024];
            while (request.find("\r\n\r\n") == request.npos)
            {
                ssize_t count = recv(visitor, part, sizeof part, 0);
                if (count <= 0)
                    break;
                request.append(part, size_t(count));
            }
            if (request.size() < 4)
                continue;
            // Expects a method of three letters: in "GET /count HTTP/1.1" the next space is at 10,
            // so 6 characters from 4 on give "/count".
            std::string path = request.substr(4, request.find(' ', 4) - 4);
            // A path without an entry yields an empty text and so is never answered.
            std::string answer = path == "/echo" ? "HTTP/1.1 200 OK\r\n\r\n" + request : answers[path];
            if (answer.empty()) // never answers
                recv(visitor, part, sizeof part, 0);
            else
                send(visitor, answer.data(), answer.size(), MSG_NOSIGNAL);
        }
    }

    Answers answers;
    int listener = socket(AF_INET, SOCK_STREAM | SOCK_CLOEXEC, 0);
    std::atomic<int> visitor = -1;
    std::atomic<bool> hasClosed = false;
    int port = 0;
    std::jthread thread;
};
