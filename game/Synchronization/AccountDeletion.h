#pragma once

#include "engine/Core/Task.h"

/// Deletes all data of the player: first at the studio and, only when that has succeeded, on this phone.
namespace AccountDeletion {

/// Also shows the result. After a success nothing is saved any more, and closing the message ends the game.
Task<bool> Run();
/// From the player's confirmation until the result, also across an interruption.
bool IsUnfinished();
/// Called at the start, after the synchronisation. Completes an interrupted deletion; its task then never ends, so that
/// the start doesn't go on.
Task<> FinishIfInterrupted();

}  // namespace AccountDeletion
