/*
 * Holds a new player at a question about the download size until the answer is yes. Outside the
 * first session, or without an enabled configuration, the start goes on at once.
 */
#include "game/AssetBundles/InternetTrafficPopupManager.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

static constexpr const char* TrafficPopupConfigKey = "internet_traffic_popup_config";
static const ConfigRecord<InternetTrafficPopupConfig> record(TrafficPopupConfigKey);

Task<> InternetTrafficPopupManager::ShowPopupIfNeeded() {
    if (!_isFirstSession) co_return;
    const auto config = _remoteConfig.GetObject<InternetTrafficPopupConfig>(TrafficPopupConfigKey);
    if (!config || !config->isEnabled) co_return;

    for (;;) {
        // Declared inside the loop, so each round starts from "no". The button's lambda writes to
        // it by reference, which works because this round's variables live on while the popup is
        // awaited.
        bool isApproved = false;
        ContentMessage question{.SubType = "InternetTrafficConfirmPopup", .Body = "update_ios_desc", .IsError = false};
        question.Pairs = {{"size", config->megabytesToDownload}};
        question.No.Text = "cancel_button";
        question.Yes = {"button_download", [&] { isApproved = true; }};
        co_await ContentMessage::Show(std::move(question));
        if (isApproved) co_return;

        ContentMessage warning{.SubType = "GameWontStartPopup", .Body = "update_ios_warning", .IsError = false};
        warning.Yes.Text = "popup_OK_button";
        co_await ContentMessage::Show(std::move(warning));
    }
}
