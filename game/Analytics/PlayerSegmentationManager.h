#pragma once

#include "engine/Core/Event.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>

class GameBalance;
class Player;

/// Puts the player into a segment by the days since the installation and by whether anything was ever bought. Adverts
/// and gifts are tuned by its id. It changes only at the start and with a purchase.
class PlayerSegmentationManager : public Referable {
public:
    static constexpr const char* Default = "Default";

    struct Segment {
        enum class PaymentState { All = 0, NonPayer = 1, Payer = 2 };
        DESCRIBE_NESTED_ENUM(PaymentState, All, NonPayer, Payer)

        std::string Id;
        int MinDaysAfterInstall = 0;
        PaymentState Payment = PaymentState::All;

        RECORD(Segment, Id, MinDaysAfterInstall, Payment)
    };
    struct Config : ConfigBase {
        std::vector<Segment> Segments;  ///< the last one that fits wins

        RECORD_OF(Config, ConfigBase, Segments)
    };

    static const Segment DefaultSegment;
    static inline Event<const Segment&> OnSegmentChanged;

    PlayerSegmentationManager(Player& player, GameBalance& gameBalance);

    const Segment& CurrentSegment() const { return _currentSegment; }
    void Refresh();
    static bool IsPlayerBelongsTo(const Player& player, const Segment& segment);

private:
    const Player& _player;
    GameBalance& _gameBalance;
    Segment _currentSegment = DefaultSegment;
};
