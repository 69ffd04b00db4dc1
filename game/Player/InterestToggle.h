#pragma once

#include "engine/Ui/Label.h"
#include "engine/Ui/Toggle.h"

/// One interest that can be chosen, with its name and picture.
class InterestToggle : public Component {
    COMPONENT(InterestToggle, Component, _toggle, _label, _emojiText)

public:
    const std::string& InterestName() const { return _interestName; }
    ::Toggle& Toggle() const { return *_toggle; }

    void Init(const std::string& interest, const std::string& emoji);
    /// Its name in the player's language.
    void Localize();
    /// Everybody hears of it except analytics: the player hasn't done it.
    void SetEnabled(bool isEnabled);

private:
    void OnValueChanged(bool isOn);

    Ref<::Toggle> _toggle;
    Ref<Label> _label;
    Ref<Label> _emojiText;
    std::string _interestName;
};
