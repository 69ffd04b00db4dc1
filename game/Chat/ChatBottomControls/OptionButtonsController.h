#pragma once

#include "engine/Ui/Layout.h"
#include "game/Chat/ChatBottomControls/ChatOptionButton.h"

#include <set>

class StoryScreen;

/// The answers of a chat or a date. It takes the payment for the one that is tapped, and hands it to its screen.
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
    /// Those that were bought before are free. There are only so many buttons; further options aren't shown.
    void SetupOptionButtons(const std::vector<InkChoiceVO>& options, const std::set<std::string>& paidChoices);
    /// A line of the player, which is always free.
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
    bool _isFlexibleLayuotHeight = true;  ///< off: it is always as high as it may be

    Ref<StoryScreen> _parentScreen;
    std::vector<InkChoiceVO> _options;  ///< none for a line
    int _offer = 0;                     ///< another number whenever the buttons change
    bool _hasPurchasedGoldenTicket = false;
};
