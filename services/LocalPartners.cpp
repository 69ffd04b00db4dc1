/*
 * Writes what the game reports to its partners into their diaries, one entry for each call. Init
 * and InviteLink write nothing.
 */
#include "services/LocalPartners.h"

#include <fmt/format.h>

void LocalSocialNetwork::Init(std::function<void()> onComplete) {
    // Set before the callback, so that IsInitialized is already true inside it.
    _isInitialized = true;
    onComplete();
}

void LocalSocialNetwork::ActivateApp() {
    _diary.Write({{"event", "activate"}});
}

void LocalSocialNetwork::LogPurchase(float amount, const std::string& currency, const Parameters& parameters) {
    _diary.Write({{"event", "purchase"}, {"amount", amount}, {"currency", currency}, {"parameters", parameters}});
}

void LocalPublisher::Start() {
    _diary.Write({{"event", "start"}});
}

void LocalPublisher::SetUserId(const std::string& userId) {
    _userId = userId;
    _diary.Write({{"user", userId}});
}

void LocalPublisher::NoteAd(const Json& ad) {
    _diary.Write({{"event", "ad loaded"}, {"ad", ad}});
}

void LocalAttribution::TrackEvent(const std::string& name, const Json& parameters) {
    _diary.Write({{"event", name}, {"parameters", parameters}});
}

std::string LocalAttribution::InviteLink(const std::string& referrerUserId, const std::string& brandDomain) {
    // The link is given to strangers, so it doesn't contain the player's id.
    const auto code = static_cast<std::uint32_t>(std::hash<std::string>()(referrerUserId));
    // The code is padded with zeros to eight hexadecimal digits: 42 becomes 0000002a. It is
    // derived from the id alone, so the same player gets the same code again within a run of the
    // program.
    return fmt::format("https://{}/invite/{:08x}", brandDomain.empty() ? "halvoria.example" : brandDomain, code);
}
