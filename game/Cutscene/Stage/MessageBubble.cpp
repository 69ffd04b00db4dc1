/*
 * Fills a plate with a line and a name, then fades it in or out. Setup returns the plate so that
 * Show can be chained to it.
 */
#include "game/Cutscene/Stage/MessageBubble.h"

#include "engine/Ui/Fade.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(MessageBubble)

MessageBubble& MessageBubble::Setup(std::string_view message, std::string_view authorName) {
    // An empty message leaves the old text in place, but Show then refuses to run.
    _hasMessage = !message.empty();
    if (_hasMessage) _messageText->SetText(message);
    if (_authorNameText) {
        _authorNameText->SetText(authorName);
        _authorNameText->GetObject().SetActive(!authorName.empty());
    }
    return *this;
}

void MessageBubble::Show(double duration) {
    if (!_hasMessage) return Tirvo::LogError("Can't show empty message!", LogChannel);
    // A Hide still in progress would otherwise end by switching off the plate being shown again.
    Tweens::KillOf(*_canvasGroup);
    _canvasGroup->SetAlpha(0);
    GetObject().SetActive(true);
    Fade(*_canvasGroup, 1, duration);
}

void MessageBubble::Hide(double duration) {
    Tweens::KillOf(*_canvasGroup);
    Fade(*_canvasGroup, 0, duration)->SetEase(Ease::Out)->OnComplete([this] { GetObject().SetActive(false); });
}
