/*
 * Plays the search hint as one routine that drives the real search folder, each stage waiting for
 * the one before. The clip's calls are counted, and the count decides how long the field stays
 * unfolded.
 */
#include "game/Tabs/ChatsTab/Onboarding/SearchUnfoldHint.h"

#include "engine/Ui/Fade.h"
#include "game/Game.h"
#include "game/Player/Player.h"
#include "game/Tabs/ChatsTab/Components/SearchFolder/ChatSearchFolder.h"

REGISTER_COMPONENT(SearchUnfoldHint)

static Wait EndOf(TweenRef tween) {
    // Captured by value, since the parameter is gone when the routine polls the condition.
    return Wait::Until([tween] { return tween->IsOver(); });
}

void SearchUnfoldHint::Init(ChatSearchFolder& searchFolder) {
    _searchFolder = &searchFolder;
    _animation->SetSpeed(_animationSpeedModifier);
    _animation->OnCall.Add(this, [this](const std::string&) { IncShowCount(); });
    _canvasGroup->SetAlpha(0);
    Run(Play());
}

Routine SearchUnfoldHint::Play() {
    co_await EndOf(Fade(*_canvasGroup, 1, _fadeDurationSeconds));
    co_await Wait::Seconds(_cooldownBeforeUnfoldSeconds);
    co_await EndOf(_searchFolder->UnfoldForHint(_unfoldDurationSeconds));
    // A tap ends this wait and drops the pause after it. Earlier stages still run to their end.
    co_await Wait::Until([this] { return _skip || _currentShowCount >= _targetShowCount; });
    _animation->SetSpeed(0);
    if (!_skip) co_await Wait::Seconds(_cooldownAfterUnfoldSeconds);
    co_await EndOf(_searchFolder->FoldForHint());
    co_await EndOf(Fade(*_canvasGroup, 0, _fadeDurationSeconds));

    Game::Player()->SetSearchUnfoldingOnboardingCompleted(true);
    GetObject().Destroy();
    OnFinish();
}
