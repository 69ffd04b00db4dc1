#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Record.h"

#include <filesystem>
#include <optional>
#include <vector>

class Diary;

/// Stores the player's choice in a file, and applies it to the other stand-ins: before the answer their records wait in
/// memory, and refused ones are never written. Without the file the question comes again; with `{"required": false}` in
/// it the question never comes.
class LocalConsent {
public:
    struct Choice {
        bool crashes = false;
        bool visits = false;
        bool adverts = false;
        RECORD(Choice, crashes, visits, adverts)
    };
    /// Empty when the page was closed without an answer.
    using OnAnswer = std::function<void(std::optional<Choice>)>;
    /// Set by the game, which shows the page, before the services are set up. Without it there is no question, and
    /// nothing waits.
    static inline std::function<void(std::optional<Choice> before, OnAnswer onAnswer)> Lent;
    /// Raised by the game when the player won't be asked: nothing waits any longer, and an earlier answer stays valid.
    static inline Event<> Skip;

    explicit LocalConsent(const std::string& folder);
    /// The diary is kept only if the player allows this purpose.
    void Guard(std::shared_ptr<Diary> diary, bool Choice::* purpose);

    void Setup();
    /// False when the player won't be asked.
    bool IsConsentRequired() const { return _saved.required && !_isSkipped; }
    bool HasAcceptedAdvertising() const { return _saved.choice && _saved.choice->adverts; }
    void ShowNotice();
    void ShowPreferences();
    void Forget() { std::filesystem::remove(_file); }

    /// The questions above can be answered now, or have new answers.
    Event<> OnReceiveConsentStatus;
    Event<> OnConsentChanged;
    Event<> OnReady;
    Event<> OnShowNotice;
    Event<> OnHideNotice;
    Event<> OnShowPreferences;
    Event<> OnHidePreferences;

    /// The owner of the listeners that end with this object.
    Referable Life;

private:
    struct Saved {
        bool required = true;
        std::optional<Choice> choice;
        RECORD(Saved, required, choice)
    };

    bool IsAnswerAwaited() const { return Lent && _saved.required && !_saved.choice && !_isSkipped; }
    void Ask(const Event<>& onShow, const Event<>& onHide);
    void TellDiaries();

    std::string _file;
    Saved _saved;
    std::vector<std::pair<std::shared_ptr<Diary>, bool Choice::*>> _diaries;
    bool _isSkipped = false;
    bool _isAsking = false;
};
