/*
 * Reads tabs from text in which names of members and their values alternate, and semicolons
 * separate the tabs. The form for a list splits the text and hands each part to the form for one
 * tab, which reads each value with the form of the member's own type.
 */
#include "game/UI/TabBar/TabToggleData.h"

void FieldForm<TabToggleData>::Read(std::string_view text, TabToggleData& value, FieldContext& context) {
    const auto words = FieldHelp::Words(text);
    // An odd number of words, such as 3, leaves the last name without a value, and the loop takes
    // words in pairs.
    if (words.size() % 2 != 0) FieldHelp::Expected("names and values by turns", text);
    for (std::size_t i = 0; i < words.size(); i += 2) {
        bool isKnown = false;
        ForEachMember(value, [&](std::string_view name, auto& member) {
            if (name != words[i]) return;
            FieldForm<std::remove_reference_t<decltype(member)>>::Read(words[i + 1], member, context);
            isKnown = true;
        });
        // No member had this name, so a misspelt one is reported instead of being ignored.
        if (!isKnown) FieldHelp::Expected("a member of a tab's description", words[i]);
    }
}

void FieldForm<std::vector<TabToggleData>>::Read(std::string_view text, std::vector<TabToggleData>& value,
                                                 FieldContext& context) {
    std::vector<std::string_view> parts;
    while (!text.empty()) {
        const auto end = text.find(';');
        // Blank parts are skipped, so a semicolon at the end adds no empty tab: "name a; name b;"
        // gives two. After the last semicolon the rest of the text is used up, which ends the
        // loop.
        if (const auto part = text.substr(0, end); !FieldHelp::Words(part).empty()) parts.push_back(part);
        text.remove_prefix(end == std::string_view::npos ? text.size() : end + 1);
    }
    // Resize the list first: references to other elements are set later, in place, so the records must not move.
    value = std::vector<TabToggleData>(parts.size());
    for (std::size_t i = 0; i < parts.size(); ++i)
        FieldForm<TabToggleData>::Read(parts[i], value[i], context);
}
