#pragma once

#include "engine/Core/Task.h"
#include "game/KVOD/Bank/IBankDelegate.h"

#include <set>

class KvodBankProxy;

enum class BankInitStatus { Fail = 0, Ok = 1, InProgress = 2 };

/// Requests the products from the store until nearly all of them are there. Between the attempts it shows the popups
/// about the connection and the store's login.
class BankProductsLoader : public Referable {
public:
    explicit BankProductsLoader(KvodBankProxy& bank) : _bank(bank) {}

    /// False only after an exception; the game then goes on with the products that were loaded.
    Task<bool> TryInitUntilSuccess();
    bool IsReady() const { return _status == BankInitStatus::Ok; }

    void OnReceiveProductsResponse(const BankProductsResponse& response);
    void OnReceiveProductsError(const BankProductsResponse& response);

private:
    Task<> Load();
    Task<BankInitStatus> RequestProductsInfo();
    bool TryAcceptWithInvalidProducts(float threshold);
    Task<> AskPlayer(double pause);

    KvodBankProxy& _bank;
    BankInitStatus _status = BankInitStatus::Fail;
    Completion<BankInitStatus> _initCompleteSource;
    std::optional<std::set<std::string>> _validProducts;  ///< empty before the first answer
    std::vector<std::string> _lastInvalidProductIds;
};
