#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Event.h"
#include "game/Chat/ChatSessionTransition/BlowKissConfig.h"
#include "game/Currencies/CurrencyType.h"

#include <functional>
#include <optional>

class CharacterInfo;
class StoryScreen;

/// One wait between two sessions, and the kiss that ends it early. Shown by the chat's bottom menu and by the kiss
/// screen. It ends only once: by a kiss, or because the time has run out.
class BlowKissOffer : public Referable {
public:
    /// `isPriced` is asked each time, because the player's only free kiss may be sent in another open chat. Both dates
    /// are in local time.
    BlowKissOffer(StoryScreen& screen, std::function<bool()> isPriced, Date inactiveStartTime, Date nextOnlineTime);

    /// The currency is empty for a free kiss.
    Event<BlowKissPurchaseType, std::optional<CurrencyType>> OnSent;
    /// True when a rewarded video took the last minutes.
    Event<bool> OnTimerExpired;
    Event<Date> OnTimeReduced;

    CharacterInfo& Character() const;
    bool IsOver() const { return _isOver; }
    TimeSpan TimeLeft() const;
    /// The remaining part of the whole wait, from 1 to 0.
    float PartLeft() const;

    /// Falls with every second. 0 for a free kiss, and with the character's golden ticket.
    BlowKissPrice Price() const;
    /// True when the event of free kisses ran as this offer was made. It then stays free, whatever the price says.
    bool IsFreeLiveOpsNow() const { return _isFreeLiveOpsNow; }
    static bool IsEventRunning();
    /// Tickets when the player has enough of them, else gems.
    CurrencyType PreferredCurrency() const;
    /// 0 while no rewarded video is offered. The offer doesn't wait until a video has been loaded.
    int MinutesForVideo() const;

    /// Pays in this currency, unless the kiss is free. When the player has too little, the mini store opens and the
    /// wait goes on.
    void Send(CurrencyType currency) { Send(currency, Price(), _isFreeLiveOpsNow); }
    /// The same, at a price and in an event that the kiss screen has read itself.
    void Send(CurrencyType currency, BlowKissPrice price, bool isFreeLiveOps);
    void WatchAd();
    void ExpireIfDue() { ExpireIfDue(false); }

private:
    bool HasGoldenTicket() const;
    void PayAndSend(CurrencyType currency, BlowKissPrice price, bool isFreeLiveOps);
    bool TryPay(CurrencyType currency, BlowKissPrice price) const;
    void ReduceTimer(int minutes);
    void ExpireIfDue(bool isByVideo);

    Ref<StoryScreen> _screen;
    std::function<bool()> _isPriced;
    bool _isFreeLiveOpsNow;
    Date _nextOnlineTime;
    TimeSpan _wholeWait;
    bool _isOver = false;
};
