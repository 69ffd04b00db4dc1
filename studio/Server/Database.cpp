/*
 * Runs SQLite statements and returns their rows as copied text. `Run` takes a statement from the
 * cache, binds its values, steps it to the end and resets it for the next use. Failures are thrown
 * as `Error`.
 */
#include "studio/Server/Database.h"

#include "engine/Core/Error.h"
#include "engine/Core/Log.h"

#include <sqlite3.h>

Database::Database(const std::string& file) {
    if (sqlite3_open(file.c_str(), &_file) != SQLITE_OK) {
        // A failed open still leaves a handle, which holds the message and has to be closed.
        const std::string reason = sqlite3_errmsg(_file);
        sqlite3_close(_file);
        throw Error("cannot open " + file + ": " + reason);
    }
    sqlite3_busy_timeout(_file, 2000);
    Run("PRAGMA journal_mode = WAL");
    Run("PRAGMA synchronous = NORMAL");
    Run("PRAGMA secure_delete = ON");
}

Database::~Database() {
    // SQLite refuses to close a file that has unfinalized statements.
    for (const auto& [text, statement] : _prepared)
        sqlite3_finalize(statement);
    sqlite3_close(_file);
}

sqlite3_stmt* Database::Prepare(const char* statement) {
    // The key is the address, not the text, hence the demand for literals. After a failure the
    // entry stays null and the next call tries again.
    sqlite3_stmt*& prepared = _prepared[statement];
    if (!prepared && sqlite3_prepare_v2(_file, statement, -1, &prepared, nullptr) != SQLITE_OK) Fail(statement);
    return prepared;
}

void Database::Bind(sqlite3_stmt* statement, int place, const std::string& text) {
    // SQLITE_TRANSIENT makes SQLite copy the text, so it may be gone before the step.
    sqlite3_bind_text64(statement, place, text.data(), text.size(), SQLITE_TRANSIENT, SQLITE_UTF8);
}

void Database::Bind(sqlite3_stmt* statement, int place, std::int64_t number) {
    sqlite3_bind_int64(statement, place, number);
}

std::vector<Database::Row> Database::Finish(sqlite3_stmt* statement) {
    std::vector<Row> rows;
    int state;
    while ((state = sqlite3_step(statement)) == SQLITE_ROW) {
        Row& row = rows.emplace_back();
        for (int i = 0; i < sqlite3_column_count(statement); ++i) {
            const auto* text = reinterpret_cast<const char*>(sqlite3_column_text(statement, i));
            // NULL becomes an empty text.
            row._cells.emplace_back(text ? text : "", text ? sqlite3_column_bytes(statement, i) : 0);
        }
    }
    // Reset before a failure is thrown, or the cached statement couldn't be bound again.
    sqlite3_reset(statement);
    sqlite3_clear_bindings(statement);
    if (state != SQLITE_DONE) Fail(sqlite3_sql(statement));
    return rows;
}

void Database::Fail(const std::string& what) const {
    throw Error(what + ": " + sqlite3_errmsg(_file));
}

Database::Change::~Change() {
    if (_isKept) return;
    // A destructor must not throw, so a failed rollback is only logged.
    try {
        _database.Run("ROLLBACK");
    } catch (const Error& error) {
        Log::Error("Studio", "{}", error.what());
    }
}

void Database::Change::Keep() {
    // If this throws, `_isKept` stays false and the destructor rolls back.
    _database.Run("COMMIT");
    _isKept = true;
}
