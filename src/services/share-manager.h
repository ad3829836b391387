// Invites others to the app, with a picture that the child has made where there is one.
#pragma once

#include "stage/basics.h"

namespace Pomerix::GameUtilities
{
class ShareManager
{
public:
    ShareManager();
    void AddListener();
    void RemoveListener();
    void ShareImage(const std::string& imagePath); // empty: the app alone

private:
    std::string subject = "Yumvale", info = "TRY THIS AWESOME YUMVALE.GET IT ON THE", platform = "PLAYSTORE", url;
};
} // namespace Pomerix::GameUtilities
