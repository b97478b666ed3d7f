using LocalServer.Guild;
using LocalServer.Players;
using LocalServer.Rewards;

namespace Game.Tests.Pvp;

public sealed class TeamLeagueScreenTests : ClientTest
{
    private static ToolBarTemplate PartyButton => MainContainer.instance!.toolBarPanel!.FindToolBarItemByTag("3v3.party")!;

    [Theory]
    [InlineData("league.teams.deploy", "teamLeague.party.hint", "teamLeague.party.set")]
    [InlineData("league.teams.enrol", "teamLeague.description.enroll", "error.20209")]
    public void AnOpenPageHearsOfTheEndOfItsPeriod(string moment, string before, string after)
    {
        GoHomeAt(moment);
        Model<TournamentProxy>()!.GetTournamentArena();
        Game.Step(1);
        Model<TournamentProxy>()!.LoadTeamAgain(() => { });
        Game.WaitFor(DataStr.getString(before));

        Game.Time.Pass(Model<TournamentProxy>()!.TeamPeriodLeft);
        const int MinutesToBattles = 40;
        Game.WaitFor(DataStr.getString(after, MinutesToBattles));
    }

    [Fact]
    public void TheSquadsCanBeSetAsSoonAsTheEnrolmentIsOver()
    {
        GoHomeAt("league.teams.enrol");
        Model<TournamentProxy>()!.GetTournamentArena();
        Game.Step(1);
        Model<TournamentProxy>()!.Enroll3v3("Tea Party");
        Game.WaitFor(DataStr.getString("teamLeague.description.enrolled"));
        Assert.False(PartyButton.Object.Shown);

        Game.Time.Pass(Model<TournamentProxy>()!.TeamPeriodLeft);
        Game.WaitFor(DataStr.getString("teamLeague.party.hint"));
        Assert.True(PartyButton.Object.Shown);
    }

    [Fact]
    public void WhoLosesTheirGuildDuringTheEnrolmentStaysThereAndIsTold()
    {
        GoHomeAt("league.teams.enrol");
        Model<TournamentProxy>()!.Enter3v3();
        Game.WaitFor(DataStr.getString("teamLeague.description.enroll"));
        ChangePlayer(Guilds.Leave);
        Model<TournamentProxy>()!.Enroll3v3("Tea Party");
        Game.WaitFor(DataStr.getString("error.20215"));
        Game.Tap("OK");
        Game.Step(1);
        Assert.Equal(ApplicationFacade.TOURNAMENT_3V3, Model<ModuleStackProxy>()!.PeekModule());
        Assert.True(World.FindComponent<Tournament3v3Enroll>()!.emptyHint.Shown);
    }

    [Fact]
    public void WhoLacksTheGemsForNewRivalsIsToldAndCanAskAgain()
    {
        GoHomeAt("league.teams.battle");
        ChangePlayer(player => player.Pay(Goods.Gems(player.Section<Purse>().Count(player, (int)PlayerValue.Gems))));
        Model<TournamentProxy>()!.GetTournamentArena();
        Game.Step(1);
        Model<TournamentProxy>()!.enterTournamentArena(TournamentType.TEAMS);
        Game.Step(2);
        const int free = 1;
        Renew();
        for (int tries = 1; tries <= 2; tries++)
        {
            Renew();
            Game.WaitFor("Not enough gems.");
            Game.Tap("OK");
            Assert.Equal(free + tries, Sent("ArenaService.refreshGlobalArena").Count);
        }

        void Renew()
        {
            Send(ApplicationFacade.TOURNAMENT_MENU_OPTION_REFRESH);
            Game.Step(1);
            Game.Tap("Refresh");
            Game.Step(2);
        }
    }

    [Fact]
    public void OnlyTheTeamsPageClosesWhenTheBattlesBegin()
    {
        AnOpenPageHearsOfTheEndOfItsPeriod("league.teams.deploy", "teamLeague.party.hint", "teamLeague.party.set");
        Server.Trouble.BeSlow(TimeSpan.FromSeconds(3));

        Game.Time.Pass(Model<TournamentProxy>()!.TeamPeriodLeft);
        Game.Step(15);
        Assert.Equal(
            [ApplicationFacade.GET_TOURNAMENT_LIST, ApplicationFacade.MODULE_HOME],
            Model<ModuleStackProxy>()!.moduleStack.Select(module => module.GetModuleName()));
    }
}
