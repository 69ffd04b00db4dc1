#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Image.h"
#include "game/MiniGames/GeneralMiniGamesData.h"
#include "game/UIElements/TextLocalizer.h"

struct MiniGameSettings;

/// Shows the state of the prize for winning all levels of the day. A tap opens its popup.
class MiniGameStreakPanel : public Component {
    COMPONENT(MiniGameStreakPanel, Component, _button, _claimButton, _iconImage, _streakTextLocalizer,
              _lineTextLocalizer, _canvasGroup, _lockImage, _claimedImage, _availableVfx)

public:
    void Setup(const std::string& miniGameId);

protected:
    void OnCreate() override;

private:
    void Show(StreakState state);
    void OpenPopup();
    void Claim();

    Ref<Button> _button;
    Ref<Button> _claimButton;
    Ref<Image> _iconImage;
    Ref<TextLocalizer> _streakTextLocalizer;
    Ref<TextLocalizer> _lineTextLocalizer;  ///< the line below the text
    Ref<CanvasGroup> _canvasGroup;
    Ref<Object> _lockImage;
    Ref<Object> _claimedImage;
    Ref<Object> _availableVfx;

    std::string _miniGameId;
    StreakState _streakState = StreakState::Default;
};
