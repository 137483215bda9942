// Units and their replies as they travel over the network.
#include <rapidjson/stringbuffer.h>
#include <rapidjson/writer.h>

#include "engine/json/fields.h"
#include "service/unit.h"

namespace service {
namespace {

// The structs here are the form of the text. The functions below copy between them and Unit, Call
// and Reply, so those need no field lists of their own.
struct CallJson {
    std::string operation;
    Arguments arguments;
    FIELDS(operation, arguments)
};
struct UnitJson {
    std::string token, session;
    int64_t number = 0;
    std::vector<CallJson> calls;
    FIELDS(token, session, number, calls)
};
// body is the reply's JSON written out as a string within the JSON, so it is parsed in a second
// step: {"a":1} travels as "{\"a\":1}".
struct ReplyJson {
    bool success = false;
    std::string status, error, message, rowId, body;
    FIELDS(success, status, error, message, rowId, body)
};
struct RepliesJson {
    std::vector<ReplyJson> replies;
    FIELDS(replies)
};

/// Without recursion: the text comes from outside, and may be nested deeper than the stack.
constexpr unsigned parseFlags = rapidjson::kParseIterativeFlag | rapidjson::kParseFullPrecisionFlag;

// Gives false for broken syntax, for a top level that is not an object, and for any problem the
// field reader notes. The record may be partly filled by then, so the callers drop it.
template <class Record> bool read(const std::string& text, Record& record) {
    rapidjson::Document json;
    if (json.Parse<parseFlags>(text).HasParseError() || !json.IsObject()) return false;
    std::vector<std::string> problems;
    engine::JsonReader reader(json, &problems);
    record.fields(reader);
    return problems.empty();
}

}  // namespace

std::string writeUnit(const Unit& unit) {
    UnitJson json{unit.token, unit.session, unit.number};
    for (const Call& call : unit.calls) json.calls.push_back({call.operation, call.arguments});
    return engine::writeJson(json);
}

std::optional<Unit> readUnit(const std::string& text) {
    constexpr size_t mostCalls = 200;
    UnitJson json;
    // Without a session, answer() could not tell a unit sent again from a new one, so a unit from
    // the network must have one. It must also hold between 1 and 200 calls.
    if (!read(text, json) || json.session.empty() || json.calls.empty() || json.calls.size() > mostCalls) return {};
    // The values go by position: Unit has its calls second, where UnitJson has them last. They are
    // filled in below.
    Unit unit{json.token, {}, json.session, json.number};
    for (CallJson& call : json.calls) unit.calls.push_back({std::move(call.operation), std::move(call.arguments)});
    return unit;
}

std::string writeReplies(const std::vector<Reply>& replies) {
    RepliesJson json;
    for (const Reply& reply : replies) {
        rapidjson::StringBuffer body;
        rapidjson::Writer writer(body);
        // A reply without any JSON is a null document. It is written as "null", which readReplies
        // parses back to the same.
        reply.json.Accept(writer);
        json.replies.push_back(
            {reply.success, reply.status, reply.error, reply.message, reply.rowId, body.GetString()});
    }
    return engine::writeJson(json);
}

std::optional<std::vector<Reply>> readReplies(const std::string& text) {
    RepliesJson json;
    if (!read(text, json)) return {};
    std::vector<Reply> replies;
    for (const ReplyJson& one : json.replies) {
        replies.push_back({one.success, one.status, one.error, one.message, one.rowId});
        // Replies belong to calls by position, so one unreadable body makes the whole list void
        // instead of leaving a gap.
        if (replies.back().json.Parse<parseFlags>(one.body).HasParseError()) return {};
    }
    return replies;
}

}  // namespace service
