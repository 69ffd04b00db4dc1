/*
 * Fills both lines of the notice from localized texts, with the character's short name put into
 * the second one.
 */
#include "game/Chat/ChatObjects/ChatPaidSessionMessage.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Managers/Localization/LocalizationExtension.h"

REGISTER_COMPONENT(ChatPaidSessionMessage)

void ChatPaidSessionMessage::Init(const CharacterInfo& characterInfo) {
    AddHeader(Localize("continue_chat"));
    AddDescription(Localize("chat_char_back", {{"name", characterInfo.CharNameShort}}));
}
