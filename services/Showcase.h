#pragma once

#include "services/Delegate.h"
#include "services/Slot.h"

#include <functional>
#include <memory>

class IKVODShowcaseDelegate {
public:
    virtual ~IKVODShowcaseDelegate() = default;
    /// Called on the main thread.
    virtual void OnReceiveNewShowcaseContent(int numberOfNewEvents) = 0;
};

/// The publisher's page of its other games.
class KVODShowcase {
public:
    virtual ~KVODShowcase() = default;
    virtual void SetDelegate(Delegate<IKVODShowcaseDelegate> delegate) = 0;
    /// The completion, which may be empty, is called when the page was closed.
    virtual void Present(std::function<void()> completion) = 0;
};

/// There are no other games: the page says so, and there is never new content.
class LocalShowcase {
public:
    /// Set by the game, which shows the page. Without it the page ends at once.
    static inline std::function<void(std::function<void()> onClosed)> Lent;

    static void Present(std::function<void()> completion) { Lent ? Lent(std::move(completion)) : completion(); }
};

namespace Services {

inline KVODShowcase& Showcase() {
    return Get<KVODShowcase>();
}

}  // namespace Services
