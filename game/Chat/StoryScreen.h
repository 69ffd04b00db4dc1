#pragma once

#include "game/Analytics/AnalyticsController.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Screens/BaseScreen.h"
#include "game/Screens/Chat/IStorySession.h"

class CharacterInfo;
class MessageMetadata;
struct InkChoiceVO;

/// A screen that plays the story of a character: a chat, or a date. Its answer buttons call `AcceptChoice`.
class StoryScreen : public BaseScreen, public IStorySession, public IPurchaseSourceInfoScreen {
    COMPONENT(StoryScreen, BaseScreen)

public:
    ::CharacterInfo& CharacterInfo() const;
    virtual int CurrentChapterNumber() const = 0;
    const PurchaseSourceInfo& SourceInfo() const override { return _sourceInfo; }

    /// The parameters that the screen adds to its analytics events.
    virtual AnalyticsController::Parameters GetAdditionalAnalyticParameters(std::string_view eventName) const = 0;
    /// Takes one of the story's choices, which has been paid for.
    virtual void AcceptChoice(const InkChoiceVO& choice) = 0;
    /// Takes a single line of the player, with its tags.
    virtual void AcceptChoice(const InkChoiceVO& choice, const MessageMetadata& metadata) = 0;

protected:
    Ref<::CharacterInfo> _characterInfo;
    PurchaseSourceInfo _sourceInfo{"storyScreen"};
};
