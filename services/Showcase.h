#pragma once

#include "engine/Core/Event.h"

#include <memory>

/// The publisher's page of its other games. It may answer on any thread.
class KVODShowcase {
public:
    virtual ~KVODShowcase() = default;
    /// The completion, which may be empty, is called when the page has gone.
    virtual void Present(std::function<void()> completion) = 0;

    /// With the number of new things on the page.
    Event<int> OnReceiveNewShowcaseContent;
};

/// There are no other games: the page says so, and never has news.
class LocalShowcase : public KVODShowcase {
public:
    /// The game lends its window. Without one the page is over at once.
    static inline std::function<void(std::function<void()> onClosed)> Lent;

    void Present(std::function<void()> completion) override {
        if (!completion) completion = [] {};
        Lent ? Lent(std::move(completion)) : completion();
    }
};

namespace Services {

KVODShowcase& Showcase();
void Use(std::shared_ptr<KVODShowcase> service);

}  // namespace Services
