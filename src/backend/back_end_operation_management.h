#pragma once
#include "backend/sub_client.h"
#include "engine/json/record.h"

struct BackEndNoticeData {
    std::string content, postingDate, imageKey, inDate, uuid, linkUrl, isPublic, linkButtonName, author, title;
    FIELDS(content, postingDate, imageKey, inDate, uuid, linkUrl, isPublic, linkButtonName, author, title)
};

/// The operator's notices, the newest first.
class BackEndOperationManagement : public SubClient {
  public:
    std::vector<BackEndNoticeData> notices;

    /// Calls back after the first page; the second page is appended when it arrives.
    void NoticeList(int limit, int nextPageLimit, Then<> success = {}, Then<> failed = {});
    void NoticeList22() { NoticeList(10, 0); }

  private:
    void addPageAfter(const std::string& lastKey, int limit);
};
