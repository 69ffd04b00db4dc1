#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/Toggle.h"

/// One language of the list. English is selected at once; other languages ask first, since fewer characters speak them.
class LanguageItem : public Component {
    COMPONENT(LanguageItem, Component, _childText, _toggleComponent, _button)

public:
    /// The name in the language itself: "Français".
    static std::string NativeName(const std::string& code);
    /// `languageCode` is in lower case.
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
    Ref<Button> _button;  ///< above the toggle, so that a tap can ask for confirmation first
    std::string _languageCode;
};
