/*
 * Lays out the shown child widgets of a Row in lines from its top left corner: side by side, one
 * below the other, or in a grid. Enabled rows stand in a shared list that a frame step goes
 * through, so changes in children or sizes are noticed by looking again, not by being told. Each
 * pass measures first, then may resize the row itself, and places the children only if something
 * differs from the last time. Rows directly inside others are arranged first, whatever their order
 * in the list.
 */
#include "stage/time/frame.h"
#include "stage/widgets.h"

namespace
{
std::vector<Ref<Row>> rows;
}

void ArrangeRows()
{
    // By index, since an iterator wouldn't survive a row being enabled or disabled meanwhile.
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

namespace
{
// Lines from the top down: one with all children, or one for each, or one for every few.
struct Lines
{
    // At least 1 per line, even without children or columns, because it is divided by later.
    Lines(const Row& row, const std::vector<Ref<Widget>>& children)
        : perLine(row.direction == Row::Direction::Vertical ? 1
                  : row.direction == Row::Direction::Grid   ? size_t(std::max(row.columns, 1))
                                                            : std::max<size_t>(children.size(), 1))
    {
        Vec2 largest{0};
        for (const Ref<Widget>& child : children)
        {
            Vec2 size = child->Size();
            sizes.emplace_back(row.cell.x > 0 ? row.cell.x : size.x, row.cell.y > 0 ? row.cell.y : size.y);
            largest = glm::max(largest, sizes.back());
        }
        if (row.direction == Row::Direction::Grid)
            std::fill(sizes.begin(), sizes.end(), largest);
        for (size_t i = 0; i < sizes.size(); ++i)
        {
            // Starting at minus one gap cancels the gap after the last child: widths 100 and 50
            // with a gap of 10 give -10 + 110 + 60 = 160.
            if (i % perLine == 0)
                lines.emplace_back(-row.gap, 0);
            Vec2& line = lines.back();
            line = {line.x + sizes[i].x + row.gap, std::max(line.y, sizes[i].y)};
        }
    }

    Vec2 Whole(float gap) const
    {
        // The same trick between lines; without any lines the height would be -gap, hence the
        // maximum below.
        Vec2 whole{0, -gap};
        for (Vec2 line : lines)
            whole = {std::max(whole.x, line.x), whole.y + line.y + gap};
        return glm::max(whole, Vec2(0));
    }

    size_t perLine;
    std::vector<Vec2> sizes, lines; // of the children, and of the lines with them
};

void Place(const std::vector<Ref<Widget>>& children, const Lines& lines, const Row& row, const Area& rect)
{
    auto [left, bottom, right, top] = row.padding;
    Vec2 inner(rect.width - left - right, rect.height - bottom - top);
    Vec2 corner(rect.x + left, rect.y + rect.height - top);
    for (size_t i = 0; i < children.size(); ++i)
    {
        Vec2 line = lines.lines[i / lines.perLine], size = lines.sizes[i];
        if (i % lines.perLine == 0)
            corner.x = rect.x + left + (row.direction == Row::Direction::Vertical ? (inner.x - line.x) / 2 : 0);
        float height = row.direction == Row::Direction::Horizontal ? inner.y : line.y;
        Widget& child = *children[i];
        child.SetAnchors({0, 1}, {0, 1});
        child.SetSize(size);
        // Centred in the line: a child 20 high in a line of 40 has its lower edge 30 below the
        // corner, leaving 10 on both sides.
        Vec2 lowest{corner.x, corner.y - (height + size.y) / 2};
        child.object.SetLocalPosition(lowest + child.Pivot() * size);
        corner.x += size.x + row.gap;
        if ((i + 1) % lines.perLine == 0)
            corner.y -= line.y + row.gap;
    }
}
} // namespace

void Row::Arrange()
{
    Ref<Widget> own = Get<Widget>();
    if (!own)
        return;
    std::vector<Ref<Widget>> shown = ShownChildren();
    const Lines lines(*this, shown);
    if (fitsContent)
    {
        // Only an axis whose anchors coincide is fitted; a stretched one keeps its size.
        Vec2 size = own->Size(), whole = lines.Whole(gap) + Vec2(padding[0] + padding[2], padding[1] + padding[3]);
        own->SetSize({own->AnchorMin().x == own->AnchorMax().x ? whole.x : size.x,
                      own->AnchorMin().y == own->AnchorMax().y ? whole.y : size.y});
    }

    // Taken after the fitting, so that the new size is compared too.
    std::vector<Vec2> now = lines.sizes;
    now.insert(now.end(),
               {own->Size(), own->Pivot(), {padding[0], padding[1]}, {padding[2], padding[3]}, {gap, lines.perLine}});
    if (shown == arranged && now == arrangedBy)
        return;
    arranged = shown;
    arrangedBy = now;
    Place(shown, lines, *this, own->Rect());
}

SCENE_TYPE(Row)
