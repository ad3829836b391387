/*
 * Turns the tree of visible objects into sorted lists, then draws these through one camera after
 * another. Collect walks the tree with Visit and fills groups, clips and frames; items refer to
 * groups and clips by index and to frames by pointer, so they hold until the next Collect. For a
 * camera, Draw walks the items, sets up the shared brush and lets each renderer draw with it, and
 * at the end the brush draws into the target. DrawFrame serves cameras with a texture and then the
 * window; Screenshot and PictureOf use the same painter for targets of their own.
 */
#include "stage/drawing/painter.h"

#include "stage/device/window.h"
#include "stage/time/frame.h"
#include "stage/time/smooth-motion.h"
#include "stage/widgets.h"

#include <epoxy/gl.h>
#include <unordered_map>

namespace
{
enum class Kind
{
    Other,
    Renderer,
    Mask,
    SortingGroup,
    Widget,
    Canvas,
    Window,
    Fade
};

// The casts run once for a type, and later components of that type take the answer from the map.
// They are tried from the top, so a type that fits two kinds counts as the first.
Kind KindOf(const Component& component)
{
    static std::unordered_map<const TypeInfo*, Kind> kinds;
    auto [known, isNew] = kinds.try_emplace(&component.Type(), Kind::Other);
    if (isNew)
        known->second = dynamic_cast<const Renderer*>(&component)       ? Kind::Renderer
                        : dynamic_cast<const Mask*>(&component)         ? Kind::Mask
                        : dynamic_cast<const SortingGroup*>(&component) ? Kind::SortingGroup
                        : dynamic_cast<const Widget*>(&component)       ? Kind::Widget
                        : dynamic_cast<const Canvas*>(&component)       ? Kind::Canvas
                        : dynamic_cast<const Window*>(&component)       ? Kind::Window
                        : dynamic_cast<const Fade*>(&component)         ? Kind::Fade
                                                                        : Kind::Other;
    return known->second;
}

// Layer weighs more than order, and both ends count as inside. From (0, 5) to (2, 1), layer 1 is
// inside with whatever order, while (2, 2) is outside. The ends may be given either way round.
bool IsInRange(const Mask& mask, int layer, int order)
{
    if (!mask.custom)
        return true;
    std::pair from(mask.fromLayer.index, mask.fromOrder), to(mask.toLayer.index, mask.toOrder);
    if (to < from)
        std::swap(from, to);
    return std::pair(layer, order) >= from && std::pair(layer, order) <= to;
}

constexpr Color calm{0.05f, 0.25f, 0.27f, 1}; // of the bars beside the view

Painter painter;
FrameStep draw(Phase::Drawing, &Painter::DrawFrame);
} // namespace

// ---- What there is to draw ----

void Painter::Collect()
{
    for (Group& group : groups)
    {
        group.items.clear();
        group.masks.clear();
    }
    clips.clear();
    frames.clear();
    places = 0;
    groupCount = 1;
    groups.resize(std::max<size_t>(groups.size(), 1));
    for (const Ref<Object>& root : RootObjects())
        Visit(*root, {});
    for (Group& group : groups)
        std::sort(group.items.begin(), group.items.end(),
                  [](const Item& a, const Item& b) { return a.Key() < b.Key(); });
}

// The surroundings come by value: what this object changes reaches its children but not its
// siblings. The components are walked twice, because a fade, a canvas or a group has to count for
// a renderer that stands before it in the list.
void Painter::Visit(const Object& object, Surroundings around)
{
    if (!object.IsVisible())
        return;
    const Area* frame = nullptr;
    const SortingGroup* group = nullptr;
    bool isWindow = false, isSeen = false;
    for (const auto& component : object.Components())
    {
        if (!component->IsOn() || component->Ended())
            continue;
        switch (KindOf(*component))
        {
        // Items and masks keep this pointer. A deque leaves its elements where they are when more
        // are added at the end, a vector would not.
        case Kind::Widget: frame = &frames.emplace_back(static_cast<const Widget&>(*component).Rect()); break;
        case Kind::Canvas:
            if (!around.canvas)
                around.canvasLayer = ObjectLayer("UI");
            around.canvas = static_cast<const Canvas*>(component.get());
            break;
        case Kind::Fade: around.alpha *= static_cast<const Fade&>(*component).alpha; break;
        case Kind::SortingGroup: group = static_cast<const SortingGroup*>(component.get()); break;
        case Kind::Window: isWindow = true; break;
        case Kind::Renderer:
        case Kind::Mask: isSeen = true; break;
        case Kind::Other: break;
        }
    }
    // Fades multiply on the way down, 0.5 within 0.5 gives 0.25, so nothing below could be seen
    // again and the whole branch is left out, masks included.
    if (around.alpha <= 0)
        return;
    if (object.layer != 0)
        around.canvasLayer = object.layer;
    if (group)
    {
        if (groupCount == groups.size())
            groups.emplace_back();
        // The group's own item goes into the outer group, so Add has to run before around.group
        // changes. After that this object's renderers and masks and its children go into the inner
        // one.
        size_t inner = groupCount++;
        Add(object, around, group->sortingLayer, group->order).group = inner;
        around.group = inner;
    }
    for (const auto& component : object.Components())
    {
        if (!isSeen || !component->IsOn() || component->Ended())
            continue;
        Kind kind = KindOf(*component);
        if (kind == Kind::Mask)
            groups[around.group].masks.push_back({static_cast<const Mask*>(component.get()), frame});
        if (kind != Kind::Renderer)
            continue;
        const auto& renderer = static_cast<const Renderer&>(*component);
        Item& item = Add(object, around, renderer.sortingLayer, renderer.order);
        item.renderer = &renderer;
        item.frame = frame;
    }
    // Done after the object's own renderers are added: a window cuts its children, not itself.
    if (isWindow && frame)
        around.clip = ClipWithin(around.clip, InWorld(object, *frame));
    for (int i = 0; i < object.ChildCount(); ++i)
        if (Ref<Object> child = object.Child(i))
            Visit(*child, around);
}

Painter::Item& Painter::Add(const Object& object, const Surroundings& around, SortingLayer layer, int order)
{
    float z = object.Position().z;
    if (around.canvas)
    {
        // On a canvas the tree alone decides, unless a layer is named.
        z = around.canvas->object.Position().z;
        around.canvas->Sort(layer, order);
    }
    // Rounded, so that two of one depth are not parted by how their places were worked out.
    int depth = -int(std::round(std::clamp(z, -1e5f, 1e5f) * 1e4f));
    // Depth falls as z grows, so with equal layer and order the larger z is drawn earlier: 2.5
    // becomes -25000. The clamp keeps the product within 1e9, which an int still holds.
    return groups[around.group].items.emplace_back(Item{layer.index, order, depth, places++, nullptr, &object, 0,
                                                        nullptr, around.alpha, around.clip,
                                                        around.canvas ? around.canvasLayer : object.layer});
}

// The new clip is the part of area that lies within the outer one, or all of it when outer is -1.
// For 6 to 14 within 0 to 10 it is 6 to 10. Areas that do not meet give a width or height of 0,
// not a negative one.
int Painter::ClipWithin(int outer, const Area& area)
{
    Area clip = area;
    if (outer >= 0)
    {
        const Area& around = clips[size_t(outer)];
        float right = std::min(area.x + area.width, around.x + around.width);
        float top = std::min(area.y + area.height, around.y + around.height);
        clip.x = std::max(area.x, around.x);
        clip.y = std::max(area.y, around.y);
        clip.width = std::max(right - clip.x, 0.f);
        clip.height = std::max(top - clip.y, 0.f);
    }
    clips.push_back(clip);
    return int(clips.size()) - 1;
}

// ---- Through a camera ----

void Painter::Place(const Object& object, const Area* frame)
{
    const glm::mat4& matrix = object.ToWorld();
    brush.xAxis = matrix[0];
    brush.yAxis = matrix[1];
    brush.origin = matrix[3];
    brush.frame = frame ? std::optional(*frame) : std::nullopt;
}

// Leaves the brush set up for a mask, so the caller has to set place, mode, blend, alpha and clip
// again afterwards. A run of items under the same masks draws them once, as the list is compared
// with the last one.
void Painter::PrepareMask(const std::vector<const MaskItem*>& masks)
{
    if (masks == presentMask)
        return;
    presentMask = masks;
    brush.mode = Brush::Mode::Mask;
    brush.blend = Blend::Normal;
    brush.clip = -1;
    brush.alpha = 1;
    brush.newMask = true;
    for (const MaskItem* item : masks)
    {
        Place(item->mask->object, item->frame);
        brush.Take(item->mask->sprite);
        brush.Rectangle(SpritePlace(item->mask->sprite, brush.frame), {0, 0, 1, 1}, {});
    }
}

void Painter::Draw(const Group& group, const std::vector<const MaskItem*>& outerMasks)
{
    // Used for a renderer and for an inner group alike. What an inner group gets is handed down as
    // its outerMasks, while its own masks do not reach out of it.
    auto masksFor = [&](const Item& item)
    {
        auto masks = outerMasks;
        for (const MaskItem& mask : group.masks)
            if (mask.mask->sprite && IsInRange(*mask.mask, item.layer, item.order))
                masks.push_back(&mask);
        return masks;
    };
    for (const Item& item : group.items)
    {
        if (!item.renderer)
        {
            Draw(groups[item.group], masksFor(item));
            continue;
        }
        if (!seenLayers.Has(item.objectLayer))
            continue;
        auto mode = Brush::Mode::Plain;
        if (item.renderer->masking != Masking::None)
        {
            auto masks = masksFor(item);
            bool inside = item.renderer->masking == Masking::Inside;
            // Without a mask, what shows inside masks shows nowhere, and what shows outside them
            // is drawn plain.
            if (masks.empty() && inside)
                continue;
            if (!masks.empty())
            {
                PrepareMask(masks);
                mode = inside ? Brush::Mode::Inside : Brush::Mode::Outside;
            }
        }
        Place(*item.object, item.frame);
        brush.mode = mode;
        brush.blend = item.renderer->blend;
        brush.alpha = item.alpha;
        brush.clip = item.clip;
        Guarded(item.renderer, "drawing", [&] { item.renderer->Draw(brush); });
    }
}

void Painter::Draw(const Camera& camera, const CardTarget& target, const Area& viewport, float aspect)
{
    if (camera.clears)
    {
        glBindFramebuffer(GL_FRAMEBUFFER, target.id);
        glEnable(GL_SCISSOR_TEST);
        glScissor(int(viewport.x), int(viewport.y), int(viewport.width), int(viewport.height));
        const Color& color = camera.background;
        // The colour is multiplied by its alpha beforehand: red 0.8 at alpha 0.5 is stored as 0.4.
        glClearColor(color.r * color.a, color.g * color.a, color.b * color.a, color.a);
        glClear(GL_COLOR_BUFFER_BIT);
        glDisable(GL_SCISSOR_TEST);
    }
    glm::mat4 place = camera.Place(aspect);
    // Half the width and height of an upright box around the view, also when the camera is turned.
    // With half sides of 16 and 9 the reach is 16 by 9, and about 17.7 both ways at 45 degrees.
    Vec2 middle = place[3], reach = glm::abs(Vec2(place[0])) + glm::abs(Vec2(place[1]));
    brush.view = {middle.x - reach.x, middle.y - reach.y, 2 * reach.x, 2 * reach.y};
    // size is half the height seen, so 1080 texels at size 5 are 108 to a unit.
    brush.texelsPerWorldUnit = viewport.height / 2 / std::max(camera.size, 1e-6f);
    seenLayers = camera.layers;
    presentMask.clear();
    Draw(groups[0], {});
    brush.Draw(target, glm::inverse(place), viewport, clips);
}

void Painter::DrawScreen(const CardTarget& target)
{
    glBindFramebuffer(GL_FRAMEBUFFER, target.id);
    glDisable(GL_SCISSOR_TEST);
    glClearColor(calm.r, calm.g, calm.b, 1);
    glClear(GL_COLOR_BUFFER_BIT);
    std::vector<const Camera*> cameras;
    for (const Camera* camera : Camera::shown)
        if (!camera->target && camera->display == 0)
            cameras.push_back(camera);
    std::stable_sort(cameras.begin(), cameras.end(), [](auto* a, auto* b) { return a->depth < b->depth; });
    auto clearsAll = [](const Camera* camera)
    {
        const Area& part = camera->viewport;
        return camera->clears && part.x <= 0 && part.y <= 0 && part.x + part.width >= 1 && part.y + part.height >= 1;
    };
    auto first = std::find_if(cameras.rbegin(), cameras.rend(), clearsAll); // nothing before it would be seen
    // The reverse iterator's base is one past its camera, hence the 1 taken off: of A, B, C with B
    // clearing all, A goes and B stays.
    if (first != cameras.rend())
        cameras.erase(cameras.begin(), first.base() - 1);
    Area view = ViewIn({target.width, target.height});
    Vec2 corner{view.x, view.y}, size{view.width, view.height};
    for (const Camera* camera : cameras)
    {
        const Area& part = camera->viewport;
        // Edges are rounded, not widths, so that neighbours meet: in a view 101 wide two halves
        // share the edge at 51 and get 51 and 50 texels.
        Vec2 from = corner + glm::round(Vec2(part.x, part.y) * size);
        Vec2 to = corner + glm::round(Vec2(part.x + part.width, part.y + part.height) * size);
        if (to.x > from.x && to.y > from.y)
            Draw(*camera, target, {from.x, from.y, to.x - from.x, to.y - from.y}, (to.x - from.x) / (to.y - from.y));
    }
}

void Painter::DrawFrame()
{
    NeedWindow();
    SmoothMotion smoothMotion;
    painter.Collect();
    // These come before the window, so that a texture shown there has this frame's picture.
    for (const Camera* camera : Camera::shown)
        if (camera->target && camera->target->Width() > 0 && camera->target->Height() > 0)
        {
            auto texture = CardTexture::Of(*camera->target);
            CardTarget target(texture);
            painter.Draw(*camera, target, {0, 0, float(target.width), float(target.height)}, camera->Aspect());
            texture->MarkDrawnInto();
        }
    glm::ivec2 size = WindowTexels();
    painter.DrawScreen(CardTarget(size.x, size.y));
    Card::PutSome();
}

namespace
{
std::shared_ptr<Texture> ReadBack(const CardTarget& target)
{
    auto picture = std::make_shared<Texture>(target.width, target.height);
    picture->Texels() = target.Read();
    return picture;
}

CardTarget NewTarget(int width, int height)
{
    NeedWindow();
    return CardTarget(
        std::make_shared<CardTexture>(std::clamp(width, 1, 8192), std::clamp(height, 1, 8192), true, false));
}
} // namespace

// Collect empties the lists that a Draw under way is walking, so neither this nor PictureOf may be
// called from a renderer's Draw.
std::shared_ptr<Texture> Painter::Screenshot(int width, int height)
{
    CardTarget target = NewTarget(width, height);
    painter.Collect();
    painter.DrawScreen(target);
    auto picture = ReadBack(target);
    for (Texel& texel : picture->Texels())
        texel.a = 255;
    return picture;
}

std::shared_ptr<Texture> Painter::PictureOf(const Camera& camera, int width, int height)
{
    CardTarget target = NewTarget(width, height);
    painter.Collect();
    painter.Draw(camera, target, {0, 0, float(target.width), float(target.height)},
                 float(target.width) / float(target.height));
    return ReadBack(target);
}
