#pragma once

#include "game/Analytics/AnalyticsController.h"
#include "game/Managers/ITimeManager.h"
#include "game/Player/Gender.h"

class CharacterInfo;
struct BalanceGeneralVars;
struct StartCharactersDeck;
struct SwipesConfig;

/// Everything that the deck needs from the rest of the game. Tests and simulations implement it to run the deck without
/// a screen or a studio, and on a clock of their own.
class IDeckSurroundings : public ITimeManager {
public:
    virtual const SwipesConfig& Config() const = 0;
    virtual const StartCharactersDeck& StartDeck() const = 0;
    virtual const BalanceGeneralVars& GeneralSettings() const = 0;
    virtual bool AreBlindDatesOn() const = 0;
    virtual bool IsEpicSaleNow() const = 0;

    /// The current catalogue.
    virtual const std::vector<CharacterInfo*>& AllCharInfos() const = 0;
    virtual Gender PreferredGender() const = 0;
    virtual bool IsLgbtPreferred() const = 0;

    virtual bool HasBooster() const = 0;
    virtual bool HadBoosterAt(Date time) const = 0;
    /// How many times faster free cards come with a booster.
    virtual float NewSwipesAcceleration() const = 0;
    /// Whether a booster ended while the game was closed. True only once.
    virtual bool TakeBoosterEndedOffline() = 0;

    virtual void AddNewChat(CharacterInfo& character) = 0;
    virtual void SendEvent(const std::string& name, const AnalyticsController::Parameters& parameters) = 0;
};
