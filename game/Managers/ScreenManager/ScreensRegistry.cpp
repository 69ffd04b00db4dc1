/*
 * Maps the name of a screen's class to its template path and its lock id, from one constant table.
 * `ScreenManager` comes here with a class name or an id before it creates a screen, and puts
 * "Prefabs/Screens/" in front of the path it gets. Class names are looked up in a hash map built
 * on first use, ids by a scan of the table. Both lookups raise an error instead of returning
 * nothing, so callers use the result unchecked. The table never changes at run time, so the views,
 * references and spans handed out stay valid until the program ends.
 */
#include "game/Managers/ScreenManager/ScreensRegistry.h"

#include "engine/Core/Error.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>
#include <unordered_map>

// clang-format off
static constexpr ScreensRegistry::Screen RegisteredScreens[] = {
    {"BoosterInfoPopup", "PopUps/BoosterInfoPopup", "BoosterInfoPopup"},
    {"BoosterExpiredPopup", "PopUps/BoosterExpiredPopup", "BoosterExpiredPopup"},
    {"DailyBonusPopup", "PopUps/DailyBonusPopup", ""},
    {"DailyQuestRewardPopup", "PopUps/DailyQuestRewardPopup", ""},
    {"StarterOfferPopup", "PopUps/StarterOfferPopup", ""},
    {"ConversionOfferPopup", "PopUps/ConversionOfferPopup", ""},
    {"TargetOfferPopup", "PopUps/TargetOfferPopup", ""},
    {"ReconversionOfferPopup", "PopUps/ReconversionOfferPopup", ""},
    {"EpicCharactersLiveOpsSalePopup", "PopUps/EpicCharactersLiveOpsSalePopup", ""},
    {"UnlimitedSwipesLiveOpsSalePopup", "PopUps/UnlimitedSwipesLiveOpsSalePopup", ""},
    {"SetGenderPopup", "PopUps/SetGenderPopup", ""},
    {"NewAvatarsPopup", "PopUps/NewAvatarsPopup", ""},
    {"NoMatchesYetPopup", "PopUps/NoMatchesYetPopup", ""},
    {"MinistorePopup", "PopUps/MinistorePopup", ""},
    {"LostConnectionPopup", "PopUps/LostConnectionPopup", ""},
    {"FreeThemesPopup", "PopUps/FreeThemesPopup", ""},
    {"HasVipDiscountPopup", "PopUps/HasVipDiscountPopup", ""},
    {"NoVipDiscountPopup", "PopUps/NoVipDiscountPopup", ""},
    {"CharacterPopup", "PopUps/CharacterPopup", ""},
    {"CharacterPreviewPopup", "PopUps/CharacterPreviewPopup", ""},
    {"ChooseServerEnv", "PopUps/ChooseServerEnv", ""},
    {"DontMissOutPopup", "PopUps/DontMissOutPopup", ""},
    {"RateUsPopup", "PopUps/RateUsPopup", ""},
    {"RateUsFeedbackPopup", "PopUps/RateUsFeedbackPopup", ""},
    {"AttReminderPopup", "PopUps/AttReminderPopup", ""},
    {"WheelOfFortuneInfoPopup", "PopUps/WheelOfFortuneInfoPopup", ""},
    {"AnimatedRewardPopup", "PopUps/AnimatedRewardPopup", ""},
    {"DailyCalendarStreakInfoPopup", "PopUps/DailyCalendarStreakInfoPopup", ""},
    {"DailyCalendarPurchasedPopup", "PopUps/DailyCalendarPurchasedPopup", ""},
    {"MiniGameGiftStreakPopup", "PopUps/MiniGameGiftStreakPopup", ""},
    {"MiniGameTutorialPopup", "PopUps/MiniGameTutorialPopup", ""},
    {"SlidePuzzleMiniGameTutorialPopup", "PopUps/SlidePuzzleMiniGameTutorialPopup", "SlidePuzzleMiniGameTutorialPopup"},
    {"VipPopup", "PopUps/VipPopup", ""},
    {"VipWithBenefitsPopup", "PopUps/VipWithBenefitsPopup", ""},
    {"PushNotificationsPopup", "PopUps/PushNotificationsPopup", ""},
    {"PaidInteractivesLiveOpsPopup", "PopUps/PaidInteractivesLiveOpsPopup", "PaidInteractivesLiveOpsPopup"},
    {"UnavailableAdsPopup", "PopUps/UnavailableAdsPopup", ""},
    {"NoAdsOfferPopup", "PopUps/NoAdsOfferPopup", ""},
    {"FreeBlowKissLiveOpsPopup", "PopUps/FreeBlowKissLiveOpsPopup", ""},
    {"CurrencyCountersPanel", "PopUps/CurrencyCountersPanel", ""},
    {"InstantOfferPopup", "PopUps/InstantOfferPopup", ""},
    {"DepositPopup", "PopUps/DepositPopup", ""},
    {"LanguageChangeProposalPopup", "PopUps/LanguageChangeProposalPopup", ""},
    {"TicketsForAdPopup", "PopUps/TicketsForAdPopup", ""},
    {"GuaranteedCashbackOfferPopup", "PopUps/GuaranteedCashbackOfferPopup", ""},
    {"ShopWithCashbackOfferPopup", "PopUps/ShopWithCashbackOfferPopup", ""},
    {"CashbackLiveOpsPopup", "PopUps/CashbackLiveOpsPopup", ""},
    {"CashbackLiveOpsRewardsPopup", "PopUps/CashbackLiveOpsRewardsPopup", ""},
    {"ProlongedOfferPopup", "PopUps/ProlongedOfferPopup", ""},
    {"LiveOpsWheelOfFortunePhotoInfoPopup", "PopUps/LiveOpsWheelOfFortunePhotoInfoPopup", ""},
    {"LiveOpsWheelOfFortuneVoiceInfoPopup", "PopUps/LiveOpsWheelOfFortuneVoiceInfoPopup", ""},
    {"DeleteDataFirstPopup", "PopUps/DeleteDataFirstPopup", ""},
    {"DeleteDataSecondPopup", "PopUps/DeleteDataSecondPopup", ""},
    {"LuckyHandLiveOpsPopup", "PopUps/LuckyHandLiveOpsPopup", ""},
    {"LuckyHandInfoPopup", "PopUps/LuckyHandInfoPopup", ""},
    {"LuckyHandFailPopup", "PopUps/LuckyHandFailPopup", ""},
    {"LuckyHandWinPopup", "PopUps/LuckyHandWinPopup", ""},
    {"LuckyHandBonusInfoPopup", "PopUps/LuckyHandBonusInfoPopup", ""},
    {"LuckyHandClaimAndLeavePopup", "PopUps/LuckyHandClaimAndLeavePopup", ""},
    {"RiskFreeLuckyHandLiveOpsPopup", "PopUps/RiskFreeLuckyHandLiveOpsPopup", ""},
    {"RiskFreeLuckyHandInfoPopup", "PopUps/RiskFreeLuckyHandInfoPopup", ""},
    {"FinalLevelPopup", "PopUps/FinalLevelPopup", ""},
    {"RiskFreeLuckyHandWinPopup", "PopUps/RiskFreeLuckyHandWinPopup", ""},
    {"GoldVipStatusReceivedPopup", "PopUps/GoldVipStatusReceivedPopup", "GoldVipStatusReceivedPopup"},
    {"SilverVipStatusReceivedPopup", "PopUps/SilverVipStatusReceivedPopup", ""},
    {"SilverVipRenewPopup", "PopUps/SilverVipRenewPopup", ""},
    {"SuperSaleLiveOpsPopup", "PopUps/SuperSaleLiveOpsPopup", ""},
    {"SilverVipEndPopup", "PopUps/SilverVipEndPopup", "SilverVipEndPopup"},
    {"SilverVipWithBenefitsPopup", "PopUps/SilverVipWithBenefitsPopup", ""},
    {"UltimateCharactersLiveOpsSalePopup", "PopUps/UltimateCharactersLiveOpsSalePopup", "UltimateCharactersLiveOpsSalePopup"},
    {"LegendaryCharacterConversionOfferPopup", "PopUps/LegendaryCharacterConversionOfferPopup", ""},
    {"LoyaltySystemInfoPopup", "PopUps/LoyaltySystemInfoPopup", ""},
    {"SlotMachineInfoPopup", "PopUps/SlotMachineInfoPopup", ""},
    {"SlotMachineRewardsInfoPopup", "PopUps/SlotMachineRewardsInfoPopup", ""},
    {"CharactersCardsPackPurchasePopup", "PopUps/CharactersCardsPackPurchasePopup", ""},
    {"EpicRetentionEventPopup", "PopUps/EpicRetentionEventPopup", ""},
    {"PerpetualSubscriptionOfferPopup", "PopUps/PerpetualSubscriptionOfferPopup", ""},
    {"GoldenTicketInfoPopup", "PopUps/GoldenTicketInfoPopup", ""},
    {"DatingPassPurchasePopup", "PopUps/DatingPassPurchasePopup", ""},
    {"DatingPassInfoPopup", "PopUps/DatingPassInfoPopup", ""},
    {"WelcomeBonusScreen", "WelcomeBonusScreen", "WelcomeBonusScreen"},
    {"DialogRewardScreen", "DialogRewardScreen", ""},
    {"CutsceneScreen", "CutsceneScreen", ""},
    {"ChatScreen", "ChatScreen", "ChatScreen"},
    {"LegalPageScreen", "LegalPageScreen", ""},
    {"MainScreen", "MainScreen", ""},
    {"StoreScreen", "StoreScreen", ""},
    {"EpicCharacterOfferScreen", "EpicCharacterOfferScreen", ""},
    {"UltimateCharacterOfferScreen", "UltimateCharacterOfferScreen", ""},
    {"SwipeBackScreen", "SwipeBackScreen", ""},
    {"ActivitiesScreen", "ActivitiesScreen", "ActivitiesScreen"},
    {"WheelOfFortuneScreen", "WheelOfFortuneScreen", "WheelOfFortuneScreen"},
    {"DailyCalendarScreen", "DailyCalendarScreen", ""},
    {"DailyCalendarMonthlyPassScreen", "DailyCalendarMonthlyPassScreen", ""},
    {"PremiumCharacterAccessScreen", "PremiumCharacterAccessScreen", ""},
    {"BlowKissScreen", "BlowKissScreen", ""},
    {"ShowcaseScreen", "ShowcaseScreen", ""},
    {"LuckyChanceScreen", "LuckyChanceScreen", "LuckyChanceScreen"},
    {"LiveOpsWheelOfFortunePhotoScreen", "LiveOpsWheelOfFortunePhotoScreen", "LiveOpsWheelOfFortunePhotoScreen"},
    {"LiveOpsWheelOfFortuneVoiceScreen", "LiveOpsWheelOfFortuneVoiceScreen", "LiveOpsWheelOfFortuneVoiceScreen"},
    {"LuckyHandStoreScreen", "LuckyHandStoreScreen", "LuckyHandStoreScreen"},
    {"LuckyHandGameScreen", "LuckyHandGameScreen", "LuckyHandGameScreen"},
    {"LuckyHandFinalScreen", "LuckyHandFinalScreen", "LuckyHandFinalScreen"},
    {"RiskFreeLuckyHandLobbyScreen", "RiskFreeLuckyHandLobbyScreen", "RiskFreeLuckyHandLobbyScreen"},
    {"RiskFreeLuckyHandGameScreen", "RiskFreeLuckyHandGameScreen", "RiskFreeLuckyHandGameScreen"},
    {"RiskFreeLuckyHandStoreScreen", "RiskFreeLuckyHandStoreScreen", "RiskFreeLuckyHandStoreScreen"},
    {"RiskFreeLuckyHandFinalScreen", "RiskFreeLuckyHandFinalScreen", "RiskFreeLuckyHandFinalScreen"},
    {"ChatStoryCompletedScreen", "ChatStoryCompletedScreen", ""},
    {"SlotMachineScreen", "SlotMachineScreen", ""},
    {"MultipleMatchScreen", "MultipleMatchScreen", ""},
    {"DatingPassScreen", "DatingPassScreen", ""},
    {"StartGameScreen", "Onboarding/StartGameScreen", "StartGameScreen"},
    {"CharacterSelectionScreen", "Onboarding/CharacterSelectionScreen", "CharacterSelectionScreen"},
    {"DailyVipOfferPopup", "PopUps/DailyRewardVipOfferPopup", ""},
    {"CharacterGalleryScreen", "CharacterInfo/CharacterGalleryScreen", ""},
    {"ProfileScreen", "CharacterInfo/CharacterProfileScreen", "ProfileScreen"},
    {"CharWentOfflinePopup", "PopUps/UniversalCharacterPopup", ""},
    {"RetentionBonusPopup", "PopUps/WelcomeBackPopup", ""},
    {"SubscriptionScreen", "SubscriptionScreen/SubscriptionScreen", ""},
    {"MatchScreen", "MatchScreens/MatchScreen", ""},
    {"BlindMatchScreen", "MatchScreens/BlindMatchScreen", ""},
    {"PremiumMatchScreen", "MatchScreens/PremiumMatchScreen", ""},
    {"BlowAKissTutorPopup", "PopUps/BlowAKissPopup", ""},
    {"UniversalPopUpView", "PopUps/UniversalPopup", ""},
    {"IosAttPopup", "PopUps/AttPopup", ""},
    {"NoAdsInfoPopup", "PopUps/UniversalNoAdsPopup", ""},
    {"NewContentNotificationPopup", "PopUps/NewContentNotificationPopup/NewContentNotificationPopup", ""},
    {"UnmatchConfirmPopup", "PopUps/CharacterConfirm/UnmatchConfirmPopup", ""},
    {"ResetStoryConfirmPopup", "PopUps/CharacterConfirm/ResetStoryConfirmPopup", ""},
    {"ConflictsResolutionPopup", "Synchronization/ConflictsResolutionPopup", ""},
    {"BindRewardInfoPopup", "Synchronization/BindRewardInfoPopup", ""},
    {"BindRewardClaimPopup", "Synchronization/BindRewardClaimPopup", ""},
    {"MatchingPairsScreen", "MiniGamesScreens/MatchingPairsScreen", "MatchingPairsScreen"},
    {"MiniGameEndScreen", "MiniGamesScreens/MiniGameEndScreen", "MiniGameEndScreen"},
    {"SlidePuzzleScreen", "MiniGamesScreens/SlidePuzzleScreen", "SlidePuzzleScreen"},
    {"DoubleOfferPopup", "PopUps/X2OfferPopup", ""},
    {"MetaGameLobbyScreen", "LuckyHandLobbyScreen", "LuckyHandLobbyScreen"},
    {"AdCarouselIntroductoryPopup", "AdCarousel/AdCarouselIntroductoryPopup", ""},
    {"AdCarouselTutorialForVipFinalRewardPopup", "AdCarousel/AdCarouselTutorialForVipFinalRewardPopup", ""},
    {"AdCarouselForNonVipRewardReceivedPopup", "AdCarousel/AdCarouselForNonVipRewardReceivedPopup", ""},
    {"AdCarouselScreen", "AdCarousel/AdCarouselScreen", ""},
};
// clang-format on

std::span<const ScreensRegistry::Screen> ScreensRegistry::Registry() {
    // A view of the table itself, in the order it is written, without a copy. Entries can't be
    // changed through it.
    return RegisteredScreens;
}

// The key must match the `Class` column exactly, including case. It isn't the file name or the id:
// "MetaGameLobbyScreen" is found and leads to the path and id "LuckyHandLobbyScreen", while
// "LuckyHandLobbyScreen" as a key raises an error. As `ScreenManager` passes `ClassInfo::Name`,
// renaming a screen class also means renaming its entry here. `GetScreenPath` and `GetScreenId` go
// through this function and so fail in the same way.
const ScreensRegistry::Screen& ScreensRegistry::GetScreenInfo(std::string_view key) {
    // The lambda runs once, on the first call, and the language makes that initialisation safe
    // across threads. Later calls only read the map, so they need no lock. Adding a screen takes
    // no more than a new row in the table.
    static const auto byClass = [] {
        std::unordered_map<std::string_view, const Screen*> screens;
        // The loop variable has to be a reference. The map stores its address, and a copy would be
        // gone after each round. The keys are views of string literals, so they live as long as
        // the program, and a lookup by `std::string_view` builds no string. `emplace` keeps an
        // existing key: if a class were listed twice, the upper row would win and the lower one
        // would be ignored without a message.
        for (const Screen& screen : RegisteredScreens)
            screens.emplace(screen.Class, &screen);
        return screens;
    }();
    const auto found = byClass.find(key);
    // The mapped value points into the table, so two lookups of one class return the same object.
    if (found != byClass.end()) return *found->second;
    // Logged in addition to the error, under this class's own channel, so the missing name is on
    // record even when a caller catches the error and goes on.
    Tirvo::LogError(fmt::format("Not registered! {}", key), LogChannel);
    // There is no default screen to fall back on. For `OpenOrDelay` this means that nothing has
    // been opened or queued yet, and for `CreateScreenAndDestroyOthers` with a class name that no
    // screen has been destroyed.
    throw Error(fmt::format("there is no screen \"{}\"", key));
}

// The way from a lock id to a template, used when a screen is opened by its id. For
// "ProfileScreen" the scan ends at the row with the path "CharacterInfo/CharacterProfileScreen",
// and `ScreenManager` loads "Prefabs/Screens/CharacterInfo/CharacterProfileScreen". Only screens
// with an id can be reached this way. All others have to be opened by class: "StoreScreen" is a
// valid key for `GetScreenInfo`, but raises an error here.
std::string_view ScreensRegistry::GetPathById(std::string_view screenId) {
    // The test for an empty id is needed because screens without one share the same empty value,
    // so it would pick whichever of them comes first. With the test, an empty id matches no row
    // and ends in the error below. Should two rows ever carry the same id, the upper one is
    // returned.
    for (const Screen& screen : RegisteredScreens)
        if (!screenId.empty() && screen.Id == screenId) return screen.Path;
    // Reached for an empty id as well as for an unknown one. Unlike `GetScreenInfo`, this doesn't
    // write to the log first, so the error's text is the only trace of the wrong id.
    throw Error(fmt::format("there is no screen with the id \"{}\"", screenId));
}
