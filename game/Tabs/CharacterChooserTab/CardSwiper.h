#pragma once

#include "engine/Core/Task.h"
#include "engine/Motion/Tween.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Pointer.h"
#include "game/AssetBundles/LoadingState.h"

#include <optional>

class CharacterInfo;
class ISwipeableObject;
class Spinner;

enum class CardChoose { Decline = 0, Approve = 1 };

/// One card of the deck tab. It follows the finger and tilts. When released, it flies off or returns to its place.
/// It changes nothing in the deck but raises `OnChoose`. Before that it handles likes of cards that have a price.
class CardSwiper : public Component, public DragListener, public ClickListener {
    COMPONENT(CardSwiper, Component, _errorGraphic, _contentGraphic, _declineGraphic, _approveGraphic, _idleGraphic,
              _spinner, _deltaSwipeForChoose)

public:
    static constexpr double FlySeconds = 0.5;

    /// Called once, right after creation. The caller unloads the character when the card leaves the deck.
    void Setup(ISwipeableObject& info);
    ISwipeableObject& Card() const { return *_info; }
    LoadingState State() const { return _state; }

    /// Does the same as a swipe.
    void Choose(CardChoose choice);
    /// Returns the card to its place, even while it flies.
    void ResetCard();
    bool IsDraggable() const;
    bool IsDragging() const { return _isDragging; }
    void SetInteractable(bool isInteractable) { _isInteractable = isInteractable; }
    /// The top card is raised. Cards below it are a little smaller.
    void SetRaised(bool isRaised);
    /// For a card with a price: until that can have been read, a swipe to the right only brings the card back.
    void HoldApproval();

    /// Before the card flies off, and after that.
    Event<CardSwiper&, CardChoose> OnChoose;
    Event<CardSwiper&, CardChoose> OnChooseComplete;
    Event<ISwipeableObject&> OnSwipeableObjectSet;
    Event<LoadingState> OnStateChange;
    Event<> OnDragBegin;
    /// After the choice, if there was one.
    Event<> OnDragEnd;
    Event<> OnClick;
    Event<> OnPositionReset;

    void OnBeginDrag(PointerEvent& event) override;
    void OnDrag(PointerEvent& event) override;
    void OnEndDrag(PointerEvent& event) override;
    void OnPointerClick(PointerEvent& event) override;

protected:
    void OnCreate() override;

private:
    Task<> LoadInfo();
    void FollowInfo();
    void ShowError() { SetState(LoadingState::Error); }
    void SetState(LoadingState state);
    void UpdateCardPosition(Vec2 offset);
    void ResetPosition();
    void StopMoving();
    void Approve();
    bool IsApprovalTaken();
    bool TryPayForBlindDate();
    void DoChoose(CardChoose choice);

    Ref<CanvasGroup> _errorGraphic;
    Ref<CanvasGroup> _contentGraphic;  ///< hidden until the character is loaded
    Ref<CanvasGroup> _declineGraphic;
    Ref<CanvasGroup> _approveGraphic;
    Ref<CanvasGroup> _idleGraphic;  ///< fades out as one of the two fades in
    Ref<Spinner> _spinner;
    float _deltaSwipeForChoose = 100;

    Ref<ISwipeableObject> _info;
    LoadingState _state = LoadingState::None;
    Vec2 _startPos;
    Vec2 _startDragPos;
    Vec2 _offset;
    bool _isInteractable = true;
    bool _isDragging = false;
    bool _isFlying = false;
    std::optional<bool> _isRaised;
    TweenRef _move;
    TweenRef _rise;
};
