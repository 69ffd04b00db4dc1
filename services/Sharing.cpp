#include "services/Sharing.h"

#include "engine/Core/Files.h"

#include <filesystem>
#include <fmt/format.h>

Task<std::string> LocalSharing::GenerateUserInviteLink(std::string referrerUserId, std::string brandDomain) {
    // The link goes to strangers, so it doesn't spell out who the player is.
    const auto code = static_cast<std::uint32_t>(std::hash<std::string>()(referrerUserId));
    co_return fmt::format("https://{}/invite/{:08x}", brandDomain.empty() ? "halvoria.example" : brandDomain, code);
}

Task<Sharing::Result> LocalSharing::ShowShareSheet(Content content) {
    std::filesystem::remove_all(_folder);
    std::filesystem::create_directories(_folder);
    Files::Write(_folder + "/message.txt", content.Text);
    if (!content.Jpeg.empty())
        Files::Write(_folder + "/picture.jpg", std::string(content.Jpeg.begin(), content.Jpeg.end()));
    co_return Result{.SavedIn = _folder};
}
