namespace LocalServer.Tests.Vip;

public abstract class VipTest : IAsyncDisposable
{
    private protected TestServer Server { get; } = new();

    public ValueTask DisposeAsync()
    {
        GC.SuppressFinalize(this);
        return Server.DisposeAsync();
    }

    private protected static int CardCount(TestPlayer player) => player.Now.Section<CardCollection>().Cards.Count;

    private protected static Task<JsonObject> Post(TestPlayer player, string action, params (string Name, object Value)[] parameters) =>
        player.Client.Post(action, [.. parameters.Select(parameter => (parameter.Name, $"{parameter.Value}"))]);

    private protected static async Task<int> CodeOf(TestPlayer player, string action, params (string, object)[] parameters) =>
        (int?)(await Post(player, action, parameters))["code"] ?? 0;

    /// <summary>A player with gems and room for cards.</summary>
    private protected async Task<TestPlayer> Join()
    {
        var player = await TestPlayer.Join(Server);
        player.Change(p =>
        {
            p.Give(Goods.Gems(20_000));
            p.Section<CardCollection>().Limit = 200;
        });
        return player;
    }
}
