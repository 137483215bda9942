/*
 * Chooses the implementation behind Client: a RemoteService when chosenAddress is set, which has
 * no use for the clock, and otherwise a LocalService with the shipped first set-up.
 */
#include "service/connect.h"

#include "service/http/remote_service.h"
#include "service/operator.h"

namespace service {

std::unique_ptr<Client> connect(const std::string& folder, std::function<int64_t()> now) {
    if (!chosenAddress.empty()) return std::make_unique<RemoteService>(chosenAddress, folder);
    LocalSettings settings = LocalSettings::inFolder(folder, std::move(now));
    settings.firstSetup = shippedFirstSetup();
    return std::make_unique<LocalService>(std::move(settings));
}

}  // namespace service
