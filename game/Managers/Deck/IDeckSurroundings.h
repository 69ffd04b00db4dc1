#pragma once

#include "game/Analytics/AnalyticsController.h"
#include "game/Managers/ITimeManager.h"
#include "game/Player/Gender.h"

class CharacterInfo;
struct BalanceGeneralVars;
struct StartCharactersDeck;
struct SwipesConfig;

/// All that the deck asks of the rest of the game. With this it plays without a screen or a studio, as fast as a test
/// or a simulation turns its clock.
class IDeckSurroundings : public ITimeManager {
public:
    virtual const SwipesConfig& Config() const = 0;
    virtual const StartCharactersDeck& StartDeck() const = 0;
    virtual const BalanceGeneralVars& GeneralSettings() const = 0;
    virtual bool AreBlindDatesOn() const = 0;
    virtual bool IsEpicSaleNow() const = 0;

    /// The catalogue as it is now.
    virtual const std::vector<CharacterInfo*>& AllCharInfos() const = 0;
    virtual Gender PreferredGender() const = 0;
    virtual bool IsLgbtPreferred() const = 0;

    virtual bool HasBooster() const = 0;
    virtual bool HadBoosterAt(Date time) const = 0;
    /// How many times as fast free cards come with one.
    virtual float NewSwipesAcceleration() const = 0;
    /// Whether one ran out while the game was closed. True only once.
    virtual bool TakeBoosterEndedOffline() = 0;

    virtual void AddNewChat(CharacterInfo& character) = 0;
    virtual void SendEvent(const std::string& name, const AnalyticsController::Parameters& parameters) = 0;
};
