#include "stage/drawing/brush.h"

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
    "}", // plain
    "color *= texelFetch(mask, ivec2(gl_FragCoord.xy), 0).a; }",
    "color *= 1.0 - texelFetch(mask, ivec2(gl_FragCoord.xy), 0).a; }",
    // A mask counts where its picture covers more than a little, with an edge as wide as one texel of the screen.
    "color = vec4(clamp((color.a - 0.35) / max(fwidth(color.a), 0.001) + 0.5, 0.0, 1.0)); }"};

struct Program
{
    unsigned id = 0;
    int toTarget = 0;
};

// What lives as long as the window: the programs and the buffers.
struct Tools
{
    int window = 0;
    std::array<Program, endings.size()> programs;                      // by mode
    std::array<unsigned, CardTexture::smallestVersion + 1> versions{}; // samplers; none for the first
    unsigned vertices = 0, triangles = 0, layout = 0;
    std::unique_ptr<CardTarget> mask;
};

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

Program Link(unsigned corners, const std::string& texels)
{
    Program program{glCreateProgram()};
    glAttachShader(program.id, corners);
    glAttachShader(program.id, Compile(GL_FRAGMENT_SHADER, texels));
    glLinkProgram(program.id);
    glUseProgram(program.id);
    glUniform1i(glGetUniformLocation(program.id, "picture"), 0);
    glUniform1i(glGetUniformLocation(program.id, "mask"), 1);
    program.toTarget = glGetUniformLocation(program.id, "toTarget");
    return program;
}

Tools& ToolsForWindow()
{
    static Tools tools;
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
    return tools;
}

CardTarget& MaskFor(Tools& tools, const CardTarget& target)
{
    if (!tools.mask || tools.mask->width != target.width || tools.mask->height != target.height)
    {
        tools.mask = nullptr;
        tools.mask =
            std::make_unique<CardTarget>(std::make_shared<CardTexture>(target.width, target.height, false, false));
    }
    return *tools.mask;
}

Texel Premultiplied(Color color, float alpha, bool adds)
{
    float all = std::clamp(color.a * alpha, 0.f, 1.f);
    auto byte = [](float part) { return static_cast<unsigned char>(std::clamp(part, 0.f, 1.f) * 255 + 0.5f); };
    // Without alpha of its own a colour is added to what lies below.
    return {byte(color.r * all), byte(color.g * all), byte(color.b * all), byte(adds ? 0 : all)};
}
} // namespace

// ---- Recording ----

void Brush::UseWorldPlaces()
{
    xAxis = {1, 0};
    yAxis = {0, 1};
    origin = {0, 0};
}

float Brush::TexelsPerUnit() const { return glm::length(yAxis) * texelsPerWorldUnit; }

Brush::Vertex* Brush::Add(int corners, int version)
{
    Blend blends = blend == Blend::Add ? Blend::Normal : blend;
    Batch* last = batches.empty() ? nullptr : &batches.back();
    if (!last || newMask || last->texture != place.texture.get() || last->version != version || last->blend != blends ||
        last->mode != mode || last->clip != clip || last->isSolid != isSolid)
        last = &batches.emplace_back(Batch{place.texture.get(), version, blends, mode, clip,
                                           std::exchange(newMask, false), isSolid, triangles.size(), 0});
    auto first = unsigned(vertices.size());
    vertices.resize(vertices.size() + size_t(corners));
    for (unsigned i = 2; i < unsigned(corners); ++i)
        triangles.insert(triangles.end(), {first, first + i - 1, first + i});
    last->count += size_t(corners - 2) * 3;
    return &vertices[first];
}

// How many texels of the picture would share one of the screen.
float Brush::TexelsInOne(const Corner* corners, const Vec2* at) const
{
    Vec2 whole = Vec2(place.part.width, place.part.height) * Vec2(place.texture->width, place.texture->height);
    float most = 0;
    for (int i = 1; i < 3; ++i)
    {
        float onScreen = glm::length(at[i] - at[i - 1]) * texelsPerWorldUnit;
        if (onScreen > 0)
            most = std::max(most, glm::length((corners[i].part - corners[i - 1].part) * whole) / onScreen);
    }
    return most;
}

void Brush::Fan(const Corner* corners, int count)
{
    constexpr int most = 40;
    std::array<Vec2, most> at;
    count = std::min(count, most);
    Vec2 min(1e9f), max(-1e9f);
    for (int i = 0; i < count; ++i)
    {
        at[size_t(i)] = origin + xAxis * corners[i].at.x + yAxis * corners[i].at.y;
        min = glm::min(min, at[size_t(i)]);
        max = glm::max(max, at[size_t(i)]);
    }
    if (count < 3 || max.x < view.x || max.y < view.y || min.x > view.x + view.width || min.y > view.y + view.height)
        return;
    if (!place && sprite)
        place = Card::PlaceOf(sprite);
    if (!place)
        return;
    Vertex* vertex = Add(count, place.texture->VersionFor(TexelsInOne(corners, at.data())));
    Color color = corners[0].color;
    Texel texel = Premultiplied(color, alpha, blend == Blend::Add);
    for (int i = 0; i < count; ++i)
    {
        if (corners[i].color != color)
        {
            color = corners[i].color;
            texel = Premultiplied(color, alpha, blend == Blend::Add);
        }
        vertex[i] = {
            at[size_t(i)],
            {place.part.x + corners[i].part.x * place.part.width, place.part.y + corners[i].part.y * place.part.height},
            texel};
    }
}

// Where along a side, from 0 to 1, the picture is seen. A flipped one runs backwards.
static Vec2 SeenAlong(float from, float length, float seenFrom, float seenTo)
{
    if (length == 0)
        return {0, 1};
    Vec2 ends = (Vec2(seenFrom, seenTo) - from) / length;
    return glm::clamp(Vec2(std::min(ends.x, ends.y), std::max(ends.x, ends.y)), 0.f, 1.f);
}

void Brush::Rectangle(const Area& whole, const Area& wholePart, Color color)
{
    if (color.a * alpha <= 0)
        return;
    if (!place && sprite)
        place = Card::PlaceOf(sprite);
    bool isTurned = xAxis.y != 0 || yAxis.x != 0; // there the parts would let hairlines through
    if (isTurned || place.parts.empty())
        Show(place.seen, whole, wholePart, color);
    else
        for (const SeenPart& seen : place.parts)
            Show(seen, whole, wholePart, color);
    if (place.seen.isSolid && CanHide(color) && !isTurned && FillsView(whole))
        ForgetHidden();
}

void Brush::Show(const SeenPart& seen, const Area& whole, const Area& wholePart, Color color)
{
    Vec2 x = SeenAlong(wholePart.x, wholePart.width, seen.from.x, seen.to.x);
    Vec2 y = SeenAlong(wholePart.y, wholePart.height, seen.from.y, seen.to.y);
    if (x.x >= x.y || y.x >= y.y)
        return;
    auto corner = [&](float along, float up)
    {
        return Corner{{whole.x + along * whole.width, whole.y + up * whole.height},
                      {wholePart.x + along * wholePart.width, wholePart.y + up * wholePart.height},
                      color};
    };
    std::array<Corner, 4> corners = {corner(x.x, y.x), corner(x.y, y.x), corner(x.y, y.y), corner(x.x, y.y)};
    isSolid = seen.isSolid && CanHide(color);
    Fan(corners.data(), 4);
    isSolid = false;
}

bool Brush::CanHide(Color color) const { return mode == Mode::Plain && blend == Blend::Normal && color.a * alpha >= 1; }

bool Brush::FillsView(const Area& at) const
{
    if (clip >= 0)
        return false;
    Vec2 one = origin + Vec2(xAxis.x * at.x, yAxis.y * at.y);
    Vec2 other = one + Vec2(xAxis.x * at.width, yAxis.y * at.height);
    Vec2 from = glm::min(one, other), to = glm::max(one, other);
    return from.x <= view.x && from.y <= view.y && to.x >= view.x + view.width && to.y >= view.y + view.height;
}

// Whatever lies below the last one. Masks stay, since what follows may need them.
void Brush::ForgetHidden()
{
    auto isHidden = [](const Batch& batch) { return batch.mode != Mode::Mask && !batch.newMask; };
    auto last = batches.end() - 1;
    batches.erase(std::remove_if(batches.begin(), last, isHidden), last);
}

void Brush::Band(const std::vector<Cut>& cuts)
{
    TakePlain();
    float soft = 0.7f / std::max(TexelsPerUnit(), 1e-3f);
    // From the left edge to the right one: clear, full, full, clear.
    auto across = [soft](const Cut& cut)
    {
        float inner = std::max(cut.half - soft, 0.f), outer = cut.half + soft;
        Color clear = cut.color.WithAlpha(0);
        return std::array<Corner, 4>{{{cut.middle + cut.left * outer, {}, clear},
                                      {cut.middle + cut.left * inner, {}, cut.color},
                                      {cut.middle - cut.left * inner, {}, cut.color},
                                      {cut.middle - cut.left * outer, {}, clear}}};
    };
    for (size_t i = 1; i < cuts.size(); ++i)
    {
        auto from = across(cuts[i - 1]), to = across(cuts[i]);
        for (size_t strip = 0; strip < 3; ++strip)
        {
            std::array<Corner, 4> corners = {from[strip], from[strip + 1], to[strip + 1], to[strip]};
            Fan(corners.data(), 4);
        }
    }
}

// ---- Drawing what was recorded ----

void Brush::Draw(const CardTarget& target, const glm::mat4& toTarget, const Area& viewport,
                 const std::vector<Area>& clips)
{
    if (batches.empty())
        return;
    Tools& tools = ToolsForWindow();
    for (const Batch& batch : batches)
        batch.texture->Finish();

    for (const Program& program : tools.programs)
    {
        glUseProgram(program.id);
        glUniformMatrix4fv(program.toTarget, 1, GL_FALSE, &toTarget[0][0]);
    }
    glBindVertexArray(tools.layout);
    glBindBuffer(GL_ARRAY_BUFFER, tools.vertices);
    glBufferData(GL_ARRAY_BUFFER, GLsizeiptr(vertices.size() * sizeof(Vertex)), vertices.data(), GL_STREAM_DRAW);
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, tools.triangles);
    glBufferData(GL_ELEMENT_ARRAY_BUFFER, GLsizeiptr(triangles.size() * sizeof(unsigned)), triangles.data(),
                 GL_STREAM_DRAW);
    auto attribute = [](unsigned index, int size, unsigned type, bool normalized, size_t offset)
    {
        glEnableVertexAttribArray(index);
        glVertexAttribPointer(index, size, type, normalized, sizeof(Vertex), reinterpret_cast<const void*>(offset));
    };
    attribute(0, 2, GL_FLOAT, false, offsetof(Vertex, at));
    attribute(1, 2, GL_FLOAT, false, offsetof(Vertex, part));
    attribute(2, 4, GL_UNSIGNED_BYTE, true, offsetof(Vertex, color));

    auto clipTo = [&](int index)
    {
        if (index < 0)
        {
            glDisable(GL_SCISSOR_TEST);
            return;
        }
        const Area& area = clips.at(size_t(index));
        auto inTarget = [&](float x, float y)
        {
            Vec2 part = (Vec2(toTarget * glm::vec4(x, y, 0, 1)) + 1.f) / 2.f;
            return glm::ivec2(glm::round(Vec2(viewport.x, viewport.y) + part * Vec2(viewport.width, viewport.height)));
        };
        glm::ivec2 from = inTarget(area.x, area.y), to = inTarget(area.x + area.width, area.y + area.height);
        glEnable(GL_SCISSOR_TEST);
        glScissor(from.x, from.y, std::max(to.x - from.x, 0), std::max(to.y - from.y, 0));
    };

    glBindFramebuffer(GL_FRAMEBUFFER, target.id);
    glViewport(int(viewport.x), int(viewport.y), int(viewport.width), int(viewport.height));
    bool intoMask = false;
    for (const Batch& batch : batches)
    {
        bool isMask = batch.mode == Mode::Mask;
        if (isMask || batch.newMask)
        {
            glActiveTexture(GL_TEXTURE1);
            glBindTexture(GL_TEXTURE_2D, 0);
        }
        if (batch.newMask)
        {
            glBindFramebuffer(GL_FRAMEBUFFER, MaskFor(tools, target).id);
            glDisable(GL_SCISSOR_TEST);
            glClearColor(0, 0, 0, 0);
            glClear(GL_COLOR_BUFFER_BIT);
        }
        if (batch.newMask ? !isMask : isMask != intoMask)
            glBindFramebuffer(GL_FRAMEBUFFER, isMask ? MaskFor(tools, target).id : target.id);
        intoMask = isMask;
        clipTo(batch.clip);
        if (batch.mode == Mode::Inside || batch.mode == Mode::Outside)
        {
            glActiveTexture(GL_TEXTURE1);
            glBindTexture(GL_TEXTURE_2D, MaskFor(tools, target).Picture().id);
        }
        glActiveTexture(GL_TEXTURE0);
        glBindTexture(GL_TEXTURE_2D, batch.texture->id);
        glBindSampler(0, tools.versions[size_t(batch.version)]);
        glUseProgram(tools.programs[size_t(batch.mode)].id);
        batch.isSolid ? glDisable(GL_BLEND) : glEnable(GL_BLEND);
        glBlendFunc(batch.blend == Blend::Multiply ? GL_DST_COLOR : GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
        glDrawElements(GL_TRIANGLES, int(batch.count), GL_UNSIGNED_INT,
                       reinterpret_cast<const void*>(batch.first * sizeof(unsigned)));
    }
    glBindSampler(0, 0);
    glDisable(GL_SCISSOR_TEST);
    vertices.clear();
    triangles.clear();
    batches.clear();
}
