#pragma once

#include "engine/Ui/Image.h"
#include "game/Screens/BaseScreen.h"
#include "game/Screens/Initial/ProgressLoaderHandler.h"

/// One look of the loading screen.
class InitialScreenStyle : public Component {
    COMPONENT(InitialScreenStyle, Component, backgrounPath, color, pivot)

public:
    std::string backgrounPath;  ///< the path of a packaged picture
    Color color = Color::White;
    Vec2 pivot{0.5f, 0.5f};
};

/// The looks for one content style.
class StylizedInitialScreenStyle : public Component {
    COMPONENT(StylizedInitialScreenStyle, Component, contentStyleId, backgroundStyles)

public:
    std::string contentStyleId;
    std::vector<Ref<InitialScreenStyle>> backgroundStyles;

    bool IsValid() const { return !contentStyleId.empty() && !backgroundStyles.empty(); }
};

/// The loading screen. It covers the start and then opens the hub, or the onboarding for a new player.
class InitialScreen : public BaseScreen {
    COMPONENT(InitialScreen, BaseScreen, _progressLoaderHandler, _backgroundRoot, _background, _colorAcceptors,
              _styleSettings, _stylizedContentStyleSettings)

public:
    /// The content style of the last run, because the save files aren't open yet; "" for none.
    static inline std::function<std::string()> FindAppliedStyle;

    /// Opens it above all other screens, right after the scene was built.
    static void Open();

protected:
    void OnCreate() override;
    void OnDestroy() override;

private:
    void ChooseBackground();
    bool TryApplyBackground(const InitialScreenStyle& style);
    void ShowNextScreen();
    Task<> TellIfStartFails();

    Ref<ProgressLoaderHandler> _progressLoaderHandler;
    Ref<Object> _backgroundRoot;
    Ref<Image> _background;
    std::vector<Ref<Graphic>> _colorAcceptors;
    std::vector<Ref<InitialScreenStyle>> _styleSettings;
    std::vector<Ref<StylizedInitialScreenStyle>> _stylizedContentStyleSettings;
};
