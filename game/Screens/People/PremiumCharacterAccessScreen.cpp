/*
 * Sells entry to a locked premium character and leaves once the lock is gone. Init stores where
 * the match came from and sets up the character, and the price and texts depend on both. The
 * subscribe and unlock buttons only start a purchase; the closing that follows comes from the
 * change events subscribed in OnStart, which ask the manager whether the character is still
 * locked.
 */
#include "game/Screens/People/PremiumCharacterAccessScreen.h"

#include "engine/Ui/Arrival.h"
#include "engine/Ui/Fade.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Screens/SubscriptionScreen/SubscriptionScreen.h"

REGISTER_COMPONENT(PremiumCharacterAccessScreen)

void PremiumCharacterAccessScreen::OnCreate() {
    Super::OnCreate();
    _closeButton->OnClick.Add(this, &PremiumCharacterAccessScreen::CloseScreen);
    _subscribeButton->OnClick.Add(this, [] { SubscriptionScreen::Open(); });
    // Character and _source are read at the tap, so this can be connected before Init fills them.
    _unlockButton->OnClick.Add(
        this, [this] { Game::PremiumCharactersManager()->PurchaseOneTimePass(*Character(), _source); });
}

void PremiumCharacterAccessScreen::Init(CharacterInfo& character, PremiumCharacterMatchSource matchSource) {
    // OnInfoUpdated prices the pass by _source, so it is stored before the character is set up.
    _source = matchSource;
    Setup(character);
    _characterIcon->SetupIcon(character);
    // It can lie where the button was that has opened this page.
    Arrival::Begin(_unlockButton->GetObject(), Arrival::SecondsToRead);
}

void PremiumCharacterAccessScreen::OnInfoUpdated() {
    const int price = Game::PremiumCharactersManager()->GetPremiumCharacterUnlockPrice(*Character(), _source);
    const std::vector<LocPair> pairs{{"name", Character()->CharNameShort}, {"price", Amounts::Write(price)}};
    _title->SetText(Localize("premium_access_title", pairs));
    _text->SetText(Localize("premium_access_text", pairs));
    _unlockButton->SetText(Localize("premium_access_only", pairs));
    _unlockButton->SetPrice(Amounts::Write(price));
}

void PremiumCharacterAccessScreen::OnStart() {
    Super::OnStart();
    // CloseIfOpen dereferences the character, so without one nothing is subscribed.
    if (!Character()) return;
    Game::PremiumCharactersManager()->OnPremiumCharacterStatusChanged.Add(
        this, [this](const std::string&, PremiumCharacterMatchSource) { CloseIfOpen(); });
    Game::BenefitsManager()->OnBenefitsChanged.Add(this, &PremiumCharacterAccessScreen::CloseIfOpen);
}

void PremiumCharacterAccessScreen::Appear() {
    _ui->SetAlpha(0);
    _ui->SetInteractable(false);
    _overlayAnimation->FadeOut(_overlayFadeTime);
    Fade(*_ui, 1, _uiFadeTime)->SetDelay(_uiFadeDelay)->SetEase(Ease::Curve::Linear)->OnComplete([this] {
        // With the default times the controls start to fade in at 0.5 s and become interactable at
        // 0.5 + 1 = 1.5 s.
        _ui->SetInteractable(true);
        Game::CountersManager()->RequestGlobalCounter(CurrencyType::Gems, *this, true);
    });
}

void PremiumCharacterAccessScreen::CloseIfOpen() {
    if (!Game::PremiumCharactersManager()->IsPremiumCharacterLocked(*Character())) CloseScreen();
}
