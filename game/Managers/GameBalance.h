/*
 * Declares the class through which features read their configuration, and builds its accessors
 * from two tables. Each row of `GAME_CONFIGS` or `GAME_MANAGER_CONFIGS` is expanded twice: first
 * into a forward declaration, then into a method that passes its type and key to `GetConfig`. That
 * ends in the private overload, which takes the record from the cache or from the remote
 * configuration. `Initialize` has to come first, since until then an ask for a record fails and
 * returns null. To add a widely read record, add a row; the declaration and the accessor follow
 * from it.
 */
#pragma once

#include "game/Managers/RemoteConfig/RemoteConfigController.h"

#include <set>

/// The records that many features read: accessor, record, key. All other records are defined by their feature with a
/// `ConfigRecord` and read by their key.
#define GAME_CONFIGS(X)                                                                                 \
    /* the frame */                                                                                     \
    X(Features, FeaturesConfig, "features")                                                             \
    X(GeneralSettings, BalanceGeneralVars, "general_balance_config")                                    \
    X(InactivityTrackerConfig, InactivityTrackerConfig, "inactivity_tracker_config")                    \
    X(BindRewardConfig, BindRewardConfig, "bind_reward_config")                                         \
    X(SolvencyCohortConfig, SolvencyCohortConfig, "solvency_cohort_config")                             \
    /* player and characters */                                                                         \
    X(RetentionBonusSettings, RetentionBonusSettings, "retention_bonus_config")                         \
    X(BoosterSettings, BoosterSettings, "booster_config")                                               \
    X(DailyBonus, DailyBonusConfig, "daily_bonus_config")                                               \
    X(EpicCharactersConfig, EpicCharactersConfig, "epic_characters_config")                             \
    X(PremiumCharactersAccessConfig, PremiumCharactersAccessConfig, "premium_characters_access_config") \
    /* chats, swipes and dates */                                                                       \
    X(ChatSettings, ChatSettings, "chat_config")                                                        \
    X(ChatBalance, ChatBalance, "chat_balance_config")                                                  \
    X(StoryTimings, StoryTimings, "story_timings_config")                                               \
    X(AudioMessagePricesConfig, AudioMessagePricesConfig, "audio_message_prices_config")                \
    X(PhotoPricesConfig, PhotoPricesConfig, "photo_prices_config")                                      \
    X(SuperHotPhotoPrices, PhotoPricesConfig, "super_hot_photo_prices_config")                          \
    X(PaidSessionsConfig, PaidSessionsConfig, "paid_sessions_config")                                   \
    X(BlurConfig, BlurConfig, "blur_config")                                                            \
    X(SwipesConfig, SwipesConfig, "swipes_config")                                                      \
    X(StartCharactersDeck, StartCharactersDeck, "start_characters_deck")                                \
    X(UnlimitedSwipesConfig, UnlimitedSwipesConfig, "unlimited_swipes_config")                          \
    X(StartGameVideoConfig, StartGameVideoConfig, "start_game_video_config")                            \
    X(CutsceneConfig, CutsceneConfig, "cutscene_cofig")                                                 \
    /* store */                                                                                         \
    X(SubscriptionsConfig, SubscriptionsConfig, "subscriptions_config_v2")                              \
    X(SubscriptionsBonusConfig, SubscriptionsBonusConfig, "subscriptions_bonus_config")                 \
    X(SubscriptionBenefitsConfig, SubscriptionBenefitsConfig, "subscription_benefits_config")           \
    X(StoreConfig, StoreItemsConfig, "store_items_config")                                              \
    X(StoreNonConsumablesConfig, ProductsConfig, "store_non_consumable_items_config")                   \
    X(StoreTabsConfig, StoreTabsConfig, "store_tabs_config")                                            \
    X(SpecialBonusConfig, SpecialBonusConfig, "special_bonus_config")                                   \
    X(StorePopupConfig, StorePopupItemsConfig, "store_popup_items_configs")                             \
    X(StoreEpicCharactersConfig, StoreEpicCharactersConfig, "store_epic_characters_config")             \
    X(CarouselConfig, StoreCarouselConfig, "store_carousel_config")                                     \
    X(StoreTicketItemsConfig, StoreTicketItemsConfig, "store_ticket_items_config")                      \
    X(ProductsConfig, ProductsConfig, "bank_products_config")                                           \
    X(StoreTagsConfig, StoreTagsConfig, "store_tags_config")                                            \
    X(BankControllerConfig, BankControllerConfig, "bank_controller_config")                             \
    X(NoAdsOfferConfig, NoAdsOfferConfig, "no_ads_offer_config")                                        \
    /* offers and events */                                                                             \
    X(StarterOfferConfig, StarterOfferConfig, "starter_offer_config")                                   \
    X(ConversionOfferConfig, ConversionOfferConfig, "conversion_offer_config")                          \
    X(TargetOfferConfig, TargetOfferConfig, "target_offer_config")                                      \
    X(ReconversionOfferConfig, ReconversionOfferConfig, "reconversion_offer_config")                    \
    X(DoubleOfferConfig, DoubleOfferConfig, "double_offer_config")                                      \
    X(InstantOfferConfig, InstantOfferConfig, "instant_offer_config")                                   \
    X(ShowcaseConfig, ShowcaseConfig, "showcase_config")                                                \
    X(EventConfig, EventsConfig, "events_config")                                                       \
    /* mini games, achievements, ads and reminders */                                                   \
    X(WheelOfFortuneConfig, WheelOfFortuneConfig, "wheel_of_fortune_config")                            \
    X(DailyCalendarConfig, DailyCalendarConfig, "daily_calendar_config")                                \
    X(MatchingPairsConfig, MatchingPairsConfig, "matching_pairs_config")                                \
    X(SlidePuzzleConfig, SlidePuzzleConfig, "slide_puzzle_config")                                      \
    X(AchievementsConfig, AchievementsConfig, "achievements_config")                                    \
    X(InterstitialAdsConfig, InterstitialAdsConfig, "interstitial_ads_config")                          \
    X(UsersWaterfallConfig, UsersWaterfallConfig, "users_waterfall_config")                             \
    X(OfferwallConfig, OfferwallConfig, "offerwall_config")                                             \
    X(RemindersConfig, RemindersConfig, "reminders_config")                                             \
    X(SubscriptionReminderConfig, SubscriptionReminderConfig, "subscription_reminder_config")           \
    X(AttReminderConfig, AttReminderConfig, "att_reminder_config")

/// Records that are the `Config` of a manager: accessor, manager, key.
#define GAME_MANAGER_CONFIGS(X)                                                     \
    X(AdsConfig, AdManager, "ads_config_v2")                                        \
    X(NotificationsConfig, NotificationManager, "notifications_config")             \
    X(SegmentationConfig, PlayerSegmentationManager, "players_segmentation_config") \
    X(RateUsConfig, RateUsManager, "rate_us_config")

// The accessor name and the key are ignored here. `PhotoPricesConfig` stands in two rows and so is
// declared twice, which C++ allows. The records have to live in the global namespace.
#define DECLARE_CONFIG(Name, Record, key) struct Record;
// A nested `Config` can't be declared without the definition of its manager, so only the manager
// is declared here.
#define DECLARE_MANAGER(Name, Manager, key) class Manager;
// Both helpers are undefined again right after use, while the two tables stay defined for whoever
// includes the header.
GAME_CONFIGS(DECLARE_CONFIG)
GAME_MANAGER_CONFIGS(DECLARE_MANAGER)
#undef DECLARE_CONFIG
#undef DECLARE_MANAGER
class PlayerConfigReader;

class CharacterInfoDB;

/// Gives every feature its configuration. The value of a key is chosen once. All callers get the same record, which
/// lives as long as this object.
class GameBalance : public Referable, public IDefaultValuesProvider {
public:
    static constexpr const char* LogChannel = "GameBalance";

    GameBalance();
    ~GameBalance() override;

    /// Must be called before anything is read.
    void Initialize(const RemoteConfigController& remoteConfig);

    /// The avatars, interests and other options of the player's profile. Null before `Initialize`.
    const ::PlayerConfigReader* PlayerConfigReader() const { return _playerConfigReader.get(); }

    /// Reads the characters from the settings bundles, which must be in memory.
    void InitializeCharacters();
    /// All characters. Null before `InitializeCharacters`.
    CharacterInfoDB* Characters() const { return _characters.Get(); }

    /// The record of a key. Null when there is none, with a line in the log the first time.
    template <class T>
    const T* GetConfig(std::string_view key) {
        // `typeid(T)` needs the full definition of `T`, so the caller must include the record's
        // header. The type travels along as a value, so that the lookup itself can stay out of the
        // header. A null result stays null through the cast.
        return static_cast<const T*>(GetConfig(key, typeid(T)));
    }

// The record's header is needed only where the record is read.
#define HAND_OUT_CONFIG(Name, Record, key) \
    template <class T = ::Record>          \
    const T* Name() {                      \
        return GetConfig<T>(key);          \
    }
// `T` is a template parameter so that `T::Config` is looked up only where the accessor is called;
// there the manager's header must be included. `AdsConfig()`, for example, returns a `const
// AdManager::Config*`.
#define HAND_OUT_MANAGER_CONFIG(Name, Manager, key) \
    template <class T = ::Manager>                  \
    const typename T::Config* Name() {              \
        return GetConfig<typename T::Config>(key);  \
    }
    // The row `X(StoreConfig, StoreItemsConfig, "store_items_config")` becomes `StoreConfig()`,
    // which returns `GetConfig<::StoreItemsConfig>("store_items_config")`. The `::` in the macro
    // matters: in rows such as `BoosterSettings` the method has the same name as the record and
    // hides it inside the class. Two rows may share a record type: `PhotoPricesConfig()` and
    // `SuperHotPhotoPrices()` differ in the key and get separate cache entries.
    GAME_CONFIGS(HAND_OUT_CONFIG)
    GAME_MANAGER_CONFIGS(HAND_OUT_MANAGER_CONFIG)
#undef HAND_OUT_CONFIG
#undef HAND_OUT_MANAGER_CONFIG

    const Configs& Defaults() const override { return _defaults; }
    /// Raises an error when packaged settings are missing or invalid.
    const Configs& CollectDefaults() override;

private:
    // Looks in the cache, then among the failed asks, and only then calls the remote
    // configuration. Standard exceptions from that call don't reach the caller: they are logged
    // and turned into null, so the result has to be tested.
    const ConfigBase* GetConfig(std::string_view key, const std::type_info& type);

    // Not owned: the controller given to `Initialize` must outlive all later asks. While this is
    // null, an ask for a record fails.
    const RemoteConfigController* _remoteConfig = nullptr;
    // The `::` is needed because the accessor of the same name hides the class in here.
    // `Initialize` puts a new reader in place, and pointers from the accessor are valid only until
    // then.
    std::shared_ptr<const ::PlayerConfigReader> _playerConfigReader;
    // Empty until `CollectDefaults` has succeeded. Once it has entries, later calls return it
    // unchanged.
    Configs _defaults;
    // Entries are added but not replaced or removed, not even by `Initialize`, which is why a
    // pointer once handed out stays valid. `std::less<>` lets a `std::string_view` be looked up
    // without building a string.
    std::map<std::string, std::shared_ptr<const ConfigBase>, std::less<>> _cachedConfigs;
    // Holds texts such as "key: features, type:FeaturesConfig". An ask found here returns null at
    // once, without a second log line or another call, until `Initialize` clears the set.
    std::set<std::string> _failedAsks;
    // Built with a reference to this object. As the last member it is destroyed first, while the
    // cached records still exist.
    Own<CharacterInfoDB> _characters;
};
