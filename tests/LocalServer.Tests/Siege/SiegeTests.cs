using LocalServer.Deeds;
using LocalServer.Guild;
using LocalServer.Siege;
using LocalServer.Siege.Castles;
using LocalServer.Siege.Marches;

namespace LocalServer.Tests.Siege;

public sealed class SiegeTests : IAsyncDisposable
{
    private const int MostFights = 40;

    private readonly TestServer server = new();
    private TestPlayer player = null!;

    public ValueTask DisposeAsync() => server.DisposeAsync();

    [Fact]
    public async Task ACastleIsTakenFromTheMarchToTheClaim()
    {
        await Join("guild.member");
        player.Change(p => SiegeSeason.Of(p.Turn).Castles[SiegeSeason.Of(p.Turn).Castles.FindIndex(castle => castle.Id == 203)] =
            new Castle { Id = 203, Clan = 2, Until = p.Now + Calendar.Day });
        await Walk(100, 101);
        await Walk(101, 203);

        const string here = "castleId=203";
        Assert.Equal((int)CastleStatus.Prepare, (int)(await Post("declareWar", here))["status"]!);
        Wait(Castle.SecondsOf(CastleStatus.Prepare));
        await FightWhile(wave: 1, () => Post("castleBattle0", here + "&defenseType=2&difficulty=1&deckId=-1"));
        await FightWhile(wave: 2, async () =>
        {
            var guard = (await Send("VSService.getVSInfo", here + "&defenseType=5"))["rivalCastleGarrisons"]!["uid"];
            return await Post("castleBattle1", $"{here}&rivalUid={guard}&deckId=-1");
        });
        await FightWhile(wave: 3, () => Post("castleBattle2", here + "&difficulty=1&continue=0"));

        Assert.True((bool)(await Post("claim", here))["isClaimed"]!);
        Assert.Equal(CastleActions.MovedOn, (int)(await Post("claim", here))["baseStatus"]!);
        Wait(Calendar.Minute);
        var castle = await Post("enter", here);
        Assert.Equal(((int)CastleStatus.Protection, 1), ((int)castle["status"]!, (int)castle["ownClan"]!));
        Assert.Equal(player.Now.Section<Membership>().GuildId, (int)castle["ownGuild"]!);
        Assert.Equal(1, player.Now.Tally(Deed.CastleTaken, DeedSpan.Day));
    }

    [Theory]
    [InlineData("castle.hostile", "castleBattle0", "defenseType=1&difficulty=1&deckId=-1")]
    [InlineData("castle.hostile", "garrison", "op=garrison")]
    [InlineData("castle.hostile", "claim", "")]
    [InlineData("castle.combat", "declareWar", "")]
    [InlineData("castle.combat", "castleBattle2", "difficulty=1&continue=0")]
    [InlineData("castle.guards", "castleBattle0", "defenseType=1&difficulty=1&deckId=-1")]
    [InlineData("castle.claiming", "upgrade", "defenseType=1")]
    [InlineData("castle.owned", "declareWar", "")]
    public async Task ACastleAllowsOnlyWhatItsStateDoes(string moment, string action, string form)
    {
        await Join(moment);
        int castleId = player.Now.Section<March>().From;
        Assert.Equal(CastleActions.MovedOn, (int)(await Post(action, $"castleId={castleId}&{form}"))["baseStatus"]!);
        Assert.Equal(CastleActions.Away, (int)(await Post(action, $"castleId={(castleId == 101 ? 102 : 101)}&{form}"))["baseStatus"]!);
    }

    [Fact]
    public async Task SiegePointsCountForOneSeasonAsTheRankingDoes()
    {
        await Join("siege");
        Assert.Equal(0, await Points());
        player.Change(p => SiegeSeason.Award(p, 30));
        Assert.Equal(30, await Points());
        Wait(6 * Calendar.Day);
        Assert.Equal(0, await Points());

        async Task<int> Points() => (int)(await Post("getCastles", "eventId=0"))["playerInfo"]!["pvp"]!;
    }

    [Fact]
    public async Task OnARoadThePlayerCanTurnRoundButNotLeaveIt()
    {
        await Join("siege");
        player.Change(p => March.Of(p).StepTowards(101));
        Assert.Equal(SiegeError.WrongRoad, (int)(await Step(100, 102))["code"]!);
        await Walk(101, 100);
        Assert.Equal("100", (string)(await Post("getCastles", "eventId=0"))["userCastle"]!["from"]!);
    }

    [Fact]
    public async Task CastlesChangeHandsByThemselvesHoweverOftenAnybodyLooks()
    {
        await using var unwatched = new TestServer();
        long left = server.Game.Do(turn => SiegeSeason.SecondsLeft(turn)) + Calendar.Hour;
        var holders = new HashSet<(int, int)>();
        Wait(left);
        for (int hour = 0; hour < 100; hour++)
        {
            Wait(Calendar.Hour);
            holders.UnionWith(server.Game.Do(turn => SiegeSeason.Of(turn).Castles.ConvertAll(castle => (castle.Id, castle.Clan))));
        }

        unwatched.Clock.Advance(TimeSpan.FromSeconds(left + 100 * Calendar.Hour));
        Assert.Equal(State(unwatched), State(server));
        Assert.InRange(holders.Count, 20, 31);

        static string State(TestServer realm) => realm.Game.Do(turn => System.Text.Json.JsonSerializer.Serialize(SiegeSeason.Of(turn)));
    }

    private async Task Join(string moment)
    {
        player = await TestPlayer.Join(server);
        player.Change(p => p.Give(Goods.Of(PlayerValue.Level, 20)));
        server.Game.Reach("siege", player.Uid);
        server.Game.Reach(moment, player.Uid);
    }

    private void Wait(long seconds) => server.Clock.Advance(TimeSpan.FromSeconds(seconds));

    private Task<JsonObject> Post(string method, string form) => Send("CastleService." + method, form);

    private Task<JsonObject> Send(string action, string form)
    {
        player.Change(p => p.Give(Goods.Of(PlayerValue.Mana, 20), Goods.Of(PlayerValue.Stamina, MarchActions.Stamina)));
        return player.Client.PostForm(action, form);
    }

    private Task<JsonObject> Step(int from, int to) => Post("move", $"from={from}&to={to}&destination=203&totalMovedSteps=0&totalStepsToDest=8");

    private async Task Walk(int from, int to)
    {
        for (int steps = 0; !player.Now.Section<March>().IsAt(to); steps++)
        {
            Assert.True(steps < MostFights, "The road never ends");
            if ((await Step(from, to))["rivalCastle"] != null)
                Assert.NotNull((await Post("encounterBattle", "deckId=-1"))["battle"]);
        }
    }

    private async Task FightWhile(int wave, Func<Task<JsonObject>> fight)
    {
        for (int fights = 0; server.Game.Do(turn => SiegeMoments.Here(turn.Other(player.Uid)).Wave) == wave; fights++)
        {
            Assert.True(fights < MostFights, $"Wave {wave} never ends");
            Assert.NotNull((await fight())["battle"]);
        }
    }
}
