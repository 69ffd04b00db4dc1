/*
 * Writes the shared content into a folder instead of showing a sheet. The folder is emptied first,
 * so an old picture can't remain beside a text shared without one.
 */
#include "services/Sharing.h"

#include "engine/Core/Files.h"

#include <filesystem>

Task<Sharing::Result> LocalSharing::ShowShareSheet(Content content) {
    std::filesystem::remove_all(_folder);
    std::filesystem::create_directories(_folder);
    Files::Write(_folder + "/message.txt", content.Text);
    if (!content.Jpeg.empty())
        Files::Write(_folder + "/picture.jpg", std::string(content.Jpeg.begin(), content.Jpeg.end()));
    co_return Result{.SavedIn = _folder};
}
