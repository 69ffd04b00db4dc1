#pragma once

#include "engine/Scene/Object.h"
#include "game/Purchases/IProductAvailabilityProvider.h"

/// Removes its tile when the product isn't on sale any more.
class StoreItemProviderLink : public Component {
    COMPONENT(StoreItemProviderLink, Component)

public:
    void Init(std::string sku, const IProductAvailabilityProvider& provider);

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    void Check();

    std::string _sku;
    const IProductAvailabilityProvider* _provider = nullptr;
};
