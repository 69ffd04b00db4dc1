#pragma once

#include "engine/Core/Event.h"

#include <string>

/// Something that the last session has left unfinished, and that is brought to its end before anybody greets the
/// player.
class IStartGameProcess {
public:
    virtual ~IStartGameProcess() = default;

    /// The greeting of the same name is left out after it.
    virtual std::string Id() const = 0;
    virtual bool IsNeedToAwait() const = 0;
    virtual void StartProcess() = 0;

    /// May come inside of `StartProcess`.
    Event<> OnComplete;
};
