#pragma once

#include "engine/Ui/Label.h"
#include "game/Managers/Localization/LocPair.h"

#include <vector>

/// Keeps a label, or whatever else has a caption, in the player's language.
///
///     <Label style="Title1" TextLocalizer.LocKey="store_title"/>
///     <Button style="Primary" TextLocalizer.LocKey="popup_OK_button"/>
///
/// A text with placeholders is written by its owner, and again when the language changes: `AutoLocalize` is off then.
class TextLocalizer : public Component {
    COMPONENT(TextLocalizer, Component, _textComponent, AutoLocalize, LocKey)

public:
    static constexpr const char* LogChannel = "TextLocalizer";

    bool AutoLocalize = true;
    std::string LocKey;

    /// What is shown stays when there is no such text.
    void Localize(const std::vector<LocPair>& pairs = {});
    void Localize(std::string_view key, const std::vector<LocPair>& pairs = {});

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnStart() override;

private:
    void OnLocalize();
    void Write(std::string_view text);

    Ref<Label> _textComponent;
    bool _isLocalizationChangedWhileInactive = false;
};
