#pragma once

#include "engine/Motion/Ease.h"
#include "engine/Ui/CanvasGroup.h"
#include "game/Chat/IChatBottomMenu.h"

class BlowKissOffer;
class BlowKissPopover;
class BlowKissProgressBar;
class CharacterInfo;
class OptionButtonsController;
class PaidSessionWidget;
class PremiumCharacterAccessWidget;
class StartCutsceneButtonController;
class StoryCompletedWidget;
class StoryScreen;

/// The controls at the lower edge of a chat, one at a time: the answers, the way to the next session, a date, or the
/// end of the story. The menu glides to the height of its control.
class ChatBottomMenu : public Component, public IChatBottomMenu {
    COMPONENT(ChatBottomMenu, Component, _content, _progressBar, _disabledButton, _optionButtons, _blowKissPopover,
              _startCutsceneButton, _bottomSafeAreaPlaceholder, _paidSessionWidget, _premiumCharacterAccessWidget,
              _storyCompletedWidget)

public:
    Event<float> OnHeightChanged;

    void Init(StoryScreen& parentScreen);

    ChatBottomMenuType Type() const { return _type; }
    void SetActiveBottomMenuType(ChatBottomMenuType type, ChatState chatState) override;
    void SetupOptionButtons(const std::vector<InkChoiceVO>& options, const std::set<std::string>& paidChoices) override;
    void SetUpSingleOptionChoice(const InkChoiceVO& choice, const MessageMetadata& metadata) override;
    void SetGoldenTicketPurchased() override;
    void SetCutsceneState(CharacterInfo& characterInfo, const std::string& cutsceneId);
    void ShowPaidSessionWidget(int price, int nextSessionId, std::function<void()> onPurchased);
    void ShowPremiumCharactersAccessWidget(std::function<void()> onPressed);
    void ShowStoryCompletedWidget(CharacterInfo& characterInfo);
    /// Only prepares the kiss control, which `SetActiveBottomMenuType` shows.
    void InitBlowAKiss(BlowKissOffer& offer);
    /// The controls take no taps until every block has been removed.
    void SetBlock(bool block);

    OptionButtonsController& OptionButtons() const;
    StartCutsceneButtonController& StartCutsceneButton() const;
    BlowKissProgressBar& ProgressBar() const;

protected:
    void OnLateUpdate() override;

private:
    bool IsOver() const;
    void ShowPlaceholder();

    Ref<Object> _content;
    Ref<BlowKissProgressBar> _progressBar;
    Ref<Object> _disabledButton;  ///< shown instead of the answers while the character writes
    Ref<OptionButtonsController> _optionButtons;
    Ref<BlowKissPopover> _blowKissPopover;
    Ref<StartCutsceneButtonController> _startCutsceneButton;
    Ref<Object> _bottomSafeAreaPlaceholder;  ///< the plate behind everything but a date, which has its own
    Ref<PaidSessionWidget> _paidSessionWidget;
    Ref<PremiumCharacterAccessWidget> _premiumCharacterAccessWidget;
    Ref<StoryCompletedWidget> _storyCompletedWidget;

    Ref<StoryScreen> _parentScreen;
    ChatBottomMenuType _type = ChatBottomMenuType::None;
    ChatState _chatState = ChatState::Online;
    int _blockCount = 0;
    bool _hasAnswers = false;
    Follower _follower;
    bool _isFirstFrame = true;
};
