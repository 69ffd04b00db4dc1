#pragma once

#include "engine/Ui/CanvasGroup.h"

#include <optional>
#include <vector>

/// Covers the whole screen and blocks touches during a wait. It stays until every reference that blocks it has
/// unblocked it or was destroyed. A screen or popup that opens meanwhile isn't covered, because the wait may depend on
/// the player's answer there.
///
///     const auto hold = Game::UIBlocker()->Hold();     // as long as this variable lives
///     co_await _bank->Buy(item);
class UiBlocker : public Component {
    COMPONENT(UiBlocker, Component, _image, _notice, _blockerActive, _defaultAlpha)

public:
    /// Unblocks when it is destroyed, also after an exception.
    class Holder {
    public:
        Holder(UiBlocker& blocker, std::optional<float> alpha);
        Holder(const Holder&) = delete;
        ~Holder();

    private:
        Referable _reference;
        Ref<UiBlocker> _blocker;
    };
    [[nodiscard]] Holder Hold(std::optional<float> alpha = {}) { return {*this, alpha}; }

    /// An alpha of 0 blocks touches invisibly. Blocking twice with the same reference counts once.
    void Block(const Referable& blockingReference, std::optional<float> alpha = {});
    void Unblock(const Referable& blockingReference);
    /// Also true while the blocker is hidden for a newer screen.
    bool IsBlockerActive() const;

protected:
    void OnCreate() override;
    void OnUpdate() override;

private:
    struct Blocking {
        Ref<const Referable> Reference;
        std::vector<Ref<const Referable>> Screens;  ///< the screens that were open when the blocking began
        bool CoversTopScreen() const;
    };

    void Refresh();
    void DimSoon();
    void ShowNotice(bool isShown);

    Ref<CanvasGroup> _image;
    Ref<CanvasGroup> _notice;    ///< optional
    bool _blockerActive = true;  ///< false: the blocker is never shown
    float _defaultAlpha = 0.8f;
    std::vector<Blocking> _blockingObjects;
};
