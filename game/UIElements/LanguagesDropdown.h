#pragma once

#include "game/UIElements/LanguageItem.h"

/// The list of the languages in which there are characters.
class LanguagesDropdown : public Component {
    COMPONENT(LanguagesDropdown, Component, _content, _languageItemTemplate)

protected:
    void OnStart() override;

private:
    Ref<Object> _content;
    std::string _languageItemTemplate = "UIElements/LanguageItem";
};
