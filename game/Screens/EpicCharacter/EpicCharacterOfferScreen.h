#pragma once

#include "game/Screens/MatchScreens/BaseMatchScreen.h"

class EpicCharacterDiscountView;
class EpicCharacterOfferPanel;
class Label;
class Particles;
class PopupScreen;
struct EpicCharacterStatusChangedData;

/// The offer of an epic character. After the purchase it turns into the match screen.
///
///     EpicCharacterOfferScreen::Open(character);
class EpicCharacterOfferScreen : public BaseMatchScreen {
    COMPONENT(EpicCharacterOfferScreen, BaseMatchScreen, _nameText, _description, _lgbtText, _epicSign, _ultimateSign,
              _profilePreviewButton, _discountView, _offerPanel, _matchPanel, _matchTitle, _matchText, _confetti,
              _helloButton, _laterButton, _joy, _stateSwitchDurationSeconds)

public:
    enum class State { Offer = 0, Match = 1 };

    /// Opens the screen for the character's kind. Null when the screen manager queues it.
    static EpicCharacterOfferScreen* Open(CharacterInfo& character);

    void Init(CharacterInfo& character);
    void RequestPurchase(bool withDiamonds);
    State CurrentState() const { return _state; }

    void OnScreenFocusEnter() override;

protected:
    void OnCreate() override;
    void OnStart() override;
    bool IsCloseButtonActive() const override { return true; }

private:
    void ShowTexts();
    void ShowPreview();
    /// Shows the counter of gems on this screen.
    void RequestCounter();
    /// Hides that counter until the popup has closed.
    void HideCounterBehind(PopupScreen& popup);
    void OnStatusChanged(const EpicCharacterStatusChangedData& data);
    void SwitchToMatch(bool isAnimated);

    Ref<Label> _nameText;
    Ref<Label> _description;
    Ref<Object> _lgbtText;
    Ref<Object> _epicSign;
    Ref<Object> _ultimateSign;
    Ref<Button> _profilePreviewButton;
    Ref<EpicCharacterDiscountView> _discountView;
    Ref<EpicCharacterOfferPanel> _offerPanel;
    Ref<CanvasGroup> _matchPanel;
    Ref<Label> _matchTitle;
    Ref<Label> _matchText;
    Ref<Particles> _confetti;
    Ref<Object> _helloButton;
    Ref<Button> _laterButton;
    Ref<Object> _joy;  ///< the happy face, shown after the match
    double _stateSwitchDurationSeconds = 1;

    State _state = State::Offer;
    bool _isPending = false;
};
