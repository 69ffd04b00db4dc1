#pragma once

namespace Services {

/// Called when the player has deleted the account. The stand-ins of this machine sign out, erase what they have
/// recorded, and record nothing more. Purchases stay with the account at the store.
void ForgetPlayer();

}  // namespace Services
