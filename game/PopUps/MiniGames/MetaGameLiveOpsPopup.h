/*
 * Declares an event popup that is shared by two card games and differs between them by its token,
 * not by code. The overrides add a play button to the running and upcoming looks of
 * BaseEventPopup.
 */
#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/PopUps/LiveOps/BaseEventPopup.h"

/// Announces the event of a card game.
class MetaGameLiveOpsPopup : public BaseEventPopup {
    COMPONENT(MetaGameLiveOpsPopup, BaseEventPopup, _token, _playButton)

public:
    std::string EventId() const override;
    void ShowAsUpcoming() override;

protected:
    void OnCreate() override;
    void ShowAsRunning() override;

private:
    // Used for the event's id as well as for the lobby that the play button opens.
    CurrencyType _token = CurrencyType::LuckyToken;
    Ref<Button> _playButton;
};

class LuckyHandLiveOpsPopup : public MetaGameLiveOpsPopup {
    COMPONENT(LuckyHandLiveOpsPopup, MetaGameLiveOpsPopup)
};

class RiskFreeLuckyHandLiveOpsPopup : public MetaGameLiveOpsPopup {
    COMPONENT(RiskFreeLuckyHandLiveOpsPopup, MetaGameLiveOpsPopup)
};
