#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Event.h"
#include "game/Purchases/PurchaseSourceInfo.h"

#include <optional>

class BoosterExpiredPopup;
class IStorage;
class ITimeManager;
struct BoosterData;
struct BoosterSettings;

/// The booster runs for a time, also while the game is closed. Meanwhile relationships grow faster and new cards come
/// sooner.
class BoosterManager : public Referable {
public:
    BoosterManager(const BoosterSettings& settings, const ITimeManager& time);
    void InitOnStart(IStorage& storage);

    /// The factor for relationship progress, and the divisor for the wait for a new card.
    const float CHAT_PROGRESS_COEFFICIENT;
    const float NEW_SWIPES_ACCELERATION;

    /// Extends a running booster, or starts a new one. It doesn't save the game.
    void AddBoosterTime(double hours, bool showTutorialOnFirstBoosterCollected = true, std::string_view source = "");
    bool HasBooster() const;
    bool HadBoosterAt(Date time) const;
    /// Whether the last booster ended while the game was closed and its times haven't been reset yet.
    bool BoosterEndedOffline() const;
    void ResetBoosterTime();
    /// Negative after the end.
    TimeSpan TimeLeft() const;
    std::optional<TimeSpan> TryGetTimeLeft() const;
    /// Called every second.
    void CheckBoosterTime();

    /// These times are local.
    Date BoosterStartTime() const;
    Date BoosterEndTime() const;
    int BoostNum() const;
    double LastBoostHours() const;
    bool FirstBoosterCollected() const;
    bool FirstBoosterTimerInChatShown() const;
    void SetFirstBoosterTimerInChatShown(bool isShown);
    /// Hours promised by a popup that is still open.
    int PendingBoostHours = 0;

    /// False during dates and matches, and while a popup is open.
    static bool CanShowExpiredPopup();
    /// Null when the screen manager shows the popup later.
    BoosterExpiredPopup* TryShowExpiredPopup(const PurchaseSourceInfo& sourceInfo);
    static PurchaseSourceInfo ExpiredPopupSourceInfo() { return PurchaseSourceInfo("booster expired popup"); }
    bool NeedShowBoosterExpiredOnStart() const;

    /// Not raised when time is added to a running booster.
    Event<> OnActivateBooster;
    /// Raised only when the booster ends while the game runs.
    Event<> OnBoosterEnds;

private:
    void EndBooster();
    void ShowOwedInfoPopup();
    void ShowOwedExpiredPopup();

    const ITimeManager& _time;
    const bool _showsPopupAtStartup;
    std::shared_ptr<BoosterData> _data;
    bool _boosterActive = false;  ///< at the last check
    std::optional<double> _needsToShowInfoPopupWithHours;
    bool _needsToShowBoosterExpiredPopup = false;
};
