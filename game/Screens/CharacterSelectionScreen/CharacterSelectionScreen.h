#pragma once

#include "engine/Ui/Particles.h"
#include "engine/Ui/ProgressBar.h"
#include "game/Screens/BaseScreen.h"
#include "game/Screens/CharacterSelectionScreen/CharacterSelectionImage.h"
#include "game/Screens/CharacterSelectionScreen/CharacterSelectionMatchStatus.h"
#include "game/UIElements/TextLocalizer.h"

/// An animation after the onboarding, shown once per player: portraits change while a bar fills, as if the game
/// searched for matches. It has no effect on the deck.
class CharacterSelectionScreen : public BaseScreen, public ISpriteSource {
    COMPONENT(CharacterSelectionScreen, BaseScreen, titleLocalizer, _maleSpriteList, _femaleSpriteList,
              _characterSelectionImagesList, _progressBar, _progressBarPercentLabel, _matchStatus, _confetti,
              _screenFadeDuration, _screenFadeDelay)

public:
    static constexpr const char* LogChannel = "CharacterSelectionScreen";
    static constexpr const char* MatchingProgress100Key = "matcing_progress_result";

    /// The screen is shown only in a session for which this was called, and only if the player hasn't seen it.
    static void RegisterToShowInCurrentSession(bool isWanted = true) { _isNeedToShowInCurrentSession = isWanted; }
    static bool IsNeedToShow();

    bool IsFullscreenOpaqueInitialValue() const override { return false; }
    void CloseScreen() override;
    /// Returns each portrait once, then all of them again in another order.
    SpriteRef GetSprite() override;

protected:
    void OnStart() override;

private:
    bool ChoosePortraits();
    void Prepare();
    void ShowProgress(float progress);
    void ShowResult();
    void HandleAnimationComplete();

    static inline bool _isNeedToShowInCurrentSession = false;

    Ref<TextLocalizer> titleLocalizer;
    std::vector<SpriteRef> _maleSpriteList;
    std::vector<SpriteRef> _femaleSpriteList;
    std::vector<Ref<CharacterSelectionImage>> _characterSelectionImagesList;
    Ref<ProgressBar> _progressBar;
    Ref<Label> _progressBarPercentLabel;
    Ref<CharacterSelectionMatchStatus> _matchStatus;
    Ref<Particles> _confetti;
    float _screenFadeDuration = 0.3f;
    float _screenFadeDelay = 0.3f;

    std::vector<SpriteRef> _targetSpriteList;
    std::size_t _currentSpriteIndex = 0;
    int _statusShown = 0;
};
