#pragma once

#include <span>
#include <string_view>

/// The template path of each screen, and the id by which screen locks name it.
class ScreensRegistry {
public:
    static constexpr const char* LogChannel = "ScreensRegistry";

    struct Screen {
        std::string_view Class;
        std::string_view Path;  ///< below "Prefabs/Screens/"
        std::string_view Id;    ///< "" for most screens: they lock no others and can't be locked
    };
    static std::span<const Screen> Registry();

    /// By the name of the class. Raises an error when it isn't registered.
    static const Screen& GetScreenInfo(std::string_view key);
    static std::string_view GetScreenPath(std::string_view key) { return GetScreenInfo(key).Path; }
    static std::string_view GetScreenId(std::string_view key) { return GetScreenInfo(key).Id; }
    static std::string_view GetPathById(std::string_view screenId);
};
