/*
 * Slides a panel in and out by tweening its height on the screen between 0 and the shown position.
 * Show remembers the reward index, and a tap hides the panel and sends that index to whoever
 * listens to OnRewardIndexSelected.
 */
#include "game/UIElements/DatingPass/DatingPassBottomReward.h"

#include "engine/Ui/Label.h"
#include "game/Currencies/Amounts.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"

REGISTER_COMPONENT(DatingPassBottomReward)

void DatingPassBottomReward::OnCreate() {
    _button->OnClick.Add(this, [this] {
        Hide();
        OnRewardIndexSelected(_rewardIndex);
    });
}

void DatingPassBottomReward::Show(DatingPassManager::PassType passType, int rewardIndex) {
    _rewardIndex = rewardIndex;
    const DatingPassManager& passes = *Game::DatingPassManager();
    CharacterInfo* character = passes.GetCharacterInfo(passType, rewardIndex);
    // A reward without a character is written as an amount of gems, and the picture then takes the
    // place of the face.
    const std::string reward =
        character ? Localize(character->IsUltimate() ? "pass_ultimate" : "pass_epic")
                  : Amounts::WriteGems(passes.GetRewardOrReplacement(passType, rewardIndex).currencyReward.amount);
    _text->SetText(Localize("pass_level", {{"num", std::to_string(rewardIndex + 1)}, {"reward", reward}}));
    _face->GetObject().SetActive(character);
    if (character) _face->SetupIcon(*character);
    _picture->SetActive(!character);
    MoveTo(_pixelsVisibleInSafeArea);
}

void DatingPassBottomReward::Hide() {
    MoveTo(0);
}

/// The time depends on the distance, so turning round halfway takes half the time.
void DatingPassBottomReward::MoveTo(float y) {
    if (_move) _move->Kill();
    // With the defaults, a panel caught at 50 on its way to 0 has a way of 50 / 200 = 0.25, so it
    // needs 0.05 seconds.
    const float way = std::abs(y - Place().Position().Y) / _pixelsVisibleInSafeArea;
    if (way > 0) _move = Tweens::MoveY(GetObject(), y, _animationTime * way);
}
