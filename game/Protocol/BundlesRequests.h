#pragma once

#include "game/Protocol/ClientRequest.h"

/// One version of a bundle.
struct BmaDtoClientBundleInfo {
    std::string platform;
    std::string bundleId;
    std::optional<std::string> hash;
    RECORD(BmaDtoClientBundleInfo, platform, bundleId, hash)
};

struct BmaDtoClientBundlesInfo {
    std::vector<BmaDtoClientBundleInfo> bundles;
    RECORD(BmaDtoClientBundlesInfo, bundles)
};

/// The published version of a bundle, and its address.
struct BmaDtoServer2ClientBundle {
    BmaDtoClientBundleInfo bundle;
    std::string urlSuffix;
    RECORD(BmaDtoServer2ClientBundle, bundle, urlSuffix)

    const std::string& id() const { return bundle.bundleId; }
};

struct BmaDtoServer2ClientBundles {
    std::vector<BmaDtoServer2ClientBundle> bundleList;
    RECORD(BmaDtoServer2ClientBundles, bundleList)
};

/// Asks for the current versions of many bundles at once. The answer leaves out bundles that aren't published.
struct GetChangedPublishedBundlesRequest : ClientRequest<BmaDtoServer2ClientBundles> {
    BmaDtoClientBundlesInfo clientBundles;
    std::optional<bool> doNotFailOnMissingBundle;
    REQUEST(GetChangedPublishedBundlesRequest, Bundles, "public/getChangedPublishedBundles", clientBundles,
            doNotFailOnMissingBundle)
};
