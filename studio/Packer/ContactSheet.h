#pragma once

#include "studio/Packer/PersonSource.h"
#include "studio/Packer/Recipe.h"

#include <filesystem>

/// A page for checking all people, with their photos, faces and places: `contact.html` beside small copies of the
/// pictures. Only changed pictures are drawn again.
void WriteContactSheet(const std::filesystem::path& folder, const std::vector<PersonSource>& people,
                       const std::vector<Recipe>& recipes);
