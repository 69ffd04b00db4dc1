/*
 * Builds the fields in a fixed order: client version, own members, the token if the request has
 * one, and the request id last.
 */
#include "game/Protocol/ClientRequest.h"

#include "game/Protocol/ProtocolUtils.h"

RequestFields RequestBase::GetFields() const {
    RequestFields fields;
    fields.Texts.emplace_back("_clientVersion", ProtocolUtils::GetVersion());
    AddOwnFields(fields);
    AddToken(fields);
    fields.Texts.emplace_back("_reqId", _reqId);
    return fields;
}
