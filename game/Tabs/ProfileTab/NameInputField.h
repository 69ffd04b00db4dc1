#pragma once

#include "engine/Ui/TextInput.h"

/// The player's name, typed in place. An empty one jumps back.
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
    Ref<Object> _pencil;  ///< behind the last letter, while nobody writes
    TextStyle _font;      ///< that of the field
    float _nameWidth = 0;
};
