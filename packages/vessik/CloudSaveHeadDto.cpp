#include "packages/vessik/CloudSaveHeadDto.h"

#include <charconv>

#include "packages/vessik/HeaderConstants.h"

namespace varnholt {
namespace {

std::string TextIn(const IWebRequestExecution::Headers& headers, const char* name) {
  const auto found = headers.find(name);
  return found == headers.end() ? "" : found->second;
}

std::int32_t NumberOr0(const std::string& text) {
  std::int32_t number = 0;
  const auto [stop, error] = std::from_chars(text.data(), text.data() + text.size(), number);
  return error == std::errc() && stop == text.data() + text.size() ? number : 0;
}

DateTime TimeOrNone(const std::string& text) {
  try {
    return DateTime::Parse(text);
  } catch (const std::invalid_argument&) {
    return {};
  }
}

}  // namespace

CloudSaveMetaDataDto CloudSaveMetaDataDto::From(const IWebRequestExecution::Headers& headers) {
  return {NumberOr0(TextIn(headers, HeaderConstants::HeaderSavegameVersion)),
          TimeOrNone(TextIn(headers, HeaderConstants::HeaderLastModifiedAt)),
          TextIn(headers, HeaderConstants::HeaderCheckSum), TextIn(headers, HeaderConstants::HeaderMetaData)};
}

CloudSaveHeadDto CloudSaveHeadDto::From(const RequestResult<EmptyPayload>& answer) {
  return {answer.ResponseCode == ResponseCodes::OK_200 || answer.ResponseCode == ResponseCodes::OK_201,
          CloudSaveMetaDataDto::From(answer.ResponseHeaders)};
}

}  // namespace varnholt
