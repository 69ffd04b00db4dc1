/*
 * Builds the cards of the gold VIP page and keeps its button, tabs and subscription state in step.
 * OnStart creates the cards before the first refresh. After that, a new selection or a changed
 * product leads to ShowPrice, while changed benefits and restored purchases lead to
 * RefreshSubscription. Price and purchase both read the product from the selected card at that
 * moment, so a card may change its product freely. _isSubscribed decides between the selling and
 * the subscribed look and locks the silver tab.
 */
#include "game/Screens/SubscriptionScreen/SubscriptionScreen.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Toggle.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Extensions/StringExtensions.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/PerpetualSubscriptionManager.h"
#include "game/Purchases/SubscriptionManager.h"
#include "game/Purchases/SubscriptionsConfig.h"
#include "game/Screens/LegalPageScreen.h"
#include "game/Screens/SubscriptionScreen/BaseSubscriptionOffer.h"
#include "game/Screens/SubscriptionScreen/SubscriptionActive.h"
#include "game/UIElements/Benefits/BenefitsWidget.h"
#include "game/UIElements/ResizeOnSelectGroup.h"

REGISTER_COMPONENT(SubscriptionScreen)

static const SubscriptionsConfig& Passes() {
    return *Game::GameBalance()->SubscriptionsConfig();
}

// Finds the base for the discounts. A product of 4 weeks or 30 days doesn't count, and neither
// does one that the config doesn't know.
static bool LastsOneMonth(const BankProduct* product) {
    const SubscriptionData* data = Passes().Find(product->Sku);
    return data && data->DurationType == SubscriptionDurationType::Months && data->Duration == 1;
}

SubscriptionScreen* SubscriptionScreen::Open(const std::string& buyingSource, const std::string& analyticsSource,
                                             const CharacterInfo* characterInfo) {
    // A reminder's plate also leads here from this page.
    auto* screen = dynamic_cast<SubscriptionScreen*>(Game::ScreenManager()->GetTopScreen());
    if (screen) {
        screen->OpenGoldTab();
    } else {
        screen = Game::ScreenManager()->CreateScreen<SubscriptionScreen>();
    }
    // A page that is already open gets the new source too, so a later purchase is reported with
    // the latest one.
    if (screen) screen->SetSource(buyingSource, analyticsSource, characterInfo);
    return screen;
}

void SubscriptionScreen::SetSource(const std::string& buyingSource, const std::string& analyticsSource,
                                   const CharacterInfo* characterInfo) {
    // Starts from a new object, so that character info from an earlier source doesn't remain when
    // characterInfo is null.
    _sourceInfo = PurchaseSourceInfo(buyingSource);
    if (characterInfo) _sourceInfo.CopyCharacterInfo(*characterInfo);
    _analyticsSource = analyticsSource;
}

const std::string& SubscriptionScreen::GetAnalyticsSource() const {
    return _analyticsSource.empty() ? _sourceInfo.Source : _analyticsSource;
}

void SubscriptionScreen::OnCreate() {
    Super::OnCreate();
    _backButton->OnClick.Add(this, &SubscriptionScreen::CloseScreen);
    _subscribeButton->OnClick.Add(this, &SubscriptionScreen::TrySubscribe);
    _restoreButton->OnClick.Add(this, [this] { RestorePurchase().Forget(); });
    _manageButton->OnClick.Add(this, [] { Game::BankController()->OpenSubscriptionManager(); });
    _termsButton->OnClick.Add(this, [] { LegalPageScreen::Open(LegalPage::Subscription); });
    // ShowTab reads only this toggle, so the gold one needs no handler as long as switching it on
    // turns this one off.
    _silverTabToggle->OnChanged.Add(this, [this](bool) { ShowTab(); });
}

void SubscriptionScreen::OnStart() {
    CreateOffers();
    _benefitsWidget->ShowGold();
    Game::BenefitsManager()->OnBenefitsChanged.Add(this, &SubscriptionScreen::RefreshSubscription);
    Game::BankController()->OnPurchasesRestored.Add(this, &SubscriptionScreen::RefreshSubscription);
    // The handlers report only later changes, so the present state is read once here.
    RefreshSubscription();
    Super::OnStart();
}

void SubscriptionScreen::CreateOffers() {
    const PerpetualSubscriptionManager& forGood = *Game::PerpetualSubscriptionManager();
    if (forGood.IsProductAvailableForPurchase()) AddOffer("Prefabs/Vip/ForGoodCard", *forGood.GetProduct(), nullptr);
    const auto products = Game::BankController()->GetAvailableSubscriptions(SubscriptionBenefits::VipPass);
    // If no product lasts one month, the cards get null and have nothing to compare their price
    // with.
    const auto month = std::ranges::find_if(products, LastsOneMonth);
    for (const BankProduct* product : products)
        AddOffer("Prefabs/Vip/PassCard", *product, month == products.end() ? nullptr : *month);

    _noOffers->SetActive(_offers.empty());
    // The new cards get their layout before one of them is selected.
    Layout::RebuildNow(GetObject());
    _offersGroup->Select(GetDefaultOfferIndex(), true);
    ShowPrice();
    // Added after the first selection, so that opening the page can't start a scroll tween. That
    // is also why ShowPrice is called by hand above.
    _offersGroup->OnItemSelected.Add(this, [this](ResizeOnSelectBase& card) {
        ShowPrice();
        FocusOn(card.GetObject());
    });
}

void SubscriptionScreen::AddOffer(const std::string& offerTemplate, const BankProduct& product,
                                  const BankProduct* monthProduct) {
    auto& offer = Template::Create<BaseSubscriptionOffer>(offerTemplate, &_offersGroup->InstantiateRoot());
    offer.SetProduct(product, monthProduct);
    // Added after SetProduct, because SubscriptionPerpetualOffer already reports a change there,
    // when the card isn't in _offers yet.
    offer.OnProductChanged.Add(this, &SubscriptionScreen::ShowPrice);
    _offers.emplace_back(&offer);
    _offersGroup->Add(offer);
}

// If no card has the default SKU, the last one is taken: index 2 of 3. Without cards the result is
// -1.
int SubscriptionScreen::GetDefaultOfferIndex() const {
    const int count = static_cast<int>(_offers.size());
    for (int i = 0; i < count; ++i)
        if (EqualsIgnoreCase(_offers[i]->Product().Sku, Passes().SelectedByDefaultSku)) return i;
    return count - 1;
}

// Null when no card is selected, for example when nothing is on sale; callers have to check.
BaseSubscriptionOffer* SubscriptionScreen::SelectedOffer() const {
    const auto found = std::ranges::find_if(_offers, [](const auto& offer) { return offer->IsSelected(); });
    return found == _offers.end() ? nullptr : found->Get();
}

void SubscriptionScreen::ShowPrice() {
    const BaseSubscriptionOffer* offer = SelectedOffer();
    _subscribeButton->SetInteractable(offer != nullptr);
    if (!offer) return _subscribeButton->SetText(Localize("store_unavailable"));

    const BankProduct& product = offer->Product();
    if (product.ProductType != ProductType::Subscription)
        return _subscribeButton->SetText(Localize("buy_btn") + " " + product.Price);
    // A subscription that the config doesn't know still shows its price, but no period after it.
    const SubscriptionData* data = Passes().Find(product.Sku);
    _subscribeButton->SetText(Localize("vip_pass_button_buy_price", {{PriceSubstitutionKey, product.Price}}) +
                              (data ? Localize(data->PerTimeKey) : ""));
}

void SubscriptionScreen::FocusOn(const Object& card) {
    constexpr double seconds = 0.2;
    // Selecting another card within the 0.2 seconds would otherwise leave two tweens pulling the
    // scroll to different places.
    Tweens::KillOf(*_offersScroll);
    // The card grows during the tween, so its position is read at each step.
    const auto step = [this, card = Ref(&card), from = _offersScroll->NormalizedPosition()](float part) {
        // The start stays fixed while the target moves: at part 0.5 the scroll is halfway between
        // where it began and where the card is now.
        _offersScroll->SetNormalizedPosition(Mix(from, _offersScroll->PositionOf(*card), part));
    };
    // The scroll is set as the target so that KillOf above finds this tween at the next selection.
    Tweens::Value<float>(0, 1, seconds, step)->SetEase(Ease::Curve::Linear)->SetTarget(*_offersScroll)->BindTo(*this);
}

void SubscriptionScreen::OpenGoldTab() {
    _goldTabToggle->SetOn(true);
}

void SubscriptionScreen::OpenSilverTab() {
    _silverTabToggle->SetOn(true);
}

void SubscriptionScreen::ShowTab() {
    // A player can get gold VIP while the silver tab is open. The toggle is still on then, but the
    // gold tab has to come back.
    const bool isSilver = _silverTabToggle->IsOn() && !_isSubscribed;
    _goldTab->SetActive(!isSilver);
    _silverTab->SetActive(isSilver);
}

void SubscriptionScreen::RefreshSubscription() {
    SubscriptionManager& passes = *Game::SubscriptionManager();
    // VIP for good goes before a paid period, so a player with both sees no end date.
    const bool isForGood = Game::PerpetualSubscriptionManager()->HasSubscription();
    _isSubscribed = isForGood || passes.HasSubscription(SubscriptionBenefits::VipPass);
    if (isForGood)
        _active->ShowAsNonExpiring();
    else if (_isSubscribed)
        _active->SetSubscription(passes.GetSubscription(SubscriptionBenefits::VipPass));

    for (const Ref<Object>& part : _subscribeObjects)
        part->SetActive(!_isSubscribed);
    for (const Ref<Object>& part : _subscribedObjects)
        part->SetActive(_isSubscribed);
    // The tabs depend on _isSubscribed, so they are shown again after it may have changed.
    ShowTab();
}

void SubscriptionScreen::TrySubscribe() {
    const BaseSubscriptionOffer* offer = SelectedOffer();
    if (!offer) return;
    Store::BuyGoldVip(offer->Product().Sku, _sourceInfo);
    // Sent for each press with a selected card, whatever comes of the purchase.
    Game::AnalyticsController()->SendEvent("subscription_button_purchase", "source", GetAnalyticsSource());
}

Task<> SubscriptionScreen::RestorePurchase() {
    // Kept from before the wait, since OnPurchasesRestored can change _isSubscribed during it.
    const bool wasSubscribed = _isSubscribed;
    _restoreButton->SetLoading(true);
    co_await Game::BankController()->RestorePurchasesAsync();
    // The player may have left the page during the wait, and then neither the button nor a popup
    // matters.
    if (HasLeft()) co_return;
    _restoreButton->SetLoading(false);

    // No popup when the page has changed or another popup has opened: that is the answer.
    if (_isSubscribed != wasSubscribed || Game::ScreenManager()->GetTopScreen() != this) co_return;
    // If the store wasn't reached, a message about restored purchases would be wrong, so this case
    // has its own popup.
    if (!Game::BankController()->HasRestoreReachedStore()) co_return Store::ShowSilentStorePopup();
    UniversalPopUpView::Create("RestorePurchasesPopup")
        .ShowMessagePopupSingleButton(Localize("vip_restored_text"), UniversalPopUpView::ButtonType::YesLong,
                                      Localize("popup_OK_button"), {}, Localize("vip_restored_title"));
}
