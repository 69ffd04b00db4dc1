/*
 * Builds a page of plates from the configured item names, orders them once, then checks them every
 * second while the tab runs. Init must set _tabId before CreateItems looks up the config.
 */
#include "game/Tabs/ShowcaseTab/ShowcaseTab.h"

#include "game/Game.h"
#include "game/Managers/Offers/ShowcaseConfig.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/UI/Showcase/ShowcasePlate.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(ShowcaseTab)

void ShowcaseTab::Init(const std::string& showcaseTabId, const PurchaseSourceInfo& sourceInfo) {
    _tabId = showcaseTabId;
    SetSourceInfo(sourceInfo);
}

void ShowcaseTab::CreateItems() {
    const ShowcaseManager& showcase = *Game::ShowcaseManager();
    const ShowcaseTabConfig* config = showcase.Config().TryFindTabConfig(_tabId);
    if (!config) return Tirvo::LogError("Unable to find tab config, showcaseTabId = " + _tabId, LogChannel);

    const ManualItemFactory factory(showcase.ItemFactoryConfig());
    for (const std::string& name : config->items)
        if (const auto item = factory.Create(name, *this); item.Row) _plates.push_back({item, name});
    // Splits off the plates without a countdown, then sorts only the rest: timers 0, 50, 20, 0
    // become 20, 50, 0, 0. Equal plates keep the config's order.
    const auto untimed =
        std::ranges::stable_partition(_plates, [](const Plate& plate) { return plate.Timer > TimeSpan(); });
    std::ranges::stable_sort(_plates.begin(), untimed.begin(), {}, &Plate::Timer);
    // Moving each row to the end in turn gives the rows the order of _plates.
    for (const Plate& plate : _plates)
        plate.Row->GetObject().MoveToEnd();
    Refresh();
}

void ShowcaseTab::OnEnable() {
    Super::OnEnable();
    Run(KeepFresh());
}

Routine ShowcaseTab::KeepFresh() {
    for (;;) {
        Refresh();
        co_await Wait::Seconds(1);
    }
}

void ShowcaseTab::Refresh() {
    for (const Plate& plate : _plates)
        if (plate.Row && !Game::ShowcaseManager()->ItemFactoryConfig().FindPart(plate.Name))
            plate.Row->GetObject().Destroy();
    // Relies on a Ref to a destroyed object reading as null.
    std::erase_if(_plates, [](const Plate& plate) { return !plate.Row; });

    for (const Plate& plate : _plates) {
        auto* view = plate.Row->FindBelow<ShowcasePlate>();
        if (!view) continue;
        // The top plate is the large one, so the next grows when it goes.
        view->SetLarge(&plate == &_plates.front());
        view->Refresh();
    }
}
