#pragma once

#include "engine/Ui/Caption.h"
#include "game/UIElements/BaseBadge.h"

#include <functional>
#include <string>

/// Shows how many things wait, and nothing while there are none.
///
///     badge->TextUpdater = [this] { return std::to_string(_matches->PendingCount()); };
///     badge->Subscribe(_matches->OnPendingCountChanged);
///
/// It leaves the events by itself when it goes.
class CounterBadge : public BaseBadge {
    COMPONENT(CounterBadge, BaseBadge, BadgeText)

public:
    static constexpr const char* LogChannel = "CounterBadge";

    /// Says what it shows. "0" and "" hide it.
    std::function<std::string()> TextUpdater;

    /// Whatever the event tells: the badge asks again.
    template <class... Args>
    void Subscribe(Event<Args...>& event) {
        if (!CanSubscribe()) return;
        event.Add(this, [this](Args...) { Refresh(); });
        Refresh();
    }
    void Refresh() override;

private:
    bool CanSubscribe() const;

    Ref<Caption> BadgeText;  ///< its own object's, unless the template names one
};
