#pragma once

#include "engine/Core/Date.h"

#include <functional>

class MessageMetadata;

/// The chat screen as the conversation uses it.
class IChatScreen {
public:
    using Action = std::function<void()>;

    virtual ~IChatScreen() = default;

    /// Offers the way to the next session: a kiss, gems, or premium access. After that, the screen calls
    /// `ContinueStory` with the callback. Each of the three functions may be empty.
    virtual void ShowSessionTransitionWidget(Action callback, Action beforeApplyBlowKiss,
                                             std::function<Date()> blowKissNextTimeOnline) = 0;
    virtual bool IsNextSessionPaid() const = 0;
    /// Called on the first line of a date. True when the date is offered and the runner is blocked; otherwise the
    /// conversation skips the date.
    virtual bool TryOfferCutscene(const MessageMetadata& metadata) = 0;

    virtual void BlockInputForSeconds(float seconds) = 0;
    virtual void StartTrackTimePerMinute() = 0;
    virtual void StopTrackTimePerMinute() = 0;

    /// Says that there is no next chapter yet.
    virtual void ShowOfflinePopup() = 0;
    /// Says that the chapter has changed since it was played. The story waits for `onAccepted`.
    virtual void ShowChapterResetPopup(Action onAccepted) = 0;
    /// Offers the reward unless it was claimed, and then the restart of the story.
    virtual void ShowStoryCompletion() = 0;
    /// Called when a chapter can't be loaded.
    virtual void ShowErrorAndClose() = 0;
    /// Called when the story was restarted and its messages are gone.
    virtual void OnStoryRestarted() = 0;
};
