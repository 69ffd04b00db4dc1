/*
 * Moves the top edge of the chat list between two heights to hide or reveal the search field. Drag
 * events start the moves, and the field's opacity and the toggles are derived from the list's
 * position in every late update. While a move runs, _isUnfolded keeps its old value, and Settle
 * changes it at the end.
 */
#include "game/Tabs/ChatsTab/Components/SearchFolder/ChatSearchFolder.h"

#include "game/Tabs/ChatsTab/Components/ChatsTabPlatesRoot.h"

REGISTER_COMPONENT(ChatSearchFolder)

void ChatSearchFolder::OnCreate() {
    _chatsScrollRect->OnDragBegan.Add(this, [this](PointerEvent&) { _startedContentY = ContentY(); });
    _chatsScrollRect->OnDragged.Add(this, &ChatSearchFolder::OnChatScrollDragged);
    _chatsScrollRect->OnDragEnded.Add(this, &ChatSearchFolder::OnChatScrollDragEnded);
    _chatsTabPlatesRoot->OnLayoutUpdated.Add(this, &ChatSearchFolder::RefreshStateImmediately);
    Settle(_startsUnfolded);
}

float ChatSearchFolder::GetVerticalOffset() const {
    return _chatsTabPlatesRoot->GetVerticalOffset();
}

void ChatSearchFolder::RefreshStateImmediately() {
    SetTop(_isUnfolded ? UnfoldedSearchPosition() : FoldedSearchPosition());
}

void ChatSearchFolder::Settle(bool isUnfolded) {
    _isUnfolded = isUnfolded;
    RefreshStateImmediately();
}

void ChatSearchFolder::OnChatScrollDragged(PointerEvent&) {
    // Measured from where this drag began, and checked during the drag: from 100, the list folds
    // the field at 125. Unfolding waits for the release.
    if (_isUnfolded && !IsMoving() && ContentY() - _startedContentY >= _foldThreshold) Fold();
}

void ChatSearchFolder::OnChatScrollDragEnded(PointerEvent&) {
    if (!_isUnfolded && !IsMoving() && CalculateSearchBarVisibilityRatio() >= _unfoldThreshold)
        Unfold(_unfoldingDurationSeconds);
}

/// Scrolls the rows down by the height of the field, and then moves the top of the list there. The rows don't jump.
TweenRef ChatSearchFolder::Unfold(double seconds) {
    if (_move) _move->Kill(true);
    // Callers wait for the returned tween, so they get one that ends at once.
    if (_isUnfolded) return _move = Tweens::After(0, [] {});
    // The tween has to be the only one to move the content until it completes.
    _chatsScrollRect->SetEnabled(false);
    _move = Tweens::Value<float>(ContentY(), -SearchHeight(), seconds, [this](float y) { SetContentY(y); });
    return _move->SetEase(Ease::Out)->BindTo(*this)->OnComplete([this] {
        // With the default positions, the content goes from -154 to 0 while the top goes from 126
        // to 280, so a row keeps its place on the screen.
        SetContentY(0);
        Settle(true);
        _chatsScrollRect->SetEnabled(true);
    });
}

/// The rows stay in place while there are others above them. A gap above the first row would count as a drag, and
/// unfold the field again.
TweenRef ChatSearchFolder::Fold() {
    if (_move) _move->Kill(true);
    _move = Tweens::Value<float>(Top(), FoldedSearchPosition(), _foldingDurationSeconds, [this](float top) {
        // Must come before SetTop, because Top() has to give the old value here. With the top
        // going from 280 to 126, content at 200 ends at 46 and the rows stand still; content at 30
        // stops at 0, and the rows move up.
        SetContentY(std::max(ContentY() - (Top() - top), 0.f));
        SetTop(top);
    });
    return _move->BindTo(*this)->OnComplete([this] { Settle(false); });
}

void ChatSearchFolder::SetTop(float top) {
    Placement& place = _chatsRectTransform->Place();
    place.SetOffsets(place.OffsetMin(), {place.OffsetMax().X, -top});
}

float ChatSearchFolder::CalculateSearchBarVisibilityRatio() const {
    // Folded, the pull is measured: content at -77 of 154 gives 0.5. Unfolded, the top edge is: 77
    // above its unfolded place also gives 0.5. The result can leave the range 0 to 1.
    return _isUnfolded ? 1 - (UnfoldedSearchPosition() - Top()) / SearchHeight() : -ContentY() / SearchHeight();
}

void ChatSearchFolder::UpdateSearchBarVisibility() {
    const float shown = Clamp01(CalculateSearchBarVisibilityRatio());
    _searchCanvasGroup->SetAlpha(shown);
    _searchCanvasGroup->SetInteractable(shown > 0.001f);
    _searchCanvasGroup->SetCatchesTouches(shown > 0.001f);
    _searchCanvasGroup->Place().SetPosition({0, -GetVerticalOffset()});
    _toggles->Place().SetPosition({0, -GetVerticalOffset() - shown * SearchHeight()});
}
