#pragma once

#include "game/Chat/InkSave/Version.h"
#include "game/Chat/StoryScreen.h"
#include "game/Cutscene/CutsceneData.h"

class CallScreen;
class CanvasGroup;
class CutsceneController;
class ExitCutsceneScreen;
class InputHandler;
class OptionButtonsController;
class Story;
struct DialogueLineData;
struct Sprite;

/// Plays one date, tap by tap, from the story's current line to the line that ends the date.
///
///     if (auto* screen = Game::ScreenManager()->CreateScreen<CutsceneScreen>()) {
///         screen->OnCutsceneEnded.Add(this, &ProfileTab::OnDateOver);
///         screen->StartCutscene({.Story = story, .Character = &character, …});
///     }
class CutsceneScreen : public StoryScreen {
    COMPONENT(CutsceneScreen, StoryScreen, _cutsceneInputHandler, _optionButtons, _optionButtonsBlackoutGroup,
              _cutsceneController, _callScreen, _exitCutsceneScreen, _answerColor, _answerInk, _videoAnswerColor)

public:
    static constexpr const char* HiddenCharacterName = "???";
    /// The source of a date that is started from the chat.
    static constexpr const char* FromChat = "chat_screen";
    static constexpr const char* FromProfile = "character_profile_tab_cutscene";

    struct Start {
        std::shared_ptr<::Story> Story;  ///< on the date's first line; the date continues it
        ::CharacterInfo* Character = nullptr;
        std::optional<PurchaseSourceInfo> SourceInfo;
        int SessionNumber = 0;
        int ChapterNumber = 0;
        std::string Source;
        Version CutsceneVersion;
        bool ShowRelationshipWarningPopup = false;  ///< the warning that an interrupted date begins again
    };

    /// Raised once, when the player leaves. Only the first completion gives points; the changes of the listeners are
    /// saved together with it.
    Event<CutsceneFinishResult, int> OnCutsceneEnded;

    /// Call this once, right after the screen was created.
    void StartCutscene(Start start);
    void ShowAbortCutsceneWarningPopup();
    void AbortCutscene();

    int CurrentChapterNumber() const override { return _start.ChapterNumber; }
    int CurrentSessionNumber() const override { return _start.SessionNumber; }
    AnalyticsController::Parameters GetAdditionalAnalyticParameters(std::string_view eventName) const override;
    void AcceptChoice(const InkChoiceVO& choice) override;
    void AcceptChoice(const InkChoiceVO& choice, const MessageMetadata& metadata) override;

    /// Its transitions begin and end over the screen below.
    bool IsFullscreenOpaqueInitialValue() const override { return false; }
    void OnScreenFocusEnter() override;
    void OnScreenFocusLeave() override;

protected:
    void OnCreate() override;
    void OnStart() override;
    void OnDestroy() override;
    void Appear() override {}

private:
    Task<> Open(std::string descriptionKey);
    Task<> PreparePictures();
    void OnCallScreenHidden();
    void ShowOwedWarning();
    void FollowTheme();

    void OnTap();
    void NextStoryStep();
    void ProcessCurrentLine();
    void ShowLine(const DialogueLineData& line, const MessageMetadata& metadata);
    void RunCommands(const MessageMetadata& metadata);
    void BringNpcOnStage(const MessageMetadata& metadata);

    void OfferChoices();
    void OfferLine(const InkChoiceVO& answer, const MessageMetadata& metadata);
    void SetAnswersShown(bool areShown);
    void HoldAnswers();
    void RecordPurchase(const InkChoiceVO& choice);

    void ShowExit(CutsceneFinishResult result, std::string_view descriptionKey);
    void CountIfOver();
    void Count();
    void Leave();
    int EarnedPoints() const;

    CutsceneData& Record() const;
    std::shared_ptr<const Sprite> FindSprite(std::string_view name) const;

    Ref<InputHandler> _cutsceneInputHandler;
    Ref<OptionButtonsController> _optionButtons;
    Ref<CanvasGroup> _optionButtonsBlackoutGroup;
    Ref<CutsceneController> _cutsceneController;
    Ref<CallScreen> _callScreen;
    Ref<ExitCutsceneScreen> _exitCutsceneScreen;
    Color _answerColor;  ///< of free answers, unless the chat theme has its own
    Color _answerInk;
    Color _videoAnswerColor;  ///< on the dark stage

    Start _start;
    std::vector<std::shared_ptr<const Sprite>> _pictures;  ///< keeps the pictures decoded until the date ends
    std::string _cutsceneId;
    std::string _themedCharacterId;
    std::optional<CutsceneFinishResult> _cutsceneFinishResult;  ///< empty while the date is played
    bool _isCounted = false;
    bool _isReported = false;
    int _nestedSteps = 0;
    bool _isLineHeldBack = false;  ///< the line has been taken, and waits until the player's own text was shown
    bool _hasPurchasedGoldenTicket = false;
    bool _shouldShowRelationshipWarningPopup = false;
};
