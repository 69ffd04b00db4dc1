/*
 * Hands copied text to the clipboard's file.
 */
#include "services/LocalClipboard.h"

#include "engine/Core/Files.h"

void LocalClipboard::CopyText(const std::string& text) {
    Files::Write(_file, text);
}
