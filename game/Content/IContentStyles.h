#pragma once

#include "engine/Assets/Bundle.h"

/// Knows in which look the content is shown now.
class IContentStyles {
public:
    virtual ~IContentStyles() = default;

    /// "" while there is none.
    virtual std::string AppliedStyleId() const = 0;
    /// The language for which it was chosen.
    virtual std::string AppliedLangCode() const = 0;
    bool IsStyleApplied() const { return !AppliedStyleId().empty(); }

    /// Chooses the style anew, as the game's settings offer it. Gives the style's own settings, or null when there is
    /// none for the player's language.
    virtual Task<BundleRef> TryApplyStyle(BundleRef gameSettings) = 0;
};
