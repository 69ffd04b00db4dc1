/*
 * Builds what a character's profile may share and hands it to the phone's share sheet together
 * with the player's invitation link. ShareContent makes sure of the link first, then
 * ShowShareSheet joins text, link and picture and reports the outcome to analytics. The link is a
 * static string, so later calls reuse it without waiting.
 */
#include "game/Characters/ContentSharingController.h"

#include "game/AssetBundles/ContentMessage.h"
#include "game/Characters/CharacterProfilesSharingConfig.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/StringExtensions.h"
#include "game/Game.h"
#include "game/Utils/Tirvo.h"
#include "services/InstallTracker.h"
#include "services/Sharing.h"

ContentSharingOptions ContentSharingOptions::Of(CharacterInfo& character) {
    // A configuration that names neither kind of text or picture leaves that part empty, and
    // ShowShareSheet copes with both.
    const auto& config = CharacterProfilesSharingConfig::Current();
    ContentSharingOptions options;
    if (config.characterDescriptionSharingType == CharacterDescriptionSharingType::Long)
        options.body = character.DescLong;
    if (config.characterDescriptionSharingType == CharacterDescriptionSharingType::Short)
        options.body = character.DescShort;
    if (config.characterImageSharingType == CharacterImageSharingType::Avatar) options.image = character.TryGetAvatar();
    if (config.characterImageSharingType == CharacterImageSharingType::Icon) options.image = character.TryGetIcon();
    options.body = ReplaceSpriteNameTagsToEmojiUnicode(options.body);
    return options;
}

// Both parameters are taken by value, because the coroutine still needs them after it has waited.
Task<> ContentSharingController::ShareContent(ContentSharingOptions options,
                                              AnalyticsController::Parameters eventParameters) {
    // The counter is shared by all calls. With two taps during the wait, the first holds 1 and
    // finds 2 afterwards, so it ends silently while the second goes on.
    static int requests = 0;
    const int request = ++requests;
    if (UserInviteLink.empty()) co_await GenerateUserInviteLink();
    // While the link is on its way, the player may have tapped again: then only the last tap opens a sheet.
    if (!UserInviteLink.empty() && request == requests) co_await ShowShareSheet(options, eventParameters);
}

Task<> ContentSharingController::GenerateUserInviteLink() {
    try {
        KVODAppsFlyer& tracker = Services::InstallTracker();
        UserInviteLink = co_await tracker.GenerateUserInviteLink(
            {.ReferrerCustomerId = tracker.CustomerUserID(),
             .BrandDomain = CharacterProfilesSharingConfig::Current().brandDomain});
    } catch (const std::exception& error) {
        // The error ends here, so the caller sees a failure only as a link that is still empty.
        Tirvo::LogError(fmt::format("AppsFlyer invite link generation failed with error: {}", error.what()),
                        LogChannel);
    }
}

Task<> ContentSharingController::ShowShareSheet(ContentSharingOptions options,
                                                AnalyticsController::Parameters eventParameters) {
    AnalyticsController& analytics = *Game::AnalyticsController();
    analytics.SendEvent("social_network_char_share_start", eventParameters);
    // Without a body the link stands alone, so the text doesn't open with an empty line.
    Sharing::Content content{.Text = options.body.empty() ? UserInviteLink : options.body + "\n" + UserInviteLink};
    if (options.image) content.Jpeg = options.image->Picture->Read().EncodeJpeg();
    const Sharing::Result result = co_await Services::Sharing().ShowShareSheet(std::move(content));
    // A cancelled sheet leaves only the start event behind.
    if (result.IsCancelled) co_return;

    analytics.SendEvent("af_invite", AnalyticsOptions::AppsflyerEvent, eventParameters);
    analytics.SendEvent("social_network_char_share", eventParameters);
    if (result.SavedIn.empty()) co_return;
    // Only a result that names a folder gets this popup, and the task ends without waiting for it.
    ContentMessage::Show({.SubType = "SharedToFolderPopup",
                          .Header = "share_saved_title",
                          .Body = "share_saved_text",
                          .Yes = {"popup_OK_button", {}},
                          .Pairs = {{"folder", result.SavedIn}},
                          .IsError = false})
        .Forget();
}
