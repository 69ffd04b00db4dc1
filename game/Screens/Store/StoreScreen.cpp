/*
 * Builds the store's tab bar at the start and its pages on demand. OnStart makes a toggle with a
 * badge for each tab id, and the toggle's callback leads to ShowPage, which creates the page's
 * StoreTab on the first visit and afterwards just switches it on or off. A tab selected before the
 * start is remembered in _selectedTabId and opened by OnStart. Badge notifiers are kept by item
 * name and shared between the pages, which sum them up for their badges.
 */
#include "game/Screens/Store/StoreScreen.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Button.h"
#include "game/Ads/AdManager.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/CashbackOffer/CashbackOfferManager.h"
#include "game/Managers/DoubleOffer/DoubleOfferManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/Store/DontMissOutPopup.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"
#include "game/Tabs/StoreTab/StoreTab.h"
#include "game/UI/TabBar/TabBarController.h"
#include "game/UIElements/CounterBadge.h"

REGISTER_COMPONENT(StoreScreen)

static std::vector<std::string> ItemNamesOf(StoreTabId id) {
    const StoreTabConfig* config = Game::GameBalance()->StoreTabsConfig()->TryFindTabConfig(id);
    return config ? config->items : std::vector<std::string>();
}

// Uses nothing of the screen, so it can go on after the store has closed. The second popup waits
// until the task of the first has ended.
static Task<> ShowExitPopups() {
    if (const auto cashback = Game::CashbackOfferManager()) co_await cashback->ShowGuaranteedCashbackPopupIfNeed();
    if (Game::AdManager()) DontMissOutPopup::TryShow();
}

void StoreScreen::OpenStore(StoreTabId tab, const std::string& item) {
    // Read before the store is created, because the store itself may be on top afterwards.
    const BaseScreen* top = Game::ScreenManager()->GetTopScreen();
    if (top && top->GetClass().Is<StoreScreen>()) return;
    const auto* source = dynamic_cast<const IPurchaseSourceInfoScreen*>(top);
    const PurchaseSourceInfo info = source ? source->SourceInfo() : PurchaseSourceInfo("main_screen_store_tab");
    if (auto* store = Game::ScreenManager()->CreateScreen<StoreScreen>()) {
        // Set before SelectTab, since opening a page uses the item up.
        store->_itemToSee = item;
        store->SetPurchaseSourceInfo(info).SelectTab(tab);
    }
}

StoreScreen& StoreScreen::SetPurchaseSourceInfo(const PurchaseSourceInfo& info) {
    _sourceInfo = info;
    return *this;
}

void StoreScreen::OnCreate() {
    Super::OnCreate();
    _closeButton->OnClick.Add(this, &StoreScreen::CloseScreen);
}

void StoreScreen::CloseScreen() {
    // A second click on the close button would otherwise start the exit popups again.
    if (HasLeft()) return;
    Super::CloseScreen();
    ShowExitPopups().Forget();
}

void StoreScreen::OnStart() {
    Super::OnStart();
    // Each id needs an entry at the same position in _tabDataList; at() throws if that list is
    // shorter.
    for (std::size_t i = 0; i < _tabIds.size(); ++i)
        CreatePage(_tabIds[i], _tabDataList.at(i));
    SelectTab(_selectedTabId.value_or(_initialTabId));
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::BlockScreenChanges);
    Game::AnalyticsController()->SendEvent("shop_opened", {{"character_name", _sourceInfo.CharName},
                                                           {"character_id", _sourceInfo.CharId},
                                                           {"source", _sourceInfo.Source}});
    if (Game::DoubleOfferManager()) Game::DoubleOfferManager()->ShowPopupIfNeed();
}

void StoreScreen::CreatePage(StoreTabId id, const TabToggleData& data) {
    // The callback keeps the id and not a reference to the Page, because _pages can move its
    // elements as it grows.
    TabToggle& toggle = _tabBarController->CreateItem(data, false, true, [this, id] { ShowPage(id); });
    _pages.push_back({id, &toggle, nullptr});
    for (const std::string& name : ItemNamesOf(id)) {
        // An item that is listed in two tabs gets one notifier and one subscription.
        if (_notifiers.contains(name)) continue;
        Own<IBadgeNotifier> notifier = StoreBadgeNotifierFactory::Create(name);
        if (!notifier) continue;
        notifier->OnChange.Add(this, &StoreScreen::OnBadgeNotifierChange);
        _notifiers.emplace(name, std::move(notifier));
    }
    // Comes after the notifiers are made, so the first Refresh already counts them.
    const Ref<CounterBadge> badge = toggle.GetBadge<CounterBadge>();
    badge->TextUpdater = [this, id] { return std::to_string(CountNotifications(id)); };
    badge->Refresh();
}

void StoreScreen::SelectTab(StoreTabId id) {
    // Checks _tabIds and not _pages, which is empty until OnStart.
    if (!std::ranges::count(_tabIds, id)) return;
    _selectedTabId = id;
    const auto page = std::ranges::find(_pages, id, &Page::Id);
    if (page != _pages.end()) page->Toggle->SetActiveState(true, false);
}

void StoreScreen::Rebuild(StoreTabId tab) {
    for (Page& page : _pages) {
        if (page.Tab) page.Tab->GetObject().Destroy();
        page.Tab = nullptr;
    }
    // The other pages are filled again when they are next opened. ShowPage may run twice here,
    // once through the toggle; the second run finds the page in place and creates nothing.
    SelectTab(tab);
    ShowPage(tab);
}

void StoreScreen::ShowPage(StoreTabId id) {
    _selectedTabId = id;
    for (Page& page : _pages) {
        if (page.Id == id && !page.Tab) {
            page.Tab = &Template::Create<StoreTab>("Prefabs/Store/Tab", _tabContainer.Get());
            // The first page created takes the item to scroll to, and the exchange leaves none for
            // later pages.
            page.Tab->Init(id, *_storeItemFactory, std::exchange(_itemToSee, {}));
            page.Tab->SetSourceInfo(_sourceInfo);
        }
        if (page.Tab) page.Tab->GetObject().SetActive(page.Id == id);
    }
}

// Items without a notifier add nothing: counts of 2 and 1 beside such an item give 3.
int StoreScreen::CountNotifications(StoreTabId id) const {
    int count = 0;
    for (const std::string& name : ItemNamesOf(id))
        if (const auto notifier = _notifiers.find(name); notifier != _notifiers.end())
            count += notifier->second->Count();
    return count;
}

void StoreScreen::OnBadgeNotifierChange() {
    // Refreshes all the badges, because the changed item can belong to several pages.
    for (const Page& page : _pages)
        page.Toggle->NewContentBadge()->Refresh();
}
