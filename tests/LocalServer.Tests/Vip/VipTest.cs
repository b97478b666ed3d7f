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
