#pragma once

#include "engine/Core/Record.h"
#include "services/Offerwall.h"

#include <filesystem>
#include <set>
#include <vector>

/// A few example jobs, each of which is done with a tap and pays once. The balance is kept in a file:
///
///     {"balance": 120, "done": ["tea"]}
class LocalOfferwall : public Offerwall {
public:
    struct Job {
        std::string Id;
        int Pay = 0;
        bool IsDone = false;
    };
    struct Page {
        std::vector<Job> Jobs;
        std::function<void(const Job& job)> OnJobDone;
        std::function<void()> OnClosed;  ///< also called when the window is destroyed
    };
    /// Set by the game, which shows the page. Without it there is no content.
    static inline std::function<void(Page page)> Lent;

    explicit LocalOfferwall(const std::string& folder) : _file(folder + "/save/offerwall.json") {}
    /// All jobs, none of them done.
    static std::vector<Job> Jobs();
    /// The player has done a job.
    void Earn(int amount);
    void Forget() { std::filesystem::remove(_file); }

    void Connect(const std::string& sdkKey) override;
    bool IsConnected() const override { return _isConnected; }
    void SetPrivacy(bool, bool) override {}
    void GetCurrencyBalance(Callback onAnswer) override;
    void SpendCurrency(int amount, Callback onAnswer) override;
    void AwardCurrency(int amount, Callback onAnswer) override;
    void RequestContent(const std::string& placement) override;
    bool IsContentReady(const std::string& placement) const override { return _ready.contains(placement); }
    void ShowContent(const std::string& placement) override;

private:
    struct Account {
        int balance = 0;
        std::vector<std::string> done;
        RECORD(Account, balance, done)
    };

    Answer Book(int change, const std::string& job = "");

    std::string _file;
    std::set<std::string> _ready;
    Referable _life;
    bool _isConnected = false;
};
