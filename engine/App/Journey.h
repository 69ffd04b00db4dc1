#pragma once

#include "engine/App/App.h"

#include <functional>
#include <map>
#include <string>
#include <string_view>
#include <vector>

/// Plays a text file that does only what a finger can. One step a line, `#` starts a comment.
///
/// | step | does |
/// |---|---|
/// | start [fresh] · restart | begins the game, with a new player or with what is saved |
/// | wait Class [seconds] | until a screen or popup of that class is on top |
/// | see "text" · unsee "text" | it must be readable now, or must not |
/// | tap "text" · tap #Name | waits up to 3 s until it is visible, not covered, and has arrived |
/// | until "text" [tap #Name] | waits minutes for it, and meanwhile taps the object whenever it can be tapped |
/// | try #Name "text" … | taps the first of them that can be tapped now, if any |
/// | doubletap #Name | twice at the same place, without a check between |
/// | hold #Name seconds · drag #Name left 300 [seconds] | |
/// | type "text" | into the field that has the caret |
/// | pass 90s · 2h · 3d | time passes; of more than five minutes the middle is skipped |
/// | pass until 9 · until Monday | the same, into that hour of the day, or to the noon of the next such day |
/// | focus lost · focus back | the game is put away and taken up again; the time between is sleep |
/// | rest | within half a minute, there must be seconds in which the frame loop could mostly sleep |
/// | phone 1536x2048 [notch] | goes on at this size |
/// | include file | the steps of another file, which many journeys share |
/// | shot name | a picture for `--shots` |
///
/// A comment `# also on: 720x1280 1536x2048+notch` lets `./check` play all of it on those phones as well.
/// The program adds steps of its own with `AddStep`. A step that can't be done ends the journey, with its line, what
/// was on top instead, and a picture.
class Journey {
public:
    using Words = std::vector<std::string>;
    /// Throws an ordinary error when the step can't be done.
    using Step = std::function<void(const Words&)>;

    Journey(App& app, std::string file, std::string shotsFolder);

    void AddStep(std::string name, Step step) { _steps[std::move(name)] = std::move(step); }
    /// Tells how many seconds a `pass` step takes, before they pass.
    Event<double> OnPass;

    /// Runs from this line on. False when a step failed or something was reported broken.
    bool Run(int firstLine = 1);
    /// A picture of what is visible now, for `--shots`.
    void Shoot(const std::string& name);
    /// The line that runs now; a program that restarts itself continues after it.
    int Line() const { return _line; }
    /// A text in quotes reaches a step with its first quote, which distinguishes it from a name.
    static std::string Unquoted(const std::string& word) { return word.substr(word.starts_with('"')); }

private:
    void AddOwnSteps();
    void RunLine(const std::string& line);
    void Include(const std::string& path);
    void Settle() { _app.Pass(0.1); }
    void Wait(const std::string& className, double seconds);
    void Tap(Vec2 point);
    /// Where a finger can touch it; otherwise an error that says why not.
    Vec2 Reach(const std::string& what);
    static Vec2 ReachNow(const std::string& what);
    static std::string DescribeTop();

    App& _app;
    std::string _file;
    std::string _shotsFolder;
    std::map<std::string, Step> _steps;
    int _line = 0;
};
