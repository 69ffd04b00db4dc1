#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

/// The tags of one line of a story, each written "name" or "name=argument".
class MessageMetadata {
public:
    /// The text of a command line, which has only tags.
    static constexpr const char* CMD = "CMD";

    // In a chat.
    static constexpr const char* STATUS_ONLINE = "statusOnline";
    static constexpr const char* STATUS_INACTIVE = "statusInactive";
    static constexpr const char* STATUS_OFFLINE = "statusOffline";
    static constexpr const char* PAUSE = "pause";
    static constexpr const char* IMAGE = "image";
    static constexpr const char* AUDIO = "audio_message";
    static constexpr const char* CHAR_EMOJI = "charEmoji";
    static constexpr const char* PLAYER_EMOJI = "playerEmoji";
    static constexpr const char* FILL_BAR = "fillBar";
    static constexpr const char* ID = "id";
    // On a date.
    static constexpr const char* START_CUTSCENE = "startCutscene";
    static constexpr const char* CUTSCENE_ID = "cutscene_id";
    static constexpr const char* END_CUTSCENE = "endCutscene";
    static constexpr const char* TYPE = "type";
    static constexpr const char* DURATION = "duration";
    static constexpr const char* CHANGE_BACKGROUND = "changeBG";
    static constexpr const char* CHANGE_BACKGROUND_COLOR = "changeBGColor";
    static constexpr const char* EMOTION = "emotion";
    static constexpr const char* ACTION = "action";
    static constexpr const char* SHOW_NPC = "showNPC";
    static constexpr const char* HIDE_NPC = "hideNPC";
    static constexpr const char* HIDDEN_NAME = "hidden_name";
    static constexpr const char* PROGRESS_POINTS = "progressPoints";

    struct Tag {
        std::string Name;
        std::optional<std::string> Argument;  ///< empty without a "="
        friend bool operator==(const Tag&, const Tag&) = default;
    };

    MessageMetadata() = default;
    /// When a name occurs twice, the first tag counts.
    explicit MessageMetadata(const std::vector<std::string>& tags);

    /// In the order of the line.
    const std::vector<Tag>& Tags() const { return _tags; }
    bool IsEmpty() const { return _tags.empty(); }
    bool ContainsTag(std::string_view name) const { return Find(name); }
    /// Empty when the tag is missing; "" for a tag without an argument.
    std::optional<std::string> TryGetArgumentForTag(std::string_view name) const;
    bool HasMediaContent() const { return ContainsTag(IMAGE) || ContainsTag(AUDIO); }
    /// Whether an emoji belongs to the message.
    bool HasDynamicStatus() const { return ContainsTag(PLAYER_EMOJI) || ContainsTag(CHAR_EMOJI); }
    static bool IsAvailableCutsceneCommand(std::string_view command);
    /// Adds the tags that are missing here. False when none were.
    bool Merge(const MessageMetadata& other);

    friend bool operator==(const MessageMetadata&, const MessageMetadata&) = default;

private:
    const Tag* Find(std::string_view name) const;

    std::vector<Tag> _tags;
};
