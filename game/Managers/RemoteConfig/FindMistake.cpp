/*
 * Checks a document by a round trip: it is read into its record and written out again. Names lost
 * on the way are unknown to the game. If there are none, the packaged values show which names the
 * document lacks. The first problem found decides the answer, and an error while reading becomes
 * the answer itself.
 */
#include "game/Managers/RemoteConfig/FindMistake.h"

#include "engine/Assets/Resources.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"

#include <algorithm>
#include <fmt/format.h>

/// In the bank's catalogue, these say how long a subscription lasts in the practice bank. The game doesn't read them.
static constexpr std::string_view PracticeBankMembers[] = {"Days", "Months"};

/// The path of a member that wasn't read: ".Items[2].Reward".
static std::string FindSkipped(const Json& document, const Json& understood) {
    // Items are paired by index, which makes sense only for lists of equal length; others are
    // passed over.
    if (document.is_array() && understood.is_array() && document.size() == understood.size()) {
        for (std::size_t i = 0; i < document.size(); ++i)
            if (const std::string path = FindSkipped(document[i], understood[i]); !path.empty())
                return fmt::format("[{}]{}", i, path);
    }
    // Differing values aren't reported, since only lost names matter.
    if (!document.is_object() || !understood.is_object()) return "";
    for (const auto& [name, value] : document.items()) {
        if (std::ranges::count(PracticeBankMembers, name)) continue;
        const Json* member = JsonHelp::FindMember(understood, name.c_str());
        const std::string path = member ? FindSkipped(value, *member) : "";
        // The path grows from the inside out: a lost Reward gives ".Reward", its list
        // "[2].Reward", and the outer object ".Items[2].Reward".
        if (!member || !path.empty()) return "." + name + path;
    }
    return "";
}

/// Those that the game looks for in a list such as [{"Key": "price_1", "Value": 30}] or
/// [{"Name": "blind_date", "Enabled": true}].
static std::vector<std::string> NamesIn(const Json& list) {
    std::vector<std::string> names;
    for (const Json& item : list) {
        if (item.contains("Value")) names.push_back(item.at("Key"));
        if (item.contains("Enabled")) names.push_back(item.at("Name"));
    }
    return names;
}

std::string FindMistake(const ConfigRecordBase& record, const Json& document) {
    try {
        const Json understood = record.Write(*record.Read(document));
        const std::string skipped = FindSkipped(document, understood);
        if (!skipped.empty()) return skipped.substr(1) + " is unknown";
        // Without a field there is no packaged member to compare names with.
        if (record.Field.empty()) return "";
        std::vector<std::string> missing;
        const Json asset = ParseJson(Resources::ReadText(record.Asset));
        for (const auto& [name, value] : asset.at(record.Field).items()) {
            if (!JsonHelp::FindMember(document, name.c_str())) {
                missing.push_back(name);
                continue;
            }
            // Entries inside lists count too: if price_1 and price_2 are packaged and only price_1
            // is sent, price_2 is missing.
            const std::vector<std::string> known = NamesIn(*JsonHelp::FindMember(understood, name.c_str()));
            for (const std::string& wanted : NamesIn(value))
                if (!std::ranges::count(known, wanted)) missing.push_back(wanted);
        }
        return missing.empty() ? "" : fmt::format("without {}", fmt::join(missing, ", "));
    } catch (const Error&) {
        return Describe(std::current_exception());
    }
}
