/*
 * Reads whole files, and replaces a file by writing a sibling with ".temp" added, flushing it and
 * only then renaming it over the target. The folder is flushed last, because it holds the names.
 * Most failing system calls end in `Fail`, which builds its text from `errno`, so no other call
 * may change `errno` in between. The path check works on the text alone and never asks the disk.
 */
#include "engine/Core/Files.h"

#include "engine/Core/Error.h"
#include "engine/Core/Log.h"

#include <cerrno>
#include <fcntl.h>
#include <sys/stat.h>
#include <unistd.h>

namespace fs = std::filesystem;

namespace {

[[noreturn]] void Fail(const char* what, const fs::path& path) {
    throw Error(fmt::format("{} {}: {}", what, path.string(), std::generic_category().message(errno)));
}

// Owns a descriptor and closes it at the end of the scope. A failed `open` gives a negative number
// instead of an exception, so each user has to check it while `errno` still tells the reason.
class OpenFile {
public:
    OpenFile(const fs::path& path, int flags) : _number(open(path.c_str(), flags | O_CLOEXEC, S_IRUSR | S_IWUSR)) {}
    OpenFile(const OpenFile&) = delete;
    OpenFile& operator=(const OpenFile&) = delete;
    ~OpenFile() {
        if (_number >= 0) close(_number);
    }
    operator int() const { return _number; }

private:
    int _number;
};

void WriteToDisk(const fs::path& path, std::string_view bytes) {
    // A temporary file that a killed program has left isn't needed.
    if (unlink(path.c_str()) != 0 && errno != ENOENT) Fail("can't remove", path);
    // With `O_EXCL` the call fails if the name exists again by now, so the bytes can only go to a
    // file made here.
    const OpenFile file(path, O_WRONLY | O_CREAT | O_EXCL);
    // The process's umask can take bits away from the mode given to `open`; `fchmod` sets exactly
    // these.
    if (file < 0 || fchmod(file, S_IRUSR | S_IWUSR) != 0) Fail("can't create", path);
    while (!bytes.empty()) {
        const ssize_t written = write(file, bytes.data(), bytes.size());
        if (written < 0 && errno == EINTR) continue;
        if (written < 0) Fail("can't write", path);
        // `write` may take only a part: after 4 of 10 bytes the loop goes on with the other 6.
        bytes.remove_prefix(static_cast<std::size_t>(written));
    }
    // Must come before the caller's rename, or after a power failure the final name could lead to
    // contents that never reached the disk.
    if (fsync(file) != 0) Fail("can't write", path);
}

}  // namespace

std::optional<std::string> Files::Read(const fs::path& path) {
    const OpenFile file(path, O_RDONLY);
    // `ENOTDIR` means that a part of the path before the last is a file, so nothing can exist
    // below it.
    if (file < 0 && (errno == ENOENT || errno == ENOTDIR)) return std::nullopt;
    struct stat about{};
    if (file < 0 || fstat(file, &about) != 0) Fail("can't open", path);

    // The extra byte keeps room in the buffer, since a `read` of 0 bytes would return 0 and look
    // like the end. A file of 10 bytes gets 11: the first read takes 10, the next asks for 1 and
    // gets 0. If the file has grown meanwhile, the buffer doubles.
    std::string bytes(static_cast<std::size_t>(about.st_size) + 1, '\0');
    std::size_t length = 0;
    while (const ssize_t taken = read(file, bytes.data() + length, bytes.size() - length)) {
        if (taken < 0 && errno == EINTR) continue;
        if (taken < 0) Fail("can't read", path);
        length += static_cast<std::size_t>(taken);
        if (length == bytes.size()) bytes.resize(2 * length);
    }
    bytes.resize(length);
    return bytes;
}

void Files::Write(const fs::path& path, std::string_view bytes, const fs::path& backup) {
    const fs::path home = path.has_parent_path() ? path.parent_path() : ".";
    std::error_code ignored;  // a folder that can't be made is noticed by the first file in it
    // `create_directories` returns true only when it made the folder, so one that was there keeps
    // its permissions.
    if (fs::create_directories(home, ignored)) fs::permissions(home, fs::perms::owner_all, ignored);

    fs::path fresh = path;
    fresh += ".temp";
    try {
        WriteToDisk(fresh, bytes);
    } catch (...) {
        // On a full disk, smaller files can still use its space.
        unlink(fresh.c_str());
        throw;
    }

    const bool hasMoved = !backup.empty() && rename(path.c_str(), backup.c_str()) == 0;
    // `ENOENT` is no failure here: a file that is written for the first time has no old version to
    // move.
    if (!backup.empty() && !hasMoved && errno != ENOENT) Fail("can't back up", path);
    if (rename(fresh.c_str(), path.c_str()) != 0) {
        // Moving the backup back may change `errno`, but the message should tell why the
        // replacement failed.
        const int error = errno;
        if (hasMoved) rename(backup.c_str(), path.c_str());
        errno = error;
        Fail("can't replace", path);
    }
    // The new names are safe only once the folder is.
    const OpenFile folder(home, O_RDONLY | O_DIRECTORY);
    if (folder >= 0) fsync(folder);
}

bool Files::StaysInside(std::string_view path) {
    // The length 2 is needed because the literal contains a zero byte, at which a plain conversion
    // would stop.
    if (path.find_first_of(std::string_view("\\\0", 2)) != path.npos) return false;
    // Goes through the parts between slashes. "/a", "a//b", "a/" and "" each have an empty part
    // and are refused, which also rules out absolute paths.
    for (std::size_t begin = 0, end = 0; end != path.npos; begin = end + 1) {
        end = path.find('/', begin);
        const std::string_view part = path.substr(begin, end == path.npos ? end : end - begin);
        if (part.empty() || part == "." || part == "..") return false;
    }
    return true;
}

void Files::SetAside(const fs::path& path) {
    std::error_code error;
    fs::path bad = path;
    bad += ".bad";
    // Keeps earlier ".bad" files: one of them may be the one to restore.
    for (int number = 2; fs::exists(bad, error); ++number) {
        // Starts from the plain path again, so the third name is "x.bad3" and not "x.bad2.bad3".
        bad = path;
        bad += fmt::format(".bad{}", number);
    }
    fs::rename(path, bad, error);
    if (error) Log::Error("Files", "can't set {} aside: {}", path.string(), error.message());
}
