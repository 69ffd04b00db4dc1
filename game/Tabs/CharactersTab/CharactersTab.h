#pragma once

#include "game/Tabs/BaseTab.h"
#include "game/UI/TabBar/TabBarController.h"

#include <optional>

class ViewedCharacterBadgeNotifier;
struct CharactersTabData;

enum class CharactersTabId { Swipes = 0, Premium = 1, Epic = 2 };
DESCRIBE_ENUM(CharactersTabId, Swipes, Premium, Epic)

/// The tab with the deck, the wall of premium characters and that of epic and ultimate ones. Its switch shows how many
/// characters of a wall are new. Each page is created when it is first selected.
class CharactersTab : public BaseTab {
    COMPONENT(CharactersTab, BaseTab, _tabContainer, _tabController, _toggleData, _tabTemplates, _initialTabId)

public:
    CharactersTab();
    ~CharactersTab() override;

    Event<> OnPremiumCharactersWallTabVisited;
    Event<> OnEpicCharactersWallTabVisited;

    void SelectTab(CharactersTabId id);
    std::optional<CharactersTabId> SelectedTabId() const { return _selectedTabId; }
    int PremiumCharactersWallTabVisits() const;
    int EpicCharactersWallTabVisits() const;

    void OnTabFocusEnter() override;
    void OnTabFocusLeave() override;

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    void CreateToggles();
    void AddBadge(CharactersTabId id, Own<ViewedCharacterBadgeNotifier> notifier);
    void ShowTab(CharactersTabId id);
    void CountVisit(CharactersTabId id);
    BaseTab* SelectedTab() const;

    Ref<Object> _tabContainer;
    Ref<TabBarController> _tabController;
    std::vector<TabToggleData> _toggleData;  ///< both in the order of the ids
    std::vector<std::string> _tabTemplates;
    CharactersTabId _initialTabId = CharactersTabId::Swipes;

    std::shared_ptr<CharactersTabData> _data;
    std::vector<Ref<BaseTab>> _tabs;
    std::vector<Own<ViewedCharacterBadgeNotifier>> _notifiers;
    std::optional<CharactersTabId> _selectedTabId;
};
