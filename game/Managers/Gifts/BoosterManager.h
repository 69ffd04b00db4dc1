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

/// The booster is a currency of time: while it runs, hearts fill faster and new people come sooner. It also runs while
/// the game is closed.
class BoosterManager : public Referable {
public:
    BoosterManager(const BoosterSettings& settings, const ITimeManager& time);
    void InitOnStart(IStorage& storage);

    /// What progress is multiplied with, and what the wait for a card is divided by.
    const float CHAT_PROGRESS_COEFFICIENT;
    const float NEW_SWIPES_ACCELERATION;

    /// Behind what is left, or from now on. Nothing is saved here.
    void AddBoosterTime(double hours, bool showTutorialOnFirstBoosterCollected = true, std::string_view source = "");
    bool HasBooster() const;
    bool HadBoosterAt(Date time) const;
    /// The last one ran out without the game seeing it, and nobody has reset its times since.
    bool BoosterEndedOffline() const;
    void ResetBoosterTime();
    /// Negative after the end.
    TimeSpan TimeLeft() const;
    std::optional<TimeSpan> TryGetTimeLeft() const;
    /// Every second.
    void CheckBoosterTime();

    /// Local times.
    Date BoosterStartTime() const;
    Date BoosterEndTime() const;
    int BoostNum() const;
    double LastBoostHours() const;
    bool FirstBoosterCollected() const;
    bool FirstBoosterTimerInChatShown() const;
    void SetFirstBoosterTimerInChatShown(bool isShown);
    /// Promised by a popup that is still open.
    int PendingBoostHours = 0;

    /// The popup that offers more never lies over a date, a match or another popup.
    static bool CanShowExpiredPopup();
    /// Null when it has to wait for the topmost screen.
    BoosterExpiredPopup* TryShowExpiredPopup(const PurchaseSourceInfo& sourceInfo);
    static PurchaseSourceInfo ExpiredPopupSourceInfo() { return PurchaseSourceInfo("booster expired popup"); }
    bool NeedShowBoosterExpiredOnStart() const;

    /// Not when time is added to one that runs.
    Event<> OnActivateBooster;
    /// Only while the game runs.
    Event<> OnBoosterEnds;

private:
    void EndBooster();
    void ShowOwedInfoPopup();
    void ShowOwedExpiredPopup();

    const ITimeManager& _time;
    const bool _showsPopupAtStartup;
    std::shared_ptr<BoosterData> _data;
    bool _boosterActive = false;  ///< at the last look
    std::optional<double> _needsToShowInfoPopupWithHours;
    bool _needsToShowBoosterExpiredPopup = false;
};
