#pragma once

#include "engine/Core/Date.h"
#include "game/Currencies/Reward.h"
#include "game/KVOD/Bank/BankProduct.h"

#include <optional>
#include <vector>

struct BankError {
    int Code = 0;
    std::string Description;
    std::string Domain;
};

/// The phone store's answer about one purchase. The token is never logged or shown.
struct BankPurchaseResult {
    std::string ProductIdentifier;
    std::optional<BankProduct> Product;  ///< empty when the product wasn't loaded
    std::string TransactionIdentifier;
    std::optional<Date> PurchaseData;  ///< when it was bought, in UTC
    std::string PurchaseToken;
    std::optional<BankError> Error;
    std::string DeveloperPayload;
    std::optional<std::vector<Reward>> Goods;  ///< as they were ordered; empty when the receipt doesn't say it

    bool HasError(int code, std::string_view domain) const {
        return Error && Error->Code == code && Error->Domain == domain;
    }
};
