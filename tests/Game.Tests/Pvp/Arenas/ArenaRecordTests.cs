using LocalServer.Requests;

namespace Game.Tests.Pvp.Arenas;

public sealed class ArenaRecordTests : ClientTest
{
    [Theory]
    [InlineData(null, 0, "ArenaService.battle", "7")]
    [InlineData("12", 1, "ArenaService.battleTournamentArena", "12")]
    [InlineData("RandomArena", 1, "RandomArenaService.battle", "RandomArena")]
    [InlineData("RandomArena", 0, "ArenaService.battle", "7")]
    [InlineData("GradeArena", 0, "GradeArenaService.battle", null)]
    public void ABattleGoesToItsKindOfArena(string? league, int isTournament, string action, string? arenaId)
    {
        GoHome();
        Server.Trouble.Fail("ArenaService.refreshSmallArena", ErrorCode.Silent);
        Server.Trouble.Fail(action, ErrorCode.Silent);
        Model<PVPProxy>()!.RefreshSmallArena(3, 7);

        Model<PVPProxy>()!.battleWithUser("55", 2, 0, league, isTournament);
        Game.Step(1);

        Assert.Equal([("55", arenaId)], Sent(action).Select(form => (form["rival"], form["arenaId"])));
    }

    [Theory]
    [InlineData(11, true)]
    [InlineData(50, true)]
    [InlineData(51, false)]
    [InlineData(0, false)]
    public void TiersAreMarkedByPointsAndRank(int rank, bool isInBracket)
    {
        var arena = new SmallArenaVO
        {
            points = 1000,
            rank = rank,
            rewards = new()
            {
                might = [new() { points = 500 }, new() { points = 1000 }, new() { points = 2000 }],
                rank = [new() { lowRank = 11, highRank = 50 }],
            },
        };

        arena.FixData();

        Assert.Equal((2, isInBracket), (arena.GetCollectedNum(), arena.rewards.rank[0].bRankHere));
    }

    [Theory]
    [InlineData(true, 2, 2)]
    [InlineData(true, 3, -1)]
    [InlineData(false, 3, 40)]
    public void AcrossRealmsAGuildIsKnownByIdAndRealm(bool isGlobal, int realm, int rank)
    {
        static CastleGuildRankVO Row(int rank, int realm) => new() { rank = rank, worldId = realm, guildItem = new GuildItem { id = 9 } };
        var ranking = new ArenaRankingListVO { isGlobal = isGlobal, guildRankList = [Row(1, 1), Row(2, 2)], selfRank = Row(40, realm) };

        ranking.mergeSelfData();

        Assert.Equal(rank, ranking.selfRank.rank);
        Assert.Equal([1, 2], ranking.guildresult!.Select(row => row.guildItem!.rank));
    }
}
