#include "stage/drawing/card-tools.h"

#include "stage/device/window.h"

#include <epoxy/gl.h>

namespace
{
const char* vertexShader = R"(#version 300 es
precision highp float;
layout(location = 0) in vec2 at;
layout(location = 1) in vec2 part;
layout(location = 2) in vec4 color;
uniform mat4 toTarget;
out vec2 onPicture;
out vec4 tint;
void main()
{
    onPicture = part;
    tint = color;
    gl_Position = vec4((toTarget * vec4(at, 0.0, 1.0)).xy, 0.0, 1.0);
})";

// All is in one precision, since converting costs more than it saves. The -0.5 changes nothing, as each texture is read
// from the one version that its batch names: it keeps the driver that draws without a graphics chip off a shortcut on
// which it mixes up colours and places.
const std::string fragmentShader = R"(#version 300 es
precision highp float;
precision highp sampler2D;
in vec2 onPicture;
in vec4 tint;
uniform sampler2D picture;
uniform sampler2D mask;
out vec4 color;
void main()
{
    color = texture(picture, onPicture, -0.5) * tint;
    )";

// How that ends in each mode. A program for each is twice as fast as one that decides for every texel.
constexpr std::array<const char*, 4> endings = {
    "}", "color *= texelFetch(mask, ivec2(gl_FragCoord.xy), 0).a; }",
    "color *= 1.0 - texelFetch(mask, ivec2(gl_FragCoord.xy), 0).a; }",
    // A mask counts where its picture covers more than a little, with an edge as wide as one texel of the screen.
    "color = vec4(clamp((color.a - 0.35) / max(fwidth(color.a), 0.001) + 0.5, 0.0, 1.0)); }"};

unsigned Compile(unsigned kind, const std::string& source)
{
    unsigned shader = glCreateShader(kind);
    const char* text = source.c_str();
    glShaderSource(shader, 1, &text, nullptr);
    glCompileShader(shader);
    int works = 0;
    glGetShaderiv(shader, GL_COMPILE_STATUS, &works);
    if (!works)
    {
        std::array<char, 1000> why{};
        glGetShaderInfoLog(shader, int(why.size()), nullptr, why.data());
        throw std::runtime_error("the graphics card refuses a shader: " + std::string(why.data()));
    }
    return shader;
}

CardTools::Program Link(unsigned corners, const std::string& texels)
{
    CardTools::Program program{glCreateProgram()};
    glAttachShader(program.id, corners);
    glAttachShader(program.id, Compile(GL_FRAGMENT_SHADER, texels));
    glLinkProgram(program.id);
    glUseProgram(program.id);
    glUniform1i(glGetUniformLocation(program.id, "picture"), 0);
    glUniform1i(glGetUniformLocation(program.id, "mask"), 1);
    program.toTarget = glGetUniformLocation(program.id, "toTarget");
    return program;
}
} // namespace

CardTools& CardTools::ForWindow()
{
    static CardTools tools;
    int window = NeedWindow();
    if (tools.window == window)
        return tools;
    tools = {};
    unsigned corners = Compile(GL_VERTEX_SHADER, vertexShader);
    for (size_t mode = 0; mode < endings.size(); ++mode)
        tools.programs[mode] = Link(corners, fragmentShader + endings[mode]);
    glGenSamplers(CardTexture::smallestVersion, &tools.versions[1]);
    for (int version = 1; version <= CardTexture::smallestVersion; ++version)
    {
        unsigned sampler = tools.versions[size_t(version)];
        glSamplerParameteri(sampler, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
        glSamplerParameteri(sampler, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
        glSamplerParameteri(sampler, GL_TEXTURE_MIN_FILTER, GL_LINEAR_MIPMAP_NEAREST);
        glSamplerParameterf(sampler, GL_TEXTURE_MIN_LOD, float(version));
        glSamplerParameterf(sampler, GL_TEXTURE_MAX_LOD, float(version));
    }
    glGenVertexArrays(1, &tools.layout);
    glGenBuffers(1, &tools.vertices);
    glGenBuffers(1, &tools.triangles);
    tools.window = window;
    glm::ivec2 size = WindowTexels();
    tools.MaskFor(CardTarget(size.x, size.y)); // here, since the first frame with a mask would be held up by it
    return tools;
}

CardTarget& CardTools::MaskFor(const CardTarget& target)
{
    if (!mask || mask->width != target.width || mask->height != target.height)
    {
        mask = nullptr;
        mask = std::make_unique<CardTarget>(std::make_shared<CardTexture>(target.width, target.height, false, false));
    }
    return *mask;
}
