#pragma once

#include "services/Delegate.h"
#include "services/Slot.h"

#include <functional>
#include <memory>

class IKVODShowcaseDelegate {
public:
    virtual ~IKVODShowcaseDelegate() = default;
    /// On the main thread.
    virtual void OnReceiveNewShowcaseContent(int numberOfNewEvents) = 0;
};

/// The publisher's page of its other games.
class KVODShowcase {
public:
    virtual ~KVODShowcase() = default;
    virtual void SetDelegate(Delegate<IKVODShowcaseDelegate> delegate) = 0;
    /// The completion, which may be empty, is called when the page has gone.
    virtual void Present(std::function<void()> completion) = 0;
};

/// There are no other games: the page says so, and never has news.
class LocalShowcase {
public:
    /// The game lends its window. Without one the page is over at once.
    static inline std::function<void(std::function<void()> onClosed)> Lent;

    static void Present(std::function<void()> completion) { Lent ? Lent(std::move(completion)) : completion(); }
};

namespace Services {

inline KVODShowcase& Showcase() {
    return Get<KVODShowcase>();
}

}  // namespace Services
