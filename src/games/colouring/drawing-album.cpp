/*
 * Joins the buttons' requests to the album on the same object, and when its gallery closes, asks
 * for the banner again and tells the other listeners.
 */
#include "games/colouring/drawing-album.h"

#include "services/common-callbacks.h"

using Common::SnapshotController;

namespace ColouringGame
{
void DrawingAlbum::Created()
{
    SnapshotController& album = *Get<SnapshotController>();
    UICallback::OnSnapshotRequested.Add(&album, &SnapshotController::CameraClick);
    UICallback::OnGalleryRequested.Add(&album, &SnapshotController::ShowGallery);
    CommonCallbacks::OnGlowAmbienceRequested.Add(this, &DrawingAlbum::SetGlowSuffix);
    album.GalleryClosed.Add(this, &DrawingAlbum::OnGalleryClosed);
}

void DrawingAlbum::OnGalleryClosed()
{
    Pomerix::GameUtilities::CommonCallbacks::RaiseBannerAdsRequest();
    // After the banner request, so that the shape can allow for it.
    Screen::TakeShape();
    UICallback::OnGalleryClosed();
}

SCENE_TYPE(DrawingAlbum)
} // namespace ColouringGame
