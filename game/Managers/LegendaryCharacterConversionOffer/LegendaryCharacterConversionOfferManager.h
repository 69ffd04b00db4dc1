#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/KVOD/Bank/IGemSource.h"
#include "game/KVOD/Bank/IStoreItemsProvider.h"
#include "game/Managers/Offers/ITimerHandler.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <memory>

class BankController;
class BaseScreen;
class CharacterInfo;
class Game;
class IStorage;
struct PurchaseData;

struct LegendaryCharacterConversionOfferConfig : ConfigBase, IValidation {
    float noPaymentsPeriodDays = 0;
    float offerDurationHours = 0;
    int gems = 0;
    std::string sku;

    TimeSpan GetNoPaymentsPeriod() const { return TimeSpan::Days(noPaymentsPeriodDays); }
    TimeSpan GetDuration() const { return TimeSpan::Hours(offerDurationHours); }
    bool IsValid() const override;

    RECORD_OF(LegendaryCharacterConversionOfferConfig, ConfigBase, noPaymentsPeriodDays, offerDurationHours, gems, sku)
};

/// Sells one epic person with some gems, to somebody who has paid nothing for days. It begins only with a start of the
/// game, and comes back after as many days more; once bought, never again.
class LegendaryCharacterConversionOfferManager : public Referable,
                                                 public ITimerHandler,
                                                 public IStoreItemsProvider,
                                                 public IGemSource {
public:
    static constexpr const char* LogChannel = "LegendaryCharacterConversionOffer";
    static constexpr const char* Source = "legendary_conversion_offer";
    enum class State { Initial = 0, WaitingForNoPaymentsPeriod = 1, Active = 2, Purchased = 3 };

    /// The step of the game's start.
    static Task<> Build(::Game& game);
    LegendaryCharacterConversionOfferManager(const LegendaryCharacterConversionOfferConfig& config, IStorage& storage,
                                             BankController& bank);
    ~LegendaryCharacterConversionOfferManager() override;

    /// It runs, and there is somebody to meet.
    bool IsOfferActive() const { return _currentCharacter != nullptr; }
    /// Who is offered now, or null.
    CharacterInfo* GetCharacterInfo() const { return _currentCharacter.Get(); }
    int Gems() const { return _config.gems; }
    const std::string& Sku() const { return _config.sku; }
    TimeSpan GetTimer() const override;

    void PurchaseOffer() const;
    /// For the greetings: at each start while the offer runs.
    BaseScreen* ShowOfferPopupOnStartIfNeedeed() const;

    std::vector<BankStoreItem> GetAllStoreItems() const override;
    std::string Name() const override { return Source; }
    bool IsSourceForItem(const std::string& sku) const override { return sku == _config.sku; }

    /// Somebody else is offered, or nobody any more.
    Event<> OnCharacterChanged;

private:
    struct LegendaryCharacterConversionOfferData;

    void SelectState();
    void EndIfOver();
    void ChooseCharacter();
    void OnPurchase(const PurchaseData& purchase);
    void OnPending(const PurchaseData& purchase);
    /// Its product, or the one that it had when that was ordered.
    bool IsOurs(const PurchaseData& purchase) const;
    void GiveCharacter(const PurchaseData& purchase);
    void ShowMatch(const PurchaseData& purchase);

    const LegendaryCharacterConversionOfferConfig& _config;
    IStorage& _storage;
    Ref<BankController> _bank;
    std::shared_ptr<LegendaryCharacterConversionOfferData> _data;
    Ref<CharacterInfo> _currentCharacter;
};
