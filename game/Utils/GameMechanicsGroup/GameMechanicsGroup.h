#pragma once

#include "engine/Core/Ref.h"

#include <string>
#include <string_view>
#include <vector>

/// A group of items, one for each mechanic of a manager: for example the settings, or the screens.
struct IGameMechanicsGroupComponents {
    virtual ~IGameMechanicsGroupComponents() = default;
    /// Used in log messages.
    virtual std::string_view ComponentsGroupName() const = 0;
    virtual bool HasId(std::string_view id) const = 0;
    virtual std::vector<std::string> GetIds() const = 0;
};

/// The base of a manager of several similar mechanics, like the mini games or the event wheels. Each mechanic has an id
/// and an item in every group; `GameMechanicsGroupComponents.h` has the types of groups.
class GameMechanicsGroup : public Referable {
public:
    static constexpr const char* LogChannel = "GameMechanicsGroup";

    /// The ids of the first group, which decides which mechanics exist.
    std::vector<std::string> GetIds() const { return _componentGroups.at(0)->GetIds(); }
    bool HasId(std::string_view id) const { return _componentGroups.at(0)->HasId(id); }

protected:
    /// Call it at the end of the manager's constructor, with at least one group; the groups are members of the manager.
    /// An id that a group lacks is logged, and only `Get` fails for it.
    void Init(std::vector<const IGameMechanicsGroupComponents*> componentGroups);

private:
    void Validate() const;

    std::vector<const IGameMechanicsGroupComponents*> _componentGroups;
};
