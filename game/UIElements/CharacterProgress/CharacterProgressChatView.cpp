/*
 * Shows the relationship progress as a bar between two levels and hands out the reward for a new
 * one. `Init` sets the bar without motion; later changes arrive in `OnProgressChanged`, which
 * handles a new level first and then moves the bar. `_currentAnimationLevel` is the level on
 * display, and comparing it with the real one tells whether a level was gained.
 */
#include "game/UIElements/CharacterProgress/CharacterProgressChatView.h"

#include "engine/Ui/Fade.h"
#include "game/Characters/CharacterProgressController.h"
#include "game/Chat/ChatScreen.h"
#include "game/Currencies/CountersManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/Player.h"
#include "game/Screens/Chat/DialogRewardScreen.h"
#include "game/UIElements/SoundPlayer.h"

REGISTER_COMPONENT(CharacterProgressChatView)

static constexpr float FlashAlpha = 0.5f;

static bool HasBooster() {
    return Game::BoosterManager()->HasBooster();
}

void CharacterProgressChatView::Init(CharacterInfo& characterInfo) {
    Super::Init(characterInfo);
    ShowLevel();
    _slider->SetValue(NextLevelProgress());
}

void CharacterProgressChatView::OnStart() {
    Game::BoosterManager()->OnActivateBooster.Add(this, &CharacterProgressChatView::ShowBooster);
    Game::BoosterManager()->OnBoosterEnds.Add(this, &CharacterProgressChatView::ShowBooster);
    ShowLevel();
    ShowBooster();
}

void CharacterProgressChatView::ShowLevel() {
    _currentAnimationLevel = Level();
    // Levels count from 0 in the code and from 1 on the screen: level 3 is shown as 4, with 5 as
    // the next one.
    _relationshipLevelText->SetText(std::to_string(Level() + 1));
    _nextLevelText->SetText(std::to_string(Level() + 2));
    _levelName->SetText(CharacterProgressController::LevelName(Level()));
    const std::string next = CharacterProgressController::LevelName(Level() + 1);
    _nextLevelName->SetText(next);
    // When both levels have the same name, it is shown only once.
    _nextLevelName->GetObject().SetActive(next != _levelName->Text());
}

void CharacterProgressChatView::ShowBooster() {
    for (const Ref<Object>& object : _boosterObjects)
        object->SetActive(HasBooster());
}

void CharacterProgressChatView::OnProgressChanged(float) {
    // Several levels gained at once lead to a single `LevelUp`, because `ShowLevel` goes straight
    // to the current level.
    if (Level() > _currentAnimationLevel) LevelUp();
    _slider->MoveTo(NextLevelProgress(), _animationDuration);
    Flash();
    SoundPlayer::Play(SoundEffectEnum::ProgressBarIncrease);
}

void CharacterProgressChatView::LevelUp() {
    ShowLevel();
    // Emptied so that the bar then grows into the new level. Otherwise it would slide backwards,
    // for example from 0.9 to 0.1.
    _slider->SetValue(0);
    (HasBooster() ? _filledWithBoostEffect : _filledEffect)->Play();
    if (!_characterInfo->CharacterProgressController().TakeLevelReward()) return;
    SoundPlayer::Play(SoundEffectEnum::LevelUp);
    GiveReward();
}

void CharacterProgressChatView::GiveReward() {
    const int gems = Game::GameBalance()->GeneralSettings()->DialogRewardGems;
    // The gems go one way only: they are passed to the reward screen, or added to the player here
    // when it didn't open.
    if (TryShowRewardScreen(gems)) return onShowRewardScreen();
    Game::Player()->AddGems(gems, "relationship_level_up");
    Game::CountersManager()->UpdateDisplayValue(CurrencyType::Gems, true);
}

bool CharacterProgressChatView::TryShowRewardScreen(int gems) {
    // A date gives its points while its own screen is still on top.
    if (!dynamic_cast<const ChatScreen*>(Game::ScreenManager()->GetTopScreen())) return false;
    auto* screen = Game::ScreenManager()->CreateScreen<DialogRewardScreen>();
    // A screen that couldn't be created counts as not shown, so `GiveReward` adds the gems itself.
    if (screen) screen->SetReward(*_characterInfo, gems);
    return screen;
}

void CharacterProgressChatView::Flash() {
    // Points that come in quick succession would otherwise run two flashes on the same graphic.
    if (_flash) _flash->Kill();
    _flash = Tweens::MakeSequence()
                 ->Append(Fade(*_fillEffect, FlashAlpha, _vfxDuration))
                 ->Append(Fade(*_fillEffect, 0, _vfxDuration))
                 ->BindTo(*this);
}
