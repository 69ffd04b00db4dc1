#pragma once

#include "engine/Core/Task.h"

#include <string>
#include <string_view>

/// Prepares a mail to the support with data about the phone and the player. The player can read all of it, and sends it
/// with the phone's mail program.
class FeedbackSender {
public:
    /// The places of the game from which the player can write.
    static constexpr std::string_view AppConfigLoaderSource = "app_config_loader";
    static constexpr std::string_view StartSource = "start";
    static constexpr std::string_view SettingsSource = "settings";
    static constexpr std::string_view RateUsSource = "rate_us";

    static constexpr std::string_view EmailSubject = "Halvoria";
    static constexpr std::string_view EmailSubjectAppConfigLoader = "Halvoria app_config_loader";
    static constexpr std::string_view EmailBody = "Hi Halvoria team! Here's a reason I'm writing to you:\n";
    static constexpr const char* NotAvailable = "Not available";

    /// Returns at once. Does nothing while another mail is being prepared.
    static void SendFeedback(std::string_view feedbackSource);
    /// Ends when the mail is open or, without a mail program, when the player has closed the support's address.
    static Task<> Send(std::string feedbackSource);

    /// The country of the player's internet address, according to the servers.
    static Task<std::string> TryGetRegion();
    /// The phone's address in its local network, in a form that can't be mistaken for an internet address.
    static Task<std::string> TryGetNetworkId();

private:
    static std::string TryGetLocalIPAddress();
    static std::string MangleIpParts(std::string_view address);

    static inline bool _sending = false;
};
