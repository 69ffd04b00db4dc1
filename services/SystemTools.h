#pragma once

#include "services/Slot.h"

#include <memory>
#include <string>

/// Functions of the phone's own system.
class KVODDevice {
public:
    virtual ~KVODDevice() = default;
    /// The page on which the player can allow something that was refused before.
    virtual void OpenSystemSettings() = 0;
};

class Clipboard {
public:
    virtual ~Clipboard() = default;
    virtual void CopyText(const std::string& text) = 0;
};

namespace Services {

inline KVODDevice& SystemTools() {
    return Get<KVODDevice>();
}
inline ::Clipboard& Clipboard() {
    return Get<::Clipboard>();
}

}  // namespace Services
