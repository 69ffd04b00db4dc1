#pragma once

#include "engine/App/App.h"

/// The start of the program: its command line, and the setup before the first scene. Used by the game (`Main.cpp`) and
/// by the workbench (`../workbench/Main.cpp`).
class Program {
public:
    /// Raises an error that names the unknown word.
    explicit Program(const std::vector<std::string>& words);

    AppOptions Options{.Title = "Halvoria"};
    /// The studio's address, or "".
    const std::string& Studio() const { return _studio; }

    /// Sets up the packaged files, the save folder, the services and the style.
    void SetUp();
    /// Can be called again to reload the style.
    static void ReadStyle();
    /// Runs the game in a window until the player closes it. Returns the exit code.
    int Play(const std::function<void()>& buildScene) const;

private:
    std::vector<std::string> _resources;
    std::string _data;
    std::string _studio;
    bool _isFresh = false;
};
