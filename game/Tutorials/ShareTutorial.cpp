/*
 * Plays a short hint: a blackout fades in, a hand appears at once, waits and fades out, then the
 * blackout fades out. The number of showings is kept in the storage.
 */
#include "game/Tutorials/ShareTutorial.h"

#include "engine/Ui/Fade.h"
#include "game/Game.h"
#include "game/Storage/Storage.h"

REGISTER_COMPONENT(ShareTutorial)

namespace {

struct ShareTutorialData {
    int viewedCount = 0;
    RECORD(ShareTutorialData, viewedCount)
    SAVE_ITEM("ShareTutorialData")
};

}  // namespace

int ShareTutorial::ViewedCount() {
    return Game::Storage()->GetOrNew<ShareTutorialData>()->viewedCount;
}

void ShareTutorial::Show(std::function<void()> onComplete) {
    // Counted at the start, so a showing that is cut short counts too.
    ++Game::Storage()->GetOrNew<ShareTutorialData>()->viewedCount;
    // A second call starts over; otherwise two sequences would change the same alphas.
    if (_sequence) _sequence->Kill();
    GetObject().SetActive(true);
    _blackoutCanvasGroup->SetAlpha(0);
    _handCanvasGroup->SetAlpha(0);
    // With the default durations the whole sequence takes 4 * 0.3 = 1.2 seconds.
    _sequence = Tweens::MakeSequence()
                    ->Append(Fade(*_blackoutCanvasGroup, 1, _blackoutAppearDuration))
                    ->AppendCall([this] { _handCanvasGroup->SetAlpha(1); })
                    ->AppendPause(_handDisappearDelay)
                    ->Append(Fade(*_handCanvasGroup, 0, _handDisappearDuration))
                    ->Append(Fade(*_blackoutCanvasGroup, 0, _blackoutDisappearDuration))
                    ->BindTo(*this)
                    ->OnComplete([this, onComplete] {
                        // Switched off before the callback, so the callback may show the hint
                        // again.
                        GetObject().SetActive(false);
                        if (onComplete) onComplete();
                    });
}
