/*
 * Declares the tabbed showcase screen, which keeps a toggle and a content page for each tab it has
 * built. It is also the source of purchase information, and the same `_purchaseInfo` is handed to
 * its tabs.
 */
#pragma once

#include "engine/Assets/Sprites.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Screens/BaseScreen.h"

#include <map>

class Button;
class ShowcaseTab;
class TabBarController;
class TabToggle;

/// The showcase: a screen with tabs, on which every running offer and event has a plate.
class ShowcaseScreen : public BaseScreen, public IPurchaseSourceInfoScreen {
    COMPONENT(ShowcaseScreen, BaseScreen, _closeButton, _showcaseTabsRoot, _tabBarController, _activeColor,
              _inactiveColor, _noContentText)

public:
    static constexpr const char* LogChannel = "ShowcaseScreen";

    ShowcaseScreen() : _purchaseInfo("ShowcaseScreen") {}

    // Carries the id of the opened tab. The screen itself and the badges listen to it.
    Event<const std::string&> OnAnyTabOpened;

    const PurchaseSourceInfo& SourceInfo() const override { return _purchaseInfo; }

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    void CreateTab(const std::string& id, SpriteRef icon, const std::string& localizationKey);
    void ShowTab(const std::string& id);

    Ref<Button> _closeButton;
    Ref<Object> _showcaseTabsRoot;
    Ref<TabBarController> _tabBarController;
    Color _activeColor;
    Color _inactiveColor;
    Ref<Object> _noContentText;  ///< shown when there is no tab

    PurchaseSourceInfo _purchaseInfo;
    // Looked up by id and sorted by it, so it doesn't keep the order of the configuration.
    // `_tabToggleInstances` does, and the tab to open first is taken from there.
    std::map<std::string, Ref<ShowcaseTab>> _showcaseTabInstances;
    std::vector<Ref<TabToggle>> _tabToggleInstances;
};
