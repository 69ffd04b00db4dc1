#pragma once

#include "engine/Core/Task.h"
#include "services/Slot.h"

#include <cstdint>
#include <filesystem>
#include <memory>
#include <string>
#include <vector>

/// Passes something to the player's other apps.
class Sharing {
public:
    struct Content {
        std::string Text;
        std::vector<std::uint8_t> Jpeg;  ///< may be empty
    };
    struct Result {
        bool IsCancelled = false;
        std::string SavedIn;  ///< a folder, on a machine without such apps
    };

    virtual ~Sharing() = default;
    /// Done when the player has chosen an app or closed the sheet.
    virtual Task<Result> ShowShareSheet(Content content) = 0;
};

/// Writes shared content into a folder, from where it can be sent by hand.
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
