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

/// Plays one date, tap by tap, from the line on which its story stands to the line that ends it.
///
///     if (auto* screen = Game::ScreenManager()->CreateScreen<CutsceneScreen>()) {
///         screen->OnCutsceneEnded.Add(this, &Somebody::OnDateOver);
///         screen->StartCutscene({.Story = story, .Character = &character, …});
///     }
class CutsceneScreen : public StoryScreen {
    COMPONENT(CutsceneScreen, StoryScreen, _cutsceneInputHandler, _optionButtons, _optionButtonsBlackoutGroup,
              _cutsceneController, _callScreen, _exitCutsceneScreen, _speechGap, _answerColor, _answerInk,
              _videoAnswerColor)

public:
    static constexpr const char* HiddenCharacterName = "???";
    /// Where a date is begun.
    static constexpr const char* FromChat = "chat_screen";
    static constexpr const char* FromProfile = "character_profile_tab_cutscene";

    struct Start {
        std::shared_ptr<::Story> Story;  ///< on the date's first line; it is moved on
        ::CharacterInfo* Character = nullptr;
        std::optional<PurchaseSourceInfo> SourceInfo;
        int SessionNumber = 0;
        int ChapterNumber = 0;
        std::string Source;
        Version CutsceneVersion;
        bool ShowRelationshipWarningPopup = false;  ///< that a date isn't kept halfway
    };

    /// Once, when the player leaves. There are points only for the first time that it is played to its end; what
    /// listeners do with them is saved together with that.
    Event<CutsceneFinishResult, int> OnCutsceneEnded;

    /// Once, right after the screen is created.
    void StartCutscene(Start start);
    void ShowAbortCutsceneWarningPopup();
    void AbortCutscene();

    int CurrentChapterNumber() const override { return _start.ChapterNumber; }
    int CurrentSessionNumber() const override { return _start.SessionNumber; }
    AnalyticsController::Parameters GetAdditionalAnalyticParameters(std::string_view eventName) const override;
    void AcceptChoice(const InkChoiceVO& choice) override;
    void AcceptChoice(const InkChoiceVO& choice, const MessageMetadata& metadata) override;

    /// Its curtains close over the screen below, and open on it.
    bool IsFullscreenOpaqueInitialValue() const override { return false; }
    void OnScreenFocusEnter() override;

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
    void RecordPurchase(const InkChoiceVO& choice);

    void ShowExit(CutsceneFinishResult result, std::string_view descriptionKey);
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
    float _speechGap = 80;  ///< between the first answer and the words above it
    Color _answerColor;     ///< of free answers, unless the chat's look has its own
    Color _answerInk;
    Color _videoAnswerColor;  ///< on the dark stage

    Start _start;
    std::vector<std::shared_ptr<const Sprite>>
        _pictures;  ///< one that nobody holds is decoded anew when it is next shown
    std::string _cutsceneId;
    std::string _themedCharacterId;
    std::optional<CutsceneFinishResult> _cutsceneFinishResult;  ///< none while it goes on
    bool _isReported = false;
    int _nestedSteps = 0;
    bool _isLineHeldBack = false;  ///< it has been taken, and waits behind the player's own words
    bool _hasPurchasedGoldenTicket = false;
    bool _shouldShowRelationshipWarningPopup = false;
};
