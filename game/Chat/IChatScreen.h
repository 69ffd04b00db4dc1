#pragma once

#include "engine/Core/Date.h"

#include <functional>

class MessageMetadata;

/// What a conversation asks of the screen on which it is shown.
class IChatScreen {
public:
    using Action = std::function<void()>;

    virtual ~IChatScreen() = default;

    /// Offers the way to the next session: a kiss, gems, or premium access. When the player has taken it, the screen
    /// calls `ContinueStory` with the callback. Each of the three may be empty.
    virtual void ShowSessionTransitionWidget(Action callback, Action beforeApplyBlowKiss,
                                             std::function<Date()> blowKissNextTimeOnline) = 0;
    virtual bool IsNextSessionPaid() const = 0;
    /// The story stands on the first line of a date, which has an id. True when the date is offered, and the screen has
    /// blocked the runner; otherwise the conversation skips the date.
    virtual bool TryOfferCutscene(const MessageMetadata& metadata) = 0;

    virtual void BlockInputForSeconds(float seconds) = 0;
    virtual void StartTrackTimePerMinute() = 0;
    virtual void StopTrackTimePerMinute() = 0;

    /// There is no next chapter yet.
    virtual void ShowOfflinePopup() = 0;
    /// The chapter has changed since it was played. The story waits for the answer.
    virtual void ShowChapterResetPopup(Action onAccepted) = 0;
    /// The reward, unless it was claimed, and then the way to begin again.
    virtual void ShowStoryCompletion() = 0;
    /// A chapter can't be loaded.
    virtual void ShowErrorAndClose() = 0;
    /// The story has begun again, and all its messages are gone.
    virtual void OnStoryRestarted() = 0;
};
