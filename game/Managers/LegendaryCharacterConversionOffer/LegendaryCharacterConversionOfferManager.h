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

/// Sells one epic character together with some gems to players who have paid nothing for some days. The offer can begin
/// only at a start of the game. It returns after another such wait until it is bought once.
class LegendaryCharacterConversionOfferManager : public Referable,
                                                 public ITimerHandler,
                                                 public IStoreItemsProvider,
                                                 public IGemSource {
public:
    static constexpr const char* LogChannel = "LegendaryCharacterConversionOffer";
    static constexpr const char* Source = "legendary_conversion_offer";
    enum class State { Initial = 0, WaitingForNoPaymentsPeriod = 1, Active = 2, Purchased = 3 };

    /// A step of the game's start.
    static Task<> Build(::Game& game);
    LegendaryCharacterConversionOfferManager(const LegendaryCharacterConversionOfferConfig& config, IStorage& storage,
                                             BankController& bank);
    ~LegendaryCharacterConversionOfferManager() override;

    /// The offer runs, and there is a character to offer.
    bool IsOfferActive() const { return _currentCharacter != nullptr; }
    /// The offered character, or null.
    CharacterInfo* GetCharacterInfo() const { return _currentCharacter.Get(); }
    int Gems() const { return _config.gems; }
    const std::string& Sku() const { return _config.sku; }
    TimeSpan GetTimer() const override;

    void PurchaseOffer() const;
    /// A step of the popups at the start of the game. Null when the popup isn't shown.
    BaseScreen* ShowOfferPopupOnStartIfNeedeed() const;

    std::vector<BankStoreItem> GetAllStoreItems() const override;
    std::string Name() const override { return Source; }
    bool IsSourceForItem(const std::string& sku) const override { return sku == _config.sku; }

    /// Another character is offered, or none.
    Event<> OnCharacterChanged;

private:
    struct LegendaryCharacterConversionOfferData;

    void SelectState();
    void EndIfOver();
    void ChooseCharacter();
    void OnPurchase(const PurchaseData& purchase);
    void OnPending(const PurchaseData& purchase);
    /// Whether the purchase is of this offer's product, or of a former one that was ordered through it.
    bool IsOurs(const PurchaseData& purchase) const;
    void GiveCharacter(const PurchaseData& purchase);
    void ShowMatch(const PurchaseData& purchase);

    const LegendaryCharacterConversionOfferConfig& _config;
    IStorage& _storage;
    Ref<BankController> _bank;
    std::shared_ptr<LegendaryCharacterConversionOfferData> _data;
    Ref<CharacterInfo> _currentCharacter;
};
