#pragma once
#include <memory>

#include "packages/harbourserver/HarbourLedger.h"
#include "packages/harbourserver/HttpServer.h"

namespace varnholt {

// The server behind the game: accounts, savegames, and what the game reports. The game brings one for its own
// player; the same one can stand alone and serve many.
class HarbourServer final : private IHttpHandler {
 public:
  struct Settings {
    std::filesystem::path Folder;  // where it keeps its data
    std::string ApiKey;            // whoever doesn't send it as "Authorization" is sent away
    std::string Address = "127.0.0.1";
    std::uint16_t Port = 0;      // any free one
    std::string Country = "XX";  // where its players are; XX: nobody knows
  };
  // It is there when this returns. Its data is opened by the first request that needs it, and again by the
  // next one when that failed.
  explicit HarbourServer(Settings settings);
  std::uint16_t Port() const { return _http.Port(); }
  std::string Url() const;

  // For tests: hears each request before it is answered, and may answer in its place. In the server's thread.
  using Stranger = std::function<std::optional<HttpAnswer>(const HttpRequest& request)>;
  void LetAnswer(Stranger stranger);

 private:
  // What stands in the places of a path that differ, such as the game and the player.
  using Places = std::vector<std::string>;
  struct Route;
  static const Route kRoutes[];

  Welcome Receive(const HttpRequest& head) override;
  HttpAnswer Answer(const HttpRequest& request) override;
  HarbourLedger& Ledger();

  HttpAnswer PostPlayer(const HttpRequest& request, const Places& places);
  HttpAnswer PostAccount(const HttpRequest& request, const Places& places);
  HttpAnswer PostSwitch(const HttpRequest& request, const Places& places);
  HttpAnswer HeadSavegame(const HttpRequest& request, const Places& places);
  HttpAnswer GetSavegame(const HttpRequest& request, const Places& places);
  HttpAnswer PutSavegame(const HttpRequest& request, const Places& places);
  HttpAnswer GetEventsConfig(const HttpRequest& request, const Places& places);
  HttpAnswer PostEvents(const HttpRequest& request, const Places& places);
  HttpAnswer GetCountry(const HttpRequest& request, const Places& places);

  const Settings _settings;
  std::unique_ptr<HarbourLedger> _ledger;
  bool _isSuspect = false;  // damage has been seen in its data
  std::mutex _strangersTurn;
  Stranger _stranger;
  HttpServer _http;  // last, as it uses the others
};

}  // namespace varnholt
