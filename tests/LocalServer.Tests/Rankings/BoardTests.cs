using LocalServer.Deeds;
using LocalServer.Guild;
using LocalServer.People;
using LocalServer.Rankings;
using LocalServer.Social.Post;

namespace LocalServer.Tests.Rankings;

public sealed class BoardTests
{
    private const string Honour = "duel.honour";

    [Fact]
    public async Task InhabitantsOnlyRiseAndKeenPlayBeatsThemAll()
    {
        await using var server = new TestServer();
        var player = await AtStartOfSeason(server);
        var before = new Dictionary<int, int>();
        for (int hour = 0; hour < 71; hour += 7)
        {
            var scores = Board.Of(player.Now.Turn, Honour).Rank().Places.ToDictionary(place => place.Id, place => place.Score);
            Assert.All(before, old => Assert.True(scores[old.Key] >= old.Value));
            before = scores;
            server.Game.Skip(7 * Calendar.Hour);
        }

        int ordinary = 3 * BoardRules.All[Honour].Daily;
        Assert.True(before.Count > Ranking.Listed);
        Assert.InRange(before.Values.Max(), ordinary * 0.9, ordinary * 1.3);
    }

    [Theory]
    [InlineData("league.open", 5)]
    [InlineData("league.squires", 40)]
    [InlineData("arena.colosseum", 11)]
    public async Task AContestIsRankedByStrengthButForAFewPlaces(string key, int hour)
    {
        await using var server = new TestServer();
        var player = await AtStartOfSeason(server);
        server.Game.Skip(hour * Calendar.Hour);
        var turn = player.Now.Turn;
        var places = Board.Of(turn, key).Rank().Places;
        var byStrength = places.Select(place => Roster.Of(turn).Find(place.Id)!)
            .OrderByDescending(one => Inhabitants.StrengthOf(turn, one, BoardRules.All[key].MostCost))
            .Select((one, index) => (one.Uid, Rank: index + 1))
            .ToDictionary();
        Assert.True(places.Count > 50);
        Assert.All(places, place => Assert.InRange(place.Rank - byStrength[place.Id], -8, 8));
    }

    [Fact]
    public async Task OfEqualScoresTheEarlierLeadsAndNobodyFallsBelowZero()
    {
        await using var server = new TestServer();
        var late = await AtStartOfSeason(server);
        var early = await TestPlayer.Join(server, "other");
        late.Change(p =>
        {
            var board = Board.Of(p.Turn, Honour);
            board.Add(late.Uid, -50);
            board.Add(early.Uid, 900);
            board.Raise(late.Uid, 900);
            board.Raise(early.Uid, 10);
            Assert.Equal([(early.Uid, 900, 1), (late.Uid, 900, 2)], board.Rank().Top(2).Select(place => (place.Id, place.Score, place.Rank)));
        });
    }

    [Fact]
    public async Task TheTierIsPaidOnceToAnAbsentPlayerAndTheListIsKept()
    {
        await using var server = new TestServer();
        var player = await AtStartOfSeason(server);
        player.Change(p => Board.Of(p.Turn, Honour).Add(p.Uid, 1000));

        server.Game.Skip(3 * Calendar.Day);
        player.Change(p =>
        {
            var board = Board.Of(p.Turn, Honour);
            Assert.Equal((0, 1), (board.ScoreOf(p.Uid), board.Previous.Rank().PlaceOf(p.Uid)!.Rank));
            Assert.Throws<Refusal>(() => board.Previous.Add(p.Uid, 1));
        });

        server.Game.Skip(20 * Calendar.Day);
        var reward = Assert.Single(player.Now.Section<Mailbox>().Attachments);
        Assert.Equal(BoardRules.All[Honour].Tiers[0].Rewards, Goods.List(reward.Goods));
        Assert.Equal(1, reward.Rank);
    }

    [Fact]
    public async Task AGuildsTierGoesToItsRealMembers()
    {
        BoardRules.All["test.guilds"] = BoardRules.All["guild.might.week"] with
        {
            Key = "test.guilds",
            MailSource = "bundle",
            Tiers = [new RewardTier(1, 1, [Goods.Gems(7)])],
        };
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        server.Game.Reach("guild.member", player.Uid);
        player.Change(p => Board.Of(p.Turn, "test.guilds").Add(Guilds.Require(p).Id, 1_000_000));

        server.Game.Skip(7 * Calendar.Day);
        Assert.Equal("3_6:7", Assert.Single(player.Now.Section<Mailbox>().Attachments, attachment => attachment.Source == "bundle").Goods);
    }

    [Fact]
    public void EveryBoardWithTiersCanSayWhyItPays() => Assert.All(
        BoardRules.All.Values.Where(rules => rules.Tiers.Count > 0),
        rules => World.World.Load().TextOf($"attachment.source.{rules.MailSource}", "en"));

    [Fact]
    public async Task AHiddenPlayerHasNeitherNameNorUidInAnothersList()
    {
        await using var server = new TestServer();
        var shy = await TestPlayer.Join(server, "shy");
        var other = await TestPlayer.Join(server, "other");
        Assert.Equal(10333, await other.Client.Code("LeaderboardService.getdefaultleaderboard"));
        other.Change(p => p.Give(Goods.Of(PlayerValue.Level, 4)));
        shy.Change(p =>
        {
            p.Give(Goods.Of(PlayerValue.Level, 4));
            p.Did(Deed.ArenaWon, 100_000);
        });

        await shy.Client.Post("LeaderboardService.setshowmydetails", ("type", 1), ("canShowNow", 1));
        var list = await other.Client.Post("LeaderboardService.getleaderboard", ("type", 10000));

        Assert.Equal("""{"uid":0,"name":"","rank":1,"score":"100000"}""", list["TopList"]![0]!.ToJsonString());
        Assert.Equal((120, 0), (list["TopList"]!.AsArray().Count, (int)list["Myself"]!["rank"]!));
    }

    private static async Task<TestPlayer> AtStartOfSeason(TestServer server)
    {
        long now = server.Game.Now.ToUnixTimeSeconds();
        server.Game.Skip(Calendar.Next("duel.season", now).Start - now);
        return await TestPlayer.Join(server);
    }
}
