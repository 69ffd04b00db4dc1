#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Record.h"

#include <filesystem>
#include <optional>
#include <vector>

class Diary;

/// Remembers the player's choice in a file, and holds the other stand-ins to it: what they are told before the answer
/// waits in memory, and what is refused is written nowhere. Without the file the question comes again; with
/// `{"required": false}` in it the question never comes.
class LocalConsent {
public:
    struct Choice {
        bool crashes = false;
        bool visits = false;
        bool adverts = false;
        RECORD(Choice, crashes, visits, adverts)
    };
    /// Nothing when the page went without an answer.
    using OnAnswer = std::function<void(std::optional<Choice>)>;
    /// The game lends its window, before the services are set up. Without one there is no question, and nothing waits.
    static inline std::function<void(std::optional<Choice> before, OnAnswer onAnswer)> Lent;
    /// The game raises it when the player isn't going to be asked: nothing waits any longer, and an earlier answer
    /// holds.
    static inline Event<> Skip;

    explicit LocalConsent(const std::string& folder);
    /// That diary is kept only for this purpose.
    void Guard(std::shared_ptr<Diary> diary, bool Choice::* purpose);

    void Setup();
    bool IsConsentRequired() const { return _saved.required; }
    bool HasAcceptedAdvertising() const { return _saved.choice && _saved.choice->adverts; }
    void ShowNotice();
    void ShowPreferences();
    void Forget() { std::filesystem::remove(_file); }

    /// The questions above have answers now, or new ones.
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
