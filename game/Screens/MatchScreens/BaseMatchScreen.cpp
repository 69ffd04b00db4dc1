#include "game/Screens/MatchScreens/BaseMatchScreen.h"

#include "engine/Ui/Button.h"
#include "engine/Ui/Fade.h"
#include "game/Chat/ChatScreen.h"
#include "game/Chat/ContentLoading/ChatContentLoader.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeMarkers/TimeMarkerManager.h"
#include "game/Player/Player.h"
#include "game/Screens/MainScreen.h"
#include "game/Screens/MatchScreens/CharacterText.h"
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
            if (overlay) overlay->GetObject().SetActive(false);
        });
    if (!_ui) return;
    _ui->SetAlpha(0);
    _ui->SetInteractable(false);
    Fade(*_ui, 1, _uiFadeTime)->SetDelay(_uiFadeDelay)->SetEase(Ease::Curve::Linear)->OnComplete([this] {
        _ui->SetInteractable(true);
        FadeComplete();
    });
}

void BaseMatchScreen::StartConversation() {
    if (!_conversationStart || _conversationStart.HasFailed()) _conversationStart = RunConversationStart();
}

Task<> BaseMatchScreen::RunConversationStart() {
    const bool isBlindDate = Game::SwipesManager()->IsBlindDateByCharId(_info->Id);
    if (isBlindDate)
        Game::AnalyticsController()->SendEvent("Blind_date_enter", "source", std::string("welcome_screen"));
    Game::SwipesManager()->CompleteMatch(*_info);
    const bool isOpen = co_await OpenFirstChat(*this, *_info);
    if (isOpen && isBlindDate) Game::ChatsManager()->RegisterChatAction(ChatActionType::BlindDateChatStarted);
}

Task<bool> BaseMatchScreen::OpenFirstChat(BaseScreen& from, CharacterInfo& character) {
    const CancellationToken token = Game::GetCancellationToken();
    const auto loading = Game::ChatsManager()->RegisterChatLoading();
    const TimeMarkerHandler marker =
        Game::TimeMarkerManager()->StartMarkerAtChatOpen(character, std::string(from.GetClass().Name));
    const std::optional<ChatContent> content = co_await Game::ChatContentLoader()->LoadContent(character, 1, token);
    if (token.IsCancelled()) co_return false;

    if (content) Game::Player()->SetFirstChatStarted(true);
    if (!from.HasLeft()) from.CloseScreen();
    if (!content) {
        if (auto* hub = Game::ScreenManager()->FindScreen<MainScreen>()) hub->ToChats();
        marker.Cancel();
        co_return false;
    }
    ChatScreen::Open(character, content->Bundles);
    marker.Finish();
    co_return true;
}
