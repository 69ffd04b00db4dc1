/*
 * Connects the event popup to a card game through the manager that belongs to _token, which
 * supplies the event's id and opens the lobby.
 */
#include "game/PopUps/MiniGames/MetaGameLiveOpsPopup.h"

#include "game/Managers/LuckyHand/IMetaGameManager.h"

REGISTER_COMPONENT(MetaGameLiveOpsPopup)
REGISTER_COMPONENT(LuckyHandLiveOpsPopup)
REGISTER_COMPONENT(RiskFreeLuckyHandLiveOpsPopup)

std::string MetaGameLiveOpsPopup::EventId() const {
    return IMetaGameManager::Of(_token).EventId();
}

void MetaGameLiveOpsPopup::OnCreate() {
    Super::OnCreate();
    _playButton->OnClick.Add(this, [this] {
        IMetaGameManager::Of(_token).ShowLobby();
        CloseImmediately();
    });
}

void MetaGameLiveOpsPopup::ShowAsRunning() {
    Super::ShowAsRunning();
    // Both states set the button explicitly, so it is right whichever look was shown before.
    _playButton->GetObject().SetActive(true);
}

void MetaGameLiveOpsPopup::ShowAsUpcoming() {
    Super::ShowAsUpcoming();
    _playButton->GetObject().SetActive(false);
}
