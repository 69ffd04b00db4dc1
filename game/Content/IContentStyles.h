#pragma once

#include "engine/Assets/Bundle.h"

/// Knows the current content style.
class IContentStyles {
public:
    virtual ~IContentStyles() = default;

    /// "" without a style.
    virtual std::string AppliedStyleId() const = 0;
    /// The language for which the style was chosen.
    virtual std::string AppliedLangCode() const = 0;
    bool IsStyleApplied() const { return !AppliedStyleId().empty(); }

    /// Chooses the style from the game settings. Returns the settings of that style, or null when there is no style for
    /// the player's language.
    virtual Task<BundleRef> TryApplyStyle(BundleRef gameSettings) = 0;
};
