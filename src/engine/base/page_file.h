#pragma once
// The pixels of an atlas page on disk: RGBA with premultiplied alpha, compressed with zstd in independent chunks, so
// that several threads decode one page in a few milliseconds. A PNG of that size takes four frames.
#include <cstdint>
#include <span>
#include <string>
#include <string_view>

namespace engine {

std::string encodePage(std::span<const uint8_t> pixels);
/// False when the file is damaged or does not hold exactly that many bytes.
bool decodePage(std::string_view file, std::span<uint8_t> pixels);

}  // namespace engine
