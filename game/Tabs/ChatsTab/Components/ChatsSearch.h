#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/TextInput.h"

/// The search field of the chat list.
class ChatsSearch : public Component {
    COMPONENT(ChatsSearch, Component, _inputField, _cancelSearchButton, _clearButton)

public:
    Event<const std::string&> onSearchQueryValueChanged;

protected:
    void OnCreate() override;
    void OnEnable() override { ResetInputField(); }

private:
    void EnableSearchView();
    void ResetInputField();
    void ClearSearchQuery(bool activateInput);
    void RefreshChats(const std::string& query);

    Ref<TextInput> _inputField;
    Ref<Button> _cancelSearchButton;  ///< leaves the search
    Ref<Button> _clearButton;         ///< empties the field and keeps it active
};
