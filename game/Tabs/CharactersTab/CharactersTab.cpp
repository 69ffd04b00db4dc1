/*
 * Switches between the pages for the deck and the two walls of characters, and counts the visits
 * to the walls. When the tab controller is ready, CreateToggles builds the switch and the badges
 * and makes the first selection. SelectTab sets the toggles, whose callbacks lead to ShowTab,
 * which swaps the pages and creates the chosen one if needed. A selection made before the toggles
 * exist waits in `_selectedTabId`.
 */
#include "game/Tabs/CharactersTab/CharactersTab.h"

#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Storage/Storage.h"
#include "game/Tabs/CharactersTab/Notifiers/EpicBadgeNotifier.h"
#include "game/Tabs/CharactersTab/Notifiers/PremiumBadgeNotifier.h"
#include "game/UIElements/CounterBadge.h"

REGISTER_COMPONENT(CharactersTab)

struct CharactersTabData {
    // While a wall's count is 0, its badge adds one to the number of unseen characters.
    int PremiumCharactersWallTabVisits = 0;
    int EpicCharactersWallTabVisits = 0;
    RECORD(CharactersTabData, PremiumCharactersWallTabVisits, EpicCharactersWallTabVisits)
    SAVE_ITEM("CharactersTabData")
};

static std::size_t IndexOf(CharactersTabId id) {
    return static_cast<std::size_t>(id);
}

// Defined here, where ViewedCharacterBadgeNotifier is complete: the header only declares it, yet
// `_notifiers` owns such objects.
CharactersTab::CharactersTab() = default;
CharactersTab::~CharactersTab() = default;

void CharactersTab::OnCreate() {
    Super::OnCreate();
    // Without a storage the visits are counted in a new record that isn't taken from any save.
    _data = Game::Storage() ? Game::Storage()->GetOrNew<CharactersTabData>() : std::make_shared<CharactersTabData>();
    _tabController->OnReady.Add(this, &CharactersTab::CreateToggles);
}

void CharactersTab::CreateToggles() {
    // Sized before the toggles are created, since ShowTab indexes it and SelectTab takes an empty
    // list to mean that there are no toggles yet.
    _tabs.resize(_toggleData.size());
    for (std::size_t i = 0; i < _toggleData.size(); ++i)
        _tabController->CreateItem(_toggleData[i], false, true,
                                   [this, i] { ShowTab(static_cast<CharactersTabId>(i)); });
    // The notifiers dereference these managers when they are built, so a wall without its manager
    // gets no badge.
    if (Game::PremiumCharactersManager()) AddBadge(CharactersTabId::Premium, MakeOwn<PremiumBadgeNotifier>(*this));
    if (Game::EpicCharactersManager()) AddBadge(CharactersTabId::Epic, MakeOwn<EpicBadgeNotifier>(*this));
    // The waiting choice is taken out first, or SelectTab would find the id already selected and
    // return without setting a toggle.
    SelectTab(std::exchange(_selectedTabId, std::nullopt).value_or(_initialTabId));
}

void CharactersTab::AddBadge(CharactersTabId id, Own<ViewedCharacterBadgeNotifier> notifier) {
    CounterBadge& badge = *_tabController->TabInstances().at(IndexOf(id))->GetBadge<CounterBadge>();
    // The badge holds only a Ref, as `_notifiers` owns the notifier; if that is gone, the text is
    // 0.
    badge.TextUpdater = [counted = Ref<ViewedCharacterBadgeNotifier>(notifier.Get())] {
        return std::to_string(counted ? counted->Count() : 0);
    };
    badge.Subscribe(notifier->OnChange);
    _notifiers.push_back(std::move(notifier));
}

void CharactersTab::SelectTab(CharactersTabId id) {
    if (_selectedTabId == id) return;
    _selectedTabId = id;
    if (_tabs.empty()) return;
    const auto& toggles = _tabController->TabInstances();
    toggles.at(IndexOf(id))->SetActiveState(true, false);
    for (std::size_t i = 0; i < toggles.size(); ++i)
        if (i != IndexOf(id)) toggles[i]->SetActiveState(false, false);
}

void CharactersTab::ShowTab(CharactersTabId id) {
    // Set here too, since a toggle's callback can come without SelectTab. It must precede the
    // loop, which asks SelectedTab for the page to spare.
    _selectedTabId = id;
    CountVisit(id);
    for (const Ref<BaseTab>& tab : _tabs) {
        if (!tab || tab == SelectedTab()) continue;
        tab->SetFocus(false);
        tab->GetObject().SetActive(false);
    }
    // A page stays null until it is first chosen, so code that walks `_tabs` must allow for null.
    Ref<BaseTab>& tab = _tabs.at(IndexOf(id));
    if (!tab) tab = &Template::Create<BaseTab>(_tabTemplates.at(IndexOf(id)), _tabContainer.Get());
    tab->GetObject().SetActive(true);
    tab->SetFocus(true);
}

/// A card that is dragged passes over the switch. In the template the pages come first: they must be awake before it.
void CharactersTab::OnStart() {
    Super::OnStart();
    _tabContainer->SetSiblingIndex(-1);
}

void CharactersTab::CountVisit(CharactersTabId id) {
    if (id == CharactersTabId::Premium) {
        // The count rises before the event, because the badge follows the event and its number
        // depends on the visits.
        ++_data->PremiumCharactersWallTabVisits;
        OnPremiumCharactersWallTabVisited();
    } else if (id == CharactersTabId::Epic) {
        ++_data->EpicCharactersWallTabVisits;
        OnEpicCharactersWallTabVisited();
    }
}

int CharactersTab::PremiumCharactersWallTabVisits() const {
    return _data->PremiumCharactersWallTabVisits;
}

int CharactersTab::EpicCharactersWallTabVisits() const {
    return _data->EpicCharactersWallTabVisits;
}

// Null while nothing is selected, before the toggles exist, or while the selected page hasn't been
// created.
BaseTab* CharactersTab::SelectedTab() const {
    return _selectedTabId && !_tabs.empty() ? _tabs.at(IndexOf(*_selectedTabId)).Get() : nullptr;
}

void CharactersTab::OnTabFocusEnter() {
    Super::OnTabFocusEnter();
    if (BaseTab* tab = SelectedTab()) tab->SetFocus(true);
}

void CharactersTab::OnTabFocusLeave() {
    Super::OnTabFocusLeave();
    if (BaseTab* tab = SelectedTab()) tab->SetFocus(false);
}
