#pragma once

#include "engine/Core/Record.h"
#include "game/Chat/InkSave/Version.h"

/// The base of all configuration records. The studio's record replaces the built-in one unless its version is lower.
struct ConfigBase {
    Version version;

    virtual ~ConfigBase() = default;

    RECORD(ConfigBase, version)
};

/// A record that can check its own values.
struct IValidation {
    virtual ~IValidation() = default;
    virtual bool IsValid() const = 0;
};

/// A record that has to be prepared once it has been chosen.
struct IInitializable {
    virtual ~IInitializable() = default;
    virtual void Initialize() = 0;
};
