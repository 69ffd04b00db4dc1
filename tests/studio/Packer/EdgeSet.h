#pragma once

#include <filesystem>

/// Publishes a small set of unusual and broken content, for tests of code that reads bundles:
///
///  - "gia": 11 chapters, in Russian only 10; the first two list the same date. "twin" shares her story.
///  - "solo": English only; her chapter's bundle is absent, her portrait's holds nothing, her photo's is no bundle.
///  - "AnNa": ids in mixed case.
///  - the style "winter", which serves English.
void PublishEdgeSet(const std::filesystem::path& folder);

/// The kit with all parts and places.
const class Kit& TheKit();

/// A folder with sources that can be packed: one person, "gia", with a chapter, a date and a photo.
void WriteSmallSources(const std::filesystem::path& people);
/// The smallest chapter that the game can play.
void WriteChapter(const std::filesystem::path& person, int number, const char* language, bool hasDate);
