/*
 * Moves the story on to its next line with text and sorts that line by its text and tags. Empty
 * lines on the way are used up, and their tags go to the callback before the line itself is
 * returned.
 */
#include "game/Chat/Parsing/ChatLine.h"

#include "game/Chat/Extensions/StoryExtensions.h"
#include "game/Chat/Parsing/BaseChoicesParser.h"

std::optional<ChatLine> ChatLine::Take(Story& story, const Reaction& react) {
    std::string text = StoryExtensions::ContinueAndTrim(story);
    while (text.empty() && story.CanContinue()) {
        if (!story.CurrentTags().empty()) react(MessageMetadata(story.CurrentTags()));
        text = StoryExtensions::ContinueAndTrim(story);
    }
    if (text.empty()) return std::nullopt;

    MessageMetadata tags(story.CurrentTags());
    // The command text without tags is no service line. The dialogue parser rejects it too, so it
    // ends as a Character line.
    if (text == MessageMetadata::CMD && !tags.IsEmpty()) {
        const Kind kind = tags.HasMediaContent() ? Kind::Media : Kind::Service;
        return ChatLine{kind, {.Text = std::move(text), .Metadata = std::move(tags)}};
    }
    std::optional<DialogueLineData> spoken = DialogueLineParser::TryParse(text);
    if (!spoken) return ChatLine{Kind::Character, {.Text = std::move(text), .Metadata = std::move(tags)}};
    if (spoken->author == DialogueLineAuthor::Player)
        return ChatLine{Kind::Player, ChatMessage::OfAnswer(BaseChoicesParser::Parse(*spoken), std::move(tags))};
    // Initializers run in the written order, so the text is copied before the spoken line is moved
    // away.
    return ChatLine{Kind::Character,
                    {.Text = spoken->dialogueLine, .Metadata = std::move(tags), .DialogueLine = std::move(*spoken)}};
}
