#pragma once

#include "engine/Core/Record.h"
#include "engine/Ui/Label.h"

#include <map>

/// The packaged tips by language: "EN".
struct TipsData {
    std::map<std::string, std::vector<std::string>> tipsDictionary;
    RECORD(TipsData, tipsDictionary)
};

/// Shows one tip after the other while the game starts.
class TipsController : public Component {
    COMPONENT(TipsController, Component, _tipDuration, _tipText)

public:
    static constexpr const char* LocalizedTipsLocalFilePath = "Text/localized_tips";

protected:
    void OnStart() override;

private:
    Routine ShowTips();

    float _tipDuration = 3;
    Ref<Label> _tipText;
    std::vector<std::string> _localizedTips;
};
