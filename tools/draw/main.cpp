// Draws all pictures of the game and packs them into pages:  draw FOLDER
// One alone, to look at it:                                  draw --show NAME FILE.png
// All ships beside each other:                               draw --fleet FILE.png
#include <exception>
#include <iostream>

#include "tools/draw/Drawing.h"
#include "tools/draw/Fleet.h"
#include "tools/draw/Pages.h"
#include "tools/draw/Pictures.h"

namespace varnholt::draw {
namespace {

void Show(const std::string& name, const std::filesystem::path& file) {
  for (const Picture& picture : AllPictures())
    if (picture.name == name) return Drawing(picture).Paint().Save(file);
  throw std::runtime_error("there is no picture \"" + name + "\"");
}

}  // namespace
}  // namespace varnholt::draw

int main(int count, char** arguments) {
  const std::vector<std::string> words(arguments + 1, arguments + count);
  try {
    if (words.size() == 3 && words[0] == "--show") {
      varnholt::draw::Show(words[1], words[2]);
    } else if (words.size() == 2 && words[0] == "--fleet") {
      varnholt::draw::Drawing(varnholt::draw::Fleet()).Paint().Save(words[1]);
    } else if (words.size() == 1) {
      varnholt::draw::WritePages(varnholt::draw::AllPictures(), words[0]);
    } else {
      std::cerr << "Usage: draw FOLDER, or draw --show NAME FILE.png, or draw --fleet FILE.png\n";
      return 2;
    }
  } catch (const std::exception& error) {
    std::cerr << "The pictures can't be drawn: " << error.what() << '\n';
    return 1;
  }
}
