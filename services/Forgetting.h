#pragma once

namespace Services {

/// The player has deleted the account. The stand-ins of this machine sign out, erase what they have noted, and note
/// nothing more. What was bought stays with the account at the store.
void ForgetPlayer();

}  // namespace Services
