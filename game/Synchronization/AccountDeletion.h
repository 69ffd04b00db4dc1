#pragma once

#include "engine/Core/Task.h"

/// Deletes everything that is known of the player: first at the studio and, only when that has agreed, on this phone.
namespace AccountDeletion {

/// Tells the player how it went. After a success nothing is saved any more, and the message ends the program.
Task<bool> Run();
/// For the start, behind its synchronisation: a deletion that the end of the program cut short is carried through, and
/// then the start never goes on.
Task<> FinishIfInterrupted();

}  // namespace AccountDeletion
