#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/ScrollView.h"

class ChatsTabPlatesRoot;

/// Keeps the search field folded away above the chats. Pulling the list down past its top unfolds it, scrolling on
/// folds it again.
class ChatSearchFolder : public Component {
    COMPONENT(ChatSearchFolder, Component, _chatsRectTransform, _chatsScrollRect, _searchCanvasGroup, _toggles,
              _chatsTabPlatesRoot, _startsUnfolded, _unfoldedSearchPosition, _unfoldingDurationSeconds,
              _unfoldThreshold, _foldedSearchPosition, _foldingDurationSeconds, _foldThreshold)

public:
    bool IsUnfolded() const { return _isUnfolded; }

    void RefreshStateImmediately();
    TweenRef UnfoldForHint(double seconds) { return Unfold(seconds); }
    TweenRef FoldForHint() { return Fold(); }

    /// How far below its parent's top the list begins.
    float UnfoldedSearchPosition() const { return _unfoldedSearchPosition + GetVerticalOffset(); }
    float FoldedSearchPosition() const { return _foldedSearchPosition + GetVerticalOffset(); }
    float GetVerticalOffset() const;

protected:
    void OnCreate() override;
    void OnLateUpdate() override { UpdateSearchBarVisibility(); }

private:
    void OnChatScrollDragged(PointerEvent&);
    void OnChatScrollDragEnded(PointerEvent&);
    TweenRef Unfold(double seconds);
    TweenRef Fold();
    bool IsMoving() const { return _move && !_move->IsOver(); }
    void Settle(bool isUnfolded);

    float CalculateSearchBarVisibilityRatio() const;
    void UpdateSearchBarVisibility();
    float SearchHeight() const { return std::abs(_unfoldedSearchPosition - _foldedSearchPosition); }
    float Top() const { return -_chatsRectTransform->Place().OffsetMax().Y; }
    void SetTop(float top);
    /// Negative while the list is pulled down.
    float ContentY() const { return _chatsScrollRect->Content().Place().Position().Y; }
    void SetContentY(float y) { _chatsScrollRect->SetContentPosition({0, y}); }

    Ref<Object> _chatsRectTransform;
    Ref<ScrollView> _chatsScrollRect;
    Ref<CanvasGroup> _searchCanvasGroup;
    Ref<Object> _toggles;  ///< cover the folded field, and move down when it unfolds
    Ref<ChatsTabPlatesRoot> _chatsTabPlatesRoot;
    bool _startsUnfolded = false;
    float _unfoldedSearchPosition = 280;
    double _unfoldingDurationSeconds = 0.3;
    float _unfoldThreshold = 0.6f;  ///< of the field's height
    float _foldedSearchPosition = 126;
    double _foldingDurationSeconds = 0.2;
    float _foldThreshold = 25;

    bool _isUnfolded = false;
    float _startedContentY = 0;
    TweenRef _move;
};
