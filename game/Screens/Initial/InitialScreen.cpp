/*
 * Covers the start of the game with a background and a progress bar. OnCreate connects the bar to
 * the game states and asks for loading in a detached task. When the bar reports that it is full,
 * ShowNextScreen replaces this screen with the hub or the start of the tutorial. If loading
 * throws, a popup offers a reload or a message to support instead.
 */
#include "game/Screens/Initial/InitialScreen.h"

#include "engine/Scene/Template.h"
#include "game/AssetBundles/ContentMessage.h"
#include "game/Extensions/RandomExtensions.h"
#include "game/FeedbackSender.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/StartGameQueue/StartScreensQueueManager.h"
#include "game/Player/Player.h"
#include "game/Screens/StartGame/StartGameScreen.h"
#include "game/UI/UILayers.h"

REGISTER_COMPONENT(InitialScreenStyle)
REGISTER_COMPONENT(StylizedInitialScreenStyle)
REGISTER_COMPONENT(InitialScreen)

void InitialScreen::Open() {
    Template::Create("Prefabs/Screens/InitialScreen", Game::UILayers()->Screens());
}

void InitialScreen::OnCreate() {
    ChooseBackground();
    Game::ScreenManager()->RegisterScreen(*this);
    // The bar gets its states and its subscription before loading is asked for below, because a
    // state change that came earlier wouldn't move it.
    _progressLoaderHandler->Init(Game::GameStateHandler()->GetUnprocessedInitializationStateNames());
    _progressLoaderHandler->OnCompleted.Add(this, &InitialScreen::ShowNextScreen);
    Game::GameStateHandler()->OnCurrentStateChanged.Add(_progressLoaderHandler.Get(),
                                                        &ProgressLoaderHandler::OnCheckpointNameChanged);
    TellIfStartFails().Forget();
}

Task<> InitialScreen::TellIfStartFails() {
    try {
        co_await Game::LoadIfNeed();
        co_return;
    } catch (const Cancelled&) {
        // A cancelled load isn't a failure, so it ends without the popup.
        co_return;
    } catch (...) {
        // The cause is already in the log.
    }
    const auto write = [] { FeedbackSender::SendFeedback(FeedbackSender::StartSource); };
    // It stays open: without a mail program, the support's address appears above it.
    co_await ContentMessage::Show({.SubType = "StartFailedPopup",
                                   .Header = "error_title",
                                   .Body = "error_desc",
                                   .Yes = {"error_retry", &Game::Reload},
                                   .No = {"error_email_us", write},
                                   .ClosesOnPress = false});
}

void InitialScreen::OnDestroy() {
    // The event belongs to the state handler and not to this screen, so the subscription must be
    // taken back here. The bar itself may already be gone.
    if (_progressLoaderHandler)
        Game::GameStateHandler()->OnCurrentStateChanged.Remove(_progressLoaderHandler.Get(),
                                                               &ProgressLoaderHandler::OnCheckpointNameChanged);
    Super::OnDestroy();
}

// Tries the looks of the applied content style first. If the one picked at random has no picture,
// the search goes on with the next matching settings and ends with the general looks. If those
// fail too, the background stays as the prefab has it.
void InitialScreen::ChooseBackground() {
    // Calling an unset std::function would throw, so a missing hook counts as no style.
    const std::string applied = FindAppliedStyle ? FindAppliedStyle() : "";
    for (const auto& settings : _stylizedContentStyleSettings)
        if (!applied.empty() && settings->IsValid() && settings->contentStyleId == applied &&
            TryApplyBackground(*GetRandomElement(settings->backgroundStyles)))
            return;
    if (!_styleSettings.empty()) TryApplyBackground(*GetRandomElement(_styleSettings));
}

bool InitialScreen::TryApplyBackground(const InitialScreenStyle& style) {
    // Leaves before anything is changed, so the caller can try another look.
    if (style.backgrounPath.empty()) return false;
    _background->SetSprite(Sprites::Find(style.backgrounPath));
    _background->SetColor(Color::White);
    _backgroundRoot->Place().SetPivot(style.pivot);
    // The acceptors take only the tint and keep their own alpha.
    for (const auto& acceptor : _colorAcceptors)
        acceptor->SetColor({style.color.R, style.color.G, style.color.B, acceptor->GetAlpha()});
    return true;
}

void InitialScreen::ShowNextScreen() {
    Player& player = *Game::Player();
    // Both conditions are needed: a player who has a name but didn't finish the onboarding goes
    // through the tutorial start again.
    if (!player.Name().empty() && player.OnboardingCompleted()) {
        Game::ScreenManager()->CreateScreenAndDestroyOthers("MainScreen");
        Game::StartScreensQueueManager()->StartShowingQueue().Forget();
        return;
    }
    player.StartTutorial();
    Game::ScreenManager()->CreateScreenAndDestroyOthers<StartGameScreen>();
}
