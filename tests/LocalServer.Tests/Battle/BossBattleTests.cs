using LocalServer.Battle;
using LocalServer.Decks;
using LocalServer.Quests;

namespace LocalServer.Tests.Battle;

public sealed class BossBattleTests
{
    [Fact]
    public async Task ABossKeepsItsWoundsAndPaysOnce()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        string id = Meet(player, strength: 600, lives: 3);
        var (health, battles) = (int.MaxValue, 0);

        JsonObject reply;
        do
        {
            player.Change(p => p.Section<Vigour>().Refill(p));
            int shown = (int)(await player.Client.Post("VSService.getVSInfo", ("boss", id)))["boss"]!["HP"]!;
            reply = await player.Client.Post("PVEService.battle", ("battleId", id), ("deckId", -1));
            Assert.Equal(shown, (int)reply["battle"]!["boss"]!["HP"]!);
            Assert.True(shown < health);
            Assert.Equal(Parties.Current(player.Now).Cost, (int)reply["playerInfo"]!["maxBP"]! - (int)reply["playerInfo"]!["curBP"]!);
            (health, battles) = (shown, battles + 1);
        }
        while (reply["rewards"] == null);

        Assert.True(battles > 1);
        Assert.Equal("self", (string?)reply["battle"]!["winner"]);
        Assert.Equal(BattleError.BossGone, await player.Client.Code("PVEService.battle", ("battleId", id)));
    }

    [Fact]
    public async Task ABossWaitsOnlyForItsFinderAndOnlyForAWhile()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        var stranger = await TestPlayer.Join(server, "other device");
        string id = Meet(player, strength: 100);

        Assert.Equal(BattleError.BossGone, await stranger.Client.Code("PVEService.battle", ("battleId", id)));
        Assert.Equal(ErrorCode.NotThere, await player.Client.Code("PVEService.battle", ("battleId", id), ("deckId", 0)));
        server.Clock.Advance(TimeSpan.FromHours(6));
        Assert.Equal(BattleError.BossGone, await player.Client.Code("VSService.getVSInfo", ("boss", id)));
        Assert.Empty((await player.Client.Post("PVEService.getBossList"))["bossList"]!.AsArray());
    }

    [Fact]
    public async Task ASavedPartyFightsThoughAnotherHasBecomeReadySinceItWasOffered()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        string id = Meet(player, strength: 100);
        await player.Client.Post("CardService.setDeck", ("deck", 1), ("profile", """{"options":[{},{"deck":[99,1]},{"deck":[3,2]}]}"""));

        var offered = (await player.Client.Post("VSService.getVSInfo", ("boss", id)))["newSelf"]!.AsArray();
        await player.Client.Post("CardService.setDeck", ("deck", 1), ("profile", """{"options":[{},{"deck":[1]},{"deck":[3,2]}]}"""));
        var battle = (await player.Client.Post("PVEService.battle", ("battleId", id), ("deckId", offered[^1]!["deckId"]!)))["battle"]!;

        Assert.Equal(["", "Party 3"], offered.Select(side => (string)side!["name"]!));
        Assert.Equal([3, 2], battle["selfSquads"]![0]!["cards"]!.AsArray().Select(card => (int)card!["gid"]!));
    }

    [Fact]
    public async Task TheVersusScreenTellsWhatTheSquadsBringIntoTheBattle()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.JoinRich(server);
        string id = Meet(player, strength: 100);
        player.Change(p =>
        {
            // The first two raise their squad's attack by 20% in every turn, the others its health.
            p.Section<CardCollection>().Limit += 4;
            p.Give(Goods.Card(3), Goods.Card(36), Goods.Card(1), Goods.Card(2));
            Parties.SetCurrent(p, Party.Of(p.Section<CardCollection>().Gained, Parties.OpenSquads(p)));
        });

        var told = (await player.Client.Post("VSService.getVSInfo", ("boss", id)))["newSelf"]![0]!;
        var squads = (await player.Client.Post("PVEService.battle", ("battleId", id)))["battle"]!["selfSquads"]!.AsArray();

        Assert.Equal(((int)(Sum("ATK") * 1.2), Sum("HP")), ((int)told["totalATK"]!, (int)told["totalHP"]!));
        Assert.NotEqual(squads.Sum(squad => squad!["cards"]!.AsArray().Sum(card => (int)card!["HP"]!)), Sum("HP"));

        int Sum(string value) => squads.Sum(squad => (int)squad!["status"]![value]!);
    }

    [Fact]
    public async Task TheLastBattleIsSavedRenamedWatchedAndDeleted()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        var client = player.Client;
        Assert.Equal(BattleError.NoBattleToSave, await client.Code("ReplayService.save", ("index", 2)));
        var fought = await client.Post("PVEService.battle", ("battleId", Meet(player, strength: 100)));

        Assert.Equal(ErrorCode.Malformed, await client.Code("ReplayService.save", ("index", 10)));
        await client.Post("ReplayService.save", ("index", 2), ("bg", "bg_battle"), ("music", "mus_battle_main"));
        await client.Post("PVEService.battle", ("battleId", Meet(player, strength: 120)));
        await client.Post("ReplayService.rename", ("rename", """{"2":"First blood"}"""));

        var listed = Assert.Single((await client.Post("ReplayService.getReplays"))["replays"]!.AsArray())!;
        var loaded = await client.Post("ReplayService.load", ("index", 2));
        Assert.Equal((2, "First blood", true), ((int)listed["index"]!, (string)listed["name"]!, (bool)listed["isWin"]!));
        Assert.Equal((fought["battle"]!.ToJsonString(), "bg_battle"), (loaded["battle"]!.ToJsonString(), (string)loaded["bg"]!));
        await client.Post("ReplayService.delete", ("index", 2));
        Assert.Equal(ErrorCode.NotThere, await client.Code("ReplayService.load", ("index", 2)));
    }

    private static string Meet(TestPlayer player, int strength, double lives = 1)
    {
        int id = 0;
        player.Change(p => id = p.Section<BossList>().Meet(p, (Quest.Named("0_1_1") with { Strength = strength }).BossOf(7001, lives)).Id);
        return $"{id}";
    }
}
