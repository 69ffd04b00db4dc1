#pragma once

#include "game/Tabs/BaseTab.h"
#include "game/Tabs/CharacterChooserTab/CardSwiper.h"

class CardFooter;
class IconsPlate;
class SwipeBackButton;

/// The tab on which the player swipes. It shows the deck's queue as a stack of cards, of which the top two are active,
/// turns swipes into likes and dislikes, and opens the match screen when a liked card has flown off.
class CharacterChooserTab : public BaseTab {
    COMPONENT(CharacterChooserTab, BaseTab, _cardContainer, _moreCardHandler, _footer, _swipeBackButton,
              _localGemsCounter, _gemsOverPanel, _gemsOverCard, _cardEdges, _totalCardsInTheDeck, _iconsPlate,
              _iconsOverPanel, _iconsOverCard, _swipeScreenMinOffers, _outOfProfilesMinOffers)

public:
    /// The top card, or null.
    CardSwiper* CurrentCard() const { return _swipableCards.empty() ? nullptr : _swipableCards.front().Get(); }
    /// The icons stay hidden until the onboarding calls this.
    void SetIconsPlateActive(bool isActive);
    bool DragInProgress() const { return CurrentCard() && CurrentCard()->IsDragging(); }

    Event<> OnCardSwiped;
    /// Another card is on top, and loaded.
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
    std::vector<Ref<Object>> _cardEdges;  ///< of the second and third card, visible above the first
    int _totalCardsInTheDeck = 3;         ///< with unlimited swipes
    Ref<IconsPlate> _iconsPlate;
    Vec2 _iconsOverPanel;
    Vec2 _iconsOverCard;
    int _swipeScreenMinOffers = 1;  ///< icons that are always shown
    int _outOfProfilesMinOffers = 1;

    std::vector<Ref<CardSwiper>> _swipableCards;  ///< without the flying ones
    Ref<CardSwiper> _lastViewedCard;
    Ref<CharacterInfo> _pendingMatch;  ///< its card still flies; no other can be swiped until then
    bool _isBusy = false;              ///< during a change of the deck that ends with `UpdateCards`
};
