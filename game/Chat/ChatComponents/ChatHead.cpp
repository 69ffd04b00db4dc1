/*
 * Shows who the chat is with and keeps the status line current. Init fills in the fixed parts and
 * listens for typing, which just moves the _typingUntil time. OnLateUpdate then compares the
 * current status with the one shown and touches the labels only when it has changed.
 */
#include "game/Chat/ChatComponents/ChatHead.h"

#include "engine/Core/Alarm.h"
#include "engine/Core/Clock.h"
#include "game/Chat/ChatComponents/ChatRunner.h"
#include "game/Chat/ChatConversation.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/DataClasses/CharacterInfo/CharacterTypeSettings.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/UIElements/Offers/GoldenTicketView.h"

#include <limits>

REGISTER_COMPONENT(ChatHead)

/// How long "typing" stays after a message, so that it doesn't flicker between two messages.
static constexpr double TypingLingers = 0.7;

void ChatHead::Init(CharacterInfo& character, SpriteRef art, ChatConversation& conversation) {
    _conversation = &conversation;
    _face->SetSprite(art ? std::move(art) : character.TryGetIcon());
    _nameText->SetText(character.CharNameShort);
    _typeIcon->SetSprite(CharacterTypeSettings::Instance().TryGetCharacterTypeIcon(character));
    _typeIcon->GetObject().SetActive(_typeIcon->GetSprite() != nullptr);

    _goldenTicketIcon->SetCharacterInfo(character);
    conversation.Runner().OnTyping.Add(this, [this](ChatRunner::TypingState state) {
        const bool isTyping = state == ChatRunner::TypingState::Started;
        // Typing that stops at 10.0 is shown until 10.7. A new start in between sets the limit to
        // the maximum, so the text doesn't change.
        _typingUntil = isTyping ? std::numeric_limits<double>::max() : Clock::SinceStart() + TypingLingers;
    });
}

// Returns string literals, so _shownKey can keep the view without owning the text. Typing can
// replace only the online status.
std::string_view ChatHead::StatusKey() const {
    switch (_conversation->GetChatState()) {
        case ChatState::Inactive:
            return "chat_head_away";
        case ChatState::Offline:
            return "chat_head_offline";
        case ChatState::Completed:
            return "chat_head_completed";
        case ChatState::Online:
            break;
    }
    const bool isTyping = _conversation->Runner().IsEmulateTyping() && Clock::SinceStart() < _typingUntil;
    return isTyping ? "chat_head_typing" : "chat_head_online";
}

void ChatHead::OnLateUpdate() {
    // Nothing is raised when the lingering ends, so the alarm is set for the time left: 0.5 at
    // 10.2 if typing lingers until 10.7.
    if (const double left = _typingUntil - Clock::SinceStart(); left > 0) Alarm::SetIn(left);
    if (!_conversation || StatusKey() == _shownKey) return;
    _shownKey = StatusKey();
    const bool isThere = _conversation->GetChatState() == ChatState::Online;
    _status->SetText(Localize(_shownKey));
    _status->SetColor(isThere ? _presentColor : _absentColor);
    _onlineDot->SetActive(isThere);
}
