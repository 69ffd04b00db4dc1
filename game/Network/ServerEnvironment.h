#pragma once

/// The studio's server environments: three for its own work, and one for players.
enum class ServerEnvironmentName { dev = 0, test = 1, rc = 2, prod = 3 };

/// Every build talks to the players' servers; choosing others has no effect.
class ServerEnvironment {
public:
    static ::ServerEnvironmentName ServerEnvironmentName() { return ::ServerEnvironmentName::prod; }
    static void ServerEnvironmentName(::ServerEnvironmentName) {}
    static const char* ServerEnvironmentNameString() { return "PROD"; }
    static bool IsCodeEnvironment() { return false; }
    static void IsCodeEnvironment(bool) {}
    static const char* GetDisplayName() { return "Prod"; }
};
