using LocalServer.Battle;
using LocalServer.Decks;
using LocalServer.Deeds;
using LocalServer.Quests;
using LocalServer.Social.Post;

namespace LocalServer.Tests.Quests;

public sealed class QuestTests
{
    [Fact]
    public async Task ANewcomerWalksToTheThirdSquadWithoutWaiting()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        await Ask(player, "UserService.completeFTE", ("FTEId", 0), ("clan", 1));
        int battles = 0;

        foreach (var quest in Quest.All.TakeWhile(_ => player.Now.Section<Progress>().Level < 12))
        {
            var place = await Ask(player, "QuestService.enter", ("id", quest.Id));
            while ((int)place["progress"]! < 100 && (bool)place["canAdvance"]!)
                place = await Ask(player, "QuestService.move", ("id", quest.Id));
            for (; !(bool)place["canAdvance"]!; battles++)
            {
                player.Change(p => p.Section<Vigour>().Mana.Value = p.Section<Vigour>().Mana.Limit);
                player.Change(Parties.Arrange);
                await Ask(player, "PVEService.battle", ("battleId", place["limitedBoss"]![0]!["battleId"]!));
                place = await Ask(player, "QuestService.enter", ("id", quest.Id));
            }

            Assert.Equal(quest.Next != null, (bool)place["hasNext"]!);
        }

        Assert.Equal(3, Parties.OpenSquads(player.Now));
        Assert.InRange(battles, 6, 16);
        Assert.Equal(4, player.Now.Tally(Deed.MapFinished));
    }

    [Theory]
    [InlineData("QuestService.getAreas", "0_1", QuestError.Locked)]
    [InlineData("QuestService.enter", "0_0_1", QuestError.Locked)]
    [InlineData("QuestService.move", "0_1_0", QuestError.Locked)]
    [InlineData("QuestService.move", "2_1_0", QuestError.Locked)]
    [InlineData("QuestService.move", "0_0_9", ErrorCode.NotThere)]
    [InlineData("QuestService.claimFullReward", "0_0", ErrorCode.NothingToClaim)]
    public async Task NobodySkipsAhead(string action, string id, int code)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);

        Assert.Equal(code, await player.Client.Code(action, ("id", id)));
    }

    [Fact]
    public async Task AFoundCardComesWithItsGidSoThatItCanBeLocked()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        JsonArray found;
        do
            found = (await Ask(player, "QuestService.move", ("id", "0_0_0")))["drop"]!["cardList"]!.AsArray();
        while (found.Count == 0);

        Assert.Equal((int)found[0]!["id"]!, player.Now.Section<CardCollection>()[(int)found[0]!["gid"]!].Id);
    }

    [Fact]
    public async Task AKeeperBarsTheWayAndAFullMapPaysOnce()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p => p.Give(Goods.Of(PlayerValue.Stamina, 500)));
        await WalkUntilAllCardsAreFound("0_0_0");
        var step = new JsonObject();
        for (int i = 0; i < Quest.Named("0_0_1").Steps; i++)
            step = await Ask(player, "QuestService.move", ("id", "0_0_1"));

        Assert.Equal(QuestError.WayBarred, await player.Client.Code("QuestService.move", ("id", "0_0_1")));
        server.Clock.Advance(TimeSpan.FromDays(3));
        await Ask(player, "PVEService.battle", ("battleId", step["limitedBoss"]![0]!["battleId"]!));
        await WalkUntilAllCardsAreFound("0_0_1");

        var areas = await Ask(player, "QuestService.getAreas", ("id", "0_0"));
        Assert.Equal((2, 100, false), ((int)areas["claimFullRewards"]!, (int)areas["map"]!["stepProgress"]!, (bool)areas["maps"]![1]!["locked"]!));
        int gems = player.Now.Section<Purse>()[PlayerValue.Gems];
        await Ask(player, "QuestService.claimFullReward", ("id", "0_0"));
        Assert.Equal(ErrorCode.AlreadyClaimed, await player.Client.Code("QuestService.claimFullReward", ("id", "0_0")));
        Assert.Equal(gems + 15, player.Now.Section<Purse>()[PlayerValue.Gems]);

        async Task WalkUntilAllCardsAreFound(string id)
        {
            JsonObject reply;
            do
                reply = await Ask(player, "QuestService.move", ("id", id));
            while ((int)reply["progress"]! < 100 || reply["card"]!.AsArray().Count < (int)reply["totalReward"]!);
        }
    }

    [Fact]
    public async Task AnOldRoadCountsEachTimeItIsWalkedToItsEnd()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        int steps = Quest.Named("0_0_0").Steps;
        Assert.Equal(1, await EndsAfter(steps));
        Assert.Equal(1, await EndsAfter(steps - 1));
        Assert.Equal(2, await EndsAfter(1));
        Assert.Equal(1, player.Now.Tally(Deed.QuestFinished));

        async Task<int> EndsAfter(int more)
        {
            for (int i = 0; i < more; i++)
                await Ask(player, "QuestService.move", ("id", "0_0_0"));
            return player.Now.Tally(Deed.QuestWalked);
        }
    }

    [Fact]
    public async Task TheTaleEndsWithALetterAfterTheVeryLastKeeper()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        Assert.Empty(LettersAfter("0_7_5"));
        Assert.Single(LettersAfter("2_7_3"));

        IEnumerable<Notice> LettersAfter(string quest)
        {
            player.Change(p => p.Section<QuestLog>().Finish(p, Quest.Named(quest)));
            return player.Now.Section<Mailbox>().Notices.Where(notice => notice.Key == "tale_over");
        }
    }

    [Fact]
    public async Task AnAmbushIsAPartyLedByItsSpeakerAndTheNightmareTakesItsOwnPoints()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.JoinRich(server);
        player.Change(p => p.Section<QuestLog>().Quests["2_3_1"] = new QuestState { Steps = 8 });
        var before = player.Now.Info();

        var talk = (await Ask(player, "QuestService.move", ("id", "2_3_1")))["drop"]!["talk"]!;
        var meeting = await Ask(player, "VSService.getVSInfo", ("boss", (string)talk["battleId"]!), ("appLang", "de"));
        var rival = meeting["robotBoss"]!;
        var fought = await Ask(player, "PVEService.battle", ("battleId", rival["battleId"]!));

        Assert.Equal((int)talk["who"]!["id"]!, (int)rival["hero"]!["baseId"]!);
        Assert.Equal(server.Game.World.TextOf($"card.name.{talk["who"]!["id"]}", "de"), (string?)meeting["rivalName"]);
        Assert.NotEmpty(fought["battle"]!["rivalSquads"]![2]!["cards"]!.AsArray());
        int Spent(string points) => (int)before[points]! - (int)fought["playerInfo"]![points]!;
        Assert.Equal((0, 0, 8, Boss.MostMana), (Spent("curAP"), Spent("curBP"), Spent("curNAP"), Spent("curNBP")));
        Assert.Equal((8, Boss.MostMana), (player.Now.Tally(Deed.StaminaSpent), player.Now.Tally(Deed.ManaSpent)));
    }

    [Fact]
    public async Task TheDotGamePaysOnceAndForNoMoreDotsThanThereWere()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        var boss = Quest.Named("0_2_0").BossOf(7003, lives: 5);
        boss.ScoreItem = 10064;
        player.Change(p => p.Section<BossList>().Meet(p, boss));
        Assert.True((bool)(await Ask(player, "PVEService.battle", ("battleId", boss.Id)))["showClick"]!);
        int dots = player.Now.Section<DotGame>().Dots;

        Task<int> Submit(int hits) =>
            player.Client.Code("PVEService.submitPoints", ("battleId", boss.Id), ("count", hits));

        Assert.Equal((ErrorCode.Malformed, 0, ErrorCode.NothingToClaim), (await Submit(dots + 1), await Submit(dots), await Submit(dots)));
        Assert.Equal(dots, player.Now.Section<Backpack>().Count(player.Now, 10064));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public async Task TheDotGameIsExplainedInTheFirstBattleThatHasDotsAndTheSkillsInAnother(int skills, bool isExplained)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        var boss = Quest.Named("0_2_0").BossOf(7003, lives: 5);
        boss.ScoreItem = 10064;
        var reply = new JsonObject();

        player.Change(p =>
        {
            DotGame.Offer(p, boss, new Outcome(Side.Of(p), [], true, 0, skills, []), reply);
            DotGame.ExplainSkills(p, reply);
        });

        Assert.Equal((isExplained, isExplained), (reply.ContainsKey("showTip"), player.Now.Section<DotGame>().WasExplained));
        Assert.Equal((!isExplained, !isExplained), (reply.ContainsKey("showSkillDesc"), player.Now.Section<DotGame>().KnowsSkills));
    }

    [Fact]
    public void TheTablesNameOnlyWhatExists()
    {
        var world = World.World.Load();
        string[] texts =
        [
            .. QuestMap.All.Select(map => $"quest.map.desc.{map.Id}"),
            .. Quest.All.Where(quest => !quest.IsLair).Select(quest => $"quest.map.name.{quest.Id}"),
            .. Quest.All.SelectMany(quest => quest.Cards).Select(card => $"card.name.{card}"),
            .. Quest.All.SelectMany(quest => quest.Roamers.Append(quest.Keeper)).Where(kind => kind != 0).Select(kind => $"boss.name.{kind}"),
            .. QuestTalk.All.SelectMany(talk => new[] { talk.TextKey, $"{talk.Kind}.name.{talk.Speaker}" }),
        ];
        var goods = QuestMap.All.SelectMany(map => map.Reward).Concat(Quest.All.SelectMany(quest => quest.Prize))
            .Concat(QuestTalk.All.SelectMany(talk => talk.Gift));

        Assert.All(texts, key => world.TextOf(key, "de"));
        Assert.All(goods, g =>
            Assert.True(g.Type == GoodsType.Value || (g.Type == GoodsType.Card ? world.FindCard(g.Id) != null : world.Item(g.Id) != null)));
        Assert.All(QuestTalk.All, talk => Assert.InRange(talk.Step, 1, Quest.Named(talk.Quest).Steps));
    }

    private static async Task<JsonObject> Ask(TestPlayer player, string action, params (string Name, object Value)[] parameters)
    {
        var reply = await player.Client.Post(action, parameters);
        Assert.True((bool)reply["success"]!, $"{action} {parameters[0].Value} at level {player.Now.Section<Progress>().Level}: {reply["code"]}");
        return reply;
    }
}
