/*
 * Adds steps that set the outcome of adverts, pay out offers and check which services have written
 * to the data folder. Each step throws if its words are wrong or its check fails.
 */
#include "workbench/Steps/AdsJourneySteps.h"

#include "engine/App/Journey.h"
#include "services/LocalAds.h"
#include "services/LocalOfferwall.h"
#include "services/Services.h"

#include <filesystem>
#include <set>

static void SetAnswer(const Journey::Words& words) {
    static const std::set<std::string> answers{"watched", "closed", "fails", "none"};
    if (words.size() != 2 || !answers.contains(words[1])) throw Error("ad watched, closed, fails or none");
    // The reference cast throws if the advert service isn't the local one.
    dynamic_cast<LocalAds&>(Services::Ads()).SetAnswer(words[1] == "closed" ? "closed early" : words[1]);
}

static void Earn(const Journey::Words& words) {
    if (words.size() != 3 || words[1] != "earn") throw Error("offerwall earn 120");
    dynamic_cast<LocalOfferwall&>(Services::Offerwall()).Earn(std::stoi(words[2]));
}

static void CheckTold(const Journey::Words& words) {
    if (words.size() < 2) throw Error("told nothing, or the names of the services");
    std::set<std::string> expected(words.begin() + 1, words.end());
    // "nothing" only stands for an empty set, so it mustn't be looked for as a service.
    expected.erase("nothing");
    // Each .jsonl file strikes its name off the set. With analytics and crashes expected but only
    // analytics.jsonl present, crashes is left over and fails below; a file that wasn't expected
    // fails at once.
    for (const auto& file : std::filesystem::directory_iterator(Services::Device().DataFolder())) {
        const std::string name = file.path().stem();
        if (file.path().extension() == ".jsonl" && !expected.erase(name))
            throw Error(name + " has been told something");
    }
    if (!expected.empty()) throw Error(*expected.begin() + " has been told nothing");
}

void AddAdsJourneySteps(Journey& journey) {
    journey.AddStep("ad", SetAnswer);
    journey.AddStep("offerwall", Earn);
    journey.AddStep("told", CheckTold);
}
