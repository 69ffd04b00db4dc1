/*
 * Joins a locked view, an unlocked view and a runner into one item of a profile. Setup has to come
 * first, because RefreshView and the play buttons work on the character and the manifests it
 * stores. Taps on a locked item are passed to the owner through an event.
 */
#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "game/Chat/ContentLoading/CutsceneContentLoader.h"
#include "game/Cutscene/CutsceneRunner.h"

class CutsceneBackgroundPreview;
class Label;

/// One date on a character's profile. It can be played once the chat has offered it.
class ProfileCutsceneItem : public Component {
    COMPONENT(ProfileCutsceneItem, Component, _canvasGroup, _inactiveButton, _lockedNameText, _unlockedView,
              _dateNameText, _cutsceneBackground, _seenMark, _playButton, _repeatButton, _appearanceDuration)

public:
    // Unlock alone changes the state, and it is called with NotPassed or Passed, so an item
    // doesn't go back to Locked.
    enum class State { Locked = 0, NotPassed = 1, Passed = 2 };

    Event<> OnClickedWhileLocked;

    /// Dates are counted from 1.
    void Setup(CharacterInfo& characterInfo, const CutsceneManifestTuple& manifests, int cutsceneIndex);
    void RefreshView();
    State GetState() const { return _state; }

protected:
    void OnCreate() override;

private:
    void Unlock(State state);
    void OnPlayButtonClick();

    Ref<CanvasGroup> _canvasGroup;
    Ref<Button> _inactiveButton;  ///< covers a locked row
    Ref<Label> _lockedNameText;
    Ref<Object> _unlockedView;
    Ref<Label> _dateNameText;
    Ref<CutsceneBackgroundPreview> _cutsceneBackground;
    Ref<Object> _seenMark;
    Ref<Button> _playButton;
    Ref<Button> _repeatButton;
    double _appearanceDuration = 0.3;

    State _state = State::Locked;
    Own<CutsceneRunner> _cutsceneRunner;
    // Empty until Setup.
    Ref<CharacterInfo> _characterInfo;
    CutsceneManifestTuple _manifests;
};
