/*
 * Joins the text field and its two buttons to one event that carries the search text. Typing,
 * ending the input and clearing all pass through the same method, so the clear button follows the
 * text. Enabling the component starts with an empty search.
 */
#include "game/Tabs/ChatsTab/Components/ChatsSearch.h"

REGISTER_COMPONENT(ChatsSearch)

void ChatsSearch::OnCreate() {
    _inputField->OnSelected.Add(this, &ChatsSearch::EnableSearchView);
    _inputField->OnChanged.Add(this, &ChatsSearch::RefreshChats);
    _inputField->OnEnded.Add(this, &ChatsSearch::RefreshChats);
    _clearButton->OnClick.Add(this, [this] { ClearSearchQuery(true); });
    _cancelSearchButton->OnClick.Add(this, &ChatsSearch::ResetInputField);
}

void ChatsSearch::EnableSearchView() {
    _cancelSearchButton->GetObject().SetActive(true);
}

void ChatsSearch::ResetInputField() {
    ClearSearchQuery(false);
    _cancelSearchButton->GetObject().SetActive(false);
    _inputField->Unfocus();
}

void ChatsSearch::ClearSearchQuery(bool activateInput) {
    _inputField->SetText("");
    // Reports the empty text whether or not the field does so itself. `ChatsList` ignores a
    // repeated text.
    RefreshChats("");
    if (activateInput) _inputField->Focus();
}

void ChatsSearch::RefreshChats(const std::string& query) {
    if (_clearButton) _clearButton->GetObject().SetActive(!query.empty());
    onSearchQueryValueChanged(query);
}
