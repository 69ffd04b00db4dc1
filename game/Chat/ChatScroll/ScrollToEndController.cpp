/*
 * Shows a jump button from the scroll events of the list and hides it again near the end. Each
 * event compares the last visible index with the one kept from the event before, which gives the
 * direction.
 */
#include "game/Chat/ChatScroll/ScrollToEndController.h"

#include "game/Chat/ChatScroll/ChatScrollController.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(ScrollToEndController)

void ScrollToEndController::OnCreate() {
    _scrollToEndButton->GetObject().SetActive(false);
}

void ScrollToEndController::Init(ChatScrollController& chatScrollController) {
    if (_chatScrollController) return Tirvo::LogError("Init was called multiple times", LogChannel);
    _chatScrollController = &chatScrollController;
    _scrollToEndButton->OnClick.Add(&chatScrollController, &ChatScrollController::JumpToEnd);
    chatScrollController.OnScrollPositionChanged.Add(this, &ScrollToEndController::UpdateScrollToHeadButton);
    chatScrollController.OnJumpedToEnd.Add(this, &ScrollToEndController::UpdateScrollToHeadButton);
    chatScrollController.OnScrollStateChanged.Add(this, [this](ChatScrollState state) {
        _scrollToEndButton->SetInteractable(state != ChatScrollState::ScrollToIndex);
    });
}

void ScrollToEndController::UpdateScrollToHeadButton() {
    const std::optional<int> last = _chatScrollController->TryGetVisibleLastIndex();
    if (!last) return;
    const int before = std::exchange(_cachedVisibleLastIndex, *last);
    const bool isFarUp = _chatScrollController->LastViewDataIndex() - *last >= _messagesFromHeadToShowScrollButton;
    // With the default of 10 and a last index of 49, 39 is far up and 40 isn't. Far up with an
    // unchanged index, the button keeps its state, so small moves within one message don't make it
    // flicker.
    if (!isFarUp || *last != before) _scrollToEndButton->GetObject().SetActive(isFarUp && *last > before);
}
