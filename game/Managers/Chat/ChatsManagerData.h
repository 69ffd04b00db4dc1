#pragma once

#include "game/Managers/Chat/ChatData.h"
#include "game/Storage/IStorage.h"

/// These two are saved under other names than their members have.
template <>
struct JsonForm<ChatData> {
    static Json Write(const ChatData& chat);
    static void Append(std::string& text, const ChatData& chat);
    static void Read(const Json& json, ChatData& chat);
};
template <>
struct JsonForm<ChatPhotoData> {
    static Json Write(const ChatPhotoData& photo);
    static void Append(std::string& text, const ChatPhotoData& photo);
    static void Read(const Json& json, ChatPhotoData& photo);
};

template <>
void Fingerprint::Add(const ChatData& chat);
template <>
void Fingerprint::Add(const ChatPhotoData& photo);

/// All chats, by the ids of their characters.
struct ChatsManagerData {
    std::set<std::string> uniqueRelations;           ///< the characters with whom a level was reached
    std::set<std::string> uniqueCharacterCompleted;  ///< the characters whose story was completed
    OrderedMap<std::string, ChatData> chatStates;
    OrderedMap<std::string, ChatData> unmatchedStates;  ///< restored by a later match

    RECORD(ChatsManagerData, uniqueRelations, uniqueCharacterCompleted, chatStates, unmatchedStates)
    SAVE_ITEM("ChatsManagerData")
};
