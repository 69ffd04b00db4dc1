/*
 * Takes one voice message from loading through its sale to playback on a shared player. Initialize
 * subscribes and then requests the clip; OnClipStateChanged stores it, and only then are there a
 * price, a length and something to play. RefreshStatus derives the locked, hot or bought look anew
 * from the managers on each call. Whether this message is playing isn't stored either: the
 * player's current clip is compared with the view's own. During playback a routine polls the
 * player, and a drag stops that routine until it ends.
 */
#include "game/Chat/ChatObjects/ChatAudioMessageView.h"

#include "engine/Ui/Arrival.h"
#include "engine/Ui/Fade.h"
#include "game/Chat/ChatObjects/AudioWaveAnimation.h"
#include "game/Chat/ChatObjects/MediaBuyButtons.h"
#include "game/Chat/ChatObjects/MediaLoadingView.h"
#include "game/Chat/ChatObjects/Waveform.h"
#include "game/Chat/ChatScreen.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/ComponentExtensions.h"
#include "game/Game.h"
#include "game/Managers/Audio/AudioManager.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/Player.h"
#include "game/Storage/Storage.h"
#include "game/UIElements/SoundPlayer.h"

#include <fmt/format.h>

REGISTER_COMPONENT(ChatAudioMessageView)

namespace {

constexpr double RefreshSeconds = 0.1;
constexpr float PlayingTurn = -90;

// Fractions are cut off, not rounded: 75.9 seconds give 01:15. There is no hour field, so an hour
// reads 60:00.
std::string FormatTime(double seconds) {
    const int whole = static_cast<int>(seconds);
    return fmt::format("{:02}:{:02}", whole / 60, whole % 60);
}

}  // namespace

void ChatAudioMessageView::OnCreate() {
    Super::OnCreate();
    _audioSourcePlayer = &Game::AudioManager()->GetAudioMessagesSourcePlayer();
    _mainButton->OnClick.Add(this, &ChatAudioMessageView::OnPlayButtonClick);
    _buyButtons->OnGems.Add(this, &ChatAudioMessageView::OnBuyWithGemsClick);
    _buyButtons->OnTickets.Add(this, &ChatAudioMessageView::OnBuyWithTicketsClick);
    _buyButtons->OnFree.Add(this, &ChatAudioMessageView::OnFreeUnlockButtonClick);
    _waveform->OnStartDragEvent.Add(this, &ChatAudioMessageView::OnStartDrag);
    _waveform->OnDragEvent.Add(this, &ChatAudioMessageView::OnDrag);
    _waveform->OnStopDragEvent.Add(this, &ChatAudioMessageView::OnStopDrag);
    _waveform->OnCancelDragEvent.Add(this, &ChatAudioMessageView::OnCancelDrag);
    _loading->OnReload().Add(this, [this] { _audioAsyncLoader->Request(_audioId); });
}

void ChatAudioMessageView::OnEnable() {
    // FollowPlayer starts its routine only while IsWorking() holds, so a view enabled again during
    // playback has to pick up the progress here.
    if (_clip) FollowPlayer();
}

void ChatAudioMessageView::Initialize(const std::string& audioId, CharacterInfo& chInfo,
                                      const AudioMessagesManager& audioMessagesManager,
                                      IAssetLoader<ClipPtr>& audioAsyncLoader, const PurchaseSourceInfo& sourceInfo) {
    _audioId = audioId;
    _chInfo = &chInfo;
    _audioMessagesManager = audioMessagesManager;
    _audioAsyncLoader = &audioAsyncLoader;
    _sourceInfo = sourceInfo;
    // Type and character are written after the copy, so they replace whatever the caller had put
    // there.
    _sourceInfo.Type = "voice_message";
    _sourceInfo.CopyCharacterInfo(chInfo);
    GetObject().SetName(audioId);

    Game::ChatsManager()->OnDataStateUpdated.Add(this, [this](ChatDataType type) {
        if (type == ChatDataType::AudioMessages) RefreshStatus();
    });
    Game::ChatsManager()->OnGoldenTicketChanged.Add(this, [this](const std::string&) { RefreshStatus(); });
    // Subscribed before the request, so that an answer raised within Request isn't missed.
    audioAsyncLoader.OnAssetLoadingStateChanged.Add(this, &ChatAudioMessageView::OnClipStateChanged);
    audioAsyncLoader.Request(audioId);
}

void ChatAudioMessageView::OnRelease() {
    Game::ChatsManager()->OnDataStateUpdated.RemoveAllOf(this);
    Game::ChatsManager()->OnGoldenTicketChanged.RemoveAllOf(this);
    if (_audioAsyncLoader) _audioAsyncLoader->OnAssetLoadingStateChanged.RemoveAllOf(this);
    // Releases a player still held by a drag, which would otherwise stay in its dragging pause for
    // the other messages. It may start the progress routine again, so that routine is stopped
    // afterwards.
    OnStopDrag();
    Routines::Stop(_progressRoutine);
    _clip = nullptr;
    BuyCallback = nullptr;
    Super::OnRelease();
}

BaseScreen* ChatAudioMessageView::GetCurrentScreen() const {
    return Game::ScreenManager()->FindScreen<ChatScreen>();
}

// --- What it shows ---------------------------------------------------------------------------------------------------

bool ChatAudioMessageView::IsBought() const {
    return !Game::ChatsManager()->IsAudioMessageNotBought(*_chInfo, _audioId);
}

MediaPrice ChatAudioMessageView::Price() const {
    // Needs a loaded clip. The length counts in whole seconds: 12.8 is priced as 12.
    return MediaPrice::Of(_audioMessagesManager.GetAudioMessageInfo(_audioId, static_cast<int>(_clip->Seconds())));
}

void ChatAudioMessageView::OnClipStateChanged(const std::string& audioId, LoadingState state, const ClipPtr& clip) {
    // The loader raises this again for every request of the same clip.
    if (audioId != _audioId || (clip && clip == _clip)) return;
    _loading->Show(state);
    // Stored before RefreshStatus, which asks for the price only when there is a clip. A null clip
    // gets this far too: it updates the loading view and removes the price, then the method ends.
    _clip = clip;
    RefreshStatus();
    if (!clip) return;
    _waveform->Draw(*clip);
    SetProgress(0);
    // Replaces the "00:00 / 01:15" that SetProgress has just written by the length alone, until
    // playback or a drag moves the progress.
    _timerText->SetText(FormatTime(clip->Seconds()));
    // Sets the right sign without a fade. FollowPlayer then also finds a clip that is already
    // playing, for instance when its view was built anew.
    ShowPlayOrPause(0);
    FollowPlayer();
}

void ChatAudioMessageView::SetWaveformColors(Color progressColor, Color animationColor) {
    _waveformProgressColor = progressColor;
    _waveAnimationColor = animationColor;
    // Before Initialize there is no character to ask about; the colours are kept for the first
    // refresh.
    if (_chInfo) RefreshStatus();
}

void ChatAudioMessageView::RefreshStatus() {
    const bool isBought = IsBought();
    const bool isHot = IsHot();
    const Color played = isHot ? _waveformProgressColorHotState : _waveformProgressColor;
    _strokeHotState->SetActive(isHot);
    _bottomGlow->SetActive(isHot && !isBought);
    _hotSign->SetActive(isHot && !isBought);
    _lockSign->SetActive(!isHot && !isBought);
    SetActive(_mainButton, isBought);
    _buttonBackground->SetColor(played);
    _waveform->SetProgressColor(played);
    _waveform->SetDefaultColor(isBought ? _waveformBoughtDefaultColor : _waveformNotBoughtDefaultColor);
    _waveform->SetCatchesTouches(isBought);
    _waveAnimation->SetColor(isHot ? _waveAnimationColorHotState : _waveAnimationColor);
    SetEmojiShown(isBought);
    _buttonsContainer->SetActive(!isBought);
    if (!isBought && _clip) _buyButtons->Show(Price(), Game::ChatsManager()->IsGoldenTicketPurchased(*_chInfo));
}

// --- Buying ----------------------------------------------------------------------------------------------------------

void ChatAudioMessageView::OnBuyWithGemsClick() {
    // A further click after the unlock must not charge again.
    if (IsBought()) return;
    Game::Storage()->SaveTogether([this] {
        if (Game::Player()->TryPurchaseWithGems(Price().Gems, GemsSpentReason::ChatAudioReveal, _sourceInfo,
                                                GetCurrentScreen(),
                                                {{"voice_message_id", _audioId}, {"is_hot", IsHot() ? 1 : 0}}))
            Unlock();
    });
}

void ChatAudioMessageView::OnBuyWithTicketsClick() {
    if (IsBought()) return;
    // Read once, so the event parameters and the amount spent agree.
    const MediaPrice price = Price();
    const auto parameters = AnalyticsController::CreateCharacterEventParameters(
        *_chInfo, {{"type", IsHot() ? "hot" : "base"},
                   {"price", price.Tickets},
                   {"voice_message_id", _audioId},
                   {"purchased_session_number", Game::ChatsManager()->GetCurrentSessionNumber(*_chInfo)}});
    Game::Storage()->SaveTogether([&] {
        if (Game::CurrenciesManager()->TrySpend(price.TicketsType, price.Tickets, _sourceInfo.Source, parameters, true,
                                                _sourceInfo))
            Unlock();
    });
}

void ChatAudioMessageView::OnFreeUnlockButtonClick() {
    if (IsBought()) return;
    Game::Storage()->SaveTogether([this] { Unlock(); });
    // The message is unlocked in either case; only an unlock with a golden ticket sends this
    // event.
    if (!Game::ChatsManager()->IsGoldenTicketPurchased(*_chInfo)) return;
    Game::AnalyticsController()->SendEvent(
        "open_voice_golden_ticket",
        {{"character_id", _chInfo->Id}, {"voice_message_id", _audioId}, {"is_hot", IsHot() ? 1 : 0}});
}

void ChatAudioMessageView::Unlock() {
    SoundPlayer::Play(SoundEffectEnum::PhotoUnblur);
    // The view shrinks, which may move the price of the next message under the finger.
    Arrival::Begin(*GetObject().Parent());
    // Nothing here refreshes the view directly. It relies on the ChatsManager events to which
    // Initialize subscribed.
    Game::ChatsManager()->BuyAudioMessage(*_chInfo, _audioId);
    if (BuyCallback) BuyCallback();
    Game::ChatsManager()->RegisterChatAction(IsHot() ? ChatActionType::HotVoiceMessageUnlocked
                                                     : ChatActionType::VoiceMessageUnlocked);
}

// --- Playing ---------------------------------------------------------------------------------------------------------

bool ChatAudioMessageView::IsInPlayer() const {
    // The check for a clip comes first, since a message not yet loaded would otherwise match a
    // player without a clip.
    return _clip && _audioSourcePlayer && _audioSourcePlayer->AudioSource().CurrentClip() == _clip;
}

bool ChatAudioMessageView::CurrentAudioIsPlaying() const {
    return IsInPlayer() && _audioSourcePlayer->CurrentState() == AudioSourcePlayer::State::Playing;
}

void ChatAudioMessageView::OnPlayButtonClick() {
    if (!_audioSourcePlayer) return;
    if (CurrentAudioIsPlaying()) {
        _audioSourcePlayer->Pause();
    } else {
        // Passes on the view's own progress, so the message continues where it was paused or
        // dragged to, even if another one has used the player since.
        _audioSourcePlayer->ChangeClip(_clip, 0, 0, _progress, false);
    }
    FollowPlayer();
}

void ChatAudioMessageView::FollowPlayer() {
    // Called after each change of playback; stopping the old routine first leaves at most one
    // running.
    Routines::Stop(_progressRoutine);
    _waveAnimation->ClearAmplitudes();
    ShowPlayOrPause(_mainButtonAnimationDuration);
    if (CurrentAudioIsPlaying() && IsWorking()) _progressRoutine = Run(RefreshWhilePlaying());
}

Routine ChatAudioMessageView::RefreshWhilePlaying() {
    // Checked again every 0.1 seconds, so the loop also ends when another message takes over the
    // player, of which this view gets no other notice.
    while (CurrentAudioIsPlaying()) {
        const Source& source = _audioSourcePlayer->AudioSource();
        // At 30 of 75 seconds the progress is 0.4 and the timer reads 00:30 / 01:15.
        SetProgress(static_cast<float>(source.Seconds() / _clip->Seconds()));
        _waveAnimation->Refresh(source);
        co_await Wait::Seconds(RefreshSeconds);
    }
    _waveAnimation->ClearAmplitudes();
    ShowPlayOrPause(_mainButtonAnimationDuration);
    // The last sample may lie just before the end, so a completed message is filled up here. A
    // paused or displaced one keeps its progress.
    if (IsInPlayer() && _audioSourcePlayer->IsCompleted()) SetProgress(1);
}

void ChatAudioMessageView::ShowPlayOrPause(double seconds) {
    const bool isPlaying = CurrentAudioIsPlaying();
    Object& signs = *_playCanvasGroup->GetObject().Parent();
    // Tweens of an earlier change are ended first, or after quick taps they would work against the
    // new ones.
    Tweens::KillOf(*_playCanvasGroup);
    Tweens::KillOf(*_pauseCanvasGroup);
    Tweens::KillOf(signs);
    Fade(*_playCanvasGroup, isPlaying ? 0.f : 1.f, seconds);
    Fade(*_pauseCanvasGroup, isPlaying ? 1.f : 0.f, seconds);
    Tweens::Turn(signs, isPlaying ? PlayingTurn : 0, seconds);
}

void ChatAudioMessageView::SetProgress(float value) {
    // A fraction of the length, from 0 to 1. Callers make sure that a clip is loaded, as the timer
    // needs its length.
    _progress = value;
    _waveform->SetProgress(value);
    _timerText->SetText(FormatTime(_clip->Seconds() * value) + " / " + FormatTime(_clip->Seconds()));
}

void ChatAudioMessageView::OnStartDrag(float position) {
    _progressBeforeDrag = _progress;
    if (CurrentAudioIsPlaying()) {
        // The routine would otherwise overwrite the dragged position with that of the player.
        Routines::Stop(_progressRoutine);
        _waveAnimation->ClearAmplitudes();
        _audioSourcePlayer->SetDraggingPauseState(true);
        _isHoldingPlayer = true;
    }
    OnDrag(position);
}

void ChatAudioMessageView::OnDrag(float position) {
    if (!_clip) return;
    SetProgress(position);
    // A message that wasn't playing only remembers the position; the next click on the play button
    // hands it to the player.
    if (_isHoldingPlayer) _audioSourcePlayer->SetProgress(position);
}

void ChatAudioMessageView::OnCancelDrag() {
    // Must come before OnStopDrag: while the player is still held, the old position is restored
    // there as well as in the bars.
    OnDrag(_progressBeforeDrag);
    OnStopDrag();
}

void ChatAudioMessageView::OnStopDrag() {
    // Clearing the flag while reading it makes repeated calls harmless, as when a drag ends and
    // the view is then disabled and released.
    if (!std::exchange(_isHoldingPlayer, false) || !_audioSourcePlayer) return;
    _audioSourcePlayer->SetDraggingPauseState(false);
    if (IsWorking()) FollowPlayer();
}
