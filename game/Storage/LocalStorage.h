#pragma once

#include "game/Storage/MultipleItemsStorageBase.h"

/// The items that stay on this device.
class LocalStorage final : public MultipleItemsStorageBase {
public:
    explicit LocalStorage(std::filesystem::path folder) : MultipleItemsStorageBase(std::move(folder)) { Load(); }

protected:
    std::string FileName() const override { return "local"; }
};
