/*
 * Simulates an offerwall whose balance and finished jobs are read from the file whenever they are
 * needed. Spending, awards and finished jobs all go through Book, which checks a change and saves
 * it before reporting success. Content has to be requested before it can be shown.
 */
#include "services/LocalOfferwall.h"

#include "services/LocalFile.h"

#include <algorithm>

std::vector<LocalOfferwall::Job> LocalOfferwall::Jobs() {
    return {{"tea", 50}, {"danish", 30}, {"songs", 20}, {"walk", 20}};
}

void LocalOfferwall::Connect(const std::string&) {
    _isConnected = true;
    OnConnectSuccess();
}

Offerwall::Answer LocalOfferwall::Book(int change, const std::string& job) {
    auto account = LocalFile::Read<Account>(_file);
    const int before = account.balance;
    // Added in 64 bits, so that a sum beyond the range of int can be refused instead of
    // overflowing. With a balance of 20, spending 30 gives -10 and is refused too.
    const std::int64_t after = std::int64_t{before} + change;
    if (after < 0 || !std::in_range<int>(after)) return {before, "the balance doesn't allow it"};
    // Changes without a job pass an empty name, which is never added to the list, so they can be
    // repeated.
    if (std::ranges::count(account.done, job)) return {before, "that job is done"};
    if (!job.empty()) account.done.push_back(job);
    account.balance = static_cast<int>(after);
    if (!LocalFile::Write(_file, account)) return {before, "the balance can't be kept"};
    return {account.balance, ""};
}

void LocalOfferwall::Earn(int amount) {
    if (Book(amount).Error.empty()) OnEarnedCurrency(amount);
}

void LocalOfferwall::GetCurrencyBalance(Callback onAnswer) {
    onAnswer({LocalFile::Read<Account>(_file).balance, ""});
}

void LocalOfferwall::SpendCurrency(int amount, Callback onAnswer) {
    onAnswer(Book(-amount));
}

void LocalOfferwall::AwardCurrency(int amount, Callback onAnswer) {
    onAnswer(Book(amount));
}

void LocalOfferwall::RequestContent(const std::string& placement) {
    OnRequestSuccess(placement);
    if (!Lent) return;
    _ready.insert(placement);
    OnContentReady(placement);
}

void LocalOfferwall::ShowContent(const std::string& placement) {
    // Showing uses up the request, so the next show needs a new one.
    if (!_ready.erase(placement)) return;
    const auto account = LocalFile::Read<Account>(_file);
    Page page{.Jobs = Jobs()};
    for (Job& job : page.Jobs)
        job.IsDone = std::ranges::count(account.done, job.Id) > 0;
    page.OnJobDone = [this, life = Ref(&_life)](const Job& job) {
        // Book refuses a job that is already done, so a second tap pays nothing.
        if (life && Book(job.Pay, job.Id).Error.empty()) OnEarnedCurrency(job.Pay);
    };
    page.OnClosed = [this, life = Ref(&_life), placement] {
        if (life) OnContentDismiss(placement);
    };
    Lent(std::move(page));
    OnContentShow(placement);
}
