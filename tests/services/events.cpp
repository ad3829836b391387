/*
 * Checks that a request which nobody hears passes quietly or yields null, and that with two
 * listeners the one added last wins, since each overwrites the same shared pointer.
 */
#include "services/common-callbacks.h"
#include "stage/texture.h"

#include <gtest/gtest.h>

using namespace Pomerix::GameUtilities;

TEST(Hub, AnswersWithTheLastPictureOrNone)
{
    struct Painter
    {
        std::shared_ptr<Texture> picture = std::make_shared<Texture>(1, 1);
        void Give(std::shared_ptr<Texture>& wanted) { wanted = picture; }
    } first, last;
    CommonCallbacks::RaiseBannerAdsRequest(); // nobody hears it
    EXPECT_EQ(CommonCallbacks::RequestInhouseAdsImage(), nullptr);
    CommonCallbacks::OnInhouseAdsImageRequested.Add(&first, &Painter::Give);
    CommonCallbacks::OnInhouseAdsImageRequested.Add(&last, &Painter::Give);
    EXPECT_EQ(CommonCallbacks::RequestInhouseAdsImage(), last.picture);
    // The event is static and holds pointers to the two local painters, so they must be removed
    // before they go.
    CommonCallbacks::OnInhouseAdsImageRequested.Clear();
}
