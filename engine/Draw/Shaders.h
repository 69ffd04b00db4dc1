#pragma once

#include <GLES3/gl3.h>
#include <cstdint>

namespace Shaders {

/// What a triangle shows.
enum class Paint { Picture, Effect, Shape, Shadow, Arc, GradientShape };

struct Program {
    GLuint Name = 0;
    GLint View = -1;
    GLint Values = -1;
};

/// Records stand in rows of this many.
inline constexpr int RecordsInRow = 512;

/// How a corner's tag is put together.
constexpr std::uint32_t Tag(Paint paint, std::uint32_t slot, std::uint32_t effect, bool adds, std::uint32_t record) {
    return static_cast<std::uint32_t>(paint) | slot << 3 | effect << 6 | static_cast<std::uint32_t>(adds) << 9 |
           record << 10;
}

/// One program that paints everything. Throws an ordinary error with the compiler's message.
Program MakeAll(int slots);
/// For software drawing: a program that paints a single kind below no, one or more (2) masks. It is much faster where
/// the processor does the work of a graphics card, as that computes all branches of `MakeAll`.
Program MakeOne(Paint paint, int masks);
/// One pass of a blur: Values are the step from sample to sample, and the number of samples.
Program MakeBlur();

}  // namespace Shaders
