/*
 * Shows one interest as a toggle with a localized label and an emoji, and reports the player's
 * switching to analytics. Init has to supply the interest's name, which serves as localization key
 * and analytics value alike.
 */
#include "game/Player/InterestToggle.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

REGISTER_COMPONENT(InterestToggle)

void InterestToggle::Init(const std::string& interest, const std::string& emoji) {
    _interestName = interest;
    Localize();
    _emojiText->SetText(fmt::format("<sprite name={}>", emoji));
    _toggle->OnChanged.Add(this, &InterestToggle::OnValueChanged);
}

void InterestToggle::Localize() {
    if (_interestName.empty()) {
        Tirvo::LogError("Couldn't localize: InterestName isn't setup!");
    } else {
        _label->SetText(::Localize(_interestName));
    }
}

void InterestToggle::SetEnabled(bool isEnabled) {
    // The analytics handler is detached during the change, so a switch made by code isn't reported
    // as the player's. Other listeners of the toggle still hear it.
    _toggle->OnChanged.Remove(this, &InterestToggle::OnValueChanged);
    _toggle->SetOn(isEnabled);
    _toggle->OnChanged.Add(this, &InterestToggle::OnValueChanged);
}

void InterestToggle::OnValueChanged(bool isOn) {
    Game::AnalyticsController()->SendEvent(isOn ? "interest_choose" : "interest_remove", "interest_name",
                                           _interestName);
}
