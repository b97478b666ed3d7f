using System.Text.Json.Nodes;
using Host;
using LocalServer;
using LocalServer.Players;

namespace Tools;

/// <summary>The running game with a signed-in player, against a local server of its own.</summary>
internal static class PlayedGame
{
    /// <summary>Starts the game and waits for the home screen. New players go there without the tutorial.</summary>
    /// <param name="moment">A moment of the realm that they come in at.</param>
    public static GameHost AtHome(int width, int height, StartingState player, string? moment = null)
    {
        var time = new HandTime(new DateTimeOffset(2030, 5, 1, 12, 0, 0, TimeSpan.Zero), TimeZoneInfo.Utc);
        var server = new GameServer(new ServerOptions { Clock = time.Provider, Seed = 1 });
        var link = new LocalLink(server);
        if (moment == null)
            server.Trouble.SignInAs = player;
        else
            link.Reach(moment, player);
        // The event centre would open over the home screen.
        server.Trouble.Change("GameService.getEventCenterInfo", reply => reply["EventItems"] = new JsonArray(), times: 1);
        var host = new GameHost(new HostOptions { Width = width, Height = height, Time = time, Server = link });
        FTEProxy.enableFTE = player != StartingState.New;
        host.StartGame(isPrivacyAgreed: true);
        host.WaitForHome();
        return host;
    }
}
