/*
 * Goes through the configured segments, remembers the last one that fits and tells listeners when
 * its id differs from the current one. The constructor only subscribes to purchases, so the
 * default segment stays until the first `Refresh`.
 */
#include "game/Analytics/PlayerSegmentationManager.h"

#include "game/Managers/GameBalance.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Player/Player.h"

static const ConfigRecord<PlayerSegmentationManager::Config> segmentationRecord("players_segmentation_config",
                                                                                "Settings/PlayersSegmentation",
                                                                                "Config");

const PlayerSegmentationManager::Segment PlayerSegmentationManager::DefaultSegment{Default, -1};

PlayerSegmentationManager::PlayerSegmentationManager(Player& player, GameBalance& gameBalance)
    : _player(player), _gameBalance(gameBalance) {
    player.OnPurchaseCommitted.Add(this, &PlayerSegmentationManager::Refresh);
}

bool PlayerSegmentationManager::IsPlayerBelongsTo(const Player& player, const Segment& segment) {
    if (player.GetTimeSinceInstall().DayPart() < segment.MinDaysAfterInstall) return false;
    if (segment.Payment == Segment::PaymentState::All) return true;
    // For `NonPayer` the right side is false, so the segment fits a player who has bought nothing.
    return player.HasBoughtSomething() == (segment.Payment == Segment::PaymentState::Payer);
}

void PlayerSegmentationManager::Refresh() {
    const Segment* chosen = &DefaultSegment;
    for (const Segment& segment : _gameBalance.SegmentationConfig()->Segments)
        if (IsPlayerBelongsTo(_player, segment)) chosen = &segment;
    // Only ids are compared: new limits under the same id neither replace the stored segment nor
    // raise the event.
    if (chosen->Id == _currentSegment.Id) return;
    // Stored before the event, so that listeners who ask for `CurrentSegment` get the new one.
    _currentSegment = *chosen;
    OnSegmentChanged(_currentSegment);
}
