#pragma once

#include "engine/Ui/Label.h"

class CharacterInfo;

/// Somebody's name as soon as it is known, in the player's language; a pale bar until then.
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
    Ref<Object> _loadingAnimation;  ///< may be left out
    bool _checkBlindDate = false;   ///< a blind date keeps her name to herself
    bool _useShortName = false;

    Ref<CharacterInfo> _info;
};
