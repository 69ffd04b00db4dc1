#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Label.h"

class CharacterInfo;
class CharacterNameField;
class CharacterTypeBackground;
class ChatMediaMessageView;
class LoadableIcon;
class OnlineIndicator;
class PinButton;
enum class StoryState;

/// One row of the chat list: a face, a name, and the last message or what the chat waits for. Dragged to the right it
/// shows "Pin", to the left "Unmatch".
class OpenChatButton : public Component, public DragListener {
    COMPONENT(OpenChatButton, Component, _content, _button, _buttonBackground, _icon, _iconButton, _nameField,
              _lastMessage, _mediaMessageView, _blowAKiss, _cutsceneButton, _paidSessionButton, _completedMarker,
              _textContainer, _unreadMessageMarker, _unknownStateMarker, _pinMarker, _characterTypeBackground,
              _onlineIndicator, _rightMargin, _rightMarginWithUnreadMessages, _completedStateAlpha,
              _backgroundDefaultColor, _backgroundPulledColor, _boldFont, _boldColor, _updateColor, _pinButton,
              _unmatchButton, _pinThreshold, _scrollRectMaxPositionForPin, _unmatchThreshold,
              _scrollRectMinPositionForUnmatch, _stateSwitchTweenSeconds)

public:
    enum class ButtonState { Normal = 0, Pin = 1, Unmatch = 2 };

    /// All carry the character's id.
    Event<const std::string&> OnClick, OnIconClick, OnPinToggleRequest, OnUnmatchRequest;
    /// A drag on this row has ended, or has gone to the list.
    Event<const std::string&> OnStateChange;

    void SetupChatButton(CharacterInfo& character);
    void UpdateButtonData();
    /// Empty while the row has no character.
    std::string CharacterId() const;

    ButtonState State() const { return _state; }
    void SwitchState(ButtonState state);
    void ResetState();
    void ResetStateWithAnimation() { SwitchState(ButtonState::Normal); }

    /// While it is on, a hint moves the row, and taps and drags do nothing.
    void SetTutorialMode(bool isOn) { _isTutorialMode = isOn; }
    TweenRef MoveButtonToPinPosition(double seconds) { return MoveButtonTo(_scrollRectMaxPositionForPin, seconds); }
    TweenRef MoveButtonToUnmatchPosition(double seconds) {
        return MoveButtonTo(_scrollRectMinPositionForUnmatch, seconds);
    }
    TweenRef MoveButtonToOrigin(double seconds) { return MoveButtonTo(0, seconds); }
    TweenRef MoveButtonTo(float x, double seconds);
    float Offset() const { return _content->Place().Position().X; }

    void OnBeginDrag(PointerEvent& event) override;
    void OnDrag(PointerEvent& event) override;
    void OnEndDrag(PointerEvent& event) override;

protected:
    void OnCreate() override;
    /// The row has gone back to the list's pool.
    void OnDisable() override;

private:
    void Unbind();
    void ShowPreview(StoryState state, bool isUnread);
    void SetOffset(float x);
    void Tell(Event<const std::string&>& event);
    void RestAndTell(Event<const std::string&>& event);

    Ref<Object> _content;  ///< the part that is dragged
    Ref<Button> _button;
    Ref<Graphic> _buttonBackground;
    Ref<LoadableIcon> _icon;
    Ref<Button> _iconButton;
    Ref<CharacterNameField> _nameField;
    Ref<Label> _lastMessage;
    Ref<ChatMediaMessageView> _mediaMessageView;
    Ref<Object> _blowAKiss;
    Ref<Object> _cutsceneButton;
    Ref<Object> _paidSessionButton;
    Ref<Object> _completedMarker;
    Ref<Object> _textContainer;
    Ref<Object> _unreadMessageMarker;
    Ref<Object> _unknownStateMarker;
    Ref<Object> _pinMarker;
    Ref<CharacterTypeBackground> _characterTypeBackground;
    Ref<OnlineIndicator> _onlineIndicator;
    float _rightMargin = 120;
    float _rightMarginWithUnreadMessages = 200;
    float _completedStateAlpha = 0.6f;
    Color _backgroundDefaultColor;
    Color _backgroundPulledColor;
    TextStyle _boldFont;
    Color _boldColor;
    Color _updateColor;

    Ref<PinButton> _pinButton;
    Ref<Button> _unmatchButton;
    float _pinThreshold = 150;
    float _scrollRectMaxPositionForPin = 268;
    float _unmatchThreshold = -150;
    float _scrollRectMinPositionForUnmatch = -268;
    double _stateSwitchTweenSeconds = 0.5;

    Ref<CharacterInfo> _info;
    TextStyle _defaultFont;
    Color _defaultColor;
    ButtonState _state = ButtonState::Normal;
    std::optional<float> _grip;  ///< the distance between the finger and the row during a drag
    bool _isTutorialMode = false;
};
