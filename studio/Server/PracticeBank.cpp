/*
 * Plays an app store: it offers the products of a catalogue file, sells them and keeps the
 * receipts in a database. `Answer` picks the method, and `CatchUp` first brings the purchases up
 * to the given time. A purchase starts as `Pending` or `Paid` and ends as `Over`, but its row
 * stays. The table of endings holds when a cancelled subscription runs out. `Switch` changes the
 * store's behaviour from outside, through members that the other methods consult or directly in
 * the tables.
 */
#include "studio/Server/PracticeBank.h"

#include "engine/Core/Date.h"
#include "engine/Core/Error.h"
#include "engine/Core/Files.h"
#include "studio/Server/Secrets.h"

#include <cmath>
#include <fmt/format.h>

namespace {

/// States of a purchase. `Over` means that it was used up or has ended.
constexpr std::int64_t Paid = 0, Pending = 4, Over = 9;
// Kinds of product, from "Type" in the catalogue. A product of another kind is neither used up by
// "consume" nor ended.
constexpr std::int64_t Consumable = 0, Subscription = 2;
constexpr std::size_t LongestPayload = 4000;

// A pending purchase becomes paid by itself after this time.
constexpr std::int64_t MillisecondsUntilPaid = 10 * 60 * 1000;

// A macro, so that it joins with a condition into one literal, as `Database::Run` demands.
// `Receipt` reads the columns by their place here; the last is 1 once an ending is noted.
#define SELECT_RECEIPTS \
    "SELECT orderId, sku, token, time, state, kind, payload, token IN (SELECT token FROM endings) FROM purchases "

Json Receipt(const Database::Row& row) {
    return {{"orderId", row.Text(0)},         {"productId", row.Text(1)},
            {"purchaseToken", row.Text(2)},   {"purchaseTime", row.Number(3)},
            {"purchaseState", row.Number(4)}, {"autoRenewing", row.Number(5) == Subscription && !row.Number(7)},
            {"payload", row.Text(6)}};
}

/// The store's own errors consist of a domain and a number.
Refusal StoreError(const std::string& code, const std::string& domain, const std::string& reason) {
    // Domain "com.google" and code "7" become "com.google:7".
    return {409, domain + ":" + code, reason};
}

std::string Optional(const Form& form, const char* name) {
    return form.Find(name) ? *form.Find(name) : "";
}

}  // namespace

PracticeBank::PracticeBank(Database& database, std::filesystem::path catalogue)
    : _database(database), _catalogue(std::move(catalogue)) {
    _database.Run(
        "CREATE TABLE IF NOT EXISTS purchases (token TEXT PRIMARY KEY, orderId TEXT, buyer TEXT, sku TEXT, "
        "kind INTEGER, time INTEGER, state INTEGER, payload TEXT)");
    _database.Run("CREATE TABLE IF NOT EXISTS endings (token TEXT PRIMARY KEY, time INTEGER)");
}

Json PracticeBank::Answer(const std::string& method, const Form& form, std::int64_t now) {
    // As on a phone, the prices are available even while nothing can be bought.
    if (method == "products") return Products(form);
    // Comes before "ping", which thereby tells whether the store is on.
    if (!_isOn) throw StoreError("3", "com.google", "the store is switched off");
    if (method == "ping") return Json::object();
    // Needed before the methods below, since they trust the stored states.
    CatchUp(now);
    if (method == "buy") return Buy(form, now);
    if (method == "check") return Check(form);
    if (method == "owned") return Owned(form.Need("buyer"));
    if (method == "end") return End(form, now);
    if (method != "consume") throw Refusal(404, "UNKNOWN_METHOD", "there is no such method");
    // The conditions let only the buyer's own paid consumable be used up. With any other token no
    // row changes, and the answer is the same, so a repeated call does no harm.
    _database.Run("UPDATE purchases SET state = ? WHERE token = ? AND buyer = ? AND kind = ? AND state = ?", Over,
                  form.Need("purchaseToken"), form.Need("buyer"), Consumable, Paid);
    return Json::object();
}

void PracticeBank::CatchUp(std::int64_t now) {
    // The purchase time moves to the moment of payment, not to now: bought at 12:00 and next
    // looked at 15:00, it counts as bought at 12:10.
    _database.Run("UPDATE purchases SET state = ?, time = time + ? WHERE state = ? AND time <= ?", Paid,
                  MillisecondsUntilPaid, Pending, now - MillisecondsUntilPaid);
    // A cancelled subscription stays paid until its end has passed.
    _database.Run(
        "UPDATE purchases SET state = ? WHERE state = ? AND token IN (SELECT token FROM endings WHERE time < ?)", Over,
        Paid, now);
}

/// "com.brakvold.halvoria.crush_pass" is "Crush pass".
static std::string WriteTitle(const std::string& sku) {
    // Without a dot `rfind` gives npos, and npos + 1 is 0, so the whole text is the title.
    std::string title = sku.substr(sku.rfind('.') + 1);
    std::ranges::replace(title, '_', ' ');
    if (!title.empty()) title[0] = static_cast<char>(std::toupper(static_cast<unsigned char>(title[0])));
    return title;
}

Json PracticeBank::Listed() const {
    // The file is read anew for each call, so a changed catalogue takes effect at once. A missing
    // file means no products.
    return ParseJson(Files::Read(_catalogue).value_or("{}")).value("Products", Json::array());
}

Json PracticeBank::Catalogue() const {
    Json products = Json::object();
    for (const Json& product : Listed()) {
        const std::string sku = product.at("Sku");
        // A hidden product is skipped here, so it can be neither listed nor bought.
        if (_hidden.contains(sku)) continue;
        if (!product.contains("Price")) throw Error(sku + " has no Price");
        const double price = product["Price"];
        // A price of 0.99 becomes "$0.99" and 990000. It is rounded because the floating-point
        // product may lie just below the whole number.
        products[sku] = {{"sku", sku},
                         {"kind", product.value("Type", 0)},
                         {"price", fmt::format("${:.2f}", price)},
                         {"priceMicros", std::llround(price * 1e6)},
                         {"currency", "USD"},
                         {"description", WriteTitle(sku)}};
    }
    return products;
}

Json PracticeBank::Products(const Form& form) const {
    const Json skus = form.NeedJson("skus"), catalogue = Catalogue();
    if (!skus.is_array()) throw BadRequest("skus is no list");
    Json products = Json::array(), invalid = Json::array();
    for (const Json& sku : skus) {
        if (!sku.is_string()) throw BadRequest("skus has something that is no text");
        const auto found = catalogue.find(sku.get_ref<const std::string&>());
        // The products keep the order of the question; unknown and hidden ones go to the second
        // list.
        found == catalogue.end() ? invalid.push_back(sku) : products.push_back(*found);
    }
    return {{"products", std::move(products)}, {"invalid", std::move(invalid)}};
}

Json PracticeBank::Buy(const Form& form, std::int64_t now) {
    const std::string &buyer = form.Need("buyer"), &sku = form.Need("sku"), &answer = form.Need("answer");
    const std::string payload = Optional(form, "payload");
    if (answer != "buy" && answer != "later") throw BadRequest("answer is neither buy nor later");
    if (payload.size() > LongestPayload) throw BadRequest("payload is too long");
    // The exchange clears the failure before it is thrown, so it hits a single purchase. A
    // malformed request is refused earlier and doesn't use it up.
    if (const auto failure = std::exchange(_nextFailure, std::nullopt)) throw *failure;
    const Json catalogue = Catalogue();
    if (!catalogue.contains(sku)) throw StoreError("4", "com.google", "there is no such product");
    // A pending purchase counts as owned too. A consumable can be bought again once it is
    // consumed, a subscription once it is over.
    if (!_database.Run(SELECT_RECEIPTS "WHERE buyer = ? AND sku = ? AND state != ?", buyer, sku, Over).empty())
        throw StoreError("7", "com.google", "the product is owned already");

    const std::string token = RandomText();
    // The values follow the columns of the table, an order that differs from the one in
    // SELECT_RECEIPTS.
    _database.Run("INSERT INTO purchases VALUES (?, ?, ?, ?, ?, ?, ?, ?)", token, "PB." + RandomText().substr(0, 16),
                  buyer, sku, catalogue[sku]["kind"].get<std::int64_t>(), now, answer == "buy" ? Paid : Pending,
                  payload);
    // Read back from the table, so that the answer has the same form as in "check" and "owned".
    return Receipt(_database.Run(SELECT_RECEIPTS "WHERE token = ?", token).at(0));
}

Json PracticeBank::Check(const Form& form) {
    // The buyer is part of the search, so another buyer's token looks like an unknown one.
    const auto rows =
        _database.Run(SELECT_RECEIPTS "WHERE token = ? AND buyer = ?", form.Need("purchaseToken"), form.Need("buyer"));
    if (rows.empty()) throw Refusal(403, "UNKNOWN_RECEIPT", "this buyer has no such receipt");
    if (rows[0].Number(4) == Over) throw Refusal(403, "USED_RECEIPT", "the receipt was used");
    if (rows[0].Number(4) == Pending) throw Refusal(403, "UNPAID_RECEIPT", "the receipt isn't paid yet");
    return Receipt(rows[0]);
}

/// The subscription doesn't renew; the buyer keeps the time that is paid for.
Json PracticeBank::End(const Form& form, std::int64_t now) {
    const Json receipt = Check(form);
    // Also true when an ending is noted already. This keeps the insert below from meeting the same
    // token twice, which the primary key forbids.
    if (!receipt["autoRenewing"].get<bool>()) return Json::object();

    int months = 0, days = 0;
    for (const Json& product : Listed()) {
        if (product.at("Sku") != receipt["productId"]) continue;
        months = product.value("Months", 0);
        days = product.value("Days", 0);
    }
    // A product without a length lasts a month. The loop below also needs a positive step to come
    // to an end.
    if (months <= 0 && days <= 0) months = 1;

    // Whole periods are added until one reaches the present, at least one. A monthly subscription
    // paid on 1 January and cancelled on 10 March passes 1 February and 1 March and ends on 1
    // April.
    Date end = Date::FromUnixMilliseconds(receipt["purchaseTime"].get<std::int64_t>());
    do
        end = months > 0 ? end.AddMonths(months) : end + TimeSpan::Days(days);
    while (end.ToUnixMilliseconds() < now);
    _database.Run("INSERT INTO endings VALUES (?, ?)", form.Need("purchaseToken"), end.ToUnixMilliseconds());
    return Json::object();
}

Json PracticeBank::Owned(const std::string& buyer) {
    Json receipts = Json::array();
    // Pending purchases are included, with their state in the receipt. The rowid gives the order
    // of buying.
    for (const auto& row : _database.Run(SELECT_RECEIPTS "WHERE buyer = ? AND state != ? ORDER BY rowid", buyer, Over))
        receipts.push_back(Receipt(row));
    return {{"receipts", std::move(receipts)}};
}

void PracticeBank::Switch(const std::string& name, const std::string& first, const std::string& second) {
    if (name == "paid") {
        // Unlike in `CatchUp`, the purchase time stays as it was.
        _database.Run("UPDATE purchases SET state = ? WHERE state = ?", Paid, Pending);
    } else if (name == "fail") {
        // Kept until the next valid "buy"; the first text is the code, the second the domain.
        _nextFailure = StoreError(first, second, "as a switch has asked");
    } else if (name == "off" || name == "on") {
        _isOn = name == "on";
        // Switching on also brings hidden products back.
        if (_isOn) _hidden.clear();
    } else if (name == "hide") {
        _hidden.insert(first);
    } else if (name == "end") {
        // Ends the subscriptions to this product for all buyers at once, paid time or not, and
        // needs no entry among the endings.
        _database.Run("UPDATE purchases SET state = ? WHERE sku = ? AND kind = ?", Over, first, Subscription);
    } else if (name == "forget") {
        _database.Run("DELETE FROM purchases");
        _database.Run("DELETE FROM endings");
    } else {
        throw Refusal(404, "UNKNOWN_SWITCH", "there is no such switch");
    }
}
