/*
 * Takes one date from locked to playable to passed. Setup stores the character and the manifests,
 * and RefreshView derives the state from the data that the CutsceneManager has for the date.
 * Unlock then switches the views to match. Either button starts the date, and its end refreshes
 * the item once more, so a first playthrough can turn the play button into the repeat button.
 */
#include "game/Cutscene/Entries/ProfileCutsceneItem.h"

#include "engine/Ui/Fade.h"
#include "engine/Ui/Label.h"
#include "game/Cutscene/CutsceneManager.h"
#include "game/Cutscene/CutsceneScreen.h"
#include "game/Cutscene/Entries/CutsceneBackgroundPreview.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatContentViewsController.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"

REGISTER_COMPONENT(ProfileCutsceneItem)

void ProfileCutsceneItem::OnCreate() {
    _inactiveButton->OnClick.Add(this, [this] { OnClickedWhileLocked(); });
    _playButton->OnClick.Add(this, &ProfileCutsceneItem::OnPlayButtonClick);
    _repeatButton->OnClick.Add(this, &ProfileCutsceneItem::OnPlayButtonClick);
    _cutsceneRunner = MakeOwn<CutsceneRunner>();
    // The result is ignored, because RefreshView reads the state again from the manager.
    _cutsceneRunner->OnCutsceneEnded.Add(this, [this](CutsceneFinishResult) { RefreshView(); });
}

void ProfileCutsceneItem::Setup(CharacterInfo& characterInfo, const CutsceneManifestTuple& manifests,
                                int cutsceneIndex) {
    _characterInfo = &characterInfo;
    _manifests = manifests;
    _canvasGroup->SetAlpha(0);
    Fade(*_canvasGroup, 1, _appearanceDuration);
    const std::string title = Localize("dates_date", {{"index", cutsceneIndex}});
    _lockedNameText->SetText(title);
    _dateNameText->SetText(title);
    // Comes after both fields are stored: RefreshView looks up the id in the manifests, and Unlock
    // needs the character too.
    RefreshView();
}

void ProfileCutsceneItem::RefreshView() {
    // Without data the state is left as it is. With data, a date not yet completed becomes
    // NotPassed, and a completed one Passed.
    if (const CutsceneData* date = Game::CutsceneManager()->TryGetCutsceneData(_manifests.Cutscene.cutsceneId))
        Unlock(date->IsFirstTimeComplete() ? State::Passed : State::NotPassed);
}

void ProfileCutsceneItem::Unlock(State state) {
    const State before = std::exchange(_state, state);
    if (before == state) return;
    _inactiveButton->GetObject().SetActive(false);
    _unlockedView->SetActive(true);
    _seenMark->SetActive(state == State::Passed);
    _repeatButton->GetObject().SetActive(state == State::Passed);
    _playButton->GetObject().SetActive(state == State::NotPassed);
    // The picture is loaded just on the way out of Locked; from NotPassed to Passed it is kept.
    if (before == State::Locked) _cutsceneBackground->Init(_manifests.Cutscene);
    Game::ChatsManager()->ContentViewsController().SetCutsceneViewed(*_characterInfo, _manifests.Cutscene.cutsceneId);
}

void ProfileCutsceneItem::OnPlayButtonClick() {
    _cutsceneRunner
        ->Run(*_characterInfo, _manifests.Cutscene, _manifests.Chapter.chapterNumber, CutsceneScreen::FromProfile)
        .Forget();
}
