#pragma once

/// The program keeps memory that it was once given. This is for software drawing on the development machine, where
/// textures lie in the heap and the system takes long to hand out fresh pages; it can go when a phone doesn't need it.
/// Called at the start of a program with a frame loop.
void KeepMemory();
/// Returns the kept memory that isn't in use. Called when the game is put away.
void GiveMemoryBack();
