/*
 * Opens the popups of a chat, some at once and some after a pause. The delayed ones share
 * ShowAfterPause, which blocks the input, waits until the chat is awake and then runs the callback
 * it was given. The character and the art stored by Init go into the popups about the character,
 * so Init has to run before those. The error popup and the language proposal are static and need
 * none of this state.
 */
#include "game/Chat/ChatComponents/ChatPopupHelper.h"

#include "game/Chat/ChatBottomControls/ChatBottomMenu.h"
#include "game/Chat/ChatComponents/ChatInputBlocker.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/DataClasses/Chat/ChatSettings.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsContinuationController.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Localization/LanguageChangeProposalManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/Chat/BlowAKissTutorPopup.h"
#include "game/PopUps/ChatWentOfflinePopup/CharWentOfflinePopup.h"
#include "game/PopUps/Notices/LanguageChangeProposalPopup.h"
#include "game/PopUps/UniversalPopUpView.h"

REGISTER_COMPONENT(ChatPopupHelper)

void ChatPopupHelper::Init(CharacterInfo& characterInfo, SpriteRef characterArt) {
    // Keeps a reference and not a copy, so the popups read the character as it is when they open.
    _characterInfo = &characterInfo;
    _characterArt = std::move(characterArt);
}

void ChatPopupHelper::ShowErrorPopup() {
    UniversalPopUpView::Create(UniversalPopUpView::ChatErrorPopup)
        .ShowErrorPopup(Localize("error_desc"), Localize("popup_OK_button"), {}, Localize("error_title"));
}

void ChatPopupHelper::ShowChapterResetPopup(std::function<void()> onAccept) {
    auto& popup = UniversalPopUpView::Create(UniversalPopUpView::ChapterResetPopup);
    popup.ShowImageMessagePopup(_characterArt, Localize("chat_update_reset"), UniversalPopUpView::ButtonType::YesLong,
                                Localize("popup_OK_button"), {}, _characterInfo->CharName);
    // The story goes on however the popup is closed.
    if (onAccept) popup.OnClose.Add(this, std::move(onAccept));
}

void ChatPopupHelper::ShowBlowAKissTutorial(std::function<bool()> isStillAway) {
    // Stops whatever still waits in ShowAfterPause, an offline popup included, so an earlier
    // request can't open next to this one.
    ForgetWaitingPopups();
    Run(ShowAfterPause([this, isStillAway] {
        // Asked when the pause is over and not when the tutorial is requested, since the answer
        // may change in between.
        if (!isStillAway()) return;
        BlowAKissTutorPopup::Show(_characterArt, *_characterInfo);
        _chatBottomMenu->SetActiveBottomMenuType(ChatBottomMenuType::BlowKiss, ChatState::Online);
    }));
}

/// The popup itself blocks the touches of the chat, so a popup that is queued leaves nothing blocked.
void ChatPopupHelper::ShowOfflinePopup() {
    Run(ShowAfterPause([this] {
        if (auto* popup = Game::ScreenManager()->CreateScreen<CharWentOfflinePopup>())
            popup->ShowCharWentOfflinePopup(_characterArt, *_characterInfo);
    }));
}

Routine ChatPopupHelper::ShowAfterPause(std::function<void()> show) {
    const float seconds = ChatSettings::Current().DelayBeforeOfflinePopup;
    // The block lasts as long as the pause. A longer wait under another screen isn't covered by
    // it.
    _chatInputBlocker->BlockForSeconds(seconds);
    co_await Wait::Seconds(seconds);
    // Another screen may cover the chat, for example the store or the profile.
    const BaseScreen& chat = *FindAbove<BaseScreen>();
    // With a pause of 2 s and the store open from second 1 to second 5, the popup shows at second
    // 5. If the store closes before second 2, nothing is added to the pause.
    if (chat.IsSleeping()) co_await Wait::Until([&chat] { return !chat.IsSleeping(); });
    show();
}

void ChatPopupHelper::ProposeEnglishIfStoryGoesOnThere(const CharacterInfo& characterInfo) {
    if (!Game::LanguageChangeProposalManager()->IsPossibleToShowOnCurrentLanguage()) return;
    if (!Game::ChatsManager()->ChatContinuationController().IsNextStoryChapterAvailableInEnglish(characterInfo)) return;
    if (auto* popup = Game::ScreenManager()->CreateScreen<LanguageChangeProposalPopup>())
        popup->SetType(LanguageChangeProposalPopup::PopupType::Story);
}
