/*
 * Keeps one clip per path for the whole run, so the file is looked up at the first request only.
 */
#include "engine/Assets/Sounds.h"

#include "engine/Assets/Resources.h"

#include <map>

ClipPtr Sounds::Find(std::string_view path) {
    static std::map<std::string, ClipPtr, std::less<>> known;
    if (const auto found = known.find(path); found != known.end()) return found->second;
    // Without a file the bare path goes to `Clip::Load`, and that result is remembered too.
    const std::string file = Resources::Find(path, ".ogg .wav");
    return known[std::string(path)] = Clip::Load(file.empty() ? std::string(path) : file);
}
