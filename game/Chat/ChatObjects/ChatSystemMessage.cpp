/*
 * Shows each line only once a text has been added to it. Reset hides both but keeps their old
 * texts, which the next Add call replaces.
 */
#include "game/Chat/ChatObjects/ChatSystemMessage.h"

REGISTER_COMPONENT(ChatSystemMessage)

void ChatSystemMessage::Reset() {
    _headerText->GetObject().SetActive(false);
    _descriptionText->GetObject().SetActive(false);
}

void ChatSystemMessage::AddHeader(std::string_view text) {
    _headerText->SetText(text);
    _headerText->GetObject().SetActive(true);
}

void ChatSystemMessage::AddDescription(std::string_view text) {
    _descriptionText->SetText(text);
    _descriptionText->GetObject().SetActive(true);
}
