#pragma once

#include "engine/App/App.h"

/// The game as a program: what its command line says, and what stands before the first scene. Both programs begin
/// here, the player's (`Main.cpp`) and the one for trying things (`../workbench/Main.cpp`).
class Program {
public:
    /// An ordinary error names a word that is unknown.
    explicit Program(const std::vector<std::string>& words);

    AppOptions Options{.Title = "Halvoria"};
    /// Where the studio answers, or "".
    const std::string& Studio() const { return _studio; }

    /// Packaged files, the folder of the save, the services outside of the game, the style.
    void SetUp();
    /// Also reads it anew.
    static void ReadStyle();
    /// In a window, until the player leaves. Returns what the program ends with.
    int Play(const std::function<void()>& buildScene) const;

private:
    std::vector<std::string> _resources;
    std::string _data;
    std::string _studio;
    bool _isFresh = false;
};
