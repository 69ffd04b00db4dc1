#pragma once

#include "engine/Core/Record.h"

#include <string>

/// The values are used in configurations.
enum class ProductType { Consumable = 0, NonConsumable = 1, Subscription = 2 };
DESCRIBE_ENUM(ProductType, Consumable, NonConsumable, Subscription)

/// A product as the phone's store knows it.
struct BankProduct {
    std::string Sku;
    ::ProductType ProductType = ::ProductType::Consumable;
    std::string Currency;
    std::string Price;  ///< as the store writes it: "$4.99"
    float PriceMicros = 0;
    std::string Description;
};
