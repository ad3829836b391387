// Shows another app of the maker.
#pragma once

#include "stage/component.h"

// Links the promotion's buttons and picture to CommonCallbacks, so the canvas needs no knowledge
// of the manager that answers.
class Picture;

namespace Pomerix::GameUtilities
{
class InHouseAdsCanvas : public Component
{
public:
    void InHouseAdsClick();
    void InHouseAdsNeverClick();
    void InHouseAdsCloseClick();

private:
    Ref<Picture> adImage;

    void Created() override;

    SCENE(InHouseAdsCanvas, FIELDS(adImage), CALLS(InHouseAdsClick, InHouseAdsNeverClick, InHouseAdsCloseClick))
};
} // namespace Pomerix::GameUtilities
