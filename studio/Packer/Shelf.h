#pragma once

#include "engine/Core/Record.h"
#include "studio/Packer/Recipe.h"

#include <filesystem>
#include <functional>
#include <map>

/// The folder of published bundles. Its `index.json` lists them all:
///
///     {"bundles": [{"id": "…", "hash": "…", "urlSuffix": "…", "file": "…"}]}
///
/// Files never change once they are written, and the index is replaced in one step, so every reader gets a complete
/// set.
class Shelf {
public:
    struct Entry {
        std::string id;
        std::string hash;       // of the bytes
        std::string urlSuffix;  // where the game asks for it
        std::string file;       // in this folder
        std::string recipe;     // the fingerprint of its recipe
        RECORD(Entry, id, hash, urlSuffix, file, recipe)
    };
    struct Result {
        int Baked = 0;
        int Kept = 0;
    };

    explicit Shelf(std::filesystem::path folder);

    const std::map<std::string, Entry>& Entries() const { return _entries; }
    bool Has(const std::string& id) const { return _entries.contains(id); }

    /// Makes the bundles that are new or have changed, and publishes exactly these recipes, together with the present
    /// bundles that `stays` names. If one can't be made, the present set stays as it is and the error is raised.
    Result Publish(const std::vector<Recipe>& recipes, const std::function<bool(const std::string& id)>& stays = {});
    /// Publishes ready bytes under any id, without a check.
    void Publish(const std::string& id, std::string_view bytes);

private:
    Entry Store(const std::string& id, std::string_view bytes, std::string recipe) const;
    void Swap(std::map<std::string, Entry> entries);

    const std::filesystem::path _folder;
    std::map<std::string, Entry> _entries;
};
