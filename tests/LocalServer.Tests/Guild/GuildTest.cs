using LocalServer.Guild;
using LocalServer.People;

namespace LocalServer.Tests.Guild;

/// <summary>Base of tests in which real players meet in guilds.</summary>
public abstract class GuildTest : IAsyncDisposable
{
    private protected TestServer Server { get; } = new();

    public async ValueTask DisposeAsync()
    {
        await Server.DisposeAsync();
        GC.SuppressFinalize(this);
    }

    private protected static int GuildIdOf(TestPlayer player) => player.Now.Section<Membership>().GuildId;

    /// <summary>A player with the level and the gold to found a guild.</summary>
    private protected async Task<TestPlayer> Newcomer(string device)
    {
        var player = await TestPlayer.Join(Server, device);
        player.Change(p => p.Give(Goods.Of(PlayerValue.Level, 14), Goods.Gold(50_000), Goods.Of(PlayerValue.FriendPoints, 1000)));
        return player;
    }

    private protected async Task<TestPlayer> Founder(JoinRule rule)
    {
        var leader = await Newcomer("leader");
        Assert.Equal(0, await leader.Client.Code("GuildService.createGuild", ("name", "Teapots"), ("description", ""), ("type", (int)rule)));
        return leader;
    }

    private protected T Read<T>(TestPlayer member, Func<GuildRecord, T> read) => Server.Game.Do(turn => read(Guilds.Require(turn.Other(member.Uid))));

    private protected int OldGuild(JoinRule rule) => Server.Game.Do(turn => Guilds.All(turn).First(guild => guild.JoinRule == rule).Id);

    private protected Face FreeInhabitant() => Server.Game.Do(turn => Faces.All(turn).First(face => face is { GuildId: 0, Level: >= 10 }));

    private protected void Wait(TimeSpan time)
    {
        Server.Clock.Advance(time);
        Server.Game.Do(_ => { });
    }
}
