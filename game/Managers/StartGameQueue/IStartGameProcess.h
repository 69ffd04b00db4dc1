#pragma once

#include "engine/Core/Event.h"

#include <string>

/// A process that the last session has left unfinished, for example a card game. It is continued before the greetings.
class IStartGameProcess {
public:
    virtual ~IStartGameProcess() = default;

    /// The greeting with this id is skipped afterwards.
    virtual std::string Id() const = 0;
    virtual bool IsNeedToAwait() const = 0;
    virtual void StartProcess() = 0;

    /// May be raised within `StartProcess`.
    Event<> OnComplete;
};
