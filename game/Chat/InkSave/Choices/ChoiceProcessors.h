#pragma once

#include "game/Chat/Parsing/InkChoiceVO.h"

#include <optional>

struct ChatChapterHistoryData;

/// Gives the saved answers again while a chapter is replayed.
class IChoiceProcessor {
public:
    virtual ~IChoiceProcessor() = default;
    /// Its place among those on offer. Nothing when the save doesn't lead any further.
    virtual std::optional<std::size_t> TrySelectChoice(const std::vector<InkChoiceVO>& choices) = 0;
    /// Whether the player has answered more than was asked so far.
    virtual bool HasMore() const { return false; }
    /// The record keeps only the answers that were really given.
    virtual void Finish() = 0;
};

/// For the chapter that is being played: an answer that is gone has to be given anew.
class CurrentChapterChoiceProcessor : public IChoiceProcessor {
public:
    explicit CurrentChapterChoiceProcessor(ChatChapterHistoryData& historyData) : _historyData(historyData) {}

    std::optional<std::size_t> TrySelectChoice(const std::vector<InkChoiceVO>& choices) override;
    bool HasMore() const override;
    void Finish() override;

private:
    ChatChapterHistoryData& _historyData;
    std::size_t _used = 0;
};

/// For a chapter that lies behind the player: in place of an answer that is gone, it gives a free one.
class CompletedChapterChoiceProcessor : public IChoiceProcessor {
public:
    explicit CompletedChapterChoiceProcessor(ChatChapterHistoryData& historyData);

    std::optional<std::size_t> TrySelectChoice(const std::vector<InkChoiceVO>& choices) override;
    void Finish() override;

private:
    ChatChapterHistoryData& _historyData;
    std::vector<std::string> _userChoices;
    std::vector<std::string> _correctedChoices;
};
