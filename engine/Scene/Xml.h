#pragma once

#include <pugixml.hpp>
#include <string>
#include <string_view>

/// A parsed document that knows the line of every element.
class XmlFile {
public:
    XmlFile(std::string_view text, std::string_view fileName);

    /// Empty after an error, which has been logged.
    pugi::xml_node Root() const { return _document.document_element(); }
    const std::string& FileName() const { return _fileName; }
    /// "file:line".
    std::string Where(const pugi::xml_node& node) const { return Where(node.offset_debug()); }
    void Complain(const pugi::xml_node& node, std::string_view what) const;

private:
    std::string Where(std::ptrdiff_t offset) const;

    std::string _text;
    std::string _fileName;
    pugi::xml_document _document;
};
