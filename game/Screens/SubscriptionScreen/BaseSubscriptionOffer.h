#pragma once

#include "engine/Ui/Label.h"
#include "game/UIElements/ResizeOnSelectBase.h"

struct BankProduct;

/// A card on the VIP page that sells one gold VIP product.
class BaseSubscriptionOffer : public ResizeOnSelectBase {
    COMPONENT(BaseSubscriptionOffer, ResizeOnSelectBase, _price)

public:
    /// The card sells another product now.
    Event<> OnProductChanged;

    virtual const BankProduct& Product() const { return *_product; }
    /// `monthProduct` is the one-month pass, for the discount of longer passes; it may be null.
    virtual void SetProduct(const BankProduct& product, const BankProduct* monthProduct);

protected:
    Ref<Label> _price;

private:
    const BankProduct* _product = nullptr;
};
