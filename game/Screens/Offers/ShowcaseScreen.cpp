/*
 * Builds one toggle and one content page for each configured tab that has an icon, then activates
 * the first. Choosing a toggle shows the page with the same id, hides the others and raises
 * `OnAnyTabOpened`. That event marks the tab as viewed and also refreshes the badges, whose
 * numbers are asked from the manager anew each time.
 */
#include "game/Screens/Offers/ShowcaseScreen.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Button.h"
#include "game/Game.h"
#include "game/Managers/Offers/ShowcaseConfig.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Tabs/ShowcaseTab/ShowcaseTab.h"
#include "game/Tabs/StoreTab/ItemIconSettings.h"
#include "game/UI/TabBar/TabBarController.h"
#include "game/UIElements/CounterBadge.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(ShowcaseScreen)

void ShowcaseScreen::OnCreate() {
    Super::OnCreate();
    _closeButton->OnClick.Add(this, &ShowcaseScreen::CloseScreen);
    OnAnyTabOpened.Add(this, [](const std::string& id) { Game::ShowcaseManager()->MarkShowcaseTabAsViewed(id); });
}

void ShowcaseScreen::OnStart() {
    Super::OnStart();
    for (const ShowcaseTabConfig& tab : Game::ShowcaseManager()->Config().tabsList) {
        // A tab without an icon is logged and left out, and the rest are still built. If the first
        // of three configured tabs has none, the second one is opened at the start.
        if (const SpriteRef icon = ItemIconSettings::GetSprite(tab.id)) {
            CreateTab(tab.id, icon, tab.localizationKey);
        } else {
            Tirvo::LogError("Unexpected showcase tab id: " + tab.id + "! Can't find icon for tab, can't create.",
                            LogChannel);
        }
    }
    _noContentText->SetActive(_tabToggleInstances.empty());
    if (!_tabToggleInstances.empty()) _tabToggleInstances.front()->SetActiveState(true, false);
}

void ShowcaseScreen::CreateTab(const std::string& id, SpriteRef icon, const std::string& localizationKey) {
    TabToggleData data(id, icon, localizationKey);
    data.activeColor = _activeColor;
    data.inactiveColor = _inactiveColor;
    // The id is captured by value, because the callback is used long after this call's arguments
    // are gone.
    TabToggle& toggle = _tabBarController->CreateItem(data, false, true, [this, id] { ShowTab(id); });
    _tabToggleInstances.emplace_back(&toggle);

    auto& tab = Template::Create<ShowcaseTab>("Prefabs/Showcase/Tab", _showcaseTabsRoot.Get());
    // Pages start hidden; `ShowTab` turns on the one that is chosen.
    tab.GetObject().SetActive(false);
    tab.Init(id, _purchaseInfo);
    _showcaseTabInstances[id] = &tab;

    const Ref<CounterBadge> badge = toggle.GetBadge<CounterBadge>();
    ShowcaseManager& showcase = *Game::ShowcaseManager();
    badge->TextUpdater = [id] {
        return std::to_string(Game::ShowcaseManager()->GetUpdaterForBadgeByShowcaseTabId(id));
    };
    // Opening any tab refreshes every badge, not just the badge of that tab.
    badge->Subscribe(OnAnyTabOpened);
    badge->Subscribe(showcase.OnTabNewContentIsOver);
    // The badge listens to all updaters, whichever tab they belong to, so new content can change
    // its number while the screen is open.
    for (IGetUpdaterForShowcase* updater : showcase.ShowcaseUpdaters())
        for (Event<>* event : updater->UpdateEvents())
            badge->Subscribe(*event);
}

// The pages are switched before the event is raised, so listeners find the new tab already
// visible.
void ShowcaseScreen::ShowTab(const std::string& id) {
    for (const auto& [tabId, tab] : _showcaseTabInstances)
        tab->GetObject().SetActive(tabId == id);
    OnAnyTabOpened(id);
}
