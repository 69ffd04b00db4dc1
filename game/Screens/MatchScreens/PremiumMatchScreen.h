#pragma once

#include "engine/Motion/Tween.h"
#include "game/Managers/People/PremiumCharactersManager.h"
#include "game/Screens/MatchScreens/BaseMatchScreen.h"

/// Offers to unlock a premium character with VIP or gems. Afterwards it becomes the match screen.
class PremiumMatchScreen : public BaseMatchScreen {
    COMPONENT(PremiumMatchScreen, BaseMatchScreen, _fadeGroupTime, _lgbtText, _unlockButton, _subscribeButton,
              _previewButton, _matchGroup, _subscribeGroup, _joy)

public:
    /// Null when the top screen lets no other open.
    static PremiumMatchScreen* Open(CharacterInfo& info, PremiumCharacterMatchSource source);
    void Init(CharacterInfo& info, PremiumCharacterMatchSource source);

    void OnScreenFocusEnter() override;

protected:
    void OnStart() override;
    bool IsCloseButtonActive() const override { return true; }

private:
    bool IsOpened() const;
    void CheckHasUnblocked();
    void SwitchStates();
    void ShowGems(bool isShown);
    void Unlock();
    void ShowPreview();

    double _fadeGroupTime = 0.18;
    Ref<Object> _lgbtText;
    Ref<Button> _unlockButton;
    Ref<Button> _subscribeButton;
    Ref<Button> _previewButton;
    Ref<CanvasGroup> _matchGroup;
    Ref<CanvasGroup> _subscribeGroup;
    std::vector<Ref<Object>> _joy;  ///< shown once the character is unlocked

    Ref<CanvasGroup> _lastGroup;
    PremiumCharacterMatchSource _source = PremiumCharacterMatchSource::DECK;
    TweenRef _switch;
};
