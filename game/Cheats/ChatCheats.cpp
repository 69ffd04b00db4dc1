/*
 * Connects the testers' buttons that act on the open chat, and a toggle whose state is kept in the
 * preferences. Offer looks the chat up at every tap and hands it to the button's function, so no
 * screen is remembered here. OnEnable decides which state the controls show, and does not follow
 * later changes.
 */
#include "game/Cheats/ChatCheats.h"

#include "game/Characters/CharacterProgressController.h"
#include "game/Chat/ChatComponents/ChatRunner.h"
#include "game/Chat/ChatComponents/MessageTagProcessor.h"
#include "game/Chat/ChatConversation.h"
#include "game/Chat/ChatScreen.h"
#include "game/Cheats/ChatDebugScroll.h"
#include "game/Cheats/ChatTestContentController.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Storage/AppPlayerPrefs.h"

REGISTER_COMPONENT(ChatCheats)

static constexpr float PointsCloser = 100;

void ChatCheats::OnCreate() {
    _debugScroll->OnChanged.Add(this, [](bool isOn) { AppPlayerPrefs::SetBool(ChatDebugScroll::EnabledKey, isOn); });
    Offer(*_onlineNow, [](ChatScreen& chat) {
        // The time is set in two places, the conversation's history and ChatsManager, and both
        // have to agree.
        chat.Conversation()->History().SaveNextOnlineDate(Game::TimeManager()->Now());
        Game::ChatsManager()->SetCharacterOnlineTime(chat.CharacterInfo(), Game::TimeManager()->Now());
    });
    Offer(*_closer, [](ChatScreen& chat) {
        chat.CharacterInfo().CharacterProgressController().AddProgressValue(PointsCloser, "cheats");
    });
    Offer(*_noPauses, [](ChatScreen& chat) {
        chat.Conversation()->Runner().ApplyDebugChatParams();
        chat.Conversation()->TagProcessor().ApplyDebugChatParams();
    });
    // GetOrAdd keeps a repeated tap from adding a second controller to the screen.
    Offer(*_testVoices, [](ChatScreen& chat) { chat.GetObject().GetOrAdd<ChatTestContentController>(); });
}

void ChatCheats::OnEnable() {
    // Set silently, so that showing the stored value doesn't run the handler that writes it.
    _debugScroll->SetOnSilently(AppPlayerPrefs::GetBool(ChatDebugScroll::EnabledKey));
    for (const auto& button : {_onlineNow, _closer, _noPauses, _testVoices})
        button->SetInteractable(Game::ScreenManager()->HasScreen<ChatScreen>());
}

// The work is a plain function pointer, so the lambdas passed in can't capture anything and must
// reach all they need through the chat or the game's managers.
void ChatCheats::Offer(Button& button, void (*work)(ChatScreen& chat)) {
    button.OnClick.Add(this, [work] {
        // The chat may have closed since OnEnable set the buttons. The tap then does nothing.
        if (ChatScreen* chat = Game::ScreenManager()->FindScreen<ChatScreen>()) work(*chat);
    });
}
