// What the panel at the right edge offers: things that are taken out, and tools that are only chosen.
#pragma once

#include "toolkit/lists/list-entry.h"

namespace Yumvale::CreamBiscuits
{
// Something out of the panel, in the child's hand. What becomes of it tells whoever it is dropped on.
class YumvaleItemDragfromUI : public Common::Held
{
public:
    std::vector<Sprite> looks; // of what it becomes, part by part

private:
    bool Used() override;

    SCENE(YumvaleItemDragfromUI, FROM(Held))
};

class IYumvaleObjectFind
{
public:
    virtual ~IYumvaleObjectFind() = default;
    virtual void FindYumvaleObjects(const YumvaleItemDragfromUI& item) = 0;
};

// An entry of the panel. What is taken out looks like it.
class YumvaleUIDrag : public Common::ListEntry
{
private:
    Color color;
    std::vector<Sprite> looks;

    void Created() override;
    Common::Held& MakeThing(Vec3 place) override;

    SCENE(YumvaleUIDrag, FROM(ListEntry), FIELDS(color, looks))
};

class ChoiceEntry;

// On a list from which a tool's look is chosen: a tick shows which. The first one is, until another is touched. Pulled
// out, it brings the tool into the child's hand.
class Choice : public Component
{
public:
    const ChoiceEntry& Chosen() const;
    void Choose(ChoiceEntry& entry);
    void TakeTool(); // while it can be chosen

private:
    Ref<Object> tool;
    Ref<ChoiceEntry> chosen;

    void FirstFrame() override;

    SCENE(Choice, FIELDS(tool), CALLS(TakeTool))
};

class ChoiceEntry : public Common::ListEntry
{
public:
    const Sprite& Shown() const { return image->sprite; }
    Color color; // that the tool has then
    Ref<Object> tick;

private:
    void Tapped() override;
    void PulledOut(Vec3 centre, Vec3 size) override;

    SCENE(ChoiceEntry, FROM(ListEntry), FIELDS(color, tick))
};
} // namespace Yumvale::CreamBiscuits
