#pragma once

#include "studio/Packer/PersonSource.h"
#include "studio/Packer/Recipe.h"

#include <filesystem>

/// A page that shows everybody, their photos, faces and places, to be opened and looked at: `contact.html` beside small
/// copies of the pictures. Only what changed is drawn again.
void WriteContactSheet(const std::filesystem::path& folder, const std::vector<PersonSource>& people,
                       const std::vector<Recipe>& recipes);
