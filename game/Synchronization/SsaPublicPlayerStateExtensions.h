#pragma once

#include "game/Chat/InkSave/Version.h"
#include "game/Protocol/PlayerState.h"
#include "game/Storage/IStorage.h"

/// Reads values of a synchronised state, such as the server's.
struct SsaPublicPlayerStateExtensions {
    static constexpr const char* ZeroVersion = "0.0.0";

    static bool IsEmpty(const SsaPublicPlayerState& state);
    /// Whether the player has neither started a chat nor bought anything.
    static bool IsDefault(const SsaPublicPlayerState& state);
    static std::optional<Date> GetFirstLaunchDate(const SsaPublicPlayerState& state);
    /// In UTC; the default date when the state has none.
    static Date GetLastSaveDate(const SsaPublicPlayerState& state);
    static Version GetVersion(const SsaPublicPlayerState& state);

    struct Pass {
        bool IsPending = false;
        Date ExpirationDate;  ///< UTC
        RECORD(Pass, IsPending, ExpirationDate)
    };
    /// The subscriptions.
    static std::vector<Pass> GetPasses(const SsaPublicPlayerState& state);

    /// A copy of a saved item, or nothing. Raises an error when it can't be read.
    template <class T>
    static std::optional<T> GetObject(const SsaPublicPlayerState& state, const std::string& suffix = "") {
        const auto item = state.find(T::SaveName + suffix);
        if (item == state.end()) return std::nullopt;
        T object;
        ReadJson(item->second, object);
        if constexpr (std::derived_from<T, IStorageOnLoadCallback>) object.OnLoad();
        return object;
    }
};
