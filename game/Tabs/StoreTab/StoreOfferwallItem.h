#pragma once

#include "engine/Ui/Caption.h"
#include "game/Ads/IOfferwallProvider.h"
#include "game/Tabs/StoreTab/StoreItem.h"
#include "game/Tabs/StoreTab/StoreItemFactoryParts/AdditionalStoreItemFactoryPart.h"

/// The tile that opens the offerwall. Its button shows a spinner while the offerwall is loaded.
class StoreOfferwallItem : public Component {
    COMPONENT(StoreOfferwallItem, Component, _item, _icon, _defaultIconSprite, _promoIconSprite, _promoSprite,
              _promoBadge)

protected:
    void OnCreate() override;
    void OnEnable() override;

private:
    void Refresh();

    Ref<StoreItem> _item;
    Ref<Caption> _icon;
    SpriteRef _defaultIconSprite;
    SpriteRef _promoIconSprite;
    SpriteRef _promoSprite;  ///< the picture beside the badge's number
    Ref<Caption> _promoBadge;
    Ref<IOfferwallPlacement> _placement;
};

/// Builds no tile while the offerwall is switched off.
class OfferwallItemFactoryPart : public AdditionalStoreItemFactoryPart {
    COMPONENT(OfferwallItemFactoryPart, AdditionalStoreItemFactoryPart)

public:
    void Create(const std::string& name, IStoreItemsContainer& container) const override;
};
