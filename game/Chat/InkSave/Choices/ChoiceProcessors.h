#pragma once

#include "game/Chat/Parsing/InkChoiceVO.h"

#include <optional>

struct ChatChapterHistoryData;

/// Selects the saved answers while a chapter is replayed.
class IChoiceProcessor {
public:
    virtual ~IChoiceProcessor() = default;
    /// The index of the saved answer among the choices. Empty when there is no saved answer.
    virtual std::optional<std::size_t> TrySelectChoice(const std::vector<InkChoiceVO>& choices) = 0;
    /// Whether saved answers are left.
    virtual bool HasMore() const { return false; }
    /// Removes the answers that weren't used from the record.
    virtual void Finish() = 0;
};

/// For the chapter that is being played: an answer that no longer exists has to be given again.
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

/// For a finished chapter: an answer that no longer exists is replaced by a free one.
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
