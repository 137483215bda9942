// The hub's own ways to the operations of its sub-clients.
#include "backend/back_end_authentication.h"
#include "backend/back_end_federation_auth.h"
#include "backend/back_end_manager.h"
#include "backend/back_end_nick_name.h"
#include "engine/base/log.h"

void BackEndManager::UpdateNickName(const std::string& name, Then<> success, Then<> failed) {
    // Here BackEndNickName is the hub's member of that name, not the class.
    BackEndNickName->UpdateNickName(name, success, failed);
}

void BackEndManager::UpdateRandomNickName(Then<> success, Then<> failed) {
    engine::log("UpdateRandomNickName");
    // The name is whatever surroundings_.uniqueId() gives; nothing is drawn by chance here. Before
    // initialization the call ends after the log line, and neither success nor failed is run.
    if (Initialized()) UpdateNickName(surroundings_.uniqueId(), success, failed);
}

void BackEndManager::CustomLogin(const std::string& id, const std::string& password, Then<> success, Then<> failed) {
    BackEndAuth->CustomLogin(id, password, success, failed);
}

void BackEndManager::CustomSignUp(const std::string& id, const std::string& password, Then<> success) {
    BackEndAuth->CustomSignUp(id, password, success);
}

void BackEndManager::TokenLogin(Then<> success, Then<> failed) { BackEndAuth->BackendTokenLogin(success, failed); }

void BackEndManager::FederationLogin() {
    // Does nothing before initialization. The caller learns no result, since an empty callback is
    // passed on.
    if (Initialized()) BackEndFederation->GoogleAuthorizeFederation({});
}

void BackEndManager::ChangeCustomToFederation(EFederationType type, Then<bool> done) {
    // Only Google is handled. For another type done is never called, so a caller must not wait for
    // it.
    if (type == EFederationType::Google) BackEndFederation->ChangeCustomToFederation(type, done);
}
