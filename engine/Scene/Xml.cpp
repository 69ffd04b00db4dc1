/*
 * Parses XML with pugixml and turns places in it into "file:line" for the log. The text is kept
 * beside the tree because pugixml reports only offsets, from which Where counts the line breaks.
 */
#include "engine/Scene/Xml.h"

#include "engine/Core/Log.h"

#include <algorithm>
#include <fmt/format.h>

XmlFile::XmlFile(std::string_view text, std::string_view fileName) : _text(text), _fileName(fileName) {
    const pugi::xml_parse_result result = _document.load_buffer(_text.data(), _text.size());
    if (result) return;
    Log::Error("Template", "{}: {}", Where(result.offset), result.description());
    _document.reset();
}

std::string XmlFile::Where(std::ptrdiff_t offset) const {
    const auto end = _text.begin() + std::clamp<std::ptrdiff_t>(offset, 0, static_cast<std::ptrdiff_t>(_text.size()));
    return fmt::format("{}:{}", _fileName, 1 + std::count(_text.begin(), end, '\n'));
}

void XmlFile::Complain(const pugi::xml_node& node, std::string_view what) const {
    Log::Error("Template", "{}: <{}>: {}", Where(node), node.name(), what);
}
