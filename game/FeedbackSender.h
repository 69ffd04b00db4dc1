#pragma once

#include "engine/Core/Task.h"

#include <string>
#include <string_view>

/// Prepares a mail to the studio's support, with what helps to find the player's trouble. The player sees all of it,
/// and sends it from the phone's mail program.
class FeedbackSender {
public:
    static constexpr const char* LogChannel = "FeedbackSender";
    /// From where in the game the player writes.
    static constexpr std::string_view AppConfigLoaderSource = "app_config_loader";
    static constexpr std::string_view StartSource = "start";
    static constexpr std::string_view SettingsSource = "settings";
    static constexpr std::string_view RateUsSource = "rate_us";

    static constexpr std::string_view EmailSubject = "Halvoria";
    static constexpr std::string_view EmailSubjectAppConfigLoader = "Halvoria app_config_loader";
    static constexpr std::string_view EmailBody = "Hi Halvoria team! Here's a reason I'm writing to you:\n";
    static constexpr const char* NotAvailable = "Not available";

    /// Returns at once; while one mail is being prepared, another one isn't begun.
    static void SendFeedback(std::string_view feedbackSource);

    /// The country from which the studio's servers see the player.
    static Task<std::string> TryGetRegion();
    /// The phone's address in its own network, written so that it can't be mistaken for one on the internet.
    static Task<std::string> TryGetNetworkId();

private:
    static Task<> Send(std::string feedbackSource);
    static std::string TryGetLocalIPAddress();
    static std::string MangleIpParts(std::string_view address);

    static inline bool _sending = false;
};
