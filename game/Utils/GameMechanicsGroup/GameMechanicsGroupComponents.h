#pragma once

#include "engine/Assets/Resources.h"
#include "engine/Core/RecordJson.h"
#include "game/Extensions/CollectionExtensions.h"
#include "game/Utils/GameMechanicsGroup/GameMechanicsGroup.h"

#include <fmt/format.h>

class BaseScreen;
class ClassInfo;

/// The base of all groups: items by their ids, in the order in which they were given.
template <class T>
class GameMechanicsGroupComponents : public IGameMechanicsGroupComponents {
public:
    using Elements = std::vector<std::pair<std::string, T>>;

    /// Raises an error for an id that the group lacks.
    const T& Get(std::string_view id) const {
        if (const auto* found = TryGetFirst(_elements, [&](const auto& pair) { return pair.first == id; }))
            return found->second;
        throw Error(fmt::format("there is no {} in the group \"{}\"", id, _name));
    }
    /// Raises an error unless exactly one id has this item.
    const std::string& GetElementId(const T& element) const {
        const std::string* id = nullptr;
        for (const auto& [key, value] : _elements) {
            if (value != element) continue;
            if (id) throw Error(fmt::format("{} and {} share an item in the group \"{}\"", *id, key, _name));
            id = &key;
        }
        if (!id) throw Error(fmt::format("no id has this item in the group \"{}\"", _name));
        return *id;
    }
    /// Pairs of id and item.
    const Elements& GetDictionary() const { return _elements; }
    std::vector<T> GetAllElements() const { return Select(_elements, &std::pair<std::string, T>::second); }

    std::string_view ComponentsGroupName() const override { return _name; }
    bool HasId(std::string_view id) const override {
        return TryGetFirst(_elements, [&](const auto& pair) { return pair.first == id; });
    }
    std::vector<std::string> GetIds() const override { return Select(_elements, &std::pair<std::string, T>::first); }

protected:
    GameMechanicsGroupComponents(std::string name, Elements elements)
        : _name(std::move(name)), _elements(std::move(elements)) {}

private:
    std::string _name;
    Elements _elements;
};

/// A group for items of any type, like texts or pointers to records.
template <class T>
class GameMechanicsGroupSimpleCollection : public GameMechanicsGroupComponents<T> {
public:
    GameMechanicsGroupSimpleCollection(std::string name, typename GameMechanicsGroupComponents<T>::Elements elements)
        : GameMechanicsGroupComponents<T>(std::move(name), std::move(elements)) {}
};

/// A group with the class of each mechanic's screen: `{{"matching_pairs", &MatchingPairsScreen::Info()}}`.
class GameMechanicsGroupScreens : public GameMechanicsGroupComponents<const ClassInfo*> {
public:
    explicit GameMechanicsGroupScreens(Elements screens);

    /// Always opens the screen, whatever the lock of the top screen.
    BaseScreen& CreateScreen(std::string_view id) const;
};

/// A group of packaged settings, with one file for each mechanic. The file contains the id.
template <class T>
class GameMechanicsGroupResourcesConfigs : public GameMechanicsGroupComponents<std::shared_ptr<const T>> {
public:
    /// Raises an error for a file that can't be read, and when two have the same id.
    GameMechanicsGroupResourcesConfigs(std::string_view folder, std::string T::* id)
        : GameMechanicsGroupComponents<std::shared_ptr<const T>>("resources configs", Load(folder, id)) {}

private:
    static auto Load(std::string_view folder, std::string T::* id) {
        typename GameMechanicsGroupComponents<std::shared_ptr<const T>>::Elements configs;
        for (const std::string& path : Resources::List(folder)) {
            const auto config = std::make_shared<const T>(FromJson<T>(ParseJson(Resources::ReadText(path))));
            const std::string& name = (*config).*id;
            if (TryGetFirst(configs, [&](const auto& pair) { return pair.first == name; }))
                throw Error(path + " has the id of another file: " + name);
            configs.emplace_back(name, config);
        }
        return configs;
    }
};
