/*
 * Holds the ordered table of what may greet the player at the start of a session, and the
 * functions behind it. An entry opens its screen and returns it, or returns null so that the
 * caller can go on to the next. Some functions test the player or a manager here, some leave the
 * decision to the manager, and two templates serve the segment offers and the events. Several
 * change state as they run, so calling one is more than a query.
 */
#include "game/Managers/StartGameQueue/Greetings.h"

#include "game/Game.h"
#include "game/Managers/AdCarousel/AdCarouselManager.h"
#include "game/Managers/DatingPass/DatingPassManager.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"
#include "game/Managers/DynamicDiscountPaidInteractives/DynamicDiscountPaidInteractivesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Managers/Gifts/DailyBonusConfig.h"
#include "game/Managers/Gifts/RetentionBonusSettings.h"
#include "game/Managers/Gifts/RewardController.h"
#include "game/Managers/LegendaryCharacterConversionOffer/LegendaryCharacterConversionOfferManager.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/MiniGames/LuckyChanceManager.h"
#include "game/Managers/MiniGames/SlotMachineManager.h"
#include "game/Managers/NewContentNotification/NewContentNotificationManager.h"
#include "game/Managers/PerpetualSubscriptionOffer/PerpetualSubscriptionOfferManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/SegmentsOffers/SegmentOfferManagers.h"
#include "game/Managers/SuperSale/SuperSaleManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/Gifts/BoosterExpiredPopup.h"
#include "game/PopUps/Gifts/BoosterInfoPopup.h"
#include "game/PopUps/Gifts/DailyBonusPopup.h"
#include "game/PopUps/Gifts/RetentionBonusPopup.h"
#include "game/PopUps/LiveOps/BaseEventPopup.h"
#include "game/PopUps/NewContentNotification/NewContentNotificationPopup.h"
#include "game/PopUps/Offers/ReconversionOfferPopup.h"
#include "game/PopUps/Offers/SinglePackOfferPopup.h"
#include "game/PopUps/People/NewAvatarsPopup.h"
#include "game/PopUps/People/SetGenderPopup.h"
#include "game/Purchases/SilverVipMembershipManager.h"
#include "game/Screens/CharacterSelectionScreen/CharacterSelectionScreen.h"
#include "game/Screens/Gifts/WelcomeBonusScreen.h"
#include "game/Synchronization/BindRewardManager.h"
#include "services/Services.h"

// The collected flag decides, and not whether the screen has been shown before, so the greeting
// stays due until the bonus is collected.
static BaseScreen* ShowWelcomeBonusIfNeed() {
    if (Game::Player()->WelcomeBonusCollected()) return nullptr;
    return Game::ScreenManager()->CreateScreen<WelcomeBonusScreen>();
}

static BaseScreen* ShowCharacterSelectionIfNeed() {
    if (CharacterSelectionScreen::IsNeedToShow())
        return Game::ScreenManager()->CreateScreen<CharacterSelectionScreen>();
    // The show won't come any more, for example after a kill, and the discount on answers waits for its end.
    Player& player = *Game::Player();
    // Nothing is marked before the welcome bonus is collected, and a flag that is already set
    // isn't written again.
    if (player.WelcomeBonusCollected() && !player.IsCharacterSelectionCompleted())
        player.SetIsCharacterSelectionCompleted(true);
    return nullptr;
}

static BaseScreen* ShowNewContentIfNeed() {
    NewContentNotificationManager& news = *Game::NewContentNotificationManager();
    auto* popup =
        news.ShouldShowOnStartup() ? Game::ScreenManager()->CreateScreen<NewContentNotificationPopup>() : nullptr;
    // The showing is registered when the popup closes, and not when it opens, so the subscription
    // has to be in place before the caller starts to wait for the close.
    if (popup) popup->OnClose.Add(&news, &NewContentNotificationManager::RegisterShowPopupOnStart);
    return popup;
}

static BaseScreen* ShowSetGenderPopupIfNeed() {
    // Gender::None stands for no choice yet; once another value is stored, this greeting is over.
    if (Game::Player()->PreferredGender() != Gender::None) return nullptr;
    return Game::ScreenManager()->CreateScreen<SetGenderPopup>();
}

static BaseScreen* ShowNewAvatarsPopupIfNeed() {
    if (!Game::Player()->CurrentAvatarId().empty()) return nullptr;
    return Game::ScreenManager()->CreateScreen<NewAvatarsPopup>();
}

static BaseScreen* ShowBoosterInfoPopupIfNeed() {
    // The popup depends on whether hours holds a value, not on its size: with 24 the popup gets
    // 24, and without a value no screen is made.
    const std::optional<int> hours = Game::RewardController()->TryGrantVipDailyBooster();
    auto* popup = hours ? Game::ScreenManager()->CreateScreen<BoosterInfoPopup>() : nullptr;
    if (popup) popup->SetTime(*hours, false);
    return popup;
}

static BaseScreen* ShowRetentionBonusIfNeed() {
    // This runs before anything is shown, and a null result means no popup. The pointer is used
    // again after the popup is created, so it has to stay valid until Fill() has been given its
    // values.
    const RetentionBonusData* level = Game::RewardController()->TakeRetentionLevel();
    auto* popup = level ? Game::ScreenManager()->CreateScreen<RetentionBonusPopup>() : nullptr;
    if (popup) popup->Fill(level->Gems, level->BoosterHours);
    return popup;
}

static BaseScreen* ShowDailyBonusPopupIfNeed() {
    const auto* config = Game::GameBalance()->DailyBonus();
    const RewardController& gifts = *Game::RewardController();
    if (!config || !config->shouldBeShownPopupAtStartup) return nullptr;
    if (!gifts.IsDailyRewardReady() && !gifts.IsNightyRewardReady()) return nullptr;
    // A player who has seen the welcome screen in this session isn't shown a second gift popup for
    // the daily bonus, even if a reward is ready.
    if (!Game::Player()->WelcomeBonusCollected() || WelcomeBonusScreen::WasShownInCurrentSession()) return nullptr;
    return Game::ScreenManager()->CreateScreen<DailyBonusPopup>();
}

// Popup has to provide a static FindOffer() that returns its offer. The offer is asked for
// permission before the screen is created.
template <class Popup>
static BaseScreen* ShowSegmentPromoIfNeed() {
    SegmentOfferManagerBase& offer = Popup::FindOffer();
    auto* popup = offer.CanAutoShowPromo() ? Game::ScreenManager()->CreateScreen<Popup>() : nullptr;
    // The date is refreshed only if a popup was really created, so a promo that didn't open
    // doesn't count as shown.
    if (popup) offer.RefreshLastPromoAutoShowDate();
    return popup;
}

static BaseScreen* ShowLuckyChanceIfBought() {
    LuckyChanceManager& chance = *Game::LuckyChanceManager();
    return chance.NeedsToShowScreenInQueue() ? chance.ShowScreenInQueue() : nullptr;
}

static BaseScreen* ShowBoosterExpiredIfNeed() {
    if (!Game::BoosterManager()->NeedShowBoosterExpiredOnStart()) return nullptr;
    // Even when the expiry is due, this call may return null; then nothing is logged and the queue
    // goes on.
    auto* popup = Game::BoosterManager()->TryShowExpiredPopup(BoosterManager::ExpiredPopupSourceInfo());
    if (popup) Services::Crashes().Log("MainScreen: try show SpecialOffer");
    return popup;
}

/// The popup that announces an event, or the popup of the running event.
template <const char* const& EventName>
static BaseScreen* ShowEventPopup() {
    // The announcement has precedence: the popup of the running event is tried only when this
    // returns null, so an event gives at most one screen per turn.
    BaseScreen* upcoming = Game::EventManager()->TryShowUpcomingEventPopup(EventName);
    return upcoming ? upcoming : Game::EventManager()->TryShowEventPopup(EventName);
}

static BaseScreen* ShowSuperSaleIfNeed() {
    // The popup would be empty.
    if (Game::SuperSaleManager()->GetOffersWithPrice().empty()) return nullptr;
    return ShowEventPopup<GameEventIds::SuperSaleLiveOps>();
}

static BaseScreen* ShowUnlimitedSwipesSaleIfNeed() {
    const UnlimitedSwipesManager& swipes = *Game::UnlimitedSwipesManager();
    // Both conditions are needed: if the purchase isn't available, or the cohort has no store item
    // name, no event popup is tried.
    if (!swipes.AreUnlimitedSwipesAvailableForPurchase() || !swipes.TryGetUserLiveOpsCohortStoreItemName())
        return nullptr;
    return ShowEventPopup<GameEventIds::UnlimitedSwipesLiveOpsSale>();
}

// The order matters, because the queue can end before the last entry: with a limit of two screens,
// a player who sees the welcome bonus and the character selection gets nothing from further down.
// A lambda has to return exactly BaseScreen* to convert to the function pointer; the spelled-out
// return type ensures this for the paid-interactives entry.
static constexpr Greeting GreetingsInOrder[] = {
    {"welcome bonus", ShowWelcomeBonusIfNeed},
    {"character selection", ShowCharacterSelectionIfNeed},
    {"new content", ShowNewContentIfNeed},
    {"preferred gender", ShowSetGenderPopupIfNeed},
    {"avatar", ShowNewAvatarsPopupIfNeed},
    {"paid-interactives discount",
     []() -> BaseScreen* { return Game::DynamicDiscountPaidInteractivesManager()->GreetIfNeed(); }},
    {GameEventIds::RiskFreeLuckyHandLiveOps, ShowEventPopup<GameEventIds::RiskFreeLuckyHandLiveOps>},
    {GameEventIds::SuperSaleLiveOps, ShowSuperSaleIfNeed},
    {GameEventIds::LuckyHandLiveOps, ShowEventPopup<GameEventIds::LuckyHandLiveOps>},
    {GameEventIds::CashbackLiveOps, ShowEventPopup<GameEventIds::CashbackLiveOps>},
    {GameEventIds::EpicCharactersLiveOpsSale, ShowEventPopup<GameEventIds::EpicCharactersLiveOpsSale>},
    {GameEventIds::UltimateCharactersLiveOpsSale, ShowEventPopup<GameEventIds::UltimateCharactersLiveOpsSale>},
    {"unlimited-swipes sale", ShowUnlimitedSwipesSaleIfNeed},
    {GameEventIds::PaidInteractivesLiveOpsSale, ShowEventPopup<GameEventIds::PaidInteractivesLiveOpsSale>},
    {GameEventIds::FreeBlowKissLiveOps, ShowEventPopup<GameEventIds::FreeBlowKissLiveOps>},
    {"daily VIP booster", ShowBoosterInfoPopupIfNeed},
    {"retention bonus", ShowRetentionBonusIfNeed},
    {"daily bonus", ShowDailyBonusPopupIfNeed},
    {"starter promo", ShowSegmentPromoIfNeed<StarterOfferPopup>},
    {"conversion promo", ShowSegmentPromoIfNeed<ConversionOfferPopup>},
    {"target promo", ShowSegmentPromoIfNeed<TargetOfferPopup>},
    {"reconversion promo", ShowSegmentPromoIfNeed<ReconversionOfferPopup>},
    {"account-binding reward", [] { return Game::BindRewardManager()->ShowRewardPopupsIfNeed(); }},
    {"booster expired", ShowBoosterExpiredIfNeed},
    {"lucky-chance restoration", ShowLuckyChanceIfBought},
    {GameEventIds::WheelOfFortunePhoto, ShowEventPopup<GameEventIds::WheelOfFortunePhoto>},
    {GameEventIds::WheelOfFortuneVoice, ShowEventPopup<GameEventIds::WheelOfFortuneVoice>},
    {"perpetual-VIP offer", [] { return Game::PerpetualSubscriptionOfferManager()->ShowOfferPopupOnStartIfNeedeed(); }},
    {"silver-VIP reminder", [] { return Game::SilverVipMembershipManager()->ShowReminderInStartupQueueIfNeeded(); }},
    {"ad carousel introduction", [] { return Game::AdCarouselManager()->ShowIntroductoryPopupIfNeed(); }},
    {"legendary-character offer",
     [] { return Game::LegendaryCharacterConversionOfferManager()->ShowOfferPopupOnStartIfNeedeed(); }},
    {"slot machine information", [] { return Game::SlotMachineManager()->ShowInfoPopupIfNeeded(); }},
    {"retention event information", [] { return Game::EpicRetentionEventManager()->ShowInfoPopupIfNeeded(); }},
    {"dating pass information", [] { return Game::DatingPassManager()->ShowInfoPopupIfNeeded(); }},
};
// ShowIfNeed defaults to null, so an entry with only a name would compile and then be called
// through a null pointer; this stops it at build time.
static_assert(std::ranges::all_of(GreetingsInOrder, &Greeting::ShowIfNeed), "a greeting shows nothing");

// The array has static storage, so the span stays valid for the whole run.
std::span<const Greeting> AllGreetings() {
    return GreetingsInOrder;
}
