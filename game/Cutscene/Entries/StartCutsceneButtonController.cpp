/*
 * Fills the invitation to a date. Init sets the icon and title at once, while the background waits
 * for the manifest in LoadPreview. Each Init cancels the load before it, so a slow manifest can't
 * replace the preview of a newer invitation.
 */
#include "game/Cutscene/Entries/StartCutsceneButtonController.h"

#include "game/Chat/ContentLoading/CutsceneContentLoader.h"
#include "game/Cutscene/Entries/CutsceneBackgroundPreview.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Screens/MatchScreens/CharacterText.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"

REGISTER_COMPONENT(StartCutsceneButtonController)

void StartCutsceneButtonController::OnCreate() {
    _button->OnClick.Add(this, [this] { OnClick(); });
}

void StartCutsceneButtonController::Init(CharacterInfo& characterInfo, const std::string& cutsceneId) {
    _characterIcon->SetupIcon(characterInfo);
    _title->Show(characterInfo);
    _backgroundPreview->Clear();
    _cancellationTokenSource.Cancel();
    // A cancelled source can't serve the next load, so a fresh one supplies its token.
    _cancellationTokenSource = {};
    LoadPreview(characterInfo, cutsceneId, _cancellationTokenSource.Token()).Forget();
}

// The id is copied, because the caller's string may be gone when the coroutine resumes.
Task<> StartCutsceneButtonController::LoadPreview(CharacterInfo& characterInfo, std::string cutsceneId,
                                                  CancellationToken token) {
    const auto manifest = co_await CutsceneContentLoader::LoadManifest(characterInfo, cutsceneId);
    if (manifest && !token.IsCancelled() && !HasLeft()) _backgroundPreview->Init(*manifest);
}
