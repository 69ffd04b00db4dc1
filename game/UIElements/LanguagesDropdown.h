#pragma once

#include "game/UIElements/LanguageItem.h"

/// The languages that people in the game speak, to choose from.
class LanguagesDropdown : public Component {
    COMPONENT(LanguagesDropdown, Component, _content, _languageItemTemplate)

public:
    /// Everything above the hub was closed; whoever shows the list puts it away.
    Event<> OnCloseRequired;

protected:
    void OnStart() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void OnForceClosed() { OnCloseRequired(); }

    Ref<Object> _content;
    std::string _languageItemTemplate = "UIElements/LanguageItem";
};
