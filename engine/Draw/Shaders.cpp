/*
 * Holds the GLSL source of the painting and blur programs and turns it into linked GL programs.
 * Link puts a common head of version, precision and constants before both stages, so that the
 * defines MASKS, SLOTS and PAINT cut variants out of the same text. A corner carries little more
 * than a tag; the sizes, radii and colours of a shape stand in the record texture, which both
 * stages read by number. A GL context must be current for the calls here, and a stage that doesn't
 * compile or a program that doesn't link ends in an Error.
 */
#include "engine/Draw/Shaders.h"

#include "engine/Core/Error.h"

#include <fmt/format.h>
#include <vector>

namespace {

// The tag holds the paint in bits 0 to 2, the texture slot in 3 to 5, the effect in 6 to 8, the
// adding flag in bit 9 and the record number above. Record 1000 stands in column 488 of row 1, as
// rows hold 512. A shape takes five records in the order read here, and a mask four: turn, move
// with the number of the next mask in z, size, radii. Flat values come from a single corner of a
// triangle, so its corners must agree on tag and mask. Tints are multiplied by their alpha here,
// since the later stage works on premultiplied colours.
constexpr const char* Corners = R"(
layout(location = 0) in vec2 aPlace;
layout(location = 1) in vec2 aUv;
layout(location = 2) in vec4 aTint;
layout(location = 3) in uvec2 aTag;
layout(location = 4) in vec4 aExtra;
uniform vec4 uView;
uniform sampler2D uRecords;

out vec2 vPlace;
out vec2 vUv;
out vec4 vTint;
out vec4 vExtra;
flat out uvec2 vTag;
flat out vec4 vSize;      // half size, pixels for a unit in both directions
flat out vec4 vRadii;
flat out vec4 vFill;
flat out vec4 vMore;
flat out vec4 vBorder;
#if MASKS > 0
out vec2 vMaskPlace;      // seen from the middle of the innermost mask
flat out vec4 vMaskSize;
flat out vec4 vMaskRadii;
flat out int vNextMask;
#endif

vec4 Record(int at) { return texelFetch(uRecords, ivec2(at % RECORDS_IN_ROW, at / RECORDS_IN_ROW), 0); }

void main() {
    gl_Position = vec4(aPlace * uView.xy + uView.zw, 0.0, 1.0);
    vPlace = aPlace;
    vUv = aUv;
    vTint = vec4(aTint.rgb * aTint.a, aTint.a);
    vExtra = aExtra;
    vTag = aTag;
    int record = int(aTag.x >> 10);
    vSize = Record(record);
    vRadii = Record(record + 1);
    vFill = Record(record + 2);
    vMore = Record(record + 3);
    vBorder = Record(record + 4);
#if MASKS > 0
    int mask = int(aTag.y);
    vec4 turn = Record(mask);
    vec4 move = Record(mask + 1);
    vMaskPlace = turn.xy * aPlace.x + turn.zw * aPlace.y + move.xy;
    vMaskSize = Record(mask + 2);
    vMaskRadii = Record(mask + 3);
    vNextMask = int(move.z);
#endif
}
)";

// The numbers compared in main follow the order of Paint, so a new kind has to be added in both
// places. Away returns a distance in units and the pixels for a unit; 0.5 minus their product
// gives half cover on the edge and none half a pixel outside. Shape limits cover to its size in
// pixels, so one 0.25 pixels wide never covers more than 0.25. Gradient stops follow the five
// shape records; their positions share one vec4, so there can be four at most. Clearing alpha at
// the end makes a premultiplied colour add to what lies below.
constexpr const char* Colours = R"(
in vec2 vPlace;
in vec2 vUv;
in vec4 vTint;
in vec4 vExtra;
flat in uvec2 vTag;
flat in vec4 vSize;
flat in vec4 vRadii;
flat in vec4 vFill;
flat in vec4 vMore;
flat in vec4 vBorder;
#if MASKS > 0
in vec2 vMaskPlace;
flat in vec4 vMaskSize;
flat in vec4 vMaskRadii;
flat in int vNextMask;
#endif
uniform sampler2D uRecords;
uniform sampler2D uPictures[SLOTS];
out vec4 oColour;

vec4 Record(int at) { return texelFetch(uRecords, ivec2(at % RECORDS_IN_ROW, at / RECORDS_IN_ROW), 0); }

// How far a place lies outside a rectangle with round corners (negative inside), in units and as pixels for a unit.
vec2 Away(vec2 place, vec2 halfSize, vec2 scale, vec4 radii) {
    vec2 side = place.x < 0.0 ? radii.xy : radii.wz;
    float radius = place.y < 0.0 ? side.x : side.y;
    vec2 q = abs(place) - halfSize + radius;
    vec2 corner = max(q, 0.0);
    float reach = length(corner);
    vec2 out_ = reach > 0.0 ? corner / reach : (q.x > q.y ? vec2(1.0, 0.0) : vec2(0.0, 1.0));
    return vec2(reach + min(max(q.x, q.y), 0.0) - radius, 1.0 / length(out_ / scale));
}

#if MASKS > 0
float Mask(vec2 place, vec4 size, vec4 radii) {
    vec2 away = Away(place, size.xy, size.zw, radii);
    return clamp(0.5 - away.x * away.y, 0.0, 1.0);
}

float Masks() {
    float cover = Mask(vMaskPlace, vMaskSize, vMaskRadii);
#if MASKS > 1
    for (int at = vNextMask; at != 0;) {
        vec4 turn = Record(at);
        vec4 move = Record(at + 1);
        vec2 place = turn.xy * vPlace.x + turn.zw * vPlace.y + move.xy;
        cover = min(cover, Mask(place, Record(at + 2), Record(at + 3)));
        at = int(move.z);
    }
#endif
    return cover;
}
#endif

// Pictures that are shown smaller stay a little crisper than plain averaging makes them.
#define CRISP -0.4

vec4 Picture(vec2 uv) {
#if SLOTS > 1
    switch (int(vTag.x >> 3) & 7) {
        case 0: return texture(uPictures[0], uv, CRISP);
        case 1: return texture(uPictures[1], uv, CRISP);
        case 2: return texture(uPictures[2], uv, CRISP);
        case 3: return texture(uPictures[3], uv, CRISP);
        case 4: return texture(uPictures[4], uv, CRISP);
        case 5: return texture(uPictures[5], uv, CRISP);
        case 6: return texture(uPictures[6], uv, CRISP);
        default: return texture(uPictures[7], uv, CRISP);
    }
#else
    return texture(uPictures[0], uv, CRISP);
#endif
}

// Effects find their four values where shapes have their size.
vec4 Changed() {
    vec2 size = vExtra.zw;
    vec2 place = vExtra.xy;
    int effect = int(vTag.x >> 6) & 7;
    vec2 uv = vUv;
    if (effect == 3) {
        float x = clamp(place.x / size.x, 0.0, 1.0) * 4.0 - 0.5;
        vec4 near = max(1.0 - abs(vec4(0.0, 1.0, 2.0, 3.0) - clamp(x, 0.0, 3.0)), 0.0);
        float middle = (vRadii.x + vRadii.y) * 0.5;
        uv.y = middle + (vUv.y - middle) / (1.0 + max(dot(near, vSize), 0.0));
    }
    vec4 colour = Picture(uv) * vTint;
    if (effect == 1) {
        float reach = length(size) * 0.5;
        float soft = max(reach * 0.004, 0.001);
        float radius = vSize.x * (reach + 2.0 * soft) - soft;
        float inside = smoothstep(-soft, soft, radius - length(place - size * 0.5));
        colour *= vSize.y > 0.5 ? inside : 1.0 - inside;
    }
    if (effect == 2) {
        float width = 0.12;
        float along = (place.x + (size.y - place.y) * 0.35) / (size.x + size.y * 0.35);
        float light = 1.0 - smoothstep(0.0, width, abs(along - mix(-width, 1.0 + width, vSize.x)));
        colour.rgb += light * 0.55 * (colour.a - colour.rgb);
    }
    if (effect == 4) colour.rgb = mix(colour.rgb, vec3(dot(colour.rgb, vec3(0.299, 0.587, 0.114))), vSize.x);
    return colour;
}

// Less than one step of brightness, so that slow changes of colour show no bands.
float Grain() {
    return (fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715)))) - 0.5) / 255.0;
}

vec4 Gradient() {
    int count = int(vMore.y);
    int at = int(vTag.x >> 10) + 5;
    float t = dot(vUv, vMore.zw) + 0.5;
    vec4 stops = Record(at);
    vec4 colour = Record(at + 1);
    for (int i = 1; i < count; ++i) {
        float share = (t - stops[i - 1]) / max(stops[i] - stops[i - 1], 0.00001);
        colour = mix(colour, Record(at + 1 + i), clamp(share, 0.0, 1.0));
    }
    colour.rgb += Grain() * colour.a;
    return colour;
}

vec4 Shape(vec4 colour, out float cover) {
    vec2 away = Away(vUv, vSize.xy, vSize.zw, vRadii);
    vec2 pixels = vSize.xy * vSize.zw * 2.0;
    cover = clamp(0.5 - away.x * away.y, 0.0, min(min(pixels.x, pixels.y), 1.0));
    if (vMore.x <= 0.0) return colour;
    vec4 border = vBorder * clamp(0.5 + (away.x + vMore.x) * away.y, 0.0, 1.0);
    return border + colour * (1.0 - border.a);
}

vec3 Normal(vec3 x) {
    vec3 a = abs(x) * 0.70710678;
    vec3 b = 1.0 + (0.278393 + (0.230389 + 0.078108 * a * a) * a) * a;
    b *= b;
    return 0.5 + 0.5 * sign(x) * (1.0 - 1.0 / (b * b));
}

// A blurred rectangle with round corners, in slices: the blur is exact in both directions, and only the curve of the
// corners is taken as steps.
vec4 Shadow(out float cover) {
    const int slices = 6;
    float sigma = vMore.x;
    vec2 place = vUv - vMore.yz;
    float low = max(-vSize.y, place.y - 3.0 * sigma);
    float high = min(vSize.y, place.y + 3.0 * sigma);
    float slice = max(high - low, 0.0) / float(slices);
    float below = Normal(vec3((low - place.y) / sigma)).x;
    float light = 0.0;
    for (int i = 0; i < slices; ++i) {
        float y = low + (float(i) + 0.5) * slice;
        vec2 radii = y < 0.0 ? vRadii.xw : vRadii.yz;
        vec2 up = min(max(abs(y) - vSize.y + radii, 0.0), radii);
        vec2 inset = radii - sqrt(radii * radii - up * up);
        vec3 part = Normal(vec3(place.x + vSize.x - inset.x, place.x - vSize.x + inset.y,
                                y + 0.5 * slice - place.y) / sigma);
        light += (part.x - part.y) * (part.z - below);
        below = part.z;
    }
    // Nothing shines through a shape that isn't opaque.
    vec2 away = Away(vUv, vSize.xy, vSize.zw, vRadii);
    cover = vMore.w > 0.5 ? clamp(0.5 + away.x * away.y, 0.0, 1.0) : 1.0;
    return vFill * light;
}

// Seen so that the arc's middle points upward. The radii are: middle of the ring, half its width, half the angle.
vec4 Arc(out float cover) {
    vec2 place = vec2(abs(vUv.x), vUv.y);
    float end = vRadii.z;
    float away = atan(place.x, place.y) <= end ? abs(length(place) - vRadii.x)
                                               : length(place - vRadii.x * vec2(sin(end), cos(end)));
    cover = clamp(0.5 - (away - vRadii.y) * vSize.z, 0.0, 1.0);
    return vFill;
}

void main() {
#ifdef PAINT
    const int paint = PAINT;
#else
    int paint = int(vTag.x) & 7;
#endif
    float cover = 1.0;
    vec4 colour;
    if (paint == 0) colour = Picture(vUv) * vTint;
    else if (paint == 1) colour = Changed();
    else if (paint == 2) colour = Shape(vFill, cover);
    else if (paint == 3) colour = Shadow(cover);
    else if (paint == 4) colour = Arc(cover);
    else colour = Shape(Gradient(), cover);
#if MASKS > 0
    if (vTag.y != 0u) cover = min(cover, Masks());
#endif
    colour *= cover;
    if ((vTag.x & 512u) != 0u) colour.a = 0.0;
    oColour = colour;
}
)";

// Needs no corner buffer: the numbers 0, 1 and 2 give the places (-1, -1), (3, -1) and (-1, 3), a
// single triangle that covers the whole target. The part that can be seen has texture coordinates
// from 0 to 1.
constexpr const char* BlurCorners = R"(
out vec2 vUv;
void main() {
    vUv = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0;
    gl_Position = vec4(vUv * 2.0 - 1.0, 0.0, 1.0);
}
)";

// Blurs along one direction, so a full blur takes a second pass across it. The weights are a bell
// curve whose sigma is a third of the reach: for a z of 6 the reach is 3, and the samples beside
// the middle weigh about 0.61, 0.14 and 0.01. Dividing by their sum keeps the brightness. With a z
// of 0 the reach is 0.5, the loop doesn't run and the picture passes unchanged.
constexpr const char* BlurColours = R"(
in vec2 vUv;
uniform sampler2D uPictures[1];
uniform vec4 uValues;
out vec4 oColour;
void main() {
    float reach = max(uValues.z * 0.5, 0.5);
    vec4 sum = texture(uPictures[0], vUv);
    float weights = 1.0;
    for (float i = 1.0; i <= reach; i += 1.0) {
        float weight = exp(-4.5 * i * i / (reach * reach));
        vec2 step = uValues.xy * i;
        sum += weight * (texture(uPictures[0], vUv + step) + texture(uPictures[0], vUv - step));
        weights += 2.0 * weight;
    }
    oColour = sum / weights;
}
)";

// The caller owns the shader that is returned. When compiling fails, the shader is deleted here
// and the device's message travels in the Error.
GLuint Compile(GLenum kind, const std::string& source) {
    const GLuint shader = glCreateShader(kind);
    const char* text = source.c_str();
    glShaderSource(shader, 1, &text, nullptr);
    glCompileShader(shader);
    GLint isGood = 0;
    glGetShaderiv(shader, GL_COMPILE_STATUS, &isGood);
    if (isGood) return shader;
    // A message longer than this is cut. The length that GL reports leaves out the closing zero,
    // so substr also drops the unused rest of the buffer.
    std::string words(4096, '\0');
    GLsizei length = 0;
    glGetShaderInfoLog(shader, static_cast<GLsizei>(words.size()), &length, words.data());
    glDeleteShader(shader);
    throw Error(fmt::format("This device can't compile a shader: {}", words.substr(0, length)));
}

// The options are whole #define lines, each with its line break. The number of slots is used
// twice, as the size of the sampler array and as the count of texture units set below, and the two
// must agree.
Shaders::Program Link(const std::string& options, const char* corners, const char* colours, int slots) {
    // The version has to be the very first line of a GLSL ES 3.00 shader, so nothing may be put
    // before it. The closing #line makes compiler messages count from the start of the stage's own
    // text instead of from this head.
    const std::string head = fmt::format(
        "#version 300 es\nprecision highp float;\nprecision highp int;\nprecision highp sampler2D;\n"
        "#define RECORDS_IN_ROW {}\n#define SLOTS {}\n{}#line 1\n",
        Shaders::RecordsInRow, slots, options);
    Shaders::Program program;
    program.Name = glCreateProgram();
    for (const GLuint shader :
         {Compile(GL_VERTEX_SHADER, head + corners), Compile(GL_FRAGMENT_SHADER, head + colours)}) {
        glAttachShader(program.Name, shader);
        // GL only marks an attached shader for deletion; it lives on until the program lets go of
        // it, so linking still works.
        glDeleteShader(shader);
    }
    glLinkProgram(program.Name);
    GLint isGood = 0;
    glGetProgramiv(program.Name, GL_LINK_STATUS, &isGood);
    if (!isGood) throw Error("This device can't link a shader");

    // A uniform that a program lacks gets the location -1, which glUniform calls ignore. That is
    // why one struct serves both kinds: the painting programs have no uValues, the blur has no
    // uView.
    program.View = glGetUniformLocation(program.Name, "uView");
    program.Values = glGetUniformLocation(program.Name, "uValues");
    std::vector<GLint> units;
    for (int i = 0; i < slots; ++i)
        units.push_back(i);
    // glUniform calls act on the program in use, so this must come before them. The program
    // remains in use when Link returns.
    glUseProgram(program.Name);
    glUniform1iv(glGetUniformLocation(program.Name, "uPictures"), slots, units.data());
    // Records take the unit right after the pictures: unit 8 with eight slots, unit 1 with one.
    // Whoever draws must bind the record texture there. The assignment stays with the program and
    // needn't be repeated for a draw.
    glUniform1i(glGetUniformLocation(program.Name, "uRecords"), slots);
    return program;
}

}  // namespace

// Without PAINT the kind is read from the tag for every pixel, so triangles of different kinds can
// share a draw call. The slots must be 1 or 8, because the switch in Picture names all eight
// samplers as soon as there is more than one.
Shaders::Program Shaders::MakeAll(int slots) {
    return Link("#define MASKS 2\n", Corners, Colours, slots);
}

// The paint becomes a constant, so the compiler can drop the other branches: Paint::Shadow gives
// PAINT 3. With masks 0 the mask number of a corner is ignored, with 1 only the innermost mask
// counts, and with 2 the chain is followed to its end. The slot bits of the tag have no effect, as
// there is a single texture.
Shaders::Program Shaders::MakeOne(Paint paint, int masks) {
    return Link(fmt::format("#define PAINT {}\n#define MASKS {}\n", static_cast<int>(paint), masks), Corners, Colours,
                1);
}

Shaders::Program Shaders::MakeBlur() {
    return Link("", BlurCorners, BlurColours, 1);
}
