#pragma once

#include "engine/Ui/Caption.h"
#include "game/UIElements/BaseBadge.h"

#include <functional>
#include <string>

/// A badge with a number. It is hidden at 0.
///
///     badge->TextUpdater = [this] { return std::to_string(_matches->PendingCount()); };
///     badge->Subscribe(_matches->OnPendingCountChanged);
///
/// The badge unsubscribes when it is destroyed.
class CounterBadge : public BaseBadge {
    COMPONENT(CounterBadge, BaseBadge, BadgeText)

public:
    static constexpr const char* LogChannel = "CounterBadge";

    /// Returns the text. "0" and an empty text hide the badge.
    std::function<std::string()> TextUpdater;

    /// Updates the badge whenever the event is raised.
    template <class... Args>
    void Subscribe(Event<Args...>& event) {
        if (!CanSubscribe()) return;
        event.Add(this, [this](Args...) { Refresh(); });
        Refresh();
    }
    void Refresh() override;

private:
    bool CanSubscribe() const;

    Ref<Caption> BadgeText;  ///< the one of the same object, unless the template sets another one
};
