/*
 * Decides when the discount on paid answers begins and ends, and when its popup may open without a
 * tap. The constructor repairs the saved dates; after that Update closes an expired discount,
 * tries to begin a due one and reports a change in availability. Two waits alternate in the saved
 * data, the period without a purchase and the discount itself, and the end of the discount starts
 * the next period. IsActive derives the state from the dates, the configuration and the scheduled
 * sale, so no separate flag for it is saved.
 */
#include "game/Managers/DynamicDiscountPaidInteractives/DynamicDiscountPaidInteractivesManager.h"

#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/StartGameQueue/StartScreensQueueManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/LiveOps/PaidInteractivesLiveOpsPopup.h"
#include "game/Screens/DisplayRules/ScreenShowRulesRegistry.h"
#include "game/Screens/Initial/InitialScreen.h"
#include "game/Storage/Storage.h"
#include "game/UI/UiBlocker.h"

static constexpr const char* ConfigKey = "dynamic_discount_paid_interactives";
static const ConfigRecord<DynamicDiscountPaidInteractivesConfig> answersDiscountRecord(
    ConfigKey, "Settings/BalanceConfig", "DynamicDiscountPaidInteractivesConfig");

/// All dates are local time.
struct DynamicDiscountPaidInteractivesManager::DynamicDiscountPaidInteractivesManagerData {
    // The earliest moment for the next discount. A purchase, the end of a discount and a repair in
    // Prepare each set it to now plus the configured hours.
    Date anyPurchasePeriodEndDate;
    Date discountStartDate;  ///< set and cleared together with `discountEndDate`
    Date discountEndDate;
    Date lastViewedDate;  ///< when the popup last opened by itself
    bool isNeedNotifyToday = false;

    RECORD(DynamicDiscountPaidInteractivesManagerData, anyPurchasePeriodEndDate, discountStartDate, discountEndDate,
           lastViewedDate, isNeedNotifyToday)
    SAVE_ITEM("DynamicDiscountPaidInteractivesManagerData")
};

namespace {

Date Now() {
    return Game::TimeManager()->Now();
}

bool IsOnSaleByEvent() {
    return Game::EventManager()->IsEventActualNow(GameEventIds::PaidInteractivesLiveOpsSale);
}

/// Drops a delayed popup when its discount is over.
struct IsSaleStillOn : IScreenShowRulesHandler {
    bool IsScreenRelevant() override {
        const DynamicDiscountPaidInteractivesManager& discount = *Game::DynamicDiscountPaidInteractivesManager();
        return IsOnSaleByEvent() || (discount.IsActive() && discount.CanPopupBeShown());
    }
};

}  // namespace

Task<> DynamicDiscountPaidInteractivesManager::Build(::Game& game) {
    // The constructor already uses the time manager and the bank controller, and the event manager
    // when a saved discount is still running, so they must exist before this step.
    auto& discount = game.Build<DynamicDiscountPaidInteractivesManager>(
        *Game::GameBalance()->GetConfig<DynamicDiscountPaidInteractivesConfig>(ConfigKey), *Game::Storage());
    Game::ShowcaseManager()->AddTimer(discount);
    game.CallEverySecond(SlowUpdateStep::DynamicDiscount, discount, &DynamicDiscountPaidInteractivesManager::Update);
    ScreenShowRulesRegistry::Register("PaidInteractivesLiveOpsPopup", std::make_shared<IsSaleStillOn>());
    co_return;
}

DynamicDiscountPaidInteractivesManager::DynamicDiscountPaidInteractivesManager(
    const DynamicDiscountPaidInteractivesConfig& config, IStorage& storage)
    : _config(config), _data(storage.GetOrNew<DynamicDiscountPaidInteractivesManagerData>()) {
    if (!_config.isEnabled) return;
    Prepare();
    Game::BankController()->OnPurchaseSuccessReceived.Add(
        this, [this](const PurchaseData&) { BeginPeriodWithoutPurchase(); });
}

void DynamicDiscountPaidInteractivesManager::Prepare() {
    // After the clock was set back, the saved end could lie months ahead.
    const Date latest = Now() + TimeSpan::Hours(_config.anyPurchasePeriodInHours);
    if (_data->anyPurchasePeriodEndDate == Date() || _data->anyPurchasePeriodEndDate > latest)
        BeginPeriodWithoutPurchase();
    EndIfOver();
    // Calendar days are compared, not 24 hours: a popup viewed at 23:50 counts as yesterday's at
    // 00:10, and the greeting is allowed again.
    if (_data->lastViewedDate.Midnight() != Now().Midnight()) _data->isNeedNotifyToday = true;
    // Taken as the starting point, so that a discount already running at launch isn't announced as
    // a new one.
    _wasActive = IsActive();
}

void DynamicDiscountPaidInteractivesManager::BeginPeriodWithoutPurchase() {
    _data->anyPurchasePeriodEndDate = Now() + TimeSpan::Hours(_config.anyPurchasePeriodInHours);
}

bool DynamicDiscountPaidInteractivesManager::IsActive() const {
    // The dates stay set while a scheduled sale hides the discount. One that began at 12:00 for 60
    // minutes and is hidden from 12:10 to 12:30 is active again until 13:00.
    return _config.isEnabled && DiscountSize() > 0 && _data->discountEndDate > Now() && !IsOnSaleByEvent();
}

float DynamicDiscountPaidInteractivesManager::DiscountSize() const {
    // 50 is meant as 50 %, and would give bold answers away.
    return _config.discount <= 1 ? std::max(_config.discount, 0.f) : 0;
}

Date DynamicDiscountPaidInteractivesManager::DiscountStartDate() const {
    return _data->discountStartDate;
}

Date DynamicDiscountPaidInteractivesManager::DiscountEndDate() const {
    return _data->discountEndDate;
}

TimeSpan DynamicDiscountPaidInteractivesManager::GetTimer() const {
    return std::max(_data->discountEndDate - Now(), TimeSpan());
}

void DynamicDiscountPaidInteractivesManager::SetLastViewedDate(Date date) {
    _data->lastViewedDate = date;
}

void DynamicDiscountPaidInteractivesManager::SetNeedNotifyToday(bool isNeeded) {
    _data->isNeedNotifyToday = isNeeded;
}

void DynamicDiscountPaidInteractivesManager::Update() {
    if (!_config.isEnabled) return;
    // The order matters: an expired discount clears its dates before a new one is considered, and
    // the report comes last, so it sees the result of both steps.
    EndIfOver();
    TryToBegin();
    TellIfChanged();
}

void DynamicDiscountPaidInteractivesManager::EndIfOver() {
    // A clock set back to before the start also ends the discount; otherwise it would last longer
    // than configured.
    const bool isOver = Now() >= _data->discountEndDate || Now() < _data->discountStartDate;
    // An unset end date would count as over too. Without this test each call would restart the
    // period without a purchase, and it would never run out.
    if (_data->discountEndDate == Date() || !isOver) return;
    _data->discountStartDate = _data->discountEndDate = {};
    BeginPeriodWithoutPurchase();
}

void DynamicDiscountPaidInteractivesManager::TellIfChanged() {
    const bool isActive = IsActive();
    // Stores the new state and compares the old one, so a change is reported once. A scheduled
    // sale that hides or uncovers a running discount is such a change too.
    if (std::exchange(_wasActive, isActive) == isActive) return;
    OnDiscountAvailabilityChanged(isActive);
    Game::ShowcaseManager()->RequestReviewForShowcaseNewContent();
}

bool DynamicDiscountPaidInteractivesManager::CanPopupBeShown() const {
    const ScreenManager& screens = *Game::ScreenManager();
    const Player& player = *Game::Player();
    return _config.isEnabled && Game::GameStateHandler()->State() == GameState::OnStartSession &&
           player.OnboardingCompleted() && player.IsCharacterSelectionCompleted() &&
           _data->lastViewedDate.Midnight() != Now().Midnight() && !screens.HasScreen<InitialScreen>() &&
           !screens.HasActivePopups() && !screens.HasScreen<PaidInteractivesLiveOpsPopup>() &&
           !Game::UIBlocker()->IsBlockerActive();
}

/// The popup reads the discount while it opens, so the discount begins first. Without a popup it is taken back.
void DynamicDiscountPaidInteractivesManager::TryToBegin() {
    const bool isDue = _data->discountEndDate == Date() && Now() >= _data->anyPurchasePeriodEndDate;
    const TimeSpan duration = TimeSpan::Minutes(_config.discountDurationInMinutes);
    if (!isDue || duration <= TimeSpan() || DiscountSize() <= 0 || !CanPopupBeShown() || IsOnSaleByEvent()) return;
    if (!Game::StartScreensQueueManager()->IsQueueEnded()) return;
    if (!Game::ScreenManager()->CanOpenScreen("PaidInteractivesLiveOpsPopup")) return;
    _data->discountStartDate = Now();
    _data->discountEndDate = Now() + duration;
    // The end of the period without a purchase isn't touched here, so after a failed opening the
    // next Update tries again.
    if (!Game::ScreenManager()->CreateScreen<PaidInteractivesLiveOpsPopup>())
        _data->discountStartDate = _data->discountEndDate = {};
}

BaseEventPopup* DynamicDiscountPaidInteractivesManager::GreetIfNeed() const {
    // Unlike TryToBegin, this doesn't begin a discount; it only announces one that is already
    // running.
    const bool isNeeded = IsActive() && _data->isNeedNotifyToday;
    return isNeeded ? Game::ScreenManager()->CreateScreen<PaidInteractivesLiveOpsPopup>() : nullptr;
}

void DynamicDiscountPaidInteractivesManager::OpenPopup() const {
    auto* popup = IsActive() ? Game::ScreenManager()->CreateScreen<PaidInteractivesLiveOpsPopup>() : nullptr;
    if (popup) popup->HideRemindToggle();
}
