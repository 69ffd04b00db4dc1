/*
 * Holds the switched-on troubles in one list under a mutex, and gives each request copies of those
 * whose place fits its path.
 */
#include "studio/Server/Troubles.h"

#include <algorithm>

/// Whether the path begins with these words, with or without the service before them.
static bool IsAt(std::string_view path, std::string_view at) {
    // The match must end at a slash or at the end of the text: "sync" fits "sync/install" but not
    // "synchronise".
    const auto beginsWith = [&](std::string_view text) {
        return text.starts_with(at) && (text.size() == at.size() || text[at.size()] == '/');
    };
    const auto service = path.find('/');
    return at.empty() || beginsWith(path) ||
           (service != std::string_view::npos && beginsWith(path.substr(service + 1)));
}

void Troubles::Begin(Trouble trouble) {
    std::scoped_lock lock(_mutex);
    // A repeated trouble replaces the old one, so its count starts afresh.
    std::erase_if(_troubles, [&](const Trouble& old) { return old.What == trouble.What && old.At == trouble.At; });
    _troubles.push_back(std::move(trouble));
}

void Troubles::End(const std::string& at) {
    std::scoped_lock lock(_mutex);
    std::erase_if(_troubles, [&](const Trouble& trouble) { return at.empty() || trouble.At == at; });
}

std::vector<Troubles::Trouble> Troubles::Meet(std::string_view path) {
    std::scoped_lock lock(_mutex);
    std::vector<Trouble> met;
    for (Trouble& trouble : _troubles) {
        if (!IsAt(path, trouble.At)) continue;
        // Copied before the countdown, so the last counted request still meets it. With `Times` 0
        // the countdown is skipped, and the trouble stays until `End`.
        met.push_back(trouble);
        if (trouble.Times > 0 && --trouble.Times == 0) trouble.IsOver = true;
    }
    std::erase_if(_troubles, [](const Trouble& trouble) { return trouble.IsOver; });
    return met;
}
