namespace LocalServer.Tests.GuildWar;

/// <summary>A rich player at some moment of their guild's life.</summary>
public abstract class WarTest : IAsyncDisposable
{
    private protected TestServer Server { get; } = new();

    private protected TestClient Client { get; private set; } = null!;

    protected int Uid => Client.Number;

    public async ValueTask DisposeAsync()
    {
        await Server.DisposeAsync();
        GC.SuppressFinalize(this);
    }

    protected async Task Reach(string moment)
    {
        Server.Game.Trouble.SignInAs = StartingState.Rich;
        Client = Server.Client();
        await Client.SignIn();
        Server.Game.Reach(moment, Uid);
    }

    protected void Change(Action<Player> change) => Server.Game.Players.Change(Uid, change);

    protected T Ask<T>(Func<Player, T> question) => Server.Game.Do(turn => question(turn.Other(Uid)));
}
