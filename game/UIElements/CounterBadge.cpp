/*
 * Pulls its text from TextUpdater at each refresh. TextUpdater has to be set before Subscribe,
 * which otherwise logs an error and leaves the event alone.
 */
#include "game/UIElements/CounterBadge.h"

#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(CounterBadge)

void CounterBadge::Refresh() {
    // Without an updater the text is empty, which hides the badge.
    const std::string text = TextUpdater ? TextUpdater() : "";
    if (Caption* caption = BadgeText ? BadgeText.Get() : Get<Caption>()) caption->SetText(text);
    SetBadgeActive(!text.empty() && text != "0");
}

bool CounterBadge::CanSubscribe() const {
    if (!TextUpdater)
        Tirvo::LogError("CounterBadge trying to subscribe when TextUpdater is not set! Set TextUpdater first.",
                        LogChannel);
    return TextUpdater != nullptr;
}
