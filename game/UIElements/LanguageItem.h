#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/Toggle.h"

/// One language of the list. English is chosen at once; any other one asks first, since fewer people speak it.
class LanguageItem : public Component {
    COMPONENT(LanguageItem, Component, _childText, _toggleComponent, _button)

public:
    /// As its speakers write it: "Français".
    static std::string NativeName(const std::string& code);
    /// Takes a lower-case code.
    void Setup(std::string_view languageCode, bool isOn);

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void OnToggleChanged(bool isOn);
    void OnClicked();
    void SwitchOn() { _toggleComponent->SetOn(true); }

    Ref<Label> _childText;
    Ref<Toggle> _toggleComponent;
    Ref<Button> _button;  ///< over the toggle, so that a tap can ask first
    std::string _languageCode;
};
