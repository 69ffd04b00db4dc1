#pragma once

#include "engine/Core/Record.h"
#include "studio/Packer/Recipe.h"

#include <filesystem>
#include <functional>
#include <map>

/// The folder of published bundles. Its `index.json` names them all:
///
///     {"bundles": [{"id": "…", "hash": "…", "urlSuffix": "…", "file": "…"}]}
///
/// Files never change once they are written, and the index changes in one step, so whoever reads along always sees a
/// whole set.
class Shelf {
public:
    struct Entry {
        std::string id;
        std::string hash;       // of the bytes
        std::string urlSuffix;  // where the game asks for it
        std::string file;       // in this folder
        std::string recipe;     // the fingerprint it was baked from
        RECORD(Entry, id, hash, urlSuffix, file, recipe)
    };
    struct Result {
        int Baked = 0;
        int Kept = 0;
    };

    explicit Shelf(std::filesystem::path folder);

    const std::map<std::string, Entry>& Entries() const { return _entries; }
    bool Has(const std::string& id) const { return _entries.contains(id); }

    /// Bakes what is new or has changed, and publishes exactly these bundles, together with those of the present set
    /// that `stays` names. When one can't be baked, the present set stays as it is and the error is raised.
    Result Publish(const std::vector<Recipe>& recipes, const std::function<bool(const std::string& id)>& stays = {});
    /// Puts ready bytes on the shelf under any id, whatever they are.
    void Publish(const std::string& id, std::string_view bytes);

private:
    Entry Store(const std::string& id, std::string_view bytes, std::string recipe) const;
    void Swap(std::map<std::string, Entry> entries);

    const std::filesystem::path _folder;
    std::map<std::string, Entry> _entries;
};
