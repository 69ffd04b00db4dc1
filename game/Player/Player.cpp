/*
 * Wraps the saved player data, raising events for changes that other parts of the game follow and
 * reporting the important ones to analytics. Construction starts the session, repairs values from
 * older saves and registers the analytics sources. Gem changes share one clamped setter, and the
 * benefits manager's events decide whether a premium avatar may stay.
 */
#include "game/Player/Player.h"

#include "game/Player/GenderExtensions.h"
#include "game/Purchases/IBenefits.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Screens/BaseScreen.h"
#include "game/Screens/Chat/IStorySession.h"

#include <limits>

// Limits a 64-bit result to the 32-bit range instead of letting it wrap.
static std::int32_t Clamp(std::int64_t number) {
    return static_cast<std::int32_t>(std::clamp<std::int64_t>(number, std::numeric_limits<std::int32_t>::min(),
                                                              std::numeric_limits<std::int32_t>::max()));
}

Player::Player(IStorage& storage, AnalyticsController& analytics, const ITimeManager& time)
    : _data(storage.GetOrNew<PlayerData>()), _analytics(analytics), _time(time) {
    BeginSession();
    // Old saves have only the flag.
    if (_data->HasBoughtSomething && _data->HasPaidTimes == 0) _data->HasPaidTimes = 1;
    // A preference that this version doesn't know counts as Everyone.
    Gender& wish = _data->PreferredGender;
    // The range check relies on the enum running without gaps from None at 0 to Male at 3. A
    // stored 7 becomes Everyone, while 0 stays None.
    if (wish < Gender::None || wish > Gender::Male) wish = Gender::Everyone;

    using Value = std::optional<EventParameter::Any>;
    // The sources read the data when they are called, so they report the state at that time and
    // not the one at construction.
    analytics.SetSource(StandardParameter::UserId, [data = _data] { return Value(data->UserId); });
    analytics.SetSource(StandardParameter::Diamonds, [data = _data] { return Value(data->Gems); });
    analytics.SetSource(StandardParameter::GenderPreferred, [data = _data] {
        // An empty value leaves the preference out and avoids the error that GetAnalyticsValue
        // logs for None.
        if (data->PreferredGender == Gender::None) return Value();
        return Value(std::string(GenderExtensions::GetAnalyticsValue(data->PreferredGender)));
    });
}

void Player::BeginSession() {
    // An empty user id marks the first session. The id is filled below, so a later start with the
    // saved data skips the installation dates.
    _data->IsFirstSession = _data->UserId.empty();
    if (!_data->IsFirstSession) return;
    _data->UserId = Services::Device().UniqueId();
    _data->InstallDate = _time.UtcNow();
    _data->StartLastDaySessionDate = _time.Now();
    _data->LastActivityDate = _time.Now();
}

void Player::SetCurrentAvatarId(const std::string& id) {
    if (_data->CurrentAvatarId == id) return;
    _data->CurrentAvatarId = id;
    OnAvatarChanged();
}

void Player::SetPreferredGender(Gender gender) {
    if (_data->PreferredGender == gender) return;
    _data->PreferredGender = gender;
    OnPreferredGenderChanged(gender);
}

void Player::SetIsLgbtPreferred(bool isPreferred) {
    // The stored state has three values, so a first answer of false still changes None to Disabled
    // and raises the event.
    const LgbtState state = isPreferred ? LgbtState::Enabled : LgbtState::Disabled;
    if (_data->LgbtState == state) return;
    _data->LgbtState = state;
    OnLgbtStatusChanged();
}

void Player::SetGems(std::int64_t gems) {
    _data->Gems = Clamp(gems);
    OnGemsChanged();
}

void Player::AddGems(int amount, std::string_view source, const AnalyticsController::Parameters& additionalParameters) {
    if (amount == 0) return;
    // The sum is made in 64 bits: 2147483000 gems plus 1000 would pass the 32-bit limit and is
    // stored as 2147483647.
    SetGems(std::int64_t{_data->Gems} + amount);
    // Without a source the gems are still added, but nothing is sent to analytics.
    if (source.empty()) return;
    AnalyticsController::Parameters parameters{{"source", std::string(source)}, {"amount", amount}};
    parameters.insert(parameters.end(), additionalParameters.begin(), additionalParameters.end());
    _analytics.SendEvent("diamonds_get", parameters);
}

bool Player::TryPurchaseWithGems(int price, GemsSpentReason spentReason, const PurchaseSourceInfo& info,
                                 const BaseScreen* sourceScreen,
                                 const AnalyticsController::Parameters& additionalParameters, float discount) {
    // A negative price counts as 0, as subtracting it would add gems.
    price = std::max(price, 0);
    const std::int64_t rest = std::int64_t{_data->Gems} - price;
    // With 30 gems and a price of 50 the rest is -20, so 20 missing gems are reported and the
    // balance stays untouched.
    if (rest < 0) {
        OnGemsMissing(Clamp(-rest), info);
        return false;
    }
    SetGems(rest);
    OnGemsSpent(price, spentReason);

    AnalyticsController::Parameters parameters;
    AnalyticsController::FillWithCharacterParameters(parameters, info);
    parameters.emplace_back("price", price);
    parameters.emplace_back("discount", discount);
    // The cast yields null for other screens and for a null pointer, so the session number is
    // added only for a story.
    if (const auto* story = dynamic_cast<const IStorySession*>(sourceScreen))
        parameters.emplace_back("session_number", story->CurrentSessionNumber());
    if (!info.Id.empty()) parameters.emplace_back("id", info.Id);
    parameters.insert(parameters.end(), additionalParameters.begin(), additionalParameters.end());
    _analytics.SendEvent("diamonds_spent", parameters);

    // Listeners run last, when the gems are already taken and the analytics event is sent.
    OnPurchaseWithGems(CurrencyType::Gems, price, info);
    return true;
}

void Player::CommitPurchase(float price) {
    _data->HasBoughtSomething = true;
    ++_data->HasPaidTimes;
    _data->LastPurchaseDateTicks = _time.UtcNow().Ticks;
    // User properties are updated only for a new highest payment; a second purchase at the same
    // price just raises the count.
    if (_data->MaxPayment < price) {
        _data->MaxPayment = price;
        _analytics.UpdateUserProperties(*this);
    }
    OnPurchaseCommitted();
}

void Player::StartTutorial() {
    // Sent on every start until the onboarding is completed.
    if (!_data->OnboardingCompleted) _analytics.SendEvent("registration_start");
}

void Player::FinishTutorial() {
    _data->OnboardingCompleted = true;
    _analytics.SendEvent("registration_completed");
}

void Player::SetLastEntryToGameDate(Date date) {
    _data->LastEntryToGameDate = date;
    OnLastEntryToGameDateChanged();
}

void Player::SetDailyBonusCollected(Date date, BonusType type) {
    // Other bonus types change neither a date nor the collected flag.
    if (type != BonusType::Daily && type != BonusType::Night) return;
    (type == BonusType::Daily ? _data->LastTimeDailyRewardCollected : _data->LastTimeNightRewardCollected) = date;
    _data->DailyBonusCollected = true;
}

void Player::SetBenefitsManager(IBenefits& benefitsManager) {
    // Set before the check below, which uses the pointer. The manager is not owned, so it must
    // stay alive while the player uses it.
    _benefitsManager = &benefitsManager;
    benefitsManager.OnBenefitsChanged.Add(this, &Player::UpdateAvatarIfNeeded);
    UpdateAvatarIfNeeded();
}

void Player::UpdateAvatarIfNeeded() {
    if (_benefitsManager->HasBenefits(SubscriptionBenefits::VipPass) ||
        _benefitsManager->HasBenefits(SubscriptionBenefits::SilverVipPass))
        return;
    // Without a pass, a current avatar that differs from the last free one is replaced. If either
    // id is empty, there is nothing to compare or fall back to.
    if (CurrentAvatarId().empty() || LastFreeAvatarId().empty() || CurrentAvatarId() == LastFreeAvatarId()) return;
    // Remembered before the switch overwrites it, so ReturnPremiumAvatar can bring it back.
    _data->LastPremiumAvatar = CurrentAvatarId();
    SetCurrentAvatarId(LastFreeAvatarId());
}

void Player::ReturnPremiumAvatar() {
    // The remembered avatar is cleared even when it isn't restored, so it can return only once. It
    // is restored only if the player still wears the free avatar, which keeps a newer choice.
    const auto avatar = std::exchange(_data->LastPremiumAvatar, std::nullopt);
    if (avatar && CurrentAvatarId() == LastFreeAvatarId()) SetCurrentAvatarId(*avatar);
}
