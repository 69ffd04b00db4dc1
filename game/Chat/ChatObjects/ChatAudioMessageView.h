#pragma once

#include "engine/Sound/Clip.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/Plate.h"
#include "game/Chat/ChatObjects/ChatObject.h"
#include "game/Chat/MediaPrice.h"
#include "game/Helpers/AssetAsyncLoad/IAssetLoader.h"
#include "game/Purchases/PurchaseSourceInfo.h"

class AudioSourcePlayer;
class AudioWaveAnimation;
class BaseScreen;
class MediaBuyButtons;
class MediaLoadingView;
class Waveform;

/// A voice message. It is locked until it is bought; then it plays, and its bars can be dragged. Its price depends on
/// its length, so there is none until it is loaded. All voice messages share one player.
class ChatAudioMessageView : public ChatObject {
    COMPONENT(ChatAudioMessageView, ChatObject, _loading, _timerText, _strokeHotState, _bottomGlow, _hotSign, _lockSign,
              _buttonsContainer, _buyButtons, _waveAnimation, _waveAnimationColor, _waveAnimationColorHotState,
              _waveform, _waveformNotBoughtDefaultColor, _waveformBoughtDefaultColor, _waveformProgressColor,
              _waveformProgressColorHotState, _mainButton, _buttonBackground, _playCanvasGroup, _pauseCanvasGroup,
              _mainButtonAnimationDuration)

public:
    /// Called when the message is bought in this view.
    std::function<void()> BuyCallback;

    void Initialize(const std::string& audioId, CharacterInfo& chInfo, const AudioMessagesManager& audioMessagesManager,
                    IAssetLoader<ClipPtr>& audioAsyncLoader, const PurchaseSourceInfo& sourceInfo);
    /// Sets the theme's colours. A hot message keeps its own.
    void SetWaveformColors(Color progressColor, Color animationColor);
    bool CurrentAudioIsPlaying() const;
    float Progress() const { return _progress; }
    /// Null until it has been loaded.
    const ClipPtr& CurrentClip() const { return _clip; }
    void OnRelease() override;

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override { OnStopDrag(); }
    /// The screen on which the message is bought.
    virtual BaseScreen* GetCurrentScreen() const;

private:
    bool IsBought() const;
    bool IsHot() const { return _audioMessagesManager.IsHot(_audioId); }
    MediaPrice Price() const;
    void OnClipStateChanged(const std::string& audioId, LoadingState state, const ClipPtr& clip);
    void RefreshStatus();

    void OnBuyWithGemsClick();
    void OnBuyWithTicketsClick();
    void OnFreeUnlockButtonClick();
    void Unlock();

    bool IsInPlayer() const;
    void OnPlayButtonClick();
    void FollowPlayer();
    Routine RefreshWhilePlaying();
    void ShowPlayOrPause(double seconds);
    void SetProgress(float value);
    void OnStartDrag(float position);
    void OnDrag(float position);
    void OnStopDrag();
    void OnCancelDrag();

    Ref<MediaLoadingView> _loading;
    Ref<Label> _timerText;
    Ref<Object> _strokeHotState;
    Ref<Object> _bottomGlow;
    Ref<Object> _hotSign;
    Ref<Object> _lockSign;
    Ref<Object> _buttonsContainer;  ///< keeps its room while the price isn't known
    Ref<MediaBuyButtons> _buyButtons;
    Ref<AudioWaveAnimation> _waveAnimation;
    Color _waveAnimationColor;
    Color _waveAnimationColorHotState;
    Ref<Waveform> _waveform;
    Color _waveformNotBoughtDefaultColor;
    Color _waveformBoughtDefaultColor;
    Color _waveformProgressColor;
    Color _waveformProgressColorHotState;
    Ref<Button> _mainButton;
    Ref<Plate> _buttonBackground;
    Ref<CanvasGroup> _playCanvasGroup;
    Ref<CanvasGroup> _pauseCanvasGroup;
    double _mainButtonAnimationDuration = 0.2;

    std::string _audioId;
    Ref<CharacterInfo> _chInfo;
    AudioMessagesManager _audioMessagesManager;
    Ref<IAssetLoader<ClipPtr>> _audioAsyncLoader;
    PurchaseSourceInfo _sourceInfo;
    Ref<AudioSourcePlayer> _audioSourcePlayer;
    ClipPtr _clip;
    float _progress = 0;
    float _progressBeforeDrag = 0;
    bool _isHoldingPlayer = false;  ///< the player drags the bars of a message that was playing
    RoutineRef _progressRoutine;
};
