using LocalServer.Players;
using LocalServer.Pvp.Leagues;
using LocalServer.Pvp.Runs;
using LocalServer.Pvp.Teams;
using Tour.Battle;
using Tour.Decks;

namespace Tour.Pvp;

public sealed class LeagueStops
{
    private const int LessonStage = 16;

    [Stop("league.list")]
    public static Visit List(Visit visit) => visit.Menu("arena").Tap("LeagueGate").See<TournamentLeagueListItem>();

    [Stop("league.lesson")]
    private static void Lesson(Visit visit) =>
        visit.Given(player => player.Section<Profile>().Tutorial &= ~(1 << LessonStage)).Menu("arena").Tap("LeagueGate")
            .WaitFor("@fte.league.list").Wait(1).LeaveBy(() => DeckStops.ReadOn(visit));

    [Stop("league.conditions")]
    private static void Conditions(Visit visit) => List(visit).Tap("Conditions").See<TournamentLeagueRequirementView>();

    [Stop("league.history")]
    private static Visit History(Visit visit) => List(visit).Menu("history").Tap("Tab2").See<TournamentHistoryItem>();

    [Stop("league.history.ranking")]
    private static void PastRanking(Visit visit) => History(visit).Tap("View").See<PlayerRankingItem>();

    [Stop("league.enrol")]
    private static Visit Enrolment(Visit visit) => Enter(visit, league => league.leagueType == 2).See<TournamentLeagueRequirementView>();

    [Stop("league.rivals")]
    private static Visit Rivals(Visit visit) => Enrolment(visit).Tap("Enrol").See<TournamentRivalItem>();

    [Stop("league.legend")]
    private static void Legend(Visit visit) => Rivals(visit).Tap("Legend").WaitFor("@ga.league.legend.title");

    [Stop("league.rewards")]
    private static void Rewards(Visit visit) => Rivals(visit).Menu("rewards").See<PVPRewardItem>();

    [Stop("league.fought")]
    private static void Fought(Visit visit) => Fight(Rivals(visit)).WaitFor("9/10");

    [Stop("league.resting")]
    private static void Resting(Visit visit) =>
        Rivals(visit).Given(player => player.Section<LeagueCareer>().Entries["league.open"].RestsUntil = player.Now + 100)
            .Menu("refresh_rivals").WaitFor("@ga.league.clearcd");

    [Stop("league.wheel.enrol")]
    private static Visit WheelWar(Visit visit) => Enter(visit, league => league.roundsAtk == 1).WaitFor("@ga.wheelwar.prompt");

    [Stop("league.wheel.fought")]
    private static void WheelWarFought(Visit visit) => Fight(WheelWar(visit).Tap("Enrol")).WaitFor("9/10");

    [Stop("league.wheel.archive")]
    private static void Archive(Visit visit) =>
        WheelWar(visit).Tap("Enrol").See<TournamentRivalItem>().Tap("EditGroups").See<DeckTopWheelWarInfo>().Wait(2)
            .Menu("group_archive").Tap("@ga.wheelwar.savearchive").Wait(1);

    [Stop("league.random.enrol")]
    private static Visit RandomArena(Visit visit) =>
        Enter(visit, league => league.id == TournamentType.RANDOM_ARENA).See<RandomArenaEnrollView>().Wait(1);

    [Stop("league.random.rewards")]
    private static void RunRewards(Visit visit) => RandomArena(visit).Tap("Rewards").See<RA_RewardPreviewItem>();

    [Stop("league.random.clans")]
    private static Visit Clans(Visit visit) => RandomArena(visit).Tap("BySeal").Tap("@common.ok").WaitFor("@RandomArena.step.1").Wait(1);

    [Stop("league.random.combos")]
    private static Visit Combos(Visit visit) =>
        Clans(visit).Tap("Option1").WaitFor("@RandomArena.step.2").Wait(1).Tap("Option2").WaitFor("@RandomArena.step.3").Wait(1)
            .Tap("Combo1").Wait(2);

    [Stop("league.random.combo")]
    private static void ComboDetail(Visit visit) => Combos(visit).Tap("ComboDetail").See<CommonDialog>();

    [Stop("league.random.cards")]
    private static void CardFlight(Visit visit) => Cards(visit, picks: 5).Tap("Card3").Film(1.6f);

    [Stop("league.random.field")]
    private static Visit Field(Visit visit) =>
        Cards(visit, Draft.CardPicks).See<NewDeckEditPanelView>().Wait(1).Menu("3v3.save").See<RA_TournamentInfo>();

    [Stop("league.random.ranking")]
    private static void RandomRanking(Visit visit) =>
        Fight(Field(visit)).See<RA_TournamentInfo>().Wait(1).Menu("rank").See<PlayerBattleRewardRankItem>();

    [Stop("league.random.simple")]
    private static void SimpleChoice(Visit visit) => visit.Show("Gallery/ClanSelect");

    [Stop("league.graded.enrol")]
    private static Visit Graded(Visit visit) => Enter(visit, league => league.id == TournamentType.Grade_ARENA).See<Grade_TournamentInfo>();

    [Stop("league.graded.edited")]
    private static void GradedParty(Visit visit) =>
        Graded(visit).Tap("ByGems").See<TournamentRivalItem>().Tap("EditParty").See<NewDeckEditPanelView>().Wait(2).Menu("3v3.save")
            .See<TournamentRivalItem>().Wait(1);

    [Stop("league.graded.ranking")]
    private static void GradedRanking(Visit visit) => Graded(visit).Menu("rank").See<PlayerBattleRewardRankItem>();

    [Stop("league.graded.end")]
    private static void GradedEnd(Visit visit) =>
        Fight(Graded(visit).Tap("BySeal").See<TournamentRivalItem>().Given(BeforeTheLastBattle))
            .WaitFor(() => !visit.Server.Do(turn => HasRun(turn.Other(visit.Uid)))).Wait(3);

    [Stop("league.teams.name", Moment = TeamMoments.Enrolment)]
    private static Visit TeamName(Visit visit) => Teams(visit).Tap("Enrol").Type("TeamName", "Tea Party");

    [Stop("league.teams.invite", Moment = TeamMoments.Enrolment)]
    private static void Invite(Visit visit) =>
        TeamName(visit).Tap("Found").WaitFor("@teamLeague.button.enrolled").Tap("@common.sidebar.invite").WaitFor("@teamLeague.button.invited");

    [Stop("league.teams.party", Moment = TeamMoments.Deployment)]
    private static Visit Squads(Visit visit) => Teams(visit).See<Tournament3v3Party>();

    [Stop("league.teams.editor", Moment = TeamMoments.Deployment)]
    private static void SquadEditor(Visit visit) => Squads(visit).Menu("3v3.party").See<NewDeckEditPanelView>().Wait(2);

    [Stop("league.teams.pencil", Moment = TeamMoments.Deployment)]
    private static void SquadPencil(Visit visit) => Squads(visit).Tap("Edit").See<NewDeckEditPanelView>();

    [Stop("league.teams.late", Moment = TeamMoments.LateComer)]
    private static Visit LateComer(Visit visit) => Teams(visit).See<TournamentLeagueRequirementView>();

    [Stop("league.teams.joined", Moment = TeamMoments.LateComer)]
    private static void Joined(Visit visit) => LateComer(visit).Tap("Enrol").See<TournamentRivalItem>();

    [Stop("league.teams.fought", Moment = TeamMoments.Battles)]
    private static void TeamFought(Visit visit) => Fight(Teams(visit)).WaitFor("7/8");

    [Stop("league.teams.rewards", Moment = TeamMoments.Battles)]
    private static void TeamRewards(Visit visit) => Teams(visit).See<TournamentRivalItem>().Menu("rewards").See<PVPRewardItem>();

    [Stop("league.teams.ranking", Moment = TeamMoments.Battles)]
    private static void TeamRanking(Visit visit) => Teams(visit).See<TournamentRivalItem>().Menu("rank").See<PlayerRankingItem>();

    [Stop("league.teams.legend", Moment = TeamMoments.Battles)]
    private static void TeamLegend(Visit visit) => Teams(visit).Tap("Legend").See<Tournament3v3Dialog>();

    private static Visit Teams(Visit visit) => Enter(visit, league => league.isArena3v3);

    private static Visit Enter(Visit visit, Func<TournamentLeagueItemVO, bool> isWanted)
    {
        var list = List(visit).Find<TournamentSelectionView>();
        var row = list.table.Object.GetAll<TournamentLeagueListItem>().First(row => row.data != null && isWanted(row.data));
        list.dragPanel.MoveRelative(new Vector3(0, -row.LocalPosition.Y - 150, 0));
        list.dragPanel.RestrictWithinBounds(instant: true);
        return visit.Wait(0.5f).Tap(() => row.btnEnter);
    }

    private static Visit Cards(Visit visit, int picks)
    {
        Combos(visit).Tap("Combo2").WaitFor("@RandomArena.step.4");
        for (int pick = 0; pick < picks; pick++)
            visit.Wait(1.5f).Tap("Card1");
        return visit.Wait(1.5f);
    }

    private static Visit Fight(Visit visit)
    {
        visit.See<TournamentRivalItem>().Tap("Battle").See<VersusAnimView>();
        return BossFightStops.Skip(visit.Wait(2.5f).Menu("battle")).Tap("@battle.continue");
    }

    private static bool HasRun(Player player) => RunMode.Graded.RunOf(player) != null;

    private static void BeforeTheLastBattle(Player player)
    {
        var run = RunMode.Graded.RequireRun(player);
        (run.Wins, run.Losses) = (RunMode.Graded.WinLimit - 1, RunMode.LoseLimit - 1);
    }
}
