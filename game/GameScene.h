#pragma once

#include <string>
#include <string_view>

/// The template of the game's one scene.
namespace GameScene {

inline constexpr const char* Ordinary = "Prefabs/GameScene";
/// The one in use, which a reload builds again. Testers have others, below "Prefabs/Debug/".
inline std::string Template = Ordinary;

inline bool IsScene(std::string_view path) {
    return path == Ordinary || (path.starts_with("Prefabs/Debug/") && path.ends_with("Scene"));
}

}  // namespace GameScene
