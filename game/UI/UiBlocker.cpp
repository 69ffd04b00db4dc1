#include "game/UI/UiBlocker.h"

#include "game/Game.h"

#include <algorithm>

REGISTER_COMPONENT(UiBlocker)

UiBlocker::Holder::Holder(UiBlocker& blocker, std::optional<float> alpha) : _blocker(&blocker) {
    blocker.Block(_reference, alpha);
}

UiBlocker::Holder::~Holder() {
    if (_blocker) _blocker->Unblock(_reference);
}

void UiBlocker::OnCreate() {
    if (Game::Instance()) Game::Instance()->HandOut(*this);
    _image->GetObject().SetActive(false);
}

void UiBlocker::Block(const Referable& blockingReference, std::optional<float> alpha) {
    if (std::ranges::find(_blockingObjects, &blockingReference) == _blockingObjects.end())
        _blockingObjects.emplace_back(&blockingReference);
    if (_blockerActive) _image->SetAlpha(alpha.value_or(_defaultAlpha));
    Refresh();
}

void UiBlocker::Unblock(const Referable& blockingReference) {
    std::erase(_blockingObjects, &blockingReference);
    Refresh();
}

bool UiBlocker::IsBlockerActive() const {
    return _image->GetObject().IsActive();
}

void UiBlocker::OnUpdate() {
    if (IsBlockerActive()) Refresh();
}

void UiBlocker::Refresh() {
    std::erase_if(_blockingObjects, [](const auto& holder) { return !holder; });
    _image->GetObject().SetActive(_blockerActive && !_blockingObjects.empty());
}
