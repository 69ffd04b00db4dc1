#pragma once

#include "game/Chat/InkTags/MessageMetadata.h"
#include "game/Chat/Parsing/InkChoiceVO.h"
#include "game/Managers/Chat/ChatData.h"

#include <set>

/// What stands at the lower edge of a chat.
enum class ChatBottomMenuType {
    None = 0,
    OptionsButton = 1,
    BlowKiss = 2,
    Cutscene = 3,
    PaidSession = 4,
    PremiumCharacterAccess = 5,
    StoryCompleted = 6
};

/// Where the conversation offers its answers.
class IChatBottomMenu {
public:
    virtual ~IChatBottomMenu() = default;

    virtual void SetActiveBottomMenuType(ChatBottomMenuType type, ChatState chatState) = 0;
    /// The one that is chosen, and paid for, goes to `AcceptChoice(choice)`.
    virtual void SetupOptionButtons(const std::vector<InkChoiceVO>& options,
                                    const std::set<std::string>& paidChoices) = 0;
    /// This one goes to `AcceptChoice(choice, metadata)`.
    virtual void SetUpSingleOptionChoice(const InkChoiceVO& choice, const MessageMetadata& metadata) = 0;
    virtual void SetGoldenTicketPurchased() = 0;
};
