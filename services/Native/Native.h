#pragma once

#include <memory>

class LocalAttribution;
class LocalAuthentication;
class LocalConsent;
class LocalGdpr;
class LocalNotifications;
class LocalPublisher;

/// The phone's side of the publisher's services: the classes that the bridges call by name. A real phone has its own;
/// here the stand-ins do the work.
namespace Native {

void DefineCommon();
void DefinePublisher(const std::shared_ptr<LocalPublisher>& publisher);
void DefineAttribution(const std::shared_ptr<LocalAttribution>& attribution,
                       const std::shared_ptr<LocalPublisher>& publisher);
void DefineShowcase();
void DefineAgreement(const std::shared_ptr<LocalGdpr>& agreement);
void DefineConsent(const std::shared_ptr<LocalConsent>& consent);
/// The class has the name of its module: "KVODFacebook".
void DefineLogin(const char* className, const char* socialId, const std::shared_ptr<LocalAuthentication>& network);
/// Also defines the page of the system's settings on which notifications are allowed.
void DefineNotifications(const std::shared_ptr<LocalNotifications>& phone);

}  // namespace Native
