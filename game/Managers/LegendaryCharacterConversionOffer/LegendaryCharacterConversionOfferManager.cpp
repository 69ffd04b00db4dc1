/*
 * Runs an offer that sells one epic character after a time without payments. The stored state goes
 * from waiting to active and back when the offer expires, and a delivered order moves it to
 * purchased, which nothing here leaves. SelectState resumes this at the start, EndIfOver ends an
 * offer during play, and ChooseCharacter keeps the offered character in step with the state.
 * Orders carry the character's ID in their payload, so delivery doesn't depend on which character
 * is offered at that moment.
 */
#include "game/Managers/LegendaryCharacterConversionOffer/LegendaryCharacterConversionOfferManager.h"

#include "game/Characters/CharacterInfoDB.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/BankExtensions.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/Offers/LegendaryCharacterConversionOfferPopup.h"
#include "game/Screens/EpicCharacter/EpicCharacterOfferScreen.h"
#include "game/Storage/Storage.h"
#include "game/Utils/Tirvo.h"

static constexpr const char* ConfigKey = "legendary_character_conversion_offer_config";
static const ConfigRecord<LegendaryCharacterConversionOfferConfig> legendaryOfferRecord(
    ConfigKey, "Settings/BalanceConfig", "LegendaryCharacterConversionOfferConfig");

/// All dates are UTC.
struct LegendaryCharacterConversionOfferManager::LegendaryCharacterConversionOfferData {
    State state = State::Initial;
    Date noPaymentsPeriodStart;
    Date activePeriodStart;

    RECORD(LegendaryCharacterConversionOfferData, state, noPaymentsPeriodStart, activePeriodStart)
    SAVE_ITEM("LegendaryCharacterConversionOfferData")
};

namespace {

/// Sent to the store with an order, because it may be paid days later or on another phone.
struct PurchasePayload {
    std::string id;
    std::string characterId;
    RECORD(PurchasePayload, id, characterId)
};

Date Now() {
    return Game::TimeManager()->UtcNow();
}

// Gives an empty string when the payload can't be parsed, so callers treat an unreadable payload
// like one without a character.
std::string FindOrderedId(const PurchaseData& purchase) {
    const auto payload = BankExtensions::TryParsePayload<PurchasePayload>(purchase.Purchase);
    return payload ? payload->characterId : "";
}

}  // namespace

bool LegendaryCharacterConversionOfferConfig::IsValid() const {
    // Only the first fault is reported. The form `!(x > 0)` would also refuse a NaN, which `x <=
    // 0` would let through.
    const char* fault = sku.empty()                   ? "SKU can't be empty"
                        : !(noPaymentsPeriodDays > 0) ? "noPaymentsPeriodDays can't be zero or negative"
                        : !(offerDurationHours > 0)   ? "offerDurationHours can't be zero or negative"
                        : gems <= 0                   ? "offerGems can't be zero or negative"
                                                      : nullptr;
    if (fault) Tirvo::LogError(fault, "LegendaryCharacterConversionOfferConfig.ConfigValidation");
    return !fault;
}

Task<> LegendaryCharacterConversionOfferManager::Build(::Game& game) {
    auto& offer = game.Build<LegendaryCharacterConversionOfferManager>(
        *Game::GameBalance()->GetConfig<LegendaryCharacterConversionOfferConfig>(ConfigKey), *Game::Storage(),
        *Game::BankController());
    Game::ShowcaseManager()->AddTimer(offer);
    co_return;
}

LegendaryCharacterConversionOfferManager::LegendaryCharacterConversionOfferManager(
    const LegendaryCharacterConversionOfferConfig& config, IStorage& storage, BankController& bank)
    : _config(config),
      _storage(storage),
      _bank(&bank),
      _data(storage.GetOrNew<LegendaryCharacterConversionOfferData>()) {
    // The bank handlers are attached before the configuration is checked, because delivery needs
    // them even when no new offer may start.
    bank.RegisterGemSource(*this);
    bank.OnPurchaseSuccessReceived.Add(this, &LegendaryCharacterConversionOfferManager::OnPurchase);
    bank.OnPendingPurchaseReceived.Add(this, &LegendaryCharacterConversionOfferManager::OnPending);
    // An invalid configuration switches the offer off, but earlier orders are still delivered.
    if (!config.IsValid()) return;

    // Takes arguments of whatever type, so one handler fits events with different signatures. The
    // events below can change who may be offered.
    const auto choose = [this](const auto&...) { ChooseCharacter(); };
    bank.OnCanceledPurchaseReceived.Add(this, choose);
    Game::EpicCharactersManager()->OnEpicCharacterStatusChanged.Add(this, choose);
    Game::Player()->OnPreferredGenderChanged.Add(this, choose);
    Game::Player()->OnLgbtStatusChanged.Add(this, choose);
    Game::SwipesManager()->OnAnyCharacterMatched.Add(this, choose);
    Game::ChatsManager()->OnChatStarted.Add(this, choose);
    Game::EpicRetentionEventManager()->OnStateChanged.Add(this, choose);
    Game::EpicRetentionEventManager()->OnCharacterChanged.Add(this, choose);
    LocalizationManager::OnLocalized.Add(this, choose);
    // Lets a running offer expire during play. The opposite step, from waiting to active, is taken
    // in SelectState.
    Game::Instance()->OnSlowUpdate.Add(this, &LegendaryCharacterConversionOfferManager::EndIfOver);
    SelectState();
}

LegendaryCharacterConversionOfferManager::~LegendaryCharacterConversionOfferManager() {
    // Undoes RegisterGemSource from the constructor, so the bank doesn't keep a reference to a
    // destroyed object.
    if (_bank) _bank->UnregisterGemSource(*this);
}

// Limiting the dates to the present keeps waits from growing: if the wait began on 10 May and the
// clock now says 1 May, it restarts from 1 May instead of lasting nine days longer.
void LegendaryCharacterConversionOfferManager::SelectState() {
    if (_data->state == State::Initial) {
        _data->state = State::WaitingForNoPaymentsPeriod;
        _data->noPaymentsPeriodStart = Now();
    }
    // A date in the future means that the clock was set back.
    for (Date* start : {&_data->noPaymentsPeriodStart, &_data->activePeriodStart})
        *start = std::min(*start, Now());
    // Must come before the test for a new offer, because it may set the start of the wait. With a
    // 24-hour offer begun 10 days ago and a wait of 7 days, the wait began 9 days ago, so a new
    // offer starts right away.
    EndIfOver();
    if (_data->state == State::WaitingForNoPaymentsPeriod &&
        Now() - _data->noPaymentsPeriodStart >= _config.GetNoPaymentsPeriod()) {
        _data->state = State::Active;
        _data->activePeriodStart = Now();
    }
    ChooseCharacter();
}

/// The next wait counts from the offer's end, even if the game notices that end much later.
void LegendaryCharacterConversionOfferManager::EndIfOver() {
    // The offer is over as soon as its full duration has passed, so an elapsed time equal to the
    // duration already ends it.
    if (_data->state != State::Active || Now() - _data->activePeriodStart < _config.GetDuration()) return;
    _data->state = State::WaitingForNoPaymentsPeriod;
    _data->noPaymentsPeriodStart = _data->activePeriodStart + _config.GetDuration();
    _storage.Save();
    ChooseCharacter();
}

// Takes the first candidate. Outside the active state, or while the product is pending, the list
// stays empty and the current character is cleared.
void LegendaryCharacterConversionOfferManager::ChooseCharacter() {
    const EpicCharactersManager& epic = *Game::EpicCharactersManager();
    std::vector<CharacterInfo*> candidates;
    // The store sells no second one while a payment is pending.
    if (_data->state == State::Active && !epic.IsProductPending(_config.sku))
        epic.SelectCanBeMatchedCharacters(candidates, "", &CharacterInfo::IsEpic, true, true, true);
    CharacterInfo* chosen = candidates.empty() ? nullptr : candidates.front();
    // Many events lead here, and most change nothing for the offer. Without this test, each would
    // notify the listeners and request a showcase review again.
    if (chosen == _currentCharacter.Get()) return;
    _currentCharacter = chosen;
    OnCharacterChanged();
    Game::ShowcaseManager()->RequestReviewForShowcaseNewContent();
}

TimeSpan LegendaryCharacterConversionOfferManager::GetTimer() const {
    // For an offer of 48 hours that began 47 hours ago, this gives one hour.
    return IsOfferActive() ? _config.GetDuration() - (Now() - _data->activePeriodStart) : TimeSpan();
}

BaseScreen* LegendaryCharacterConversionOfferManager::ShowOfferPopupOnStartIfNeedeed() const {
    // Without a price from the store there is nothing to sell, so no popup is made.
    if (!IsOfferActive() || !_bank->GetPriceText(_config.sku)) return nullptr;
    return Game::ScreenManager()->CreateScreen<LegendaryCharacterConversionOfferPopup>();
}

// --- Buying ----------------------------------------------------------------------------------------------------------

std::vector<BankStoreItem> LegendaryCharacterConversionOfferManager::GetAllStoreItems() const {
    // The item is listed even while no offer is active. Only an empty SKU leaves it out.
    if (_config.sku.empty()) return {};
    return {{_config.sku, ProductType::Consumable, {Reward(CurrencyType::Gems, _config.gems)}}};
}

void LegendaryCharacterConversionOfferManager::PurchaseOffer() const {
    if (!IsOfferActive()) return;
    // A copy, because the current character can change or be cleared after this call. The payload
    // and the condition below must keep naming the character that the player chose.
    const std::string id = _currentCharacter->Id;
    // The condition turns false once the character is purchased or has a pending payment, so the
    // same character isn't ordered twice.
    _bank->PurchaseProduct(_config.sku, PurchaseSourceInfo(Source), WriteJson(PurchasePayload{Source, id}), [id] {
        const EpicCharactersManager& epic = *Game::EpicCharactersManager();
        return !epic.ContainsInPurchasedCharacters(id) && !epic.IsCharacterPending(id);
    });
}

bool LegendaryCharacterConversionOfferManager::IsOurs(const PurchaseData& purchase) const {
    // The second test accepts former orders from this source even when their product ID doesn't
    // match the current one.
    return IsSourceForItem(purchase.ProductID) || Store::IsFormerOrderFrom(Source, purchase);
}

void LegendaryCharacterConversionOfferManager::OnPending(const PurchaseData& purchase) {
    const std::string id = IsOurs(purchase) ? FindOrderedId(purchase) : "";
    // An empty ID means that the order isn't from this offer or names no character, so nothing is
    // marked as pending.
    if (!id.empty()) Game::EpicCharactersManager()->SetCharacterPending(id, purchase.ProductID);
}

void LegendaryCharacterConversionOfferManager::OnPurchase(const PurchaseData& purchase) {
    if (IsOurs(purchase)) {
        // Delivery comes before the waiting period is considered. It normally sets the state to
        // purchased, so the offer's own sale doesn't restart the wait below.
        GiveCharacter(purchase);
        if (Game::GameStateHandler()->State() == GameState::OnStartSession) ShowMatch(purchase);
    }
    // A restored pass doesn't count as a payment.
    const bool isPayment = purchase.Type == ProductType::Consumable || !_bank->IsRestoringPurchases();
    // Purchases of other products count too: each payment during the wait starts it again from
    // now.
    if (_data->state == State::WaitingForNoPaymentsPeriod && isPayment) _data->noPaymentsPeriodStart = Now();
}

/// The payload comes from outside, so it can only unlock epic characters. A purchase that can't be delivered is paid
/// back in gems.
void LegendaryCharacterConversionOfferManager::GiveCharacter(const PurchaseData& purchase) {
    const std::string characterId = FindOrderedId(purchase);
    EpicCharactersManager& epic = *Game::EpicCharactersManager();
    const CharacterInfo* character = Game::GameBalance()->Characters()->GetCharInfoById(characterId);
    // An ID that the balance doesn't know passes this test and is handled further down. A refused
    // order returns before the state changes, so it doesn't end a running offer.
    if (characterId.empty() || (character && !character->IsEpic())) {
        Tirvo::LogError("A purchase names no epic character: \"" + characterId + "\"", LogChannel);
        return Store::MakeGood(purchase.ProductID);
    }
    // Set first, because the match below makes this manager choose a character again.
    _data->state = State::Purchased;
    // The character may have been bought elsewhere while the payment was pending.
    if (epic.ContainsInPurchasedCharacters(characterId)) {
        Store::MakeGood(purchase.ProductID);
        return ChooseCharacter();
    }
    epic.SetCharacterPurchased(characterId, true);
    // A character missing from the balance is recorded as purchased, and the player also gets the
    // gems, because there is nobody to match with.
    if (!character) Store::MakeGood(purchase.ProductID);
    // The state is purchased now, so this finds no candidate, clears the offered character and
    // tells the listeners.
    ChooseCharacter();
    if (character) Game::SwipesManager()->SendMatchCharacterEvent(*character, {{"match_type", Source}});
}

/// Opens the character's page, on which the success popup then opens.
void LegendaryCharacterConversionOfferManager::ShowMatch(const PurchaseData& purchase) {
    CharacterInfo* character = Game::GameBalance()->Characters()->GetCharInfoById(FindOrderedId(purchase));
    // Checked again, because this also runs after GiveCharacter refused the order. In that case no
    // page opens.
    if (character && character->IsEpic()) EpicCharacterOfferScreen::Open(*character);
}
