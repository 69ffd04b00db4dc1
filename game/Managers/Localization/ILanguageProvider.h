#pragma once

#include "engine/Core/Event.h"

#include <optional>
#include <string>
#include <vector>

/// Knows in which languages there are people and stories: "EN", "RU".
struct ILanguageProvider {
    using Languages = std::optional<std::vector<std::string>>;

    virtual ~ILanguageProvider() = default;
    /// Those of the content that was here before this start; nothing when there was none.
    virtual const Languages& PreviousAvailableLanguageCodes() const = 0;
    /// Nothing until the content is here.
    virtual const Languages& AvailableLanguageCodes() const = 0;

    Event<const std::vector<std::string>&> OnAvailableLanguagesUpdated;
};
