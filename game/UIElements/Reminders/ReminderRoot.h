#pragma once

#include "game/UIElements/Reminders/ReminderPlate.h"

#include <map>

/// Creates the plates of reminders above all screens, and shows one at a time.
class ReminderRoot : public Component {
    COMPONENT(ReminderRoot, Component, _chatPlate, _questPlate, _achievementPlate, _subscriptionPlate,
              _cashbackProgressPlate, _cashbackCompletedPlate, _datingPassPlate)

public:
    static constexpr const char* LogChannel = "ReminderRoot";

    void ShowReminder(const ReminderData& reminder);

protected:
    void OnLateUpdate() override;

private:
    const std::string& SelectTemplate(ReminderType type) const;

    // Template paths of the plates. With an empty path nothing is shown.
    std::string _chatPlate;
    std::string _questPlate;
    std::string _achievementPlate;
    std::string _subscriptionPlate;
    std::string _cashbackProgressPlate;
    std::string _cashbackCompletedPlate;
    std::string _datingPassPlate;

    std::map<ReminderType, Ref<ReminderPlate>> _plateCache;
    Ref<ReminderPlate> _shown;  ///< the latest one
    bool _isAtTop = false;
};
