/*
 * Fills the popup with icons of other characters, or with a button to the deck if there are none.
 * An icon or the deck button doesn't move the player at once: it stores an action in _afterLeaving
 * and closes the popup, and OnHidden runs that action once the popup is hidden. A plain close
 * leaves the action empty, and the player stays in the chat. The rewarded video is a side path
 * that keeps the popup open.
 */
#include "game/PopUps/ChatWentOfflinePopup/CharWentOfflinePopup.h"

#include "engine/Scene/Template.h"
#include "game/Ads/AdManager.h"
#include "game/Chat/ChatComponents/ChatPopupHelper.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/ChatWentOfflinePopup/CharWentOfflinePopupIcon.h"
#include "game/Screens/MainScreen.h"
#include "game/Tabs/ChatsTab/ChatOpener.h"

REGISTER_COMPONENT(CharWentOfflinePopup)

static void ToSwipes() {
    if (auto* hub = Game::ScreenManager()->FindScreen<MainScreen>()) hub->ToSwipe();
}

void CharWentOfflinePopup::OnStart() {
    // A popup that was queued has no character.
    if (!_characterInfo) return CloseImmediately();
    Super::OnStart();
}

// The icons are added first, because the texts, the deck button and the video button depend on
// whether there are any.
void CharWentOfflinePopup::ShowCharWentOfflinePopup(SpriteRef avatar, CharacterInfo& characterInfo) {
    _characterInfo = &characterInfo;
    _avatar->SetSprite(std::move(avatar));
    AddIcons();
    const bool hasOthers = _iconsContentTransform->ChildCount() > 0;
    _headerText->SetText(Localize("blow_kiss_desc01", {{"char_name", characterInfo.CharNameShort}}));
    _bodyText->SetText(Localize(hasOthers ? "popup_went_offline_other_text" : "popup_went_offline_swipe_text"));
    _iconsContentTransform->SetActive(hasOthers);
    _swipesButton->GetObject().SetActive(!hasOthers);
    RefreshVideoButton();

    _swipesButton->OnClick.Add(this, [this] { LeaveChat(ToSwipes); });
    _videoAdButton->OnClick.Add(this, &CharWentOfflinePopup::ToVideoAd);
    OnHide.Add(this, &CharWentOfflinePopup::OnHidden);
}

// Pending matches come first, so they take the limited places before the characters who already
// have a chat.
void CharWentOfflinePopup::AddIcons() {
    for (const auto& [character, match] : Game::SwipesManager()->GetPendingMatches())
        if (character) AddCharacterIconToPopup(*character, true);
    for (CharacterInfo* character : Game::ChatsManager()->GetChattableCharacters())
        AddCharacterIconToPopup(*character, false);
}

void CharWentOfflinePopup::AddCharacterIconToPopup(CharacterInfo& character, bool isPending) {
    // The limit counts the icons already added, from both lists together. With a limit of 4, the
    // fifth character is skipped.
    const int most = Game::GameBalance()->GeneralSettings()->MaxChattableCharactersInMatchView;
    if (character.IsDummy() || static_cast<int>(_iconsContentTransform->ChildCount()) >= most) return;
    Template::Create<CharWentOfflinePopupIcon>(_iconReference, _iconsContentTransform.Get())
        .Setup(character, isPending, [this, &character, isPending] { ToNewChat(character, isPending); });
}

// Reads whether the icon row is active, so it must run after that has been set. Without icons the
// video isn't offered, even if one is ready.
void CharWentOfflinePopup::RefreshVideoButton() {
    const bool isReady = Game::AdManager()->IsPlacementReadyAndAvailable(AdPlacements::CharOffline);
    const int gems = Game::AdManager()->GetReward(AdPlacements::CharOffline);
    _videoAdButton->GetObject().SetActive(isReady && _iconsContentTransform->IsActive());
    _videoAdButton->SetText(Localize("popup_went_offline_video", {{"gems", Amounts::Write(gems)}}));
}

void CharWentOfflinePopup::ToVideoAd() {
    // The reward is read before the video starts, so the same amount is added, animated and
    // reported at its end.
    const int gems = Game::AdManager()->GetReward(AdPlacements::CharOffline);
    // The gems are paid even if the popup has gone in the meantime. Just the button needs the
    // popup, hence the check of self.
    const auto onEnd = [self = Ref(this), gems](AdvertisementResult result) {
        if (result == AdvertisementResult::Success) {
            Game::Player()->AddGems(gems, "char_went_offline_popup");
            Game::CountersManager()->AnimateTrail(CurrencyType::Gems, gems);
            Game::AdManager()->SendRewardedAd(AdPlacements::CharOffline, gems);
        }
        if (self) self->RefreshVideoButton();
    };
    Game::AdManager()->ShowRewardedVideo(AdPlacements::CharOffline, onEnd, false);
}

void CharWentOfflinePopup::ToNewChat(CharacterInfo& character, bool isPending) {
    // A second tap during a load would otherwise start another chat.
    if (Game::ChatsManager()->IsChatLoading()) return;
    // Once the popup has gone, there is nothing to hide first, and the action runs directly.
    const auto leaveChat = [self = Ref(this)](const ChatOpening::Action& then) {
        self ? self->LeaveChat(then) : then();
    };
    // The popup stays open during the load. Success hands over the action that opens the chat, and
    // failure leads to the deck instead.
    LoadAndOpenChat(
        &character,
        {.Source = "CharWentOfflinePopup", .OnLoaded = leaveChat, .OnFailed = [leaveChat] { leaveChat(ToSwipes); }})
        .Forget();
    if (isPending) Game::SwipesManager()->CompleteMatch(character);
}

void CharWentOfflinePopup::LeaveChat(std::function<void()> then) {
    // Stored before the close, because OnHidden tells from this field whether the player leaves.
    _afterLeaving = std::move(then);
    CloseScreen();
}

void CharWentOfflinePopup::OnHidden() {
    if (!_afterLeaving) return ChatPopupHelper::ProposeEnglishIfStoryGoesOnThere(*_characterInfo);
    // The chat may stand above the store, in which its character was bought, and the store above another chat.
    Game::ScreenManager()->CloseScreensExceptMain();
    // The field is emptied before the call, so the action can't run a second time.
    std::exchange(_afterLeaving, nullptr)();
}
