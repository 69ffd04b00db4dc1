#pragma once

#include "engine/Ui/Fade.h"
#include "game/Screens/BaseScreen.h"
#include "game/Screens/LuckyHand/LuckyHandCard.h"
#include "game/UIElements/Currency/RewardsContainer.h"
#include "game/UIElements/ProgressBarSectional.h"

class IMetaGameManager;

/// The base of both card games' pages: the progress through the rounds, the collected rewards and four cards. The
/// manager saves each step before the page shows it. `GoOn` asks it for the next step when no card moves and nothing
/// covers the page, so the game also goes on after a restart, a store or a popup.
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
    /// Saves the player's choice. True when it ends the round.
    virtual bool TakeCard(std::size_t index) = 0;
    virtual void UpdateButtons() = 0;
    /// A copy of the prize jumps to the collected rewards, and then their number changes.
    virtual void Collect(const Image& prize);

    const std::vector<Ref<LuckyHandCard>>& Cards() const { return _cards; }
    bool AreCardsDealt() const { return _areCardsDealt; }
    bool CanChoose() const { return _canChoose; }
    /// Moves the prepared cards onto the table.
    void Deal();
    void LetChoose();
    void SelectNextSection() { _progressBar->SelectNextSection(); }
    /// Announces a new level, if there is one, and then calls back.
    void GreetLevel(std::function<void()> then);
    bool IsLevelNew() const;
    void ShowHint(bool isShown) { _hintText->SetActive(isShown); }

private:
    void GoOnIfFree();
    void Choose(LuckyHandCard& card);
    void EndRound(LuckyHandCard& opened);
    void ShowPot(bool isAnimated);
    void FitCards();

    Ref<Object> _hintText;
    Ref<Object> _title;  ///< shown while nothing is collected
    Ref<ProgressBarSectional> _progressBar;
    Ref<RewardsContainer> _rewards;
    Ref<Object> _rewardsHeader;  ///< shown with the collected rewards
    std::vector<Ref<LuckyHandCard>> _cards;
    Ref<CanvasGroup> _head;
    Ref<Object> _table;  ///< the area for the cards
    Ref<Object> _hands;  ///< the cards, scaled down when the area is too small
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
