/*
 * Serves an index of bundles that may be replaced while requests run. `Current` and `FileAt` take
 * the lock and then call `Look`, which hands a changed index to `Read`; both private methods rely
 * on that lock.
 */
#include "studio/Server/Publication.h"

#include "engine/Core/Files.h"
#include "engine/Core/Log.h"
#include "engine/Core/RecordJson.h"

#include <algorithm>

namespace fs = std::filesystem;

static bool IsInsideFolder(const fs::path& path) {
    return !path.empty() && path.is_relative() && std::find(path.begin(), path.end(), "..") == path.end();
}

std::shared_ptr<const Publication::Edition> Publication::Current() {
    std::scoped_lock lock(_mutex);
    Look();
    return _edition;
}

std::optional<fs::path> Publication::FileAt(const std::string& urlSuffix) {
    std::scoped_lock lock(_mutex);
    Look();
    const auto file = _files.find(urlSuffix);
    if (file == _files.end()) return std::nullopt;
    return _folder / file->second;
}

// A missing index changes nothing. `_seen` is updated before the reading, so a broken index is
// logged once, not with each request, and is tried again when its time or size changes.
void Publication::Look() {
    const fs::path index = _folder / "index.json";
    std::error_code missing;
    const auto time = fs::last_write_time(index, missing);
    if (missing) return;
    const auto size = fs::file_size(index, missing);
    if (missing || std::exchange(_seen, {time, size}) == std::pair(time, size)) return;
    try {
        Read(index);
    } catch (const std::exception&) {
        Log::Error("Studio", "{} can't be read, so the bundles before it stay: {}", index.string(),
                   Describe(std::current_exception()));
    }
}

void Publication::Read(const fs::path& index) {
    auto edition = std::make_shared<Edition>();
    for (Bundle& bundle : FromJson<std::vector<Bundle>>(ParseJson(Files::Read(index).value_or("")).at("bundles"))) {
        if (bundle.id.empty() || bundle.urlSuffix.empty() || !IsInsideFolder(bundle.file))
            throw Error("the bundle \"" + bundle.id + "\" has no place in the folder");
        edition->insert_or_assign(bundle.id, std::move(bundle));
    }
    // Entries are only added or replaced here, so the addresses of earlier indexes stay known. An
    // exception above leaves both members as they were.
    for (const auto& [id, bundle] : *edition)
        _files.insert_or_assign(bundle.urlSuffix, bundle.file);
    _edition = std::move(edition);
}
