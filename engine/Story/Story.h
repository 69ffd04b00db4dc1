#pragma once

#include "engine/Story/StoryMemory.h"
#include "engine/Story/StoryOutput.h"
#include "engine/Story/StoryScript.h"

#include <functional>
#include <string>
#include <string_view>
#include <vector>

enum class StoryErrorType { Warning, Error };
std::string_view NameOf(StoryErrorType type);

struct StoryChoice {
    std::string Text;
    int Index = 0;
    std::string SourcePath;
    std::vector<std::string> Tags;
};

/// Plays a compiled story line by line. The same answers always give the same lines.
///
///     Story story(json);
///     while (story.CanContinue()) Show(story.Continue());
///     for (const StoryChoice& choice : story.CurrentChoices()) Offer(choice.Text);
///     story.Choose(0);
class Story {
public:
    using ErrorHandler = std::function<void(std::string_view message, StoryErrorType type)>;

    /// Throws a `StoryError` when the text is no story. Its variables are set at once; its first line isn't taken yet.
    explicit Story(std::string_view json);

    /// Handlers are called in the order in which they were added. Without any, errors go to the log.
    void AddErrorHandler(ErrorHandler handler);

    bool CanContinue() const { return static_cast<bool>(Frame().At); }
    /// Takes the next line. After an error the story steps over the faulty element and goes on.
    const std::string& Continue();

    /// Of the line taken last; choosing and jumping leave them as they are.
    const std::string& CurrentText() const { return _state.Text; }
    const std::vector<std::string>& CurrentTags() const { return _state.Tags; }

    /// Empty while the story can continue.
    const std::vector<StoryChoice>& CurrentChoices() const { return _choices; }
    bool Choose(int index);

    /// Goes on from this place, and drops the offered choices and open calls. False when there is no such place.
    bool Jump(std::string_view path);

    /// Whether it has stepped over a faulty element: the lines after it may not be what the author wrote.
    bool HasFailed() const { return _hasFailed; }

    /// False when the story doesn't declare the variable.
    bool SetVariable(std::string_view name, std::string_view text);

    /// Where the next line starts, such as "S12.0.3"; empty when only choices or the end follow.
    std::string CurrentPath() const { return PathOf(Frame().At); }
    /// The source paths of all choices in the order of the story, whether they were reached or not.
    std::vector<std::string> ChoicePaths() const;

    std::string SaveState() const { return _state.ToJson(); }
    /// False, without any change, when the text isn't a saved state of this story.
    bool LoadState(std::string_view json);
    /// Whether the text is a saved state of this story.
    bool IsOwnState(std::string_view json) const { return _state.IsOwn(json); }

private:
    StoryThread& Thread() { return _state.Flow.Threads.back(); }
    StoryFrame& Frame() { return Thread().back(); }
    const StoryFrame& Frame() const { return _state.Flow.Threads.back().back(); }

    void RunDeclarations();
    void OfferChoices();

    // Moving through the story
    void Step();
    void Advance();
    void GoTo(StoryPosition target, const StoryContainer* from);
    void Enter(StoryElements::Call how);
    void Return();
    void ReturnFromTunnel();
    void StartThread();
    void Stop();
    void Take(StoryOffer offer);
    void TakeFallback();

    // One for every kind of element
    void Do(const StoryElements::Text& text);
    void Do(StoryElements::LineEnd);
    void Do(StoryElements::Glue);
    void Do(const StoryElements::Tag& tag);
    void Do(const StoryElements::Constant& constant);
    void Do(const StoryElements::Address& address);
    void Do(const StoryElements::VisitsOf& visits);
    void Do(const StoryElements::Divert& divert);
    void Do(const StoryElements::ChoicePoint& point);
    void Do(const StoryElements::Variable& variable);
    void Do(const StoryElements::Assignment& assignment);
    void Do(StoryElements::Command command);
    void Do(StoryOperator what);
    void Do(const StoryElements::Unknown& unknown);
    void Do(const StoryContainer*) {}

    // Calculating
    void Push(StoryValue value) { _state.Flow.Values.push_back(std::move(value)); }
    StoryValue Pop();
    StoryPosition PopPlace();
    template <class Work>
    void PushAnswer(Work&& work);
    StoryValue Answer(StoryElements::Command command);
    int ShuffledIndex();

    void Report(StoryErrorType type, std::string_view message);
    void ReportHere(StoryErrorType type, std::string_view message);
    void DeliverReports();

    const StoryScript _script;
    StoryMemory _state;
    StoryOutput _output;
    StoryPosition _here;     // the element that is being run
    bool _hasMoved = false;  // it led elsewhere than to the next one
    int _steps = 0;          // since the last answer

    std::vector<StoryChoice> _choices;
    std::vector<ErrorHandler> _errorHandlers;
    std::vector<std::pair<std::string, StoryErrorType>> _reports;
    bool _hasFailed = false;
};
