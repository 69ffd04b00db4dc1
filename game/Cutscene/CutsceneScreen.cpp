/*
 * Plays a date from its opening call screen to its exit page, driven by taps. StartCutscene stores
 * the start data and Open loads the pictures. After that a tap leads through NextStoryStep to
 * ProcessCurrentLine, which shows speech, runs tag commands that take further steps by themselves,
 * or offers an answer; AcceptChoice moves the story on again. A date ends through ShowExit, which
 * sets _cutsceneFinishResult once, and from then on taps and steps do nothing. Completion is saved
 * early by CountIfOver or at last by Leave, and both rely on the record to give the points only
 * once.
 */
#include "game/Cutscene/CutsceneScreen.h"

#include "engine/Core/Ascii.h"
#include "engine/Scene/Style.h"
#include "engine/Ui/Arrival.h"
#include "engine/Ui/Fade.h"
#include "game/Analytics/AnalyticsForCutscene.h"
#include "game/AssetBundles/BundlesHandler.h"
#include "game/Characters/CharacterProgressController.h"
#include "game/Chat/ChatBottomControls/ChatOptionButton.h"
#include "game/Chat/ChatBottomControls/OptionButtonsController.h"
#include "game/Chat/Extensions/StoryExtensions.h"
#include "game/Chat/InkStoryUtil.h"
#include "game/Chat/Parsing/BaseChoicesParser.h"
#include "game/Chat/Parsing/DialogueLineParser.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/Currencies/CountersManager.h"
#include "game/Cutscene/CutsceneConfig.h"
#include "game/Cutscene/CutsceneHelper.h"
#include "game/Cutscene/CutsceneManager.h"
#include "game/Cutscene/Stage/CutsceneController.h"
#include "game/Cutscene/Transitions/CallScreen.h"
#include "game/Cutscene/Transitions/ExitCutsceneScreen.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/ChatThemes/ChatThemeManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Storage/Storage.h"
#include "game/UIElements/ChatTheme/ChatThemeApplier.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(CutsceneScreen)

using Tags = MessageMetadata;

static constexpr double StageFadeSeconds = 0.3;
/// After this many commands in a row, which may be a loop, the date waits for a tap.
static constexpr int MostNestedSteps = 64;

// Opening ---------------------------------------------------------------------------------------------------------

void CutsceneScreen::OnCreate() {
    Super::OnCreate();
    _cutsceneController->HideImmediately();
    _callScreen->HideImmediately();
    _exitCutsceneScreen->HideImmediately();
    _optionButtons->SetParentScreen(*this);
    for (ChatOptionButton* answer : _optionButtons->GetObject().FindAllBelow<ChatOptionButton>())
        answer->SetLook(_answerColor, _answerInk, _videoAnswerColor);
}

// StartCutscene has to run before this, because the stored story is what tells a started date from
// an empty screen.
void CutsceneScreen::OnStart() {
    // A screen that was queued opens without a date.
    if (!_start.Story) return CloseScreen();
    // Losing the application's focus is one of two moments that count a finished date early; the
    // other is OnScreenFocusLeave.
    Game::Instance()->OnApplicationFocusChanged.Add(this, [this](bool hasFocus) {
        if (!hasFocus) CountIfOver();
    });
    Super::OnStart();
}

// Expects the story on the date's first line, whose tags give the id and the text key of the
// opening. Without a type tag the key is cutscene_date_start. The line itself isn't shown: Open
// ends with a step to the next one.
void CutsceneScreen::StartCutscene(Start start) {
    _start = std::move(start);
    _characterInfo = _start.Character;
    _sourceInfo = _start.SourceInfo.value_or(PurchaseSourceInfo("cutscene", *_characterInfo));
    const Tags tags(_start.Story->CurrentTags());
    _cutsceneId = tags.TryGetArgumentForTag(Tags::CUTSCENE_ID).value_or("");
    // Makes sure that the record exists before anything is shown, and throws here if the line has
    // no id.
    Record();

    _hasPurchasedGoldenTicket = Game::ChatsManager()->IsGoldenTicketPurchased(*_characterInfo);
    if (_hasPurchasedGoldenTicket) _optionButtons->SetGoldenTicketPurchased();
    const bool isFromChat = _start.Source == FromChat;
    _exitCutsceneScreen->SetWayBack(Localize(isFromChat ? "cutscene_back_to_chat" : "cutscene_back_to_profile"),
                                    Sprites::Find(isFromChat ? "Icons/tab-chats-on" : "Icons/tab-profile-on"));
    FollowTheme();
    Open(tags.TryGetArgumentForTag(Tags::TYPE).value_or("cutscene_date_start")).Forget();
}

// The content is requested before the call screen appears and awaited after it, so that the two
// can overlap. The screen may be gone after a wait, hence the repeated HasLeft checks. Without
// content the date ends as aborted, which gives no points and doesn't complete it.
Task<> CutsceneScreen::Open(std::string descriptionKey) {
    const auto loading = CutsceneContentLoader::LoadCutsceneContent(*_characterInfo, _cutsceneId);
    co_await _callScreen->Show(*_characterInfo, descriptionKey, [this] { SetFullscreenOpaque(true); });
    const std::optional<CutsceneContent> content = co_await loading;
    if (HasLeft()) co_return;
    if (!content) co_return AbortCutscene();
    // Must come before PreparePictures, because FindSprite works through this component.
    GetObject().GetOrAdd<BundlesHandler>().FillBundlesList(content->Bundles);
    co_await PreparePictures();
    if (HasLeft()) co_return;

    AnalyticsForCutscene::SendCutsceneOpened(*_characterInfo, _cutsceneId, CurrentSessionNumber(),
                                             CurrentChapterNumber(), _start.CutsceneVersion, _start.Source);
    _callScreen->Hide([this] { OnCallScreenHidden(); });
    _cutsceneController->ShowCutscene(StageFadeSeconds);
    // Added after the stage's own listener, which has to hide its hint first.
    _cutsceneInputHandler->OnPointerClickedEvent.Add(this, &CutsceneScreen::OnTap);
    // The tap hint and the answers take turns: the hint hides them, and its end brings them back
    // only if there are active buttons.
    _cutsceneController->OnTapHintStateChanged.Add(
        this, [this](bool isShown) { SetAnswersShown(!isShown && _optionButtons->IsAnyOptionButtonActive()); });
    _cutsceneController->Navbar().OnBackPressed.Add(this, &CutsceneScreen::ShowAbortCutsceneWarningPopup);
    NextStoryStep();
}

/// Prepares one picture a frame while the call screen is shown, so that no tap has to wait for a picture.
Task<> CutsceneScreen::PreparePictures() {
    std::vector<std::string> names;
    for (const BundleRef& bundle : Get<BundlesHandler>()->Bundles())
        names.insert(names.end(), bundle->AssetNames().begin(), bundle->AssetNames().end());
    for (const std::string& name : names) {
        _pictures.push_back(FindSprite(name));
        co_await Tasks::NextFrame();
        if (HasLeft()) co_return;
    }
}

void CutsceneScreen::OnCallScreenHidden() {
    // The date can already be over when the call screen has gone, for example because it was
    // aborted. Then neither the navbar nor the warning is wanted.
    if (_cutsceneFinishResult) return;
    _cutsceneController->EnableNavbar();
    _shouldShowRelationshipWarningPopup = _start.ShowRelationshipWarningPopup;
    // A sleeping screen keeps the warning owed until OnScreenFocusEnter.
    if (!IsSleeping()) ShowOwedWarning();
}

void CutsceneScreen::OnScreenFocusEnter() {
    Super::OnScreenFocusEnter();
    ShowOwedWarning();
}

void CutsceneScreen::ShowOwedWarning() {
    if (std::exchange(_shouldShowRelationshipWarningPopup, false))
        CutsceneHelper::ShowCutsceneNoSaveWarningPopup(
            FindSprite(BundlePathConstructor::CharacterChatPreviewAssetName));
}

void CutsceneScreen::FollowTheme() {
    // The id is kept so that OnDestroy releases the same theme, and releases nothing if no date
    // was started.
    _themedCharacterId = _characterInfo->Id;
    ChatThemeLocalManager& theme = Game::ChatThemeManager()->Acquire(_themedCharacterId);
    for (ChatThemeApplier* applier : GetObject().FindAllBelow<ChatThemeApplier>())
        applier->Init(theme);
}

void CutsceneScreen::OnDestroy() {
    if (!_themedCharacterId.empty()) Game::ChatThemeManager()->Release(_themedCharacterId);
    Super::OnDestroy();
}

// Lines -----------------------------------------------------------------------------------------------------------

void CutsceneScreen::OnTap() {
    if (!_callScreen->IsHidden() || _cutsceneFinishResult || _optionButtons->IsAnyOptionButtonActive()) return;
    const Story& story = *_start.Story;
    // A line held back by AcceptChoice is processed by this tap, unless it has neither text nor
    // tags; then the tap reads on at once. The flag is cleared in both cases, as the exchange
    // comes before the test for emptiness.
    const bool isEmpty = Trim(story.CurrentText()).empty() && story.CurrentTags().empty();
    const bool hasLine = std::exchange(_isLineHeldBack, false) && !isEmpty;
    hasLine ? ProcessCurrentLine() : NextStoryStep();
}

// Takes the next line, or offers the choices when the story can't go on. A step that is asked for
// during a background animation is dropped, not queued, so a later call has to ask again.
void CutsceneScreen::NextStoryStep() {
    if (_cutsceneFinishResult || _nestedSteps == MostNestedSteps) return;
    Story& story = *_start.Story;
    if (!story.CanContinue()) return OfferChoices();
    if (_cutsceneController->IsAnyBackgroundAnimationInProgress()) return;
    // Gives up on a long run of empty lines: with a limit of 2, the third in a row returns, and
    // the next step goes on from there. An empty line after which the story can't continue is
    // still processed, for its tags.
    for (int lines = 0; StoryExtensions::ContinueAndTrim(story).empty() && story.CanContinue(); ++lines)
        if (lines == InkStoryUtil::MostSkippedLines) return;
    // RunCommands calls back into NextStoryStep, so the counter measures the depth. If each line
    // holds one command, 64 lines are run in a row; the step after them sees 64 and returns, and
    // the counter falls back to 0 as the calls unwind.
    ++_nestedSteps;
    ProcessCurrentLine();
    --_nestedSteps;
}

// A line of the player isn't spoken yet: it becomes a single answer to tap, and its tags go along
// with it instead of being run as commands. Other lines are shown first and run their commands
// afterwards. Text that can't be parsed as a line shows nothing, but its commands still run.
void CutsceneScreen::ProcessCurrentLine() {
    // A copy: a command takes the next line before the others have run.
    const Tags tags(_start.Story->CurrentTags());
    const auto line = DialogueLineParser::TryParse(Trim(_start.Story->CurrentText()));
    if (line && line->author == DialogueLineAuthor::Player) return OfferLine(BaseChoicesParser::Parse(*line), tags);
    if (line) ShowLine(*line, tags);
    RunCommands(tags);
}

// A narrator line leaves the character on stage as it is. For a line of the character, the stage
// is changed before the bubble appears. Lines of other authors aren't shown.
void CutsceneScreen::ShowLine(const DialogueLineData& line, const MessageMetadata& metadata) {
    if (line.author == DialogueLineAuthor::Narrator)
        return _cutsceneController->ShowMessageBubble(BubbleType::Narrator, line.dialogueLine);
    if (line.author != DialogueLineAuthor::Npc) return;
    BringNpcOnStage(metadata);
    const bool isStranger = metadata.ContainsTag(Tags::HIDDEN_NAME);
    _cutsceneController->ShowMessageBubble(BubbleType::Npc, line.dialogueLine,
                                           isStranger ? HiddenCharacterName : _characterInfo->CharNameShort);
}

void CutsceneScreen::BringNpcOnStage(const MessageMetadata& metadata) {
    // Without an emotion tag the picture isn't changed. The name is put in lower case for the
    // lookup, so Happy is looked up as happy.
    if (const auto emotion = metadata.TryGetArgumentForTag(Tags::EMOTION)) {
        _cutsceneController->SetNpcEmotion(metadata, FindSprite(Ascii::ToLower(*emotion)));
    }
    _cutsceneController->ShowNPC(metadata);
}

/// Commands come before their parameters: the first parameter ends them.
void CutsceneScreen::RunCommands(const MessageMetadata& metadata) {
    // Every command except the one that ends the date takes a step of its own. If a background
    // change is followed by a command to show the character, the next line has already been
    // processed when the character is brought on, still with the tags of this line.
    for (const auto& [name, argument] : metadata.Tags()) {
        if (name == Tags::CHANGE_BACKGROUND) {
            _cutsceneController->ChangeBackground(metadata, FindSprite(argument.value_or("")));
        } else if (name == Tags::CHANGE_BACKGROUND_COLOR) {
            _cutsceneController->ChangeBackgroundColor(metadata);
        } else if (name == Tags::SHOW_NPC) {
            BringNpcOnStage(metadata);
        } else if (name == Tags::HIDE_NPC) {
            _cutsceneController->HideNPC(metadata);
        } else if (name == Tags::END_CUTSCENE) {
            // No step follows, so the story stays on this line and EarnedPoints can still read its
            // tags.
            const std::string key = metadata.TryGetArgumentForTag(Tags::TYPE).value_or("");
            return ShowExit(CutsceneFinishResult::Ended, key.empty() ? "cutscene_date_end" : key);
        } else if (Tags::IsAvailableCutsceneCommand(name) || name == Tags::HIDDEN_NAME) {
            return;
        } else {
            Tirvo::LogError("Unknown command : " + name + "!");
        }
        // Reached after an unknown name too: it is logged, and the date goes on.
        NextStoryStep();
    }
}

// Answers ---------------------------------------------------------------------------------------------------------

void CutsceneScreen::OfferChoices() {
    if (StoryExtensions::HasEnded(*_start.Story)) {
        // An interrupted date would be offered again for ever.
        Tirvo::LogError("The story ends in the middle of cutscene " + _cutsceneId);
        return ShowExit(CutsceneFinishResult::Ended, "cutscene_date_end");
    }
    const std::vector<InkChoiceVO> options = BaseChoicesParser::Parse(_start.Story->CurrentChoices()).choices;
    // The record outlives a single play, so the ids bought in earlier plays are handed to the
    // buttons as well.
    _optionButtons->SetupOptionButtons(options, Record().purchasedChoiceIds);
    SetAnswersShown(true);
    if (!_hasPurchasedGoldenTicket && std::ranges::any_of(options, &InkChoiceVO::IsPremium))
        _cutsceneController->Navbar().Show(true);
}

void CutsceneScreen::OfferLine(const InkChoiceVO& answer, const MessageMetadata& metadata) {
    // The tags stay with the answer, since AcceptChoice looks for the action tag in them when it
    // takes no line from the story.
    _optionButtons->SetUpSingleOptionChoice(answer, metadata);
    SetAnswersShown(true);
}

// The buttons must be set up before this, because their height is measured here. Hiding hidden
// answers does nothing, while showing visible ones starts the hold and the fade again.
void CutsceneScreen::SetAnswersShown(bool areShown) {
    constexpr float SpeechGap = 80;  // between the first answer and the text above it
    Object& answers = _optionButtons->GetObject();
    if (!areShown && !answers.IsActive()) return;
    answers.SetActive(areShown);
    if (areShown) HoldAnswers();
    // A fade that is still running would work against the new one.
    Tweens::KillOf(*_optionButtonsBlackoutGroup);
    Fade(*_optionButtonsBlackoutGroup, areShown ? 1.f : 0.f, Style::FindNumber("FadeTime"));
    // With the answers at Y 40 and a preferred height of 300, the top is 340 and the speech has to
    // stay above 420. Hidden answers need no room, so the stage gets 0.
    const float top = answers.Place().Position().Y + Layout::PreferredHeight(answers, answers.Place().Size().X);
    _cutsceneController->MakeRoomForAnswers(areShown ? top + SpeechGap : 0);
}

/// The player has just tapped to read on, perhaps where an answer costs something now.
void CutsceneScreen::HoldAnswers() {
    Arrival::Begin(_optionButtons->GetObject());
    if (_hasPurchasedGoldenTicket) return;
    // Answers with a price get a hold of their own, given by SecondsToRead. Free ones have just
    // the common hold from above, and with a golden ticket so do all the others.
    for (const ChatOptionButton* answer : _optionButtons->GetObject().FindAllBelow<ChatOptionButton>())
        if (answer->Price() > 0) Arrival::Begin(answer->GetObject(), Arrival::SecondsToRead);
}

void CutsceneScreen::AcceptChoice(const InkChoiceVO& choice) {
    // If the story refuses the choice, nothing changes and the answers stay. No tags are passed,
    // because a real choice is judged by those of the line it leads to.
    if (_start.Story->Choose(choice.choiceIndex)) AcceptChoice(choice, {});
}

void CutsceneScreen::AcceptChoice(const InkChoiceVO& choice, const MessageMetadata& metadata) {
    SetAnswersShown(false);
    // Otherwise the second of two quick taps would skip the reply.
    Arrival::Begin(_cutsceneInputHandler->GetObject());
    if (choice.IsPremium()) RecordPurchase(choice);

    Story& story = *_start.Story;
    // A real choice takes the line it leads to at once, because that line's tags tell whether the
    // answer is an action. An action isn't shown as speech: the line taken for it is dropped and
    // the next one follows. Otherwise the player's bubble comes first, and the line is held back
    // for the next tap.
    const bool takesLine = choice.isRealInkChoice && story.CanContinue();
    if (takesLine) story.Continue();
    if ((takesLine ? Tags(story.CurrentTags()) : metadata).ContainsTag(Tags::ACTION)) return NextStoryStep();
    _isLineHeldBack = takesLine;
    _cutsceneController->ShowMessageBubble(BubbleType::Player, Trim(choice.answer),
                                           InkStoryUtil::AsPlainName(Game::Player()->Name()));
}

void CutsceneScreen::RecordPurchase(const InkChoiceVO& choice) {
    // The insert fails for an id that was bought in an earlier play, and then nothing is saved or
    // animated again. With a golden ticket a new id is still recorded, but no gems are shown as
    // spent.
    const bool isNew = Record().purchasedChoiceIds.insert(choice.id).second;
    if (isNew) Game::Storage()->Save();
    const bool isPaidNow = isNew && !_hasPurchasedGoldenTicket;
    if (isPaidNow) Game::CountersManager()->AnimateSpend(CurrencyType::Gems);
    CutsceneNavbar& navbar = _cutsceneController->Navbar();
    if (navbar.IsForcedShowing()) navbar.Hide(true, isPaidNow ? Style::FindNumber("CountTime") : 0);
}

// The end ---------------------------------------------------------------------------------------------------------

void CutsceneScreen::ShowAbortCutsceneWarningPopup() {
    // The popup may outlive the screen, so its callback holds a Ref and checks it before the call.
    CutsceneHelper::ShowAbortCutsceneWarningPopup(FindSprite(BundlePathConstructor::CharacterChatPreviewAssetName),
                                                  [self = Ref(this)] {
                                                      if (self) self->AbortCutscene();
                                                  });
}

void CutsceneScreen::AbortCutscene() {
    ShowExit(CutsceneFinishResult::Aborted, "");
}

void CutsceneScreen::ShowExit(CutsceneFinishResult result, std::string_view descriptionKey) {
    // The first result wins: if the date has ended while the warning popup is open, confirming the
    // popup changes nothing.
    if (_cutsceneFinishResult) return;
    // Set before the page is shown, since EarnedPoints gives 0 as long as there is no result.
    _cutsceneFinishResult = result;
    const auto onShown = [this] {
        _cutsceneController->HideImmediately();
        _callScreen->HideImmediately();
        _exitCutsceneScreen->ShowEarnedPoints(EarnedPoints());
    };
    // A player who started the date from the profile knows where to play it again.
    _exitCutsceneScreen->SetReliveNoteShown(result == CutsceneFinishResult::Ended && _start.Source == FromChat);
    _exitCutsceneScreen->Show(*_characterInfo, descriptionKey, onShown, [this] { Leave(); }, [this] { CloseScreen(); });
}

/// A plate above the last page can open another page, which may lead away from the date and its chat.
void CutsceneScreen::OnScreenFocusLeave() {
    CountIfOver();
    Super::OnScreenFocusLeave();
}

/// In the background the game may be ended or restarted, so a finished date counts before that. The chat still waits
/// until the player leaves the last page.
void CutsceneScreen::CountIfOver() {
    if (_isReported || _cutsceneFinishResult != CutsceneFinishResult::Ended) return;
    Game::Storage()->SaveTogether([this] {
        // Read before Count, which marks the date as complete. If the date is worth 15 points, the
        // first call adds 15; later calls and Leave then get 0, so nothing is added twice.
        const int points = EarnedPoints();
        Count();
        _characterInfo->CharacterProgressController().AddProgressValue(static_cast<float>(points), "");
    });
}

/// A date that is played from the profile isn't an action in a chat.
void CutsceneScreen::Count() {
    // Both CountIfOver and Leave may come here for the same date. The time is renewed on each
    // call, but the chat action is registered only on the first.
    Record().SetCompleteUtcTime(Game::TimeManager()->UtcNow());
    if (std::exchange(_isCounted, true) || _start.Source != FromChat) return;
    Game::ChatsManager()->RegisterChatAction(ChatActionType::CutsceneCompleted);
}

void CutsceneScreen::Leave() {
    // The flag also stops CountIfOver, so losing the focus while the screen closes doesn't count
    // the date again.
    if (std::exchange(_isReported, true)) return;
    const CutsceneFinishResult result = *_cutsceneFinishResult;
    AnalyticsForCutscene::SendCutsceneClosed(_characterInfo->Id, _cutsceneId, CurrentSessionNumber(),
                                             CurrentChapterNumber(), result);
    SetFullscreenOpaque(false);
    // Taken before Count for the same reason as in CountIfOver. Listeners are told of an aborted
    // date too, with 0 points and without a completed record.
    const int points = EarnedPoints();
    Game::Storage()->SaveTogether([&] {
        if (result == CutsceneFinishResult::Ended) Count();
        OnCutsceneEnded(result, points);
    });
}

int CutsceneScreen::EarnedPoints() const {
    if (_cutsceneFinishResult != CutsceneFinishResult::Ended || Record().IsFirstTimeComplete()) return 0;
    // A configured value of 0 or more wins, so 0 means no points even if the tag says 20. A
    // negative value falls back to the tag on the line where the story stopped, and a missing or
    // unreadable number there gives 0.
    const int configured = CutsceneConfig::Current().GetProgressPoints(_characterInfo->GroupId, _cutsceneId);
    if (configured >= 0) return configured;
    const std::string text = Tags(_start.Story->CurrentTags()).TryGetArgumentForTag(Tags::PROGRESS_POINTS).value_or("");
    return Ascii::ReadNumber<int>(text).value_or(0);
}

// Small things ----------------------------------------------------------------------------------------------------

AnalyticsController::Parameters CutsceneScreen::GetAdditionalAnalyticParameters(std::string_view eventName) const {
    // The names are compared exactly, including their case; other events get no extra parameters.
    for (const char* name : {"cutscene_opened", "Message_sent", "option_select", "option_enter", "cutscene_closed"})
        if (eventName == name) return {{"cutscene_id", _cutsceneId}};
    return {};
}

CutsceneData& CutsceneScreen::Record() const {
    // Looked up on each call instead of being stored, because records move when another date is
    // added.
    CutsceneData* record = Game::CutsceneManager()->GetOrNew(*_characterInfo, _cutsceneId);
    if (!record) throw Error("a date needs an id");
    return *record;
}

SpriteRef CutsceneScreen::FindSprite(std::string_view name) const {
    // Needs the BundlesHandler that Open adds, so no picture can be asked for before the content
    // has loaded.
    return Get<BundlesHandler>()->TryLoadSprite(name);
}
