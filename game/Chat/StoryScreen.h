#pragma once

#include "game/Analytics/AnalyticsController.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Screens/BaseScreen.h"
#include "game/Screens/Chat/IStorySession.h"

class CharacterInfo;
class MessageMetadata;
struct InkChoiceVO;

/// A screen on which one person's story is played and answered: her chat, or a date. Its answer buttons call on it.
class StoryScreen : public BaseScreen, public IStorySession, public IPurchaseSourceInfoScreen {
    COMPONENT(StoryScreen, BaseScreen)

public:
    ::CharacterInfo& CharacterInfo() const;
    virtual int CurrentChapterNumber() const = 0;
    const PurchaseSourceInfo& SourceInfo() const override { return _sourceInfo; }

    /// What the screen adds to an event that happens on it.
    virtual AnalyticsController::Parameters GetAdditionalAnalyticParameters(std::string_view eventName) const = 0;
    /// One of the story's choices, which has been paid for.
    virtual void AcceptChoice(const InkChoiceVO& choice) = 0;
    /// A line of the player, with its tags.
    virtual void AcceptChoice(const InkChoiceVO& choice, const MessageMetadata& metadata) = 0;

protected:
    Ref<::CharacterInfo> _characterInfo;
    PurchaseSourceInfo _sourceInfo{"storyScreen"};
};
