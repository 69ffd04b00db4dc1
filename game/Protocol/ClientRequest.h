#pragma once

#include "engine/Core/RecordJson.h"
#include "game/Protocol/INetworkClient.h"
#include "game/Protocol/NetworkException.h"
#include "game/Utils/Guid.h"

#include <fmt/format.h>

/// Bytes that a request carries as a file.
struct Binary {
    std::string Bytes;
};

/// Declares the endpoint, the path and the members of a request:
///
///     struct InstallRequest : ClientRequest<SsaRestInstallResult> {
///         std::string deviceId;
///         REQUEST(InstallRequest, Synchronization, "sync/install", deviceId)
///     };
///
/// A member that may be missing is a `std::optional`; an empty text counts as missing.
#define REQUEST(Class, To, Method, ...)                                                                    \
    RECORD(Class, __VA_ARGS__)                                                                             \
    ::Endpoint endpoint() const override {                                                                 \
        return ::Endpoint::To;                                                                             \
    }                                                                                                      \
    std::string method() const override {                                                                  \
        return Method;                                                                                     \
    }                                                                                                      \
    void AddOwnFields(RequestFields& fields) const override {                                              \
        ForEachMember(*this, [&](const char* name, const auto& value) { AddField(fields, name, value); }); \
    }

/// The base of all requests.
class RequestBase {
public:
    virtual ~RequestBase() = default;
    virtual Endpoint endpoint() const = 0;
    virtual std::string method() const = 0;

    /// The studio answers a repeated request with the same id as it did before, and changes nothing.
    std::string _reqId = NewGuid();
    void UpdateRequestId() { _reqId = NewGuid(); }

    /// Raises an error that names the member when something is missing.
    RequestFields GetFields() const;

protected:
    virtual void AddOwnFields(RequestFields& fields) const = 0;
    virtual void AddToken(RequestFields&) const {}

    template <class T>
    static void AddField(RequestFields& fields, const char* name, const T& value);
};

/// A request to the studio. `T` is the record of its answer.
template <class T>
class ClientRequest : public RequestBase {
public:
    /// The request may be changed or destroyed as soon as this returns.
    Task<T> SendAsync(INetworkClient& client) const {
        const std::string answer = co_await client.SendRequest(endpoint(), method(), GetFields());
        co_return Read(answer);
    }

private:
    static T Read(const std::string& answer);
};

/// A request that needs the account's token.
template <class T>
class ClientRequestWithToken : public ClientRequest<T> {
public:
    std::string ssaToken;

protected:
    void AddToken(RequestFields& fields) const override { RequestBase::AddField(fields, "ssaToken", ssaToken); }
};

// ---------------------------------------------------------------------------------------------------------------------

template <class T>
void RequestBase::AddField(RequestFields& fields, const char* name, const T& value) {
    if constexpr (requires { value.has_value(); }) {
        if (value) AddField(fields, name, *value);
    } else if constexpr (std::same_as<T, Binary>) {
        if (value.Bytes.empty()) throw Error(fmt::format("the request has no {}", name));
        fields.Binaries.emplace_back(name, value.Bytes);
    } else if constexpr (std::same_as<T, std::string>) {
        if (value.empty()) throw Error(fmt::format("the request has no {}", name));
        fields.Texts.emplace_back(name, value);
    } else if constexpr (std::same_as<T, bool>) {
        fields.Texts.emplace_back(name, value ? "True" : "False");
    } else if constexpr (IsNamedEnum<T>) {
        fields.Texts.emplace_back(name, NameOf(value));
    } else {
        fields.Texts.emplace_back(name, WriteJson(value));
    }
}

template <class T>
T ClientRequest<T>::Read(const std::string& answer) {
    Json json;
    try {
        json = ParseJson(answer);
        if (!json.is_null()) return FromJson<T>(json);
    } catch (const Error&) {
        // For example the HTML page of a captive portal.
        std::throw_with_nested(NetworkException("The answer can't be read"));
    }
    throw Error("No result for request, but no specific exception was raised for some reason");
}
