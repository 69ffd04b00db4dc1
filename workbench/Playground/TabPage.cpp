/*
 * Gives the tabs from the fourth on a counting badge; one button raises the shared number and the
 * other clears it.
 */
#include "workbench/Playground/TabPage.h"

#include "game/UIElements/CounterBadge.h"

REGISTER_COMPONENT(TabWidgetsPage)

void TabWidgetsPage::OnStart() {
    const auto& toggles = _bar->TabInstances();
    for (std::size_t i = 3; i < toggles.size(); ++i) {
        auto* badge = toggles[i]->GetBadge<CounterBadge>();
        // With the number 3, the last badge shows 15 and the others 3.
        badge->TextUpdater = [this, isLast = i + 1 == toggles.size()] {
            return std::to_string(_number * (isLast ? 5 : 1));
        };
        badge->Subscribe(OnCountChanged);
    }
    _more->OnClick.Add(this, [this] { Count(_number + 1); });
    _none->OnClick.Add(this, [this] { Count(0); });
}

void TabWidgetsPage::Count(int number) {
    _number = number;
    OnCountChanged(number);
}
