#pragma once

#include "engine/Ui/TextInput.h"

/// Lets players edit their name on the profile. An empty name is replaced by the old one.
class NameInputField : public Component {
    COMPONENT(NameInputField, Component, _inputField, _pencil, _font)

protected:
    void OnCreate() override;
    void OnEnable() override { ShowName(); }
    void OnLateUpdate() override;

private:
    void ShowName();
    void Commit(const std::string& text);

    Ref<TextInput> _inputField;
    Ref<Object> _pencil;  ///< behind the last letter, hidden while the field has the focus
    TextStyle _font;      ///< the font of the input field
    float _nameWidth = 0;
};
