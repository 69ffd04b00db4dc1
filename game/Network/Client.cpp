/*
 * Turns the game's calls into HTTP requests and failed answers into exceptions. Server calls and
 * bundle addresses first wait for the shared configuration task, while `GetStringAsync` goes
 * straight to the address it is given. Bundle downloads also use state that outlasts a call:
 * failures counted per address, and partial bodies kept by suffix. The next download reads both,
 * to choose its address and to continue where the last one stopped.
 */
#include "game/Network/Client.h"

#include "game/Network/Http.h"
#include "game/Network/ServerEnvironment.h"
#include "game/Protocol/ConfigServerUtils.h"
#include "game/Protocol/ProtocolUtils.h"

namespace {

constexpr int MostSends = 5;
constexpr double SecondsBetweenSends = 3;

struct ErrorResponseParameters {
    std::string code;
    std::string substatus;
    RECORD(ErrorResponseParameters, code, substatus)
};

// Text parts carry no file name, which makes them plain values. A binary field named "save" is
// sent as the file "save.dat".
std::vector<FormPart> MakeForm(RequestFields fields) {
    std::vector<FormPart> form;
    for (auto& [name, text] : fields.Texts)
        form.push_back({name, std::move(text), "text/plain; charset=utf-8", ""});
    for (auto& [name, bytes] : fields.Binaries)
        form.push_back({name, std::move(bytes), "application/octet-stream", name + ".dat"});
    return form;
}

// Only a finished answer carries words from the server. Other failures become "No internet",
// without a code.
NetworkException RefusalOf(HttpResponse response) {
    if (response.State != HttpState::Finished) return NetworkException("No internet");
    ErrorResponseParameters parameters;
    try {
        ReadJson(response.Body, parameters);
    } catch (const Error&) {
        parameters = {};  // an error without a code is still one
    }
    // The code has been parsed by now, so the body can be moved out as the message.
    return NetworkException(std::move(response.Body), std::move(parameters.code));
}

/// The error text for a failed download.
std::string DescribeFailure(const HttpResponse& response) {
    switch (response.State) {
        case HttpState::Finished:
            return fmt::format("Network Error {}:{}:(binary)", response.Status, response.Reason);
        case HttpState::Failed:
            return "Request Finished with Error! " + response.Problem;
        case HttpState::Aborted:
            return "Request Aborted!";
        case HttpState::ConnectionTimedOut:
            return "Connection Timed Out!";
        case HttpState::TimedOut:
            return "Processing the request Timed Out!";
    }
    return "";
}

}  // namespace

Client::Client(const INetworkConfiguration& configuration) : _configuration(configuration) {}

Task<ConfigServerData> Client::GetConfigServerData() {
    // A running task is returned as it is, so calls at the same time share one request. Only a
    // failed one is replaced.
    if (!_configServerData || _configServerData.HasFailed())
        _configServerData = ConfigServerUtils::GetConfig(*this, _configuration, ServerEnvironment::IsCodeEnvironment(),
                                                         ServerEnvironment::ServerEnvironmentNameString());
    return _configServerData;
}

Task<std::int64_t> Client::GetServerTime() {
    const ConfigServerData config = co_await GetConfigServerData();
    co_return config.timestamp;
}

Task<std::string> Client::SendRequest(Endpoint endpoint, std::string method, RequestFields fields) {
    const ConfigServerData config = co_await GetConfigServerData();
    HttpRequest request{.Url = config.GetEndpointURL(endpoint) + "/" + method, .Form = MakeForm(std::move(fields))};
    // The first send counts, so there are at most five sends with four pauses, 12 seconds of
    // waiting in between. `request` is passed as a copy because the next round needs it again.
    for (int sends = 1;; ++sends) {
        HttpResponse response = co_await Http::Send(request);
        if (response.IsSuccess()) co_return std::move(response.Body);
        if (!response.HasTimedOut() || sends == MostSends) throw RefusalOf(std::move(response));
        co_await Tasks::Delay(SecondsBetweenSends);
    }
}

Task<std::string> Client::GetStringAsync(std::string url) {
    HttpRequest request{.Url = std::move(url)};
    HttpResponse response = co_await Http::Send(std::move(request));
    if (response.IsSuccess()) co_return std::move(response.Body);
    // Without an answer there is no status to report, so the state is described instead. A
    // finished refusal gives its status as the code, such as "404".
    if (response.State != HttpState::Finished) throw NetworkException(DescribeFailure(response));
    throw NetworkException(response.Reason, std::to_string(response.Status));
}

Task<std::string> Client::BundlesCloudUrl(std::string suffix) {
    const ConfigServerData config = co_await GetConfigServerData();
    co_return Http::Join(config.bundleCloudRoot + "/" + ProtocolUtils::GetPlatform(), suffix);
}

Task<std::string> Client::BundlesCloudUrlAlt(std::string suffix) {
    const ConfigServerData config = co_await GetConfigServerData();
    co_return Http::Join(config.bundleCloudRootAlt + "/" + ProtocolUtils::GetPlatform(), suffix);
}

double Client::MainCDNRequestsTimeout() const {
    // This can't wait for the configuration, so it reads the value only from a task that has
    // succeeded. Until then, and for a setting of 0 or less, the default of 20 seconds holds.
    const bool isKnown = _configServerData.IsDone() && !_configServerData.HasFailed();
    const int seconds = isKnown ? _configServerData.Get().switchAltTimeoutSec : 0;
    return seconds > 0 ? seconds : DefaultMainCDNRequestsTimeoutSec;
}

static NetworkException WithStatus(NetworkException failure, const HttpResponse& response) {
    if (response.State == HttpState::Finished) failure.code = std::to_string(response.Status);
    return failure;
}

Task<BundleRef> Client::DownloadAndSaveAssetBundle(std::string urlSuffix, SaveStep processResponse) {
    // With three failures at the main address and none at the other, 3 - 0 reaches the limit and
    // the other is used. One failure there makes it 3 - 1 = 2, and the next download tries the
    // main address again.
    const bool altCdn = _defaultCdnErrors - _altCdnErrors >= AltCdnModeErrorsDelta;
    const Task<std::string> url = altCdn ? BundlesCloudUrlAlt(urlSuffix) : BundlesCloudUrl(urlSuffix);
    const HttpResponse response = co_await MakeRequestGen(co_await url, altCdn, urlSuffix);
    BundleRef bundle;
    try {
        // Opening gets a copy of the bytes, because `processResponse` still needs the body
        // afterwards.
        bundle = co_await Bundle::OpenAsync(std::vector<std::uint8_t>(response.Body.begin(), response.Body.end()));
    } catch (const Error& error) {
        // An unusable body counts against its address like a failed request. Nesting keeps the
        // original error reachable.
        std::throw_with_nested(
            WithStatus(CountFailure(altCdn, fmt::format("The download can't be used: {}", error.what())), response));
    }
    co_await processResponse(bundle, response.Body, response.Received);
    co_return bundle;
}

Task<HttpResponse> Client::MakeRequestGen(std::string url, bool altCdn, std::string urlSuffix) {
    HttpRequest request{.Url = std::move(url)};
    if (!altCdn) request.Timeout = MainCDNRequestsTimeout();
    // Taking the entry out means that a success or a refusal leaves nothing behind. The key is the
    // suffix, not the address, so a download can continue at the other address.
    if (const auto beginning = _beginnings.extract(urlSuffix)) request.Beginning = beginning.mapped();
    HttpResponse response = co_await Http::Send(request);
    if (response.IsSuccess()) co_return response;
    if (response.State != HttpState::Finished) {
        // The body already includes the earlier beginning if the server sent only the rest: 1000
        // known bytes and 500 new ones are kept as 1500. If nothing usable came, the old beginning
        // is put back.
        const bool hasMore = response.Status / 100 == 2 && !response.Body.empty();
        _beginnings[urlSuffix] = hasMore ? response.Body : request.Beginning;
    }
    throw WithStatus(CountFailure(altCdn, DescribeFailure(response)), response);
}

NetworkException Client::CountFailure(bool altCdn, std::string description) {
    ++(altCdn ? _altCdnErrors : _defaultCdnErrors);
    return NetworkException(std::move(description));
}
