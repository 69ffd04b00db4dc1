#pragma once

#include "engine/Core/Event.h"

#include <optional>
#include <string>
#include <vector>

/// Provides the languages that have characters and stories: "EN", "RU".
struct ILanguageProvider {
    using Languages = std::optional<std::vector<std::string>>;

    virtual ~ILanguageProvider() = default;
    /// The languages of the content that was on the disk before this start; nothing when there was none.
    virtual const Languages& PreviousAvailableLanguageCodes() const = 0;
    /// Nothing until the content is loaded.
    virtual const Languages& AvailableLanguageCodes() const = 0;

    Event<const std::vector<std::string>&> OnAvailableLanguagesUpdated;
};
