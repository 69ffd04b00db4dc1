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

/// One card on the table. It follows the finger, tilts, and flies off or lies back when it is let go.
/// It changes nothing in the deck: it tells what was chosen. A yes to a card that has a price is dealt with here first.
class CardSwiper : public Component, public DragListener, public ClickListener {
    COMPONENT(CardSwiper, Component, _errorGraphic, _contentGraphic, _declineGraphic, _approveGraphic, _idleGraphic,
              _spinner, _deltaSwipeForChoose)

public:
    static constexpr double FlySeconds = 0.5;

    /// Once, right after creation. The caller unloads the character when the card leaves the deck.
    void Setup(ISwipeableObject& info);
    ISwipeableObject& Card() const { return *_info; }
    LoadingState State() const { return _state; }

    /// As if it had been swiped.
    void Choose(CardChoose choice);
    /// Back to its place, also out of a flight.
    void ResetCard();
    bool IsDraggable() const;
    bool IsDragging() const { return _isDragging; }
    void SetInteractable(bool isInteractable) { _isInteractable = isInteractable; }
    /// Below another one it lies a little further away.
    void SetRaised(bool isRaised);

    /// Before it flies, and when it has gone.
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
    Ref<CanvasGroup> _contentGraphic;  ///< hidden until all is loaded
    Ref<CanvasGroup> _declineGraphic;
    Ref<CanvasGroup> _approveGraphic;
    Ref<CanvasGroup> _idleGraphic;  ///< goes as one of the two comes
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
