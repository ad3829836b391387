/*
 * Leads a child through a character part by part: each part is shown with dots along its outline,
 * is coloured, kept, and followed by the next, until the whole figure comes alive. Init builds the
 * parts and opens the first unfinished one. Stamps reported by the draw manager take dots away and
 * advance the path verifier, erasing reverses both, and the end of drawing decides whether the
 * part is complete. Then a timer, a tap or a button leads on. The current index ties all this
 * together; once it equals the number of parts, there is none left to colour.
 */
#include "games/colouring/drawable-character.h"

#include "games/colouring/sprite-database.h"
#include "services/sound-manager.h"
#include "stage/device.h"
#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/hints/patience.h"
#include "toolkit/looks/looks.h"

#include <ranges>

using Pomerix::GameUtilities::SoundManager;

namespace ColouringGame
{
void PathVerifier::SetPath(std::vector<Vec2> path, bool isTraversed)
{
    // A part that was coloured before counts as gone round from the start, so coming back to it
    // doesn't ask for it again.
    Begin(std::move(path));
    if (isTraversed)
        Finish();
}

// ---- A part ----

CharacterPart::CharacterPart(Ref<Picture> renderer, const CharacterSO& character)
    : partRenderer(renderer), sorting(renderer->Get<SortingGroup>()), initialSortingOrder(sorting->order),
      partName(character.PartName(*renderer))
{
    // Parts stay unseen until SetActive opens them or LetRest shows them as done.
    partRenderer->object.Hide();
}

void CharacterPart::SetActive(const Template<>& dot)
{
    partRenderer->object.Show();
    // Above the other parts while it is coloured; LetRest puts back the order it had. LetRest also
    // has to come before the part is opened again, or a second set of dots would be added to the
    // first.
    sorting->order = TOP_SORT_ORDER_VALUE;
    for (Vec2 point : Common::PointsAround(*partRenderer, 0.3f))
        outline.emplace_back(Create(dot, Vec3(point, 0), partRenderer->object));
}

void CharacterPart::LetRest(bool hide)
{
    // The list is emptied along with the dots, so ShowsDots and the others never meet one that is
    // destroyed.
    for (const Ref<Object>& one : std::exchange(outline, {}))
        Destroy(one);
    partRenderer->object.Show(!hide);
    sorting->order = initialSortingOrder;
}

void CharacterPart::ShowDotsNear(Vec2 brush, float reach, bool show)
{
    for (const Ref<Object>& one : outline)
        if (one->IsShown() != show && glm::distance(Vec2(one->Position()), brush) <= reach)
            one->Show(show);
}

bool CharacterPart::ShowsDots() const
{
    // An outline without dots gives false as well, and CheckForPathCompletion then takes the part
    // as finished.
    return std::ranges::any_of(outline, [](const Ref<Object>& one) { return one->IsShown(); });
}

void CharacterPart::HideAllDots()
{
    for (const Ref<Object>& one : outline)
        one->Hide();
}

void CharacterPart::KeepColouring(bool cachedOnly) const
{
    // A part left half coloured isn't saved, neither in the cache nor beyond it.
    if (IsColoringComplete)
        SpriteDatabase::Instance().SaveTexture(partName, *partRenderer->sprite.Texels2D(), cachedOnly);
}

// ---- The character ----

void DrawableCharacter::Created()
{
    drawController = FindAny<DrawManager>();
    cameraController = FindAny<CameraController>();
    hand = FindAny<HandAnimator>();
    interactionCollider = Get<BoxCollider>();
    interactionCollider->SwitchOff();

    drawController->OnStrokeStarted.Add(this, &DrawableCharacter::OnTouchStarted);
    drawController->OnDrawing.Add(this, &DrawableCharacter::RecordDrawingPath);
    drawController->OnErasing.Add(this, &DrawableCharacter::EraseDrawingPath);
    drawController->OnDrawingEnded.Add(this, &DrawableCharacter::CheckForPathCompletion);
    cameraController->OnCameraFocusEnded.Add(this, &DrawableCharacter::MoveHandOverActivePart);
    Device::WentToBack.Add(this, &DrawableCharacter::KeepBeforeTheEnd); // when the draw manager has finished
    UICallback::OnNextPartRequested.Add(this, &DrawableCharacter::GotoNextPart);
    UICallback::OnPreviousPartRequested.Add(this, &DrawableCharacter::GotoPreviousPart);
}

void DrawableCharacter::Init(Ref<CharacterSO> data, bool isKept)
{
    characterData = data;
    canSave = isKept;
    CharacterFigure& figure = characterData->AddFigureTo(*model);
    characterAnimator = figure.Get<Animation>();
    characterAnimator->SwitchOff(); // it stands still while it is coloured
    eyeController = figure.Get<CharacterEyeController>();
    eyeController->ResumeEyeMovement();

    // It goes on where it was left; what is finished is drawn anew.
    std::vector<bool> coloured = ShowColouring(*characterData, canSave ? Colouring::Saved : Colouring::Original);
    isDrawnAnew = IsWhole(coloured);
    if (isDrawnAnew)
        coloured = ShowColouring(*characterData, Colouring::Original);
    for (const Ref<Picture>& part : figure.Parts())
        partsList.emplace_back(part, *characterData);
    // Only the unbroken run at the beginning counts as done. With true, true, false, true, parts 0
    // and 1 are shown finished and part 2 is opened; part 3 stays hidden and has its turn later
    // like an uncoloured one.
    auto firstOpen = std::find(coloured.begin(), coloured.end(), false);
    for (size_t i = 0; i < size_t(firstOpen - coloured.begin()); ++i)
    {
        partsList.at(i).IsColoringComplete = true;
        partsList.at(i).LetRest(false);
    }
    ShowPart(int(firstOpen - coloured.begin()));
}

void DrawableCharacter::GotoNextPart()
{
    // All parts are done already, and there is no part to leave.
    if (currentPartIndex == int(partsList.size()))
        return;
    LeavePart(false);
    if (currentPartIndex + 1 == int(partsList.size()))
        OnAllPartsColouringCompleted();
    else
        ShowPart(currentPartIndex + 1);
}

void DrawableCharacter::GotoPreviousPart()
{
    if (!HasActivePart())
        return;
    LeavePart(true);
    // On the first part the index stays 0: LeavePart has hidden it and cleared its dots, and it is
    // opened once more.
    ShowPart(std::max(currentPartIndex - 1, 0));
}

void DrawableCharacter::LeavePart(bool hide)
{
    // Finishing comes first, as it can end a stroke, which may complete the part and start the
    // timer. Only then is the timer cancelled and the part kept, with its state up to date.
    drawController->Finish();
    autoProgress.Cancel();
    KeepPart();
    partsList.at(size_t(currentPartIndex)).LetRest(hide);
}

void DrawableCharacter::KeepPart()
{
    // A character drawn anew goes only into the cache part by part, and is kept for good once
    // every part is complete. Until then the finished picture from before isn't replaced by a
    // half-done one. Without canSave it never gets beyond the cache.
    partsList.at(size_t(currentPartIndex)).KeepColouring(!canSave || isDrawnAnew);
    if (canSave && isDrawnAnew && std::ranges::all_of(partsList, &CharacterPart::IsColoringComplete))
        for (const CharacterPart& part : partsList)
            SpriteDatabase::Instance().KeepCachedTexture(part.PartName());
}

void DrawableCharacter::ShowPart(int index)
{
    hand->SetActive(false);
    currentPartIndex = index;
    CharacterPart& part = partsList.at(size_t(index));
    part.SetActive(characterData->isGlowable ? glowDot : dot);
    if (part.IsColoringComplete)
        part.HideAllDots();
    // The way runs a little within the edge, by a third of the distance at which a stamp counts,
    // so a brush that follows the outline reaches its points.
    std::vector<Vec2> way = Common::PointsAround(*part.GetPartRenderer(), pointsApart, MIN_DISTANCE / 3);
    // From the right, where the hand lies beside the face at first.
    std::ranges::rotate(way, std::ranges::max_element(way, {}, [](Vec2 point) { return point.x; }));
    pathVerifier.SetPath(std::move(way), part.IsColoringComplete);

    Ref<Picture> renderer = part.GetPartRenderer();
    // The original is written into a copy, so the colours on show stay as they are while the
    // eraser learns what lies beneath them.
    auto uncoloured = std::make_shared<Texture>(*renderer->sprite.Texels2D());
    SpriteDatabase::Instance().GetOriginalTextureData(part.PartName(), *uncoloured);
    drawController->SetDrawableRenderer(renderer, uncoloured);
    cameraController->FocusCamera(renderer->Bounds());
    UICallback::OnPartStateChanged(index > 0, part.IsColoringComplete);
}

void DrawableCharacter::MoveHandOverActivePart()
{
    if (!HasOpenPart() || hand->IsActive())
        return;
    hand->DoMoveAlongPath(
        [this]
        {
            // With three or more points left, the first is added again and the hand ends where it
            // began; a shorter way is left as it is.
            std::vector<Vec2> way = pathVerifier.GetRemainingPathPoints();
            if (way.size() > 2)
                way.push_back(way.front());
            return way;
        });
}

void DrawableCharacter::Frame()
{
    MindTaps();
    bool isAtFinishedPart = HasActivePart() && !HasOpenPart(); // somebody has come back to it, and does no more
    // Without the question whether it is waiting already, each frame would start the timer afresh
    // and it would never run out.
    if (isAtFinishedPart && Pointer::RestedFor() > PATIENCE && !autoProgress.IsWaiting())
        GoOnSoon();
}

// Where they ask for more than dots, the part is coloured by itself; then they lead on.
void DrawableCharacter::MindTaps()
{
    if (!HasActivePart() || !drawController->CanDrawByItself())
        return;
    const std::optional<Vec2> from = partsList.at(size_t(currentPartIndex)).taps.AskFrom();
    if (!from)
        return;
    // The part is coloured already, so the tap can only mean the next one.
    if (!HasOpenPart())
        return GotoNextPart();
    const std::vector<Vec2> way = WayOverPart(*from);
    // The way begins at the point of the outermost round nearest to the tap, which is therefore
    // the edge to measure from. A part too thin for any round gives an empty way.
    if (!way.empty() && IsForWholePart(*from, way.front()))
        drawController->DrawByItself(way);
}

bool DrawableCharacter::IsForWholePart(Vec2 tap, Vec2 edge) const
{
    constexpr float near = 1, exactly = 0.4f;
    const CharacterPart& part = partsList.at(size_t(currentPartIndex));
    // Insisting wins over every distance below. Otherwise a tap 0.7 from the edge and outside the
    // bounds is enough for a part not yet begun, but not for one where the taps are among drawing.
    if (part.taps.Insist())
        return true;
    if (part.taps.AreInDrawing()) // then it is one more dot, except where the hand begins
        return glm::distance(tap, pathVerifier.Next().value_or(edge)) <= exactly;
    return part.GetPartRenderer()->Bounds().Contains(tap) || glm::distance(tap, edge) <= near;
}

// Around it from there, and again and again further within, until all of it is coloured.
std::vector<Vec2> DrawableCharacter::WayOverPart(Vec2 from) const
{
    constexpr float step = 0.15f;
    // A brush 0.3 wide gives rounds at 0.15, 0.45, 0.75 and so on. The lower limit also makes sure
    // that `inside` grows each time, without which the loop wouldn't end.
    const float apart = std::clamp(drawController->BrushWidth(), 0.1f, 0.4f); // no white between the rounds
    const Picture& part = *partsList.at(size_t(currentPartIndex)).GetPartRenderer();
    const std::vector<Vec2> edge = Common::PointsAround(part, step);
    std::vector<Vec2> way;
    for (float inside = apart / 2;; inside += apart)
    {
        auto distance = [](Vec2 point) { return [point](Vec2 other) { return glm::distance(point, other); }; };
        std::vector<Vec2> round = Common::PointsAround(part, step, inside);
        // Past the middle, a round comes closer to the opposite edge than it should be. In a strip
        // 1 wide, the round at 0.75 is only 0.25 from the other side, less than the 0.6 asked for,
        // and is dropped; the 0.8 leaves room for the spacing of the points.
        std::erase_if(round, [&](Vec2 point) // beyond the middle
                      { return std::ranges::min(edge | std::views::transform(distance(point))) < inside * 0.8f; });
        auto nearest = std::ranges::min_element(round, {}, distance(from));
        if (nearest == round.end())
            return way;
        // Each round starts nearest to where the last one ended and is closed with its first
        // point, so the strokes between rounds stay short.
        std::ranges::rotate(round, nearest);
        way.insert(way.end(), round.begin(), round.end());
        way.push_back(round.front());
        from = way.back();
    }
}

// ---- Strokes ----

void DrawableCharacter::OnTouchStarted()
{
    // A new stroke mustn't be cut off by the step to the next part. If the part is still complete
    // when drawing ends, the wait begins again.
    autoProgress.Cancel();
    if (drawController->DrawsByItself())
        hand->SetActive(false);
    pathVerifier.Lift();
    Common::GoesWell(); // also within the outline
}

void DrawableCharacter::RecordDrawingPath(Vec2 brush)
{
    pathVerifier.Lift(); // what the finger passed beside the part isn't coloured
    pathVerifier.Follow(brush, MIN_DISTANCE);
    // The same draw manager serves the doodle board, whose stamps arrive here too when no part is
    // active.
    if (!HasActivePart())
        return;
    CharacterPart& part = partsList.at(size_t(currentPartIndex));
    part.ShowDotsNear(brush, MIN_DISTANCE, false);
    part.taps.MindPaint();
}

void DrawableCharacter::EraseDrawingPath(Vec2 brush)
{
    pathVerifier.Lift();
    // Erasing gives points back, so a part that was complete can become open again when the stroke
    // ends.
    pathVerifier.Forget(brush, MIN_DISTANCE);
    if (HasActivePart())
        partsList.at(size_t(currentPartIndex)).ShowDotsNear(brush, MIN_DISTANCE, true);
}

void DrawableCharacter::CheckForPathCompletion()
{
    if (!HasActivePart())
        return;
    CharacterPart& part = partsList.at(size_t(currentPartIndex));
    if (!part.ShowsDots()) // then nobody knows what else is left
        pathVerifier.Finish();
    // The old state is needed so that the sound and the event come only when the part becomes
    // complete. More strokes on a complete part just start the wait anew.
    bool wasComplete = std::exchange(part.IsColoringComplete, pathVerifier.IsCurrentPathTraversalCompleted());
    UICallback::OnPartStateChanged(!part.IsColoringComplete && currentPartIndex > 0, part.IsColoringComplete);
    if (!part.IsColoringComplete)
        return MoveHandOverActivePart();
    hand->SetActive(false);
    if (!wasComplete)
    {
        part.HideAllDots();
        SoundManager::instance->PlaySfxSound(partColouredSound);
        onPartColoured();
    }
    GoOnSoon();
}

void DrawableCharacter::GoOnSoon()
{
    // While the child is busy the whole wait is repeated, rather than moving on in the middle of
    // its choice.
    autoProgress = After(WAIT_TIME, [this] { IsBusyBeside() ? GoOnSoon() : GotoNextPart(); });
}

// The child takes another colour for the rest of the part, or hasn't said yet whether it keeps its photo.
bool DrawableCharacter::IsBusyBeside() const
{
    constexpr float enough = 4;             // seconds, to come back with it
    const Touch& finger = Pointer::First(); // a thumb that rests there takes nothing
    // A finger that left a button 3 seconds ago still counts as busy, after 4 it doesn't; one held
    // there for 5 seconds doesn't either.
    return drawController->IsPaused() ||
           (Pointer::RestedFor() < enough && finger.heldFor < enough && Pointer::IsOverWidget(finger.screen));
}

// ---- The end ----

Routine DrawableCharacter::OnAllPartsColouringCompleted()
{
    // With the index past the last part, a further call of GotoNextPart returns at once, and the
    // end can't be run twice.
    currentPartIndex = int(partsList.size());
    drawController->Rest();
    SoundManager::instance->PlaySfxSound(colouredSound);
    onColoured();
    eyeController->PauseEyeMovement();
    characterAnimator->SwitchOn();
    co_await EndOfFrame();

    // Measured before SlowMove is triggered, so that the touch area and the camera don't depend on
    // how far that movement has got.
    Area bounds = Common::BoundsOf(*model);
    LetTouch(bounds);
    characterAnimator->Trigger("SlowMove");
    cameraController->FocusFinished(bounds);
    CommonCallbacks::OnDrawingCompleted(canSave);
    CommonCallbacks::OnQuickDrawCompleted(characterData);
    // A character that is kept stays and the hand invites a touch; any other is shown a second
    // longer, shrinks away and closes the drawing mode.
    co_await Seconds(canSave ? 0.3f : 1.3f);
    if (canSave)
    {
        hand->DoClickAnimation(Belly());
        co_return;
    }
    co_await object.ScaleTo(0, 0.5f).Ease(Ease::InBack);
    CommonCallbacks::OnForceCloseDrawingModeRequested();
}

void DrawableCharacter::LetTouch(Area bounds)
{
    // The bounds are in the world, but the offset counts from the object: a centre at (3, 2) with
    // the object at (1, 2) gives (2, 0).
    interactionCollider->offset = bounds.Centre() - Vec2(object.Position());
    interactionCollider->size = {bounds.width, bounds.height};
    interactionCollider->SwitchOn();
    for (const CharacterPart& part : partsList) // a thread ends there
        part.GetPartRenderer()->object.Add<PolygonCollider>().trigger = true;
}

// Where a hand leaves the face free.
Vec2 DrawableCharacter::Belly() const
{
    // Needs the collider that LetTouch has set. For a figure from 0 to 5 the hand starts at 2; an
    // eye at 3.5 lowers it to 1.3. An eye at 2.5 would make that 0.3, too close to the bottom, so
    // it goes above the face to 3.5.
    Area figure = interactionCollider->Bounds();
    float y = figure.y + figure.height * 0.4f;
    for (const Ref<Eye>& eye : model->GetAllInChildren<Eye>())
        y = std::min(y, eye->object.Position().y - 2.2f);
    bool isFaceBelow = y < figure.y + 0.8f;
    return {figure.Centre().x, isFaceBelow ? figure.y + figure.height * 0.7f : y};
}

void DrawableCharacter::OnInteractionOccured()
{
    // Touches during the dance are ignored, so it neither starts over nor is reported twice.
    if (characterAnimator->IsPlaying("Dance"))
        return;
    hand->SetActive(false);
    characterAnimator->Trigger("Dance");
    CommonCallbacks::OnDrawableCharacterInteracted();
}

void DrawableCharacter::KeepBeforeTheEnd()
{
    // KeepPart reads the part at the current index, which doesn't exist after the last one. The
    // files are written in either case.
    if (HasActivePart())
        KeepPart();
    SpriteDatabase::Instance().WriteAllFiles();
}

// The textures are those of the menu, which shows what is in the store.
void DrawableCharacter::Destroyed()
{
    // This must come before the originals are shown again, which would otherwise replace the
    // colours before they are kept. Without Init there is no character to put back.
    KeepBeforeTheEnd(); // the whole game may be closing
    if (characterData)
        ShowColouring(*characterData, Colouring::Original);
}

SCENE_TYPE(DrawableCharacter)
} // namespace ColouringGame
