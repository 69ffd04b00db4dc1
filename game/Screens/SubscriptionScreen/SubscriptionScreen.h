/*
 * Declares a page whose cards, button and tabs follow one selection and one state, _isSubscribed.
 * Callers use Open, which reuses the page if it is already on top and records where the player
 * came from. That source goes into the purchase and, unless a separate one is given for analytics,
 * into the event as well. The cards are created in OnStart, so before it there is no selection and
 * no price.
 */
#pragma once

#include "engine/Core/Task.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Screens/BaseScreen.h"

class BaseSubscriptionOffer;
class BenefitsWidget;
class Button;
class ResizeOnSelectGroup;
class ScrollView;
class SubscriptionActive;
class Toggle;
struct BankProduct;

/// The page that sells gold VIP for money and silver VIP for gems. Players with gold VIP see when it ends.
///
///     SubscriptionScreen::Open("chat_theme_selector", "", character);
class SubscriptionScreen : public BaseScreen {
    COMPONENT(SubscriptionScreen, BaseScreen, _backButton, _benefitsWidget, _offersGroup, _offersScroll,
              _subscribeButton, _subscribeObjects, _subscribedObjects, _active, _noOffers, _goldTabToggle,
              _silverTabToggle, _goldTab, _silverTab, _restoreButton, _manageButton, _termsButton)

public:
    static constexpr const char* LogChannel = "SubscriptionScreen";
    static constexpr const char* PriceSubstitutionKey = "price";

    /// Null when the screen on top delays the opening.
    static SubscriptionScreen* Open(const std::string& buyingSource = "subscription_screen",
                                    const std::string& analyticsSource = "",
                                    const CharacterInfo* characterInfo = nullptr);

    void SetSource(const std::string& buyingSource, const std::string& analyticsSource = "",
                   const CharacterInfo* characterInfo = nullptr);
    // Falls back to the buying source when no separate analytics source was given.
    const std::string& GetAnalyticsSource() const;

    void OpenGoldTab();
    /// Does nothing for players with gold VIP.
    void OpenSilverTab();
    // False until OnStart has read the state; later it follows the benefits and restored
    // purchases.
    bool IsSubscribed() const { return _isSubscribed; }

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    void CreateOffers();
    void AddOffer(const std::string& offerTemplate, const BankProduct& product, const BankProduct* monthProduct);
    int GetDefaultOfferIndex() const;
    BaseSubscriptionOffer* SelectedOffer() const;
    void ShowPrice();
    void FocusOn(const Object& card);
    void ShowTab();
    void RefreshSubscription();
    void TrySubscribe();
    Task<> RestorePurchase();

    Ref<Button> _backButton;
    Ref<BenefitsWidget> _benefitsWidget;
    Ref<ResizeOnSelectGroup> _offersGroup;
    Ref<ScrollView> _offersScroll;
    Ref<Button> _subscribeButton;
    std::vector<Ref<Object>> _subscribeObjects;   ///< shown without gold VIP
    std::vector<Ref<Object>> _subscribedObjects;  ///< shown with gold VIP
    Ref<SubscriptionActive> _active;
    Ref<Object> _noOffers;
    Ref<Toggle> _goldTabToggle;
    Ref<Toggle> _silverTabToggle;
    Ref<Object> _goldTab;
    Ref<Object> _silverTab;
    Ref<Button> _restoreButton;
    Ref<Button> _manageButton;
    Ref<Button> _termsButton;

    // Cards are added to _offersGroup in the same order, so an index found here can be passed to
    // its Select.
    std::vector<Ref<BaseSubscriptionOffer>> _offers;
    // Goes to the store with each purchase. The default holds until SetSource is called.
    PurchaseSourceInfo _sourceInfo{"subscription_screen"};
    std::string _analyticsSource;
    // True for gold VIP of either kind, for a period or for good.
    bool _isSubscribed = false;
};
