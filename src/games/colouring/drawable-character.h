// The character that is being coloured, part by part. It comes alive when the last part is done.
#pragma once

#include "games/colouring/characters.h"
#include "games/colouring/draw-manager.h"
#include "games/colouring/presentation.h"
#include "games/colouring/taps-on-part.h"
#include "stage/animation.h"
#include "stage/physics.h"
#include "toolkit/painting/trace.h"

namespace ColouringGame
{
// The line around a part, which the brush has to pass.
class PathVerifier : public Common::Trace
{
public:
    void SetPath(std::vector<Vec2> path, bool isTraversed);
    bool IsCurrentPathTraversalCompleted() const { return IsDone(); }
    std::vector<Vec2> GetRemainingPathPoints() const { return Left(); }
};

class CharacterPart
{
public:
    CharacterPart(Ref<Picture> renderer, const CharacterSO& character);
    void SetActive(const Template<>& dot); // in front of the others, dots around it
    void LetRest(bool hide);
    void ShowDotsNear(Vec2 brush, float reach, bool show);
    bool ShowsDots() const;
    void HideAllDots();
    void KeepColouring(bool cachedOnly) const; // where it is complete

    const std::string& PartName() const { return partName; }
    Ref<Picture> GetPartRenderer() const { return partRenderer; }
    bool IsColoringComplete = false;
    TapsOnPart taps;

private:
    static constexpr int TOP_SORT_ORDER_VALUE = 100;

    Ref<Picture> partRenderer;
    Ref<SortingGroup> sorting;
    int initialSortingOrder;
    std::string partName;
    std::vector<Ref<Object>> outline;
};

class DrawableCharacter : public Component
{
public:
    void Init(Ref<CharacterSO> data, bool isKept);
    void OnInteractionOccured();

private:
    static constexpr float MIN_DISTANCE = 0.45f; // from the brush to a point that it passes
    static constexpr float WAIT_TIME = 2;        // before the next part
    static constexpr float PATIENCE = 6;         // of resting hands, before they are led on

    void GotoNextPart();
    void GotoPreviousPart();
    void ShowPart(int index);
    void LeavePart(bool hide);
    void KeepPart();
    void KeepBeforeTheEnd();
    void MoveHandOverActivePart();
    void MindTaps();
    bool IsForWholePart(Vec2 tap, Vec2 edge) const; // the nearest there
    std::vector<Vec2> WayOverPart(Vec2 from) const;
    void OnTouchStarted();
    void RecordDrawingPath(Vec2 brush);
    void EraseDrawingPath(Vec2 brush);
    void CheckForPathCompletion();
    void GoOnSoon();
    bool IsBusyBeside() const;
    Routine OnAllPartsColouringCompleted();
    void LetTouch(Area bounds);
    Vec2 Belly() const;
    bool HasActivePart() const { return currentPartIndex >= 0 && currentPartIndex < int(partsList.size()); }
    bool HasOpenPart() const { return HasActivePart() && !partsList[size_t(currentPartIndex)].IsColoringComplete; }

    Ref<Object> model;  // the figure is put here
    Template<> dot;     // of the line around a part
    Template<> glowDot; // in the dark
    float pointsApart = 1;
    Sound partColouredSound, colouredSound;
    Responses onPartColoured, onColoured;

    Ref<CharacterSO> characterData;
    bool canSave = false;
    bool isDrawnAnew = false; // it was finished before: that picture is kept until the new one is finished, too
    std::vector<CharacterPart> partsList;
    int currentPartIndex = -1; // behind the last one when it is finished
    PathVerifier pathVerifier;
    DelayedCall autoProgress;

    Ref<DrawManager> drawController;
    Ref<CameraController> cameraController;
    Ref<HandAnimator> hand;
    Ref<CharacterEyeController> eyeController;
    Ref<Animation> characterAnimator;
    Ref<BoxCollider> interactionCollider;

    void Created() override;
    void Frame() override;
    void Destroyed() override;
    void Tapped() override { OnInteractionOccured(); }

    SCENE(DrawableCharacter,
          FIELDS(model, dot, glowDot, pointsApart, partColouredSound, colouredSound, onPartColoured, onColoured))
};
} // namespace ColouringGame
