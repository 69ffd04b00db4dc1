#pragma once

#include "engine/Ui/Label.h"
#include "engine/Ui/Toggle.h"

/// A switch for one interest, with its name and emoji.
class InterestToggle : public Component {
    COMPONENT(InterestToggle, Component, _toggle, _label, _emojiText)

public:
    const std::string& InterestName() const { return _interestName; }
    ::Toggle& Toggle() const { return *_toggle; }

    void Init(const std::string& interest, const std::string& emoji);
    /// Writes the name in the player's language.
    void Localize();
    /// Raises the switch's events, but sends no analytics event.
    void SetEnabled(bool isEnabled);

private:
    void OnValueChanged(bool isOn);

    Ref<::Toggle> _toggle;
    Ref<Label> _label;
    Ref<Label> _emojiText;
    std::string _interestName;
};
