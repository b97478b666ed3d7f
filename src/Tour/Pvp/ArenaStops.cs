using LocalServer.People;
using LocalServer.Players;
using LocalServer.Pvp.Arenas;
using Tour.Battle;
using Tour.Decks;

namespace Tour.Pvp;

public sealed class ArenaStops
{
    private const int LessonStage = 15;

    public static Visit Lobby(Visit visit) => visit.Menu("arena").Tap("ArenaGate").See<ArenaEntrance>();

    public static Visit Inside(Visit visit) => Lobby(visit).Tap("Enter").See<ArenaRivalListItem>();

    [Stop("arena.modes")]
    private static void Modes(Visit visit) => visit.Menu("arena").See<ArenaModeSelectionView>();

    [Stop("arena.locked", Player = StartingState.Settled)]
    private static void Locked(Visit visit) => visit.Menu("arena").WaitFor("@common.ok");

    [Stop("arena.lesson")]
    private static void Lesson(Visit visit) =>
        visit.Given(player => player.Section<Profile>().Tutorial &= ~(1 << LessonStage)).Menu("arena").Tap("ArenaGate")
            .WaitFor("@fte.arena.lobby").Wait(1).LeaveBy(() => DeckStops.ReadOn(visit));

    [Stop("arena.lobby", Moment = ShardHunt.Key)]
    private static void List(Visit visit) => Lobby(visit);

    [Stop("arena.lobby.fee", Moment = "arena.pit")]
    private static void Fee(Visit visit) => Lobby(visit).Tap("@arena.pit.name");

    [Stop("arena.lobby.soon", Moment = "arena.crown.closed")]
    private static void Soon(Visit visit) => Lobby(visit).Tap("@arena.crown.name").WaitFor("@arena.opens");

    [Stop("arena.lobby.ended")]
    private static void Ended(Visit visit) => Lobby(visit).Tap("@arena.tab.ended").Tap("Enter").WaitFor("@arena.norivals");

    [Stop("arena.requirements")]
    private static void Requirements(Visit visit) => Lobby(visit).Tap("@arena.crown.name").Tap("@arena.requirements").See<ArenaDetail>();

    [Stop("arena.pool")]
    private static void Pool(Visit visit) => Lobby(visit).Menu("might_pool").See<ArenaMightPool>();

    [Stop("arena.rewards.rank")]
    private static void RankRewards(Visit visit) => Lobby(visit).Tap("@sidebar.menu.rewards").Tap("SecondTab").See<PVPRewardItem>();

    [Stop("arena.prize")]
    private static void Prize(Visit visit)
    {
        RankRewards(visit);
        visit.Tap<CommonReward>().Wait(1);
    }

    [Stop("arena.ranking")]
    private static void Ranking(Visit visit) => Lobby(visit).Tap("@sidebar.menu.rank").See<PVPRankingDialog>();

    [Stop("arena.shards", Moment = "arena.shards.late")]
    private static void Shards(Visit visit) => Lobby(visit).Menu("dummyitem").See<DummyRankingDialog>();

    [Stop("arena.shards.rewards", Moment = ShardHunt.Key)]
    private static void ShardRewards(Visit visit) => Lobby(visit).Menu("dummyitem").Tap("ItemRewards").See<PVPRewardItem>();

    [Stop("arena.rivals")]
    private static void Rivals(Visit visit) => Inside(visit);

    [Stop("arena.rivals.priced", Moment = "arena.pit")]
    private static void Priced(Visit visit) => Lobby(visit).Tap("@arena.pit.name").Tap("Enter").See<ArenaRivalListItem>();

    [Stop("arena.refresh")]
    private static void Refresh(Visit visit) => Inside(visit).Menu("refresh").See<RefreshPrompt>();

    [Stop("arena.ember")]
    private static void Ember(Visit visit) => Inside(visit).Tap("Streak").Wait(1);

    [Stop("arena.result")]
    private static void Result(Visit visit) => Fight(visit);

    [Stop("arena.rivals.beaten")]
    private static void Beaten(Visit visit) => Win(visit);

    [Stop("arena.rewards.might")]
    private static void MightRewards(Visit visit) => Win(visit).Menu("rewards").See<PVPRewardItem>();

    [Stop("arena.help")]
    private static void Help(Visit visit) => Lobby(visit).Menu("help").WaitFor("@arena.help.title");

    [Stop("arena.row")]
    private static void Row(Visit visit) => visit.Show("Views/Arenas/ListItem");

    [Stop("arena.header")]
    private static void Header(Visit visit) => visit.Show("Views/Arenas/Header");

    /// <summary>Lights an ember and puts the realm's weakest on the easy rival's place.</summary>
    public static void OfferAnEasyVictory(LocalServer.Players.Player player)
    {
        var arena = Arena.Listed(player.Turn).First(arena => arena.IsOpen && arena.Rules.Admits(player));
        arena.Enter(player);
        arena.RunOf(player)!.Rivals[0].Uid = Faces.All(player.Turn).MinBy(face => face.Strength)!.Uid;
        player.Section<ArenaCareer>().EmberEnd = player.Now + 20_000;
    }

    private static Visit Fight(Visit visit)
    {
        Inside(visit.Given(OfferAnEasyVictory)).Tap("Battle").See<VersusAnimView>();
        return BossFightStops.Skip(visit.Wait(2.5f).Menu("battle")).Tap("@battle.continue").See<PVPResultViewNew>().Wait(1);
    }

    private static Visit Win(Visit visit) => Fight(visit).Menu("ok").See<ArenaRivalListItem>();
}
