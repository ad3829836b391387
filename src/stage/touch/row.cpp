#include "stage/time/frame.h"
#include "stage/widgets.h"

namespace
{
std::vector<Ref<Row>> rows;
}

void ArrangeRows()
{
    for (size_t i = 0; i < rows.size(); ++i)
        if (Ref<Row> row = rows[i])
            row->Arrange();
}

static FrameStep arrange(Phase::Late, &ArrangeRows);

void Row::Enabled()
{
    rows.push_back(this);
    Arrange(); // the children may want to know their places when they are created
}

void Row::Disabled() { std::erase(rows, this); }

std::vector<Ref<Widget>> Row::ShownChildren() const
{
    std::vector<Ref<Widget>> shown;
    for (const Ref<Object>& child : object.Children())
        if (child->IsShown())
            if (Ref<Widget> widget = child->Get<Widget>())
            {
                if (Ref<Row> inner = child->Get<Row>())
                    inner->Arrange(); // its size counts here
                shown.push_back(widget);
            }
    return shown;
}

void Row::Arrange()
{
    Ref<Widget> own = Get<Widget>();
    if (!own)
        return;
    std::vector<Ref<Widget>> shown = ShownChildren();
    std::vector<Vec2> sizes;
    Vec2 largest{0};
    for (const Ref<Widget>& child : shown)
    {
        Vec2 size = child->Size();
        sizes.emplace_back(cell.x > 0 ? cell.x : size.x, cell.y > 0 ? cell.y : size.y);
        largest = glm::max(largest, sizes.back());
    }
    if (direction == Direction::Grid)
        std::fill(sizes.begin(), sizes.end(), largest);

    // Lines from the top down: one with all children, or one for each, or one for every few.
    size_t perLine = direction == Direction::Vertical ? 1
                     : direction == Direction::Grid   ? size_t(std::max(columns, 1))
                                                      : std::max<size_t>(shown.size(), 1);
    std::vector<Vec2> lines;
    Vec2 content{0, -gap};
    for (size_t i = 0; i < sizes.size(); ++i)
    {
        if (i % perLine == 0)
            lines.emplace_back(-gap, 0);
        Vec2& line = lines.back();
        line = {line.x + sizes[i].x + gap, std::max(line.y, sizes[i].y)};
        content.x = std::max(content.x, line.x);
    }
    for (Vec2 line : lines)
        content.y += line.y + gap;

    Vec2 around{padding[0] + padding[2], padding[1] + padding[3]};
    if (fitsContent)
    {
        Vec2 size = own->Size(), whole = glm::max(content, Vec2(0)) + around;
        own->SetSize({own->AnchorMin().x == own->AnchorMax().x ? whole.x : size.x,
                      own->AnchorMin().y == own->AnchorMax().y ? whole.y : size.y});
    }

    std::vector<Vec2> now = sizes;
    now.insert(now.end(),
               {own->Size(), own->Pivot(), {padding[0], padding[1]}, {padding[2], padding[3]}, {gap, perLine}});
    if (shown == arranged && now == arrangedBy)
        return;
    arranged = shown;
    arrangedBy = now;

    Area rect = own->Rect();
    Vec2 inner = Vec2(rect.width, rect.height) - around, corner{rect.x + padding[0], rect.y + rect.height - padding[3]};
    for (size_t i = 0; i < shown.size(); ++i)
    {
        Vec2 line = lines[i / perLine];
        if (i % perLine == 0 && direction == Direction::Vertical)
            corner.x = rect.x + padding[0] + (inner.x - line.x) / 2;
        else if (i % perLine == 0)
            corner.x = rect.x + padding[0];
        float height = direction == Direction::Horizontal ? inner.y : line.y;
        Widget& child = *shown[i];
        child.SetAnchors({0, 1}, {0, 1});
        child.SetSize(sizes[i]);
        Vec2 lowest{corner.x, corner.y - (height + sizes[i].y) / 2};
        child.object.SetLocalPosition(lowest + child.Pivot() * sizes[i]);
        corner.x += sizes[i].x + gap;
        if ((i + 1) % perLine == 0)
            corner.y -= line.y + gap;
    }
}

SCENE_TYPE(Row)
