/*
 * Packs pixels into zstd frames of at most chunkBytes input each, laid end to end without a table,
 * and unpacks them on several threads. Because every chunk but the last is full, a frame's index
 * alone tells where its pixels belong.
 */
#include "engine/base/page_file.h"

#include <atomic>
#include <thread>
#include <vector>

#include <zstd.h>

namespace engine {

static constexpr size_t chunkBytes = 1 << 20;

std::string encodePage(std::span<const uint8_t> pixels) {
    constexpr int level = 9;
    std::string file, chunk(ZSTD_compressBound(chunkBytes), 0);
    for (size_t at = 0; at < pixels.size(); at += chunkBytes) {
        const size_t bytes = std::min(chunkBytes, pixels.size() - at);
        file.append(chunk, 0, ZSTD_compress(chunk.data(), chunk.size(), &pixels[at], bytes, level));
    }
    return file;
}

bool decodePage(std::string_view file, std::span<uint8_t> pixels) {
    std::vector<std::string_view> chunks;
    while (!file.empty()) {
        // The frames are found one after another by their compressed size; data that does not
        // parse as a frame ends the decoding.
        const size_t size = ZSTD_findFrameCompressedSize(file.data(), file.size());
        if (ZSTD_isError(size)) return false;
        chunks.push_back(file.substr(0, size));
        file.remove_prefix(size);
    }
    // The division rounds up: 2.5 MiB of pixels need 3 chunks. This also keeps every offset
    // computed below inside the buffer.
    if (chunks.size() != (pixels.size() + chunkBytes - 1) / chunkBytes) return false;

    std::atomic<size_t> next = 0;
    std::atomic<bool> good = true;
    auto work = [&] {
        // The shared counter hands each index to one thread, so no two threads write the same
        // pixels.
        for (size_t i; (i = next++) < chunks.size();) {
            const size_t at = i * chunkBytes, bytes = std::min(chunkBytes, pixels.size() - at);
            if (ZSTD_decompress(&pixels[at], bytes, chunks[i].data(), chunks[i].size()) != bytes) good = false;
        }
    };
    std::vector<std::jthread> workers;
    // At most three helpers, as the calling thread works too; a single chunk starts none.
    for (size_t i = 1; i < std::min<size_t>(chunks.size(), 4); i++) workers.emplace_back(work);
    work();
    // Destroying the jthreads joins them, which must happen before the result is read and the
    // locals they use go away.
    workers.clear();
    return good;
}

}  // namespace engine
