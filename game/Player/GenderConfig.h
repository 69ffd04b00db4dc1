#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Player/Gender.h"

/// How a new player is asked whom to meet.
struct GenderConfig : ConfigBase {
    static constexpr const char* Key = "gender_config";

    Gender onBoardingGenderByDefault = Gender::None;  ///< chosen beforehand
    bool isOnboardingLgbtActive = true;
    bool isLgbtToggleShow = true;

    RECORD_OF(GenderConfig, ConfigBase, onBoardingGenderByDefault, isOnboardingLgbtActive, isLgbtToggleShow)

    static const GenderConfig& Get();
};
