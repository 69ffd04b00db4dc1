/*
 * Holds the parts of the carousel page and the little state it keeps between redraws. The items
 * themselves stay in the manager and are read from it at each Refresh. The two flags decide how a
 * redraw scrolls and whether one is still owed.
 */
#pragma once

#include "game/Screens/BaseScreen.h"

class AdCarouselForNonVipFinalItem;
class AdCarouselForVipFinalItem;
class AdCarouselItem;
class AdCarouselManager;
class AdCarouselPrompt;
class Button;
class ButtonWithCooldown;
class LocalizedTimer;
class ScrollView;
class SoundPlayer;

/// The page of the advert carousel: today's items, and the button that claims the selected one.
class AdCarouselScreen : public BaseScreen {
    COMPONENT(AdCarouselScreen, BaseScreen, _adCarouselItemsRoot, _adCarouselForNonVipFinalItem,
              _adCarouselForVipFinalItem, _scrollRect, _allRewardsClaimedRoot, _adCarouselPrompt, _resetLocalizedTimer,
              _closeButton, _claimButton, _activateButton, _adClaimButton, _claimSound)

public:
    // Used for every card but the last, which is one of the two final items held below.
    static constexpr const char* ItemTemplate = "Prefabs/AdCarousel/Item";

    void OnScreenFocusEnter() override;

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    void Refresh();
    /// Returns the card of the selected item.
    Object& RefreshRow();
    void RefreshButtons();
    void ClaimFree();
    void Watch();

    Ref<Object> _adCarouselItemsRoot;
    Ref<AdCarouselForNonVipFinalItem> _adCarouselForNonVipFinalItem;
    Ref<AdCarouselForVipFinalItem> _adCarouselForVipFinalItem;
    Ref<ScrollView> _scrollRect;
    Ref<Object> _allRewardsClaimedRoot;
    Ref<AdCarouselPrompt> _adCarouselPrompt;
    Ref<LocalizedTimer> _resetLocalizedTimer;
    Ref<Button> _closeButton;
    Ref<Button> _claimButton;
    Ref<Button> _activateButton;
    Ref<ButtonWithCooldown> _adClaimButton;
    Ref<SoundPlayer> _claimSound;

    // Set in OnCreate, before the first Refresh needs it.
    Ref<AdCarouselManager> _manager;
    // Turns true at the first completed Refresh; from then on the row scrolls smoothly instead of
    // jumping.
    bool _isShown = false;
    // True when a Refresh was put off because the page wasn't working; OnScreenFocusEnter then
    // redraws.
    bool _isOutdated = false;
};
