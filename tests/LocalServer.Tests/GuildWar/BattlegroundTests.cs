using System.Globalization;
using System.Text.Json;
using LocalServer.Guild;
using LocalServer.GuildWar.Bases;
using LocalServer.GuildWar.Battlegrounds;
using LocalServer.GuildWar.Classes;
using LocalServer.People;
using LocalServer.Social.Post;

namespace LocalServer.Tests.GuildWar;

public sealed class BattlegroundTests : WarTest
{
    private const string Map = "GuildBaseService.getWarGuildBaseInfo";
    private const string Storm = "GVGService.battleBuild";

    [Fact]
    public async Task ALeaderPicksTheHourAndFightsThroughAllPeriodsToTheSpoils()
    {
        await Reach("guild.leader");
        Server.Game.Skip(2 * Calendar.Hour);
        await Client.Post("GuildService.selectGVGTime", ("timeId", 17));
        Assert.Equal(0, await Period());
        Assert.Equal(2 * Calendar.Hour, (int)(await Client.Post("UserService.loadInfo"))["gvgBeginCountDown"]!);
        Assert.Equal(BattlegroundError.NoBattleYet, await Client.Code(Map, ("CompletedData", 1)));

        Server.Game.Skip(100 * Calendar.Minute);
        Assert.Equal(1, await Period());
        Assert.Equal(BattlegroundError.HourIsFixed, await Client.Code("GuildService.selectGVGTime", ("timeId", 3)));

        Server.Game.Skip(20 * Calendar.Minute);
        Assert.Equal((2, Attendance.Fee), (await Period(), await FeeInBase()));
        await Client.Post(Map, ("CompletedData", 1));
        Assert.Equal((3, 0), (await Period(), await FeeInBase()));
        string opening = Snapshot();
        int feats = Ask(Feats);
        while ((int)(await Result())["win"]! == -1)
        {
            await FightWhileAble();
            Server.Game.Skip(8 * Calendar.Minute);
        }

        var result = await Result();
        Assert.InRange(Scores()[0] - ScoresLeftAlone(opening)[0], 300, 6_000);
        Assert.Equal(Ask(player => Attendance.Of(player).Self!.Score), Ask(Feats) - feats);
        Assert.InRange((int)result["myself"]!["honours"]![0]!["ownRank"]!, 1, 3);
        Assert.NotEqual("", (string)result["enemy"]!["honours"]![0]!["firstPlayerName"]!);
        Assert.Equal(0, await Period());
        Assert.Equal((int)result["win"]!, (int)(await Client.Post("GuildBaseService.getGuildBaseInfo"))["victoryNum"]!);
        Assert.Equal(result["rewards"]!.AsArray().Count, Goods.List(Assert.Single(Spoils()).Goods).Length);

        async Task<int> Period() => (int)(await Client.Post("GuildService.getGuild"))["warInfo"]!["status"]!;

        async Task<int> FeeInBase() => (int)(await Client.Post("GuildBaseService.getGuildBaseInfo"))["mpCost"]!;
    }

    [Fact]
    public async Task TheInhabitantsFightAlikeHoweverOftenSomebodyLooks()
    {
        const int Looks = 7;
        await Reach("war.battle");
        string before = Snapshot();
        for (int i = 0; i < Looks; i++)
        {
            Server.Game.Skip(Calendar.Hour / Looks);
            await Client.Post(Map, ("CompletedData", 0));
        }

        Assert.Equal(ScoresLeftAlone(before), Scores());
        Assert.All(Scores(), score => Assert.InRange(score, 500, 10_000));
        Assert.Empty(Spoils());
    }

    [Fact]
    public async Task ANewGuildsFirstBattleShowsTheCrestThatItsFounderChooses()
    {
        await Reach("guild.leader");
        await Client.Post(Map, ("CompletedData", 0));
        Change(player => Guilds.Require(player).Crest = new Crest(Style: 2, BaseColor: 3, PrimaryColor: 10, Emblem: 4));
        Assert.Equal(
            Ask(player => Guilds.Require(player).Crest.AddTo([]).ToJsonString()),
            (await Client.Post(Map, ("CompletedData", 0)))["crest"]![0]!.ToJsonString());
    }

    [Theory]
    [InlineData("unjoined", Storm, "rivalBuildId=22", BattlegroundError.NotJoined)]
    [InlineData("unjoined", Map, "CompletedData=1", BattlegroundError.LacksMana)]
    [InlineData("", Storm, "rivalBuildId=20", BattlegroundError.InFog)]
    [InlineData("", "GuildBaseService.getWarBuildInfo", "buildId=20&status=1", BattlegroundError.InFog)]
    [InlineData("", Storm, "rivalBuildId=22", BattlegroundError.Defended)]
    [InlineData("fallen", Storm, "rivalBuildId=22", BattlegroundError.BuildingFallen)]
    [InlineData("fallen", "GVGService.battle", "rival=GUARD&deckId=-1", BattlegroundError.EnemyDown)]
    [InlineData("down", "GVGService.getVSInfo", "rival=GUARD", BattlegroundError.Down)]
    [InlineData("tired", "GVGService.battle", "rival=GUARD&deckId=-1", BattlegroundError.NoActionPoints)]
    [InlineData("over", "GVGService.battle", "rival=GUARD&deckId=-1", BattlegroundError.NoBattleNow)]
    [InlineData("", "GVGService.useHealthPack", "", BattlegroundError.TooHealthy)]
    [InlineData("down", "GVGService.useHealthPack", "", 0)]
    [InlineData("starved", "GVGService.useHealthPack", "", BattlegroundError.NoPotion)]
    public async Task OnlyLawfulMovesAreMade(string state, string action, string form, int code)
    {
        await Reach("guild.member");
        await Client.Post(Map, ("CompletedData", state == "unjoined" ? 0 : 1));
        int guard = Ask(player => Attendance.Of(player).Enemy.Members.First(member => member.Post is { Building: 22, IsDefender: true }).Face.Uid);
        Change(player =>
        {
            var visit = Attendance.Of(player);
            if (state == "fallen")
                visit.Enemy.At(22).Life = visit.Enemy.Member(guard)!.Life = 0;
            if (state is "down" or "starved")
                visit.Self!.Life = 0;
            if (state == "unjoined")
                player.Section<Vigour>().Mana = new RegrowingPoints { Limit = 170, Since = player.Now };
            if (state == "starved")
                visit.Own.At(10).Life = 0;
            if (state == "tired")
                visit.Self!.Actions = visit.Self.Actions with { Count = 0, Since = player.Now };
        });
        Server.Game.Skip(state == "over" ? Calendar.Hour : 0);

        Assert.Equal(code, await Client.Code(action, TestClient.Pairs(form.Replace("GUARD", $"{guard}"))));
    }

    [Fact]
    public async Task WhoSwitchesTheirClassInABattleHitsWithTheTalentsOfTheNewOne()
    {
        const int warriorsForce = 103;
        await Reach("guild.member");
        await Client.Post(Map, ("CompletedData", 1));
        Change(player =>
        {
            Attendance.Of(player).Enemy.Members.ForEach(member => member.Life = 0);
            player.Section<Schooling>().Lessons[warriorsForce] = new Schooling.Lesson(5, Start: 0, End: 0);
        });

        Assert.Equal(50, await HitAs(playerClass: 1) - await HitAs(playerClass: 2));

        async Task<int> HitAs(int playerClass)
        {
            Change(player => PlayerClasses.Switch(player, playerClass));
            return int.Parse((string)(await Client.Post(Storm, ("rivalBuildId", 22)))["attackResult"]!["damageDealt"]!, CultureInfo.InvariantCulture);
        }
    }

    [Fact]
    public async Task TheScreenBeforeAFightCountsTheEdgeThatAClassHas()
    {
        const int warriorsPrey = 3, warriorsHunter = 2;
        await Reach("guild.member");
        await Client.Post(Map, ("CompletedData", 1));
        var (ownPrey, rivalPrey) = await Meet(warriorsPrey);
        var (ownHunted, rivalHunted) = await Meet(warriorsHunter);
        Assert.InRange(ownPrey / ownHunted, 1.1, 1.201);
        Assert.InRange(rivalHunted / rivalPrey, 1.1, 1.201);

        async Task<(double Own, double Rival)> Meet(int enemyClass)
        {
            int guard = Ask(player =>
                Attendance.Of(player).Enemy.Members.First(member => member.Post is { Building: 22, IsDefender: true }).Face.Uid);
            Change(player => Attendance.Of(player).Enemy.Member(guard)!.Class = enemyClass);
            var reply = await Client.Post("GVGService.getVSInfo", ("rival", guard));
            return ((double)reply["newSelf"]![0]!["totalATK"]!, (double)reply["rival"]!["totalATK"]!);
        }
    }

    [Fact]
    public async Task AnHourThatIsChosenWhileItRunsCountsFromTheNextDayOn()
    {
        await Reach("guild.leader");
        Server.Game.Skip(10 * Calendar.Hour + 50 * Calendar.Minute);
        Assert.Equal(22, Server.Game.Now.Hour);
        await Client.Post("GuildService.selectGVGTime", ("timeId", 23));

        var war = (await Client.Post("GuildService.getGuild"))["warInfo"]!;
        Assert.Equal(
            (0, 22, 24), ((int)war["status"]!, (long)war["warStartTime"]! % Calendar.Day / Calendar.Hour, HoursTo((long)war["warStartTime"]!)));

        long HoursTo(long time) => (time - Server.Game.Now.ToUnixTimeSeconds() + Calendar.Hour - 1) / Calendar.Hour;
    }

    [Fact]
    public async Task RazingTheLastBuildingWinsAtOnceAndThereIsNoSecondBattleThatDay()
    {
        await Reach("guild.leader");
        await Client.Post(Map, ("CompletedData", 1));
        Change(player =>
        {
            var enemy = Attendance.Of(player).Enemy;
            enemy.Strongholds.ForEach(stronghold => stronghold.Life = stronghold.Building.Index == 20 ? 1 : 0);
            enemy.Members.ForEach(member => (member.Life, member.Score) = (0, 9_000));
        });

        Assert.True((bool)(await Client.Post(Storm, ("rivalBuildId", 20)))["finalResult"]!);
        Assert.Equal(1, (int)(await Result())["win"]!);
        await Client.Post("GuildService.selectGVGTime", ("timeId", 14));
        Server.Game.Skip(Calendar.Hour + 1);
        Assert.True((bool)(await Client.Post(Map, ("CompletedData", 1)))["IsReportReady"]!);
        Assert.Single(Spoils());
    }

    [Fact]
    public async Task WhoFightsForTwoGuildsInADayIsPaidForOneBattle()
    {
        await Reach("guild.member");
        await FightABattle();
        int feats = Ask(Feats);
        Change(player =>
        {
            Guilds.Leave(player);
            Guilds.Found(player, "Teapots");
        });

        await FightABattle();
        Assert.Equal(feats, Ask(Feats));
        Assert.Single(Spoils());

        async Task FightABattle()
        {
            await Client.Post(Map, ("CompletedData", 1));
            await FightWhileAble();
            Assert.True(Ask(player => Attendance.Of(player).Self!.Score) > 0);
            Server.Game.Skip(Calendar.Hour);
            Assert.NotEqual(-1, (int)(await Result())["win"]!);
        }
    }

    [Fact]
    public async Task AttacksForOneGuildAfterAnotherBringClassCoinsOnlyForAWhile()
    {
        await Reach("guild.member");
        var gains = new List<int>();
        for (int guild = 0; guild < 14; guild++)
        {
            Change(player =>
            {
                Guilds.Leave(player);
                Guilds.Found(player, $"Teapots{guild}");
                player.Give(Goods.Of(PlayerValue.Mana, Attendance.Fee));
            });
            await Client.Post(Map, ("CompletedData", 1));
            Change(player => Attendance.Of(player).Enemy.Members.ForEach(member => member.Life = 0));
            int before = Ask(Coins);
            await FightWhileAble();
            gains.Add(Ask(Coins) - before);
        }

        Assert.All(gains[..11], gain => Assert.Equal(50, gain));
        Assert.Equal(0, gains[^1]);

        static int Coins(Player player) => player.Section<Backpack>()[PlayerClasses.CoinItem];
    }

    [Fact]
    public async Task TheBattlesStopSoonAfterTheLastPlayerHasGone()
    {
        await Reach("war.battle");

        Server.Game.Skip(30 * Calendar.Day + 2 * Calendar.Hour);
        await Client.Post("UserService.loadInfo");

        var diary = Ask(player => player.Turn.Record<WarDiary>(Guilds.Require(player).Id));
        Assert.InRange(diary.Wins + diary.Losses, 2, 3);
        Assert.Single(Ask(player => player.Turn.Records<Battleground>().ToList()));
    }

    [Fact]
    public async Task WhoComesBackAfterDaysHasABattleThatDayThoughNobodyLooksAtTheGuild()
    {
        await Reach("war.battle");
        Server.Game.Skip(5 * Calendar.Day - Calendar.Hour);
        int wait = (int)(await Client.Post("UserService.loadInfo"))["gvgBeginCountDown"]!;

        Server.Game.Skip(wait + 40 * Calendar.Minute);
        Assert.Equal(20 * Calendar.Minute, (int?)(await Client.Post("UserService.loadInfo"))["gvgEndCountDown"]);
    }

    [Fact]
    public async Task TwoPlayersGuildsOfTheSameHourShareOneBattle()
    {
        await Reach("guild.member");
        var rival = Server.Client("other device");
        await rival.SignIn();
        foreach (var (uid, name) in new[] { (Uid, "Teapots"), (rival.Number, "Kettles") })
        {
            Server.Game.Players.Change(uid, player =>
            {
                Guilds.Leave(player);
                Guilds.Found(player, name);
            });
        }

        await Client.Post(Map, ("CompletedData", 1));
        await Client.Post(Storm, ("rivalBuildId", 22));

        var seen = await rival.Post(Map, ("CompletedData", 1));
        Assert.Equal(("""["Kettles","Teapots"]""", "[0,25]"), (seen["GuildsName"]!.ToJsonString(), seen["GuildsScore"]!.ToJsonString()));
    }

    [Fact]
    public async Task ABattleThatWasSetTakesPlaceThoughTheFounderHasLeft()
    {
        await Reach("guild.member");
        int founder = Server.Game.MakeGuest("other device", StartingState.Rich);
        Server.Game.Players.Change(founder, player =>
        {
            Guilds.Leave(player);
            Guilds.Found(player, "Teapots");
        });
        long noon = Ask(player => player.Now - player.Now % Calendar.Hour) + Calendar.Day;
        Server.Game.Skip(3 * Calendar.Hour);
        Change(player =>
        {
            Guilds.Leave(player);
            Guilds.Join(player, Guilds.Of(player.Turn.Other(founder))!);
        });
        Assert.Equal(noon, await Start());

        Server.Game.Skip(noon - 10 * Calendar.Minute - Ask(player => player.Now));
        Server.Game.Players.Change(founder, Guilds.Leave);
        Assert.Equal(noon, await Start());
        Server.Game.Skip(2 * Calendar.Hour);
        Assert.Equal(noon + Calendar.Day + 3 * Calendar.Hour, await Start());
        Assert.Single(Ask(player => player.Turn.Records<Battleground>().Where(battle => battle.Start == noon).ToList()));

        async Task<long> Start() => (long)(await Client.Post("GuildService.getGuild"))["warInfo"]!["warStartTime"]!;
    }

    [Fact]
    public async Task ALoneFounderCanHoldOutAgainstAFullGuild()
    {
        await Reach("guild.member");
        Change(player =>
        {
            Guilds.Leave(player);
            Guilds.Found(player, "Teapots");
        });
        await Client.Post(Map, ("CompletedData", 1));
        while ((int)(await Result())["win"]! == -1)
        {
            await FightWhileAble();
            Server.Game.Skip(8 * Calendar.Minute);
        }

        Assert.Equal([1, 12], Ask(player => Attendance.Of(player).Battle.Parties.Select(party => party.Members.Count)));
        Assert.InRange(Scores()[1], 100, 1_800);
        Assert.InRange(Scores()[0], 300, 3_000);
    }

    /// <summary>Twice as many members, none of them on guard, would raze any base that is built less.</summary>
    [Fact]
    public async Task ALargeGuildDoesNotWinByNumbersAlone()
    {
        const int Battles = 60;
        await Reach("guild.leader");
        int won = Ask(player =>
        {
            var (turn, guild) = (player.Turn, Guilds.Require(player));
            guild.Might = GuildRecord.MightFor(GuildRecord.HighestLevel);
            foreach (var face in Faces.All(turn).Where(face => face is { GuildId: 0, IsInhabitant: true, Level: >= 10 }).Take(12))
                Guilds.Join(turn.Other(face.Uid), guild);
            var home = GuildBase.Of(turn, guild);
            home.Posts = guild.Members.ToDictionary(member => member.Uid, _ => home.Reserve);
            var rival = Guilds.Near(turn, guild)[0];
            return Enumerable.Range(1, Battles).Count(id =>
            {
                var battle = new Battleground
                {
                    Id = id, Start = turn.Now - Battleground.Seconds, End = turn.Now,
                    Parties = [WarParty.Muster(turn, guild), WarParty.Muster(turn, rival)],
                };
                Skirmishes.CatchUp(turn, battle);
                return battle.IsWonBy(battle.Parties[0]);
            });
        });

        Assert.InRange(won, Battles / 5, Battles * 4 / 5);
    }

    private async Task<JsonNode> Result() => (await Client.Post("GuildService.getGVGResult", ("mid", 1)))["result"]!;

    private static int Feats(Player player) => player.Section<Purse>()[PlayerValue.Feats];

    private int[] Scores() => Ask(player => Attendance.Of(player).Battle.Parties.Select(party => party.Score).ToArray());

    private string Snapshot() => Ask(player => JsonSerializer.Serialize(Attendance.Of(player).Battle));

    /// <summary>What the inhabitants alone would have made of that battle by now.</summary>
    private int[] ScoresLeftAlone(string snapshot) => Ask(player =>
    {
        var battle = JsonSerializer.Deserialize<Battleground>(snapshot)!;
        Skirmishes.CatchUp(player.Turn, battle);
        return battle.Parties.Select(party => party.Score).ToArray();
    });

    private List<Attachment> Spoils() => Ask(player =>
        player.Section<Mailbox>().Attachments.FindAll(attachment => attachment.Source.StartsWith("battleground", StringComparison.Ordinal)));

    /// <summary>Spends all action points on the weakest building in sight.</summary>
    private async Task FightWhileAble()
    {
        int code;
        do
        {
            await Client.Post("GVGService.useHealthPack");
            var (index, guard) = Ask(player =>
            {
                var enemy = Attendance.Of(player).Enemy;
                var target =
                    enemy.Strongholds.Where(stronghold => stronghold.Life > 0 && enemy.IsExposed(stronghold)).MinBy(stronghold => stronghold.Life);
                return (target?.Building.Index, target == null ? null : enemy.DefenderOf(target));
            });
            code = await (guard == null
                ? Client.Code(Storm, ("rivalBuildId", index!))
                : Client.Code("GVGService.battle", ("rival", guard.Face.Uid), ("deckId", -1)));
        }
        while (code == 0);
    }
}
