/*
 * Keeps a folder of bundles in step with a set of recipes and bakes only what has changed. The
 * index read at the start supplies the old fingerprints, Store writes files named after their
 * content, and Swap then replaces the index and cleans up. The order matters: files are there
 * before the index names them, and are removed only after the index has stopped naming them.
 */
#include "studio/Packer/Shelf.h"

#include "engine/Core/Log.h"
#include "engine/Core/RecordJson.h"
#include "studio/Packer/Disk.h"
#include "studio/Packer/Parallel.h"

#include <set>

namespace fs = std::filesystem;

Shelf::Shelf(fs::path folder) : _folder(std::move(folder)) {
    const fs::path index = _folder / "index.json";
    if (!fs::exists(index)) return;
    try {
        for (Entry& entry : FromJson<std::vector<Entry>>(ParseJson(Disk::Read(index)).at("bundles")))
            _entries[entry.id] = std::move(entry);
    } catch (const std::exception&) {
        Log::Warning("Packer", "{} can't be read, so everything is packed anew: {}", index.string(),
                     Describe(std::current_exception()));
        // With no entries left, no fingerprint matches and each recipe is baked.
        _entries.clear();
    }
}

Shelf::Result Shelf::Publish(const std::vector<Recipe>& recipes, const std::function<bool(const std::string&)>& stays) {
    // Sized beforehand, so each parallel task writes its own slot without a lock. The tasks only
    // read `_entries`.
    std::vector<Entry> made(recipes.size());
    std::atomic<int> baked = 0;
    ForEachInParallel(recipes.size(), [&](std::size_t i) {
        const Recipe& recipe = recipes[i];
        const std::string fingerprint = recipe.Fingerprint();
        const auto old = _entries.find(recipe.Id);
        // A matching fingerprint isn't enough: if the file has vanished from the folder, the
        // bundle is baked again.
        if (old != _entries.end() && old->second.recipe == fingerprint && fs::exists(_folder / old->second.file)) {
            made[i] = old->second;
            return;
        }
        try {
            made[i] = Store(recipe.Id, recipe.Bake(), fingerprint);
        } catch (const std::exception&) {
            std::throw_with_nested(Error("can't pack " + recipe.Id));
        }
        ++baked;
    });

    // Bundles that stay are entered first, so a recipe with the same id replaces them. An id that
    // neither names drops out.
    std::map<std::string, Entry> entries;
    for (const auto& [id, entry] : _entries)
        if (stays && stays(id)) entries[id] = entry;
    for (Entry& entry : made)
        entries[entry.id] = std::move(entry);
    Swap(std::move(entries));
    return {baked, static_cast<int>(recipes.size()) - baked};
}

void Shelf::Publish(const std::string& id, std::string_view bytes) {
    auto entries = _entries;
    // Ready bytes have no recipe, so the fingerprint stays empty.
    entries[id] = Store(id, bytes, "");
    Swap(std::move(entries));
}

Shelf::Entry Shelf::Store(const std::string& id, std::string_view bytes, std::string recipe) const {
    const std::string hash = Disk::Hash(bytes);
    Entry entry{id, hash, id + "/" + hash, "bundles/" + id + "/" + hash, std::move(recipe)};
    // The name contains the hash of the bytes, so a file that exists already has this content.
    if (!fs::exists(_folder / entry.file)) Disk::Write(_folder / entry.file, bytes);
    return entry;
}

void Shelf::Swap(std::map<std::string, Entry> entries) {
    Json bundles = Json::array();
    std::set<fs::path> needed;
    for (const auto& [id, entry] : entries) {
        bundles.push_back(ToJson(entry));
        needed.insert(_folder / entry.file);
    }
    // Files that were published until now may be in a download, so they are removed the next time.
    for (const auto& [id, entry] : _entries)
        needed.insert(_folder / entry.file);

    std::string text = "{\"bundles\": [\n";
    for (std::size_t i = 0; i < bundles.size(); ++i)
        text += bundles[i].dump() + (i + 1 < bundles.size() ? ",\n" : "\n");
    // `_entries` changes only after this write has succeeded; if it throws, memory still matches
    // the old index.
    Disk::Write(_folder / "index.json", text + "]}\n");
    _entries = std::move(entries);

    // The files are collected first, as removing them during the iteration could disturb it.
    std::vector<fs::path> old;
    for (const auto& file : fs::recursive_directory_iterator(_folder / "bundles"))
        if (file.is_regular_file() && !needed.contains(file.path())) old.push_back(file.path());
    for (const fs::path& file : old)
        fs::remove(file);
}
