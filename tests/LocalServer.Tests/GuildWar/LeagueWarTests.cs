using LocalServer.Decks;
using LocalServer.Deeds;
using LocalServer.Guild;
using LocalServer.GuildWar.Buildings;
using LocalServer.GuildWar.Classes;
using LocalServer.People;
using LocalServer.Social.Post;
using LocalServer.Tests.Guild;

namespace LocalServer.Tests.GuildWar;

public sealed class LeagueWarTests : GuildTest
{
    private const int Castle = 1, Village = 4, RivalVillage = 14;
    private const string FieldKitchen = "10098";

    private long Now => Server.Game.Now.ToUnixTimeSeconds();

    [Theory]
    [InlineData("guild.member")]
    [InlineData("guild.leader")]
    public async Task AWarGoesThroughAllPeriodsToItsRewardAndTheSeasons(string moment)
    {
        var player = await Fighter(moment);
        WaitFor(WarPhase.Enrol);
        var info = await Period(player, WarPhase.Enrol);
        Assert.Equal(
            moment == "guild.leader" ? 0 : GuildError.RankTooLow,
            await player.Client.Code("GVGService.attendGVG", ("timeID", info["timeID"]!)));

        WaitFor(WarPhase.Match);
        Assert.NotEmpty((string)(await Period(player, WarPhase.Match))["rivalGuild"]!);
        WaitFor(WarPhase.Prepare);
        await Period(player, WarPhase.Prepare);
        Assert.Equal(0, await player.Client.Code("GVGService.deployBuildingParty", ("buildingId", Castle), ("deckInfoStr", OwnParty(player))));
        WaitFor(WarPhase.Muster);
        await Period(player, WarPhase.Muster);
        Assert.Equal(LeagueWarError.PostsClosed, await player.Client.Code("GVGService.getMyBuildingInfo"));

        WaitFor(WarPhase.Battle);
        await Period(player, WarPhase.Battle);
        Weaken(player, RivalVillage, defenders: 2);
        int earned = await Conquer(player, RivalVillage);
        Wait(TimeSpan.FromMinutes(160));
        var battle = await player.Client.Post("GVGService.getTarBuildingInfo");
        var (ours, theirs, mine) = ((int)battle["ourFeat"]!, (int)battle["rivalFeat"]!, (int)battle["myFeat"]!);
        Assert.True(mine >= earned && ours > mine && theirs > 0, "both guilds' inhabitants have fought");
        Assert.Equal(player.Now.Section<Profile>().Name, (string)battle["buildings"]![3]!["conquerorName"]!);

        WaitFor(WarPhase.Count);
        await Period(player, WarPhase.Count);
        Assert.Equal(LeagueWarError.BattleOver, await player.Client.Code("GVGService.enterBuilding", ("tarBuilding", RivalVillage)));
        Assert.Empty(Spoils(player));
        WaitFor(WarPhase.Reward);
        await Period(player, WarPhase.Reward);
        Assert.Equal([ours > theirs ? "leaguewar_won" : "leaguewar_lost"], Spoils(player));
        Assert.True(player.Now.Section<Purse>()[PlayerValue.Feats] >= mine);
        Assert.Equal(ours, Server.Game.Do(turn => LeagueStanding.Of(turn, Guilds.Require(turn.Other(player.Uid))).LastFeats));

        // The guild stays enrolled, but wars that the player takes no part in bring nothing.
        WaitFor(WarPhase.Prepare);
        await Period(player, WarPhase.Prepare);
        Wait(TimeSpan.FromDays(13));
        Assert.Equal(2, Spoils(player).Count);
        Assert.Contains("leaguewar_season", Spoils(player));
    }

    [Theory]
    [InlineData(false, "leaguewar_lost")]
    [InlineData(true, "leaguewar_won")]
    public async Task ThePlayersOwnFightsDecideACloseWar(bool fights, string result)
    {
        var player = await Fighter("leaguewar.late");
        Weaken(player, RivalVillage, defenders: 1);
        player.Change(p =>
        {
            var (own, rival) = LeagueWar.Require(p, WarPhase.Battle);
            own.WarriorOf(p.Uid).Feats = 5000;
            rival.WarriorOf(0).Feats = own.Feats - rival.Feats + 30;
        });
        if (fights)
            await Conquer(player, RivalVillage);
        Assert.Equal(fights ? 1 : 0, player.Now.Tally(Deed.WarFought));

        WaitFor(WarPhase.Reward);

        Assert.Equal([result], Spoils(player));
    }

    [Fact]
    public async Task APostKeepsItsCardsAndRefusesWhatIsNotThePlayers()
    {
        var player = await Fighter("leaguewar.prepare");
        int other = Read(player, guild => guild.Members[0].Uid);
        player.Change(p =>
        {
            var village = LeagueWar.Require(p, WarPhase.Prepare).Own.Building(Village);
            village.Defenders.AddRange(Enumerable.Repeat(new LeagueBuilding.Defender(other, 1), village.FreeSeats).ToList());
        });
        Assert.Equal(LeagueWarError.BuildingFull, await player.Client.Code("GVGService.getMyDeployedParty", ("buildingId", Village)));
        await player.Client.Post("GVGService.deployBuildingParty", ("buildingId", Castle), ("deckInfoStr", OwnParty(player)));
        int second = (int)(await player.Client.Post("GVGService.getMyDeployedParty", ("buildingId", Castle)))["deParty"]![1]!["id"]!;

        (int Building, string Slots, int Code)[] cases =
        [
            (2, OwnParty(player), LeagueWarError.DefendsElsewhere),
            (RivalVillage, OwnParty(player), ErrorCode.NotThere),
            (Castle, "[999999,0,0,0,0,0,0,0,0,0,0,0]", ErrorCode.NotThere),
            (Castle, "[-13,0,0,0,0,0,0,0,0,0,0,0]", ErrorCode.Malformed),
            (Castle, "[-1]", ErrorCode.Malformed),
            (Castle, "[-1,-1,0,0,0,0,0,0,0,0,0,0]", PartyError.DoubledCard),
            (Castle, "[0,-1,0,0,0,0,0,0,0,0,0,0]", PartyError.NoLeader),
            (Castle, "[-2,0,0,0,0,0,0,0,0,0,0,0]", 0),
        ];
        foreach (var (building, slots, code) in cases)
            Assert.Equal(code, await player.Client.Code("GVGService.deployBuildingParty", ("buildingId", building), ("deckInfoStr", slots)));
        Assert.Equal(second, (int)(await player.Client.Post("GVGService.getMyDeployedParty", ("buildingId", Castle)))["deParty"]![0]!["id"]!);

        await player.Client.Post("GVGService.delMyMember", ("buildingId", Castle), ("memUid", player.Uid));
        Assert.Equal(-1, (int)(await player.Client.Post("GVGService.getMyBuildingInfo"))["myBuindingIdx"]!);
    }

    [Fact]
    public async Task ADefendersWarTalentsCountAgainstInhabitants()
    {
        const int warriorsHealth = 102;
        var player = await Fighter("leaguewar.prepare");
        int before = await Deploy();
        player.Change(p => p.Section<Schooling>().Lessons[warriorsHealth] = new Schooling.Lesson(5, Start: 0, End: 0));
        Assert.InRange(await Deploy(), before + 1, before * 1.2);

        async Task<int> Deploy()
        {
            await player.Client.Post("GVGService.deployBuildingParty", ("buildingId", Castle), ("deckInfoStr", OwnParty(player)));
            return Server.Game.Do(turn => LeagueWar.Require(turn.Other(player.Uid), WarPhase.Prepare).Own.Building(Castle)
                .Defenders.Find(defender => defender.Uid == player.Uid)!.Strength);
        }
    }

    [Fact]
    public async Task NoStepPassesADefenderAndNothingIsEarnedTwice()
    {
        var player = await Fighter("leaguewar.battle");
        Weaken(player, RivalVillage, defenders: 1);
        (string, object) inside = ("tarBuilding", RivalVillage), against = ("buildingId", RivalVillage);
        Assert.Equal(LeagueWarError.OwnBuilding, await player.Client.Code("GVGService.enterBuilding", ("tarBuilding", Village)));
        Assert.Equal(LeagueWarError.NotInside, await player.Client.Code("GVGService.move", inside));
        await player.Client.Post("GVGService.enterBuilding", inside);
        Assert.Equal(LeagueWarError.NoDefender, await player.Client.Code("GVGService.battle", against));

        var step = new JsonObject();
        for (int i = 0; i < 9; i++)
            step = await player.Client.Post("GVGService.move", inside);
        Assert.Equal((0, 0, 70), ((int)step["bIndex"]!, (int)step["isFinal"]!, (int)step["userGuildInfo"]!["gvgMaterials"]!));

        Assert.Equal(60, (int)(await player.Client.Post("GVGService.battle", against))["buildingReward"]!);
        Assert.Equal(LeagueWarError.NoDefender, await player.Client.Code("GVGService.battle", against));
        int feats = (int)step["userGuildInfo"]!["gvgGotFeat"]! + WarAttack.VictoryFeats + 60;
        Assert.Equal(feats, (int)(await player.Client.Post("GVGService.move", inside))["userGuildInfo"]!["gvgGotFeat"]!);
    }

    [Theory]
    [InlineData(78, 15)]
    [InlineData(1_000, 0)]
    public async Task AConquestBringsClassCoinsUnlessTheDayHasSeenTooMany(int deedsBefore, int coins)
    {
        var player = await Fighter("leaguewar.battle");
        Weaken(player, RivalVillage, defenders: 0);
        player.Change(p => p.Section<Today>().Counts[PlayerClasses.WarDeeds] = deedsBefore);

        await Conquer(player, RivalVillage);

        Assert.Equal(coins, player.Now.Section<Backpack>()[PlayerClasses.CoinItem]);
    }

    [Fact]
    public async Task SuppliesAreRefilledThreeTimesAWar()
    {
        var player = await Fighter("leaguewar.battle");
        player.Change(p => p.Give(Goods.Item(10098, 5)));
        Assert.Equal(LeagueWarError.SuppliesFull, await Refill());
        await player.Client.Post("GVGService.enterBuilding", ("tarBuilding", RivalVillage));

        foreach (int code in new[] { 0, 0, 0, LeagueWarError.NoRefillsLeft })
        {
            player.Change(p => LeagueWar.Require(p, WarPhase.Battle).Own.WarriorOf(p.Uid).Supplies = WarAttack.StepCost - 1);
            Assert.Equal(LeagueWarError.NoSupplies, await player.Client.Code("GVGService.move", ("tarBuilding", RivalVillage)));
            Assert.Equal(code, await Refill());
        }

        Task<int> Refill() => player.Client.Code("ItemService.useItem", ("itemId", FieldKitchen), ("itemCount", 1));
    }

    [Fact]
    public async Task ANewGuildFightsFromTheTimeThatItsLeaderChose()
    {
        var leader = await Founder(JoinRule.Invite);
        WaitFor(WarPhase.Battle);
        long first = (long)(await Period(leader, WarPhase.Enrol))["timeID"]!;
        Assert.Equal(LeagueWarError.TooLateToEnrol, await leader.Client.Code("GVGService.attendGVG", ("timeID", first - 1)));
        Assert.Equal(0, await leader.Client.Code("GVGService.attendGVG", ("timeID", first + 1)));

        WaitFor(WarPhase.Prepare);
        Assert.Equal(LeagueWarError.NoWar, await leader.Client.Code("GVGService.getMyBuildingInfo"));
        WaitFor(WarPhase.Prepare);
        await Period(leader, WarPhase.Prepare);
    }

    [Fact]
    public async Task TwoPlayersGuildsFightOneWarAndMeetEachOthersDefenders()
    {
        TestPlayer[] leaders = [await Newcomer("first"), await Newcomer("second")];
        WaitFor(WarPhase.Enrol);
        foreach (var (leader, name) in leaders.Zip(["Teapots", "Kettles"]))
        {
            Assert.Equal(
                0,
                await leader.Client.Code("GuildService.createGuild", ("name", name), ("description", ""), ("type", (int)JoinRule.Invite)));
            Assert.Equal(0, await leader.Client.Code("GVGService.attendGVG", ("timeID", (await Period(leader, WarPhase.Enrol))["timeID"]!)));
        }

        WaitFor(WarPhase.Prepare);
        Assert.Equal(
            ["Kettles", "Teapots"],
            [.. await Task.WhenAll(leaders.Select(async leader => (string)(await Period(leader, WarPhase.Prepare))["rivalGuild"]!))]);
        int[] posts = [.. await Task.WhenAll(
            leaders.Select(async leader => (int)(await leader.Client.Post("GVGService.getMyBuildingInfo"))["buildings"]![3]!["id"]!))];
        foreach (var (leader, post) in leaders.Zip(posts))
            Assert.Equal(0, await leader.Client.Code("GVGService.deployBuildingParty", ("buildingId", post), ("deckInfoStr", OwnParty(leader))));

        WaitFor(WarPhase.Battle);
        leaders[0].Change(p =>
        {
            p.Give(Goods.Card(37), Goods.Card(81));
            Parties.Arrange(p);
        });
        int feats = await Conquer(leaders[0], posts[1]);
        var seen = await leaders[1].Client.Post("GVGService.getSelfDefenceInfo");
        Assert.Equal((leaders[0].Now.Section<Profile>().Name, feats), ((string)seen["buildings"]![3]!["conquerorName"]!, (int)seen["rivalFeat"]!));
        Assert.Equal(LeagueWarError.OwnBuilding, await leaders[1].Client.Code("GVGService.enterBuilding", ("tarBuilding", posts[1])));

        WaitFor(WarPhase.Reward);
        Assert.Equal([["leaguewar_won"], ["leaguewar_lost"]], leaders.Select(Spoils));
    }

    [Fact]
    public async Task OneStrongMemberDoesNotLeadAGuildAgainstGiants()
    {
        var leader = await Founder(JoinRule.Invite);

        double ratio = Server.Game.Do(turn =>
        {
            var guild = Guilds.Require(turn.Other(leader.Uid));
            foreach (var free in Faces.All(turn).Where(face => face is { IsInhabitant: true, GuildId: 0, Level: >= 10 })
                .OrderBy(face => face.Strength).Take(6).ToList())
                Guilds.Join(turn.Other(free.Uid), guild);
            long before = Guilds.StrengthOf(turn, Guilds.Near(turn, guild)[0]);
            Guilds.Join(
                turn.Other(Faces.All(turn).Where(face => face is { IsInhabitant: true, GuildId: 0 }).MaxBy(face => face.Strength)!.Uid), guild);
            return Guilds.StrengthOf(turn, Guilds.Near(turn, guild)[0]) / (double)before;
        });

        Assert.InRange(ratio, 1, 3);
    }

    [Fact]
    public async Task AGuildMeetsDifferentRivals()
    {
        var player = await Fighter("guild.member");
        var rivals = new HashSet<string>();
        for (int war = 0; war < 12; war++)
        {
            WaitFor(WarPhase.Prepare);
            rivals.Add((string)(await Period(player, WarPhase.Prepare))["rivalGuild"]!);
        }

        Assert.InRange(rivals.Count, 3, 5);
    }

    [Fact]
    public async Task GuildsThatNobodyWatchesGoOnFromWeekToWeek()
    {
        var player = await Fighter("guild.member");
        var before = Standings();
        Wait(TimeSpan.FromDays(21));
        var after = Standings();

        // From the third week on the player was away, and other guilds could overtake theirs.
        Assert.All(before.Zip(after).Where(pair => pair.First.Id != GuildIdOf(player)), pair =>
        {
            var (old, now) = pair;
            Assert.InRange(now.Might - old.Might, 3 * 3000, 3 * 5400);
            Assert.InRange(now.Wins - old.Wins, 3 * 5, 3 * 30);
        });

        List<(int Id, int Might, int Wins)> Standings() => Server.Game.Do(turn =>
            Guilds.All(turn).Select(guild => (guild.Id, guild.Might, LeagueStanding.Of(turn, guild).Wins)).ToList());
    }

    [Theory]
    [InlineData(1, false, 1, 2, 0)]
    [InlineData(2, false, 1, 0, 0)]
    [InlineData(2, true, 3, 0, 0)]
    [InlineData(5, true, 5, 0, 0)]
    public void OnlyAFallCostsWins(int stage, bool wins, int newStage, int rise, int sink)
    {
        var standing = new LeagueStanding { Stage = stage, Rise = 2, Sink = 2 };

        standing.Count(wins, feats: 100);

        Assert.Equal((newStage, rise, sink), (standing.Stage, standing.Rise, standing.Sink));
    }

    private static async Task<JsonNode> Period(TestPlayer player, WarPhase expected)
    {
        var info = (await player.Client.Post("GuildService.getGuild"))["gvgInfo"]!;
        Assert.Equal(expected, (WarPhase)(int)info["period"]!);
        Assert.True((int)info["surpluseTime"]! > 0);
        return info;
    }

    private static List<string> Spoils(TestPlayer player) =>
        [.. player.Now.Section<Mailbox>().Attachments.Select(mail => mail.Source).Where(
            source => source.StartsWith("leaguewar", StringComparison.Ordinal))];

    private static void Weaken(TestPlayer player, int building, int defenders) => player.Change(p =>
    {
        var weakest = Faces.All(p.Turn).Where(face => face.IsInhabitant).OrderBy(face => face.Strength).Take(defenders);
        LeagueWar.Require(p, WarPhase.Battle).Rival.Building(building).Defenders =
            [.. weakest.Select(face => new LeagueBuilding.Defender(face.Uid, face.Strength))];
    });

    /// <returns>The feats that the replies told of.</returns>
    private static async Task<int> Conquer(TestPlayer player, int building)
    {
        int feats = 0;
        int steps = (int)(await player.Client.Post("GVGService.enterBuilding", ("tarBuilding", building)))["totalStep"]!;
        for (int i = 0; i < steps; i++)
        {
            var step = await player.Client.Post("GVGService.move", ("tarBuilding", building));
            feats += (int)step["dropFeat"]!;
            if ((int)step["bIndex"]! == -1)
                continue;
            var fight = await player.Client.Post("GVGService.battle", ("buildingId", building));
            Assert.Equal("self", (string)fight["battle"]!["winner"]!);
            feats += (int)fight["battleReward"]! + (int)fight["buildingReward"]!;
        }

        return feats;
    }

    private string OwnParty(TestPlayer player) =>
        $"[{string.Join(',', Server.Game.Do(turn => Parties.Current(turn.Other(player.Uid)).Gids).Select(gid => Math.Max(gid, 0)))}]";

    private async Task<TestPlayer> Fighter(string moment)
    {
        var player = await Newcomer("a");
        player.Change(p =>
        {
            p.Give(Goods.Card(37), Goods.Card(81));
            Parties.Arrange(p);
        });
        Server.Game.Reach(moment, player.Uid);
        return player;
    }

    private void WaitFor(WarPhase phase) =>
        Wait(TimeSpan.FromSeconds(Calendar.Next(LeagueWar.Line, Now, phase.ToString().ToLowerInvariant()).Start - Now));
}
