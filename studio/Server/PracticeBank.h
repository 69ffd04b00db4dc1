#pragma once

#include "studio/Server/Database.h"
#include "studio/Server/Form.h"

#include <filesystem>
#include <optional>
#include <set>

/// Simulates the phone's store: it sells the catalogue for no money, and stores who owns what. Not thread-safe.
class PracticeBank {
public:
    /// `catalogue` is the document with products, prices, and the "Months" or "Days" of subscriptions.
    PracticeBank(Database& database, std::filesystem::path catalogue);

    /// `now` is in milliseconds since 1970.
    Json Answer(const std::string& method, const Form& form, std::int64_t now);
    /// Sets a switch: paid, fail CODE DOMAIN, off, on, hide SKU, end SKU, forget.
    void Switch(const std::string& name, const std::string& first, const std::string& second);

private:
    /// Pays pending purchases, and ends subscriptions that don't renew.
    void CatchUp(std::int64_t now);
    Json Listed() const;
    Json Catalogue() const;
    Json Products(const Form& form) const;
    Json Buy(const Form& form, std::int64_t now);
    Json Check(const Form& form);
    Json End(const Form& form, std::int64_t now);
    Json Owned(const std::string& buyer);

    Database& _database;
    std::filesystem::path _catalogue;
    std::set<std::string> _hidden;
    std::optional<Refusal> _nextFailure;
    bool _isOn = true;
};
