/*
 * Announces an event wheel and leads to it once the event runs. The shared class does all the
 * work, and its two subclasses supply only the event id.
 */
#include "game/PopUps/LiveOps/LiveOpsWheelOfFortuneInfoPopup.h"

#include "game/Game.h"
#include "game/Managers/LiveOpsEvents/GameEventIds.h"
#include "game/Managers/LiveOpsEvents/LiveOpsWheelOfFortuneManager.h"
#include "game/UIElements/TextLocalizer.h"

REGISTER_COMPONENT(LiveOpsWheelOfFortuneInfoPopup)
REGISTER_COMPONENT(LiveOpsWheelOfFortunePhotoInfoPopup)
REGISTER_COMPONENT(LiveOpsWheelOfFortuneVoiceInfoPopup)

void LiveOpsWheelOfFortuneInfoPopup::OnCreate() {
    Super::OnCreate();
    _okButton->OnClick.Add(this, &LiveOpsWheelOfFortuneInfoPopup::OnSpinClick);
}

void LiveOpsWheelOfFortuneInfoPopup::ShowAsRunning() {
    Super::ShowAsRunning();
    // The text key is a field rather than a constant, so each wheel's popup can have its own
    // description while the button labels are shared.
    _descriptionText->Localize(_runningText);
    _okButtonText->Localize("ticketwheel_open_btn");
    _okButton->GetObject().SetActive(true);
}

void LiveOpsWheelOfFortuneInfoPopup::ShowAsUpcoming() {
    Super::ShowAsUpcoming();
    _descriptionText->Localize(_upcomingText);
    _okButtonText->Localize("choices_sale_ok");
}

/// Before the event there are no spins, so the button only closes the popup.
void LiveOpsWheelOfFortuneInfoPopup::OnSpinClick() {
    CloseScreen();
    // EventId is virtual, so this one handler opens the photo wheel or the voice wheel, depending
    // on the subclass.
    if (!IsUpcoming()) Game::LiveOpsWheelOfFortuneManager()->OpenSpinScreen(EventId());
}

std::string LiveOpsWheelOfFortunePhotoInfoPopup::EventId() const {
    return GameEventIds::WheelOfFortunePhoto;
}

std::string LiveOpsWheelOfFortuneVoiceInfoPopup::EventId() const {
    return GameEventIds::WheelOfFortuneVoice;
}
