#pragma once

#include <string>
#include <string_view>

/// The template of the game's scene.
namespace GameScene {

inline constexpr const char* Ordinary = "Prefabs/GameScene";
/// The current template, which a reload builds again. The templates for testers are below "Prefabs/Debug/".
inline std::string Template = Ordinary;

inline bool IsScene(std::string_view path) {
    return path == Ordinary || (path.starts_with("Prefabs/Debug/") && path.ends_with("Scene"));
}

}  // namespace GameScene
