#pragma once

/// From now on the program keeps memory that it has once been given. Where a fresh page is dear, asking the system
/// again for the same few megabytes costs more than the work that needs them. For the start of a program with a frame
/// loop.
void KeepMemory();
/// Returns what is kept and not in use, for a time in which nobody waits for the program.
void GiveMemoryBack();
