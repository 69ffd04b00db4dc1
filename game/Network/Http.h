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
    std::string Beginning;               ///< of the answer, if it is known; only the rest is asked for

    static inline double DefaultConnectTimeout = 20;
    static inline double DefaultTimeout = 30;
};

enum class HttpState { Finished, Failed, Aborted, ConnectionTimedOut, TimedOut };

/// The result of a request. It may hold a large download, so it can only be moved.
struct HttpResponse {
    HttpState State = HttpState::Aborted;
    std::string Problem;  ///< when it failed
    int Status = 0;
    std::string Reason;  ///< the text of the status
    std::string Body;
    std::size_t Received = 0;  ///< bytes of the body, without a beginning that was known

    HttpResponse() = default;
    HttpResponse(HttpResponse&&) = default;
    HttpResponse& operator=(HttpResponse&&) = default;

    bool HasTimedOut() const { return State == HttpState::ConnectionTimedOut || State == HttpState::TimedOut; }
    bool IsSuccess() const { return State == HttpState::Finished && Status / 100 == 2; }
};

/// Sends requests to web servers, on a thread of its own, and several at once for each server.
class Http {
public:
    /// Allows requests without encryption, but only to this machine.
    static inline bool AllowsPlainHttp = false;

    /// Raises an error only for an address that isn't allowed. The request ends when the caller is destroyed.
    static Task<HttpResponse> Send(HttpRequest request, CancellationToken token = {});
    /// The address of a path below `root`. Raises an error when the path leads out of it.
    static std::string Join(const std::string& root, const std::string& path);
};
