#pragma once

#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Screens/BaseScreen.h"

class Button;

/// The place of the VIP page, which is still to be built: it says so, and remembers who asked for it.
///
///     SubscriptionScreen::Open("chat_theme_selector", "", character);
class SubscriptionScreen : public BaseScreen {
    COMPONENT(SubscriptionScreen, BaseScreen, _backButton)

public:
    /// Null when the screen on top keeps it back.
    static SubscriptionScreen* Open(const std::string& buyingSource = "subscription_screen",
                                    const std::string& analyticsSource = "",
                                    const CharacterInfo* characterInfo = nullptr);

    void SetSource(const std::string& buyingSource, const std::string& analyticsSource = "",
                   const CharacterInfo* characterInfo = nullptr);
    const std::string& GetAnalyticsSource() const;

protected:
    void OnCreate() override;

private:
    Ref<Button> _backButton;
    PurchaseSourceInfo _sourceInfo{"subscription_screen"};
    std::string _analyticsSource;
};
