#pragma once

#include "engine/Core/Log.h"
#include "engine/Core/RecordJson.h"

/// Reads a published list and skips its invalid entries. Inherit it as the list's `JsonForm`.
template <class List>
struct ForgivingListForm : JsonListForm<List> {
    static void Read(const Json& json, List& list) {
        if (!json.is_array()) return JsonListForm<List>::Read(json, list);
        list.clear();
        for (const Json& item : json) {
            try {
                list.push_back(FromJson<typename List::value_type>(item));
            } catch (const Error&) {
                Log::Warning("Content", "An entry is left out: {}", Describe(std::current_exception()));
            }
        }
    }
};
