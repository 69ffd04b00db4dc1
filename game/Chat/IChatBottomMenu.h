#pragma once

#include "game/Chat/InkTags/MessageMetadata.h"
#include "game/Chat/Parsing/InkChoiceVO.h"
#include "game/Managers/Chat/ChatData.h"

#include <set>

/// The control at the lower edge of a chat.
enum class ChatBottomMenuType {
    None = 0,
    OptionsButton = 1,
    BlowKiss = 2,
    Cutscene = 3,
    PaidSession = 4,
    PremiumCharacterAccess = 5,
    StoryCompleted = 6
};

/// The bottom menu as the conversation uses it.
class IChatBottomMenu {
public:
    virtual ~IChatBottomMenu() = default;

    virtual void SetActiveBottomMenuType(ChatBottomMenuType type, ChatState chatState) = 0;
    /// The chosen answer is passed to `AcceptChoice(choice)` after its payment.
    virtual void SetupOptionButtons(const std::vector<InkChoiceVO>& options,
                                    const std::set<std::string>& paidChoices) = 0;
    /// The answer is passed to `AcceptChoice(choice, metadata)`.
    virtual void SetUpSingleOptionChoice(const InkChoiceVO& choice, const MessageMetadata& metadata) = 0;
    virtual void SetGoldenTicketPurchased() = 0;
};
