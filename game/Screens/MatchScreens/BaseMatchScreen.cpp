/*
 * Presents one character and leads from there to the chat. SetupCharacterInfo must run before
 * StartConversation, which reads `_info`. OnStart plays the sound and fades the parts in. The
 * start button completes the match first and then loads the chat, and the screen stays open until
 * the loading has ended, well or badly.
 */
#include "game/Screens/MatchScreens/BaseMatchScreen.h"

#include "engine/Ui/Arrival.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/Fade.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/Player.h"
#include "game/Screens/MainScreen.h"
#include "game/Screens/MatchScreens/CharacterText.h"
#include "game/Tabs/ChatsTab/ChatOpener.h"
#include "game/UIElements/Animations/UITransitionCircle.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"
#include "game/UIElements/SoundPlayer.h"

REGISTER_COMPONENT(BaseMatchScreen)

void BaseMatchScreen::OnCreate() {
    Super::OnCreate();
    for (const Ref<Button>& button : _closeButtons)
        button->OnClick.Add(this, &BaseMatchScreen::CloseScreen);
    if (_startButton) _startButton->OnClick.Add(this, &BaseMatchScreen::StartConversation);
}

void BaseMatchScreen::SetupCharacterInfo(CharacterInfo& info) {
    _info = &info;
    if (_characterIcon) _characterIcon->SetupIcon(info);
    for (CharacterText* text : GetObject().FindAllBelow<CharacterText>())
        text->Show(info);
}

bool BaseMatchScreen::IsCloseButtonActive() const {
    return Game::Player()->FirstChatStarted();
}

void BaseMatchScreen::OnStart() {
    Super::OnStart();
    // Both permissions are read here, so a caller has to change them between creation and start.
    if (isMatchSoundAllowed) SoundPlayer::Play(SoundEffectEnum::Match);
    if (isOverlayAnimationAllowed) {
        PlayAnimation();
    } else if (_overlayAnimation) {
        _overlayAnimation->GetObject().SetActive(false);
    }
    for (const Ref<Button>& button : _closeButtons)
        button->GetObject().SetActive(IsCloseButtonActive());
}

void BaseMatchScreen::PlayAnimation() {
    if (_overlayAnimation)
        _overlayAnimation->FadeOut(_overlayFadeTime, [overlay = _overlayAnimation] {
            // The captured reference is checked again because the overlay may be gone when its
            // fade ends.
            if (overlay) overlay->GetObject().SetActive(false);
        });
    if (!_ui) return;
    // With the default times, the parts begin to show after 0.5 seconds and are complete after
    // 1.5. Until then they take no touches.
    _ui->SetAlpha(0);
    _ui->SetInteractable(false);
    // It lies where the heart was, except in the first match. A touch that begins during the fade counts after it.
    if (_startButton && IsCloseButtonActive())
        Arrival::Begin(_startButton->GetObject(), _uiFadeDelay + _uiFadeTime + Arrival::SecondsToRead);
    Fade(*_ui, 1, _uiFadeTime)->SetDelay(_uiFadeDelay)->SetEase(Ease::Curve::Linear)->OnComplete([this] {
        _ui->SetInteractable(true);
        FadeComplete();
    });
}

void BaseMatchScreen::StartConversation() {
    // A second press while the chat is loading must not complete the match again.
    if (Game::ChatsManager()->IsChatLoading()) return;
    // Asked before CompleteMatch and kept, so that the event and the later callback rely on the
    // same answer.
    const bool isBlindDate = Game::SwipesManager()->IsBlindDateByCharId(_info->Id);
    if (isBlindDate)
        Game::AnalyticsController()->SendEvent("Blind_date_enter", "source", std::string("welcome_screen"));
    Game::SwipesManager()->CompleteMatch(*_info);
    OpenFirstChat(*this, *_info, [isBlindDate] {
        if (isBlindDate) Game::ChatsManager()->RegisterChatAction(ChatActionType::BlindDateChatStarted);
    });
}

void BaseMatchScreen::OpenFirstChat(BaseScreen& from, CharacterInfo& character, std::function<void()> beforeOpening) {
    // Loading outlasts this call, so the callbacks hold copies, and the screen is checked in case
    // it has closed meanwhile.
    const auto close = [screen = Ref(&from)] {
        if (screen) screen->CloseScreen();
    };
    // The order matters: the old screen goes first, then the caller's step runs, and the chat
    // opens last.
    const auto onLoaded = [=](const ChatOpening::Action& open) {
        close();
        if (beforeOpening) beforeOpening();
        open();
    };
    const auto onFailed = [=] {
        close();
        if (auto* hub = Game::ScreenManager()->FindScreen<MainScreen>()) hub->ToChats();
    };
    LoadAndOpenChat(&character,
                    {.Source = std::string(from.GetClass().Name), .OnLoaded = onLoaded, .OnFailed = onFailed})
        .Forget();
}
