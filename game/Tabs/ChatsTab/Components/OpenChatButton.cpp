/*
 * Shows one chat as a row and turns taps and sideways drags into events with the character's id.
 * Rows are reused: a setup drops the old binding, binds the new character and puts the row at
 * rest, while later status changes update only the data and leave a pulled row where it is. A drag
 * moves the content by an offset, which also decides the side buttons and the background. On
 * release, the offset picks one of three states, and a tween moves the row there. In tutorial mode
 * the player's taps and drags have no effect.
 */
#include "game/Tabs/ChatsTab/Components/OpenChatButton.h"

#include "engine/Ui/ScrollView.h"
#include "game/Chat/MediaMessageHelper.h"
#include "game/Cutscene/CutsceneManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Tabs/ChatsTab/Components/PinButton.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"
#include "game/UIElements/Chat/ChatMediaMessageView.h"
#include "game/UIElements/People/CharacterNameField.h"
#include "game/UIElements/People/CharacterTypeBackground.h"
#include "game/UIElements/People/OnlineIndicator.h"

REGISTER_COMPONENT(OpenChatButton)

void OpenChatButton::OnCreate() {
    // The initial look of the text is the default one. It has to be saved before `ShowPreview`
    // first changes it.
    _defaultFont = _lastMessage->Font();
    _defaultColor = _lastMessage->GetColor();
    _button->OnClick.Add(this, [this] { Tell(OnClick); });
    _iconButton->OnClick.Add(this, [this] { Tell(OnIconClick); });
    _pinButton->OnClick.Add(this, [this] { RestAndTell(OnPinToggleRequest); });
    _unmatchButton->OnClick.Add(this, [this] { RestAndTell(OnUnmatchRequest); });
}

void OpenChatButton::OnDisable() {
    // A disabled row no longer follows its chat. `SetupChatButton` binds it again.
    Unbind();
}

void OpenChatButton::Unbind() {
    if (_nameField) _nameField->Release();
    Game::ChatsManager()->OnChatStatusChanged.RemoveAllOf(this);
}

std::string OpenChatButton::CharacterId() const {
    return _info ? _info->Id : "";
}

void OpenChatButton::Tell(Event<const std::string&>& event) {
    if (!_isTutorialMode) event(CharacterId());
}

void OpenChatButton::RestAndTell(Event<const std::string&>& event) {
    if (_isTutorialMode) return;
    // The row goes back to rest before the event, because a handler may rebuild the list and give
    // this row to another character.
    ResetState();
    Tell(event);
}

void OpenChatButton::SetupChatButton(CharacterInfo& character) {
    // Without this, a reused row would subscribe once more with each character.
    Unbind();
    _info = &character;
    _icon->SetupIcon(character);
    _nameField->Init(character);
    Game::ChatsManager()->OnChatStatusChanged.Add(this, &OpenChatButton::UpdateButtonData);
    UpdateButtonData();
    // Returns at once, without a tween, or the new character would appear with the row still
    // pulled aside for the last one.
    ResetState();
}

void OpenChatButton::UpdateButtonData() {
    if (!_info) return;
    using enum StoryState;
    const ChatsManager& chats = *Game::ChatsManager();
    const StoryState state = chats.GetStoryState(*_info);
    // The state can be unknown because the manifests of the character's dates haven't been read since the start.
    if (state == Unknown) Game::CutsceneManager()->ProcessCutsceneManifests(*_info);
    const bool isRead = chats.IsLastMessageRead(*_info);
    // Each of these markers belongs to one state, so at most one of the six is visible, and a read
    // last message shows none. The pin marker is independent of them.
    _blowAKiss->SetActive(state == BlowKiss);
    _cutsceneButton->SetActive(state == Cutscene);
    _paidSessionButton->SetActive(state == NextSessionPaid);
    _completedMarker->SetActive(state == Completed);
    _unreadMessageMarker->SetActive(state == LastMessage && !isRead);
    _unknownStateMarker->SetActive(state == Unknown);
    _pinMarker->SetActive(chats.IsPinned(*_info));

    const float alpha = state == Completed ? _completedStateAlpha : 1;
    _nameField->SetAlpha(alpha);
    _iconButton->Get<CanvasGroup>()->SetAlpha(alpha);
    ShowPreview(state, state == LastMessage && !isRead);

    Placement& text = _textContainer->Place();
    // A chat that is unread or of unknown state takes the other margin. Offsets count from the
    // right edge, so a margin of 40 becomes -40. The left and vertical offsets stay as they are.
    const float margin = isRead && state != Unknown ? _rightMargin : _rightMarginWithUnreadMessages;
    text.SetOffsets(text.OffsetMin(), {-margin, text.OffsetMax().Y});

    _characterTypeBackground->UpdateState(*_info);
    _onlineIndicator->UpdateState(*_info);
    _pinButton->UpdateState(*_info);
}

/// A chat that waits for a kiss, a date or a payment has no preview. Its marker has a text of its own.
void OpenChatButton::ShowPreview(StoryState state, bool isUnread) {
    using enum StoryState;
    std::string text;
    if (state == Unknown) text = Localize("chat_status_update");
    if (state == Completed) text = Localize("end_title");
    if (state == LastMessage) text = Game::ChatsManager()->GetCharacterLastMessage(*_info);
    if (state == LastMessage && text.empty()) text = Localize("match_say_hello");

    // Only a last message can be media. In the states without a preview the text is empty, and
    // both views are hidden.
    const bool isMedia = state == LastMessage && MediaMessageHelper::IsMediaMessage(text);
    _mediaMessageView->GetObject().SetActive(isMedia);
    _lastMessage->GetObject().SetActive(!isMedia && !text.empty());
    const Color color = state == Unknown ? _updateColor : isUnread ? _boldColor : _defaultColor;
    const TextStyle& font = isUnread || state == Unknown ? _boldFont : _defaultFont;
    _mediaMessageView->SetColor(color);
    _mediaMessageView->SetFont(font);
    if (isMedia) return _mediaMessageView->Init(text);
    _lastMessage->SetText(text);
    _lastMessage->SetFont(font);
    _lastMessage->SetColor(color);
}

void OpenChatButton::OnBeginDrag(PointerEvent& event) {
    if (_isTutorialMode) return;
    const Vec2 way = event.Position - event.Pressed;
    // The longer direction wins: a way of (30, 12) grips the row, while (12, 30) or an exact
    // diagonal goes to the list.
    if (std::abs(way.X) > std::abs(way.Y)) {
        Tweens::KillOf(*this);
        // Keeps the distance between pointer and row, so that the row doesn't jump. With the
        // pointer at 300 and the offset at 40, the grip is 260, and moving to 320 gives 60. The
        // tween is stopped first, as it would go on changing the offset.
        _grip = event.Position.X - Offset();
        return;
    }
    ResetStateWithAnimation();
    // Told for a scroll too, so that the list puts back another row that is still pulled aside.
    Tell(OnStateChange);
    if (Object* list = ScrollView::FindTaker(GetObject(), way)) event.HandOver(*list);
}

void OpenChatButton::OnDrag(PointerEvent& event) {
    if (!_grip) return;
    SetOffset(std::clamp(event.Position.X - *_grip, _scrollRectMinPositionForUnmatch, _scrollRectMaxPositionForPin));
}

void OpenChatButton::OnEndDrag(PointerEvent&) {
    // There is no grip after a vertical start, or when `ResetState` has put the row at rest during
    // the drag. The state then stays as it is.
    if (!std::exchange(_grip, std::nullopt)) return;
    using enum ButtonState;
    // With thresholds of 80 and -80, an offset of 90 gives Pin, -100 gives Unmatch, and exactly 80
    // falls back to Normal.
    SwitchState(Offset() > _pinThreshold ? Pin : Offset() < _unmatchThreshold ? Unmatch : Normal);
    Tell(OnStateChange);
}

void OpenChatButton::SwitchState(ButtonState state) {
    _state = state;
    if (state == ButtonState::Normal) MoveButtonToOrigin(_stateSwitchTweenSeconds);
    if (state == ButtonState::Pin) MoveButtonToPinPosition(_stateSwitchTweenSeconds);
    if (state == ButtonState::Unmatch) MoveButtonToUnmatchPosition(_stateSwitchTweenSeconds);
}

void OpenChatButton::ResetState() {
    _state = ButtonState::Normal;
    _grip.reset();
    Tweens::KillOf(*this);
    SetOffset(0);
}

TweenRef OpenChatButton::MoveButtonTo(float x, double seconds) {
    // Two tweens would fight over the offset. The new one starts from the current offset, so an
    // interrupted move goes on without a jump.
    Tweens::KillOf(*this);
    return Tweens::Value<float>(Offset(), x, seconds, [this](float now) { SetOffset(now); })
        ->SetEase(Ease::Out)
        ->BindTo(*this)
        ->SetTarget(*this);
}

void OpenChatButton::SetOffset(float x) {
    _content->Place().SetPosition({x, 0});
    _pinButton->GetObject().SetActive(x > 0);
    _unmatchButton->GetObject().SetActive(x < 0);
    // The pin threshold is the scale for both directions, and must not be 0. If it is 80, an
    // offset of 40 or -40 gives half the pulled colour, and from 80 on the colour is full.
    const float pulled = Clamp01(std::abs(x) / _pinThreshold);
    _buttonBackground->SetColor(Mix(_backgroundDefaultColor, _backgroundPulledColor, pulled));
}
