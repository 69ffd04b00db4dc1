/*
 * Creates a page for each listed mini game, adds it to the carousel and keeps the counter in step
 * with the selected page. When the tab gains focus, the pages refresh their states.
 */
#include "game/Tabs/MiniGamesTab/MiniGamesTab.h"

#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/MiniGames/MiniGamesManager.h"

REGISTER_COMPONENT(MiniGamesTab)

void MiniGamesTab::OnStart() {
    Super::OnStart();
    for (const std::string& id : Game::MiniGamesManager()->MiniGamesList()) {
        auto& item = Template::Create<MiniGamesTabItem>(_itemTemplate, &GetObject());
        _carousel->Add(item.GetObject());
        item.Init(id);
        _items.emplace_back(&item);
    }
    _carousel->OnItemSelected.Add(this, &MiniGamesTab::ShowNumber);
    // Called by hand to fill the counter before a selection is made; with 5 pages, index 0 gives
    // current 1 and total 5.
    ShowNumber(0);
}

void MiniGamesTab::OnTabFocusEnter() {
    Super::OnTabFocusEnter();
    for (const auto& item : _items)
        item->Refresh();
}

void MiniGamesTab::ShowNumber(int index) {
    _miniGameNumberText->Localize("counter_of", {{"current", index + 1}, {"total", static_cast<int>(_items.size())}});
}
