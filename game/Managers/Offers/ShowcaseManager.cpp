/*
 * Compares the plates that the item factory offers now with the saved names of those already
 * handled, page by page, and marks a page when a name is added. Reviews run from `Init`, when the
 * events are actualized, on request and when an open showcase closes. The marks live only in
 * memory, while the handled names and the date of the last view are saved and can restore the mark
 * of a page that was never viewed. Badges and the smallest timer are worked out on demand from the
 * registered features.
 */
#include "game/Managers/Offers/ShowcaseManager.h"

#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/Offers/ShowcaseConfig.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Screens/Offers/ShowcaseScreen.h"
#include "game/Storage/Storage.h"
#include "game/Tabs/StoreTab/ItemFactory.h"

struct ShowcaseManager::ShowcaseTabsData {
    Date tabLastViewedDate;                                    ///< local time; the default date until the first view
    std::optional<std::vector<std::string>> lastHandledItems;  ///< no longer count as new; none while it has no plate

    RECORD(ShowcaseTabsData, tabLastViewedDate, lastHandledItems)
};

struct ShowcaseManager::ShowcaseManagerData {
    std::map<std::string, ShowcaseTabsData> tabsData;

    RECORD(ShowcaseManagerData, tabsData)
    SAVE_ITEM("ShowcaseManagerData")
};

ShowcaseManager::ShowcaseManager(const ShowcaseConfig& config, IStorage& storage, const ITimeManager& time)
    : _config(config), _time(time), _data(storage.GetOrNew<ShowcaseManagerData>()) {}

Task<> ShowcaseManager::Build(Game& game) {
    game.Build<ShowcaseManager>(*Game::GameBalance()->ShowcaseConfig(), *Game::Storage(), *Game::TimeManager());
    co_return;
}

void ShowcaseManager::Init() {
    // Must be set before the call below, which would otherwise return at once.
    _isReady = true;
    Game::EventManager()->OnActualized.Add(this, &ShowcaseManager::RequestReviewForShowcaseNewContent);
    RequestReviewForShowcaseNewContent();
}

const ItemFactoryConfig& ShowcaseManager::ItemFactoryConfig() const {
    // Created on the first request and then kept. The queries that need it are const, which is why
    // the field is mutable.
    if (!_itemFactoryConfig)
        _itemFactoryConfig =
            &Template::Create<::ItemFactoryConfig>("Prefabs/Showcase/Parts", &Game::Instance()->GetObject());
    return *_itemFactoryConfig;
}

void ShowcaseManager::RequestReviewForShowcaseNewContent() {
    if (!_isReady) return;
    ShowcaseScreen* open = Game::ScreenManager()->FindScreen<ShowcaseScreen>();
    // Several reviews can run while the same screen is open. `_reviewAfter` remembers the screen
    // that already has the handler, so it is added once per screen.
    if (open && _reviewAfter != open) {
        _reviewAfter = open;
        open->OnClose.Add(this, &ShowcaseManager::RequestReviewForShowcaseNewContent);
    }
    for (const ShowcaseTabConfig& tab : _config.tabsList)
        Review(tab, open);
}

void ShowcaseManager::Review(const ShowcaseTabConfig& tab, bool isOpen) {
    const std::vector<std::string> available = TryGetCanBeAppliedPartNames(tab);
    ShowcaseTabsData& data = _data->tabsData[tab.id];
    // Handled plates on a page without a view date mean that the player hasn't seen them yet. The
    // set isn't saved, so after a restart the mark is put back here, without an event.
    if (data.tabLastViewedDate == Date() && data.lastHandledItems && !data.lastHandledItems->empty())
        _tabsWithNewContent.insert(tab.id);
    if (available.empty()) {
        // With the list dropped, a plate that returns later counts as new again.
        data.lastHandledItems.reset();
        return EndNewContent(tab.id);
    }

    std::vector<std::string>& handled =
        data.lastHandledItems ? *data.lastHandledItems : data.lastHandledItems.emplace();
    const auto isGone = [&](const std::string& name) { return !std::ranges::count(available, name); };
    // A plate that is gone is forgotten, so that it is new when it comes back. The page's mark
    // ends with it; the loop below sets it again if there is a new plate.
    if (std::erase_if(handled, isGone)) EndNewContent(tab.id);
    // New names must stay out of `handled` while the showcase is open, or the review after closing
    // wouldn't find them.
    if (isOpen) return;

    int added = 0;
    for (const std::string& name : available) {
        if (std::ranges::count(handled, name)) continue;
        handled.push_back(name);
        _tabsWithNewContent.insert(tab.id);
        ++added;
    }
    // Raised after the loop, when the list and the mark are complete. If A was handled and A, B
    // and C are available, the event comes twice.
    while (added-- > 0)
        OnTabNewContentChanged(tab.id);
}

void ShowcaseManager::EndNewContent(const std::string& tabId) {
    // The event is raised only when the page was marked, so a second call does nothing.
    if (_tabsWithNewContent.erase(tabId)) OnTabNewContentIsOver();
}

void ShowcaseManager::MarkShowcaseTabAsViewed(const std::string& tabId) {
    // The date also ends the rule for pages never viewed; without it the next review would mark
    // the page again.
    _data->tabsData[tabId].tabLastViewedDate = _time.Now();
    EndNewContent(tabId);
}

bool ShowcaseManager::IsShowcaseAvailable() const {
    return std::ranges::any_of(_config.tabsList, [this](const ShowcaseTabConfig& tab) {
        return std::ranges::any_of(tab.items,
                                   [this](const std::string& name) { return ItemFactoryConfig().FindPart(name); });
    });
}

std::vector<std::string> ShowcaseManager::TryGetCanBeAppliedPartNames(const ShowcaseTabConfig& tab) const {
    std::vector<std::string> names;
    for (const std::string& name : tab.items)
        if (ItemFactoryConfig().FindPart(name)) names.push_back(name);
    return names;
}

int ShowcaseManager::GetUpdaterForBadgeByShowcaseTabId(const std::string& tabId) const {
    const ShowcaseTabConfig* tab = _config.TryFindTabConfig(tabId);
    // Leaving here also keeps the lookup below from creating an entry for a page that isn't
    // configured.
    if (!tab) return 0;
    const ShowcaseTabsData& data = _data->tabsData[tabId];
    const bool isNeverViewed =
        data.tabLastViewedDate == Date() && data.lastHandledItems && !data.lastHandledItems->empty();
    // Both reasons together still add only one. A page never viewed, with two rewards to collect,
    // shows 3.
    int count = isNeverViewed || _tabsWithNewContent.contains(tabId);
    for (const IGetUpdaterForShowcase* updater : _updaters)
        if (std::ranges::count(tab->items, updater->StoreAndShowcaseItemName())) count += updater->GetUpdater();
    return count;
}

/// Whether the end of a running event counts. Some sales have nothing for this player, and two events count down
/// through their own `ITimerHandler`.
static bool HasCountdown(const std::string& eventName) {
    using namespace GameEventIds;
    if (eventName == CashbackLiveOps || eventName == SuperSaleLiveOps) return false;
    if (eventName == EpicCharactersLiveOpsSale)
        return Game::EpicCharactersManager()->IsAnyEpicCharacterEligibleForLiveOpsSale();
    // The sale of unlimited swipes counts only while that manager's own timer is running.
    return eventName != UnlimitedSwipesLiveOpsSale || Game::UnlimitedSwipesManager()->GetTimer() > TimeSpan();
}

TimeSpan ShowcaseManager::GetSmallestTimer() const {
    TimeSpan smallest;
    const auto consider = [&smallest](TimeSpan left) {
        // Zero means that there is no timer, both for the input and for the result so far. Timers
        // of 0, 5 and 3 hours therefore give 3.
        if (left > TimeSpan() && (smallest == TimeSpan() || left < smallest)) smallest = left;
    };
    for (const ITimerHandler* handler : _timerHandlers)
        consider(handler->GetTimer());
    for (const EventConfig* event : Game::EventManager()->ActualEvents())
        if (HasCountdown(event->EventName)) consider(Game::EventManager()->GetTimer(event->EventName));
    return smallest;
}
