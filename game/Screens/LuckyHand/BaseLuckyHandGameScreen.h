#pragma once

#include "engine/Ui/Fade.h"
#include "game/Screens/BaseScreen.h"
#include "game/Screens/LuckyHand/LuckyHandCard.h"
#include "game/UIElements/Currency/RewardsContainer.h"
#include "game/UIElements/ProgressBarSectional.h"

class IMetaGameManager;

/// The table of both card games: the way through the rounds, what has been won, and four cards. The manager has decided
/// and saved each step before it is seen here. Whenever the cards lie still and nothing covers the table, `GoOn` asks
/// it what comes next; so a restart, a store or a closed popup leads back to the same place.
class BaseLuckyHandGameScreen : public BaseScreen {
    COMPONENT(BaseLuckyHandGameScreen, BaseScreen, _hintText, _title, _progressBar, _rewards, _rewardsHeader, _cards,
              _head, _table, _hands, _levelIncrease, _levelIncreaseText, _startAnimationDuration, _cardAnimationDelay,
              _showCardDuration, _shuffleCardsAudioClip, _levelUpAudioClip)

public:
    Reminders AllowedReminders() const override { return Reminders::None; }
    void OnScreenFocusEnter() override;

protected:
    void OnCreate() override;
    void OnStart() override;
    void OnSizeChanged() override { FitCards(); }

    virtual IMetaGameManager& Manager() const = 0;
    virtual void GoOn() = 0;
    /// The player's choice, which is saved when this returns. True when it ends the round.
    virtual bool TakeCard(std::size_t index) = 0;
    virtual void UpdateButtons() = 0;

    const std::vector<Ref<LuckyHandCard>>& Cards() const { return _cards; }
    bool AreCardsDealt() const { return _areCardsDealt; }
    bool CanChoose() const { return _canChoose; }
    /// The cards are ready.
    void Deal();
    void LetChoose();
    void SelectNextSection() { _progressBar->SelectNextSection(); }
    /// Tells of a new level, if there is one, and goes on.
    void GreetLevel(std::function<void()> then);
    bool IsLevelNew() const;
    void ShowHint(bool isShown) { _hintText->SetActive(isShown); }

private:
    void GoOnIfFree();
    void Choose(LuckyHandCard& card);
    void EndRound(LuckyHandCard& opened);
    void Collect(const Image& prize);
    void ShowPot(bool isAnimated);
    void FitCards();

    Ref<Object> _hintText;
    Ref<Object> _title;  ///< as long as nothing is won
    Ref<ProgressBarSectional> _progressBar;
    Ref<RewardsContainer> _rewards;
    Ref<Object> _rewardsHeader;  ///< with all that is won
    std::vector<Ref<LuckyHandCard>> _cards;
    Ref<CanvasGroup> _head;
    Ref<Object> _table;  ///< the room for the cards
    Ref<Object> _hands;  ///< the cards, which shrink where that is too low
    Ref<CanvasGroup> _levelIncrease;
    Ref<Label> _levelIncreaseText;
    double _startAnimationDuration = 0.3;
    double _cardAnimationDelay = 0.08;
    double _showCardDuration = 1.5;
    ClipPtr _shuffleCardsAudioClip;
    ClipPtr _levelUpAudioClip;

    int _levelNumber = 0;
    std::vector<Reward> _shownPot;
    bool _isMoving = true;
    bool _areCardsDealt = false;
    bool _canChoose = false;
};
