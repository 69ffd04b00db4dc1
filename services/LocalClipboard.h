#pragma once

#include "services/SystemTools.h"

/// The file `clipboard.txt`.
class LocalClipboard : public Clipboard {
public:
    explicit LocalClipboard(const std::string& folder) : _file(folder + "/clipboard.txt") {}
    void CopyText(const std::string& text) override;

private:
    std::string _file;
};
