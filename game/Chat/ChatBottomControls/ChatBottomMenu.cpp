/*
 * Switches the lower edge of a chat between its controls and animates the height to fit. A method
 * that brings up a control first calls SetActiveBottomMenuType, which activates the object of that
 * type and hides the others, and then fills the control. During a talk, _hasAnswers decides
 * between the answers and the placeholder, and only the events of the option buttons change it.
 * Init must run first, since it connects these events and some controls need _parentScreen.
 */
#include "game/Chat/ChatBottomControls/ChatBottomMenu.h"

#include "engine/Core/Clock.h"
#include "engine/Ui/Arrival.h"
#include "game/Chat/BlowAKissProgress/BlowKissProgressBar.h"
#include "game/Chat/ChatBottomControls/BlowKissPopover.h"
#include "game/Chat/ChatBottomControls/OptionButtonsController.h"
#include "game/Chat/ChatBottomControls/PaidSessionWidget.h"
#include "game/Chat/ChatBottomControls/PremiumCharacterAccessWidget.h"
#include "game/Chat/ChatBottomControls/StoryCompletedWidget.h"
#include "game/Chat/StoryScreen.h"
#include "game/Cutscene/Entries/StartCutsceneButtonController.h"

#include <cmath>

REGISTER_COMPONENT(ChatBottomMenu)

using enum ChatBottomMenuType;

void ChatBottomMenu::Init(StoryScreen& parentScreen) {
    _parentScreen = &parentScreen;
    _optionButtons->SetParentScreen(parentScreen);
    _optionButtons->OnButtonsShown.Add(this, [this] { _hasAnswers = true, ShowPlaceholder(); });
    _optionButtons->OnButtonsHidden.Add(this, [this] {
        // A kiss or the next talk can come at once where an answer has just been tapped.
        if (std::exchange(_hasAnswers, false))
            for (const Object* next : {&_blowKissPopover->GetObject(), &_paidSessionWidget->GetObject()})
                Arrival::Begin(*next, Arrival::SecondsToRead);
        ShowPlaceholder();
    });
    // The type is None from the start, so a first Init sets all controls without beginning an
    // arrival.
    SetActiveBottomMenuType(None, ChatState::Online);
}

void ChatBottomMenu::SetActiveBottomMenuType(ChatBottomMenuType type, ChatState chatState) {
    // The exchange returns the old type, so a repeated call with the same type applies the state
    // again but doesn't restart the arrival.
    if (std::exchange(_type, type) != type) Arrival::Begin(*_content);
    // Has to be stored before IsOver and ShowPlaceholder read it below.
    _chatState = chatState;
    _blowKissPopover->GetObject().SetActive(type == BlowKiss);
    _startCutsceneButton->GetObject().SetActive(type == Cutscene);
    _bottomSafeAreaPlaceholder->SetActive(type != Cutscene);
    _paidSessionWidget->GetObject().SetActive(type == PaidSession);
    _premiumCharacterAccessWidget->GetObject().SetActive(type == PremiumCharacterAccess);
    _storyCompletedWidget->GetObject().SetActive(type == StoryCompleted);
    // The story's end needs its own test, because ShowStoryCompletedWidget passes Online and
    // IsOver is then false.
    _progressBar->GetObject().SetActive(!IsOver() && type != StoryCompleted);
    // Comes before ShowPlaceholder, which must see _hasAnswers as the hiding leaves it.
    if (type == None) _optionButtons->HideOptionButtons();
    ShowPlaceholder();
}

bool ChatBottomMenu::IsOver() const {
    return _chatState == ChatState::Offline || _chatState == ChatState::Completed;
}

/// The placeholder "One moment" stands in while an answer is still to come, not at the end of a story.
void ChatBottomMenu::ShowPlaceholder() {
    const bool isTalking = _type == OptionsButton || _type == None;
    _optionButtons->GetObject().SetActive(isTalking && _hasAnswers);
    _disabledButton->SetActive(isTalking && !_hasAnswers && !IsOver());
}

void ChatBottomMenu::SetupOptionButtons(const std::vector<InkChoiceVO>& options,
                                        const std::set<std::string>& paidChoices) {
    // While no answers are shown yet, this puts up the placeholder, and OnButtonsShown swaps it
    // for them.
    SetActiveBottomMenuType(OptionsButton, ChatState::Online);
    _optionButtons->SetupOptionButtons(options, paidChoices);
}

void ChatBottomMenu::SetUpSingleOptionChoice(const InkChoiceVO& choice, const MessageMetadata& metadata) {
    SetActiveBottomMenuType(OptionsButton, ChatState::Online);
    _optionButtons->SetUpSingleOptionChoice(choice, metadata);
}

void ChatBottomMenu::SetGoldenTicketPurchased() {
    _optionButtons->SetGoldenTicketPurchased();
    // RefreshUI returns at once without an offer, so this may come before InitBlowAKiss.
    _blowKissPopover->RefreshUI();
}

void ChatBottomMenu::SetCutsceneState(CharacterInfo& characterInfo, const std::string& cutsceneId) {
    SetActiveBottomMenuType(Cutscene, ChatState::Online);
    _startCutsceneButton->Init(characterInfo, cutsceneId);
}

void ChatBottomMenu::ShowPaidSessionWidget(int price, int nextSessionId, std::function<void()> onPurchased) {
    SetActiveBottomMenuType(PaidSession, ChatState::Online);
    _paidSessionWidget->Init(price, nextSessionId, *_parentScreen, std::move(onPurchased));
}

void ChatBottomMenu::ShowPremiumCharactersAccessWidget(std::function<void()> onPressed) {
    SetActiveBottomMenuType(PremiumCharacterAccess, ChatState::Online);
    _premiumCharacterAccessWidget->Init(_parentScreen->CharacterInfo(), std::move(onPressed));
}

void ChatBottomMenu::ShowStoryCompletedWidget(CharacterInfo& characterInfo) {
    SetActiveBottomMenuType(StoryCompleted, ChatState::Online);
    _storyCompletedWidget->Init(characterInfo);
}

void ChatBottomMenu::InitBlowAKiss(BlowKissOffer& offer) {
    _blowKissPopover->Init(offer);
}

void ChatBottomMenu::SetBlock(bool block) {
    // Blocks are counted: after two of them, one removal leaves 1 and the controls stay locked. A
    // surplus removal stops at 0, so it can't cancel out the next block.
    _blockCount = std::max(0, _blockCount + (block ? 1 : -1));
    _content->GetOrAdd<CanvasGroup>().SetInteractable(_blockCount == 0);
}

OptionButtonsController& ChatBottomMenu::OptionButtons() const {
    return *_optionButtons;
}

StartCutsceneButtonController& ChatBottomMenu::StartCutsceneButton() const {
    return *_startCutsceneButton;
}

BlowKissProgressBar& ChatBottomMenu::ProgressBar() const {
    return *_progressBar;
}

void ChatBottomMenu::OnLateUpdate() {
    constexpr float GlideSeconds = 0.08f;
    if (!_parentScreen) return;
    // The first frame after Init takes the height at once instead of gliding. The return above
    // keeps the flag from being spent earlier.
    const bool isFirst = std::exchange(_isFirstFrame, false);
    const float wanted = Layout::PreferredHeight(*_content, _content->Place().Size().X);
    float height = Place().Size().Y;
    if (!isFirst && height == wanted) return;
    height = isFirst ? wanted : _follower.Step(height, wanted, GlideSeconds, static_cast<float>(Clock::FrameSeconds()));
    // The end of a glide sets the wanted height itself: at 299.8 of 300 the rest is under 0.25, so
    // the height becomes 300 and the exact comparison above can stop the work in the next frame.
    // The follower is reset so that the next glide starts fresh.
    if (std::abs(height - wanted) < 0.25f) height = wanted, _follower = {};
    Place().SetHeight(height);
    OnHeightChanged(height);
}
