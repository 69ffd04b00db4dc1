#pragma once

#include "engine/Core/Task.h"
#include "engine/Scene/Object.h"
#include "game/GameState.h"

/// Something that has to clean up before the scene ends.
struct Disposable {
    virtual ~Disposable() = default;
    virtual void Dispose() = 0;
};

[[noreturn]] void ThrowNoManager(const char* name);

/// A manager as `Game` hands it out: a pointer that, like an empty `Ref`, throws an ordinary error when it is used
/// while there is no such manager.
template <class T>
class Handout {
public:
    Handout(T* manager, const char* name) : _manager(manager), _name(name) {}

    T* Get() const { return _manager; }
    operator T*() const { return _manager; }
    T* operator->() const { return &**this; }
    T& operator*() const {
        if (!_manager) ThrowNoManager(_name);
        return *_manager;
    }

private:
    T* _manager;
    const char* _name;
};

// clang-format off
/// Declares a manager and the accessor of the same name: `Game::Player()` gives the current `Player`, and reads as empty
/// while there is none. A feature includes the headers of the managers that it calls.
#define GAME_MANAGERS(X)                                                                                               \
    /* core, storage, configuration and clock */                                                                       \
    X(GameStateHandler) X(ServiceInitializeAnnouncer) X(TimeManager) X(TimersManager) X(Client) X(Storage)             \
    X(LocalStorage) X(MetadataStorage) X(GameBalance) X(LocalizationManager) X(InactivityTracker)                      \
    /* analytics, segmentation and publisher services */                                                               \
    X(AnalyticsController) X(TimeMarkerManager) X(SessionTimeHandler) X(SolvencyCohortManager)                         \
    X(AnalyticsForUaController)                                                                                        \
    /* screens, audio and widgets */                                                                                   \
    X(ScreenManager) X(StartScreensQueueManager) X(WaitForLaunchManager) X(AudioManager) X(UILayers) X(CanvasManager)  \
    X(CountersManager) X(BlurredSpritesManager)                                                                        \
    /* player, economy, characters, chats, dates and swipes */                                                         \
    X(Player) X(CurrenciesManager) X(RewardController) X(BoosterManager) X(SwipesCurrencyManager)                      \
    X(EpicCharactersManager) X(PremiumCharactersManager) X(ChatsManager) X(ChatContentLoader) X(ChatThemeManager)      \
    X(CutsceneManager) X(PhotoAsyncLoaderCache) X(AudioAsyncLoaderCache) X(SwipesManager)                              \
    X(SwipeableMechanicsManager) X(UnlimitedSwipesManager) X(LanguageChangeProposalManager)                            \
    /* store and subscriptions */                                                                                      \
    X(BankController) X(StoreManager) X(StoreTagManager) X(SubscriptionManager) X(PerpetualSubscriptionManager)        \
    X(SilverVipMembershipManager) X(BenefitsManager) X(NoAdsManager) X(DepositManager) X(BindRewardManager)            \
    /* offers */                                                                                                       \
    X(ShowcaseManager) X(SegmentOfferManagers) X(CharactersCardsPackManager) X(GoldenTicketsManager)                   \
    X(DoubleOfferManager) X(CashbackOfferManager) X(SuperSaleManager) X(InstantOfferManager) X(ProlongedOfferManager)  \
    X(PerpetualSubscriptionOfferManager) X(LegendaryCharacterConversionOfferManager)                                   \
    X(DynamicDiscountPaidInteractivesManager)                                                                          \
    /* events */                                                                                                       \
    X(EventManager) X(EpicRetentionEventManager) X(DatingPassManager) X(LiveOpsWheelOfFortuneManager)                  \
    X(LoyaltySystemManager)                                                                                            \
    /* little games */                                                                                                 \
    X(MiniGamesManager) X(WheelOfFortuneManager) X(DailyCalendarManager) X(SlotMachineManager) X(LuckyChanceManager)   \
    X(LuckyHandManager) X(RiskFreeLuckyHandManager)                                                                    \
    /* quests, achievements, ads and notices */                                                                        \
    X(QuestsManager) X(AchievementsManager) X(AdManager) X(AdCarouselManager) X(TicketsForAdManager)                   \
    X(NotificationManager) X(ReminderManager) X(NewContentNotificationManager) X(RateUsManager)                        \
    /* for testers */                                                                                                  \
    X(CheatsManager) X(LogManager)

/// Those whose accessor has another name than their class: accessor, class.
#define GAME_OTHERS(X)                                                                                                 \
    X(UIBlocker, UiBlocker) X(FbController, FacebookController) X(RemoteConfig, RemoteConfigController)                \
    X(BundlesManager, IBundlesManager) X(Connection, InternetConnectionCheckManager)                                   \
    X(Synchronization, SynchronizationWrapper) X(VideoController, StartGameVideoController)                            \
    X(StyleController, ContentStyleController) X(SegmentationManager, PlayerSegmentationManager)                       \
    /* the picture behind everything */                                                                                \
    X(Background, Image)
// clang-format on

#define DECLARE_MANAGER(Name) class Name;
#define DECLARE_OTHER(Name, Class) class Class;
GAME_MANAGERS(DECLARE_MANAGER)
GAME_OTHERS(DECLARE_OTHER)
#undef DECLARE_MANAGER
#undef DECLARE_OTHER

/// What happens every second, in this order. Each feature fills its place with `Game::CallEverySecond`.
enum class SlowUpdateStep {
    PlayedTime,
    SolvencyCohort,
    Quests,
    SwipeTimers,
    Chats,
    Booster,
    Reminders,
    Bonuses,
    LuckyChance,
    LiveOpsEvents,
    ProlongedOffer,
    CashbackOffer,
    DynamicDiscount,
    SlotMachine,
    RetentionEvent,
    CardPacks,
    DatingPass,
    Count
};

/// The one object of the scene that builds every manager, once and in a fixed order, and hands them out; and the start
/// of the game, as a row of steps that can be followed through its states.
class Game : public Component {
    COMPONENT(Game, Component, _background)

public:
    static constexpr const char* LogChannel = "Game";

    static Handout<Game> Instance() { return {Manager<Game>::Current, "Game"}; }

#define HAND_OUT_MANAGER(Name) \
    static Handout<::Name> Name() { return {Manager<::Name>::Current, #Name}; }
#define HAND_OUT_OTHER(Name, Class) \
    static Handout<::Class> Name() { return {Manager<::Class>::Current, #Class}; }
    GAME_MANAGERS(HAND_OUT_MANAGER)
    GAME_OTHERS(HAND_OUT_OTHER)
#undef HAND_OUT_MANAGER
#undef HAND_OUT_OTHER

    /// Done when the game has started; raises what the start failed with.
    static Task<bool> LoadIfNeed();
    /// Whoever works for long takes it along, so that a reload stops that work.
    static CancellationToken GetCancellationToken();
    static void CancelAllTasks();

    /// Creates the game's one scene, with the loading screen on top.
    static void BuildScene();
    /// Begins the game anew, without leaving the program.
    static void Reload();

    /// A manager that has no accessor above; null while there is none.
    template <class T>
    static T* Find() {
        return Manager<T>::Current;
    }
    /// Makes a manager that lives as long as this game, and hands it out from now on. Only the start calls this.
    template <class T, class... Args>
    T& Build(Args&&... args) {
        Own<T> made = MakeOwn<T>(std::forward<Args>(args)...);
        T& manager = *made;
        Keep(std::move(made));
        HandOut(manager);
        return manager;
    }
    /// The same for a manager that is made only once and outlives every reload. True when it is new and has to be
    /// started.
    template <class T, class... Args>
    bool BuildOnceAProcess(Args&&... args) {
        Own<Referable>& kept = Manager<T>::OfProcess;
        const bool isNew = !kept;
        if (isNew) kept = MakeOwn<T>(std::forward<Args>(args)...);
        HandOut(static_cast<T&>(*kept));
        return isNew;
    }
    /// Hands out something that the scene or another manager owns.
    template <class T>
    void HandOut(T& manager) {
        Manager<T>::Current = &manager;
        _forget.push_back([&manager] {
            if (Manager<T>::Current == &manager) Manager<T>::Current = nullptr;
        });
    }
    /// Calls a manager every second, from the end of the start on. One that fails ends that second's calls.
    template <class T>
    void CallEverySecond(SlowUpdateStep step, T& manager, void (T::*update)()) {
        _slowUpdates[static_cast<std::size_t>(step)] = [who = Ref<T>(&manager), update] {
            if (who) ((*who).*update)();
        };
    }
    /// When the scene ends, all that are registered here are disposed, in the order of these calls.
    void RegisterAsDisposable(Disposable& disposable) { _disposables.push_back(&disposable); }

    /// Writes the save files, once the game has started.
    void SaveAllToStorage();

    Event<> ApplicationWillSave;
    Event<bool> OnApplicationFocusChanged;
    /// Everybody has heard that the focus is lost, and the save comes next: the moment to plan notifications.
    Event<> ApplicationWillPause;
    /// Long work has been called off, and the bundles go next: whoever holds adverts or chat histories lets them go
    /// now.
    Event<> ApplicationWillReload;
    /// At the end of every one-second tick.
    Event<> OnSlowUpdate;

protected:
    void OnCreate() override;
    void OnStart() override;
    void OnDisable() override;
    void OnDestroy() override;

private:
    template <class T>
    struct Manager {
        static inline T* Current = nullptr;
        static inline Own<Referable> OfProcess;
    };

    void Keep(Own<Referable> manager) { _managers.push_back(std::move(manager)); }
    Task<> Start();
    Task<> InitOnStart();
    Task<> RunStateFuncAsync(GameState state, Task<> (Game::*step)());
    Task<> CheckServices();
    Task<> LoadRemoteConfig();
    Task<> PrepareAppConfigLoader();
    Task<> InitOnFirebaseLoaded();
    void RepeatInvoking();
    void RunSlowUpdates();
    void ChangeFocus(bool hasFocus);
    static void HookCrashReporter();

    Ref<Image> _background;
    std::array<std::function<void()>, static_cast<std::size_t>(SlowUpdateStep::Count)> _slowUpdates;
    Completion<bool> _initCompleteSource;
    CancellationSource _cancellationTokenSource;
    std::vector<Own<Referable>> _managers;
    std::vector<Disposable*> _disposables;
    std::vector<std::function<void()>> _forget;
};
