/*
 * Fills one row of a pass and keeps its look in step with the state of its reward. Init stores the
 * pass and the index, fills in either a character or a currency, and listens to the manager. After
 * that UpdateState reads the state afresh from the manager whenever this reward changes or this
 * pass is bought, so the row keeps no copy of it.
 */
#include "game/UIElements/DatingPass/DatingPassRewardView.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/LiveOps/DatingPassPurchasePopup.h"
#include "game/PopUps/People/CharacterPreviewPopup.h"
#include "game/Screens/MatchScreens/CharacterText.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"
#include "game/UIElements/TextLocalizer.h"

REGISTER_COMPONENT(DatingPassRewardView)

using RewardState = DatingPassManager::RewardState;

void DatingPassRewardView::Init(DatingPassManager::PassType passType, int rewardIndex) {
    DatingPassManager& passes = *Game::DatingPassManager();
    _passType = passType;
    _rewardIndex = rewardIndex;
    _characterInfo = passes.GetCharacterInfo(passType, rewardIndex);
    if (_ground) _card->Get<Plate>()->SetGradient(_ground);
    _levelText->SetText(std::to_string(rewardIndex + 1));
    _getButton->OnClick.Add(this, &DatingPassRewardView::OnGetClick);
    if (_infoButton) _infoButton->OnClick.Add(this, &DatingPassRewardView::ShowPreview);
    // The template has to fit this choice: a character needs _characterName and _face, a currency
    // needs _firstText and _image.
    if (_characterInfo) {
        ShowCharacter(*_characterInfo);
    } else {
        ShowCurrency(passes.GetRewardOrReplacement(passType, rewardIndex).currencyReward);
    }
    // The event carries the pass and the index because it isn't tied to one row, so each row drops
    // the changes of the others.
    passes.OnRewardStateChanged.Add(this, [this](DatingPassManager::PassType changedPass, int changedIndex) {
        if (changedPass == _passType && changedIndex == _rewardIndex) UpdateState();
    });
    // A purchase changes the button's text even where the state of the reward stays the same.
    passes.OnPassPurchased.Add(this, [this](DatingPassManager::PassType bought) {
        if (bought == _passType) UpdateState();
    });
    UpdateState();
}

void DatingPassRewardView::ShowCurrency(Reward reward) {
    const CurrencySettings& settings = CurrenciesManager::GetCurrencySettings(reward.currency);
    _firstText->SetText("+" + Amounts::Write(reward.amount));
    // Any currency other than gems and swipes gets the text for tickets, so a new kind of reward
    // needs its own case here.
    _secondText->SetText(Localize(reward.currency == CurrencyType::Gems     ? "pass_gems"
                                  : reward.currency == CurrencyType::Swipes ? "pass_swipes"
                                                                            : "pass_tickets"));
    _image->SetSprite(_sprite ? _sprite : Sprites::Find(settings.calendarTrippleSprite));
}

void DatingPassRewardView::ShowCharacter(CharacterInfo& character) {
    _characterName->Show(character);
    _secondText->SetText(Localize(character.IsUltimate() ? "pass_ultimate" : "pass_epic"));
    _face->SetupIcon(character);
}

void DatingPassRewardView::UpdateState() {
    const RewardState state = Game::DatingPassManager()->GetRewardState(_passType, _rewardIndex);
    const bool isLocked = state == RewardState::Locked;
    // The pass type's number is the index into _marks, so their order in the template must follow
    // the enum. For a type with the value 1 only _marks[1] is shown, and for a locked level none
    // is.
    for (std::size_t i = 0; i < _marks.size(); ++i)
        _marks[i]->SetActive(!isLocked && i == static_cast<std::size_t>(_passType));
    _inactiveMark->SetActive(isLocked);
    _levelText->SetColor(isLocked ? _lockedInk : _reachedInk);
    _card->SetAlpha(state == RewardState::Claimed ? _claimedAlpha : 1);
    _border->SetActive(state == RewardState::Available);
    _getButton->GetObject().SetActive(state == RewardState::Available);
    _getText->Localize(Game::DatingPassManager()->IsPurchased(_passType) ? "pass_get" : "pass_get_with_pass");
    _locked->SetActive(isLocked);
    _claimed->SetActive(state == RewardState::Claimed);
    // A locked picture is both faded and drawn grey. The grey goes to the face or to the image,
    // whichever Init has filled.
    constexpr float LockedAlpha = 0.5f;
    _pictureGroup->SetAlpha(isLocked ? LockedAlpha : 1);
    (_characterInfo ? _face->Icon() : *_image).GetMaterial() = {.Kind = isLocked ? Effect::Grey : Effect::None,
                                                                .Values = {1}};
}

// The button also shows for an available reward of a pass that isn't bought. Such a tap opens the
// purchase popup and claims nothing here.
void DatingPassRewardView::OnGetClick() {
    if (Game::DatingPassManager()->IsPurchased(_passType)) {
        Game::DatingPassManager()->ClaimReward(_passType, _rewardIndex);
    } else {
        DatingPassPurchasePopup::Open(_passType);
    }
}

void DatingPassRewardView::ShowPreview() {
    if (!_characterInfo) return;
    if (auto* preview = Game::ScreenManager()->CreateScreen<CharacterPreviewPopup>()) preview->Setup(*_characterInfo);
}
