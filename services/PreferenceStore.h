#pragma once

#include <cstdint>
#include <map>
#include <optional>
#include <string>
#include <variant>

/// Small settings that the phone keeps for the game, apart from its save files.
class PreferenceStore {
public:
    using Value = std::variant<std::int32_t, float, std::string>;

    virtual ~PreferenceStore() = default;
    virtual std::optional<Value> Find(const std::string& key) const = 0;
    virtual void Set(const std::string& key, Value value) = 0;
    virtual void Delete(const std::string& key) = 0;
    virtual void DeleteAll() = 0;
    /// Saves the changes. Raises an error when that fails.
    virtual void Flush() = 0;
};

/// Keeps them in a JSON file; without a file, only until the program ends.
class LocalPreferenceStore : public PreferenceStore {
public:
    explicit LocalPreferenceStore(std::string file = "");

    std::optional<Value> Find(const std::string& key) const override;
    void Set(const std::string& key, Value value) override;
    void Delete(const std::string& key) override { _values.erase(key); }
    void DeleteAll() override { _values.clear(); }
    void Flush() override;
    /// Removes the file; later values last only until the program ends.
    void Forget();

private:
    std::string _file;
    std::map<std::string, Value> _values;
};
