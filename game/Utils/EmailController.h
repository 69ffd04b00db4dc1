#pragma once

#include "engine/Core/Event.h"

#include <string>
#include <string_view>
#include <vector>

namespace EmailMessaging {

enum class EmailMessageSendResult { None = -1, Cancelled = 0, Saved = 1, Sent = 2, Failed = 3 };

/// Opens the phone's mail program with a prepared mail, which the player can send.
class EmailController {
public:
    /// Raised only on phones that show the mail inside the game.
    static inline Event<EmailMessageSendResult> OnSendingEmailFinishedWithResult;

    /// False on a phone without a mail program.
    static bool SendMessage(std::string_view subject, std::string_view body,
                            const std::vector<std::string>& recipients);

private:
    static void SendEmailCallback(EmailMessageSendResult result) { OnSendingEmailFinishedWithResult(result); }
    static std::string EscapeURL(std::string_view text);
};

}  // namespace EmailMessaging
