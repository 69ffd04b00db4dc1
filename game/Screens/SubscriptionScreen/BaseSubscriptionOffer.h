#pragma once

#include "engine/Ui/Label.h"
#include "game/UIElements/ResizeOnSelectBase.h"

struct BankProduct;

/// The card of one way to become a gold VIP.
class BaseSubscriptionOffer : public ResizeOnSelectBase {
    COMPONENT(BaseSubscriptionOffer, ResizeOnSelectBase, _price)

public:
    /// It sells something else now.
    Event<> OnProductChanged;

    virtual const BankProduct& Product() const { return *_product; }
    /// Longer passes compare themselves with the one for a month, where there is one.
    virtual void SetProduct(const BankProduct& product, const BankProduct* monthProduct);

protected:
    Ref<Label> _price;

private:
    const BankProduct* _product = nullptr;
};
