using System.Text.Json;
using LocalServer.Decks;
using LocalServer.People;
using LocalServer.Pvp.Leagues;

namespace LocalServer.Tests.Pvp;

public sealed class LeagueSeasonTests : LeagueTest
{
    private const string Enrol = "ArenaService.enrollParty", Enter = "ArenaService.enterTournamentArena";
    private const string Battle = "ArenaService.battleTournamentArena", Restore = "ArenaService.clearCountTime";

    [Fact]
    public async Task ADayHasTenBattlesAndTheSeasonPaysOnceWhileThePlayerIsAway()
    {
        var player = await Rich();
        var league = IdOf("league.open");
        await Ask(player, Enrol, league);
        Assert.Equal(LeagueError.NothingToRestore, await player.Client.Code(Restore, league));
        Assert.Equal(LeagueError.RivalGone, await player.Client.Code(Battle, league, ("rival", player.Uid)));

        int wins = 0, points = 0;
        string? news = null;
        for (int battle = 0; battle < LeagueEntry.BattlesADay; battle++)
        {
            var field = await Ask(player, Enter, league);
            Assert.Equal(news, (string?)field["tip"]?[0]?["key"]);
            if ((int)field["recoverRemain"]! > 0)
            {
                Assert.Equal(LeagueError.Resting, await player.Client.Code(Battle, league, Rival(field)));
                await Ask(player, Restore, league);
            }

            var fought = await Ask(player, Battle, league, Rival(field, battle % 3));
            bool hasWon = (string?)fought["winner"] == "self";
            // Beside the battle it would tell how that ends.
            Assert.Null(fought["tip"]);
            news = hasWon ? null : "battle.lost";
            if (hasWon)
                (wins, points) = (wins + 1, points + (int)field["rivals"]![battle % 3]!["difficulty"]!);
        }

        var spent = await Ask(player, Enter, league);
        Assert.InRange(wins, 1, LeagueEntry.BattlesADay - 1);
        Assert.Equal(wins, (int)spent["win"]!);
        Assert.Equal(LeagueError.NoBattlesLeft, await player.Client.Code(Battle, league, Rival(spent)));
        int gems = Purse(player, "gems");
        Assert.Equal(LeagueEntry.BattlesADay, (int)(await Ask(player, Restore, league))["battleLeftCount"]!);
        Assert.Equal(gems - LeagueEntry.GemsForBattles, Purse(player, "gems"));

        Wait(TimeSpan.FromDays(3));
        Wait(TimeSpan.FromDays(3));
        Assert.Equal((1, 1), (Mails(player, "ranking_league_open"), Mails(player, "ranking_league_open_day")));
        Assert.Equal(LeagueError.SeasonOver, await player.Client.Code(Enter, league));
        var own = (await Ask(player, "ArenaService.getGlobalArenaRankList", league))["self"]!;
        Assert.Equal(($"{wins}", points), ((string?)own["win"], (int)own["points"]!));
        Assert.Null((await Ask(player, Enter, IdOf("league.open")))["isInLeague"]);
    }

    [Fact]
    public async Task ARealRivalCanBeFoughtUntilTheyLeave()
    {
        var (player, rival) = (await Rich(), await Rich("rival"));
        var league = IdOf("league.open");
        await Ask(rival, Enrol, league);
        await Ask(player, Enrol, league);
        player.Change(Offer);
        await Ask(player, Battle, league, ("rival", rival.Uid));

        player.Change(Offer);
        rival.Change(LeagueActions.Withdraw);
        Assert.Empty((await Ask(player, Enter, league))["rivals"]!.AsArray());

        void Offer(Player p) => p.Section<LeagueCareer>().Entries["league.open"].Rivals = [new LeagueRival(rival.Uid, LeagueRival.Difficulties[0])];
    }

    [Fact]
    public async Task ALeagueAdmitsOnlyWhoMeetsItsConditions()
    {
        Assert.Equal(LeagueError.PartyTooCostly, await (await Rich()).Client.Code(Enrol, IdOf("league.squires")));
        var young = await TestPlayer.Join(Server, "young");
        young.Change(p => p.Give(Goods.Of(PlayerValue.Level, 12)));
        Assert.Equal(LeagueError.LevelTooLow, await young.Client.Code(Enrol, IdOf("league.crown")));
        Assert.Equal(3, (await Ask(young, Enrol, IdOf("league.squires")))["rivals"]!.AsArray().Count);
    }

    [Fact]
    public async Task RivalsAreAsStrongAsTheirNamesSayEvenWhereThePartyMustBeCheap()
    {
        var player = await Rich();
        player.Change(p =>
        {
            Parties.SetCurrent(p, PartyMaker.Best(p.Section<CardCollection>().Cards, Party.Squads, mostCost: 70));
            var league = League.Present(p.Turn).Single(league => league.Rules.MostCost == 70);
            league.Enrol(p);
            int own = Rivals.InGear(p, Parties.Current(p).Strength);
            Assert.All(
                league.RivalsOf(p).Zip([0.75, 0.95, 1.15]),
                rival => Assert.InRange(league.Defenders(p.Turn.Other(rival.First.Uid))[0].Strength / (rival.Second * own), 0.8, 1.25));
        });
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public async Task HarderRivalsStandHigherAndBringMore(int seed)
    {
        await using var server = new TestServer(change: options => options with { Seed = seed });
        var player = await TestPlayer.JoinRich(server);
        for (int season = 0; season < 3; season++)
        {
            server.Game.Skip(3 * Calendar.Day - 20 * Calendar.Hour);
            player.Change(p =>
            {
                var best = Parties.Current(p);
                foreach (var league in League.Present(p.Turn))
                {
                    Parties.SetCurrent(p, league.Rules.MostCost is { } cost ? PartyMaker.Best(best.Cards, Party.Squads, cost) : best);
                    league.Enrol(p);
                    var ranking = league.Board.Rank();
                    var rivals = league.RivalsOf(p);
                    int[] ranks = [.. rivals.Select(rival => ranking.PlaceOf(rival.Uid)!.Rank)];

                    // Eagerness may have swapped neighbours.
                    Assert.True(ranks[0] > ranks[1] - 5 && ranks[1] > ranks[2] - 5
                        && ranks[0] > ranks[2], $"{league.Rules.Key}: {string.Join(", ", ranks)}");
                    Assert.Equal([1, 2, 3], rivals.Select(rival => rival.Worth));
                }

                Parties.SetCurrent(p, best);
            });
        }
    }

    [Fact]
    public async Task StoredCardsGoByTheirSlotsInThePartiesOrTheArchiveThatASideNames()
    {
        var player = await Rich();
        var league = IdOf("league.wheel");
        await Ask(player, Enrol, league);
        var before = Groups().Attack;
        await Ask(
            player, "ArenaService.editRoundPartyArchive", league, ("index", 4), ("depend", -2), ("party", JsonSerializer.Serialize(Side(-3, -2))));

        int doubled = before[1].Slots[0]!.Gid;
        Assert.Equal(PartyError.NoLeader, await Save(Side(0, -1), -2));
        Assert.Equal(PartyError.DoubledCard, await Save([Slots(doubled), Slots(-1), Slots(-1)], -2));
        Assert.Equal(ErrorCode.NotThere, await Save(Side(-5), 4));
        Assert.Equal(ErrorCode.Malformed, await Save([Slots(-1)], -2));
        Assert.Equal(before[0].Gids, Groups().Attack[0].Gids);

        Assert.Equal(0, await Save(Side(-2, -1), 4));
        Assert.Equal(before.Select(party => party.Gids[1..3]), Groups().Attack.Select(party => party.Gids[..2]));
        Assert.All(Groups().Defence, party => Assert.Single(party.Cards));

        WheelWarGroups Groups() => player.Now.Section<WheelWarGroups>();

        Task<int> Save(int[][] attack, int attackDepend) => player.Client.Code(
            "ArenaService.editRoundParty",
            league,
            ("party", JsonSerializer.Serialize(new { attack, defence = Side(-1), attackDepend, defenceDepend = -1 })));

        static int[] Slots(params int[] first) => [.. first, .. new int[Party.Size - first.Length]];

        static int[][] Side(params int[] first) => [Slots(first), Slots(first), Slots(first)];
    }

    [Fact]
    public async Task TheWheelWarsGroupsComeAsTheirCardsAreWhenASeasonsEnrolmentBegins()
    {
        var player = await Rich();
        await Ask(player, Enrol, IdOf("league.wheel"));
        var before = player.Now.Section<WheelWarGroups>();
        int trained = before.Attack[0].Slots[0]!.Gid, sold = before.Attack[1].Slots[0]!.Gid;
        player.Change(p =>
        {
            p.Section<CardCollection>().Cards.RemoveAll(card => card.Gid == sold);
            p.Section<CardCollection>()[trained].SpeedLevel += 3;
        });
        await Ask(player, Enrol, IdOf("league.wheel"));
        Assert.Equal(before.Attack[0].Slots[0]!.Speed, Groups().Attack[0].Slots[0]!.Speed);

        Wait(TimeSpan.FromDays(3));
        await Ask(player, Enrol, IdOf("league.wheel"));
        Assert.All([Groups().Attack, Groups().Defence], side => Assert.Equal(before.Attack[0].Slots[0]!.Speed + 3, side[0].Slots[0]!.Speed));
        Assert.Equal(before.Attack.Select(group => group.Gids), Groups().Attack.Select(group => group.Gids));

        Wait(TimeSpan.FromDays(3));
        player.Change(p => p.Section<Vigour>().Mana.Limit = 1);
        player.Change(p => p.Section<CardCollection>()[trained].SpeedLevel = 0);
        await Ask(player, Enrol, IdOf("league.wheel"));
        Assert.Equal(before.Attack[0].Slots[0]!.Speed + 3, Groups().Attack[0].Slots[0]!.Speed);

        WheelWarGroups Groups() => player.Now.Section<WheelWarGroups>();
    }

    [Fact]
    public async Task TheWheelWarsRivalsAreAsStrongAsTheirLabelsSay()
    {
        var player = await Rich();
        var league = IdOf("league.wheel");
        int[] wins = new int[3];
        for (int battle = 0; battle < 36; battle++)
        {
            player.Change(p => p.Section<LeagueCareer>().Entries.Clear());
            var field = await Ask(player, Enrol, league);
            wins[battle % 3] += (string?)(await Ask(player, Battle, league, Rival(field, battle % 3)))["winner"] == "self" ? 1 : 0;
        }

        Assert.True(wins[0] >= 8 && wins[2] <= 8, $"of twelve each: {string.Join(", ", wins)}");
    }

    private (string, object) IdOf(string key) =>
        ("arenaId", Server.Game.Do(turn => League.Present(turn).First(league => league.Rules.Key == key).Id));
}
