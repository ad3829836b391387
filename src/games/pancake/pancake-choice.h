// Shapes and faces for the pancake: pulled out of the list and over it, or just tapped there.
#pragma once

#include "games/pancake/pancake-elements.h"

namespace Yumvale::Pancake
{
class PancakeShapeElement : public DataAsset
{
public:
    Sprite sprite, baked; // to be tinted, and what baking adds to it
    Sprite top;           // where sauce and icing lie
    DESCRIBED(PancakeShapeElement, FIELDS(sprite, baked, top))
};
class PancakeShapeElementVariableSO : public VariableSO<Ref<PancakeShapeElement>>
{
    DESCRIBED(PancakeShapeElementVariableSO, FIELDS(value))
};

class PancakeEmojiElement : public DataAsset // a face
{
public:
    Sprite sprite;
    DESCRIBED(PancakeEmojiElement, FIELDS(sprite))
};
class PancakeEmojiElementVariableSO : public VariableSO<Ref<PancakeEmojiElement>>
{
    DESCRIBED(PancakeEmojiElementVariableSO, FIELDS(value))
};

class PancakeChoice : public Held
{
public:
    void Choose();
    virtual const PancakeShapeElement& Shape() const { return *selectedPancakeShape->value; }
    virtual Sprite Face() const { return {}; }

protected:
    Ref<PancakeShapeElementVariableSO> selectedPancakeShape;
    Ref<GameEvents> chosenEvent;

    void Created() override;
    virtual void Select() = 0;
    bool Used() override;

private:
    Ref<CookingDataVariableSO> selectedCookingData;
    Ref<Picture> baked;

    SCENE(PancakeChoice, FROM(Held), FIELDS(selectedPancakeShape, chosenEvent, selectedCookingData, baked))
};

class PancakeShape : public PancakeChoice
{
public:
    const PancakeShapeElement& Shape() const override { return *element; }

private:
    Ref<PancakeShapeElement> element;

    void Select() override { selectedPancakeShape->value = element; }

    SCENE(PancakeShape, FROM(PancakeChoice), FIELDS(element))
};

class PancakeEmoji : public PancakeChoice
{
public:
    Sprite Face() const override { return element->sprite; }

private:
    Ref<PancakeEmojiElement> element;
    Ref<PancakeEmojiElementVariableSO> selectedPancakeEmoji;
    Ref<Picture> emoji; // on a pancake of the chosen shape

    void Created() override;
    void Select() override { selectedPancakeEmoji->value = element; }

    SCENE(PancakeEmoji, FROM(PancakeChoice), FIELDS(element, selectedPancakeEmoji, emoji))
};

// Shows in the list how the pancake would look.
class PancakeSelectionUI : public ListEntry
{
private:
    Ref<CookingDataVariableSO> selectedCookingData;
    Ref<Picture> bakedImage, emojiImage;

    void FirstFrame() override;
    void Tapped() override { Choice().Choose(); }
    void LetGo() override
    {
        if (Pointer::IsOverWidget()) // hardly pulled
            Tapped();
    }
    PancakeChoice& Choice() const { return *thing.Original().Get<PancakeChoice>(); }

    SCENE(PancakeSelectionUI, FROM(ListEntry), FIELDS(selectedCookingData, bakedImage, emojiImage))
};
} // namespace Yumvale::Pancake
