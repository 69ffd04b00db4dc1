#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Event.h"
#include "game/Chat/ChatSessionTransition/BlowKissConfig.h"
#include "game/Currencies/CurrencyType.h"

#include <optional>

class CharacterInfo;
class StoryScreen;

/// One wait between two talks, and the kiss that ends it early. The foot of the chat and the page of the kiss both show
/// it. It ends once, in one way.
class BlowKissOffer : public Referable {
public:
    /// Both dates are local ones.
    BlowKissOffer(StoryScreen& screen, bool isPriced, Date inactiveStartTime, Date nextOnlineTime);

    /// With the currency, where it was paid for.
    Event<BlowKissPurchaseType, std::optional<CurrencyType>> OnSent;
    /// Whether a video has taken the last minutes.
    Event<bool> OnTimerExpired;
    Event<Date> OnTimeReduced;

    CharacterInfo& Character() const;
    bool IsOver() const { return _isOver; }
    TimeSpan TimeLeft() const;
    /// Of the whole wait, from 1 to 0.
    float PartLeft() const;

    /// Sinks with every second. Nothing for a free one, and with her golden ticket.
    BlowKissPrice Price() const;
    /// An event made a present of it when this wait was first shown, whatever its price is.
    bool IsFreeLiveOpsNow() const { return _isFreeLiveOpsNow; }
    static bool IsEventRunning();
    /// Tickets when the player has enough of them, else gems.
    CurrencyType PreferredCurrency() const;
    /// 0 while no video is offered. Whether one has been loaded shows when it is asked for.
    int MinutesForVideo() const;

    /// Pays in this currency, if there is anything to pay. With too little the store offers more, and the wait goes on.
    void Send(CurrencyType currency) { Send(currency, Price(), _isFreeLiveOpsNow); }
    /// The same with a price and an event that were read earlier.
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
    bool _isPriced;
    bool _isFreeLiveOpsNow;
    Date _nextOnlineTime;
    TimeSpan _wholeWait;
    bool _isOver = false;
};
