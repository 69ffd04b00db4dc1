#pragma once

#include "engine/Core/Event.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Currencies/CurrencyType.h"
#include "game/Managers/Gifts/BonusType.h"
#include "game/Managers/ITimeManager.h"
#include "game/Player/IPlayer.h"
#include "game/Player/PlayerData.h"

class BaseScreen;
struct IBenefits;
struct PurchaseSourceInfo;

/// What gems were spent for.
enum class GemsSpentReason {
    ChatOption,
    ChatPhotoUnblur,
    ChatAudioReveal,
    ChatThemePurchase,
    PremiumCharacterPurchase,
    Deposit,
    WheelOfFortuneSpin,
    BlowKiss,
    GalleryPurchase,
    SwipeBack,
    BlindDate,
    MoreCardOne,
    MoreCardPack,
    Tickets,
    PaidSession,
    SilverVip,
    SlotMachine
};

/// Who plays: the profile, the gems, and what has been seen already. It changes the saved record but never writes it:
/// that happens when the gems change, when a screen closes, and when the game is put away.
class Player : public Referable, public IPlayer {
public:
    /// The first time ever, this is where the player's first session begins.
    Player(IStorage& storage, AnalyticsController& analytics, const ITimeManager& time);

    // clang-format off
/// `Zodiacs()` tells, `SetZodiacs(…)` changes.
#define FACT(Type, Name)                           \
    const Type& Name() const { return _data->Name; } \
    void Set##Name(Type value) { _data->Name = std::move(value); }
/// Counts how often it was set to true.
#define COUNTED(Name, Count)                     \
    bool Name() const { return _data->Count > 0; } \
    void Set##Name(bool isDone) { _data->Count = isDone ? _data->Count + 1 : 0; }

    /// The profile.
    const std::string& Name() const override { return _data->Name; }
    void SetName(std::string name) { _data->Name = std::move(name); }
    FACT(::Zodiacs, Zodiacs)
    FACT(std::vector<std::string>, Interests)
    std::string CurrentAvatarId() const { return _data->CurrentAvatarId.value_or(""); }
    void SetCurrentAvatarId(const std::string& id);
    std::string LastFreeAvatarId() const { return _data->LastFreeAvatarId.value_or(""); }
    void SetLastFreeAvatarId(const std::string& id) { _data->LastFreeAvatarId = id; }
    Gender PreferredGender() const { return _data->PreferredGender; }
    void SetPreferredGender(Gender gender);
    bool IsLgbtPreferred() const { return _data->LgbtState == LgbtState::Enabled; }
    void SetIsLgbtPreferred(bool isPreferred);

    /// The gems.
    int Gems() const { return _data->Gems; }
    /// A negative amount lowers the balance. Analytics is told only when there is a source.
    void AddGems(int amount, std::string_view source, const AnalyticsController::Parameters& additionalParameters = {});
    /// False when there are too few: then the store is asked to offer more.
    bool TryPurchaseWithGems(int price, GemsSpentReason spentReason, const PurchaseSourceInfo& info,
                             const BaseScreen* sourceScreen = nullptr,
                             const AnalyticsController::Parameters& additionalParameters = {}, float discount = 0);
    /// Gems that a popup has promised which is still open.
    int PendingGemsCount = 0;

    /// Real money. The price is that of the catalogue, 0 for a product that it doesn't know.
    void CommitPurchase(float price);
    bool HasBoughtSomething() const { return _data->HasBoughtSomething; }
    int HasPaidTimes() const { return _data->HasPaidTimes; }
    std::int64_t LastPurchaseDateTicks() const { return _data->LastPurchaseDateTicks; }
    float MaxPayment() const { return _data->MaxPayment; }

    /// The first steps.
    void StartTutorial();
    void FinishTutorial();
    bool OnboardingCompleted() const { return _data->OnboardingCompleted; }
    FACT(bool, WelcomeBonusCollected)
    FACT(bool, CardSwipeOnboardingCompleted)
    FACT(bool, FirstChatStarted)
    FACT(bool, FreeBlowAKissUsed)
    FACT(bool, BlowAKissTutorCompleted)
    COUNTED(IsCharacterSelectionCompleted, ShownCharacterSelectionCount)
    COUNTED(PinOnboardingCompleted, PinOnboardingShowCount)
    COUNTED(UnmatchOnboardingCompleted, UnmatchOnboardingShowCount)
    COUNTED(SearchUnfoldingOnboardingCompleted, SearchUnfoldOnboardingShowCount)
    FACT(std::int32_t, ShownEpicCardOnboardingCount)
    FACT(std::int32_t, ShownPremiumCardOnboardingCount)
    FACT(std::int32_t, ShownBlindDateOnboardingCount)
    FACT(std::int32_t, ShownUltimateCardOnboardingCount)

    FACT(bool, IsBGMusicOn)
    FACT(bool, IsSFXOn)

    /// Days and hours.
    const std::string& UserId() const { return _data->UserId; }
    bool IsFirstSession() const { return _data->IsFirstSession; }
    Date InstallDate() const { return _data->InstallDate; }
    TimeSpan GetTimeSinceInstall() const { return _time.UtcNow() - _data->InstallDate; }
    Date StartLastDaySessionDate() const { return _data->StartLastDaySessionDate.ToLocal(); }
    void SetStartLastDaySessionDate(Date date) { _data->StartLastDaySessionDate = date; }
    Date LastEntryToGameDate() const { return _data->LastEntryToGameDate; }
    void SetLastEntryToGameDate(Date date);
    FACT(Date, LastActivityDate)
    FACT(float, TotalPlayedSeconds)
    Date LastTimeDailyRewardCollected() const { return _data->LastTimeDailyRewardCollected; }
    Date LastTimeNightRewardCollected() const { return _data->LastTimeNightRewardCollected; }
    bool DailyBonusCollected() const { return _data->DailyBonusCollected; }
    void SetDailyBonusCollected(Date date, BonusType type);
    Date LastViewedExitStorePopup() const { return _data->LastViewedExitStorePopup; }
    void SetLastViewedExitStorePopupDate(Date date) { _data->LastViewedExitStorePopup = date; }
#undef FACT
#undef COUNTED
    // clang-format on

    /// From here on, a VIP's picture gives way to the last free one when the VIP ends.
    void SetBenefitsManager(IBenefits& benefitsManager);

    /// Gems were added or taken; also when there are as many as before.
    Event<> OnGemsChanged;
    /// The player can't pay for something, for want of so many gems. The store opens then.
    Event<int, const PurchaseSourceInfo&> OnGemsMissing;
    Event<int, GemsSpentReason> OnGemsSpent;
    Event<CurrencyType, int, const PurchaseSourceInfo&> OnPurchaseWithGems;
    Event<> OnPurchaseCommitted;
    Event<Gender> OnPreferredGenderChanged;
    Event<> OnLgbtStatusChanged;
    Event<> OnAvatarChanged;
    Event<> OnLastEntryToGameDateChanged;

private:
    void BeginSession();
    void SetGems(std::int64_t gems);
    void UpdateAvatarIfNeeded();

    std::shared_ptr<PlayerData> _data;
    AnalyticsController& _analytics;
    const ITimeManager& _time;
    IBenefits* _benefitsManager = nullptr;
};
