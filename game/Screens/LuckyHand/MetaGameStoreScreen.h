#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/Screens/BaseScreen.h"

class Button;
class IMetaGameManager;
class MiniStore;

/// Sells tokens of a card game. Opens when the player has too few.
class MetaGameStoreScreen : public BaseScreen {
    COMPONENT(MetaGameStoreScreen, BaseScreen, _token, _closeButton, _store, _tokenLostInfo)

public:
    static void Open(CurrencyType token);
    /// Adds a tile for each pack that the game sells now.
    static void FillStore(MiniStore& store, const IMetaGameManager& manager);

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    CurrencyType _token = CurrencyType::LuckyToken;
    Ref<Button> _closeButton;
    Ref<MiniStore> _store;
    Ref<Object> _tokenLostInfo;
};

class LuckyHandStoreScreen : public MetaGameStoreScreen {
    COMPONENT(LuckyHandStoreScreen, MetaGameStoreScreen)
};

class RiskFreeLuckyHandStoreScreen : public MetaGameStoreScreen {
    COMPONENT(RiskFreeLuckyHandStoreScreen, MetaGameStoreScreen)

public:
    Reminders AllowedReminders() const override { return Reminders::None; }
};
