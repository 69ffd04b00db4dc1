#pragma once

#include "game/UIElements/LanguageItem.h"

/// The languages that people in the game speak, to choose from.
class LanguagesDropdown : public Component {
    COMPONENT(LanguagesDropdown, Component, _content, _languageItemTemplate)

protected:
    void OnStart() override;

private:
    Ref<Object> _content;
    std::string _languageItemTemplate = "UIElements/LanguageItem";
};
