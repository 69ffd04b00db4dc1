/*
 * Draws one pack of the reconversion offer. `SetPack` fills in what belongs to the pack and
 * remembers two facts about it, which `SetState` then combines with the pack's place in the order;
 * so `SetPack` has to come first. A click is only reported through `OnTake`.
 */
#include "game/PopUps/Offers/ReconversionOfferPackPlate.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/RewardExtensions.h"
#include "game/Helpers/Store.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/SegmentsOffers/ReconversionOfferManager.h"
#include "game/UIElements/Currency/CurrenciesContainer.h"

REGISTER_COMPONENT(ReconversionOfferPackPlate)

void ReconversionOfferPackPlate::OnCreate() {
    _icon->SetSprite(_picture);
    _button->OnClick.Add(this, [this] { OnTake(); });
}

void ReconversionOfferPackPlate::SetPack(const ReconversionOfferPack& pack) {
    std::vector<Reward> rewards = pack.rewards;
    if (pack.IsFree()) {
        // `TakeFreePack` pays only these two.
        rewards.clear();
        // Gems come first, then the booster; a type that the pack doesn't contain gets no entry.
        for (const CurrencyType type : {CurrencyType::Gems, CurrencyType::Booster})
            if (const auto amount = RewardExtensions::TryGetRewardAmount(pack.rewards, type))
                rewards.push_back({type, *amount});
    }
    _rewards->SetUp(rewards, BoosterUnits::Hours);
    _hasDiscount = pack.discountPercent > 0;
    _discount->SetText(Amounts::WriteDiscount(pack.discountPercent));
    if (pack.IsFree()) {
        _button->SetText(Localize("reconversion_offer_pack_free"));
    } else {
        Store::ShowPrice(*_button, pack.sku);
    }
    // Read after the text or price is set, and kept because `SetState` must not make a button
    // interactable that was switched off here.
    _canBeTaken = _button->IsSwitchedOn();
}

void ReconversionOfferPackPlate::SetState(State state) {
    constexpr float takenAlpha = 0.5f;
    _activeBackground->SetActive(state == State::Available);
    // A received pack shows no discount, even if it had one.
    _discount->GetObject().SetActive(_hasDiscount && state != State::Received);
    _lock->SetActive(state == State::Locked);
    _button->GetObject().SetActive(state != State::Received);
    // A locked pack keeps its button visible, but it can't be pressed.
    _button->SetInteractable(_canBeTaken && state == State::Available);
    _checkMark->SetActive(state == State::Received);
    _canvasGroup->SetAlpha(state == State::Received ? takenAlpha : 1);
}
