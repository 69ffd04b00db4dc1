#pragma once

#include <string>
#include <vector>

/// Is told which saved items have changed, and uploads them.
class ISynchronization {
public:
    virtual ~ISynchronization() = default;
    /// Important changes are uploaded at once, others within seconds. Chat histories are only uploaded when `keys` has
    /// them.
    virtual void RequireSynchronization(bool important, const std::vector<std::string>& keys) = 0;
};
