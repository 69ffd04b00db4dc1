/*
 * Keeps the offerwall tile in step with the offerwall's state. Refresh does all the drawing and
 * runs on enabling, after a click, and when the availability or the status of the requested
 * content changes.
 */
#include "game/Tabs/StoreTab/StoreOfferwallItem.h"

#include "game/Ads/AdManager.h"
#include "game/Ads/OfferwallController.h"

#include <fmt/format.h>

REGISTER_COMPONENT(StoreOfferwallItem)
REGISTER_COMPONENT(OfferwallItemFactoryPart)

void StoreOfferwallItem::OnCreate() {
    AdManager::OfferwallController().OnAvailabilityChanged.Add(this, [this](bool) { Refresh(); });
    _item->OnClick.Add(this, [this] {
        AdManager::OfferwallController().ShowOfferwall(OfferwallPlacements::DefaultOfferwallPlacementId);
        Refresh();
    });
}

void StoreOfferwallItem::OnEnable() {
    Refresh();
}

void StoreOfferwallItem::Refresh() {
    OfferwallController& offerwall = AdManager::OfferwallController();
    // A placement is requested and subscribed to once. If the request gives none, the next Refresh
    // tries again.
    if (!_placement && offerwall.IsAvailable()) {
        _placement = offerwall.RequestOfferwallContent(OfferwallPlacements::DefaultOfferwallPlacementId);
        if (_placement) _placement->OnRequestContentStatusChanged.Add(this, [this](const auto&, auto) { Refresh(); });
    }
    _item->SetInteractable(offerwall.IsAvailable() && _placement && _placement->IsReady());
    const std::optional<float> multiplier = offerwall.IsPromoActive();
    _icon->SetIcon(multiplier ? _promoIconSprite : _defaultIconSprite);
    _promoBadge->GetObject().SetActive(multiplier.has_value());
    // The badge is hidden by now, so its old picture and text don't matter. A multiplier of 1.5 is
    // written as x1.5.
    if (!multiplier) return;
    _promoBadge->SetIcon(_promoSprite);
    _promoBadge->SetText(fmt::format("x{}", *multiplier));
}

void OfferwallItemFactoryPart::Create(const std::string& name, IStoreItemsContainer& container) const {
    // Decided once, when the tile would be built; later changes of availability only switch its
    // button.
    if (AdManager::OfferwallController().IsEnabled()) Super::Create(name, container);
}
