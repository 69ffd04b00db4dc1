#pragma once

#include "engine/Core/Files.h"
#include "engine/Core/Log.h"
#include "engine/Core/RecordJson.h"

/// The small files of the stand-ins. People edit them, so a mistake in one keeps nobody from playing.
namespace LocalFile {

/// A new record where there is no file, or one that makes no sense.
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
