/*
 * Declares a clipboard that is backed by a text file in the given folder.
 */
#pragma once

#include "services/SystemTools.h"

#include <filesystem>

/// Uses the file `clipboard.txt`.
class LocalClipboard : public Clipboard {
public:
    explicit LocalClipboard(const std::string& folder) : _file(folder + "/clipboard.txt") {}
    void CopyText(const std::string& text) override;
    // A file that doesn't exist is no error here.
    void Forget() { std::filesystem::remove(_file); }

private:
    std::string _file;
};
