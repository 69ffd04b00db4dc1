#pragma once

#include "engine/Core/Task.h"
#include "engine/Scene/Object.h"
#include "game/GameState.h"

/// A manager that must clean up before the scene ends.
struct Disposable {
    virtual ~Disposable() = default;
    virtual void Dispose() = 0;
};

[[noreturn]] void ThrowNoManager(const char* name);

/// A pointer to a manager. Like an empty `Ref`, it throws an error when it is used while there is no such manager.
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
/// Declares a manager and the accessor of the same name: `Game::Player()` returns the current `Player`, or an empty
/// pointer while there is none. A feature must include the headers of the managers that it calls.
#define GAME_MANAGERS(X)                                                                                               \
    /* core, storage, configuration and clock */                                                                       \
    X(GameStateHandler) X(ServiceInitializeAnnouncer) X(TimeManager) X(TimersManager) X(Client) X(Storage)             \
    X(LocalStorage) X(MetadataStorage) X(GameBalance) X(LocalizationManager) X(InactivityTracker)                      \
    /* analytics, segmentation and publisher services */                                                               \
    X(AnalyticsController) X(TimeMarkerManager) X(SessionTimeHandler) X(SolvencyCohortManager)                         \
    X(AnalyticsForUaController) X(KVODController) X(DidomiController)                                                  \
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

/// Managers whose accessor has another name than their class: accessor, class.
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
struct SpecialBonusConfig;
struct StoreItemsConfig;

/// The steps of the one-second tick, in their order. Each feature adds its step with `Game::CallEverySecond`.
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

/// Builds every manager, once and in a fixed order, and gives access to them. It also runs the start of the game as a
/// list of steps, whose progress can be followed through the game states.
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
    /// Two records of the current balance that many features read.
    static const StoreItemsConfig* StoreConfig();
    static const ::SpecialBonusConfig* SpecialBonusConfig();

    /// Ends when the game has started. Raises the error with which the start failed.
    static Task<bool> LoadIfNeed();
    /// Long tasks should check this token, so that a reload can stop them.
    static CancellationToken GetCancellationToken();
    static void CancelAllTasks();

    /// Creates the game's scene with the loading screen on top.
    static void BuildScene();
    /// Restarts the game without ending the program.
    static void Reload();

    /// A manager without an accessor above; null while there is none.
    template <class T>
    static T* Find() {
        return Manager<T>::Current;
    }
    /// Creates a manager that lives as long as this game, and registers it for the accessors. Only the start calls
    /// this.
    template <class T, class... Args>
    T& Build(Args&&... args) {
        Own<T> made = MakeOwn<T>(std::forward<Args>(args)...);
        T& manager = *made;
        Keep(std::move(made));
        HandOut(manager);
        return manager;
    }
    /// The same for a manager that is created only once and survives reloads. Returns true when it is new and must be
    /// started.
    template <class T, class... Args>
    bool BuildOnceAProcess(Args&&... args) {
        Own<Referable>& kept = Manager<T>::OfProcess;
        const bool isNew = !kept;
        if (isNew) kept = MakeOwn<T>(std::forward<Args>(args)...);
        HandOut(static_cast<T&>(*kept));
        return isNew;
    }
    /// Registers an object for the accessors that belongs to the scene or to another manager.
    template <class T>
    void HandOut(T& manager) {
        Manager<T>::Current = &manager;
        _forget.push_back([&manager] {
            if (Manager<T>::Current == &manager) Manager<T>::Current = nullptr;
        });
    }
    /// Calls a manager every second once the game has started. An exception skips the rest of that second's calls.
    template <class T>
    void CallEverySecond(SlowUpdateStep step, T& manager, void (T::*update)()) {
        _slowUpdates[static_cast<std::size_t>(step)] = [who = Ref<T>(&manager), update] {
            if (who) ((*who).*update)();
        };
    }
    /// The registered objects are disposed at the end of the scene, in the order of these calls.
    void RegisterAsDisposable(Disposable& disposable) { _disposables.push_back(&disposable); }

    /// Writes the save files, if the game has started.
    void SaveAllToStorage();

    Event<> ApplicationWillSave;
    Event<bool> OnApplicationFocusChanged;
    /// Raised after the listeners of the lost focus and before the save. Notifications are planned here.
    Event<> ApplicationWillPause;
    /// Raised after long tasks were cancelled and before the bundles are unloaded. Release adverts and chat histories
    /// here.
    Event<> ApplicationWillReload;
    /// Raised at the end of every one-second tick.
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
