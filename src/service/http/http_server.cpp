/*
 * Answers units over HTTP. A request passes the pre-routing check, then its body is read within
 * limits and parsed, the unit is answered, and the replies are written back. The library serves
 * connections on many threads, but they share one Context, so a mutex lets only one unit be
 * answered at a time. The constructor returns once the listener runs; the destructor stops and
 * joins it.
 */
#include "service/http/http_server.h"

#include <httplib.h>

#include "service/context.h"
#include "service/unit.h"

namespace service {
namespace {

// The silence limit alone would let a client send one byte every four seconds without end; the ten
// seconds bound the whole body.
constexpr size_t largestRequest = 4 << 20;
constexpr auto longestRequest = std::chrono::seconds(10);
constexpr time_t longestSilence = 5;

// The connection is closed because part of the body may be unread, and would otherwise be taken
// for the next request. The body holds a single failure, from which the client makes one for each
// of its calls.
void refuse(httplib::Response& response, int status, const char* error) {
    response.status = status;
    response.set_header("Connection", "close");
    response.set_content(writeReplies(failures(1, std::to_string(status), error)), "application/json");
}

/// The library's own limit does not hold for chunked or compressed bodies.
std::optional<std::string> readBody(const httplib::ContentReader& reader) {
    const auto deadline = std::chrono::steady_clock::now() + longestRequest;
    std::string body;
    // Returning false makes the library stop reading, and whole is then false. The size is checked
    // after appending, so the body may exceed the limit by one piece before it is given up.
    const bool whole = reader([&](const char* data, size_t size) {
        body.append(data, size);
        return body.size() <= largestRequest && std::chrono::steady_clock::now() < deadline;
    });
    return whole ? std::optional(std::move(body)) : std::nullopt;
}

std::unique_ptr<httplib::Server> makeServer(const ServerSettings& settings) {
    if (settings.certificate.empty() && settings.key.empty()) {
        if (isLoopback(settings.host)) return std::make_unique<httplib::Server>();
        throw std::runtime_error("a host other than 127.0.0.1 needs a certificate and its key");
    }
    auto server = std::make_unique<httplib::SSLServer>(settings.certificate.c_str(), settings.key.c_str());
    if (!server->is_valid()) throw std::runtime_error("the certificate or its key cannot be read");
    return server;
}

}  // namespace

// The order of the members matters: context refers to store, so store must be made before it and
// destroyed after it.
struct HttpServer::Inside {
    LocalSettings store;
    std::unique_ptr<httplib::Server> server;
    Context context{store};
    std::mutex oneAtATime;
    int socket = -1;
    std::thread listener;

    void serve(httplib::Response& response, const httplib::ContentReader& reader) {
        const auto body = readBody(reader);
        if (!body) return refuse(response, 413, "RequestTooLargeException");
        const auto unit = readUnit(*body);
        if (!unit) return refuse(response, 400, "MalformedRequestException");
        // Held only for the answer. Reading and writing stay outside, so a slow connection does
        // not hold up the other players.
        std::unique_lock lock(oneAtATime);
        const std::vector<Reply> replies = answer(context, *unit);
        lock.unlock();
        response.set_content(writeReplies(replies), "application/json");
    }
};

HttpServer::HttpServer(LocalSettings store, const ServerSettings& settings)
    : in_(new Inside{std::move(store), makeServer(settings)}) {
    httplib::Server& server = *in_->server;
    server.new_task_queue = [workers = settings.workers] { return new httplib::ThreadPool(size_t(workers)); };
    // A connection that is silent for five seconds is closed. The game's client meets that with a
    // second try at once.
    server.set_keep_alive_max_count(100'000).set_keep_alive_timeout(longestSilence).set_tcp_nodelay(true);
    server.set_read_timeout(longestSilence).set_write_timeout(longestSilence).set_payload_max_length(largestRequest);
    // Runs while the library binds, and notes the socket for the listen call below. SO_REUSEADDR
    // lets a restarted server take its port again while old connections are still winding down.
    server.set_socket_options([this](int socket) {
        const int on = 1;
        setsockopt(in_->socket = socket, SOL_SOCKET, SO_REUSEADDR, &on, sizeof on);
    });
    // Before any body is read. A web page cannot send this content type to another origin without asking first.
    server.set_pre_routing_handler([](const httplib::Request& request, httplib::Response& response) {
        if (request.method == "POST" && request.path == "/unit" &&
            request.get_header_value("Content-Type") == "application/json")
            return httplib::Server::HandlerResponse::Unhandled;
        refuse(response, 404, "NotFoundException");
        return httplib::Server::HandlerResponse::Handled;
    });
    server.Post("/unit", [this](const httplib::Request&, httplib::Response& response,
                                const httplib::ContentReader& reader) { in_->serve(response, reader); });

    // With port 0 the system chooses, and the address must carry its choice: if it picks 50123,
    // address_ ends in ":50123". Both ways of binding report failure as -1.
    int port = settings.port;
    if (!port) port = server.bind_to_any_port(settings.host);
    else if (!server.bind_to_port(settings.host, port)) port = -1;
    if (port < 0) throw std::runtime_error("cannot listen on " + settings.host + ':' + std::to_string(settings.port));
    listen(in_->socket, SOMAXCONN);  // the library is built with a backlog of five
    address_ = (settings.key.empty() ? "http://" : "https://") + settings.host + ':' + std::to_string(port);

    in_->listener = std::thread([&server] { server.listen_after_bind(); });
    while (!server.is_running()) std::this_thread::yield();  // a stop before that would be missed
}

HttpServer::~HttpServer() {
    // The join comes before in_ is destroyed, because the listener and its handlers still use it.
    in_->server->stop();
    in_->listener.join();
}

}  // namespace service
