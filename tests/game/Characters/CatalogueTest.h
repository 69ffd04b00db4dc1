/*
 * Adds a catalogue of characters to the content test. A test first publishes the settings bundles,
 * with PublishPeople or by other means, then calls OpenCatalogue, which loads them and builds the
 * balance and remote configuration; only after that may it use Catalogue. Speak changes the
 * language of a running game.
 */
#pragma once

#include "engine/Scene/Template.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Chat/ContentLoading/ChatContentLoader.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/Managers/GameBalance.h"
#include "game/UI/UiBlocker.h"
#include "tests/game/AssetBundles/ContentTest.h"

/// A game with a catalogue of characters that the test defines.
class CatalogueTest : public ContentTest {
protected:
    CatalogueTest() {
        const char* blocker = R"(<UiBlocker image="#Wait"><CanvasGroup name="Wait"/></UiBlocker>)";
        Blocker = Template::CreateFrom(blocker, "", nullptr).Get<UiBlocker>();
    }
    // The blocker was created without a parent, so no other object would destroy it.
    ~CatalogueTest() override { Blocker->GetObject().Destroy(); }

    /// The settings bundle: the characters of each language, and their order in the store.
    void PublishPeople(const std::vector<std::pair<std::string, std::string>>& manifests,
                       const std::string& priorities = "{}") {
        BundleWriter settings(BundlePathConstructor::GameSettingsRoot);
        for (const auto& [language, manifest] : manifests)
            settings.AddText("characters_" + language, manifest);
        Publish(BundlePathConstructor::GameSettingsRoot, settings.Write());
        const char* store = BundlePathConstructor::CharacterSettingsBundleName;
        Publish(store, BundleWriter(store).AddText("characters_priority", priorities).Write());
    }
    /// Loads the catalogue as the start of the game does.
    void OpenCatalogue() {
        // The references are kept in a member, so the settings stay in memory while the characters
        // are read and afterwards.
        Settings = Wait(Content->Load(
            {BundlePathConstructor::GameSettingsRoot, BundlePathConstructor::CharacterSettingsBundleName}));
        Balance = MakeOwn<GameBalance>();
        RemoteConfig = MakeOwn<RemoteConfigController>(*Balance);
        Wait(RemoteConfig->LoadRemoteConfig());
        Balance->Initialize(*RemoteConfig);
        // The balance is filled from the remote configuration first and handed to the managers
        // before the characters are initialized.
        Hands->HandOut(*Balance);
        Balance->InitializeCharacters();
        Pass(0.1);
    }
    void Speak(const std::string& language) {
        // The code is stored before the event, so listeners that read it find the new language.
        SetLanguage(language);
        LocalizationManager::OnLocalized();
        Pass(0.1);
    }
    // Balance is empty until OpenCatalogue has run.
    CharacterInfoDB& Catalogue() { return *Balance->Characters(); }

    Ref<UiBlocker> Blocker;
    std::vector<BundleRef> Settings;
    Own<GameBalance> Balance;
    Own<RemoteConfigController> RemoteConfig;
};
