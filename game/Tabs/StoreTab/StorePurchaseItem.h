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

/// Makes a tile sell one product for money: it shows what there is and what it costs, and a tap buys it. An offer may
/// claim the tile: cashback comes before doubled gems, and both before the tile's own tag and booster. A template may
/// leave out any part.
class StorePurchaseItem : public Component {
    COMPONENT(StorePurchaseItem, Component, _storeItem, _gemsAmount, _bonusGemsAmount, _bonusGemsContainer,
              _singleGemsText, _discountTextContainer, _discountText, _bonus, _bonusText, _tagContainer,
              _doubleOfferBadge, _cashbackOfferBadge, _currenciesContainer, _loyaltyBonusView)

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
    /// What the tile promises is what is bought.
    virtual std::string GetPayload() const;
    virtual void OnPurchaseSuccessReceived(const PurchaseData& purchaseData);

    const StoreData& Data() const { return _data; }
    const PurchaseSourceInfo& SourceInfo() const { return _sourceInfo; }
    StoreItem& View() const { return *_storeItem; }
    StoreTag* Tag() const;
    bool HasBoosterLabel() const { return static_cast<bool>(_bonus); }
    /// Struck through; nothing hides it.
    void ShowFormerPrice(const std::optional<std::string>& price);
    /// The booster as a length of time, in place of the label.
    void ShowBoosterIn(LocalizedTimer* timer);

private:
    void Refresh();
    void RefreshBonus();
    void RefreshOfferBadges();
    bool IsClaimedByDoubleOffer() const;
    bool IsClaimedByCashback() const;
    void Buy();

    Ref<StoreItem> _storeItem;  ///< its own object's, unless the template names one
    Ref<CurrencyItem> _gemsAmount;
    Ref<CurrencyItem> _bonusGemsAmount;
    Ref<Object> _bonusGemsContainer;
    Ref<TextLocalizer> _singleGemsText;  ///< "instead of ${gems}": with it, the amount shows doubled gems as one number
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
