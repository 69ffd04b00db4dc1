#pragma once

#include "engine/Core/Ref.h"
#include "game/Managers/Deck/IDeckSurroundings.h"

class Game;

/// Connects the deck to the managers of the running game.
class DeckSurroundings : public Referable, public IDeckSurroundings {
public:
    // The steps of the start that build the deck and the managers that belong to it.
    static void BuildUnlimitedSwipes(Game& game);
    static void BuildMechanics(Game& game);
    static void BuildDeck(Game& game);

    Date UtcNow() const override;
    Date Now() const override;
    const SwipesConfig& Config() const override;
    const StartCharactersDeck& StartDeck() const override;
    const BalanceGeneralVars& GeneralSettings() const override;
    bool AreBlindDatesOn() const override;
    bool IsEpicSaleNow() const override;
    const std::vector<CharacterInfo*>& AllCharInfos() const override;
    Gender PreferredGender() const override;
    bool IsLgbtPreferred() const override;
    bool HasBooster() const override;
    bool HadBoosterAt(Date time) const override;
    float NewSwipesAcceleration() const override;
    bool TakeBoosterEndedOffline() override;
    void AddNewChat(CharacterInfo& character) override;
    void SendEvent(const std::string& name, const AnalyticsController::Parameters& parameters) override;
};
