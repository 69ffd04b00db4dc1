#pragma once

#include "engine/Core/Files.h"
#include "engine/Core/Log.h"
#include "engine/Core/RecordJson.h"

/// Reads and writes the small files of the stand-ins. They can be edited by hand, so a mistake in one must not stop the
/// game.
namespace LocalFile {

/// Gives a new record when the file is missing or can't be read.
template <class T>
T Read(const std::string& file) {
    try {
        if (const auto text = Files::Read(file)) return ReadJson<T>(*text);
    } catch (const Error& error) {
        Log::Warning("Services", "{} can't be read: {}", file, error.what());
    }
    return {};
}

template <class T>
bool Write(const std::string& file, const T& record) {
    try {
        Files::Write(file, WriteJson(record));
        return true;
    } catch (const Error& error) {
        Log::Warning("Services", "{} can't be written: {}", file, error.what());
        return false;
    }
}

}  // namespace LocalFile
