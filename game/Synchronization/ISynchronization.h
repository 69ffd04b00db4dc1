#pragma once

#include <string>
#include <vector>

/// Hears that saved items have changed and should travel to the server.
class ISynchronization {
public:
    virtual ~ISynchronization() = default;
    /// An important change goes at once, others within seconds. Chat histories travel only when their keys are named.
    virtual void RequireSynchronization(bool important, const std::vector<std::string>& keys) = 0;
};
