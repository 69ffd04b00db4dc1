/*
 * Lets a test write the lines of a single date and steer the date screen through them. Invite
 * comes first, since it puts the date into a chapter and opens the chat; Go then enters the date,
 * and PlayToTheEnd or BreakOff leads back to the chat. Log messages are gathered in `Errors` from
 * construction on.
 */
#pragma once

#include "game/Characters/CharacterProgressController.h"
#include "game/Chat/ChatBottomControls/ChatOptionButton.h"
#include "game/Cutscene/CutsceneManager.h"
#include "game/Cutscene/CutsceneRunner.h"
#include "game/Cutscene/CutsceneScreen.h"
#include "game/Cutscene/Stage/CutsceneController.h"
#include "game/Cutscene/Transitions/CallScreen.h"
#include "game/Cutscene/Transitions/ExitCutsceneScreen.h"
#include "game/Utils/Tirvo.h"
#include "tests/game/Chat/ChatScreenTest.h"

/// A chat with Maren in which the test writes the date. The pictures are those of a published date.
class DateTest : public ChatScreenTest {
protected:
    DateTest() {
        Tirvo::logMessageReceived.Add(&_listener,
                                      [this](const std::string& text, const std::string&) { Errors.push_back(text); });
    }

    /// Writes a chapter with this date and opens the chat, which offers the date. "Afterwards" is the first line behind
    /// it.
    void Invite(const std::string& date, const std::string& id = "marend1") {
        // A test may call Meet itself beforehand, to set points or replace a bundle before the
        // chat opens.
        if (!Her) Meet();
        WriteChapter(1,
                     fmt::format("NPC: Come\nCMD # startCutscene # cutscene_id={}\n{}\n"
                                 "CMD # endCutscene # progressPoints=40\nNPC: Afterwards\n* [ID on &On]\n- NPC: More",
                                 id, date));
        Open();
        Window.Pass(1);
    }
    [[nodiscard]] bool Go() { return Play("tap #GoOnDate\nuntil \"Got a few minutes?\"\ntap \"Yes\"\npass 0.5"); }
    [[nodiscard]] bool PlayToTheEnd() {
        return Play("until \"Until next time\" tap #Scene\ntap #BackFromDate\npass 3");
    }
    [[nodiscard]] bool BreakOff() {
        // Aborts on the screen itself, without the leave button and its question, and then goes
        // back by the exit page.
        Screen()->AbortCutscene();
        return Play("tap #BackFromDate\npass 3");
    }

    template <class T>
    T Await(const Task<T>& task) {
        // Gives the task up to 40 seconds of game time, 2000 steps of 0.02.
        for (int i = 0; i < 2000 && !task.IsDone(); ++i)
            Window.Pass(0.02);
        return task.Get();
    }
    static Ref<CutsceneScreen> Screen() { return Game::ScreenManager()->FindScreen<CutsceneScreen>(); }
    // Needs an open date, because the screen is dereferenced without a check.
    static CutsceneNpcController& Person() { return *Screen()->FindBelow<CutsceneNpcController>(); }
    float Closeness() const { return Her->CharacterProgressController().ProgressValue(); }
    int Sent(std::string_view event) const {
        return static_cast<int>(std::ranges::count_if(Ear->Events, [&](const auto& sent) {
            const auto& [name, parameters] = sent;
            return name == event;
        }));
    }

    std::vector<std::string> Errors;

private:
    // Declared after `Errors` and therefore destroyed before the list that its handler fills.
    Referable _listener;
};
