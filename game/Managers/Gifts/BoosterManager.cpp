/*
 * Runs the booster: adds time to it, notices its end, and shows the popups that go with it. The
 * times in the saved `BoosterData` decide whether it runs, while `_boosterActive` remembers the
 * last known state, so that `CheckBoosterTime` can see the change and end the booster once.
 * `InitOnStart` must come first, as it swaps in the saved data. Popups that can't open at once are
 * remembered as owed: the info popup waits for the currency animation, the expired popup for a
 * free screen.
 */
#include "game/Managers/Gifts/BoosterManager.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrencyCounterManager.h"
#include "game/Game.h"
#include "game/Managers/Gifts/BoosterData.h"
#include "game/Managers/Gifts/BoosterSettings.h"
#include "game/Managers/ITimeManager.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/Gifts/BoosterExpiredPopup.h"
#include "game/PopUps/Gifts/BoosterInfoPopup.h"
#include "game/Screens/DisplayRules/ScreenShowRulesRegistry.h"
#include "game/UI/UiBlocker.h"

static const ConfigRecord<BoosterSettings> boosterRecord("booster_config", "Settings/BalanceConfig", "Booster");

/// A hundred years, so that the end stays within the range of `Date`.
static constexpr double MostHours = 100 * 365 * 24;

namespace {

struct ExpiredPopupRule : IScreenShowRulesHandler {
    bool IsScreenRelevant() override {
        return !Game::BoosterManager()->HasBooster() && BoosterManager::CanShowExpiredPopup();
    }
};

/// Callers divide by this factor, so it must be above 0.
float SoundFactor(float factor) {
    // 0, a negative factor and NaN all become 1, which changes nothing.
    return factor > 0 ? factor : 1;
}

}  // namespace

BoosterManager::BoosterManager(const BoosterSettings& settings, const ITimeManager& time)
    : CHAT_PROGRESS_COEFFICIENT(SoundFactor(settings.CharProgressCoeficient)),
      NEW_SWIPES_ACCELERATION(SoundFactor(settings.NewSwipesAcceleration)),
      _time(time),
      _showsPopupAtStartup(settings.shouldBeShownPopupAtStartup),
      _data(std::make_shared<BoosterData>()) {}

void BoosterManager::InitOnStart(IStorage& storage) {
    _data = storage.GetOrNew<BoosterData>();
    // A booster that ended while the game was closed starts as inactive, so `CheckBoosterTime`
    // raises no `OnBoosterEnds` for it; the saved flag records the owed popup instead.
    _boosterActive = HasBooster();
    if (BoosterEndedOffline()) _data->NeedShowBoosterExpiredOnStart = true;
    ScreenShowRulesRegistry::Register("BoosterExpiredPopup", std::make_shared<ExpiredPopupRule>());
    if (Game::CountersManager()->HasCounterManager(CurrencyType::Booster))
        Game::CountersManager()
            ->GetCounterManager(CurrencyType::Booster)
            .OnAddCurrencyAnimationCompleted.Add(this, &BoosterManager::ShowOwedInfoPopup);
}

void BoosterManager::AddBoosterTime(double hours, bool showTutorialOnFirstBoosterCollected, std::string_view source) {
    // Ignore 0 hours: such a booster would end at once and open the "expired" popup.
    if (!(hours > 0)) return;
    // Report the end of the last booster before the next one starts.
    if (_boosterActive && !HasBooster()) EndBooster();

    _data->LastBoostHours = hours;
    // Added in 64 bits, because 2147483647 + 1 would overflow the saved 32-bit number before
    // `Clamp` sees it.
    _data->BoostNum = Amounts::Clamp(std::int64_t{_data->BoostNum} + 1);
    // Taken before the end time moves, because afterwards a new booster can't be told from an
    // extended one.
    const bool isNew = !HasBooster();
    if (isNew) _data->BoosterStartTime = _data->BoosterEndTime = _time.Now();
    if (!_data->FirstBoosterCollected && showTutorialOnFirstBoosterCollected) _needsToShowInfoPopupWithHours = hours;
    // With 875990 hours left and 24 more, only 10 are added, as the limit is 876000. The inner
    // `std::max` keeps a booster that is already beyond the limit from being shortened.
    const TimeSpan more = TimeSpan::Hours(std::min(hours, std::max(0., MostHours - TimeLeft().TotalHours())));
    // Added in UTC: in the night when the clocks go forward, an hour would be lost.
    _data->BoosterEndTime = (_data->BoosterEndTime.ToUtc() + more).ToLocal();
    _data->NeedShowBoosterExpiredOnStart = false;
    _needsToShowBoosterExpiredPopup = false;
    _boosterActive = true;
    Game::AnalyticsController()->SendEvent(
        "booster_activate", {{"duration", hours}, {"number", _data->BoostNum}, {"source", std::string(source)}});
    if (isNew) OnActivateBooster();
}

bool BoosterManager::HasBooster() const {
    return TimeLeft() > TimeSpan();
}

bool BoosterManager::HadBoosterAt(Date time) const {
    // Both ends are excluded. After a reset the two dates are equal, so the answer is false for
    // any time.
    return _data->BoosterStartTime < time && time < _data->BoosterEndTime;
}

bool BoosterManager::BoosterEndedOffline() const {
    // `Date()` is the minimum that `ResetBoosterTime` writes, so a later start belongs to a
    // booster that hasn't been reset.
    return !HasBooster() && _data->BoosterStartTime > Date();
}

void BoosterManager::ResetBoosterTime() {
    _data->BoosterStartTime = _data->BoosterEndTime = Date();
}

TimeSpan BoosterManager::TimeLeft() const {
    // Both sides are in UTC, so a clock change doesn't alter the time left.
    return _data->BoosterEndTime.ToUtc() - _time.UtcNow();
}

std::optional<TimeSpan> BoosterManager::TryGetTimeLeft() const {
    if (!HasBooster()) return {};
    return TimeLeft();
}

void BoosterManager::CheckBoosterTime() {
    if (_boosterActive && !HasBooster()) {
        EndBooster();
        _needsToShowBoosterExpiredPopup = true;
    }
    // Tried on each call, so an owed popup that was blocked gets another chance.
    ShowOwedExpiredPopup();
}

void BoosterManager::EndBooster() {
    // Cleared before the event, so that a handler calling `CheckBoosterTime` doesn't end the
    // booster again.
    _boosterActive = false;
    // The duration is that of the last addition: 2 hours extended by 3 are reported as 3.
    const AnalyticsController::Parameters parameters{{"duration", _data->LastBoostHours}, {"number", _data->BoostNum}};
    Game::AnalyticsController()->SendEvent("booster_ended", parameters);
    ResetBoosterTime();
    OnBoosterEnds();
}

void BoosterManager::ShowOwedExpiredPopup() {
    if (!_needsToShowBoosterExpiredPopup) return;
    if (!Game::ScreenManager()->HasScreen<BoosterExpiredPopup>()) {
        if (!CanShowExpiredPopup()) return;
        // When the popup has to wait, the screen manager shows it later.
        TryShowExpiredPopup(ExpiredPopupSourceInfo());
    }
    // Also reached when the popup is open already or has to wait, so it isn't requested twice.
    _needsToShowBoosterExpiredPopup = false;
}

bool BoosterManager::CanShowExpiredPopup() {
    if (Game::UIBlocker()->IsBlockerActive()) return false;
    if (Game::ScreenManager()->HasActivePopups()) return false;
    // Base classes are checked too, so a screen derived from one of these counts as well.
    for (const BaseScreen* screen : Game::ScreenManager()->Screens())
        for (const ClassInfo* type = &screen->GetClass(); type; type = type->Base)
            if (type->Name == "CutsceneScreen" || type->Name == "DialogRewardScreen" || type->Name == "MatchScreen")
                return false;
    return true;
}

BoosterExpiredPopup* BoosterManager::TryShowExpiredPopup(const PurchaseSourceInfo& sourceInfo) {
    auto* popup = Game::ScreenManager()->CreateScreen<BoosterExpiredPopup>();
    if (!popup) return nullptr;
    _data->NeedShowBoosterExpiredOnStart = false;
    // Otherwise the next start would find the same end again.
    if (BoosterEndedOffline()) ResetBoosterTime();
    popup->SetPurchaseSourceInfo(sourceInfo);
    return popup;
}

void BoosterManager::ShowOwedInfoPopup() {
    // Taken out at once, so a second animation shows nothing. `FirstBoosterCollected` is set only
    // here, so until then a further booster can still owe the tutorial.
    const std::optional<double> hours = std::exchange(_needsToShowInfoPopupWithHours, std::nullopt);
    if (!hours) return;
    _data->FirstBoosterCollected = true;
    if (auto* popup = Game::ScreenManager()->CreateScreen<BoosterInfoPopup>()) popup->SetTime(*hours, true);
}

Date BoosterManager::BoosterStartTime() const {
    return _data->BoosterStartTime;
}

Date BoosterManager::BoosterEndTime() const {
    return _data->BoosterEndTime;
}

int BoosterManager::BoostNum() const {
    return _data->BoostNum;
}

double BoosterManager::LastBoostHours() const {
    return _data->LastBoostHours;
}

bool BoosterManager::FirstBoosterCollected() const {
    return _data->FirstBoosterCollected;
}

bool BoosterManager::FirstBoosterTimerInChatShown() const {
    return _data->FirstBoosterTimerInChatShown;
}

void BoosterManager::SetFirstBoosterTimerInChatShown(bool isShown) {
    _data->FirstBoosterTimerInChatShown = isShown;
}

bool BoosterManager::NeedShowBoosterExpiredOnStart() const {
    return _data->NeedShowBoosterExpiredOnStart && _showsPopupAtStartup;
}
