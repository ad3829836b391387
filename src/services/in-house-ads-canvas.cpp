/*
 * Fetches the picture once through CommonCallbacks when it is created, and turns its buttons'
 * calls into events.
 */
#include "services/in-house-ads-canvas.h"

#include "services/common-callbacks.h"
#include "stage/drawing.h"

namespace Pomerix::GameUtilities
{
void InHouseAdsCanvas::Created()
{
    // Null means that no picture is ready; adImage then keeps the sprite it has.
    if (auto picture = CommonCallbacks::RequestInhouseAdsImage())
        adImage->sprite = Sprite::Finished(picture);
}

void InHouseAdsCanvas::InHouseAdsClick() { CommonCallbacks::RaiseInhouseAdsClick(); }

void InHouseAdsCanvas::InHouseAdsNeverClick() { CommonCallbacks::RaiseInhouseAdsNeverShow(); }

void InHouseAdsCanvas::InHouseAdsCloseClick() { CommonCallbacks::RaiseInhouseAdsClose(); }

SCENE_TYPE(InHouseAdsCanvas)
} // namespace Pomerix::GameUtilities
