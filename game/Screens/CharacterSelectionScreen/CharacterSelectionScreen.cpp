/*
 * Plays a timed animation in which frames keep drawing portraits from this screen while a bar
 * fills. OnStart chooses the portraits, Prepare starts the progress, and its end leads to the
 * result, a pause, a fade and the closing. Every close through CloseScreen marks the selection as
 * completed for the player, also when the setup has failed.
 */
#include "game/Screens/CharacterSelectionScreen/CharacterSelectionScreen.h"

#include "game/Currencies/Amounts.h"
#include "game/Extensions/RandomExtensions.h"
#include "game/Game.h"
#include "game/Managers/FeaturesConfig.h"
#include "game/Managers/GameBalance.h"
#include "game/Player/Player.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(CharacterSelectionScreen)

static constexpr int StatusLines = 3;

bool CharacterSelectionScreen::IsNeedToShow() {
    return _isNeedToShowInCurrentSession && !Game::Player()->IsCharacterSelectionCompleted() &&
           Game::GameBalance()->Features()->IsEnabled(Feature::CharacterSelectionAnimation);
}

void CharacterSelectionScreen::OnStart() {
    if (!ChoosePortraits()) {
        Tirvo::LogError("Wrong images preset with sprites or images List, check yours setup on component", LogChannel);
        // This also marks the selection as completed, so a screen without portraits or frames
        // isn't tried again. The base OnStart is skipped, and no opening event is sent.
        CloseScreen();
        return;
    }
    Prepare();
    Super::OnStart();
}

bool CharacterSelectionScreen::ChoosePortraits() {
    const Gender gender = Game::Player()->PreferredGender();
    // Male leaves out the female list and Female the male one; any other preference gets both
    // lists joined.
    if (gender != Gender::Male) _targetSpriteList = _femaleSpriteList;
    if (gender != Gender::Female)
        _targetSpriteList.insert(_targetSpriteList.end(), _maleSpriteList.begin(), _maleSpriteList.end());
    return !_targetSpriteList.empty() && !_characterSelectionImagesList.empty();
}

void CharacterSelectionScreen::Prepare() {
    constexpr float ProgressSeconds = 5;
    Shuffle(_targetSpriteList);
    for (const auto& frame : _characterSelectionImagesList)
        frame->Setup(*this);
    // Sets the bar, the percentage and the first status line at once, without waiting for the
    // tween.
    ShowProgress(0);
    Tweens::Value<float>(0, 1, ProgressSeconds, [this](float progress) { ShowProgress(progress); })
        ->SetEase(Ease::Curve::InOutSine)
        ->BindTo(*this)
        ->OnComplete([this] { ShowResult(); });
}

SpriteRef CharacterSelectionScreen::GetSprite() {
    // All frames draw from one list and one index, so they show different portraits until it runs
    // out. The list must not be empty, which ChoosePortraits has checked.
    if (_currentSpriteIndex >= _targetSpriteList.size()) {
        Shuffle(_targetSpriteList);
        _currentSpriteIndex = 0;
    }
    return _targetSpriteList[_currentSpriteIndex++];
}

void CharacterSelectionScreen::ShowProgress(float progress) {
    _progressBar->SetValue(progress);
    _progressBarPercentLabel->SetText(Amounts::WritePercent(static_cast<int>(progress * 100)));
    // Each status line starts at its third of the progress: the first at 0, the second from 1/3,
    // the third from 2/3. The counter keeps a line from being shown again at every step.
    if (_statusShown < StatusLines && progress * StatusLines >= static_cast<float>(_statusShown)) {
        _matchStatus->UpdateLabelText();
        ++_statusShown;
    }
}

void CharacterSelectionScreen::ShowResult() {
    constexpr float ResultSeconds = 1.4f;
    for (const auto& frame : _characterSelectionImagesList)
        frame->Rest();
    titleLocalizer->Localize(MatchingProgress100Key);
    _confetti->Play();
    // With the default fade values the screen closes about two seconds after the result: 1.4 of
    // pause, 0.3 of delay and 0.3 of fading.
    CallAfter(ResultSeconds, [this] { HandleAnimationComplete(); });
}

void CharacterSelectionScreen::HandleAnimationComplete() {
    Tweens::Value<float>(1, 0, _screenFadeDuration, [this](float alpha) { Group().SetAlpha(alpha); })
        ->SetDelay(_screenFadeDelay)
        ->BindTo(*this)
        ->OnComplete([this] { CloseScreen(); });
}

void CharacterSelectionScreen::CloseScreen() {
    Game::Player()->SetIsCharacterSelectionCompleted(true);
    Super::CloseScreen();
}
