/*
 * Gives storage tests a folder of their own, with ways to put save files there and look at them,
 * plain or packed. A packed file is compressed Base64 text, a semicolon and the length of that
 * text.
 */
#pragma once

#include "engine/Core/Gzip.h"
#include "tests/TempFolder.h"

#include <filesystem>
#include <fstream>
#include <sstream>

/// A folder for save files that goes with the test.
struct SaveFolder {
    TempFolder Temp;
    // Needs Temp, which must stay declared before it. The folder itself isn't made here, so a test
    // can see how a storage creates it.
    std::filesystem::path Path = Temp.Path() / "game";

    SaveFolder() = default;
    explicit SaveFolder(const std::filesystem::path& parent) : Temp(parent) {}

    std::string Read(const std::string& file) const {
        std::ostringstream text;
        // A missing file reads as an empty text.
        text << std::ifstream(Path / file).rdbuf();
        return text.str();
    }
    void Write(const std::string& file, const std::string& text) const {
        std::filesystem::create_directories((Path / file).parent_path());
        std::ofstream(Path / file) << text;
    }
    void Pack(const std::string& file, const std::string& json) const {
        const std::string text = Gzip::CompressBase64(json);
        Write(file, text + ";" + std::to_string(text.size()));
    }
    std::string Unpack(const std::string& file) const {
        const std::string text = Read(file);
        // Without a semicolon find gives npos, and the whole text is unpacked.
        return Gzip::DecompressBase64(text.substr(0, text.find(';')));
    }
    bool Has(const std::string& file) const { return std::filesystem::exists(Path / file); }
};
