using LocalServer.Deeds;
using LocalServer.People;
using LocalServer.Pvp.Arenas;
using LocalServer.Social.Post;

namespace LocalServer.Tests.Pvp;

public sealed class ArenaTests : IAsyncDisposable
{
    private readonly TestServer server = new();
    private TestPlayer player = null!;
    private int arenaId;

    private int Tickets => player.Now.Section<Backpack>()[ArenaRules.Ticket];

    public async ValueTask DisposeAsync() => await server.DisposeAsync();

    [Fact]
    public async Task TheFeeIsPaidOnceAndNeverForAnotherEdition()
    {
        await Begin("pit");
        Assert.Equal(ArenaError.NotEntered, await Code("refreshSmallArena"));
        int gold = player.Now.Section<Purse>()[PlayerValue.Gold];
        await Post("enterSmallArena");
        await Post("enterSmallArena");
        Assert.Equal(gold - 2000, player.Now.Section<Purse>()[PlayerValue.Gold]);

        server.Game.Skip(36 * Calendar.Hour);
        Assert.Empty((await Post("enterSmallArena"))["rivals"]!.AsArray());
        Assert.Equal(ArenaError.Closed, await Code("refreshSmallArena"));
        Assert.Equal(gold - 2000, player.Now.Section<Purse>()[PlayerValue.Gold]);
    }

    [Fact]
    public async Task WhoIsNotAdmittedOrNotOfferedCannotFight()
    {
        await Begin("sands");
        Assert.Equal(ArenaError.NotAdmitted, await Code("enterSmallArena"));

        Choose("colosseum");
        string rival = await NextRival();
        Assert.Equal(ArenaError.NoSuchRival, await Code("battle", ("rival", player.Client.Uid)));
        await Post("battle", ("rival", rival));
        Assert.Equal(ArenaError.NoSuchRival, await Code("battle", ("rival", rival)));
    }

    [Fact]
    public async Task ADayHasFreeBattlesThenPaidOnesThenNone()
    {
        await Begin("colosseum");
        int tickets = Tickets;
        for (int battle = 1; battle <= 15; battle++)
        {
            await Post("battle", ("rival", await NextRival()));
            Assert.Equal(Math.Max(0, battle - 5), player.Now.Tally(Deed.ItemSpent, subject: ArenaRules.Ticket));
        }

        Assert.Equal(ArenaError.NoBattlesLeft, await Code("battle", ("rival", await NextRival())));
        Assert.True(Tickets < tickets);
        Assert.InRange(player.Now.Tally(Deed.ArenaWon), 5, 13);
    }

    [Fact]
    public async Task MightAddsUpFromStreakAndPoolAndEachRewardIsPaidOnce()
    {
        await Begin("colosseum");
        await NextRival();
        await Post("useItem", ("itemId", 9));
        int gold = player.Now.Section<Purse>()[PlayerValue.Gold];

        // Three squads stand; the third victory finds the pool empty.
        Assert.Equal("20, 9, 2, 20, 51", await BeatTheWeakest());
        Assert.Equal("20, 9, 5, 20, 54", await BeatTheWeakest());
        player.Change(p => p.Section<ArenaCareer>().Draw(1000, p.Now));
        Assert.Equal("20, 9, 8, 0, 37", await BeatTheWeakest());
        // The language was changed since.
        var ranks = await Post("getRankList", ("appLang", "de"));
        Assert.Equal((142, "Rekrut"), ((int)ranks["self"]!["points"]!, (string?)ranks["tip"]![0]!["est"]![0]));
        Assert.Equal(gold + 1200, player.Now.Section<Purse>()[PlayerValue.Gold]);

        server.Game.Skip(10 * Calendar.Day);
        Assert.Single(player.Now.Section<Mailbox>().Attachments, gift => gift.Source == "ranking_arena_colosseum");
        Assert.Equal(ArenaCareer.PoolSize, player.Now.Section<ArenaCareer>().Pool(player.Now.Now));
    }

    [Theory]
    [InlineData(0, ArenaRun.RefreshGems)]
    [InlineData(ArenaRun.RefreshSeconds - 1, 0)]
    public async Task NewRivalsCostGemsUntilTheyAreFree(int waited, int price)
    {
        await Begin("colosseum");
        var before = Uids(await Post("enterSmallArena"));
        server.Game.Skip(waited);
        var after = Uids(await Post("refreshSmallArena"));

        Assert.Equal(3, after.Except(before).Count());
        Assert.Equal(price, player.Now.Tally(Deed.GemsSpent));

        static List<string> Uids(JsonObject room) => [.. room["rivals"]!.AsArray().Select(rival => (string)rival!["uid"]!)];
    }

    [Fact]
    public async Task NoTwoOfTheThreeRivalsLookAlike()
    {
        await using var realm = new TestServer(change: options => options with { Seed = 2 });
        (await TestPlayer.JoinRich(realm)).Change(p =>
        {
            var arena = Arena.Listed(p.Turn).First();
            var run = new ArenaRun();
            for (int draw = 0; draw < 20; draw++)
            {
                arena.DrawRivals(p, run);
                Face[] rivals = [.. run.Rivals.Select(rival => Faces.Find(p.Turn, rival.Uid)!)];
                Assert.DoesNotContain(rivals, face => rivals.Any(other => other != face && face.IsDoubleOf(other)));
            }
        });
    }

    private async Task Begin(string key)
    {
        player = await TestPlayer.JoinRich(server);
        server.Game.Reach("arena." + key, player.Uid);
        Choose(key);
    }

    private void Choose(string key) => arenaId = Arena.Listed(player.Now.Turn).First(arena => arena.Rules.Key == key).Id;

    private async Task<string> NextRival() =>
        (string)(await Post("enterSmallArena"))["rivals"]!.AsArray().First(rival => (int)rival!["status"]! == 0)!["uid"]!;

    private async Task<string> BeatTheWeakest()
    {
        int weakest = Faces.All(player.Now.Turn).MinBy(face => face.Strength)!.Uid;
        player.Change(p => p.Section<ArenaCareer>().Runs[arenaId].Rivals[0] = new ArenaRun.Rival { Uid = weakest, Grade = 1 });
        return string.Join(", ", (await Post("battle", ("rival", weakest)))["thirdResult"]!.AsArray().Select(row => (int)row!["point"]!));
    }

    private Task<int> Code(string action, params (string, object)[] more) => player.Client.Code("ArenaService." + action, InArena(more));

    private Task<JsonObject> Post(string action, params (string, object)[] more) => player.Client.Post("ArenaService." + action, InArena(more));

    private (string, object)[] InArena((string, object)[] more) => [("bigArena", 1), ("childArena", arenaId), .. more];
}
