#include "game/Screens/SubscriptionScreen/SubscriptionScreen.h"

#include "engine/Ui/Button.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"

REGISTER_COMPONENT(SubscriptionScreen)

SubscriptionScreen* SubscriptionScreen::Open(const std::string& buyingSource, const std::string& analyticsSource,
                                             const CharacterInfo* characterInfo) {
    auto* screen = Game::ScreenManager()->CreateScreen<SubscriptionScreen>();
    if (screen) screen->SetSource(buyingSource, analyticsSource, characterInfo);
    return screen;
}

void SubscriptionScreen::OnCreate() {
    Super::OnCreate();
    _backButton->OnClick.Add(this, &SubscriptionScreen::CloseScreen);
}

void SubscriptionScreen::SetSource(const std::string& buyingSource, const std::string& analyticsSource,
                                   const CharacterInfo* characterInfo) {
    _sourceInfo = PurchaseSourceInfo(buyingSource);
    if (characterInfo) _sourceInfo.CopyCharacterInfo(*characterInfo);
    _analyticsSource = analyticsSource;
}

const std::string& SubscriptionScreen::GetAnalyticsSource() const {
    return _analyticsSource.empty() ? _sourceInfo.Source : _analyticsSource;
}
