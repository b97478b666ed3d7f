namespace LocalServer.Tests;

/// <summary>A signed-in player whom a test changes and reads without requests.</summary>
internal sealed class TestPlayer(TestServer server, TestClient client, int uid)
{
    public TestClient Client => client;

    public int Uid => uid;

    /// <summary>A copy of what is stored now.</summary>
    public Player Now => server.Game.Players.Look(uid)!;

    public static async Task<TestPlayer> Join(TestServer server, string device = "device")
    {
        var client = server.Client(device);
        return new TestPlayer(server, client, (int)(await client.SignIn())["uid"]!);
    }

    /// <summary>A player who has everything and is far in the game.</summary>
    public static Task<TestPlayer> JoinRich(TestServer server, string device = "device")
    {
        server.Game.Trouble.SignInAs = StartingState.Rich;
        return Join(server, device);
    }

    public void Change(Action<Player> change) => server.Game.Players.Change(uid, change);
}
