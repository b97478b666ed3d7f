using System.Globalization;
using LocalServer.Decks;
using LocalServer.Guild;
using LocalServer.Pvp.Leagues;
using LocalServer.Pvp.Teams;

namespace LocalServer.Tests.Pvp;

public sealed class TeamTests : LeagueTest
{
    private const string Service = "PvpFightingService.";

    private static readonly (string, object) Teams = ("arenaId", TeamLeague.Id);

    [Fact]
    public async Task TwoPlayersAndAnInhabitantShareAPartyAndArePaidOnce()
    {
        var (captain, mate) = (await Rich("captain"), await Rich("mate"));
        mate.Change(p =>
        {
            Guilds.Leave(p);
            Guilds.Join(p, Guilds.Require(p.Turn.Other(captain.Uid)));
        });
        Server.Game.Reach(TeamMoments.Enrolment, captain.Uid);
        Assert.Equal(LeagueError.BadTeamName, await captain.Client.Code(Service + "enroll", ("name", " ")));
        var members = (await Ask(captain, Service + "enroll", ("name", "Tea Party")))["members"]!.AsArray();
        int[] free = [.. members.Where(row => (int)row!["invite"]! == 1).Select(row => (int)row!["uid"]!).Where(uid => uid != mate.Uid)];

        Assert.Equal(LeagueError.NoInvitation, await mate.Client.Code(Service + "acceptInvite", ("inviteUid", captain.Uid)));
        await Ask(mate, Service + "enroll", ("name", "Teapots"));
        await Ask(captain, Service + "invite", ("inviteUid", mate.Uid));
        Assert.Equal(3, (int)(await Ask(mate, Service + "invite", ("inviteUid", captain.Uid)))["member"]!["invite"]!);
        await Ask(mate, Service + "acceptInvite", ("inviteUid", captain.Uid));
        await Ask(captain, Service + "invite", ("inviteUid", free[0]));
        await Ask(captain, Service + "invite", ("inviteUid", free[1]));
        Wait(TimeSpan.FromMinutes(2));
        Assert.Equal(2, (await Ask(captain, Service + "getEnrollInfo"))["members"]!.AsArray().Count(row => (int)row!["invite"]! == 4));
        Assert.Equal(LeagueError.CannotInvite, await captain.Client.Code(Service + "invite", ("inviteUid", free[2])));

        int gid = Parties.Current(mate.Now).Gids[0];
        Assert.Equal(ErrorCode.NotRunning, await Save(mate, 0, gid));
        Wait(TimeSpan.FromHours(1));
        Assert.Equal(PartyError.NoLeader, await Save(mate, 0, 0));
        Assert.Equal(0, await Save(mate, 0, gid));
        Assert.Equal(LeagueError.SquadTaken, await Save(captain, 0, Parties.Current(captain.Now).Gids[0]));
        Assert.Equal("[1,0,1]", (await Ask(captain, Service + "getParty"))["states"]!.ToJsonString());

        Wait(TimeSpan.FromHours(1));
        for (int battle = 0; battle <= TeamBattles.MostBattles; battle++)
        {
            var field = await Ask(captain, "ArenaService.enterTournamentArena", Teams);
            Assert.Equal(battle < TeamBattles.FreeBattles ? 0 : 1, (int)field["rivals"]![0]!["costValue"]!);
            Assert.Equal(
                battle < TeamBattles.MostBattles ? 0 : LeagueError.NoBattlesLeft,
                await captain.Client.Code("ArenaService.battleTournamentArena", Teams, Rival(field)));
        }

        int gold = Purse(captain, "gold");
        await Ask(captain, Service + "getRewards");
        Assert.Equal(gold, Purse(captain, "gold"));
        Wait(TimeSpan.FromHours(5));
        Wait(TimeSpan.FromHours(5));
        Assert.Equal((1, 1), (Mails(captain, "ranking_league_teams"), Mails(mate, "ranking_league_teams")));

        static Task<int> Save(TestPlayer player, int squad, int first) =>
            player.Client.Code(Service + "saveParty", ("squad", squad), ("party", $"[{first},0,0,0]"));
    }

    [Fact]
    public async Task NewRivalsAreOthers()
    {
        var player = await Rich();
        Server.Game.Reach(TeamMoments.Battles, player.Uid);
        string[] before = Rivals(await Ask(player, "ArenaService.enterTournamentArena", Teams));
        for (int time = 0; time < 10; time++)
        {
            string[] now = Rivals(await Ask(player, "ArenaService.refreshGlobalArena", Teams));
            Assert.Equal((3, 0), (now.Length, now.Intersect(before).Count()));
            before = now;
        }

        static string[] Rivals(JsonObject field) => [.. field["rivals"]!.AsArray().Select(rival => rival!["uid"]!.ToString())];
    }

    [Fact]
    public async Task WhoMissedTheEnrolmentJoinsATeamOfTheGuildAndIsPaidFromThenOn()
    {
        var player = await Rich();
        Server.Game.Reach(TeamMoments.LateComer, player.Uid);
        int gold = Purse(player, "gold");
        Assert.False((bool?)(await Ask(player, "ArenaService.enterTournamentArena", Teams))["isInLeague"] ?? false);
        Assert.Equal(LeagueError.NotEnrolled, await player.Client.Code("ArenaService.refreshGlobalArena", Teams));

        Assert.NotEmpty((await Ask(player, "ArenaService.enrollParty", Teams))["rivals"]!.AsArray());
        Assert.Equal(LeagueError.AlreadyEnrolled, await player.Client.Code("ArenaService.enrollParty", Teams));
        Assert.Equal(gold, Purse(player, "gold"));
        Assert.Equal(3, Server.Game.Do(turn => TeamLeague.Of(turn).TeamOf(player.Uid)!.Members.Count));

        // Whoever moves away takes along what the team has earned until then.
        Wait(TimeSpan.FromHours(1));
        player.Change(leaver => leaver.LeaveRealm());
        Assert.Equal(1, Mails(player, "league_teams"));
    }

    [Fact]
    public async Task WhoJoinsLateIsShownOnlyTheTiersThatTheyCanStillReach()
    {
        var player = await Rich();
        Server.Game.Reach(TeamMoments.LateComer, player.Uid);
        Wait(TimeSpan.FromHours(1));
        await Ask(player, "ArenaService.enrollParty", Teams);
        var tiers = await Ask(player, Service + "getRewards");

        int fought = (int)tiers["battleCount"]!;
        Assert.InRange(fought, TeamLeague.BattleTiers.First().From, TeamLeague.BattleTiers.Last().From - 1);
        Assert.All(tiers["battle"]!.AsArray(), tier => Assert.True((int)tier!["points"]! > fought));
    }

    [Fact]
    public async Task VictoriesInARowBringStrongerRivals()
    {
        var player = await Rich();
        Server.Game.Reach(TeamMoments.Battles, player.Uid);
        int[] strengths = [await Average(streak: 0), await Average(streak: 6)];
        Assert.InRange((double)strengths[1] / strengths[0], 1.3, 1.9);

        async Task<int> Average(int streak)
        {
            player.Change(p => TeamLeague.Of(p.Turn).TeamOf(p.Uid)!.Find(p.Uid)!.Streak = streak);
            var rivals = (await Ask(player, "ArenaService.refreshGlobalArena", Teams))["rivals"]!.AsArray();
            return Server.Game.Do(turn => (int)rivals.Average(rival =>
                TeamLeague.Of(turn).TeamOf(int.Parse((string)rival!["uid"]!, CultureInfo.InvariantCulture))!.Strength(turn)));
        }
    }

    [Fact]
    public async Task InhabitantsInviteAPlayerWithoutATeam()
    {
        var player = await Rich();
        Server.Game.Reach(TeamMoments.Enrolment, player.Uid);
        player.Change(TeamActions.AskPlayer);
        var host = (await Ask(player, Service + "getEnrollInfo"))["members"]!.AsArray().First(row => (int)row!["invite"]! == 3)!;
        Assert.Equal(2, (int)(await Ask(player, Service + "acceptInvite", ("inviteUid", host["uid"]!)))["enroll"]!);
    }
}
