#pragma once

#include "game/Storage/MultipleItemsStorageBase.h"

/// Items that belong to this device alone.
class LocalStorage final : public MultipleItemsStorageBase {
public:
    explicit LocalStorage(std::filesystem::path folder) : MultipleItemsStorageBase(std::move(folder)) { Load(); }

protected:
    std::string FileName() const override { return "local"; }
};
