/*
 * Asks the phone's store about the catalogue and repeats the request until the answer is good
 * enough to start the bank. Load is the loop: it sends a request, waits for the task that the two
 * OnReceive methods complete, and then retries, accepts a small share of invalid products or turns
 * to the player. Both callbacks write the status before they complete the task, since the loop
 * reads it as soon as it wakes up.
 */
#include "game/KVOD/Bank/BankProductsLoader.h"

#include "game/AssetBundles/Bundles.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankAnalytics.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/KVOD/Bank/BankControllerConfig.h"
#include "game/KVOD/Bank/KvodBankProxy.h"
#include "game/KVOD/Bank/ProductsConfig.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/InternetConnection/InternetConnectionCheckManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "game/Utils/Tirvo.h"
#include "services/Services.h"

static const ConfigRecord<BankControllerConfig> record("bank_controller_config", "Settings/BalanceConfig",
                                                       "BankControllerConfig");

static void Complain(const std::string& message) {
    Tirvo::LogError(message, BankController::LogChannel);
}

Task<bool> BankProductsLoader::TryInitUntilSuccess() {
    try {
        co_await Load();
    } catch (const std::exception& error) {
        Complain(fmt::format("Error on loading bank config = {} ", error.what()));
        Services::Crashes().RecordError(error.what(), "");
        Bundles::ShowBundlesErrorPopup(BundlesLoadingError::Unknown, false).Forget();
    }
    // Reached after success and after a caught exception, so a later call starts again with the
    // whole catalogue. The loaded products themselves stay in the proxy.
    _validProducts.reset();
    _lastInvalidProductIds.clear();
    co_return IsReady();
}

Task<> BankProductsLoader::Load() {
    const BankControllerConfig& config = *Game::GameBalance()->BankControllerConfig();
    // With maxRetriesCount = 3 there are three requests with two pauses between them; only after
    // the third are invalid products accepted or the player asked. Setting requests to 0 makes the
    // next pass number 1, so a new round of three begins.
    for (int requests = 1; !IsReady(); ++requests) {
        co_await RequestProductsInfo();
        if (IsReady()) co_return;
        if (requests != config.maxRetriesCount) {
            co_await Tasks::Delay(config.requestTimeOutSeconds);
            continue;
        }
        if (config.initWithInvalidProductsEnabled && TryAcceptWithInvalidProducts(config.invalidProductsThreshold))
            co_return;
        co_await AskPlayer(config.requestTimeOutSeconds);
        requests = 0;
    }
}

Task<BankInitStatus> BankProductsLoader::RequestProductsInfo() {
    BankAnalytics::SendTryBankInit();
    _status = BankInitStatus::InProgress;
    // Each request gets a new source, as the former one has been completed already. Its task is
    // taken before the store is asked, so an answer that comes during the call isn't missed.
    _initCompleteSource = {};
    const Task<BankInitStatus> answer = _initCompleteSource.GetTask();

    BankProductsRequest request;
    std::set<std::string> asked;
    for (const auto& product : Game::GameBalance()->ProductsConfig()->Products) {
        // After an answer with invalid products only those are asked about again; an empty list
        // means the whole catalogue.
        if (!_lastInvalidProductIds.empty() && !std::ranges::count(_lastInvalidProductIds, product.Sku)) continue;
        // One product of an unknown type would keep the phone's store from being asked about any.
        if (!product.HasKnownType()) {
            Complain("Unknown type of " + product.Sku);
            continue;
        }
        // The first entry of a sku counts, with its type; later ones are only logged.
        if (asked.insert(product.Sku).second) {
            request.Products.emplace_back(product.Sku, product.Type);
        } else {
            Complain("Duplicate sku in ProductsConfig.Products " + product.Sku);
        }
    }
    _bank.RequestProductsInfo(request);
    return answer;
}

bool BankProductsLoader::TryAcceptWithInvalidProducts(float threshold) {
    const int invalid = static_cast<int>(_lastInvalidProductIds.size());
    const int valid = _validProducts ? static_cast<int>(_validProducts->size()) : 0;
    // With 96 valid and 4 invalid products the ratio is 4 / 100 = 0.04, which passes a threshold
    // of 0.05; 94 and 6 give 0.06 and don't. Without a valid product the ratio is 1, so an empty
    // answer fails under a threshold below 1.
    const float ratio = valid == 0 ? 1 : static_cast<float>(invalid) / static_cast<float>(invalid + valid);
    if (ratio <= threshold) {
        _status = BankInitStatus::Ok;
        BankAnalytics::SendBankInitWarning(valid, invalid);
    } else if (invalid > 0) {
        Complain(
            fmt::format("Unable to initialize bank due to invalid products, checking internet and retrying... , "
                        "invalid products count = {}",
                        invalid));
    }
    return IsReady();
}

Task<> BankProductsLoader::AskPlayer(double pause) {
    const bool isOnline = co_await Game::Connection()->CheckInternetWithPopup();
    if (isOnline) {
        auto& popup = UniversalPopUpView::Create(UniversalPopUpView::StoreLoginErrorPopup);
        popup.ShowErrorPopup(Localize(BankController::RequiredStoreKey), Localize("popup_OK_button"), {}, "", true);
        co_await popup.ClosedAsync();
        co_return;
    }
    // The connection check has shown its own popup. Wait until the connection is back or the player closes it.
    const Ref<UniversalPopUpView> message = Game::ScreenManager()->TryFindLastScreen<UniversalPopUpView>();
    // Waits at least one pause, which keeps Load from asking again at once when no popup was
    // found.
    do {
        co_await Tasks::Delay(pause);
    } while (message && !Game::Connection()->IsInternetAvailable());
    if (message) message->CloseScreen();
}

void BankProductsLoader::OnReceiveProductsResponse(const BankProductsResponse& response) {
    // Adds to the earlier answers, because a retry asks only about the invalid products. The
    // invalid list is replaced by the latest answer.
    if (!_validProducts) _validProducts.emplace();
    for (const BankProduct& product : response.ValidProducts)
        _validProducts->insert(product.Sku);
    _lastInvalidProductIds = response.InvalidProductsIds;
    for (const std::string& id : _lastInvalidProductIds) {
        BankAnalytics::SendProductInitFail(id);
        Complain("Invalid product identifier: " + id);
    }

    _status = BankInitStatus::Fail;
    if (const auto& error = response.Error) {
        BankAnalytics::SendBankInitFail(error->Code, error->Description);
        Complain(fmt::format("Receive products error, code = {}, description = {}", error->Code, error->Description));
    } else if (!_lastInvalidProductIds.empty()) {
        BankAnalytics::SendBankInitFail();
    } else {
        _status = BankInitStatus::Ok;
        BankAnalytics::SendBankInitOk();
    }
    _initCompleteSource.Complete(_status);
}

// The product lists stay as they were, so the next request asks about the same products again.
void BankProductsLoader::OnReceiveProductsError(const BankProductsResponse& response) {
    const BankError error = response.Error.value_or(BankError());
    BankAnalytics::SendBankInitFail(error.Code, error.Description);
    _status = BankInitStatus::Fail;
    _initCompleteSource.Complete(_status);
}
