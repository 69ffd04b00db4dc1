/*
 * Holds the player's saved state as one flat record, which `Player` reads and changes through a
 * shared pointer. The initializers give the state of a newly made record. A field takes part in
 * the save through its entry in `RECORD`, so a declaration alone is not enough.
 */
#pragma once

#include "game/Player/Gender.h"
#include "game/Player/LgbtState.h"
#include "game/Storage/IStorage.h"
#include "game/Zodiacs/Zodiacs.h"

#include <optional>

/// The saved record of the player. Names and order must stay, since other devices read the same save.
struct PlayerData {
    std::string Name;
    bool IsFirstSession = false;
    // `Player::SetGems` takes 64 bits, so a balance has to fit into this narrower range when it is
    // stored.
    std::int32_t Gems = 0;
    bool HasBoughtSomething = false;
    std::int32_t HasPaidTimes = 0;
    std::int64_t LastPurchaseDateTicks = 0;
    float MaxPayment = 0;
    bool OnboardingCompleted = false;
    ::Zodiacs Zodiacs = ::Zodiacs::Aquarius;
    // Without a value, `Player::CurrentAvatarId()` returns an empty string.
    std::optional<std::string> CurrentAvatarId;
    std::optional<std::string> LastFreeAvatarId;
    std::vector<std::string> Interests;
    bool WelcomeBonusCollected = false;
    bool CardSwipeOnboardingCompleted = false;
    bool BlowAKissTutorCompleted = false;
    bool FreeBlowAKissUsed = false;
    bool FirstChatStarted = false;
    std::string UserId;
    Date LastTimeDailyRewardCollected;
    Date LastTimeNightRewardCollected;
    bool DailyBonusCollected = false;
    bool IsBGMusicOn = true;
    bool IsSFXOn = true;
    // `Player::GetTimeSinceInstall` subtracts this from the UTC time, so it must be in UTC too.
    Date InstallDate;
    // `Player` converts this date to local time on reading; it returns the other dates as stored.
    Date StartLastDaySessionDate;
    Date LastEntryToGameDate;
    // The avatar to give back if VIP ended by mistake. Setting a free avatar through
    // `Player::SetLastFreeAvatarId` clears it.
    std::optional<std::string> LastPremiumAvatar;
    Date LastActivityDate;
    Date LastViewedExitStorePopup;
    Gender PreferredGender = Gender::None;
    ::LgbtState LgbtState = ::LgbtState::None;
    // `Player` reads a count above 0 as completed. Setting true adds 1, so 2 becomes 3, and
    // setting false returns it to 0.
    std::int32_t PinOnboardingShowCount = 0;
    std::int32_t UnmatchOnboardingShowCount = 0;
    std::int32_t ShownEpicCardOnboardingCount = 0;
    std::int32_t ShownPremiumCardOnboardingCount = 0;
    std::int32_t ShownBlindDateOnboardingCount = 0;
    std::int32_t ShownCharacterSelectionCount = 0;
    std::int32_t ShownUltimateCardOnboardingCount = 0;
    std::int32_t SearchUnfoldOnboardingShowCount = 0;
    float TotalPlayedSeconds = 0;

    // Lists the fields in the order of their declaration; keep both in step.
    RECORD(PlayerData, Name, IsFirstSession, Gems, HasBoughtSomething, HasPaidTimes, LastPurchaseDateTicks, MaxPayment,
           OnboardingCompleted, Zodiacs, CurrentAvatarId, LastFreeAvatarId, Interests, WelcomeBonusCollected,
           CardSwipeOnboardingCompleted, BlowAKissTutorCompleted, FreeBlowAKissUsed, FirstChatStarted, UserId,
           LastTimeDailyRewardCollected, LastTimeNightRewardCollected, DailyBonusCollected, IsBGMusicOn, IsSFXOn,
           InstallDate, StartLastDaySessionDate, LastEntryToGameDate, LastPremiumAvatar, LastActivityDate,
           LastViewedExitStorePopup, PreferredGender, LgbtState, PinOnboardingShowCount, UnmatchOnboardingShowCount,
           ShownEpicCardOnboardingCount, ShownPremiumCardOnboardingCount, ShownBlindDateOnboardingCount,
           ShownCharacterSelectionCount, ShownUltimateCardOnboardingCount, SearchUnfoldOnboardingShowCount,
           TotalPlayedSeconds)
    SAVE_ITEM("PlayerData")
};
