/*
 * Answers the app-wide request to share by filling a new share sheet and opening it, with the
 * result going to the log alone.
 */
#include "services/share-manager.h"

#include "services/common-callbacks.h"
#include "services/phone/sharing.h"
#include "stage/device.h"

namespace Pomerix::GameUtilities
{
ShareManager::ShareManager() : url(Device::Setting("storePage")) {}

void ShareManager::AddListener() { CommonCallbacks::OnImageShareRequested.Add(this, &ShareManager::ShareImage); }

void ShareManager::RemoveListener() { CommonCallbacks::OnImageShareRequested.Remove(this, &ShareManager::ShareImage); }

void ShareManager::ShareImage(const std::string& imagePath)
{
    auto sheet = Phone::ShareSheet::Make();
    if (!imagePath.empty())
        sheet->AddFile(imagePath);
    sheet->SetSubject(subject);
    // The desktop sheet puts the address after this text, which is why it ends in "AT -".
    sheet->SetText(info + "  " + platform + " AT -");
    // Set before Open, which may call it at once. It captures nothing, so it doesn't depend on
    // this manager or the sheet.
    sheet->SetCallback([](const std::string& result, const std::string& target)
                       { LogInfo("Share result: " + result + ", selected app: " + target); });
    sheet->SetUrl(url);
    sheet->Open();
}
} // namespace Pomerix::GameUtilities
