#pragma once

#include "engine/Core/Task.h"
#include "game/Managers/Offers/IGetUpdaterForShowcase.h"
#include "game/Managers/Offers/ITimerHandler.h"

#include <set>

class Game;
class IStorage;
class ITimeManager;
class ItemFactoryConfig;
class ShowcaseScreen;
struct ShowcaseConfig;
struct ShowcaseTabConfig;

/// Knows which plates the showcase has now, which of its pages have new content, and when the next offer ends. The
/// parts of its item factory say which plates are available. A page has new content from the moment a plate is added
/// until the player views the page.
class ShowcaseManager : public Referable {
public:
    ShowcaseManager(const ShowcaseConfig& config, IStorage& storage, const ITimeManager& time);
    /// An early step of the game's start, because offers that begin during the start need the manager.
    static Task<> Build(Game& game);

    /// Reviews do nothing before this call: the plate of a feature that isn't built yet would be removed, and count as
    /// new when it returns.
    void Init();

    /// The features must live as long as the game.
    void AddTimer(const ITimerHandler& handler) { _timerHandlers.push_back(&handler); }
    void AddUpdater(IGetUpdaterForShowcase& updater) { _updaters.push_back(&updater); }

    /// Called when an offer or event begins or ends. While the showcase is open, new plates wait until it closes.
    void RequestReviewForShowcaseNewContent();
    void MarkShowcaseTabAsViewed(const std::string& tabId);

    bool IsShowcaseAvailable() const;
    /// The names of a page's plates that are available now.
    std::vector<std::string> TryGetCanBeAppliedPartNames(const ShowcaseTabConfig& tab) const;
    /// The number on a page's badge: the rewards to collect, and one more while the page has new content.
    int GetUpdaterForBadgeByShowcaseTabId(const std::string& tabId) const;
    /// The time until the next offer or event ends; zero when none does.
    TimeSpan GetSmallestTimer() const;

    const ShowcaseConfig& Config() const { return _config; }
    /// The parts that build the plates.
    const ::ItemFactoryConfig& ItemFactoryConfig() const;
    const std::vector<IGetUpdaterForShowcase*>& ShowcaseUpdaters() const { return _updaters; }

    /// Raised once for each new plate of a page.
    Event<const std::string&> OnTabNewContentChanged;
    Event<> OnTabNewContentIsOver;

private:
    struct ShowcaseTabsData;
    struct ShowcaseManagerData;

    void Review(const ShowcaseTabConfig& tab, bool isOpen);
    void EndNewContent(const std::string& tabId);

    const ShowcaseConfig& _config;
    const ITimeManager& _time;
    std::shared_ptr<ShowcaseManagerData> _data;
    mutable Ref<::ItemFactoryConfig> _itemFactoryConfig;
    std::vector<const ITimerHandler*> _timerHandlers;
    std::vector<IGetUpdaterForShowcase*> _updaters;
    std::set<std::string> _tabsWithNewContent;
    Ref<ShowcaseScreen> _reviewAfter;  ///< the open showcase, whose `OnClose` starts the next review
    bool _isReady = false;
};
