#pragma once

#include "engine/Core/Task.h"
#include "services/Slot.h"

#include <cstdint>
#include <filesystem>
#include <memory>
#include <string>
#include <vector>

/// Hands something to the player's other apps.
class Sharing {
public:
    struct Content {
        std::string Text;
        std::vector<std::uint8_t> Jpeg;  ///< may be empty
    };
    struct Result {
        bool IsCancelled = false;
        std::string SavedIn;  ///< a folder, on a machine that has no other apps to hand it to
    };

    virtual ~Sharing() = default;
    /// Done when the player has chosen an app, or none.
    virtual Task<Result> ShowShareSheet(Content content) = 0;
};

/// Writes what is shared into a folder, from where a person can send it on.
class LocalSharing : public Sharing {
public:
    explicit LocalSharing(std::string folder) : _folder(std::move(folder)) {}

    Task<Result> ShowShareSheet(Content content) override;
    void Forget() { std::filesystem::remove_all(_folder); }

private:
    std::string _folder;
};

namespace Services {

inline ::Sharing& Sharing() {
    return Get<::Sharing>();
}

}  // namespace Services
