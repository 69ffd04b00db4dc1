#pragma once

#include "engine/Core/Files.h"
#include "engine/Core/Gzip.h"
#include "engine/Core/Json.h"

#include <filesystem>
#include <fmt/format.h>
#include <regex>

/// Makes the save of a player after a year: 228 finished stories, and 9,000 downloaded files.
///
/// The folder `month` has the save of a payer who finished all 19 stories on offer in a month. A year is twelve such
/// months, each with the same people under other names. When the game starts with it, it knows those of the first
/// month. A new month takes a few minutes:
///
///     tools/with-studio --events DIR build/game/month payer 1 30 DIR
///     cp DIR/save/{data,local} tests/game/Storage/month/
class YearOfPlay {
public:
    /// Writes the save files into the folder in which the game looks for them.
    static void Write(const std::filesystem::path& folder) {
        const Json data = ParseJson(Read("data"));
        std::string people;
        for (const auto& [id, chat] : data.at("ChatsManagerData").at("chatStates").items())
            people += (people.empty() ? "" : "|") + id;
        std::filesystem::create_directories(folder);
        for (const char* file : {"data", "local"}) {
            const std::string month = Read(file);
            Json year = ParseJson(month);
            for (const char* otherName : {"b$1", "c$1", "d$1", "e$1", "f$1", "g$1", "h$1", "i$1", "j$1", "k$1", "l$1"})
                Add(year, ParseJson(std::regex_replace(month, std::regex("\\b(" + people + ")"), otherName)));
            const std::string text = Gzip::CompressBase64(year.dump());
            Files::Write(folder / file, fmt::format("{};{}", text, text.size()));
        }
    }

private:
    static std::string Read(const std::string& file) {
        const std::string text = Files::Read(SOURCE_DIR "/tests/game/Storage/month/" + file).value();
        return Gzip::DecompressBase64(text.substr(0, text.find(';')));
    }
    /// Adds what the year doesn't have yet: all that belongs to the people of this month.
    static void Add(Json& year, const Json& month) {
        for (const auto& [key, value] : month.items()) {
            if (month.is_array()) {
                if (std::ranges::find(year, value) == year.end()) year.push_back(value);
            } else if (!year.contains(key)) {
                year[key] = value;
            } else if (value.is_structured()) {
                Add(year[key], value);
            }
        }
    }
};
