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

/// Knows what the showcase has to show. It owns no offer: its factory's parts say which plates are available now, and
/// the features bring what is counted. A page has new content from the moment a plate comes to it until it is looked
/// at.
class ShowcaseManager : public Referable {
public:
    ShowcaseManager(const ShowcaseConfig& config, IStorage& storage, const ITimeManager& time);
    /// Early, so that whatever begins during the start finds it.
    static Task<> Build(Game& game);

    /// Until then, reviews do nothing: a feature that isn't ready would lose its plate, and get it back as a new one.
    void Init();

    /// Features that live as long as the game; any time before the deck is seen.
    void AddTimer(const ITimerHandler& handler) { _timerHandlers.push_back(&handler); }
    void AddUpdater(IGetUpdaterForShowcase& updater) { _updaters.push_back(&updater); }

    /// For whoever begins or ends, at any time. While the showcase is open, what is new waits until it closes.
    void RequestReviewForShowcaseNewContent();
    void MarkShowcaseTabAsViewed(const std::string& tabId);

    bool IsShowcaseAvailable() const;
    /// The names on a page for which there is a plate now.
    std::vector<std::string> TryGetCanBeAppliedPartNames(const ShowcaseTabConfig& tab) const;
    /// What waits on a page, and one more while it has new content.
    int GetUpdaterForBadgeByShowcaseTabId(const std::string& tabId) const;
    /// Until the first end of all that runs; zero when nothing ends.
    TimeSpan GetSmallestTimer() const;

    const ShowcaseConfig& Config() const { return _config; }
    /// Who builds which plate.
    const ::ItemFactoryConfig& ItemFactoryConfig() const;
    const std::vector<IGetUpdaterForShowcase*>& ShowcaseUpdaters() const { return _updaters; }

    /// Once for each new plate of a page.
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
    std::set<std::string> _tabsWithNewContent;  ///< since this start
    Ref<ShowcaseScreen> _reviewAfter;           ///< is open, and has been asked to tell when it closes
    bool _isReady = false;
};
