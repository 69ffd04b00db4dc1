#pragma once

#include <string>

/// A feature that has a source name of its own in analytics for the gems of its products.
struct IGemSource {
    virtual ~IGemSource() = default;
    virtual std::string Name() const = 0;
    virtual bool IsSourceForItem(const std::string& sku) const = 0;
};
