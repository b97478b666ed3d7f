namespace LocalServer.Tests.GuildWar;

/// <summary>A rich player at some moment of their guild's life.</summary>
public abstract class WarTest : IAsyncDisposable
{
    private TestClient client = null!;

    private protected TestServer Server { get; } = new();

    protected int Uid => client.Number;

    public async ValueTask DisposeAsync()
    {
        await Server.DisposeAsync();
        GC.SuppressFinalize(this);
    }

    protected async Task Reach(string moment)
    {
        Server.Game.Trouble.SignInAs = StartingState.Rich;
        client = Server.Client();
        await client.SignIn();
        Server.Game.Reach(moment, Uid);
    }

    /// <param name="form">"name=value" pairs parted by blanks.</param>
    protected Task<JsonObject> Post(string action, string form = "") => client.PostForm(action, form, ' ');

    protected async Task<int> CodeOf(string action, string form = "") => (int)(await Post(action, form))["code"]!;

    protected void Change(Action<Player> change) => Server.Game.Players.Change(Uid, change);

    protected T Ask<T>(Func<Player, T> question) => Server.Game.Do(turn => question(turn.Other(Uid)));
}
