#pragma once

#include "engine/Ui/Label.h"

class CharacterInfo;

/// Shows the name of a character in the player's language, or a placeholder until it is loaded.
///
///     <Include name="Name" path="UIElements/CharacterNameField" useShortName="true" checkBlindDate="true"/>
class CharacterNameField : public Component {
    COMPONENT(CharacterNameField, Component, _nameText, _loadingAnimation, _checkBlindDate, _useShortName)

public:
    void Init(CharacterInfo& info);
    void Release();
    void SetAlpha(float alpha) { _nameText->SetAlpha(alpha); }

private:
    void Refresh();
    std::string Name() const;

    Ref<Label> _nameText;
    Ref<Object> _loadingAnimation;  ///< some templates have none
    bool _checkBlindDate = false;   ///< show "blind date" instead of the name of a blind date
    bool _useShortName = false;

    Ref<CharacterInfo> _info;
};
