/*
 * Carries the start from a loaded remote configuration to a complete set of managers, and replaces
 * the scene on a reload. PrepareAppConfigLoader creates the network, the clock, the save files,
 * the player and the content's settings, and passes each object to those that need it.
 * InitOnFirebaseLoaded then walks the BuildSteps table from top to bottom and awaits every entry
 * before the next. The entries find each other's managers through the Game accessors, so the order
 * of the table is part of its logic. Reload cancels what still runs and begins again with
 * BuildScene.
 */
#include "engine/Motion/Tween.h"
#include "engine/Scene/Scene.h"
#include "engine/Scene/Template.h"
#include "game/Ads/AdManager.h"
#include "game/Ads/AdsStartup.h"
#include "game/Ads/TicketsForAdManager.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Analytics/SessionDurationManager.h"
#include "game/Analytics/SessionTimeHandler.h"
#include "game/AssetBundles/AssetBundleReader.h"
#include "game/AssetBundles/Bundles.h"
#include "game/AssetBundles/BundlesManager.h"
#include "game/AssetBundles/ContentMessage.h"
#include "game/AssetBundles/InternetTrafficPopupManager.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Characters/CharactersStartup.h"
#include "game/Chat/ContentLoading/ChatContentLoader.h"
#include "game/Currencies/EconomyStartup.h"
#include "game/Cutscene/CutsceneManager.h"
#include "game/DataClasses/Chat/ContentStyleConfig.h"
#include "game/FeedbackSender.h"
#include "game/ForceGameUpdate/AppConfigLoader.h"
#include "game/Game.h"
#include "game/GameScene.h"
#include "game/Helpers/AssetAsyncLoad/AudioAsyncLoader.h"
#include "game/Helpers/AssetAsyncLoad/PhotoAsyncLoader.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/KVOD/KVODController.h"
#include "game/Managers/AdCarousel/AdCarouselManager.h"
#include "game/Managers/Audio/AudioManager.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/CashbackOffer/CashbackOfferManager.h"
#include "game/Managers/CharactersCardsPackManager/CharactersCardsPackManager.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Chat/ContentStyleController.h"
#include "game/Managers/ChatThemes/ChatThemeManager.h"
#include "game/Managers/DatingPass/DatingPassManager.h"
#include "game/Managers/Deck/DeckSurroundings.h"
#include "game/Managers/Deck/SwipesCurrencyManager.h"
#include "game/Managers/DoubleOffer/DoubleOfferManager.h"
#include "game/Managers/DynamicDiscountPaidInteractives/DynamicDiscountPaidInteractivesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/InactivityTracker.h"
#include "game/Managers/InstantOffer/InstantOfferManager.h"
#include "game/Managers/InternetConnection/InternetConnectionCheckManager.h"
#include "game/Managers/LegendaryCharacterConversionOffer/LegendaryCharacterConversionOfferManager.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/LiveOpsEvents/LiveOpsWheelOfFortuneManager.h"
#include "game/Managers/Localization/LanguageChangeProposalManager.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/LoyaltySystem/LoyaltySystemManager.h"
#include "game/Managers/LuckyHand/LuckyHandManager.h"
#include "game/Managers/LuckyHand/RiskFreeLuckyHandManager.h"
#include "game/Managers/MiniGames/DailyCalendarManager.h"
#include "game/Managers/MiniGames/LuckyChanceManager.h"
#include "game/Managers/MiniGames/SlotMachineManager.h"
#include "game/Managers/MiniGames/WheelOfFortuneManager.h"
#include "game/Managers/NewContentNotification/NewContentNotificationManager.h"
#include "game/Managers/Notices/RateUsManager.h"
#include "game/Managers/Notifications/NotificationManager.h"
#include "game/Managers/Offers/GoldenTicketsManager.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Managers/People/PremiumCharacterStateUpdateController.h"
#include "game/Managers/PerpetualSubscriptionOffer/PerpetualSubscriptionOfferManager.h"
#include "game/Managers/ProlongedOffer/ProlongedOfferManager.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/SegmentsOffers/SegmentOfferManagers.h"
#include "game/Managers/StartGameQueue/StartScreensQueueManager.h"
#include "game/Managers/StartGameQueue/WaitForLaunchManager.h"
#include "game/Managers/SuperSale/SuperSaleManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Managers/TimersManager.h"
#include "game/MiniGames/MiniGamesManager.h"
#include "game/Network/Client.h"
#include "game/Network/HalvoriaNetworkConfiguration.h"
#include "game/Player/Player.h"
#include "game/Purchases/StoreStartup.h"
#include "game/Purchases/SubscriptionManager.h"
#include "game/Quests/QuestsStartup.h"
#include "game/Screens/Initial/InitialScreen.h"
#include "game/Storage/LocalStorage.h"
#include "game/Storage/MetadataStorage.h"
#include "game/Storage/Storage.h"
#include "game/Synchronization/AccountDeletion.h"
#include "game/Synchronization/BindRewardManager.h"
#include "game/Synchronization/SynchronizationWrapper.h"
#include "game/UI/UiBlocker.h"
#include "services/Services.h"

static Task<> ShowNetworkError() {
    return Bundles::ShowBundlesErrorPopup(BundlesLoadingError::Network, false);
}

static void DescribeAccountInEvents(AnalyticsController& analytics, MetadataStorage& metadata) {
    using Value = std::optional<EventParameter::Any>;
    // A Ref becomes empty when its object is gone. That matters here, because analytics is built
    // before the metadata and so is destroyed after it. With an empty Ref both sources return no
    // value.
    const Ref<MetadataStorage> account = &metadata;
    analytics.SetSource(StandardParameter::LinkedAccount, [account] {
        return account ? Value(std::string(SsaSnInfo::GetSocialNetworkTypeName(account->socialNetworkType())))
                       : Value();
    });
    analytics.SetSource(StandardParameter::ServerId,
                        [account] { return account ? Value(account->userId()) : Value(); });
}

// The connection check gets this as a plain function that can't await the popup, so Forget lets
// the message run on its own.
static void ShowNoInternet() {
    ContentMessage::Show({.SubType = "NoInternetErrorPopup",
                          .Header = "title_warning",
                          .Body = "txt_connection_error",
                          .Yes = {"btn_continue", {}}})
        .Forget();
}

/// Tries without limit. After each failure the player has to close a popup.
static Task<> SynchronizeAtStart(SynchronizationWrapper& synchronization) {
    for (;;) {
        // Only a false result leads to another round; an exception isn't caught here and ends the
        // start. After two failures in a row the player has closed two popups before the third
        // attempt.
        const bool isDone = co_await synchronization.SynchronizeAsync();
        if (isDone) co_return;
        co_await ShowNetworkError();
    }
}

/// Sets the clock, opens the save files and loads the content's settings. Without a network it shows a message and
/// waits.
Task<> Game::PrepareAppConfigLoader() {
    // Comes first, so that errors logged by the steps below already reach the crash reporter.
    HookCrashReporter();
    AdsStartup::StartPublisherServices(*this);

    auto& network = HalvoriaNetworkConfiguration::Instance();
    auto& client = Build<::Client>(network);
    auto& connection = Build<InternetConnectionCheckManager>(network, &ShowNoInternet);
    // Disposables are released in the order of registration, the connection check before the
    // synchronization, and both while the managers still exist.
    RegisterAsDisposable(connection);
    auto& time = Build<::TimeManager>(client, &ShowNetworkError, OnSlowUpdate);
    // The clock is awaited before anything is built that takes it: timers, session length,
    // metadata, player and played time.
    co_await time.InitOnLoad();
    Build<::TimersManager>(time);
    Build<SessionDurationManager>(time, *AnalyticsController(), OnApplicationFocusChanged);

    const std::string folder = Services::Device().DataFolder() + "/save";
    auto& storage = Build<::Storage>(folder);
    auto& localStorage = Build<::LocalStorage>(folder);
    auto& metadata = Build<::MetadataStorage>(folder, Services::Device().SecretId(), &time);
    DescribeAccountInEvents(*AnalyticsController(), metadata);
    auto& synchronization = Build<SynchronizationWrapper>(client, storage, metadata, *RemoteConfig());
    RegisterAsDisposable(synchronization);
    // Runs before the Player is built, so the player is created from the storage as the
    // synchronization left it.
    co_await SynchronizeAtStart(synchronization);
    // The wait above lasts as long as the player leaves an error popup open. If a reload came
    // meanwhile, no further managers may be built.
    GetCancellationToken().ThrowIfCancelled();
    co_await AccountDeletion::FinishIfInterrupted();
    // Attached only after the first synchronization has succeeded, so a closed screen can't start
    // a second one in the middle of it.
    ScreenManager()->OnSynchronizationRequired.Add(&synchronization, &SynchronizationWrapper::OnScreenClosed);
    // This is the account's id from the metadata. The user id that is set further down comes from
    // the Player.
    Services::Crashes().SetKey("BackendId", metadata.userId());

    auto& bundles = Build<::BundlesManager>(client, localStorage, connection, *AnalyticsController(),
                                            *ServiceInitializeAnnouncer(), GetCancellationToken());
    // Build registered the object under its own class, but the accessor Game::BundlesManager()
    // looks under IBundlesManager. Without this line it would stay empty, and Reload would unload
    // no bundles.
    HandOut<IBundlesManager>(bundles);
    auto& player = Build<::Player>(storage, *AnalyticsController(), time);
    // Has no effect during the start, because SaveAllToStorage returns until the start has
    // succeeded.
    player.OnGemsChanged.Add(this, &Game::SaveAllToStorage);
    // The AudioManager belongs to the scene, so it is handed out but not owned. A scene without
    // one is accepted.
    if (auto* audio = GetObject().FindBelow<::AudioManager>()) {
        HandOut(*audio);
        audio->InitOnStart(*ScreenManager(), player.IsBGMusicOn(), player.IsSFXOn());
    }
    auto& playedTime = Build<::SessionTimeHandler>(time, player);
    CallEverySecond(SlowUpdateStep::PlayedTime, playedTime, &::SessionTimeHandler::UpdatePlayedTime);
    Services::Crashes().SetUserId(player.UserId());
    KVODController()->SetUserId(player.UserId());
    AnalyticsController()->UpdateUserProperties(player);

    // Lives only in this function, unlike the managers made with Build. Its popup is awaited
    // before the AppConfigLoader below begins to load content.
    const Own<InternetTrafficPopupManager> traffic =
        MakeOwn<InternetTrafficPopupManager>(player.IsFirstSession(), *RemoteConfig());
    co_await traffic->ShowPopupIfNeeded();
    // Must come before GetConfig below, which reads the style settings from the balance.
    GameBalance()->Initialize(*RemoteConfig());
    auto& styles = Build<ContentStyleController>(bundles, *AnalyticsController(), *LocalizationManager(),
                                                 *GameBalance()->GetConfig<ContentStyleConfig>(ContentStyleConfig::Key),
                                                 storage, player.IsFirstSession());
    auto& appConfig =
        Build<AppConfigLoader>(bundles, connection, *AnalyticsController(), &FeedbackSender::Send, &styles);
    co_await appConfig.InitOnStart();
}

namespace {

/// One step in which managers are built. It may use the managers of earlier steps.
struct BuildStep {
    // Used only in the error that InitOnFirebaseLoaded throws; no step is looked up by it. A
    // method after the colons marks a step that works on managers built earlier.
    std::string_view Name;
    Task<> (*Build)(Game& game) = nullptr;
};

// The LocalizationManager has existed since OnCreate and gets its sources only here. The
// AppConfigLoader has no accessor, so it is reached with Find, and supplies the languages as an
// ILanguageProvider.
Task<> InitLocalization(Game&) {
    IBundlesManager* bundles = Game::BundlesManager();
    const LocalizationManager::Download download = [bundles]() -> Task<std::string> {
        const BundleRef bundle =
            co_await bundles->LoadAndReturnBundleOrNull(LocalizationManager::LOCALIZATION_BUNDLE_FILE_PATH);
        // A bundle that couldn't be loaded and a bundle without the text asset are treated alike:
        // text stays null and the download fails.
        const auto text = bundle ? bundle->Load<TextAsset>(LocalizationManager::LOCALIZATION_ASSET_NAME) : nullptr;
        if (!text) throw Error("the studio has no newer texts");
        co_return text->Text;
    };
    // The language is chosen at once. The start doesn't wait for the download of newer texts.
    Game::LocalizationManager()
        ->Init(*Game::Find<AppConfigLoader>(), *Game::RemoteConfig(), download,
               Game::StyleController()->AppliedLangCode())
        .Forget();
    co_return;
}

/// An advert on the screen ends first, so that its reward is paid.
Task<> RestartAfterAdvert(double minutes) {
    // Polls, so the restart can follow the end of the advert by up to half a second. An advert
    // with 1.2 seconds left takes three waits, 1.5 seconds in all.
    constexpr double step = 0.5;
    while (Game::AdManager()->IsShowing())
        co_await Tasks::Delay(step);
    Game::Storage()->Save();  // the advert may have paid just now
    Game::Storage()->Flush();
    // With a full disk, a restart would lose what was played since then.
    if (Game::Storage()->HasLastWriteFailed()) co_return;
    Game::AnalyticsController()->SendEvent("app_relaunch_after_background", "duration", minutes);
    Game::Reload();
}

Task<> BuildInactivityTracker(Game& game) {
    const auto* config = Game::GameBalance()->InactivityTrackerConfig();
    // Without a configuration no tracker is built, and Game::InactivityTracker() stays empty.
    if (!config) co_return;
    const auto restart = [](double minutes) { RestartAfterAdvert(minutes).Forget(); };
    // A restart would interrupt an order, but not one whose payment is pending: that no longer blocks the input.
    const auto mustStay = [] {
        // Both conditions are needed. A purchase in progress with blocked input holds the restart
        // back; a pending one with free input doesn't, nor does a blocker without a purchase.
        return Game::BankController()->IsAnyPurchaseInProcessing() && Game::UIBlocker()->IsBlockerActive();
    };
    game.Build<InactivityTracker>(*config, *Game::TimeManager(), game.OnApplicationFocusChanged, mustStay, restart);
}

template <class Manager>
Task<> BuildPlain(Game& game) {
    // Turns a manager whose constructor takes no arguments into a table entry.
    game.Build<Manager>();
    co_return;
}

template <class Cache>
Task<> BuildMediaCache(Game& game) {
    game.Build<Cache>(*Game::Connection());
    co_return;
}

Task<> BuildLanguageChangeProposal(Game& game) {
    // Looks up the balance on each call, and so needs no captures. An empty code selects the
    // overload without a language; "de" would be passed on unchanged.
    const LanguageChangeProposalManager::FindManifest findManifest = [](std::string_view languageCode) {
        const CharacterInfoDB& people = *Game::GameBalance()->Characters();
        return languageCode.empty() ? people.GetCharactersManifest() : people.GetCharactersManifest(languageCode);
    };
    game.Build<LanguageChangeProposalManager>(findManifest, *Game::Player(), *Game::Storage(), *Game::SwipesManager(),
                                              Game::StyleController().Get());
    co_return;
}

Task<> BuildGreetings(Game& game) {
    // The LuckyHandManager entry must come before this one. Get returns the bare pointer without a
    // check, so in the opposite order the list would hold a null pointer, and no error would name
    // the mistake.
    game.Build<StartScreensQueueManager>(*Game::WaitForLaunchManager(), AllGreetings(),
                                         Game::GameBalance()->GeneralSettings()->AmountStartScreensToShow,
                                         std::vector<IStartGameProcess*>{Game::LuckyHandManager().Get()});
    co_return;
}

// A step may use what earlier entries built. An accessor that is dereferenced too early throws,
// which ends the start with an error that bears the step's name, so a new entry belongs after
// everything its function reads. The lambdas with co_return wrap synchronous calls into the Task
// that the table expects. Ticks registered here begin only when the whole table is done.
constexpr BuildStep BuildSteps[] = {
    {"LocalizationManager", InitLocalization},
    {"WaitForLaunchManager", BuildPlain<WaitForLaunchManager>},
    {"RewardController", EconomyStartup::BuildRewardController},
    {"ChatContentLoader",
     [](Game& game) -> Task<> {
         game.Build<ChatContentLoader>(*Game::UIBlocker());
         co_return;
     }},
    {"Characters",
     [](Game&) -> Task<> {
         Game::GameBalance()->InitializeCharacters();
         co_return;
     }},
    {"DidomiController", AdsStartup::BuildConsent},
    {"PlayerSegmentationManager", StoreStartup::BuildSegmentation},
    {"BenefitsManager", StoreStartup::BuildBenefits},
    {"ReminderManager", ReminderManager::Build},
    {"BankController", StoreStartup::BuildBank},
    {"SubscriptionManager", StoreStartup::BuildSubscriptions},
    {"SolvencyCohortManager", AdsStartup::BuildCohorts},
    {"ShowcaseManager", ShowcaseManager::Build},
    {"InstantOfferManager", InstantOfferManager::Build},
    {"SolvencyCohortManager::Init", AdsStartup::StartCohorts},
    {"PerpetualSubscriptionOfferManager", PerpetualSubscriptionOfferManager::Build},
    {"SilverVipMembershipManager", StoreStartup::BuildSilverVip},
    {"StoreManager", StoreStartup::BuildStoreManager},
    {"UnlimitedSwipesManager",
     [](Game& game) -> Task<> {
         DeckSurroundings::BuildUnlimitedSwipes(game);
         co_return;
     }},
    {"NoAdsManager", StoreStartup::BuildNoAds},
    {"SegmentOfferManagers", SegmentOfferManagers::Build},
    {"BindRewardManager",
     [](Game& game) -> Task<> {
         game.Build<BindRewardManager>(*Game::Storage(), *Game::Synchronization(), *Game::GameBalance());
         co_return;
     }},
    {"DailyCalendarManager", DailyCalendarManager::Build},
    {"BoosterManager", EconomyStartup::BuildBoosterManager},
    {"SubscriptionManager::InitOnStart", StoreStartup::StartSubscriptions},
    {"WheelOfFortuneManager", WheelOfFortuneManager::Build},
    {"SwipeableMechanicsManager",
     [](Game& game) -> Task<> {
         DeckSurroundings::BuildMechanics(game);
         co_return;
     }},
    {"SwipesManager",
     [](Game& game) -> Task<> {
         DeckSurroundings::BuildDeck(game);
         co_return;
     }},
    {"EpicCharactersManager", CharactersStartup::BuildEpicCharacters},
    {"NewContentNotificationManager", NewContentNotificationManager::Build},
    {"ChatsManager",
     [](Game& game) -> Task<> {
         // Build runs as an argument, so the manager is registered before its update enters the
         // Chats slot. The slot isn't called until the table has ended, and by then the
         // ChatsManager::InitOnStart entry below has run.
         game.CallEverySecond(SlowUpdateStep::Chats, game.Build<ChatsManager>(), &ChatsManager::SlowUpdate);
         co_return;
     }},
    {"PremiumCharactersManager", CharactersStartup::BuildPremiumCharacters},
    {"ChatsManager::InitOnStart",
     [](Game&) -> Task<> {
         // Separate from the construction, so the PremiumCharactersManager entry runs while the
         // ChatsManager exists but hasn't been started.
         Game::ChatsManager()->InitOnStart(*Game::Storage());
         co_return;
     }},
    {"PremiumCharacterStateUpdateController",
     [](Game& game) -> Task<> {
         // This class has no accessor of its own, so other code reaches it with Find. The flag
         // tells it whether the subscription status is known yet; the
         // SubscriptionManager::InitOnStart entry has already run.
         game.Build<PremiumCharacterStateUpdateController>(*Game::Storage(), *Game::ChatsManager(),
                                                           *Game::BenefitsManager())
             .Init(Game::SubscriptionManager()->IsSubscriptionStatusInitialized());
         co_return;
     }},
    {"SwipesCurrencyManager",
     [](Game& game) -> Task<> {
         game.Build<SwipesCurrencyManager>(*Game::Storage(), *Game::AnalyticsController());
         co_return;
     }},
    {"CurrenciesManager", EconomyStartup::BuildCurrenciesManager},
    {"LoyaltySystemManager", LoyaltySystemManager::Build},
    {"GoldenTicketsManager", GoldenTicketsManager::Build},
    {"AdManager", AdsStartup::BuildAdManager},
    {"RateUsManager", RateUsManager::Build},
    {"DoubleOfferManager", DoubleOfferManager::Build},
    {"CashbackOfferManager", CashbackOfferManager::Build},
    {"LuckyHandManager", LuckyHandManager::Build},
    {"RiskFreeLuckyHandManager", RiskFreeLuckyHandManager::Build},
    {"SuperSaleManager", SuperSaleManager::Build},
    {"StartScreensQueueManager", BuildGreetings},
    {"DepositManager", StoreStartup::BuildDeposits},
    {"ProlongedOfferManager", ProlongedOfferManager::Build},
    {"LoyaltySystemManager::InitSubscriptions",
     [](Game&) -> Task<> {
         Game::LoyaltySystemManager()->InitSubscriptions();
         co_return;
     }},
    {"QuestsManager", QuestsStartup::BuildQuests},
    {"EpicRetentionEventManager", EpicRetentionEventManager::Build},
    {"DatingPassManager", DatingPassManager::Build},
    {"LegendaryCharacterConversionOfferManager", LegendaryCharacterConversionOfferManager::Build},
    {"SlotMachineManager", SlotMachineManager::Build},
    {"EventManager", EventManager::Build},
    {"EpicCharactersManager::FollowSales", CharactersStartup::FollowSales},
    {"DynamicDiscountPaidInteractivesManager", DynamicDiscountPaidInteractivesManager::Build},
    {"LiveOpsWheelOfFortuneManager", LiveOpsWheelOfFortuneManager::Build},
    {"AdCarouselManager", AdCarouselManager::Build},
    {"SegmentOfferManagers::RefreshActivation", SegmentOfferManagers::RefreshActivation},
    {"Offers::Init",
     [](Game&) -> Task<> {
         // These managers were built by their own entries further up, before those of the quests,
         // the events and the segments' activation. Init runs once all of these are done.
         Game::DoubleOfferManager()->Init();
         Game::CashbackOfferManager()->Init();
         Game::LuckyHandManager()->Init();
         Game::RiskFreeLuckyHandManager()->Init();
         // Last, because it needs all other managers.
         Game::ShowcaseManager()->Init();
         co_return;
     }},
    {"LuckyChanceManager", LuckyChanceManager::Build},
    {"CharactersCardsPackManager", CharactersCardsPackManager::Build},
    {"BankController::InitOnStart", StoreStartup::StartBank},
    {"CountersManager", EconomyStartup::InitCounters},
    {"StoreTagManager", StoreStartup::BuildShopWindow},
    {"CutsceneManager",
     [](Game& game) -> Task<> {
         game.Build<CutsceneManager>(*Game::Storage());
         co_return;
     }},
    {"MiniGamesManager", MiniGamesManager::Build},
    {"ChatThemeManager",
     [](Game& game) -> Task<> {
         game.Build<ChatThemeManager>(*Game::Storage(), *Game::GameBalance());
         co_return;
     }},
    {"InactivityTracker", BuildInactivityTracker},
    {"LanguageChangeProposalManager", BuildLanguageChangeProposal},
    {"TicketsForAdManager", TicketsForAdManager::Build},
    {"QuestsManager::Init", QuestsStartup::StartQuests},
    {"AchievementsManager", QuestsStartup::BuildAchievements},
    {"NotificationManager", NotificationManager::Build},
    // After all features that listen to purchases: this delivers what was paid since the last run.
    {"BankController::RestorePurchasesAsync", StoreStartup::RestorePurchases},
    {"NotificationManager::ShowPushNotificationsPopupIfNeed",
     [](Game&) { return Game::NotificationManager()->ShowPushNotificationsPopupIfNeed(PushPopupSource::GameStart); }},
    {"PhotoAsyncLoaderCache", BuildMediaCache<PhotoAsyncLoaderCache>},
    {"AudioAsyncLoaderCache", BuildMediaCache<AudioAsyncLoaderCache>},
    {"AppConfigLoader::CleanCachedValues",
     [](Game&) -> Task<> {
         // Stays the last entry, because the steps above may still read the manifests that the
         // loader keeps for the start.
         Game::Find<AppConfigLoader>()->CleanCachedValues();
         co_return;
     }},
};
// The member pointer is itself the test: an entry without a function keeps the nullptr default,
// which counts as false. The mistake then shows at compile time and not as a call through null
// during the start.
static_assert(std::ranges::all_of(BuildSteps, &BuildStep::Build), "a step does nothing");

}  // namespace

Task<> Game::InitOnFirebaseLoaded() {
    for (const BuildStep& step : BuildSteps) {
        // Checked before every step, since a reload can come while the previous one waits. Nothing
        // more may then be built for the old scene.
        GetCancellationToken().ThrowIfCancelled();
        try {
            co_await step.Build(*this);
        } catch (const Cancelled&) {
            // Start recognises a cancellation by this type and logs no error for it, so it goes up
            // without being wrapped.
            throw;
        } catch (...) {
            // If the StoreManager entry fails, the new error says "StoreManager" and carries the
            // original exception nested inside.
            std::throw_with_nested(Error(std::string(step.Name)));  // the log names the step
        }
    }
}

void Game::BuildScene() {
    Template::Create(GameScene::Template, nullptr);
    // Set before Open, because the screen appears before any ContentStyleController exists. The
    // static function needs no instance; the controller is built only near the end of
    // PrepareAppConfigLoader.
    InitialScreen::FindAppliedStyle = &ContentStyleController::AppliedStyleIdStatic;
    InitialScreen::Open();
}

void Game::Reload() {
    // First, because the unloading below can make running tasks fail. RunStateFuncAsync then finds
    // the token cancelled and passes such a failure on as a cancellation, without logging an
    // error.
    CancelAllTasks();
    // An empty handout throws when it is used, hence the checks here: a reload must also work
    // after a start that failed before the bundles manager existed.
    if (Instance()) Instance()->ApplicationWillReload();
    if (BundlesManager()) BundlesManager()->UnloadAll();
    Tweens::KillAll();
    // The new scene brings a new Game with its own completion, token source and managers. Managers
    // made with BuildOnceAProcess stay alive.
    Scene::Current().Load(&Game::BuildScene);
}
