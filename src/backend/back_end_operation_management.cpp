/*
 * Fetches notices in at most two pages. NoticeList replaces notices with the first page and, if a
 * second is wanted and the reply carries a lastKey, has addPageAfter append it. The success
 * callback does not wait for that second page.
 */
#include "backend/back_end_operation_management.h"

#include "backend/records.h"
#include "engine/base/log.h"

void BackEndOperationManagement::NoticeList(int limit, int nextPageLimit, Then<> success, Then<> failed) {
    const std::string most = std::to_string(limit);
    auto read = [=, this](const service::Reply& reply) {
        engine::log("Success NoticeList limit : " + most);
        notices = cellRecords<BackEndNoticeData>(reply);
        // With a nextPageLimit of 0, as NoticeList22 passes, or with an empty lastKey, the first
        // page is all there is.
        if (nextPageLimit > 0 && !reply.text("lastKey").empty()) addPageAfter(reply.text("lastKey"), nextPageLimit);
        success();
    };
    request(operations::NoticeList, {{"limit", most}}, read, [=](auto&) {
        engine::log("Failed NoticeList limit : " + most);
        failed();
    });
}

void BackEndOperationManagement::addPageAfter(const std::string& lastKey, int limit) {
    const std::string most = std::to_string(limit);
    auto read = [=, this](const service::Reply& reply) {
        engine::log("Success NoticeList limit2 : " + most);
        std::ranges::move(cellRecords<BackEndNoticeData>(reply), std::back_inserter(notices));
    };
    // A failed second page is only logged: the first page stays in notices and the caller is not
    // told.
    request(operations::NoticeList, {{"limit", most}, {"after", lastKey}}, read,
            [=](auto&) { engine::log("Failed NoticeList limit2 : " + most); });
}
