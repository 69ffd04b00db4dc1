/*
 * Runs one wait: works out the time left and the price from the current time, takes payment for a
 * kiss, and shortens the wait for a watched video. Sending, watching and expiring all stop once
 * _isOver is set, and it is set before OnSent or OnTimerExpired is raised, so just one of these
 * two events comes, and once. Nothing here ticks: the timer ends only when ExpireIfDue is called
 * from outside or a video has cut the time.
 */
#include "game/Chat/ChatSessionTransition/BlowKissOffer.h"

#include "game/Ads/AdManager.h"
#include "game/Chat/StoryScreen.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Storage/Storage.h"

// _wholeWait comes last because TimeLeft reads _nextOnlineTime. Without a start date, the wait
// counts from now, so PartLeft starts at 1 for a date still ahead.
BlowKissOffer::BlowKissOffer(StoryScreen& screen, std::function<bool()> isPriced, Date inactiveStartTime,
                             Date nextOnlineTime)
    : _screen(&screen),
      _isPriced(std::move(isPriced)),
      _isFreeLiveOpsNow(IsEventRunning()),
      _nextOnlineTime(nextOnlineTime),
      _wholeWait(inactiveStartTime == Date{} ? TimeLeft() : nextOnlineTime - inactiveStartTime) {}

bool BlowKissOffer::IsEventRunning() {
    return Game::EventManager()->IsEventActualNow(GameEventIds::FreeBlowKissLiveOps);
}

CharacterInfo& BlowKissOffer::Character() const {
    return _screen->CharacterInfo();
}

TimeSpan BlowKissOffer::TimeLeft() const {
    return std::max(_nextOnlineTime - Game::TimeManager()->Now(), TimeSpan{});
}

float BlowKissOffer::PartLeft() const {
    if (_wholeWait <= TimeSpan{}) return 0;
    // _wholeWait stays the same when a video shortens the wait: with 40 of 60 minutes left, 10
    // minutes off take the part from 0.67 to 0.5.
    return Clamp01(static_cast<float>(TimeLeft().TotalSeconds() / _wholeWait.TotalSeconds()));
}

bool BlowKissOffer::HasGoldenTicket() const {
    return Game::ChatsManager()->IsGoldenTicketPurchased(Character());
}

BlowKissPrice BlowKissOffer::Price() const {
    if (!_isPriced() || HasGoldenTicket()) return {};
    return BlowKissConfig::Current().PriceFor(static_cast<float>(TimeLeft().TotalSeconds()));
}

CurrencyType BlowKissOffer::PreferredCurrency() const {
    const int tickets = Price().Tickets;
    const bool hasEnough = Game::CurrenciesManager()->GetAmount(CurrencyType::BlowAKissTickets) >= tickets;
    // A free kiss has a ticket price of 0 and so gives gems, though nothing is paid.
    return tickets >= 1 && hasEnough ? CurrencyType::BlowAKissTickets : CurrencyType::Gems;
}

int BlowKissOffer::MinutesForVideo() const {
    const int minutes = BlowKissConfig::Current().blowKissTimerReductionForAdInMinutes;
    const AdPlacement* placement = Game::AdManager()->GetPlacement(AdPlacements::BlowAKiss);
    return minutes >= 1 && placement && placement->IsReady() ? minutes : 0;
}

void BlowKissOffer::Send(CurrencyType currency, BlowKissPrice price, bool isFreeLiveOps) {
    if (_isOver || TimeLeft() == TimeSpan{}) return;
    Game::Storage()->SaveTogether([&] { PayAndSend(currency, price, isFreeLiveOps); });
}

void BlowKissOffer::PayAndSend(CurrencyType currency, BlowKissPrice price, bool isFreeLiveOps) {
    auto type = BlowKissPurchaseType::Purchased;
    // The zero price is checked first, so a kiss that is free anyway counts as such even during
    // the event. A kiss counted as LiveOps doesn't use up the player's free one.
    if (price.IsFree()) {
        type = HasGoldenTicket() ? BlowKissPurchaseType::GoldenTicket : BlowKissPurchaseType::Free;
        Game::Player()->SetFreeBlowAKissUsed(true);
    } else if (isFreeLiveOps) {
        type = BlowKissPurchaseType::LiveOps;
    } else if (!TryPay(currency, price)) {
        // _isOver is still false, so the player can try again.
        return;
    }
    _isOver = true;
    Game::ChatsManager()->RegisterChatAction(ChatActionType::BlowKissSent);
    OnSent(type, type == BlowKissPurchaseType::Purchased ? std::optional(currency) : std::nullopt);
}

bool BlowKissOffer::TryPay(CurrencyType currency, BlowKissPrice price) const {
    PurchaseSourceInfo source = _screen->SourceInfo();
    source.Type = "blow_kiss";
    // Any currency but gems is paid with the ticket price.
    if (currency == CurrencyType::Gems)
        return Game::Player()->TryPurchaseWithGems(price.Gems, GemsSpentReason::BlowKiss, source, _screen.Get());
    const auto parameters = AnalyticsController::CreateCharacterEventParameters(
        Character(), {{"type", "base"},
                      {"price", price.Tickets},
                      {"purchased_session_number", Game::ChatsManager()->GetCurrentSessionNumber(Character())}});
    return Game::CurrenciesManager()->TrySpend(currency, price.Tickets, source.Source, parameters, true, source);
}

void BlowKissOffer::WatchAd() {
    const int minutes = MinutesForVideo();
    if (_isOver || minutes == 0) return;
    // The offer may be gone when the video ends. The minutes are those from before it started,
    // even if the config changes meanwhile.
    const auto onEnd = [self = Ref(this), minutes](AdvertisementResult result) {
        if (self && result == AdvertisementResult::Success) self->ReduceTimer(minutes);
    };
    Game::AdManager()->ShowRewardedVideo(AdPlacements::BlowAKiss, onEnd, true);
}

void BlowKissOffer::ReduceTimer(int minutes) {
    if (_isOver || TimeLeft() == TimeSpan{}) return;
    Game::ChatsManager()->RegisterChatAction(ChatActionType::BlowKissReduced);
    // Not set before now: with 4 minutes left, 10 minutes off end the wait at once, while 25
    // minutes become 15.
    _nextOnlineTime = std::max(_nextOnlineTime - TimeSpan::Minutes(minutes), Game::TimeManager()->Now());
    OnTimeReduced(_nextOnlineTime);
    ExpireIfDue(true);
}

void BlowKissOffer::ExpireIfDue(bool isByVideo) {
    if (_isOver || TimeLeft() > TimeSpan{}) return;
    _isOver = true;
    OnTimerExpired(isByVideo);
}
