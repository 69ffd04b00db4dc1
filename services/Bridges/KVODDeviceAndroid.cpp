/*
 * Opens the app's own page in the system settings through the Java device module, starting from
 * the current activity.
 */
#include "services/Bridges/KVODDeviceAndroid.h"

#include "services/Bridges/KVODHelper.h"
#include "services/Java/Packages.h"

void KVODDeviceAndroid::OpenSystemSettings() {
    Java::Call(Java::CallStatic<Java::Object>(KVODClass("KVODDevice"), "getInstance"), "openApplicationDetailsSettings",
               KVODHelper::getCurrentActivity());
}
