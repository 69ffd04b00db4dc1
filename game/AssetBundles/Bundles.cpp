/*
 * Chooses the popup and its text keys by the kind of error; kinds other than network and disk
 * storage share the general popup.
 */
#include "game/AssetBundles/Bundles.h"

Task<> Bundles::ShowBundlesErrorPopup(BundlesLoadingError error, bool retry) {
    ContentMessage message{.SubType = "BundlesErrorPopup", .Header = "error_title", .Body = "error_desc"};
    if (error == BundlesLoadingError::Network) {
        message = {.SubType = "BundlesNetworkErrorPopup", .Header = "title_warning", .Body = "txt_connection_error"};
    } else if (error == BundlesLoadingError::DiskStorage) {
        message = {.SubType = "BundlesDiskStorageErrorPopup",
                   .Header = "title_warning_storage",
                   .Body = "txt_not_enough_storage"};
    }
    // Set after the choice, because assigning a whole new message above would reset the button.
    message.Yes.Text = retry ? "error_retry" : "btn_continue";
    return ContentMessage::Show(std::move(message));
}
