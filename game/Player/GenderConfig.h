#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Player/Gender.h"

/// How the onboarding asks which characters the player wants to meet.
struct GenderConfig : ConfigBase {
    static constexpr const char* Key = "gender_config";

    Gender onBoardingGenderByDefault = Gender::None;  ///< selected when the question opens
    bool isOnboardingLgbtActive = true;
    bool isLgbtToggleShow = true;

    RECORD_OF(GenderConfig, ConfigBase, onBoardingGenderByDefault, isOnboardingLgbtActive, isLgbtToggleShow)

    static const GenderConfig& Get();
};
