#pragma once

#include "engine/Ui/CanvasGroup.h"

class CardHintWithAnimation;
class CardSwiper;
class CharacterChooserTab;
class Label;

/// Shows how to swipe: over a darkened tab until the first swipe, and later whenever the player has been idle for a
/// while. It also shows the explanations of special cards, so that only one hint is visible at a time.
class CharacterChooserTabOnboarding : public Component {
    COMPONENT(CharacterChooserTabOnboarding, Component, _chooserTab, _fadeGraphic, _cardSwipeHint, _explanation,
              _header, _description)

public:
    /// The preference in which earlier versions kept the state of this onboarding.
    static constexpr const char* Key = "match_onboarding";
    static constexpr double HintDelaySeconds = 10;

    CharacterChooserTab& Tab() const { return *_chooserTab; }
    bool IsChooserTabHintBlocked() const;
    /// Explains the top card. A tap on the explanation, a swipe or another card on top closes it.
    void Explain(std::string_view headerKey, std::string_view descriptionKey);

    /// A card may be explained now: another one is on top, or a hint has closed.
    Event<> OnRoomForHint;

protected:
    void OnCreate() override;
    void OnUpdate() override;

private:
    void TakeOverLegacyState();
    bool IsLookedAt() const;
    void OnCardSwiped();

    Ref<CharacterChooserTab> _chooserTab;
    Ref<CanvasGroup> _fadeGraphic;
    Ref<CardHintWithAnimation> _cardSwipeHint;
    Ref<CardHintWithAnimation> _explanation;
    Ref<Label> _header;
    Ref<Label> _description;

    Ref<CardSwiper> _explainedCard;
    double _lastInputOrOnboardingTime = 0;
    bool _isFirstHintShown = false;
    bool _hasNews = true;
};
