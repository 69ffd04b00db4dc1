/*
 * Serves both kinds of pass with one popup. Open creates the screen and passes the type to Init,
 * which has to run before the popup is of use, because the buttons, timer and subscriptions are
 * set up only there. ShowPromises and UpdateButtonStates redraw everything from the manager's
 * present data, so they can be repeated after each change of rewards or purchase.
 */
#include "game/PopUps/LiveOps/DatingPassPurchasePopup.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"
#include "game/UIElements/LocalizedTimer.h"

REGISTER_COMPONENT(DatingPassPurchasePopup)

using PassType = DatingPassManager::PassType;

void DatingPassPurchasePopup::Open(PassType passType) {
    if (auto* popup = Game::ScreenManager()->CreateScreen<DatingPassPurchasePopup>()) popup->Init(passType);
}

void DatingPassPurchasePopup::Init(PassType passType) {
    _passType = passType;
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::Inherit);
    // Both groups are visited, so the objects of the other pass are switched off as well: for
    // LovePass the crush group gets false and the love group true.
    for (const auto& [objects, owner] :
         {std::pair(&_crushPassObjects, PassType::CrushPass), {&_lovePassObjects, PassType::LovePass}})
        for (const Ref<Object>& object : *objects)
            object->SetActive(owner == passType);
    _okButton->OnClick.Add(this, &DatingPassPurchasePopup::CloseScreen);
    _buyButton->OnClick.Add(this, &DatingPassPurchasePopup::BuyDatingPass);
    _timer->Launch([passType] { return Game::DatingPassManager()->GetTimeLeft(passType); });

    DatingPassManager& passes = *Game::DatingPassManager();
    // It accepts any arguments and ignores them, so it fits both events and the plain call at the
    // end.
    const auto refresh = [this](const auto&...) {
        ShowPromises();
        UpdateButtonStates();
    };
    passes.OnRewardsChosen.Add(this, refresh);
    // In the new period nothing is reached yet, which would look the same here.
    passes.OnPassReset.Add(this, [this](PassType reset) {
        if (reset == _passType) CloseScreen();
    });
    passes.OnPassPurchased.Add(this, refresh);
    refresh();
}

/// Sums up the rewards of all levels.
void DatingPassPurchasePopup::ShowPromises() {
    const DatingPassManager& passes = *Game::DatingPassManager();
    const int levels = passes.GetRewardsCount(_passType);
    std::vector<CharacterInfo*> people;
    int gems = 0;
    for (int i = 0; i < levels; ++i) {
        // A level counts either as a character or as gems, and other rewards are left out. Four
        // levels with a character, 50 gems, another currency and 30 gems give one face and 80
        // gems.
        const Reward reward = passes.GetRewardOrReplacement(_passType, i).currencyReward;
        if (CharacterInfo* character = passes.GetCharacterInfo(_passType, i)) {
            people.push_back(character);
        } else if (reward.currency == CurrencyType::Gems) {
            gems += reward.amount;
        }
    }
    std::string names;
    for (CharacterInfo* character : people) {
        // On a slow connection the names come later.
        character->OnLocalizedInfoUpdated.RemoveAllOf(this);
        // This method runs many times, so the old subscription is removed first; otherwise one
        // update would call it repeatedly.
        character->OnLocalizedInfoUpdated.Add(this, &DatingPassPurchasePopup::ShowPromises);
        // Names still empty are skipped without leaving a stray comma: "Ann", "" and "Eve" give
        // "Ann, Eve".
        if (!character->CharNameShort.empty()) names += (names.empty() ? "" : ", ") + character->CharNameShort;
    }
    // Spare faces are hidden. Characters beyond the number of faces get no icon, but are still
    // named in the text.
    for (std::size_t i = 0; i < _faces.size(); ++i) {
        _faces[i]->GetObject().SetActive(i < people.size());
        if (i < people.size()) _faces[i]->SetupIcon(*people[i]);
    }
    _nobody->SetActive(people.empty());
    _peopleRow->SetActive(!people.empty());
    // The wording follows the number of characters, not of names already loaded, so two characters
    // with one known name still get the plural.
    _peopleText->SetText(
        names.empty() ? "" : Localize(people.size() == 1 ? "pass_match" : "pass_matches", {{"names", names}}));
    _gemsText->SetText(Amounts::WriteGems(gems));
    _levelsText->SetText(Localize("pass_levels", {{"num", std::to_string(levels)}}));
}

void DatingPassPurchasePopup::UpdateButtonStates() {
    const DatingPassManager& passes = *Game::DatingPassManager();
    const bool isPurchased = passes.IsPurchased(_passType);
    _okButton->GetObject().SetActive(isPurchased);
    _buyButton->GetObject().SetActive(!isPurchased);
    _note->SetActive(!isPurchased);
    Store::ShowPrice(*_buyButton, passes.GetSku(_passType));
    // Replaces the label only if the price is known; otherwise the button stays as ShowPrice left
    // it.
    if (const auto price = Game::BankController()->GetPriceText(passes.GetSku(_passType)))
        _buyButton->SetText(Localize("buy_btn") + " " + *price);
}

void DatingPassPurchasePopup::BuyDatingPass() {
    Game::DatingPassManager()->PurchaseDatingPass(_passType);
    CloseScreen();
}
