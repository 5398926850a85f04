/*
 * Shapes text with HarfBuzz and draws single glyphs with FreeType, out of the same two font files.
 * Shape turns UTF-8 into glyph numbers and positions in em; Draw takes such a number back, with a
 * pixel size, and returns a grey mask. The top bit of the number carries the choice of font from
 * one to the other. Both are const yet work on the library's shared buffer, faces and stroker, so
 * calls must not overlap.
 */
#include "engine/text/Typeface.h"

#include <ft2build.h>
#include FT_FREETYPE_H
#include FT_GLYPH_H
#include FT_STROKER_H
#include <hb.h>
#include <stdexcept>

namespace varnholt {

namespace {

constexpr std::uint32_t kNarrow = 1u << 31;  // marks the glyphs of the narrow font
constexpr float kSpareBesideFour = 0.04f;    // em: the usual font leaves its 4 too much room

}  // namespace

struct Typeface::Font {
  FT_Face face = nullptr;
  hb_font_t* shaper = nullptr;
  float em = 1, blank = 0;
  hb_codepoint_t four = 0;
};

struct Typeface::Library {
  FT_Library freetype = nullptr;
  FT_Stroker stroker = nullptr;
  hb_buffer_t* buffer = hb_buffer_create();
  Font usual, narrow;

  void Open(const std::filesystem::path& file, Font& font) {
    if (FT_New_Face(freetype, file.c_str(), 0, &font.face))
      throw std::runtime_error("The typeface " + file.string() +
                               " can't be read. The packages fonts-quicksand and fonts-dosis bring what the "
                               "game is written in.");
    hb_blob_t* blob = hb_blob_create_from_file(file.c_str());
    hb_face_t* face = hb_face_create(blob, 0);
    font.shaper = hb_font_create(face);
    font.em = static_cast<float>(hb_face_get_upem(face));
    hb_font_get_nominal_glyph(font.shaper, '4', &font.four);
    // The shaper holds its own reference to the face, and the face one to the blob, so both can be
    // let go here.
    hb_face_destroy(face);
    hb_blob_destroy(blob);
  }
  // Also runs when the constructor throws halfway: what was not opened yet is null, which these
  // calls accept. FreeType itself goes last, as the faces and the stroker belong to it.
  ~Library() {
    hb_buffer_destroy(buffer);
    for (const Font& font : {usual, narrow}) {
      hb_font_destroy(font.shaper);
      FT_Done_Face(font.face);
    }
    FT_Stroker_Done(stroker);
    FT_Done_FreeType(freetype);
  }
};

Typeface::Typeface(const std::filesystem::path& file, const std::filesystem::path& narrowFile)
    : _library(new Library) {
  if (FT_Init_FreeType(&_library->freetype) || FT_Stroker_New(_library->freetype, &_library->stroker))
    throw std::runtime_error("Letters can't be drawn");
  _library->Open(file, _library->usual);
  _library->Open(narrowFile, _library->narrow);
  std::vector<Letter> letters;
  // Has to follow Open, as it needs the shaper. The letters themselves are thrown away.
  _library->usual.blank = Shape(" ", false, letters);
  _library->narrow.blank = Shape(" ", true, letters);
}

Typeface::~Typeface() = default;

float Typeface::Blank(bool narrow) const { return narrow ? _library->narrow.blank : _library->usual.blank; }

float Typeface::Shape(std::string_view text, bool narrow, std::vector<Letter>& letters) const {
  const Font& font = narrow ? _library->narrow : _library->usual;
  hb_buffer_t* buffer = _library->buffer;
  hb_buffer_clear_contents(buffer);
  hb_buffer_add_utf8(buffer, text.data(), static_cast<int>(text.size()), 0, -1);
  hb_buffer_guess_segment_properties(buffer);
  hb_shape(font.shaper, buffer, nullptr, 0);
  unsigned count = 0;
  const hb_glyph_info_t* glyphs = hb_buffer_get_glyph_infos(buffer, &count);
  const hb_glyph_position_t* places = hb_buffer_get_glyph_positions(buffer, &count);
  float at = 0;
  for (unsigned i = 0; i < count; ++i) {
    // After shaping, `codepoint` is a glyph number and no longer a character, hence the comparison
    // with `four`. The 4 moves left by 0.04 and its advance loses 0.08, so 0.6 becomes 0.52.
    const float spare = !narrow && glyphs[i].codepoint == font.four ? kSpareBesideFour : 0;
    letters.push_back({glyphs[i].codepoint | (narrow ? kNarrow : 0),
                       at + static_cast<float>(places[i].x_offset) / font.em - spare});
    at += static_cast<float>(places[i].x_advance) / font.em - 2 * spare;
  }
  return at;
}

Typeface::Mask Typeface::Draw(std::uint32_t glyph, float pixelsPerEm, float grown) const {
  constexpr float kSixtyFourths = 64;
  const FT_Face face = glyph & kNarrow ? _library->narrow.face : _library->usual.face;
  // At 72 dpi a point is a pixel, and sizes count in 64ths: 40 pixels per em are 2560.
  FT_Set_Char_Size(face, static_cast<FT_F26Dot6>(pixelsPerEm * kSixtyFourths), 0, 72, 72);
  Mask mask;
  FT_Glyph outline = nullptr;
  if (FT_Load_Glyph(face, glyph & ~kNarrow, FT_LOAD_NO_HINTING | FT_LOAD_NO_BITMAP) ||
      FT_Get_Glyph(face->glyph, &outline))
    return mask;
  if (grown > 0) {
    FT_Stroker_Set(_library->stroker, static_cast<FT_Fixed>(grown * pixelsPerEm * kSixtyFourths),
                   FT_STROKER_LINECAP_ROUND, FT_STROKER_LINEJOIN_ROUND, 0);
    // Replaces the glyph by its outer border alone, which fills to a solid, larger letter and not
    // a hollow ring.
    FT_Glyph_StrokeBorder(&outline, _library->stroker, 0, 1);
  }
  // On success the bitmap takes the glyph's place, on failure the glyph stays; `outline` is what
  // has to be freed either way.
  if (!FT_Glyph_To_Bitmap(&outline, FT_RENDER_MODE_NORMAL, nullptr, 1)) {
    const auto* drawn = reinterpret_cast<FT_BitmapGlyph>(outline);
    const FT_Bitmap& bitmap = drawn->bitmap;
    mask.width = static_cast<std::int32_t>(bitmap.width);
    mask.height = static_cast<std::int32_t>(bitmap.rows);
    mask.left = drawn->left;
    mask.top = drawn->top;
    for (unsigned row = 0; row < bitmap.rows; ++row) {
      // The pitch can be larger than the width, so the rows are copied one by one and the mask has
      // no padding.
      const std::uint8_t* line = bitmap.buffer + static_cast<std::ptrdiff_t>(row) * bitmap.pitch;
      mask.alpha.insert(mask.alpha.end(), line, line + bitmap.width);
    }
  }
  FT_Done_Glyph(outline);
  return mask;
}

}  // namespace varnholt
