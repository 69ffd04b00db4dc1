#pragma once

#include "game/Screens/MatchScreens/BaseMatchScreen.h"

class EpicCharacterDiscountView;
class EpicCharacterOfferPanel;
class Label;
class Particles;
struct EpicCharacterStatusChangedData;

/// Somebody who is bought and not matched, with her price in view. Once she is paid for, it is her match screen.
///
///     EpicCharacterOfferScreen::Open(character);
class EpicCharacterOfferScreen : public BaseMatchScreen {
    COMPONENT(EpicCharacterOfferScreen, BaseMatchScreen, _nameText, _description, _lgbtText, _epicSign, _ultimateSign,
              _profilePreviewButton, _discountView, _offerPanel, _matchPanel, _matchTitle, _matchText, _confetti,
              _helloButton, _joy, _stateSwitchDurationSeconds)

public:
    enum class State { Offer = 0, Match = 1 };

    /// The screen of her own kind. Null when the screen on top keeps it back.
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
    Ref<Object> _joy;  ///< her face once she is matched
    double _stateSwitchDurationSeconds = 1;

    State _state = State::Offer;
    bool _isPending = false;
};
