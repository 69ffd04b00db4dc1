#pragma once

#include <cstdint>
#include <map>
#include <string>
#include <vector>

struct sqlite3;
struct sqlite3_stmt;

/// A database file. Values from requests are always passed as parameters, never as a part of a statement.
class Database {
public:
    /// One row of an answer, read by column.
    class Row {
    public:
        const std::string& Text(std::size_t column) const { return _cells.at(column); }
        std::int64_t Number(std::size_t column) const { return std::stoll(_cells.at(column)); }

    private:
        friend Database;
        std::vector<std::string> _cells;
    };

    explicit Database(const std::string& file);
    ~Database();
    Database(const Database&) = delete;

    /// Each `?` of the statement, which has to be a literal, takes the next value: a text or a whole number.
    template <class... Values>
    std::vector<Row> Run(const char* statement, const Values&... values) {
        sqlite3_stmt* prepared = Prepare(statement);
        int place = 0;
        (Bind(prepared, ++place, values), ...);
        return Finish(prepared);
    }

    /// A transaction. It is undone unless `Keep` is called.
    class Change {
    public:
        explicit Change(Database& database) : _database(database) { _database.Run("BEGIN IMMEDIATE"); }
        ~Change();
        void Keep();

    private:
        Database& _database;
        bool _isKept = false;
    };

private:
    sqlite3_stmt* Prepare(const char* statement);
    void Bind(sqlite3_stmt* statement, int place, const std::string& text);
    void Bind(sqlite3_stmt* statement, int place, std::int64_t number);
    std::vector<Row> Finish(sqlite3_stmt* statement);
    [[noreturn]] void Fail(const std::string& what) const;

    sqlite3* _file = nullptr;
    std::map<const char*, sqlite3_stmt*> _prepared;
};
