/*
 * Gathers data about the phone, the game and the player, and opens a mail with them or, if that
 * fails, a popup with the support's address. SendFeedback starts the coroutine Send without
 * waiting for it, and the shared flag `_sending` makes further calls do nothing until it ends.
 * Send waits for the region and the network address before it reads the rest. Both lookups give
 * NotAvailable for an empty result, so their lines stay in the mail.
 */
#include "game/FeedbackSender.h"

#include "engine/Assets/Resources.h"
#include "engine/Core/RecordJson.h"
#include "game/Game.h"
#include "game/Helpers/General.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Network/Client.h"
#include "game/Player/Player.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "game/Storage/MetadataStorage.h"
#include "game/Utils/EmailController.h"
#include "services/Services.h"

#include <arpa/inet.h>
#include <fmt/format.h>
#include <netdb.h>
#include <unistd.h>

namespace {

/// The addresses come from the build's settings.
struct SupportMail {
    std::string SupportEmailGP;
    std::string SupportEmailIOS;
    RECORD(SupportMail, SupportEmailGP, SupportEmailIOS)
};

std::string Recipient() {
    const auto addresses = FromJson<SupportMail>(ParseJson(Resources::ReadText("Settings/SupportMail")));
#ifdef __ANDROID__
    return addresses.SupportEmailGP;
#else
    return addresses.SupportEmailIOS;
#endif
}

/// Also resets the flag when the scene ends while a mail is being prepared.
struct Hold {
    explicit Hold(bool& flag) : _flag(flag) { flag = true; }
    // The destructor of a copy would reset the flag while the original still holds it.
    Hold(const Hold&) = delete;
    ~Hold() { _flag = false; }

private:
    bool& _flag;
};

}  // namespace

void FeedbackSender::SendFeedback(std::string_view feedbackSource) {
    // This is where the flag is checked; Send sets it without looking. The source is copied,
    // because the caller's text may be gone while the coroutine still waits.
    if (!_sending) Send(std::string(feedbackSource)).Forget();
}

Task<> FeedbackSender::Send(std::string feedbackSource) {
    // Lives as long as the coroutine, so the flag is also reset after an error.
    const Hold hold(_sending);
    const std::string region = co_await TryGetRegion();
    const std::string networkId = co_await TryGetNetworkId();
    const Device& device = Services::Device();
    // Read after both waits, so no pointer to the account is held across them. It can be null,
    // which the lines below allow for.
    const MetadataStorage* account = Game::MetadataStorage();
    // The player's own id, which stays the same on another phone.
    const std::string userId = Game::Player() ? Game::Player()->UserId() : device.UniqueId();
    std::string details = fmt::format("OS: {}\n", device.SystemName());
    details += fmt::format("Build version: {} #{}\n", device.AppVersion(), General::GetBuildNumber());
    details += fmt::format("Device model: {}\n", device.Model());
    details += fmt::format("User ID: {}\n", userId);
    details +=
        fmt::format("Linked account: {}\n",
                    SsaSnInfo::GetSocialNetworkTypeName(account ? account->socialNetworkType() : SsaSNType::NONE));
    details += fmt::format("Backend ID: {}\n", account ? account->userId() : NotAvailable);
    details += fmt::format("System Language: {}\n", device.SystemLanguage());
    details += fmt::format("App Language: {}\n", Game::LocalizationManager()->CurrentLanguageCode());
    details += fmt::format("Feedback Source: {}\n", feedbackSource);
    details += fmt::format("Region: {}\n", region);
    details += fmt::format("Network ID: {}\n", networkId);

    const bool isFromLoader = feedbackSource == AppConfigLoaderSource;
    if (EmailMessaging::EmailController::SendMessage(isFromLoader ? EmailSubjectAppConfigLoader : EmailSubject,
                                                     fmt::format("{}\n\n{}", EmailBody, details), {Recipient()}))
        co_return;
    UniversalPopUpView& popup = UniversalPopUpView::Create(UniversalPopUpView::NoSubType);
    popup.ShowErrorPopup(Localize("support_no_mail", {{"address", Recipient()}, {"id", userId.substr(0, 8)}}),
                         Localize("popup_OK_button"), {}, Localize("error_email_us"));
    // Waiting here keeps `_sending` set, so no second mail is prepared through SendFeedback while
    // the popup is open.
    co_await popup.ClosedAsync();
}

Task<std::string> FeedbackSender::TryGetRegion() {
    if (!Game::Client()) co_return NotAvailable;
    const ConfigServerData answer = co_await Game::Client()->GetConfigServerData();
    // An empty country code is treated like a missing client.
    co_return answer.countryCode.empty() ? NotAvailable : answer.countryCode;
}

Task<std::string> FeedbackSender::TryGetNetworkId() {
    // On another thread, because the lookup may take long.
    const std::string address = co_await Tasks::OnWorker([] { return TryGetLocalIPAddress(); });
    // An empty address must not reach MangleIpParts, which would make "000" of it.
    co_return address.empty() ? NotAvailable : MangleIpParts(address);
}

/// The first IPv4 address, or "".
std::string FeedbackSender::TryGetLocalIPAddress() {
    // The zeros and the byte held back in the call end the name even if gethostname cuts a long
    // one without a final zero.
    char name[256] = "";
    addrinfo wanted{};
    // Asking for IPv4 alone is what makes the cast to sockaddr_in below valid.
    wanted.ai_family = AF_INET;
    addrinfo* found = nullptr;
    if (gethostname(name, sizeof(name) - 1) != 0 || getaddrinfo(name, nullptr, &wanted, &found) != 0) return "";
    char address[INET_ADDRSTRLEN] = "";
    inet_ntop(AF_INET, &reinterpret_cast<const sockaddr_in*>(found->ai_addr)->sin_addr, address, sizeof(address));
    // The list can go now, because inet_ntop has written the address into the local buffer.
    freeaddrinfo(found);
    return address;
}

/// "192.168.1.5" becomes "192016800010005": three digits for each part, separated by zeros.
std::string FeedbackSender::MangleIpParts(std::string_view address) {
    std::string mangled;
    int part = 0;
    for (const char letter : fmt::format("{}.", address)) {
        if (letter != '.') {
            part = part * 10 + (letter - '0');
            continue;
        }
        mangled += fmt::format("{}{:03}", mangled.empty() ? "" : "0", part);
        part = 0;
    }
    return mangled;
}
