/*
 * Looks up classes and their fields by name, and turns the text of a field into numbers, colours
 * and vectors. Registered classes sit in one map, and field searches climb from a class through
 * its `Base` links. The readers split text with `Words`, convert each piece with `ReadNumber`, and
 * report bad input by the error that `Expected` throws.
 */
#include "engine/Core/ClassInfo.h"

#include <fmt/format.h>
#include <map>

// Created at the first call, so a class can register during static initialisation, whatever the
// order of the source files.
static std::map<std::string_view, const ClassInfo*>& Classes() {
    static std::map<std::string_view, const ClassInfo*> classes;
    return classes;
}

bool ClassInfo::Is(const ClassInfo& other) const {
    for (const ClassInfo* info = this; info; info = info->Base)
        if (info == &other) return true;
    return false;
}

// A leading underscore may be left out: "speed" also finds `_speed`. The class's own fields come
// before those of its bases, so they hide inherited ones of the same name.
const ClassInfo::Field* ClassInfo::FindField(std::string_view name) const {
    for (const ClassInfo* info = this; info; info = info->Base)
        for (const Field& field : info->_fields)
            if (field.Name == name || (field.Name.starts_with('_') && field.Name.substr(1) == name)) return &field;
    return nullptr;
}

// Gives the names as "a, b", own fields before inherited ones, or an empty text when nothing is
// unset.
std::string ClassInfo::UnsetReferences(const Referable& object) const {
    std::string names;
    for (const ClassInfo* info = this; info; info = info->Base)
        for (const Field& field : info->_fields)
            if (field.IsUnset(object)) names += (names.empty() ? "" : ", ") + std::string(field.Name);
    return names;
}

const ClassInfo* ClassInfo::Find(std::string_view name) {
    const auto found = Classes().find(name);
    return found == Classes().end() ? nullptr : found->second;
}

void ClassInfo::Register(const ClassInfo& info) {
    // Stores a view of the name and a pointer, so `info` must outlive the map's use. A second
    // class of the same name is ignored, as `emplace` keeps the first.
    Classes().emplace(info.Name, &info);
}

// Both hooks are optional and are skipped while null.
bool (*FieldHelp::FindColor)(std::string_view, Color&) = nullptr;
bool (*FieldHelp::FindNumber)(std::string_view, double&) = nullptr;

void FieldHelp::Expected(const char* what, std::string_view text) {
    throw Error(fmt::format("expected {}, found \"{}\"", what, text));
}

double FieldHelp::ReadNumber(std::string_view text) {
    double number = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    // The whole text must be used up: "12px" stops at the p, so it is left to `FindNumber` or
    // refused.
    if (error == std::errc() && end == text.data() + text.size()) return number;
    if (FindNumber && FindNumber(text, number)) return number;
    Expected("a number", text);
}

// The words are views into `text` and must not outlive it. Runs of separators count as one, so "1,
// 2" gives two words and no empty one.
std::vector<std::string_view> FieldHelp::Words(std::string_view text) {
    std::vector<std::string_view> words;
    for (;;) {
        const auto start = text.find_first_not_of(" ,\t\n");
        if (start == std::string_view::npos) return words;
        // The last word has no separator behind it; `min` turns that npos into the length of the
        // text.
        const auto end = std::min(text.find_first_of(" ,\t\n", start), text.size());
        words.push_back(text.substr(start, end - start));
        text.remove_prefix(end);
    }
}

Color FieldHelp::ReadColor(std::string_view text) {
    Color color;
    // The hook is asked first, so its colours win over what `Color::Parse` would make of the same
    // text.
    if ((FindColor && FindColor(text, color)) || Color::Parse(text, color)) return color;
    Expected("a colour of the style", text);
}

void FieldForm<Vec2>::Read(std::string_view text, Vec2& value, FieldContext&) {
    const auto words = FieldHelp::Words(text);
    if (words.size() != 1 && words.size() != 2) FieldHelp::Expected("one or two numbers", text);
    // With one word, front and back are the same, so "3" gives 3 and 3.
    value = {static_cast<float>(FieldHelp::ReadNumber(words.front())),
             static_cast<float>(FieldHelp::ReadNumber(words.back()))};
}

void FieldForm<Vec4>::Read(std::string_view text, Vec4& value, FieldContext&) {
    const auto words = FieldHelp::Words(text);
    if (words.size() != 1 && words.size() != 2 && words.size() != 4)
        FieldHelp::Expected("one, two or four numbers", text);
    const auto number = [&](std::size_t i) {
        // The remainder repeats the words: "1 2" gives 1, 2, 1, 2. Three words are refused above,
        // as they would not repeat evenly over four places.
        return static_cast<float>(FieldHelp::ReadNumber(words[i % words.size()]));
    };
    value = {number(0), number(1), number(2), number(3)};
}
