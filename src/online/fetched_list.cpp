/*
 * Switches a fetched list between loading, notice and content, showing the notice text while
 * loading too.
 */
#include "online/fetched_list.h"

#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/text.h"

COMPONENT(FetchedList);

void FetchedList::parts(engine::Binder& b) {
    b("Loading", loading_);
    b("Notice", notice_);
    b("List", list_);
}

void FetchedList::showLoading(const std::string& text) {
    // Must come first, because showNotice hides the loading sign.
    showNotice(text);
    loading_->show();
}

void FetchedList::showNotice(const std::string& text, const std::string& errorCode) {
    // The error code is appended untranslated on its own line.
    notice_->setText(ownText(text) + (errorCode.empty() ? "" : "\n" + errorCode));
    notice_->node().show();
    loading_->hide();
    list_->hide();
}

void FetchedList::showList() {
    notice_->node().hide();
    loading_->hide();
    list_->show();
}
