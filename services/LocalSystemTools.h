#pragma once

#include "services/SystemTools.h"

class LocalNotifications;

/// A visit to the settings allows notifications. The clipboard is the file `clipboard.txt`.
class LocalSystemTools : public KVODDevice {
public:
    LocalSystemTools(const std::string& folder, std::shared_ptr<LocalNotifications> notifications)
        : _clipboard(folder + "/clipboard.txt"), _notifications(std::move(notifications)) {}

    void OpenSystemSettings() override;
    void CopyText(const std::string& text) override;

private:
    std::string _clipboard;
    std::shared_ptr<LocalNotifications> _notifications;
};
