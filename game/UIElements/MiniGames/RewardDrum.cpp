/*
 * Adds amounts to a turning drum of reward pictures. Each change of angle first turns the base
 * drum, then places labels for the reward nearest the front and its two neighbours, reusing labels
 * as rewards pass by.
 */
#include "game/UIElements/MiniGames/RewardDrum.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/Helpers/AdditionalMath.h"

#include <numbers>

REGISTER_COMPONENT(RewardDrum)

/// Degrees from the front at which an amount is hidden.
static constexpr float AmountsReach = 45;
/// Degrees between a picture and its amount.
static constexpr float AmountsAngle = -30;

void RewardDrum::SetRewards(const std::vector<Reward>& rewards) {
    _rewards = rewards;
    std::vector<SpriteRef> pictures;
    for (const Reward& reward : rewards)
        pictures.push_back(Sprites::Find(CurrenciesSettings::Get(reward.currency).luckyChanceTexture));
    SetPictures(std::move(pictures));
    // Writes the new amounts at once, which needs the rewards and pictures set above.
    SetAngle(0);
}

void RewardDrum::SetAngle(float angle) {
    Super::SetAngle(angle);
    if (_rewards.empty()) return;
    const int nearest = static_cast<int>(std::lround(angle / Step()));
    for (int k = nearest - 1; k <= nearest + 1; ++k) {
        // k can be negative or beyond the last reward, so it is wrapped, once for the label and
        // once for the reward.
        Label& label = *_amounts[static_cast<std::size_t>(AdditionalMath::Cycle(k, static_cast<int>(_amounts.size())))];
        const float fromFront = static_cast<float>(k) * Step() - angle;
        // At 30 degrees from the front, alpha is 1 - 30 / 45 = 0.33.
        const float alpha = 1 - std::abs(fromFront) / AmountsReach;
        label.GetObject().SetActive(alpha > 0);
        if (alpha <= 0) continue;
        const auto place = static_cast<std::size_t>(AdditionalMath::Cycle(k, static_cast<int>(_rewards.size())));
        const float at = (fromFront + AmountsAngle) * std::numbers::pi_v<float> / 180;
        label.SetText(Amounts::Write(_rewards[place].amount));
        label.SetAlpha(alpha);
        // The front amount lies at sin(-30°), half a radius below the centre, and is flattened to
        // cos(-30°) = 0.87 of its height.
        label.Place().SetPosition({0, Radius() * std::sin(at)});
        label.Place().SetScale({1, std::cos(at)});
    }
}
