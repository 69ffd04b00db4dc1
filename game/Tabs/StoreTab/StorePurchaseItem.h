#pragma once

#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Tabs/StoreTab/StoreItem.h"

class CurrenciesContainer;
class CurrencyItem;
class LocalizedTimer;
class StoreCashbackOfferIcon;
class StoreItemLoyaltyView;
class StoreTag;
class TextLocalizer;
struct PurchaseData;

/// Turns a tile into one that sells a product for money. An active offer replaces parts of the tile: cashback comes
/// before doubled gems, and both before the tile's own tag and booster label. A template may leave out any part.
class StorePurchaseItem : public Component {
    COMPONENT(StorePurchaseItem, Component, _storeItem, _gemsAmount, _bonusGemsAmount, _bonusGemsContainer,
              _discountTextContainer, _discountText, _bonus, _bonusText, _tagContainer, _doubleOfferBadge,
              _cashbackOfferBadge, _currenciesContainer, _loyaltyBonusView)

public:
    virtual void Setup(const StoreData& data, const PurchaseSourceInfo& sourceInfo);
    const std::string& GetSku() const { return _data.Sku; }
    StoreItemBackroundSize Size() const { return _storeItem->Size(); }
    void PlayStoreCashbackOfferIconAnimation();

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

    virtual void RefreshInfo();
    virtual void RefreshBadge();
    /// False for a pack whose goods are missing in the configuration. It isn't sold.
    virtual bool BringsAnything() const;
    /// The payload of the offer that the tile shows.
    virtual std::string GetPayload() const;
    virtual void OnPurchaseSuccessReceived(const PurchaseData& purchaseData);

    const StoreData& Data() const { return _data; }
    const PurchaseSourceInfo& SourceInfo() const { return _sourceInfo; }
    StoreItem& View() const { return *_storeItem; }
    StoreTag* Tag() const;
    bool HasBoosterLabel() const { return static_cast<bool>(_bonus); }
    /// The price is struck through; empty hides it.
    void ShowFormerPrice(const std::optional<std::string>& price);
    /// Shows the booster as a length of time instead of the label.
    void ShowBoosterIn(LocalizedTimer* timer);

private:
    void Refresh();
    void RefreshBonus();
    void RefreshOfferBadges();
    bool IsClaimedByDoubleOffer() const;
    bool IsClaimedByCashback() const;
    void Buy();

    Ref<StoreItem> _storeItem;  ///< the one on the same object, unless the template names another
    Ref<CurrencyItem> _gemsAmount;
    Ref<CurrencyItem> _bonusGemsAmount;
    Ref<Object> _bonusGemsContainer;
    Ref<Object> _discountTextContainer;
    Ref<Label> _discountText;
    Ref<Object> _bonus;
    Ref<TextLocalizer> _bonusText;  ///< has the placeholder "hours"
    Ref<Object> _tagContainer;
    Ref<Object> _doubleOfferBadge;
    Ref<StoreCashbackOfferIcon> _cashbackOfferBadge;
    Ref<CurrenciesContainer> _currenciesContainer;
    Ref<StoreItemLoyaltyView> _loyaltyBonusView;

    Ref<StoreTag> _storeTag;
    StoreData _data;
    PurchaseSourceInfo _sourceInfo;
};
