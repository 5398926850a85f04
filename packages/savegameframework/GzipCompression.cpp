#include "packages/savegameframework/GzipCompression.h"

#include <cstdint>
#include <stdexcept>
#include <zlib.h>

#include "packages/savegameframework/Base64.h"

namespace varnholt {
namespace {

constexpr std::size_t kLengthBytes = 4;
constexpr int kGzip = 15 + 16;  // largest window, with a gzip header

Bytef* Bytes(const char* text) { return reinterpret_cast<Bytef*>(const_cast<char*>(text)); }

}  // namespace

std::string GzipCompression::Compress(std::string_view content) {
  if (content.empty()) return {};
  z_stream stream{};
  if (deflateInit2(&stream, Z_DEFAULT_COMPRESSION, Z_DEFLATED, kGzip, 8, Z_DEFAULT_STRATEGY) != Z_OK)
    throw std::runtime_error("no memory to compress the savegame");
  std::string block(kLengthBytes + deflateBound(&stream, content.size()), '\0');
  for (std::size_t i = 0; i < kLengthBytes; ++i) block[i] = static_cast<char>(content.size() >> 8 * i);
  stream.next_in = Bytes(content.data());
  stream.avail_in = static_cast<uInt>(content.size());
  stream.next_out = Bytes(block.data()) + kLengthBytes;
  stream.avail_out = static_cast<uInt>(block.size() - kLengthBytes);
  deflate(&stream, Z_FINISH);  // the bound was large enough
  block.resize(kLengthBytes + stream.total_out);
  deflateEnd(&stream);
  return ToBase64(block);
}

std::string GzipCompression::Decompress(std::string_view content) {
  if (content.empty()) return {};
  const std::string block = FromBase64(content);
  if (block.size() < kLengthBytes) throw std::invalid_argument("the compressed savegame is cut off");
  std::size_t length = 0;
  for (std::size_t i = 0; i < kLengthBytes; ++i)
    length |= static_cast<std::size_t>(static_cast<unsigned char>(block[i])) << 8 * i;
  if (length > kLargestSavegame)
    throw std::invalid_argument("the compressed savegame claims an impossible length");

  z_stream stream{};
  if (inflateInit2(&stream, kGzip) != Z_OK) throw std::runtime_error("no memory to unpack the savegame");
  std::string text(length, '\0');
  stream.next_in = Bytes(block.data()) + kLengthBytes;
  stream.avail_in = static_cast<uInt>(block.size() - kLengthBytes);
  stream.next_out = Bytes(text.data());
  stream.avail_out = static_cast<uInt>(length);
  // What the stream does not deliver stays zero, and the text is then refused as no JSON.
  const int result = inflate(&stream, Z_FINISH);
  inflateEnd(&stream);
  if (result == Z_DATA_ERROR || result == Z_NEED_DICT || result == Z_MEM_ERROR)
    throw std::invalid_argument("the compressed savegame is damaged");
  return text;
}

}  // namespace varnholt
