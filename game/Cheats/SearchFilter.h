/*
 * Passes on the content and the change event of a text field without exposing the field.
 */
#pragma once

#include "engine/Ui/TextInput.h"

class SearchFilter : public Component {
    COMPONENT(SearchFilter, Component, _input)

public:
    const std::string& Query() const { return _input->Text(); }
    Event<const std::string&>& OnFilterUpdated() const { return _input->OnChanged; }

private:
    Ref<TextInput> _input;
};
