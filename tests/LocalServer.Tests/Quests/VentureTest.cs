namespace LocalServer.Tests.Quests;

/// <summary>A rich player at the server, for the modes that start on the world map.</summary>
public abstract class VentureTest : IAsyncLifetime
{
    private protected TestServer Server { get; } = new();

    private protected TestPlayer Player { get; private set; } = null!;

    public async ValueTask InitializeAsync()
    {
        Player = await TestPlayer.JoinRich(Server);
    }

    public async ValueTask DisposeAsync()
    {
        await Server.DisposeAsync();
        GC.SuppressFinalize(this);
    }

    protected int Held(int item) => Player.Now.Section<Backpack>()[item];

    protected void Hold(int item, int count) => Player.Change(player =>
    {
        player.Pay(Goods.Item(item, player.Section<Backpack>()[item]));
        player.Give(Goods.Item(item, count));
    });

    protected async Task<JsonObject> Ask(string action, params (string Name, object Value)[] parameters)
    {
        var reply = await Player.Client.Post(action, parameters);
        Assert.True((bool)reply["success"]!, $"{action}: {reply["code"]}");
        return reply;
    }
}
