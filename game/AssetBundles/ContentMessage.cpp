/*
 * Translates a message's keys and shows it in the popup that fits: error or plain, with one button
 * or two. The task lasts until the popup has closed, so awaiting it holds up the caller.
 */
#include "game/AssetBundles/ContentMessage.h"

#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/PopUps/UniversalPopUpView.h"

// An empty key skips the lookup and stays empty, which ShowPopup uses to tell whether there is a
// second button.
static std::string TextOf(std::string_view key, const std::vector<LocPair>& pairs = {}) {
    return key.empty() ? "" : Localize(key, pairs);
}

static Task<> ShowPopup(ContentMessage message) {
    const std::string header = TextOf(message.Header), body = TextOf(message.Body, message.Pairs);
    const std::string yes = TextOf(message.Yes.Text), no = TextOf(message.No.Text);
    UniversalPopUpView& popup = UniversalPopUpView::Create(message.SubType);
    if (message.IsError && no.empty()) {
        popup.ShowErrorPopup(body, yes, message.Yes.Action, header);
    } else if (message.IsError) {
        popup.ShowErrorPopupTwoButtons(body, no, message.No.Action, yes, message.Yes.Action, header);
    } else if (no.empty()) {
        popup.ShowMessagePopupSingleButton(body, UniversalPopUpView::ButtonType::YesShort, yes, message.Yes.Action,
                                           header);
    } else {
        popup.ShowMessagePopupTwoButtons(body, no, message.No.Action, yes, message.Yes.Action, header);
    }
    popup.IsNeedCloseOnButtonClick = message.ClosesOnPress;
    co_await popup.ClosedAsync();
}

// Kept in a replaceable function object, so callers go through Show and not through ShowPopup
// directly.
std::function<Task<>(ContentMessage)> ContentMessage::Show = ShowPopup;
