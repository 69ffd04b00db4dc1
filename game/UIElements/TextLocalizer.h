#pragma once

#include "engine/Ui/Label.h"
#include "game/Managers/Localization/LocPair.h"

#include <vector>

/// Shows a localized text on a label, a button or another object with a caption, also after a change of the language.
///
///     <Label style="Title1" TextLocalizer.LocKey="store_title"/>
///     <Button style="Primary" TextLocalizer.LocKey="popup_OK_button"/>
///
/// For a text with placeholders, set `AutoLocalize` to false; its owner then calls `Localize`, also after a change.
class TextLocalizer : public Component {
    COMPONENT(TextLocalizer, Component, _textComponent, AutoLocalize, LocKey)

public:
    static constexpr const char* LogChannel = "TextLocalizer";

    bool AutoLocalize = true;
    std::string LocKey;

    /// An unknown key is logged, and the shown text stays.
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
