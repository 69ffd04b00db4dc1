#pragma once

#include "engine/Core/Task.h"
#include "game/KVOD/Bank/IBankDelegate.h"

#include <set>

class KvodBankProxy;

enum class BankInitStatus { Fail = 0, Ok = 1, InProgress = 2 };

/// Asks the store for the catalogue until nearly all of it is there, and the player for help in between.
class BankProductsLoader : public Referable {
public:
    explicit BankProductsLoader(KvodBankProxy& bank) : _bank(bank) {}

    /// False only when something is broken; the game then goes on with what it has.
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
    std::optional<std::set<std::string>> _validProducts;  ///< none before the first answer
    std::vector<std::string> _lastInvalidProductIds;
};
