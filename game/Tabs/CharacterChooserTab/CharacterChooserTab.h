#pragma once

#include "game/Tabs/BaseTab.h"
#include "game/Tabs/CharacterChooserTab/CardSwiper.h"

class CardFooter;
class IconsPlate;
class SwipeBackButton;

/// Where the player swipes. It lays out the deck's queue as a stack of cards, of which the upper two are awake, turns
/// their choices into likes and dislikes, and opens the match when a liked card has flown.
class CharacterChooserTab : public BaseTab {
    COMPONENT(CharacterChooserTab, BaseTab, _cardContainer, _moreCardHandler, _footer, _swipeBackButton,
              _localGemsCounter, _gemsOverPanel, _gemsOverCard, _cardEdges, _totalCardsInTheDeck, _iconsPlate,
              _iconsOverPanel, _iconsOverCard, _swipeScreenMinOffers, _outOfProfilesMinOffers)

public:
    /// The top one, or null.
    CardSwiper* CurrentCard() const { return _swipableCards.empty() ? nullptr : _swipableCards.front().Get(); }
    /// After the first lesson.
    void SetIconsPlateActive(bool isActive);
    bool DragInProgress() const { return CurrentCard() && CurrentCard()->IsDragging(); }

    Event<> OnCardSwiped;
    /// Another card is on top, and can be seen.
    Event<> OnNextCardShown;

    void OnTabFocusEnter() override;
    void OnTabFocusLeave() override;

protected:
    void OnCreate() override;
    void OnDestroy() override;

private:
    void UpdateCards();
    CardSwiper& AddCard(ISwipeableObject& info);
    void RefreshCards();
    void RefreshSurroundings();
    void SendCardView();
    void FillUnlimitedDeck();
    void OnChoose(CardSwiper& card, CardChoose choice);
    void OnChooseComplete(CardSwiper& card, CardChoose choice);
    static void ShowMatch(CharacterInfo& character);

    Ref<CanvasGroup> _cardContainer;
    Ref<Object> _moreCardHandler;
    Ref<CardFooter> _footer;
    Ref<SwipeBackButton> _swipeBackButton;  ///< for the empty deck; each card has its own
    Ref<Object> _localGemsCounter;
    Vec2 _gemsOverPanel;
    Vec2 _gemsOverCard;
    std::vector<Ref<Object>> _cardEdges;  ///< of the second and third card, which look out above the first
    int _totalCardsInTheDeck = 3;         ///< for somebody with unlimited swipes
    Ref<IconsPlate> _iconsPlate;
    Vec2 _iconsOverPanel;
    Vec2 _iconsOverCard;
    int _swipeScreenMinOffers = 1;  ///< icons that are always seen
    int _outOfProfilesMinOffers = 1;

    std::vector<Ref<CardSwiper>> _swipableCards;  ///< without those that fly
    Ref<CardSwiper> _lastViewedCard;
    Ref<CharacterInfo> _pendingMatch;  ///< her card still flies, and holds all others back
    bool _isBusy = false;              ///< with a change of the deck, after which it looks at the queue anyway
};
