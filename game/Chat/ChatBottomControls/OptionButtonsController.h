#pragma once

#include "engine/Ui/Layout.h"
#include "game/Chat/ChatBottomControls/ChatOptionButton.h"

#include <set>

class StoryScreen;

/// The answers of a chat or a date. Takes the payment for the tapped answer, and passes the answer to the screen.
///
///     <Include name="Answers" path="Prefabs/Chat/OptionButtons"/>
///     _answers->SetParentScreen(*this);
///     _answers->SetupOptionButtons(choices, history.GetPaidChoices());
class OptionButtonsController : public Component, public LayoutWish {
    COMPONENT(OptionButtonsController, Component, _optionButtons, _innerLayout, _maxHeight, _isFlexibleLayuotHeight)

public:
    static constexpr const char* OptionTypeFree = "free";

    Event<> OnButtonsShown;
    Event<> OnButtonsHidden;

    void SetParentScreen(StoryScreen& screen);
    /// Answers that were bought before are free. When there are more options than buttons, the last ones aren't shown.
    void SetupOptionButtons(const std::vector<InkChoiceVO>& options, const std::set<std::string>& paidChoices);
    /// Shows a single line of the player, which is always free.
    void SetUpSingleOptionChoice(const InkChoiceVO& choice, const MessageMetadata& metadata);
    void HideOptionButtons();
    void SetGoldenTicketPurchased();
    bool IsAnyOptionButtonActive() const;

    Wish GetWish(float width) const override;

protected:
    void OnCreate() override;

private:
    void BeginOffer(std::vector<InkChoiceVO> options);
    void EndOffer();
    ChatOptionButton& ShowButton(std::size_t index);
    void OnOptionClicked(ChatOptionButton& button);
    void PayWithVideo(ChatOptionButton& button);
    bool TryPayWithGems(const ChatOptionButton& button) const;
    void Select(const ChatOptionButton& button);

    std::vector<Ref<ChatOptionButton>> _optionButtons;
    Ref<Object> _innerLayout;
    float _maxHeight = 519;
    bool _isFlexibleLayuotHeight = true;  ///< false: always `_maxHeight` high

    Ref<StoryScreen> _parentScreen;
    std::vector<InkChoiceVO> _options;  ///< empty for a single line
    int _offer = 0;                     ///< changes whenever the buttons change
    bool _hasPurchasedGoldenTicket = false;
};
