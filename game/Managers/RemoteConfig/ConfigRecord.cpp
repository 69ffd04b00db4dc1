/*
 * Keeps the registry of configuration records sorted by key, filled by their constructors and
 * searched by Find.
 */
#include "game/Managers/RemoteConfig/ConfigRecord.h"

#include <algorithm>

static std::vector<const ConfigRecordBase*>& Records() {
    // Created on first use, so static records in other source files can register in whatever order
    // they are initialized.
    static std::vector<const ConfigRecordBase*> records;
    return records;
}

static auto FindPlace(std::string_view key) {
    return std::ranges::lower_bound(Records(), key, {}, &ConfigRecordBase::Key);
}

ConfigRecordBase::ConfigRecordBase(std::string_view key, const std::type_info& type, std::string_view asset,
                                   std::string_view field)
    : Key(key), Type(type), Asset(asset), Field(field) {
    Records().insert(FindPlace(key), this);
}

const std::vector<const ConfigRecordBase*>& ConfigRecordBase::All() {
    return Records();
}

const ConfigRecordBase* ConfigRecordBase::Find(std::string_view key) {
    const auto place = FindPlace(key);
    // The search also gives a place for an unknown key, hence the comparison.
    return place != Records().end() && (*place)->Key == key ? *place : nullptr;
}
