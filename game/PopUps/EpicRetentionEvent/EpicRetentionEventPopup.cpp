/*
 * Shows the state of the event and redraws itself whenever the event's manager reports a change.
 * OnCreate subscribes for the whole life of the popup, while the slow update that moves the clocks
 * is bound just while it is enabled. Refresh is the central step: it closes the popup if the event
 * is no longer active, and otherwise updates the face, words, buttons, progress and celebration.
 * The popup keeps no copy of the state, so each step asks the manager again.
 */
#include "game/PopUps/EpicRetentionEvent/EpicRetentionEventPopup.h"

#include "engine/Ui/Particles.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/EpicRetentionEvent/EpicRetentionEventProgressWidget.h"
#include "game/PopUps/EpicRetentionEvent/EpicRetentionEventWords.h"
#include "game/PopUps/People/CharacterPreviewPopup.h"
#include "game/Screens/ActivitiesScreen.h"
#include "game/Screens/EpicCharacter/EpicCharacterOfferScreen.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"
#include "game/UIElements/SoundPlayer.h"

REGISTER_COMPONENT(EpicRetentionEventPopup)

using StateId = EpicRetentionEventStateId;

static EpicRetentionEventManager& TheEvent() {
    return *Game::EpicRetentionEventManager();
}

void EpicRetentionEventPopup::OnCreate() {
    Super::OnCreate();
    _profileButton->OnClick.Add(this, &EpicRetentionEventPopup::OpenPreview);
    _mainButton->OnClick.Add(this, &EpicRetentionEventPopup::GoOn);
    _restoreButton->OnClick.Add(this, [] { TheEvent().PurchaseRestore(); });
    _resetButton->OnClick.Add(this, [] { TheEvent().Reset(); });
    _dontRemindToggle->OnChanged.Add(this, [this](bool isEnough) {
        _dontRemindToggle->Get<SoundPlayer>()->PlaySound();
        TheEvent().SetDontRemindToday(isEnough);
    });
    // This event passes the new state, which Refresh doesn't take, as it reads the state from the
    // manager.
    TheEvent().OnStateChanged.Add(this, [this](StateId) { Refresh(); });
    TheEvent().OnCharacterChanged.Add(this, &EpicRetentionEventPopup::Refresh);
    TheEvent().OnStreakIncreased.Add(this, &EpicRetentionEventPopup::Refresh);
    TheEvent().OnDailyProgressIncreased.Add(this, &EpicRetentionEventPopup::Refresh);
}

void EpicRetentionEventPopup::Init(bool isGreeting) {
    _dontRemindToggle->GetObject().SetActive(isGreeting);
}

void EpicRetentionEventPopup::OnEnable() {
    Super::OnEnable();
    // The clocks must move even when no event of the manager arrives, so the words are written
    // again at each slow update.
    Game::Instance()->OnSlowUpdate.Add(this, &EpicRetentionEventPopup::ShowWords);
    Refresh();
}

// Removes what OnEnable added. Otherwise a popup that is enabled again would write its words twice
// per update. The view is tracked here, at the end of each showing.
void EpicRetentionEventPopup::OnDisable() {
    Game::Instance()->OnSlowUpdate.RemoveAllOf(this);
    TheEvent().TrackPopupViewed();
    Super::OnDisable();
}

void EpicRetentionEventPopup::Refresh() {
    if (!TheEvent().IsActiveState()) return CloseScreen();
    CharacterInfo* character = TheEvent().GetCharacter();
    // The face is set up just for a character it doesn't show yet. This keeps frequent refreshes
    // from loading the icon and subscribing to the texts again.
    if (character && character != _face->Shown()) {
        _face->SetupIcon(*character);
        character->OnLocalizedInfoUpdated.Add(this, &EpicRetentionEventPopup::ShowWords);
    }
    ShowWords();
    ShowButtons();
    _progressWidget->Refresh();
    Celebrate(TheEvent().Data().stateId == StateId::WaitForMatch);
}

// Writes all texts that depend on time or language, and nothing else, so it is cheap enough to
// repeat on its own. The hold line is visible just while there is a text for its clock.
void EpicRetentionEventPopup::ShowWords() {
    const EpicRetentionEventWords words = EpicRetentionEventWords::Write();
    _profileButton->SetText(words.Name);
    _titleText->SetText(words.Title);
    _descriptionText->SetText(words.Text);
    _clock->SetText(words.Clock);
    _onHoldTimer->SetActive(!words.HoldClock.empty());
    _onHoldClock->SetText(words.HoldClock);
}

// On hold, the restore and reset buttons replace the main one. In the other states the main button
// tells the next step, and GoOn must choose by the same conditions, or the label and the action
// would differ.
void EpicRetentionEventPopup::ShowButtons() {
    const EpicRetentionEventData& data = TheEvent().Data();
    const bool isOnHold = data.stateId == StateId::OnHold;
    _clock->SetIcon(Sprites::Find(isOnHold                                ? "Icons/pause"
                                  : data.stateId == StateId::WaitForMatch ? "Icons/heart"
                                                                          : "Icons/clock"));
    _mainButton->GetObject().SetActive(!isOnHold);
    _restoreButton->GetObject().SetActive(isOnHold);
    _resetButton->GetObject().SetActive(isOnHold);
    // The main button is hidden now, so its text and icon can wait for the next refresh. On the
    // last day the restore button has another text.
    if (isOnHold)
        return Store::ShowPrice(*_restoreButton, TheEvent().Config().sku,
                                TheEvent().IsLastDay() ? "epic_retention_chat" : "epic_retention_restore_btn");
    const bool isWon = data.stateId == StateId::WaitForMatch;
    // While the event runs, the button says "go" until today's goal is achieved, and then
    // "tomorrow". In a won event it says "start", whatever the goal.
    const bool isOpen = data.stateId == StateId::Running && !data.IsTodayGoalAchieved();
    _mainButton->SetText(Localize(isWon    ? "epic_retention_start"
                                  : isOpen ? "epic_retention_go"
                                           : "epic_retention_tomorrow"));
    _mainButton->SetIcon(isWon ? Sprites::Find("Icons/tab-chats") : SpriteRef());
}

// Acts just when the state differs from what is shown. Refresh calls this at every change, and
// without the first check the confetti would start again each time.
void EpicRetentionEventPopup::Celebrate(bool isWon) {
    if (_wonGround->IsActive() == isWon) return;
    // The face is set before its ground becomes visible.
    if (CharacterInfo* character = TheEvent().GetCharacter()) _wonFace->SetupIcon(*character);
    _wonGround->SetActive(isWon);
    _rays->SetActive(isWon);
    if (isWon) _confetti->Play();
}

// Does nothing until the avatar is there. An avatar also proves that there is a character, so the
// pointer can be used below.
void EpicRetentionEventPopup::OpenPreview() {
    CharacterInfo* character = TheEvent().GetCharacter();
    const SpriteRef avatar = character ? character->TryGetAvatar() : SpriteRef();
    if (!avatar) return;
    if (auto* preview = Game::ScreenManager()->CreateScreen<CharacterPreviewPopup>())
        preview->Setup(*character, avatar);
}

// The popup closes in every case. A won event goes on to the character's offer and an open goal to
// the quests. If today's goal is achieved, closing is all that happens.
void EpicRetentionEventPopup::GoOn() {
    const EpicRetentionEventData& data = TheEvent().Data();
    // Taken before the close, so what follows doesn't depend on the popup's fields.
    CharacterInfo* character = TheEvent().GetCharacter();
    CloseScreen();
    if (data.stateId == StateId::WaitForMatch && character) {
        EpicCharacterOfferScreen::Open(*character);
    } else if (data.stateId == StateId::Running && !data.IsTodayGoalAchieved()) {
        if (auto* activities = Game::ScreenManager()->CreateScreen<ActivitiesScreen>()) activities->OpenQuests();
    }
}
