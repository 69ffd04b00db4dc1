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

/// The player: the profile, the gems, and which hints were seen already. It changes the saved record but never writes
/// it; `../README.md` says when that happens.
class Player : public Referable, public IPlayer {
public:
    /// With a new record, the player's first session begins here.
    Player(IStorage& storage, AnalyticsController& analytics, const ITimeManager& time);

    // clang-format off
/// `Zodiacs()` reads the value, `SetZodiacs(…)` changes it.
#define FACT(Type, Name)                           \
    const Type& Name() const { return _data->Name; } \
    void Set##Name(Type value) { _data->Name = std::move(value); }
/// A flag that is saved as the number of times it was set to true.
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
    void SetLastFreeAvatarId(const std::string& id) {
        _data->LastFreeAvatarId = id;
        ForgetPremiumAvatar();
    }
    Gender PreferredGender() const { return _data->PreferredGender; }
    void SetPreferredGender(Gender gender);
    bool IsLgbtPreferred() const { return _data->LgbtState == LgbtState::Enabled; }
    void SetIsLgbtPreferred(bool isPreferred);

    /// The gems.
    int Gems() const { return _data->Gems; }
    /// A negative amount lowers the balance. Without a source no analytics event is sent.
    void AddGems(int amount, std::string_view source, const AnalyticsController::Parameters& additionalParameters = {});
    /// Returns false when there are too few gems; the store then offers more.
    bool TryPurchaseWithGems(int price, GemsSpentReason spentReason, const PurchaseSourceInfo& info,
                             const BaseScreen* sourceScreen = nullptr,
                             const AnalyticsController::Parameters& additionalParameters = {}, float discount = 0);
    /// Gems promised by a popup that is still open.
    int PendingGemsCount = 0;

    /// Records a purchase with real money. The price comes from the catalogue; it is 0 for an unknown product.
    void CommitPurchase(float price);
    bool HasBoughtSomething() const { return _data->HasBoughtSomething; }
    int HasPaidTimes() const { return _data->HasPaidTimes; }
    std::int64_t LastPurchaseDateTicks() const { return _data->LastPurchaseDateTicks; }
    float MaxPayment() const { return _data->MaxPayment; }

    /// The onboarding and the hints that were shown.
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

    /// The user id and dates.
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

    /// From now on, the VIP avatar is replaced by the last free one when VIP ends.
    void SetBenefitsManager(IBenefits& benefitsManager);
    /// VIP had ended only by mistake: the avatar that was replaced then returns, unless the player has chosen another.
    void ReturnPremiumAvatar();
    /// VIP begins anew, with the avatar that the player has now.
    void ForgetPremiumAvatar() { _data->LastPremiumAvatar.reset(); }

    /// Raised by every assignment of the balance, even to the same number.
    Event<> OnGemsChanged;
    /// A purchase failed because so many gems were missing. The store opens then.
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
