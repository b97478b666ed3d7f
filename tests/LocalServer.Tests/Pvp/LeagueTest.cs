using System.Globalization;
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

    private protected static async Task<JsonObject> Post(TestPlayer player, string action, params (string Name, object Value)[] form)
    {
        var reply = await Send(player, action, form);
        Assert.True((bool)reply["success"]!, $"{action} was refused with {reply["code"]}");
        return reply;
    }

    private protected static async Task<int> Code(TestPlayer player, string action, params (string Name, object Value)[] form) =>
        await Send(player, action, form) is var reply && (bool)reply["success"]! ? 0 : (int)reply["code"]!;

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

    private static Task<JsonObject> Send(TestPlayer player, string action, (string Name, object Value)[] form) =>
        player.Client.Post(action, [.. form.Select(field => (field.Name, Convert.ToString(field.Value, CultureInfo.InvariantCulture)!))]);
}
