#include "game/Utils/EmailController.h"

#include "services/Services.h"

#include <fmt/format.h>
#include <fmt/ranges.h>

namespace EmailMessaging {

bool EmailController::SendMessage(std::string_view subject, std::string_view body,
                                  const std::vector<std::string>& recipients) {
    return Services::Device().OpenUrl(
        fmt::format("mailto:{}?subject={}&body={}", fmt::join(recipients, ","), EscapeURL(subject), EscapeURL(body)));
}

/// Encodes a text for a web address. A blank becomes "%20", because mail programs would show a plus.
std::string EmailController::EscapeURL(std::string_view text) {
    static constexpr std::string_view plain = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_.~";
    std::string escaped;
    for (const char letter : text) {
        if (plain.find(letter) != std::string_view::npos) {
            escaped += letter;
        } else {
            escaped += fmt::format("%{:02X}", static_cast<unsigned char>(letter));
        }
    }
    return escaped;
}

}  // namespace EmailMessaging
