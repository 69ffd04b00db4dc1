/*
 * Looks up and creates the chapter records of one character's saved history, and turns emoji
 * offers into JSON and back. Chapters are matched by their id as text, so the previous one is
 * found by reading the id as a number and formatting that number less one. Null records are
 * dropped after loading, because the searches here dereference each pointer unchecked.
 */
#include "game/Chat/InkSave/ChatHistoryData.h"

#include <algorithm>

Json JsonForm<DynamicEmojiMessageData>::Write(const DynamicEmojiMessageData& message) {
    Json json = Json::object();
    ForEachMember(message, [&](const char* name, const auto& member) {
        if (Json value = ToJson(member); !value.is_null()) json[name] = std::move(value);
    });
    return json;
}

void JsonForm<DynamicEmojiMessageData>::Read(const Json& json, DynamicEmojiMessageData& message) {
    if (!json.is_object()) JsonHelp::Expected("an object", json);
    ForEachMember(message, [&](const char* name, auto& member) {
        // A member that isn't found keeps the value it already has.
        if (const Json* value = JsonHelp::FindMember(json, name)) FromJson(*value, member);
    });
}

/// 0 when its id is no number.
static long long NumberOf(const ChatChapterHistoryData& chapter) {
    int number = 0;
    std::from_chars(chapter.chapterId.data(), chapter.chapterId.data() + chapter.chapterId.size(), number);
    return number;
}

ChatChapterHistoryData* ChatHistoryData::GetChapterHistoryWithId(std::string_view chapterId) const {
    for (const auto& chapter : chaptersHistory)
        if (chapter->chapterId == chapterId) return chapter.get();
    return nullptr;
}

ChatChapterHistoryData& ChatHistoryData::EnsureChapterHistoryWithId(const std::string& chapterId) {
    if (ChatChapterHistoryData* chapter = GetChapterHistoryWithId(chapterId)) return *chapter;
    return *chaptersHistory.emplace_back(std::make_shared<ChatChapterHistoryData>(chapterId));
}

// Chapter "3" gives the record "2"; chapter "1" gives null.
ChatChapterHistoryData* ChatHistoryData::TryGetPreviousChapter(const ChatChapterHistoryData& chapter) const {
    return NumberOf(chapter) > 1 ? GetChapterHistoryWithId(std::to_string(NumberOf(chapter) - 1)) : nullptr;
}

// A new record that is already completed still counts. When no record is untouched, the result is
// the number of records.
int ChatHistoryData::GetPlayedChaptersCount() const {
    const auto isUntouched = [](const auto& chapter) { return chapter->IsNewChat() && !chapter->IsCompleted(); };
    return static_cast<int>(std::ranges::find_if(chaptersHistory, isUntouched) - chaptersHistory.begin());
}

void ChatHistoryData::OnLoad() {
    std::erase(chaptersHistory, nullptr);
}
