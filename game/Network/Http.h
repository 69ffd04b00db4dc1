#pragma once

#include "engine/Core/Task.h"

#include <string>
#include <string_view>
#include <vector>

struct FormPart {
    std::string Name;
    std::string Content;
    std::string Type;
    std::string FileName;  ///< "" for a plain value
};

struct HttpRequest {
    std::string Url;
    std::vector<FormPart> Form;  ///< makes it a POST
    double ConnectTimeout = DefaultConnectTimeout;
    double Timeout = DefaultTimeout;     ///< for all of it, in seconds
    std::size_t LongestBody = 64 << 20;  ///< of the answer, in bytes; a longer one is a failure

    static inline double DefaultConnectTimeout = 20;
    static inline double DefaultTimeout = 30;
};

enum class HttpState { Finished, Failed, Aborted, ConnectionTimedOut, TimedOut };

/// How a request ended. It may hold a large download and is handed on, never copied.
struct HttpResponse {
    HttpState State = HttpState::Aborted;
    std::string Problem;  ///< when it failed
    int Status = 0;
    std::string Reason;  ///< the words beside the status
    std::string Body;

    HttpResponse() = default;
    HttpResponse(HttpResponse&&) = default;
    HttpResponse& operator=(HttpResponse&&) = default;

    bool HasTimedOut() const { return State == HttpState::ConnectionTimedOut || State == HttpState::TimedOut; }
    bool IsSuccess() const { return State == HttpState::Finished && Status / 100 == 2; }
};

/// Requests to web servers. They travel on a thread of their own, several at once for each server.
class Http {
public:
    /// Without encryption only this machine can be asked, and only when this is set.
    static inline bool AllowsPlainHttp = false;

    /// Raises an error only when the address can't be asked at all. Whoever is gone before the answer calls it off.
    static Task<HttpResponse> Send(HttpRequest request, CancellationToken token = {});
    /// The address of something below a root. Raises an error when the path leads elsewhere.
    static std::string Join(const std::string& root, const std::string& path);
};
