/*
 * Shows the retention event's character, button, progress and texts. Initialize sets everything
 * from the manager's current data, while ShowWords renews just the texts and also runs on the slow
 * update as long as the widget is enabled. The button and the progress bar therefore change only
 * when Initialize is called again.
 */
#include "game/Tabs/WallTab/View/WallEpicRetentionEventWidget.h"

#include "engine/Ui/ProgressBar.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/PopUps/EpicRetentionEvent/EpicRetentionEventWords.h"

REGISTER_COMPONENT(WallEpicRetentionEventWidget)

using StateId = EpicRetentionEventStateId;

void WallEpicRetentionEventWidget::OnCreate() {
    _button->OnClick.Add(this, [] {
        Game::EpicRetentionEventManager()->OpenEventPopup(EpicRetentionEventManager::PopupShowSource::Widget);
    });
}

void WallEpicRetentionEventWidget::OnEnable() {
    Game::Instance()->OnSlowUpdate.Add(this, &WallEpicRetentionEventWidget::ShowWords);
}

void WallEpicRetentionEventWidget::OnDisable() {
    Game::Instance()->OnSlowUpdate.RemoveAllOf(this);
}

void WallEpicRetentionEventWidget::Initialize() {
    const EpicRetentionEventManager& event = *Game::EpicRetentionEventManager();
    const EpicRetentionEventData& data = event.Data();
    CharacterInfo* character = event.GetCharacter();
    // Without a character the widget keeps whatever it showed before, as nothing below runs.
    if (!character) return;
    // The icon tells which character was set up last, so calling Initialize again with the same
    // one neither sets up the icon anew nor adds another handler.
    if (character != _icon->Shown()) {
        _icon->SetupIcon(*character);
        character->OnLocalizedInfoUpdated.Add(this, &WallEpicRetentionEventWidget::ShowWords);
    }
    // States other than OnHold and WaitForMatch, Running among them, share the last text.
    _button->SetText(Localize(data.stateId == StateId::OnHold         ? "epic_retention_banner_restore"
                              : data.stateId == StateId::WaitForMatch ? "epic_retention_banner_reward"
                                                                      : "epic_retention_banner_more"));
    // The bar belongs to an unfinished day: it is hidden once today's goal is reached and in every
    // state but Running.
    const bool isOpen = data.stateId == StateId::Running && !data.IsTodayGoalAchieved();
    _progressBar->GetObject().SetActive(isOpen);
    // The lower limit of 1 prevents a division by zero when the target is 0. The casts keep the
    // fraction: 2 of 5 gives 0.4, where whole numbers would give 0.
    _progressBar->SetValue(static_cast<float>(data.questCompleteCount) /
                           static_cast<float>(std::max(1, data.questTargetCountCached)));
    ShowWords();
}

void WallEpicRetentionEventWidget::ShowWords() {
    const EpicRetentionEventWords words = EpicRetentionEventWords::Write();
    _titleField->SetText(words.Title);
    _statusField->SetText(words.Progress);
    // An empty end text hides the timer instead of leaving a blank field.
    _eventTimer->GetObject().SetActive(!words.End.empty());
    _eventTimer->SetText(words.End);
}
