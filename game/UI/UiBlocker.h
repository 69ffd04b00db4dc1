#pragma once

#include "engine/Ui/CanvasGroup.h"

#include <optional>
#include <vector>

/// Covers the whole screen while something runs for which the player has to wait. It stays until everybody who holds it
/// has let go, or is gone. It steps aside for a screen or popup that opens meanwhile: that may be the very question for
/// whose answer the holder waits.
///
///     const auto hold = Game::UIBlocker()->Hold();     // as long as this variable lives
///     co_await _bank->Buy(item);
class UiBlocker : public Component {
    COMPONENT(UiBlocker, Component, _image, _notice, _blockerActive, _defaultAlpha)

public:
    /// Lets go when it leaves, also with an error.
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

    /// 0 catches touches without being seen. Blocking twice with the same reference counts once.
    void Block(const Referable& blockingReference, std::optional<float> alpha = {});
    void Unblock(const Referable& blockingReference);
    /// Somebody holds it, even if it has stepped aside.
    bool IsBlockerActive() const;

protected:
    void OnCreate() override;
    void OnUpdate() override;

private:
    struct Blocking {
        Ref<const Referable> Reference;
        std::vector<Ref<const Referable>> Screens;  ///< those that were open when it began
        bool CoversTopScreen() const;
    };

    void Refresh();
    void DimSoon();
    void ShowNotice(bool isShown);

    Ref<CanvasGroup> _image;
    Ref<CanvasGroup> _notice;    ///< may be missing
    bool _blockerActive = true;  ///< off: it is never shown
    float _defaultAlpha = 0.8f;
    std::vector<Blocking> _blockingObjects;
};
