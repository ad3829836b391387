/*
 * Records shapes as corners in the world and later draws them all in one go with OpenGL. Rectangle
 * and Band cut their shapes into fans; Fan places the corners, drops what is out of view and has
 * Add put the rest into batches, a new one wherever the texture or the way of drawing changes.
 * Draw then turns the shapes into triangles without what solid rectangles hide, uploads them,
 * draws batch by batch in the order of recording and empties the lists.
 */
#include "stage/drawing/brush.h"

#include <epoxy/gl.h>

namespace
{
// White with an alpha of 0.5, drawn at alpha 0.5, gives 0.25 in all and so 64 in each byte. When
// it adds, the alpha byte is 0, and the blending in Draw then keeps the whole of what lies below.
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

// Only the last batch can grow, since an earlier one would be drawn below shapes that came before
// this one. The pointer holds until the next Add, which may move the vertices, and the caller has
// to fill all corners. A batch keeps a bare pointer to its texture, so something else must keep
// that alive until Draw.
Brush::Vertex* Brush::Add(int corners, int version)
{
    // Adding differs from normal blending only in the alpha of the corners, so both can share a
    // batch.
    Blend blends = blend == Blend::Add ? Blend::Normal : blend;
    Batch* last = batches.empty() ? nullptr : &batches.back();
    // A new mask starts a batch even if all else is alike, and the exchange hands the flag to that
    // batch alone, so that the mask is emptied once.
    if (!last || newMask || last->texture != place.texture.get() || last->version != version || last->blend != blends ||
        last->mode != mode || last->clip != clip || last->isSolid != isSolid)
        last = &batches.emplace_back(Batch{place.texture.get(), version, blends, mode, clip,
                                           std::exchange(newMask, false), isSolid, shapes.size(), 0});
    auto first = unsigned(vertices.size());
    vertices.resize(vertices.size() + size_t(corners));
    shapes.push_back({first, unsigned(corners)});
    ++last->count;
    return &vertices[first];
}

// How many texels of the picture would share one of the screen.
float Brush::TexelsInOne(const Corner* corners, const Vec2* at) const
{
    Vec2 whole = Vec2(place.part.width, place.part.height) * Vec2(place.texture->width, place.texture->height);
    float most = 0;
    // Two neighbouring sides are enough for a rectangle: one goes along the picture, one up. The
    // side that shrinks more decides; one without length is skipped, as it would divide by zero.
    for (int i = 1; i < 3; ++i)
    {
        float onScreen = glm::length(at[i] - at[i - 1]) * texelsPerWorldUnit;
        if (onScreen > 0)
            most = std::max(most, glm::length((corners[i].part - corners[i - 1].part) * whole) / onScreen);
    }
    return most;
}

// Corners beyond the first 40 are dropped, since the places are gathered in an array of fixed
// size.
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
    // This compares the box around the fan, so a slanted one may pass though none of it is in
    // view. It comes before the picture is looked up, which can mean loading it.
    if (count < 3 || max.x < view.x || max.y < view.y || min.x > view.x + view.width || min.y > view.y + view.height)
        return;
    if (!place && sprite)
        place = Card::PlaceOf(sprite);
    if (!place)
        return;
    Vertex* vertex = Add(count, place.texture->VersionFor(TexelsInOne(corners, at.data())));
    // The colour is converted again only where a corner differs from the one before, so a fan of
    // one colour does it once.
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
    // A side that covers none of the picture's length can't be divided by, and counts as seen from
    // end to end.
    if (length == 0)
        return {0, 1};
    // A flipped side with from 1 and length -1, of which 0.25 to 1 is seen, gives 0.75 and 0,
    // sorted to 0 and 0.75.
    Vec2 ends = (Vec2(seenFrom, seenTo) - from) / length;
    return glm::clamp(Vec2(std::min(ends.x, ends.y), std::max(ends.x, ends.y)), 0.f, 1.f);
}

void Brush::Rectangle(const Area& whole, const Area& wholePart, Color color)
{
    if (color.a * alpha <= 0)
        return;
    // The place is needed here already, before Fan would fetch it, because its seen parts decide
    // how the rectangle is cut.
    if (!place && sprite)
        place = Card::PlaceOf(sprite);
    bool isTurned = xAxis.y != 0 || yAxis.x != 0; // there the parts would let hairlines through
    if (isTurned || place.parts.empty())
        Show(place.seen, whole, wholePart, color);
    else
        for (const SeenPart& seen : place.parts)
            Show(seen, whole, wholePart, color);
}

// Corners and picture are cut at the same fractions of their sides, so the picture stays where it
// would be if the whole were drawn.
void Brush::Show(const SeenPart& seen, const Area& whole, const Area& wholePart, Color color)
{
    Vec2 x = SeenAlong(wholePart.x, wholePart.width, seen.from.x, seen.to.x);
    Vec2 y = SeenAlong(wholePart.y, wholePart.height, seen.from.y, seen.to.y);
    // This part of the picture lies outside the piece that the rectangle shows.
    if (x.x >= x.y || y.x >= y.y)
        return;
    auto corner = [&](float along, float up)
    {
        return Corner{{whole.x + along * whole.width, whole.y + up * whole.height},
                      {wholePart.x + along * wholePart.width, wholePart.y + up * wholePart.height},
                      color};
    };
    std::array<Corner, 4> corners = {corner(x.x, y.x), corner(x.y, y.x), corner(x.y, y.y), corner(x.x, y.y)};
    // Set just around this one Fan, so that other fans, such as the soft strips of a Band, don't
    // count as solid.
    isSolid = seen.isSolid && CanHide(color);
    Fan(corners.data(), 4);
    isSolid = false;
}

bool Brush::CanHide(Color color) const { return mode == Mode::Plain && blend == Blend::Normal && color.a * alpha >= 1; }

void Brush::Band(const std::vector<Cut>& cuts)
{
    TakePlain();
    // The fade reaches 0.7 texels of the screen to each side of the edge, in units: at 100 texels
    // per unit that is 0.007. The lower limit avoids a division by zero.
    float soft = 0.7f / std::max(TexelsPerUnit(), 1e-3f);
    // From the left edge to the right one: clear, full, full, clear.
    auto across = [soft](const Cut& cut)
    {
        // In a band thinner than the fade, inner becomes 0 and both full corners meet in the
        // middle.
        float inner = std::max(cut.half - soft, 0.f), outer = cut.half + soft;
        Color clear = cut.color.WithAlpha(0);
        return std::array<Corner, 4>{{{cut.middle + cut.left * outer, {}, clear},
                                      {cut.middle + cut.left * inner, {}, cut.color},
                                      {cut.middle - cut.left * inner, {}, cut.color},
                                      {cut.middle - cut.left * outer, {}, clear}}};
    };
    // Each pair of neighbouring cuts is joined by three strips: fading in, full, fading out. Fewer
    // than two cuts draw nothing.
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

// ---- What is seen of it ----

// Upright, in one colour, with its picture along its sides.
bool Brush::IsRectangle(const Shape& shape) const
{
    // The corners must come in the order in which Show makes them, around the shape from one
    // corner to the opposite one and back. A shape that fails here is neither used as a cover nor
    // cut.
    if (shape.corners != 4)
        return false;
    const Vertex *corner = &vertices[shape.first], &from = corner[0], &to = corner[2];
    return corner[1].at == Vec2(to.at.x, from.at.y) && corner[3].at == Vec2(from.at.x, to.at.y) &&
           corner[1].part == Vec2(to.part.x, from.part.y) && corner[3].part == Vec2(from.part.x, to.part.y) &&
           corner[1].color == from.color && to.color == from.color && corner[3].color == from.color;
}

Covers::Part Brush::Around(const Shape& shape) const
{
    Covers::Part around{Vec2(1e9f), Vec2(-1e9f)};
    for (unsigned i = shape.first; i < shape.first + shape.corners; ++i)
        around = {glm::min(around.from, vertices[i].at), glm::max(around.to, vertices[i].at)};
    return around;
}

void Brush::FindCovers(const std::vector<Area>& clips)
{
    constexpr float leastSide = 48; // texels of the screen
    // The limit is an area in the world: at 108 texels per unit, 48 texels are 0.44 units, which
    // makes about 0.2 square units.
    covers.Begin(leastSide * leastSide / (texelsPerWorldUnit * texelsPerWorldUnit));
    for (const Batch& batch : batches)
    {
        Covers::Part window = Covers::Part(view);
        if (batch.clip >= 0)
        {
            const Area& clip = clips.at(size_t(batch.clip));
            float edge = 0.5f / texelsPerWorldUnit; // it may end in the middle of a texel, which isn't full then
            window = window.And(
                Covers::Part(Area{clip.x + edge, clip.y + edge, clip.width - 2 * edge, clip.height - 2 * edge}));
        }
        // The index of a shape is also its place in the order of drawing, which AddSeen passes on
        // to ask what lies over it.
        for (size_t i = batch.first; batch.isSolid && i < batch.first + batch.count; ++i)
            if (IsRectangle(shapes[i]))
                covers.Add(Around(shapes[i]).And(window), i);
    }
}

void Brush::AddTriangles(const Shape& shape)
{
    // Four corners from 10 on give 10, 11, 12 and 10, 12, 13.
    for (unsigned i = 2; i < shape.corners; ++i)
        triangles.insert(triangles.end(), {shape.first, shape.first + i - 1, shape.first + i});
}

// Without what lies below something solid.
void Brush::AddSeen(const Shape& shape, size_t place)
{
    Covers::Part whole = Around(shape).And(Covers::Part(view));
    const std::vector<Covers::Part>& seen = covers.SeenOf(whole, place);
    if (seen.empty())
        return;
    // Where nothing is hidden the corners that exist are used as they are. Other shapes than
    // rectangles are drawn whole, as they can't be cut into upright parts.
    if (seen.front() == whole || !IsRectangle(shape))
        return AddTriangles(shape);
    // These are copies, since the insert below may move the vertices.
    const Vertex from = vertices[shape.first], to = vertices[shape.first + 2];
    auto corner = [&](float x, float y)
    {
        Vec2 at(x, y);
        // The picture is cut in proportion: at 1 on a side from 0 to 4 that shows 0 to 1, the
        // corner gets 0.25.
        return Vertex{at, from.part + (at - from.at) / (to.at - from.at) * (to.part - from.part), from.color};
    };
    for (const Covers::Part& part : seen)
    {
        // Only indices are made here, so this has to come before the insert, while the size still
        // is the index of the first new corner.
        AddTriangles({unsigned(vertices.size()), 4});
        vertices.insert(vertices.end(), {corner(part.from.x, part.from.y), corner(part.to.x, part.from.y),
                                         corner(part.to.x, part.to.y), corner(part.from.x, part.to.y)});
    }
}

// ---- Drawing what was recorded ----

void Brush::Draw(const CardTarget& target, const glm::mat4& toTarget, const Area& viewport,
                 const std::vector<Area>& clips)
{
    if (batches.empty())
        return;
    CardTools& tools = CardTools::ForWindow();
    covers.Begin(0);
    if (toTarget[0][1] == 0) // through a turned camera cuts would let hairlines through
        FindCovers(clips);
    for (Batch& batch : batches)
    {
        batch.texture->Finish();
        size_t first = triangles.size();
        // What goes into the mask is kept whole, because shapes on the target don't hide anything
        // there.
        for (size_t i = batch.first; i < batch.first + batch.count; ++i)
            batch.mode == Mode::Mask ? AddTriangles(shapes[i]) : AddSeen(shapes[i], i);
        // From here on first and count mean indices of triangles, no longer shapes. So FindCovers
        // has to be done before this loop.
        batch.first = first;
        batch.count = triangles.size() - first;
    }

    for (const CardTools::Program& program : tools.programs)
    {
        glUseProgram(program.id);
        glUniformMatrix4fv(program.toTarget, 1, GL_FALSE, &toTarget[0][0]);
    }
    glBindVertexArray(tools.layout);
    // The upload has to wait until AddSeen has added its corners. The buffer of triangles is bound
    // after the layout, which remembers it.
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
            // From -1 to 1 into 0 to 1: -0.5 becomes 0.25, which is texel 200 in a viewport 800
            // wide that starts at 0.
            Vec2 part = (Vec2(toTarget * glm::vec4(x, y, 0, 1)) + 1.f) / 2.f;
            return glm::ivec2(glm::round(Vec2(viewport.x, viewport.y) + part * Vec2(viewport.width, viewport.height)));
        };
        glm::ivec2 from = inTarget(area.x, area.y), to = inTarget(area.x + area.width, area.y + area.height);
        glEnable(GL_SCISSOR_TEST);
        // A negative size would be an error in OpenGL and leave the former clip in force.
        glScissor(from.x, from.y, std::max(to.x - from.x, 0), std::max(to.y - from.y, 0));
    };

    glBindFramebuffer(GL_FRAMEBUFFER, target.id);
    glViewport(int(viewport.x), int(viewport.y), int(viewport.width), int(viewport.height));
    bool intoMask = false;
    for (const Batch& batch : batches)
    {
        bool isMask = batch.mode == Mode::Mask;
        // The mask must not be bound for reading while it is drawn into or cleared, as the result
        // would be undefined.
        if (isMask || batch.newMask)
        {
            glActiveTexture(GL_TEXTURE1);
            glBindTexture(GL_TEXTURE_2D, 0);
        }
        if (batch.newMask)
        {
            glBindFramebuffer(GL_FRAMEBUFFER, tools.MaskFor(target).id);
            // A clip left from the last batch would limit the clearing too.
            glDisable(GL_SCISSOR_TEST);
            glClearColor(0, 0, 0, 0);
            glClear(GL_COLOR_BUFFER_BIT);
        }
        // After clearing, the mask is bound already, so only a batch for the target has to switch.
        // Otherwise it switches when the kind of batch changes.
        if (batch.newMask ? !isMask : isMask != intoMask)
            glBindFramebuffer(GL_FRAMEBUFFER, isMask ? tools.MaskFor(target).id : target.id);
        intoMask = isMask;
        clipTo(batch.clip);
        if (batch.mode == Mode::Inside || batch.mode == Mode::Outside)
        {
            glActiveTexture(GL_TEXTURE1);
            glBindTexture(GL_TEXTURE_2D, tools.MaskFor(target).Picture().id);
        }
        glActiveTexture(GL_TEXTURE0);
        glBindTexture(GL_TEXTURE_2D, batch.texture->id);
        glBindSampler(0, tools.versions[size_t(batch.version)]);
        glUseProgram(tools.programs[size_t(batch.mode)].id);
        batch.isSolid ? glDisable(GL_BLEND) : glEnable(GL_BLEND);
        // Colours are premultiplied, so they are added as they are and what lies below fades by
        // their alpha. Multiply takes them times what lies below instead.
        glBlendFunc(batch.blend == Blend::Multiply ? GL_DST_COLOR : GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
        glDrawElements(GL_TRIANGLES, int(batch.count), GL_UNSIGNED_INT,
                       reinterpret_cast<const void*>(batch.first * sizeof(unsigned)));
    }
    // A sampler overrules the settings of whatever texture is bound there next, so it must not
    // stay.
    glBindSampler(0, 0);
    glDisable(GL_SCISSOR_TEST);
    vertices.clear();
    shapes.clear();
    triangles.clear();
    batches.clear();
}
