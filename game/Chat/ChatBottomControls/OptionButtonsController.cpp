/*
 * Runs one offer of answers at a time on a fixed set of reused buttons. BeginOffer clears the old
 * offer, ShowButton and Init fill the buttons, and EndOffer fits the scrolling and the tap rules
 * to the result. A tap goes through OnOptionClicked, which settles the payment, to Select, which
 * hides the buttons, hands the answer to the screen and sends the analytics. SetParentScreen has
 * to come before the first tap, since paying with gems and selecting both use the screen.
 */
#include "game/Chat/ChatBottomControls/OptionButtonsController.h"

#include "engine/Ui/Arrival.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Fade.h"
#include "engine/Ui/ScrollView.h"
#include "game/Ads/AdManager.h"
#include "game/Chat/StoryScreen.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Player/Player.h"
#include "game/Storage/Storage.h"

#include <algorithm>

REGISTER_COMPONENT(OptionButtonsController)

namespace {

// What the analytics and the screen need from a tapped button, copied because the button is wiped
// and may be refilled before they are done.
struct Answer {
    InkChoiceVO Choice;
    MessageMetadata Metadata;
    std::string OptionType;
    float Discount;
};

/// "s3_c1_a" and a priced "s3_c1_b" give "a__b_price_1".
std::string DescribeOptions(const std::vector<InkChoiceVO>& options) {
    std::string text;
    for (const InkChoiceVO& option : options) {
        const std::size_t last = option.id.rfind('_');
        // An id without an underscore is left out of the text.
        if (last == std::string::npos) continue;
        if (!text.empty()) text += "__";
        // The index is kept inside the id: "s3_" has its last underscore at 2 and a size of 3, so
        // min(3, 2) gives "_" and not an empty part.
        text += option.id.substr(std::min(last + 1, option.id.size() - 1));
        if (!option.priceTier.empty()) text += "_" + option.priceTier;
    }
    return text;
}

void SendOptionSelect(const StoryScreen& screen, const Answer& answer, const std::vector<InkChoiceVO>& options) {
    const std::string& id = screen.CharacterInfo().Id;
    // This is the price before a discount, which is sent as its own parameter. With a golden
    // ticket nothing was paid, so 0 is sent.
    const int price = Game::ChatsManager()->IsGoldenTicketPurchased(id) ? 0 : answer.Choice.price;
    auto parameters = screen.GetAdditionalAnalyticParameters("option_select");
    parameters.insert(parameters.end(), {{"character_name", id},
                                         {"character_id", id},
                                         {"price", price},
                                         {"source", answer.Choice.id},
                                         {"option_type", answer.OptionType},
                                         {"discount", answer.Discount}});
    if (std::string all = DescribeOptions(options); !all.empty()) parameters.emplace_back("all_options", all);
    Game::AnalyticsController()->SendEvent("option_select", parameters);
}

void SendMessageSent(const StoryScreen& screen, const std::string& messageId) {
    auto parameters = screen.GetAdditionalAnalyticParameters("Message_sent");
    parameters.insert(parameters.end(), {{"character_id", screen.CharacterInfo().Id},
                                         {"session_number", screen.CurrentSessionNumber()},
                                         {"id", messageId}});
    Game::AnalyticsController()->SendEvent("Message_sent", parameters);
}

}  // namespace

void OptionButtonsController::OnCreate() {
    for (const auto& button : _optionButtons)
        button->OnClick.Add(this, &OptionButtonsController::OnOptionClicked);
}

void OptionButtonsController::SetParentScreen(StoryScreen& screen) {
    _parentScreen = &screen;
}

// With the default maximum of 519, content that wants 400 gets 400, and content that wants 700
// gets 519 and scrolls. Without the flexible height both get 519.
Wish OptionButtonsController::GetWish(float) const {
    const float wanted = Layout::PreferredHeight(*_innerLayout, Place().Size().X);
    const float height = _isFlexibleLayuotHeight ? std::min(wanted, _maxHeight) : _maxHeight;
    return {.Least = {-1, height}, .Preferred = {-1, height}};
}

void OptionButtonsController::SetupOptionButtons(const std::vector<InkChoiceVO>& options,
                                                 const std::set<std::string>& paidChoices) {
    BeginOffer(options);
    for (std::size_t i = 0; i < std::min(options.size(), _optionButtons.size()); ++i) {
        const InkChoiceVO& option = options[i];
        const bool costs = option.IsPremium() && !paidChoices.contains(option.id);
        ChatOptionButton& button = ShowButton(i);
        // The price has to be set before Init, which subtracts the width of the visible pay mark
        // from the room for the text. The other way round, the text would be measured as if the
        // answer were free.
        if (costs) button.SetPrice(option.price);
        button.Init(option, {}, options.size() > 2, costs ? option.priceTier : OptionTypeFree);
    }
    EndOffer();
}

void OptionButtonsController::SetUpSingleOptionChoice(const InkChoiceVO& choice, const MessageMetadata& metadata) {
    // The empty list is what later tells Select that this was a single line and not a choice.
    BeginOffer({});
    ShowButton(0).Init(choice, metadata, false, OptionTypeFree);
    EndOffer();
}

void OptionButtonsController::BeginOffer(std::vector<InkChoiceVO> options) {
    // Hiding first also wipes the prices, so a free answer can't inherit the pay mode of the
    // button's previous answer. It raises OnButtonsHidden before OnButtonsShown, even when one
    // offer directly replaces another.
    HideOptionButtons();
    _options = std::move(options);
    OnButtonsShown();
    Arrival::Begin(GetObject());
}

void OptionButtonsController::EndOffer() {
    // Answers that all fit can't be scrolled.
    Get<ScrollView>()->SetEnabled(Layout::PreferredHeight(*_innerLayout, Place().Size().X) > _maxHeight);
    _innerLayout->Place().SetPosition({});
    Layout::Mark(GetObject());
    // A choice can't be taken back. A single free answer isn't chosen, so a quick tap may send it.
    for (const auto& button : _optionButtons)
        button->Get<Button>()->SetMustBeRead(_options.size() > 1 || button->Price() > 0);
}

ChatOptionButton& OptionButtonsController::ShowButton(std::size_t index) {
    ChatOptionButton& button = *_optionButtons[index];
    button.GetObject().SetActive(true);
    auto& group = button.GetObject().GetOrAdd<CanvasGroup>();
    // A fade left over from the previous offer would go on changing the alpha that is set to 0
    // here.
    Tweens::KillOf(group);
    group.SetAlpha(0);
    // The buttons appear one after another: index 0 has no delay, index 2 has 0.08.
    Fade(group, 1, Style::FindNumber("FadeTime"))->SetDelay(0.04 * static_cast<double>(index));
    return button;
}

void OptionButtonsController::HideOptionButtons() {
    // A video that was started for the earlier offer can now tell that its answer is gone.
    ++_offer;
    for (const auto& button : _optionButtons) {
        button->WipePayMode();
        button->GetObject().SetActive(false);
    }
    Layout::Mark(GetObject());
    OnButtonsHidden();
}

// The ticket can arrive while answers are on screen. The marks on the buttons change then, which
// can change their heights, so EndOffer works out the scrolling and layout again.
void OptionButtonsController::SetGoldenTicketPurchased() {
    _hasPurchasedGoldenTicket = true;
    for (const auto& button : _optionButtons)
        button->SetGoldenTicketPurchased();
    EndOffer();
}

bool OptionButtonsController::IsAnyOptionButtonActive() const {
    return std::ranges::any_of(_optionButtons, [](const auto& button) { return button->GetObject().IsActive(); });
}

void OptionButtonsController::OnOptionClicked(ChatOptionButton& button) {
    if (!button.GetObject().IsActive()) return;
    // The order matters. A button keeps its price and its video flag after the ticket is bought,
    // so the ticket has to be checked before both. The video is checked before the price because a
    // video answer has a price as well.
    if (_hasPurchasedGoldenTicket) return Select(button);
    if (button.PaidWithAds()) return PayWithVideo(button);
    if (button.Price() <= 0) return Select(button);
    // The payment and the accepted answer belong in one save. Otherwise the gems could be saved as
    // spent without the answer they paid for.
    Game::Storage()->SaveTogether([&] {
        if (TryPayWithGems(button)) Select(button);
    });
}

void OptionButtonsController::PayWithVideo(ChatOptionButton& button) {
    // The result comes later, when this control may be gone or the buttons may show other answers.
    // If the video began in offer 7 and the buttons have been hidden since, _offer is at least 8
    // and the result is dropped. The button itself can't show this, because it is reused.
    const auto onEnd = [self = Ref(this), chosen = Ref(&button), offer = _offer](AdvertisementResult result) {
        if (result != AdvertisementResult::Success || !self || self->_offer != offer) return;
        self->Select(*chosen);
        Game::AdManager()->SendRewardedAd(AdPlacements::PremiumOption, 0);
    };
    Game::AdManager()->ShowRewardedVideo(AdPlacements::PremiumOption, onEnd, false);
}

bool OptionButtonsController::TryPayWithGems(const ChatOptionButton& button) const {
    PurchaseSourceInfo source = _parentScreen->SourceInfo();
    source.Id = button.Choice().id;
    source.Type = "prem_choice";
    // The price already has the discount taken off; the discount is passed along as a separate
    // value.
    return Game::Player()->TryPurchaseWithGems(button.Price(), GemsSpentReason::ChatOption, source, _parentScreen.Get(),
                                               {}, button.NormalizedDiscount());
}

void OptionButtonsController::Select(const ChatOptionButton& button) {
    // The screen may put the next answers on the buttons at once.
    const Answer answer{button.Choice(), button.Metadata(), button.OptionType(), button.NormalizedDiscount()};
    // The list is moved out before the screen is called, because AcceptChoice may start a new
    // offer that fills _options again.
    const std::vector<InkChoiceVO> options = std::exchange(_options, {});
    StoryScreen& screen = *_parentScreen;
    HideOptionButtons();
    // A single line hands its metadata to the screen and is reported by its choice index. A choice
    // from a list is reported by its id.
    if (options.empty()) {
        screen.AcceptChoice(answer.Choice, answer.Metadata);
        return SendMessageSent(screen, std::to_string(answer.Choice.choiceIndex));
    }
    screen.AcceptChoice(answer.Choice);
    // A list with one answer left nothing to choose, so it sends no option_select.
    if (options.size() > 1) SendOptionSelect(screen, answer, options);
    SendMessageSent(screen, answer.Choice.id);
}
