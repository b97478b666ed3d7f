using LocalServer.Social.Post;

namespace LocalServer.Tests.Pvp;

/// <summary>Base of tests in which rich players take part in leagues.</summary>
public abstract class LeagueTest : IAsyncDisposable
{
    private protected TestServer Server { get; } = new();

    public async ValueTask DisposeAsync()
    {
        await Server.DisposeAsync();
        GC.SuppressFinalize(this);
    }

    private protected static async Task<JsonObject> Ask(TestPlayer player, string action, params (string Name, object Value)[] parameters)
    {
        var reply = await player.Client.Post(action, parameters);
        Assert.True((bool)reply["success"]!, $"{action} was refused with {reply["code"]}");
        return reply;
    }

    private protected static (string, object) Rival(JsonNode field, int place = 0) => ("rival", field["rivals"]![place]!["uid"]!);

    private protected static int Purse(TestPlayer player, string value) => (int)player.Now.Info()[value]!;

    private protected static int Mails(TestPlayer player, string source) =>
        player.Now.Section<Mailbox>().Attachments.Count(mail => mail.Source == source);

    private protected async Task<TestPlayer> Rich(string device = "device")
    {
        var player = await TestPlayer.Join(Server, device);
        player.Change(p => Newcomer.Become(p, StartingState.Rich));
        return player;
    }

    private protected void Wait(TimeSpan time)
    {
        Server.Clock.Advance(time);
        Server.Game.Do(_ => { });
    }
}
